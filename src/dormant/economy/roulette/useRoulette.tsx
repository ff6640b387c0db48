/*
 * Runs one turn of the wheel from the press of the button to the prize. `handlePressSpin` checks
 * the day's status, asks for consent, starts the wheel and then requests the result. The answer is
 * an index into `rouletteItems`, and it goes to the wheel through the `wheel` ref. `handleEndSpin`
 * has to be passed to the wheel as its end callback, since on success nothing else here clears
 * `isSpinning` or shows the prize.
 */
import { useRef, useState } from 'react';

import { useSpinRouletteMutation } from '@/api/rewards/roulette';
import { useCheckedInToast } from '@/features/economy/banners/useCheckedInToast';
import { useCheckInStatus } from '@/features/economy/banners/useCheckInStatus';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { Palette } from '@/ui/theme/palette';

import { rouletteItems } from './rouletteItems';
import { RoulettePrize } from './RoulettePrize';
import type { RouletteWheelRef } from './RouletteWheel';

/** Turns the wheel once a day, and stops at the sector that the service picks. */
export function useRoulette() {
  const { translations } = useTranslations();
  const wheel = useRef<RouletteWheelRef>(null);
  const [isSpinning, setSpinning] = useState(false);
  const [hasWon, setWon] = useState(false);
  const { status, isLoading, currentStatus, timeToNext } = useCheckInStatus();
  // With reduced motion the mutation gets a `leastTime` of 0; otherwise it gets no options.
  const { mutateAsync: spin } = useSpinRouletteMutation(
    useReducedMotion() ? { leastTime: 0 } : undefined,
  );
  const { showAlreadySpunToast } = useCheckedInToast();
  const { show } = useAsyncModal(AgreeModal);
  const close = useCloseScreen();

  const confirm = () =>
    askOrNull(
      show({
        title: translations['app.roulette.spin.alert.title'],
        desc: translations['app.roulette.spin.alert.desc'],
        buttonTitle: translations['spin.roulette'],
        showCancelButton: true,
        cancelButtonTitle: translations.cancel,
        showCloseButton: false,
      }),
    );

  async function handlePressSpin() {
    if (isSpinning) return;
    const current = await currentStatus();
    // A missing status does not stop the turn here: the optional chain gives undefined, and the
    // dialog comes next.
    if (current?.isTodayCheckedIn) return showAlreadySpunToast(timeToNext(current));
    if (!(await confirm())) return;

    setSpinning(true);
    // The wheel starts before the request goes out, so it is already moving while the answer is on
    // its way.
    wheel.current?.startSpin();
    AnalyticsService.track('ChatTicketActions', { type: 'play-rolette' });
    try {
      const { pickedRuleIndex } = await spin();
      // The eight sectors have the indexes 0 to 7, so an 8 from the service throws here. The
      // `catch` then resets the wheel, which would otherwise get a stop position that has no
      // sector.
      if (!rouletteItems[pickedRuleIndex]) throw new Error(`No sector ${pickedRuleIndex}`);
      wheel.current?.stopSpin({ selectedRuleIndex: pickedRuleIndex });
    } catch (error) {
      wheel.current?.reset();
      setSpinning(false);
      throw error;
    }
  }

  async function handleEndSpin({ selectedRuleIndex }: { selectedRuleIndex: number }) {
    setSpinning(false);
    // Index 2 is `ticket-3ea`, which gives 3 tickets. A sector without rewards gives undefined,
    // and the turn ends with neither confetti nor a dialog.
    const tickets = rouletteItems[selectedRuleIndex]?.rewards?.TICKET;
    if (tickets === undefined) return;
    setWon(true);
    const prize = show({
      title: translations['app.roulette.success-modal.title'],
      titleColor: Palette.pink._100,
      desc: <RoulettePrize tickets={tickets} />,
      showCloseButton: false,
    });
    // The screen closes only after a truthy answer. Otherwise the person stays on it, with
    // `hasWon` still true.
    if (await askOrNull(prize)) close();
  }

  return {
    wheel,
    hasWon,
    /** The button only looks disabled. A press says when the person can turn the wheel again. */
    isDimmed: isLoading || isSpinning || status?.isTodayCheckedIn === true,
    handlePressSpin,
    handleEndSpin,
  };
}
