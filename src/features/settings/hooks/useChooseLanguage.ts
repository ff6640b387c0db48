import { useQueryClient } from '@tanstack/react-query';

import { outdatePublicLists } from '@/api/chatbots/patch';
import { Unconfirmed } from '@/api/client/ApiError';
import { mainHashtags } from '@/api/hashtags/queries';
import { getAuthUser } from '@/api/session/authState';
import { refreshWhenOnline } from '@/api/session/refreshWhenOnline';
import { useUpdateUserMutation } from '@/api/users/mutations';
import { isLanguageCode, type LanguageCode } from '@/i18n/languages';
import { useTranslations } from '@/i18n/useTranslations';

/**
 * Each start goes by the person's record, whatever was chosen on this phone. So the app changes its
 * language at once, and goes by the record again if that has not changed.
 */
export function useChooseLanguage() {
  const client = useQueryClient();
  const { appLanguage, setAppLanguage } = useTranslations();
  const { mutateAsync: updateUser } = useUpdateUserMutation();

  return async function choose(languageCode: LanguageCode) {
    await setAppLanguage(languageCode);
    try {
      await updateUser({ languageCode });
    } catch (error) {
      if (error instanceof Unconfirmed) await refreshWhenOnline(client);
      const user = getAuthUser();
      if (!user) return;
      await setAppLanguage(isLanguageCode(user.languageCode) ? user.languageCode : appLanguage);
    }
    // What the home tab offers is chosen and worded by the record as well.
    outdatePublicLists(client);
    void client.invalidateQueries({ queryKey: mainHashtags.queryKey });
  };
}
