/*
 * Offers jam for a video within two limits: a number of rewards per day and a pause after the last
 * one. A press checks the daily limit first, then the pause, and sends a claim if neither applies.
 * `Countdown` uses the same pause calculation for the text on the pill and returns to the offer at
 * zero. Both go by `serviceTime()`, so the text and the press follow the same clock.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { serviceTime } from '@/api/client/serviceTime';
import { useRewardPoint } from '@/api/rewards/queries';
import { useClaimRewardAd, useListenDailyVideoAds } from '@/api/rewards/videoAds';
import { fillPlaceholders } from '@/i18n/fillPlaceholders';
import { wordGap } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { SystemModal } from '@/ui/dialogs/SystemModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ThemedText } from '@/ui/text/ThemedText';
import { legible } from '@/ui/theme/legible';
import { Palette } from '@/ui/theme/palette';
import { errorSentence } from '@/ui/toasts/errorSentence';
import { useToast } from '@/ui/toasts/useToast';

import { videoPause } from './videoPause';

/** The picture behind the text is light blue. */
const blue = legible('#1190FF', '#E3F2FF');

/** Used if the service does not say how much jam there is, or how often. */
const USUAL = { pointAmount: 3, dailyLimit: 10 };

/**
 * The button for watching a video, which brings jam. It works once a minute, and several times a
 * day.
 */
export function VideoReward() {
  const { translations, appLanguage } = useTranslations();
  const { data: reward, isLoading: isLimitLoading } = useRewardPoint('VIDEO_AD');
  const { data: today, isLoading } = useListenDailyVideoAds();
  const { mutateAsync: claim, isPending } = useClaimRewardAd();
  const { show } = useAsyncModal(SystemModal);
  const toast = useToast();

  // Before the day's data has arrived, the count is 0 and there is no last reward.
  const { count = 0, lastRewardedAt } = today ?? {};
  // With a limit of 10, the tenth reward uses up the day. A missing limit counts as 0 here, so
  // nothing is claimed without one.
  const isUsedUp = count >= (reward?.dailyLimit ?? 0);
  // Once the day is used up, waiting a minute would not help. Undefined gives a pause of 0, so the
  // pill shows the offer instead of a countdown.
  const pausesSince = isUsedUp ? undefined : lastRewardedAt;
  // Also disables the button, so a second press cannot send another claim while one is pending.
  const isBusy = isLimitLoading || isLoading || isPending;
  const offer = fillPlaceholders(translations['iapscreen.adsshowbannertitle'], {
    rewardPoint: reward?.pointAmount ?? USUAL.pointAmount,
  });

  const tell = (title: string) => show({ title, confirmTitle: translations.confirm });

  // Failures end here as a message, so a press does not reject because of a failed claim.
  async function collect() {
    try {
      await claim();
    } catch (error) {
      const failed = translations['iapscreen.rewardfailedmsgtxt'];
      toast.showError(error, {
        message: `${failed}${wordGap(appLanguage)}${errorSentence(error, translations)}`,
      });
    }
  }

  // Works out the pause anew at the moment of the press. For a reward 20 seconds ago, 40 seconds
  // are left, so the person gets a notice and no claim is sent.
  function press() {
    if (isUsedUp) return tell(translations['iapscreen.nomoreadstxt']);
    if (videoPause(lastRewardedAt, serviceTime()) > 0) {
      return tell(translations['iapscreen.adstimelimittxt']);
    }
    return collect();
  }

  return (
    <Touchable onPress={press} disabled={isBusy} style={[styles.box, isBusy && styles.busy]}>
      <RemoteImage
        uri={`${CDN_IMAGE_URL}rewarded_ads_background.png`}
        style={StyleSheet.absoluteFill}
      />
      <ThemedText variant="h16" color={Palette.base._100} style={styles.title}>
        {offer}
      </ThemedText>
      <View style={styles.row}>
        <View style={styles.claims}>
          <ThemedText variant="p12" color={blue}>
            {translations['iapscreen.dailyreceivejamlabel']}
          </ThemedText>
          <View style={styles.circles}>
            {Array.from({ length: reward?.dailyLimit ?? USUAL.dailyLimit }, (_, place) => (
              <SvgIcon
                key={place}
                name={place < count ? 'check-circle-fill' : 'check-circle'}
                size={12}
                color={blue}
              />
            ))}
          </View>
        </View>
        <View style={styles.pill}>
          <Countdown key={pausesSince} lastRewardedAt={pausesSince} offer={offer} />
        </View>
      </View>
      <CustomActivityIndicator loading={isBusy} iconColor={blue} />
    </Touchable>
  );
}

type CountdownProps = { lastRewardedAt: string | number | undefined; offer: string };

/** Shows the seconds until the next video, and after that, how much jam it brings. */
function Countdown({ lastRewardedAt, offer }: CountdownProps) {
  // Read once per mount. The parent uses the time of the last reward as the key, so a new reward
  // mounts a new countdown that starts from the current time, not from the last tick of the old
  // one.
  const [now, setNow] = useState(() => serviceTime());
  const rest = videoPause(lastRewardedAt, now);
  const isOver = rest === 0;
  // Depends on `isOver` and not on `now`, so one interval serves the whole countdown. It is
  // cleared when the rest reaches 0 or the component goes away.
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setNow(serviceTime()), 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  // The seconds are padded to two digits: 45 becomes "0:45" and 5 becomes "0:05".
  return (
    <ThemedText variant="h12" color={Palette.base._0} style={styles.label}>
      {isOver ? offer : `0:${String(rest).padStart(2, '0')}`}
    </ThemedText>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 20, borderRadius: 20, overflow: 'hidden' },
  busy: { opacity: 0.7 },
  // The title ends before the screen that is part of the picture.
  title: { width: '72%' },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  claims: { flex: 1, gap: 4 },
  circles: { flexDirection: 'row', flexWrap: 'wrap', gap: 2 },
  pill: {
    maxWidth: '50%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: blue,
  },
  label: { textAlign: 'center' },
});
