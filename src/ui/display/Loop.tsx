import LottieView from 'lottie-react-native';

import type { LoopProps } from './remoteAnimation';

export function Loop({ animation, width, height, onEnd }: LoopProps) {
  return (
    <LottieView
      source={animation}
      autoPlay
      loop={!onEnd}
      onAnimationFinish={onEnd}
      style={{ width, height }}
    />
  );
}
