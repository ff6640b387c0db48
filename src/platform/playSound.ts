import { createAudioPlayer } from 'expo-audio';

import type { SoundListener } from './SoundListener';

/**
 * Loads and plays a sound. The returned function stops it, and the listener is not called after
 * that.
 */
export function playSound(url: string, { onStart, onEnd }: SoundListener): () => void {
  const player = createAudioPlayer({ uri: url });
  let hasStarted = false;
  let hasEnded = false;

  function stop() {
    if (hasEnded) return;
    hasEnded = true;
    listening.remove();
    player.pause();
    player.remove();
  }

  const listening = player.addListener('playbackStatusUpdate', (status) => {
    if (status.error) console.error('The sound cannot be played', url, status.error);
    if (status.error || status.didJustFinish) {
      stop();
      onEnd();
    } else if (status.isLoaded && !hasStarted) {
      hasStarted = true;
      player.play();
      onStart();
    }
  });
  return stop;
}
