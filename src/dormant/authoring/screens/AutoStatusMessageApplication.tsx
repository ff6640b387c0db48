/*
 * Lets a person pick one character and send a single application, then locks the page once an
 * application exists. The picked id lives in local state, filled through a modal that choose
 * opens. The button runs apply, which sends that id, shows a toast and then a thank-you dialog,
 * whose answer decides whether the screen closes. The query result takes precedence over the local
 * state: when it holds an application, its character is shown, and both the character row and the
 * button are disabled.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ChosenCharacter } from '@/dormant/shared/components/ChosenCharacter';
import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { AgreeModal } from '@/ui/dialogs/AgreeModal';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { useCloseScreen } from '@/ui/layout/useCloseScreen';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { useMyAutoStatusMessageApplicationMutation } from '../api/mutations';
import { useMyAutoStatusMessageApplication } from '../api/queries';
import { OngoingChatbotSelectModal } from '../components/OngoingChatbotSelectModal';

/**
 * The screen on which people apply, once, for a trial. In the trial, a character writes a new
 * status message every day.
 */
export function AutoStatusMessageApplication() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const toast = useToast();
  const close = useCloseScreen();
  const { show: chooseCharacter } = useAsyncModal(OngoingChatbotSelectModal);
  const { show: showThanks } = useAsyncModal(AgreeModal);
  const { data: application, isLoading } = useMyAutoStatusMessageApplication();
  const { mutateAsync: sendApplication, isPending } = useMyAutoStatusMessageApplicationMutation();
  // An empty string means that no character is chosen yet. Both apply and the modal's
  // defaultChatbotId read this value, so another marker for "none" would need changes in both.
  const [chosenId, setChosenId] = useState('');
  // While the query still loads there is no application, so this is false then as well. That is
  // why the button also checks isLoading: otherwise a person who applied before could press it
  // before the answer arrives.
  const hasApplied = Boolean(application);
  const prompt = translations['app.auto-status-message.screen.choose-character'];

  async function choose() {
    // The current choice goes along as defaultChatbotId, so a second visit to the modal knows what
    // was picked before.
    const question = { title: prompt, defaultChatbotId: chosenId, showUser: false };
    const choice = await askOrNull(chooseCharacter(question));
    // Without an answer the earlier choice stays. With 'emma' chosen, opening the modal and
    // leaving it without a pick still leaves 'emma'.
    if (choice) setChosenId(choice.chatbotId);
  }

  async function apply() {
    // The button stays enabled when nothing is chosen, so that a press can explain what is needed.
    // The return keeps an empty id from being sent.
    if (!chosenId) {
      toast.show({ message: translations['app.auto-status-message.choose-character-toast'] });
      return;
    }
    // The wait comes first because a rejected request leaves the function here. Neither the toast
    // nor the thanks then appears, and chosenId is kept for another try.
    await sendApplication(chosenId);
    toast.show({ message: translations['app.auto-status-message.success-modal.toast'] });
    // The description is an element and not a plain string, because the dialog shows several
    // styled paragraphs with a coloured box.
    const thanks = {
      title: translations['app.auto-status-message.success.header'],
      desc: <WhatFollows />,
      showCloseButton: false,
    };
    // Only a truthy answer closes the screen. If the dialog ends without one, the person stays on
    // this page.
    if (await askOrNull(showThanks(thanks))) close();
  }

  // A stored application wins over the local choice: with an application for 'a' and chosenId 'b',
  // the row shows 'a'. Without an application it shows chosenId, which may still be empty.
  return (
    <AppearanceSafeArea>
      <ScreenHeader leftComponent={<BackButton />} />
      <ScrollView contentContainerStyle={styles.page}>
        <ThemedText role="heading" variant="h18" style={styles.centred}>
          {translations['app.auto-status-message.screen.title']}
        </ThemedText>
        <ThemedText variant="p14" style={styles.centred}>
          {translations['app.auto-status-message.screen.desc']}
        </ThemedText>
        <ChosenCharacter
          chatbotId={application?.chatbotId ?? chosenId}
          prompt={prompt}
          disabled={hasApplied}
          onPress={choose}
        />
        <View>
          <ThemedText variant="h12" color={tokens['text-grayscale-tertiary']}>
            {translations['app.auto-status-message.screen.disclaimer.title']}
          </ThemedText>
          <ThemedText variant="p12" color={tokens['text-grayscale-tertiary']}>
            {translations['app.auto-status-message.screen.disclaimer.body']}
          </ThemedText>
        </View>
      </ScrollView>
      <Button disabled={isLoading || isPending || hasApplied} onPress={apply} style={styles.button}>
        {
          translations[
            hasApplied
              ? 'app.auto-status-message.screen.button.applied'
              : 'app.auto-status-message.screen.button.apply'
          ]
        }
      </Button>
    </AppearanceSafeArea>
  );
}

/**
 * The body of the thank-you dialog. It is a component of its own, so it reads translations and
 * colours through hooks where it is rendered and needs no props from apply.
 */
function WhatFollows() {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  return (
    <View style={styles.whatFollows}>
      <ThemedText variant="p14" style={styles.centred}>
        {translations['app.auto-status-message.success-modal.title']}
      </ThemedText>
      <View style={[styles.box, { backgroundColor: tokens['base-grayscale-light'] }]}>
        <ThemedText variant="p14" color={tokens['text-pink-primary']}>
          {translations['app.auto-status-message.success-modal.body1']}
        </ThemedText>
        <ThemedText variant="p12">
          {translations['app.auto-status-message.success-modal.body2']}
        </ThemedText>
        <ThemedText variant="p12">
          {translations['app.auto-status-message.success-modal.body3']}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20 },
  centred: { textAlign: 'center' },
  button: { margin: 20 },
  whatFollows: { gap: 14 },
  box: { gap: 8, padding: 14, borderRadius: 12 },
});
