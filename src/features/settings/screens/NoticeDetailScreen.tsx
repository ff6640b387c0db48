import { ScrollView, StyleSheet, View } from 'react-native';

import type { Notice } from '@/api/notices/contract';
import { useNoticeById } from '@/api/notices/queries';
import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { Divider } from '@/ui/layout/Divider';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { MissingPage } from '@/ui/lists/MissingPage';
import { ThemedText } from '@/ui/text/ThemedText';
import { Palette } from '@/ui/theme/palette';

import { NoticeLabels } from '../components/NoticeLabels';
import { type NoticeLine, renderMarkdownContent } from '../renderMarkdownContent';

export function NoticeDetailScreen() {
  const { translations } = useTranslations();
  const { noticeId = '' } = useScreenParams('NoticeDetail');
  const { data: notice, error, refetch } = useNoticeById({ id: noticeId });
  return (
    <AppearanceSafeArea>
      <ScreenHeader title={translations['web.notice.title']} leftComponent={<BackButton />} />
      {notice ? (
        <NoticeDetailContent notice={notice} />
      ) : (
        <MissingPage error={error} refetch={refetch} />
      )}
    </AppearanceSafeArea>
  );
}

const NoticeDetailContent = ({ notice }: { notice: Notice }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <NoticeLabels notice={notice} place="page" />
    <Divider backgroundColor={Palette.base._10} />
    <View>
      {renderMarkdownContent(notice.content ?? '').map((block, line) => (
        <BlockView key={line} block={block} />
      ))}
    </View>
    <Divider backgroundColor={Palette.base._10} />
  </ScrollView>
);

const headings = { 1: 'h20', 2: 'h18', 3: 'h16' } as const;

function BlockView({ block }: { block: NoticeLine }) {
  switch (block.kind) {
    case 'gap':
      return <View style={styles.gap} />;
    case 'heading':
      return (
        <ThemedText
          role="heading"
          aria-level={2}
          variant={headings[block.level]}
          color={Palette.base._100}
          style={styles.heading}
        >
          {block.text}
        </ThemedText>
      );
    case 'bullet':
      return (
        <ThemedText variant="p14" color={Palette.base._100} style={styles.bullet}>
          • {block.text}
        </ThemedText>
      );
    case 'paragraph':
      return (
        <ThemedText variant="p14" color={Palette.base._100} style={styles.paragraph}>
          {block.text}
        </ThemedText>
      );
  }
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  page: { gap: 16, padding: 16, paddingBottom: 40 },
  gap: { height: 8 },
  heading: { marginTop: 16, marginBottom: 8 },
  bullet: { lineHeight: 20, paddingLeft: 16 },
  paragraph: { lineHeight: 20, marginBottom: 8 },
});
