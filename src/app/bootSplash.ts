import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();

/** The picture of the start stays until there is a screen to show. */
export const hideBootSplash = () => SplashScreen.hide();
