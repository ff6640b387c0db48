import { useWindowDimensions } from 'react-native';

import { PHONE_WIDTH } from './phoneWidth';

/** The width of the screens, which in a wide window is not that of the window. */
export const useAppWidth = () => Math.min(useWindowDimensions().width, PHONE_WIDTH);
