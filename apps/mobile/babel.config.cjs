module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      'module:@korvane/gql/babel-plugin.cjs',
      './component-names.cjs',
      // While one develops, indexes change under a running Metro.
      ...(process.env.NODE_ENV === 'production' ? ['./direct-imports.cjs'] : []),
    ],
  };
};
