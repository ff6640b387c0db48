import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';

import type { LoopProps } from './remoteAnimation';

/** The native player's own browser version would fetch 2 MB from a foreign address. */
export function Loop({ animation, width, height }: LoopProps) {
  const container = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!container.current) return;
    const player = lottie.loadAnimation({ container: container.current, animationData: animation });
    return () => player.destroy();
  }, [animation]);
  return <div ref={container} style={{ width, height }} />;
}
