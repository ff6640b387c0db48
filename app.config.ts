import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidStyles,
  withAppBuildGradle,
  withGradleProperties,
} from 'expo/config-plugins';

import { version } from './package.json';

const isProduction = process.env.EXPO_PUBLIC_FLAVOUR === 'production';

/** 1.2.3 becomes 1002003. Phones install no package with a lower number than they have. */
function versionCode(): number {
  if (!/^\d{1,3}(\.\d{1,3}){2}$/.test(version)) {
    throw new Error(
      `The version in package.json is ${version}, but has to be three numbers below 1000, such as 1.2.0.`,
    );
  }
  return version.split('.').reduce((code, part) => code * 1000 + Number(part), 0);
}

const pretendardWeights = { Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };

const releaseKey = {
  ANDROID_KEYSTORE_FILE: process.env.ANDROID_KEYSTORE_FILE,
  ANDROID_KEYSTORE_PASSWORD: process.env.ANDROID_KEYSTORE_PASSWORD,
  ANDROID_KEY_ALIAS: process.env.ANDROID_KEY_ALIAS,
  ANDROID_KEY_PASSWORD: process.env.ANDROID_KEY_PASSWORD,
};

/** The setting as a string in Gradle's language. Without the key, nobody can build the production flavour. */
function keySetting(name: keyof typeof releaseKey): string {
  const value = releaseKey[name];
  if (!value) throw new Error(`An Android release needs the setting ${name}.`);
  return `'${value.replace(/[\\']/g, '\\$&')}'`;
}

const KEY_HEADING = '\n// The key of releases\n';

/** By default, React Native signs releases with a key that everybody has. */
const withReleaseKey: ConfigPlugin = (config) =>
  withAppBuildGradle(config, ({ modResults, ...project }) => {
    const [template] = modResults.contents.split(KEY_HEADING);
    const contents = `${template}${KEY_HEADING}android {
    signingConfigs {
        release {
            storeFile rootDir.toPath().resolveSibling(${keySetting('ANDROID_KEYSTORE_FILE')}).toFile()
            storePassword ${keySetting('ANDROID_KEYSTORE_PASSWORD')}
            keyAlias ${keySetting('ANDROID_KEY_ALIAS')}
            keyPassword ${keySetting('ANDROID_KEY_PASSWORD')}
        }
    }
    buildTypes {
        release {
            signingConfig signingConfigs.release
        }
    }
}
`;
    return { ...project, modResults: { ...modResults, contents } };
  });

/** Only emulators have other processors. With their libraries, the package would be larger for everybody. */
const withPhonesOnly: ConfigPlugin = (config) =>
  withGradleProperties(config, (project) => {
    const key = 'reactNativeArchitectures';
    const others = project.modResults.filter(
      (line) => line.type !== 'property' || line.key !== key,
    );
    const phones = { type: 'property', key, value: 'armeabi-v7a,arm64-v8a' } as const;
    return { ...project, modResults: [...others, phones] };
  });

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
const parent = getAppThemeGroup();

type AndroidStyle = { name: string; value: string; targetApi?: string };

const styles: readonly AndroidStyle[] = [
  // People can read the phone's clock on the white start picture.
  { name: 'android:windowLightStatusBar', value: 'true' },
  // Without this, the cursor, selected text and the phone's calendar are turquoise.
  { name: 'colorAccent', value: '#FF2E7F' },
  { name: 'android:textColorHighlight', value: '#4DFF2E7F' },
  // Some phones darken light apps at night, which would invert the themes of rooms.
  { name: 'android:forceDarkAllowed', value: 'false', targetApi: '29' },
];

const withOwnColors: ConfigPlugin = (config) =>
  withAndroidStyles(config, ({ modResults, ...project }) => ({
    ...project,
    modResults: styles.reduce(
      (xml, style) => assignStylesValue(xml, { add: true, parent, ...style }),
      modResults,
    ),
  }));

const config: ExpoConfig = {
  name: 'Vantle',
  slug: 'vantle',
  version,
  scheme: ['vantle', 'vantle-dev'],
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  android: {
    versionCode: versionCode(),
    package: isProduction ? 'app.vantle.cn' : 'app.vantle.cn.dev',
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#FFE3EC' },
    // The service has all important data, and a backup could contain tokens of the publisher's SDK.
    allowBackup: false,
    // The permissions that `src/platform/permissions.ts` asks for.
    permissions: [
      'RECORD_AUDIO',
      'READ_MEDIA_IMAGES',
      'READ_EXTERNAL_STORAGE',
      'CAMERA',
      'POST_NOTIFICATIONS',
    ],
    // It comes from Expo's template, and only the error messages of development builds use it.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  web: { output: 'single', bundler: 'metro' },
  experiments: { reactCompiler: true, tsconfigPaths: true },
  plugins: [
    [
      'expo-font',
      {
        android: {
          fonts: [
            {
              fontFamily: 'Pretendard',
              fontDefinitions: Object.entries(pretendardWeights).map(([name, weight]) => ({
                path: `node_modules/pretendard/dist/public/static/Pretendard-${name}.otf`,
                weight,
              })),
            },
          ],
        },
      },
    ],
    // None of our languages is written from right to left. But if the phone's language is, such as Uyghur,
    // Android would mirror all screens.
    ['expo-localization', { supportsRTL: false }],
    // The rules of this plugin would copy the tokens of the publisher's SDK to a new phone. The rules of
    // `modules/app-lifecycle` don't.
    ['expo-secure-store', { configureAndroidBackup: false }],
    ['expo-audio', { enableBackgroundPlayback: false }],
    [
      'expo-splash-screen',
      {
        image: './assets/icon-foreground.png',
        // The logo fills half of this width, so it is as large as on the first screen.
        imageWidth: 144,
        backgroundColor: '#FFFFFF',
      },
    ],
  ],
};

const app = withOwnColors(config);

export default isProduction ? withPhonesOnly(withReleaseKey(app)) : app;
