module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [
      // Babel applies presets in reverse order, so this one runs last.
      ...(isWeb ? [shortWorklets] : []),
      ['babel-preset-expo', { web: { reanimated: false, worklets: false } }],
    ],
    plugins: [
      'module:@korvane/gql/babel-plugin.cjs',
      './component-names.cjs',
      // Not in development, where indexes change while Metro is running.
      ...(process.env.NODE_ENV === 'production' ? ['./direct-imports.cjs'] : []),
    ],
  };
};

/** Phones need the source texts of animations for another thread. Browsers don't. */
const shortWorklets = () => ({
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
});
