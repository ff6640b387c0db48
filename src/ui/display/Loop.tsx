import LottieView from 'lottie-react-native';

import type { LoopProps } from './remoteAnimation';

export function Loop({
  animation,
  width,
  height,
  onEnd,
  autoPlay = true,
  loop = !onEnd,
}: LoopProps) {
  return (
    <LottieView
      source={animation}
      autoPlay={autoPlay}
      loop={loop}
      onAnimationFinish={onEnd}
      style={{ width, height }}
    />
  );
}
