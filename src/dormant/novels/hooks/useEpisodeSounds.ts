import { useNavigationState, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { playSound } from '@/platform/playSound';
import type { Sound } from '@/platform/Sound';

import type { EpisodePage } from '../episodePage';

/** Plays the music and the sounds of an episode's page, until the player closes. */
export function useEpisodeSounds({ music, sound, step }: EpisodePage, isTurnedOff: boolean) {
  const { name, key } = useRoute();
  // The comments lead to the next episode. That episode then plays on a screen above this one.
  const isUppermost = useNavigationState(
    ({ routes }) => routes.findLast((route) => route.name === name)?.key === key,
  );
  const isMuted = isTurnedOff || !isUppermost;
  const playing = useRef<Sound>(undefined);

  // The music also loads while it is muted, so that it is ready when the reader turns the sound on.
  const startMusic = useEffectEvent(() => playSound(music, { loops: true, isPaused: isMuted }));
  useEffect(() => {
    if (!music) return undefined;
    const started = startMusic();
    playing.current = started;
    return started.stop;
  }, [music]);
  useEffect(() => playing.current?.setPaused(isMuted), [isMuted]);

  // If the reader turns the sound on, only the sound of the newest line plays, not earlier ones.
  const startSound = useEffectEvent(() =>
    sound && !isMuted && sound.step === step ? playSound(sound.url).stop : undefined,
  );
  useEffect(() => startSound(), [sound?.step, isMuted]);
}
