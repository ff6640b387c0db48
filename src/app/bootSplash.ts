import * as SplashScreen from 'expo-splash-screen';

SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();

/** Hides the start picture once there is a screen to show. */
export const hideBootSplash = () => SplashScreen.hide();
