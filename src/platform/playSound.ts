import { createAudioPlayer } from 'expo-audio';

interface Listener {
  onStart: () => void;
  /** The sound has come to its end, or cannot be played. */
  onEnd: () => void;
}

/** Plays a sound of the web once it has loaded. Gives what stops it; after that nobody hears more. */
export function playSound(url: string, { onStart, onEnd }: Listener): () => void {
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
