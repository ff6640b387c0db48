import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { playSound } from '@/platform/playSound';
import type { Sound } from '@/platform/Sound';

import type { EpisodePage } from '../episodePage';

/** Plays what belongs to an episode's page, until the player is closed. */
export function useEpisodeSounds({ music, sound, step }: EpisodePage, isTurnedOff: boolean) {
  const { name, key } = useRoute();
  // Its comments lead on to the next episode, which then plays over this one.
  const isUppermost = useNavigationState(
    ({ routes }) => routes.findLast((route) => route.name === name)?.key === key,
  );
  const isMuted = isTurnedOff || !isUppermost;
  const playing = useRef<Sound>(undefined);

  // Also while it is muted, so that it is ready when the reader wants to hear it.
  const startMusic = useEffectEvent(() => playSound(music, { loops: true, isPaused: isMuted }));
  useEffect(() => {
    if (!music) return undefined;
    const started = startMusic();
    playing.current = started;
    return started.stop;
  }, [music]);
  useEffect(() => playing.current?.setPaused(isMuted), [isMuted]);

  // Whoever turns the sound on hears that of the newest line, and none from before.
  const startSound = useEffectEvent(() =>
    sound && !isMuted && sound.step === step ? playSound(sound.url).stop : undefined,
  );
  useEffect(() => startSound(), [sound?.step, isMuted]);
}
