import { listenDeviceVolume, readDeviceVolume } from './deviceVolume.web';
import type { SoundListener } from './SoundListener';

/** The browser plays sounds by itself. */
export function playSound(url: string, { onStart, onEnd }: SoundListener): () => void {
  const audio = new Audio(url);
  const listening = new AbortController();
  const { signal } = listening;

  const follow = (volume: number) => {
    audio.volume = volume;
  };
  const stopFollowing = listenDeviceVolume(follow);
  void readDeviceVolume().then(follow);

  function stop() {
    stopFollowing();
    listening.abort();
    audio.pause();
  }
  function end() {
    stop();
    onEnd();
  }

  audio.addEventListener('playing', onStart, { signal, once: true });
  audio.addEventListener('ended', end, { signal });
  // Browsers also refuse to play before the person has touched the page.
  audio.play().catch((error: unknown) => {
    if (signal.aborted) return;
    console.error('The sound cannot be played', url, error);
    end();
  });
  return stop;
}
