import LottieView from 'lottie-react-native';

import type { LoopProps } from './remoteAnimation';

export function Loop({ animation, width, height }: LoopProps) {
  return <LottieView source={animation} autoPlay loop style={{ width, height }} />;
}
