import { useAuthUser } from '@/api/session/authState';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';

import { RestrictedModePage } from '../components/RestrictedModePage';
import { settingsTexts } from '../texts';

/** Why somebody cannot leave the minor mode. */
export function RestrictedModeSettingsNotAllowedScreen() {
  const isLocked = useAuthUser()?.restrictedModeLockedByGM;
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { title, text } = settingsTexts.restrictedMode[isLocked ? 'locked' : 'minor'];
  return (
    <RestrictedModePage icon={isLocked ? 'lock' : 'users'} title={title} text={text}>
      <Button variant="secondaryV2" onPress={() => navigation.goBack()}>
        {translations.confirm}
      </Button>
    </RestrictedModePage>
  );
}
