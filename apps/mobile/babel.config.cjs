module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      // The last of all to run.
      ...(isWeb ? [shortWorklets] : []),
      ['babel-preset-expo', { web: { reanimated: false, worklets: false } }],
    ],
    plugins: [
      'module:@korvane/gql/babel-plugin.cjs',
      './component-names.cjs',
      // While one develops, indexes change under a running Metro.
      ...(process.env.NODE_ENV === 'production' ? ['./direct-imports.cjs'] : []),
    ],
  };
};

/** Phones take animations to another thread as texts, which a browser would load in vain. */
const shortWorklets = () => ({
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
});
