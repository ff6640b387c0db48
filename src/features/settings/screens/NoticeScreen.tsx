import { StyleSheet } from 'react-native';

import type { Notice } from '@/api/notices/contract';
import { useNotices } from '@/api/notices/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ListScreen } from '@/ui/lists/ListScreen';
import { Palette } from '@/ui/theme/palette';

import { NoticeLabels } from '../components/NoticeLabels';
import { settingsTexts } from '../texts';

const renderNotice = (notice: Notice) => <NoticeListItem notice={notice} />;

export function NoticeScreen() {
  const { translations } = useTranslations();
  return (
    <ListScreen
      {...useNotices()}
      title={translations['web.notice.title']}
      renderItem={renderNotice}
      itemHeight={148}
      empty={settingsTexts.labels.noNotices}
    />
  );
}

function NoticeListItem({ notice }: { notice: Notice }) {
  const navigation = useScreenNavigation();
  return (
    <Touchable
      onPress={() => navigation.navigate('NoticeDetail', { noticeId: notice.id })}
      style={styles.row}
    >
      <NoticeLabels notice={notice} place="row" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { padding: 20, borderBottomWidth: 1, borderBottomColor: Palette.base._10 },
});
