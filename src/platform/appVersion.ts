import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';

/** The version of the installed app; in a browser that of the page. */
export const APP_VERSION = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';
