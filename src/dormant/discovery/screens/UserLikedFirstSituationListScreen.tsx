/*
 * Feeds the person's liked first scenes into a list screen, which draws one row for each character
 * id.
 */
import { useUserLikedFirstSituations } from '@/api/chatbots/firstSituationLikes';
import { useTranslations } from '@/i18n/useTranslations';
import { ListScreen } from '@/ui/lists/ListScreen';

import { UserLikedListItem } from '../components/UserLikedListItem';

/**
 * Defined outside the component, so the list gets the same function on every render.
 */
const renderItem = ({ id }: { id: string }) => <UserLikedListItem chatbotId={id} />;

/** The characters whose first scenes the person likes. */
export function UserLikedFirstSituationListScreen() {
  const { translations } = useTranslations();
  return (
    <ListScreen
      title={translations['app.userLikedSituation.header.title']}
      {...useUserLikedFirstSituations()}
      renderItem={renderItem}
      itemHeight={66}
    />
  );
}
