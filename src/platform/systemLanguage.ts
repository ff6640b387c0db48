import { getLocales } from 'expo-localization';

/** The tag of the first language in the device's settings, such as "en-GB". */
export const systemLanguage = (): string | undefined => getLocales()[0]?.languageTag;
