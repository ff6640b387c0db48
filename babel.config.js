module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  const plugins = [];
  if (isWeb) {
    // The browser needs no copies of worklets as text; with them the roulette is a quarter larger.
    plugins.push([
      'react-native-worklets/plugin',
      { omitNativeOnlyData: true, substituteWebPlatformChecks: true },
    ]);
  }
  // Jest cannot load modules on demand by itself.
  if (api.env('test')) plugins.push('@babel/plugin-transform-dynamic-import');
  return {
    presets: [['babel-preset-expo', isWeb ? { worklets: false, reanimated: false } : {}]],
    plugins,
  };
};
