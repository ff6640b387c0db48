import { Platform } from 'react-native';

/** Unless told otherwise, a browser writes letters that the font lacks with serifs. */
export const APP_FONT = Platform.OS === 'web' ? 'Pretendard, sans-serif' : 'Pretendard';
