import { render, screen, waitFor } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';

import { jsonStorage } from '@/platform/useStorage';
import { BackButtonStackProvider } from '@/ui/layout/BackButtonStackProvider';

import {
  OnboardingTooltipProvider,
  useOnboardingTooltipContext,
} from './OnboardingTooltipProvider';

const KEY = '@onboarding_tooltips_shown';

/** Asks at once, before the device has told what it showed. */
function Screen() {
  const { showTooltip, currentTooltip } = useOnboardingTooltipContext();
  const ask = useEffectEvent(() => {
    for (const id of ['seen', 'new']) showTooltip({ id, content: null, persistent: true });
  });
  useEffect(() => ask(), []);
  return <Text>{currentTooltip?.id}</Text>;
}

test('a tooltip of an earlier start stays away, and its mark is kept beside the new one', async () => {
  await jsonStorage.setData({ key: KEY, value: ['seen'] });
  render(
    <BackButtonStackProvider>
      <OnboardingTooltipProvider>
        <Screen />
      </OnboardingTooltipProvider>
    </BackButtonStackProvider>,
  );
  await screen.findByText('new');
  await waitFor(async () => expect(await jsonStorage.getData(KEY)).toEqual(['seen', 'new']));
});
