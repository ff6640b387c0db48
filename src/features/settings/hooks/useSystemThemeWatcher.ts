import { useEffect, useEffectEvent } from 'react';
import { Appearance } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useUserSystemAppearanceModeMutation } from '@/api/users/mutations';
import { useUserHasAppearanceMode } from '@/api/users/queries';

import { systemScheme } from '../systemScheme';

/**
 * Tells the service the phone's colour scheme: once for who has chosen none, and at each change for
 * who follows it.
 */
export function useSystemThemeWatcher() {
  const { data: hasAppearanceMode } = useUserHasAppearanceMode();
  const isFollowing = useAuthUser()?.themeSetting?.isSystemAppearance === true;
  const { mutate } = useUserSystemAppearanceModeMutation();
  const tell = useEffectEvent(() => mutate({ appearanceMode: systemScheme() }));

  useEffect(() => {
    if (hasAppearanceMode === false) tell();
  }, [hasAppearanceMode]);

  useEffect(() => {
    if (!isFollowing) return;
    const listening = Appearance.addChangeListener(() => tell());
    return () => listening.remove();
  }, [isFollowing]);
}
