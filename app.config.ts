import type { ExpoConfig } from 'expo/config';

const isProduction = process.env.EXPO_PUBLIC_FLAVOUR === 'production';

const pretendardWeights = { Regular: 400, Medium: 500, SemiBold: 600, Bold: 700 };

const config: ExpoConfig = {
  name: 'Vantle',
  slug: 'vantle',
  version: '1.0.0',
  scheme: ['vantle', 'vantle-dev'],
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  android: {
    package: isProduction ? 'app.vantle.cn' : 'app.vantle.cn.dev',
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#FFE3EC' },
    // What `src/platform/permissions.ts` asks for.
    permissions: [
      'RECORD_AUDIO',
      'READ_MEDIA_IMAGES',
      'READ_EXTERNAL_STORAGE',
      'CAMERA',
      'POST_NOTIFICATIONS',
    ],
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
    'expo-secure-store',
    'expo-audio',
    ['expo-splash-screen', { image: './assets/icon-foreground.png', backgroundColor: '#FFFFFF' }],
  ],
};

export default config;
