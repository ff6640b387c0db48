import { Platform } from 'react-native';

/**
 * In a wider window the app stands in a column of this width. No phone is as wide unless it unfolds,
 * also one that shows everything small.
 */
export const PHONE_WIDTH = Platform.OS === 'web' ? 430 : 600;
