/*
 * Shows a switch for each experiment that the filter has left, with an info icon where there is a
 * longer explanation. The outer component hands the route's parameters down as the appearance of
 * everything inside. The switches take their values from the signed-in user's record and not from
 * local state, and a press sends a new version of that record's labs.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useAuthUser } from '@/api/session/authState';
import { useUpdateUserLabs } from '@/api/users/mutations';
import { AlertBanner } from '@/features/settings/components/AlertBanner';
import { useTranslations } from '@/i18n/useTranslations';
import { SwitchRow } from '@/ui/controls/SwitchRow';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListNotice } from '@/ui/lists/ListNotice';
import { AppearanceContext } from '@/ui/theme/useAppearance';

import { InfoIconWithModal } from '../components/InfoIconWithModal';
import { filteredLabFeatureSettings } from '../labFeatures';

/**
 * Experiments in which people can take part. The service no longer stores the choice, so the
 * switches don't move.
 */
export const LabSettingScreen = () => (
  <AppearanceContext value={useScreenParams('LabSetting') ?? {}}>
    <LabFeatures />
  </AppearanceContext>
);

function LabFeatures() {
  const { translations } = useTranslations();
  const user = useAuthUser();
  // A hook can't be skipped, so there is a fallback id while no user is known.
  const { mutate: updateLabs } = useUpdateUserLabs(user?.id ?? '');
  // Empty without a user or a stored choice, so that the lookups and the spread below need no
  // check.
  const chosen = user?.labs?.enabledFeatures ?? {};

  // The labs are sent as a whole, so the other fields and choices are copied in first; otherwise
  // they would be missing from what is sent. If `a` is on and `b` is switched on, both are sent as
  // true. The new value comes last, so that it replaces an earlier one of the same name.
  const choose = (name: string, isOn: boolean) =>
    updateLabs({ ...user?.labs, enabledFeatures: { ...chosen, [name]: isOn } });

  // A feature that the person has never switched has the value undefined here, not false.
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations['app.labs.menu.title']} leftComponent={<BackButton />} />
      <AlertBanner variant="variant2" title={translations['app.labs.menu.description']} />
      <ScrollView contentContainerStyle={styles.list}>
        {filteredLabFeatureSettings.length === 0 && (
          <ListNotice text={translations['app.labs.menu.empty']} />
        )}
        {filteredLabFeatureSettings.map(
          ({ featureName, title, description, detailedInformation }) => (
            <SwitchRow
              size="S"
              key={featureName}
              title={translations[title]}
              mark={
                detailedInformation && (
                  <InfoIconWithModal
                    size={16}
                    title={translations[title]}
                    desc={translations[detailedInformation]}
                  />
                )
              }
              text={translations[description]}
              value={chosen[featureName]}
              onChange={(isOn) => choose(featureName, isOn)}
            />
          ),
        )}
      </ScrollView>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 20 } });
