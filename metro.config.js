const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The values of the settings are written into the code, which Metro keeps for later builds.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/** What libraries bring to the first screen in a browser, and nobody uses there. */
const unused = [
  // React Native Web: the lists of `Animated`.
  /\/Animated(Flat|Section)List$/,
  // React Navigation: headers and tab bars, which we draw ourselves.
  /\/Header(BackButton|Background|Button|SearchBar|Title)?\.js$/,
  /\/BottomTabItem\.js$/,
  /^color$/,
  // Expo's random ids: encryption.
  /^\.\/aes$/,
];

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && unused.some((part) => part.test(name))
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
