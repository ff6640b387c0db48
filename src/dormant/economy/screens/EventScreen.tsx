/*
 * Loads one event page by the id in the route params and shows its pictures below each other, with
 * a button floating over them. The title, pictures and button all come from the same query, so
 * before it answers there is a header without a title and `MissingPage` in place of the content.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslations } from '@/i18n/useTranslations';
import { AnalyticsService } from '@/platform/AnalyticsService';
import { Button } from '@/ui/controls/Button';
import { RemoteImage } from '@/ui/display/RemoteImage';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { useOpenLink } from '@/ui/layout/openLink';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { MissingPage } from '@/ui/lists/MissingPage';
import { useToast } from '@/ui/toasts/useToast';

import { useEventPage } from '../api/queries';

/**
 * This is the distance of the button from both sides, and also from the bottom on devices without
 * a bottom inset.
 */
const EDGE = 20;
/** The space below the last picture, in points. So people can scroll it above the button. */
const BELOW_BUTTON = 70;

/** Shows pictures that advertise something, with a button that leads there. */
export function EventScreen() {
  const { eventId } = useScreenParams('Event');
  const { data: page, error, refetch } = useEventPage(eventId);
  // With an inset of 34, the button sits 34 points above the bottom edge and the pictures end with
  // 34 + 70 = 104 points of space. With an inset of 0, the button falls back to 20 points and the
  // space is 70.
  const { bottom } = useSafeAreaInsets();
  const { translations } = useTranslations();
  const openLink = useOpenLink();
  const toast = useToast();
  // Both values are undefined until the page has loaded, or if it has no button. The button needs
  // the two together, so a text without a link shows nothing.
  const { text, deepLink } = page?.button ?? {};

  function follow(link: string) {
    // The press is recorded before the link is tried, so links that fail to open are counted as
    // well.
    AnalyticsService.track('ClickEventPageButton', { eventId });
    if (!openLink(link)) toast.show({ message: translations['ui.link_failed'], status: 'error' });
  }

  return (
    <AppearanceSafeArea reachesDown>
      <ScreenHeader title={page?.title} leftComponent={<BackButton />} />
      {page ? (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + BELOW_BUTTON }}>
          {page.sections?.map(
            (section, index) =>
              section?.bgImage && (
                <RemoteImage
                  key={index}
                  uri={section.bgImage.src}
                  style={{ width: '100%', aspectRatio: section.bgImage.aspectRatio }}
                />
              ),
          )}
        </ScrollView>
      ) : (
        <MissingPage error={error} refetch={refetch} />
      )}
      {text && deepLink ? (
        <Button
          onPress={() => follow(deepLink)}
          style={[styles.button, { bottom: bottom || EDGE }]}
        >
          {text}
        </Button>
      ) : null}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', left: EDGE, right: EDGE },
});
