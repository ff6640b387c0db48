/*
 * Shows a translated banner that opens the offer wall in a web view, with the person's id in the
 * address. Without a signed-in user, a press ends in an error message.
 */
import type { TranslatedPicture } from '@/api/rewards/benefitFactory';
import { useAuthUser } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { OFFER_WALL_URL } from '@/platform/settings';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useToast } from '@/ui/toasts/useToast';

import { TranslatedBanner } from './TranslatedBanner';

/** Leads to the offers of another company. People who take part in them get jam. */
export function OfferWallBanner({ picture }: { picture: TranslatedPicture | undefined }) {
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const user = useAuthUser();
  const toast = useToast();

  // The user is checked at the press, before anything is tracked, because the address cannot be
  // built without an id.
  function open() {
    if (!user) return toast.show({ message: translations['toast.retry'], status: 'error' });
    const { id, languageCode = 'ja' } = user;
    AnalyticsService.track('ClickButton', { buttonName: 'offerwall', languageCode });
    // Encoding keeps characters such as "&" or "=" in an id from being read as part of the query.
    const url = `${OFFER_WALL_URL}?u=${encodeURIComponent(id)}`;
    return navigation.navigate('OfferWallWebView', { url });
  }

  return (
    <TranslatedBanner
      picture={picture}
      label={translations['benefitfactory.mission.title']}
      onPress={open}
    />
  );
}
