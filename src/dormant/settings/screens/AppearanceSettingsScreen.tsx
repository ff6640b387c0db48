/*
 * Offers three rows: following the system, light and dark. Two queries decide which row is marked,
 * and two separate mutations send a choice, one for following the system and one for a fixed mode.
 * The screen keeps no state of its own, so a mark moves only when the queries return something
 * else.
 */
import {
  useUserAppearanceModeMutation,
  useUserSystemAppearanceModeMutation,
} from '@/api/users/mutations';
import { useUserSystemAppearanceMode } from '@/api/users/queries';
import { systemScheme } from '@/features/settings/systemScheme';
import { useTranslations } from '@/i18n/useTranslations';
import { ChoiceGroup } from '@/ui/controls/ChoiceGroup';
import { ChoiceRow } from '@/ui/controls/ChoiceRow';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useUserAppearanceMode } from '@/ui/theme/useAppearance';

/** The choice between a light and a dark app. The service no longer stores this choice. */
export function AppearanceSettingsScreen() {
  const { translations } = useTranslations();
  const mode = useUserAppearanceMode();
  // Until this is known, the person counts as not following the system, and the row of the current
  // mode is marked.
  const { data: followsSystem = false } = useUserSystemAppearanceMode();
  const choice = useUserAppearanceModeMutation();
  const following = useUserSystemAppearanceModeMutation();
  const title = translations['settings.appearancescreen.title'];
  // Following the system takes precedence: if it is on and the mode is dark, only the first row is
  // marked. That row sends the scheme that is read at the moment of the press.
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={title} leftComponent={<BackButton />} />
      <ChoiceGroup label={title} isMenu style={{ paddingHorizontal: 20 }}>
        <ChoiceRow
          title={translations['settings.appearancescreen.system']}
          isChosen={followsSystem}
          onChoose={() => following.mutate({ appearanceMode: systemScheme() })}
        />
        {(['light', 'dark'] as const).map((each) => (
          <ChoiceRow
            key={each}
            title={translations[`settings.appearancescreen.${each}`]}
            isChosen={!followsSystem && mode === each}
            onChoose={() => choice.mutate({ mode: each })}
          />
        ))}
      </ChoiceGroup>
      <CustomActivityIndicator loading={choice.isPending || following.isPending} />
    </AppearanceSafeArea>
  );
}
