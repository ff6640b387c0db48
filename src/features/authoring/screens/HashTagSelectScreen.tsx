import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useHashtags } from '@/api/hashtags/queries';
import { ChosenHashtags } from '@/entities/hashtag/ChosenHashtags';
import { TagChoice } from '@/entities/hashtag/TagChoice';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { Input } from '@/ui/controls/Input';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { CompleteAction } from '@/ui/layout/CompleteAction';
import { CustomActivityIndicator } from '@/ui/layout/CustomActivityIndicator';
import { KeyboardAvoidingArea } from '@/ui/layout/KeyboardAvoidingArea';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { LoadFailure } from '@/ui/lists/LoadFailure';
import { useLoadNearEnd } from '@/ui/lists/useLoadNearEnd';
import { ThemedText } from '@/ui/text/ThemedText';

import { MAX_HASHTAG_COUNT } from '../form/chatbotFormValues';
import { useHashtagChoice } from '../hooks/useHashtagChoice';

/** The most hashtags that the list loads by itself. People who want another hashtag type its name. */
const MOST_LOADED = 500;

/** Lets the person choose the hashtags of the character in the form. */
export function HashTagSelectScreen() {
  const {
    defaultSelectedHashtags = [],
    isEditScreen,
    chatbotId = '',
  } = useScreenParams('HashTagSelect') ?? {};
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const { items: tags, error, refresh, loadMore } = useHashtags();
  const { chosen, text, setText, toggle, addTyped, isChanged, complete } =
    useHashtagChoice(defaultSelectedHashtags);
  const [isTyping, setTyping] = useState(false);
  const loadNearEnd = useLoadNearEnd(() => {
    if (tags && tags.length < MOST_LOADED) void loadMore();
  });

  function finish() {
    const hashtags = complete();
    if (!hashtags) return;
    const selectedHashtags = [...hashtags];
    if (isEditScreen) navigation.popTo('ChatbotEdit', { chatbotId, selectedHashtags });
    else navigation.popTo('ChatbotCreate', { selectedHashtags });
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={translations['hashtagSelect.header']}
        leftComponent={<BackButton />}
        rightComponent={<CompleteAction onPress={finish} isReady={isChanged} />}
      />
      <KeyboardAvoidingArea behavior="padding" style={styles.fill}>
        <View style={styles.chosen}>
          <ChosenHashtags
            chosen={chosen}
            tags={chosen.map((name) => ({ id: name, name }))}
            limit={MAX_HASHTAG_COUNT}
            onRemove={toggle}
          />
        </View>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          {...loadNearEnd}
          contentContainerStyle={styles.page}
        >
          <ThemedText variant="Hd14">
            {translations['create_character.tags.button.add_manually']}
          </ThemedText>
          <Input
            size="small"
            value={text}
            onChangeText={setText}
            onFocus={() => setTyping(true)}
            onBlur={() => setTyping(false)}
            onSubmitEditing={addTyped}
            submitBehavior="submit"
            placeholder={translations['hashtagSelect.placeholder']}
          />
          {tags ? (
            <>
              <ThemedText variant="Hd14">{translations['chatbotSetting.tag.select']}</ThemedText>
              <View style={styles.cloud}>
                {tags.map((tag) => (
                  <TagChoice
                    key={tag.id}
                    tagId={tag.id}
                    tag={tag}
                    isChosen={chosen.includes(tag.name)}
                    onPress={() => toggle(tag.name)}
                  />
                ))}
              </View>
            </>
          ) : error ? (
            <LoadFailure error={error} retry={refresh} />
          ) : (
            <CustomActivityIndicator loading absoluteFill={false} style={styles.waiting} />
          )}
        </ScrollView>
        {isTyping && (
          <Button onPress={addTyped} style={styles.add}>
            {translations.add}
          </Button>
        )}
      </KeyboardAvoidingArea>
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  chosen: { paddingHorizontal: 20 },
  page: { gap: 16, padding: 20, paddingBottom: 40 },
  cloud: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  waiting: { paddingVertical: 40 },
  add: { marginHorizontal: 20, marginBottom: 12 },
});
