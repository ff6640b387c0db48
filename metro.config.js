const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The values of the settings are written into the code, which Metro keeps for later builds.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

/** What libraries bring to the first screen in a browser, and nobody uses there. */
const unused = {
  // The lists of `Animated`.
  'react-native-web': [/\/Animated(Flat|Section)List$/],
  // Headers and tab bars, which we draw ourselves.
  '@react-navigation': [
    /\/Header(BackButton|Background|Button|SearchBar|Title)?\.js$/,
    /\/BottomTabItem\.js$/,
    /^color$/,
  ],
  // Encryption, which comes along with random ids.
  'expo-crypto': [/^\.\/aes$/],
};

/** Only these libraries go without: somebody else may need a module of the same name. */
const isUnused = (name, importer) =>
  Object.entries(unused).some(
    ([library, parts]) =>
      importer.replaceAll('\\', '/').includes(`/node_modules/${library}/`) &&
      parts.some((part) => part.test(name)),
  );

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnused(name, context.originModulePath)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
