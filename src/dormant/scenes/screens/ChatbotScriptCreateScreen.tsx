import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { FormScroll } from '@/ui/layout/FormScroll';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { useScreenParams } from '@/ui/layout/useScreenParams';

import { AIScriptGeneratorBrowser } from '../components/AIScriptGeneratorBrowser';
import { ManualScriptEditorBrowser } from '../components/ManualScriptEditorBrowser';

const tabs = ['aiScriptGenerator', 'manualScriptEditor'] as const;
type Tab = (typeof tabs)[number];

/** Gives a room a new situation. */
export function ChatbotScriptCreateScreen() {
  const {
    chatbotId,
    threadId,
    subjectId = '',
    scriptId = '',
  } = useScreenParams('ChatbotScriptCreate');
  const { translations } = useTranslations();
  const [activeTab, setActiveTab] = useState<Tab>('aiScriptGenerator');
  const names: Record<Tab, string> = {
    aiScriptGenerator: translations['app.ChatbotScriptCreateScreen.tab.aiGenerator'],
    manualScriptEditor: translations['app.ChatbotScriptCreateScreen.tab.manual'],
  };
  // Both tabs stay mounted, so that people who look at the other tab keep their text.
  const styleOf = (tab: Tab) => [styles.tab, tab !== activeTab && styles.hidden];

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['app.ChatbotScriptCreateScreen.title']}
        leftComponent={<BackButton />}
      />
      <TabSwitch
        tabs={tabs}
        activated={activeTab}
        onPressTab={setActiveTab}
        tabNameTransform={(tab) => names[tab]}
      />
      <FormScroll contentContainerStyle={styles.page}>
        <View style={styleOf('aiScriptGenerator')}>
          <AIScriptGeneratorBrowser
            chatbotId={chatbotId}
            threadId={threadId}
            subjectId={subjectId}
            scriptId={scriptId}
          />
        </View>
        <View style={styleOf('manualScriptEditor')}>
          <ManualScriptEditorBrowser threadId={threadId} />
        </View>
      </FormScroll>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, paddingBottom: 40 },
  tab: { gap: 20 },
  hidden: { display: 'none' },
});
