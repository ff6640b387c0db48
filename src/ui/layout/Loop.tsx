import LottieView from 'lottie-react-native';

import type { LoopProps } from './spinnerAnimation';

export function Loop({ animation, size }: LoopProps) {
  return <LottieView source={animation} autoPlay loop style={{ width: size, height: size }} />;
}
