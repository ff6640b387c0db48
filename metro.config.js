const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The values of the settings are written into the code, which Metro keeps for later builds.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/**
 * What libraries bring to the first screen in a browser for parts that we draw ourselves: the lists of
 * `Animated`, and the colours of React Navigation's own headers and tab bars.
 */
const unused = /\/Animated(Flat|Section)List$|^color$/;

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unused.test(name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
