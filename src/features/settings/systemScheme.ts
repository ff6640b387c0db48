import { Appearance } from 'react-native';

/** Whether the phone is set to light or dark. */
export const systemScheme = () => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');
