import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { type FieldErrors, useFormState } from 'react-hook-form';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslations } from '@/i18n/useTranslations';
import { isScreenReaderOn } from '@/platform/isScreenReaderOn';
import { Button } from '@/ui/controls/Button';
import { BroughtBackNotice } from '@/ui/kept-forms/BroughtBackNotice';
import { AboveKeyboard } from '@/ui/layout/AboveKeyboard';
import { FormScroll } from '@/ui/layout/FormScroll';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { complaintOf, type ShownField, type WantedField } from '../form/chatbotFormRules';
import { hashtagFieldsOf, MAX_HASHTAG_COUNT, type OpenForm } from '../form/chatbotFormValues';
import { useChatbotFormContext } from './ChatbotFormProvider';
import { DetailSection } from './DetailSection';
import { FieldPlacesContext, useFieldPlaces } from './FieldPlace';
import { OriginSection } from './OriginSection';
import { ProfileSection } from './ProfileSection';
import { SceneSection } from './SceneSection';
import { ScopeSection } from './ScopeSection';
import { SheetSection } from './SheetSection';

type ChatbotFormProps = {
  buttonText: string;
  /** The hashtags that the screen with the list of hashtags has returned. */
  selectedHashtags?: readonly string[];
  /** The field to which another screen has led. */
  opensAt?: WantedField;
  /** Saves the character, if nothing is wrong with it. */
  handleUploadChatbot: () => Promise<void>;
  /** Drops the changes from the last time the form was open. */
  onDrop: () => unknown;
};

/** The usual height of the bar with the button, in points. It need not be exact. */
const BAR = 76;

const isAdditionalInfo = (field: ShownField): field is `additionalInfos.${number}` =>
  field.startsWith('additionalInfos');

const sceneFields: readonly ShownField[] = ['initSituation', 'greetingMessage'];
const detailFields: readonly ShownField[] = ['likes', 'dislikes', 'birthday'];

/** The form of a character, from the question whose idea it is to who may find it. */
export function ChatbotForm({
  buttonText,
  selectedHashtags,
  opensAt,
  handleUploadChatbot,
  onDrop,
}: ChatbotFormProps) {
  const { translations } = useTranslations();
  const { form, chatbot, broughtBack } = useChatbotFormContext();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const [isSceneOpen, setSceneOpen] = useState(chatbot !== undefined);
  const [isDetailOpen, setDetailOpen] = useState(chatbot !== undefined);
  const { places, setScroll, content, bringIntoView } = useFieldPlaces();
  const [wanted, setWanted] = useState<WantedField>();

  // Runs after the card of the field has opened.
  const show = useEffectEvent(async (field: ShownField) => {
    bringIntoView(field);
    // On a phone, the keyboard would cover the form, so this is only for screen readers. Browsers
    // don't say whether there is one.
    if (Platform.OS !== 'web' && !(await isScreenReaderOn())) return;
    if (!isAdditionalInfo(field)) return form.setFocus(field);
    const part = form.getFieldState(`${field}.title`).error ? 'title' : 'content';
    form.setFocus(`${field}.${part}`);
  });
  useEffect(() => {
    if (wanted) void show(wanted.field);
  }, [wanted]);

  function openAt(field: ShownField) {
    if (sceneFields.includes(field)) setSceneOpen(true);
    if (detailFields.includes(field) || isAdditionalInfo(field)) setDetailOpen(true);
    setWanted({ field });
  }

  // If changes from the last time are back, people first have to see the note at the top.
  const [openedAt, setOpenedAt] = useState(broughtBack?.hasChanges ? opensAt : undefined);
  if (opensAt !== openedAt) {
    setOpenedAt(opensAt);
    if (opensAt) openAt(opensAt.field);
  }

  const { setValue } = form;
  useEffect(() => {
    if (!selectedHashtags) return;
    const names = selectedHashtags.slice(0, MAX_HASHTAG_COUNT);
    setValue('hashtagNameFields', hashtagFieldsOf(names), { shouldDirty: true });
  }, [selectedHashtags, setValue]);

  function complain(field: ShownField | undefined, message: string | undefined) {
    if (message) toast.show({ message, status: 'error', iconLeft: 'alert-circle-border' });
    if (field) openAt(field);
  }

  function complainOfErrors(errors: FieldErrors<OpenForm>) {
    const { field, message } = complaintOf(errors, translations);
    complain(field, message);
  }

  const submit = form.handleSubmit(async ({ chatbotImageUrl, picked, additionalInfos }) => {
    if (!chatbotImageUrl && !picked.chatbotImageUrl) {
      form.setError('chatbotImageUrl', { type: 'required' });
      complain('chatbotImageUrl', translations['create_character.profile_picture.error.empty']);
      return;
    }
    additionalInfos.forEach((info, index) => {
      for (const part of ['title', 'content'] as const) {
        if (!info[part]) form.setError(`additionalInfos.${index}.${part}`, { type: 'required' });
      }
    });
    const gap = additionalInfos.findIndex(({ title, content: text }) => !title || !text);
    if (gap >= 0) {
      const message = translations['create_character.additional_info.error.empty'];
      complain(`additionalInfos.${gap}`, message);
      return;
    }
    await handleUploadChatbot();
  }, complainOfErrors);

  return (
    <FieldPlacesContext value={places}>
      <FormScroll ref={setScroll} bottomOffset={BAR + 40} contentContainerStyle={styles.page}>
        <View ref={content} collapsable={false} style={styles.cards}>
          <BroughtBackNotice broughtBack={broughtBack} onDrop={onDrop} />
          <OriginSection />
          <ProfileSection />
          <SheetSection />
          <SceneSection isOpen={isSceneOpen} onToggle={() => setSceneOpen(!isSceneOpen)} />
          <DetailSection isOpen={isDetailOpen} onToggle={() => setDetailOpen(!isDetailOpen)} />
          <ScopeSection />
        </View>
      </FormScroll>
      <BottomBar>
        <SubmitButton
          title={buttonText}
          // The screen still gets presses while it slides away.
          onPress={() => (navigation.isFocused() ? submit() : undefined)}
        />
      </BottomBar>
    </FieldPlacesContext>
  );
}

/** The space below the button while the keyboard is open, in points. */
const ABOVE_KEYBOARD = 12;

function BottomBar({ children }: { children: ReactNode }) {
  const { tokens } = useAppearance();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = bottom + (Platform.OS === 'ios' ? 0 : 10);
  return (
    <AboveKeyboard
      offset={{ opened: paddingBottom - ABOVE_KEYBOARD }}
      style={[styles.bar, { paddingBottom, backgroundColor: tokens['base-grayscale-background'] }]}
    >
      {children}
    </AboveKeyboard>
  );
}

/** A component of its own, since the state of the form changes with every letter. */
function SubmitButton({ title, onPress }: { title: string; onPress: () => unknown }) {
  const { translations } = useTranslations();
  const { isSubmitting } = useFormState({ control: useChatbotFormContext().form.control });
  return (
    <Button disabled={isSubmitting} onPress={onPress}>
      {isSubmitting ? translations['create_character.submitting'] : title}
    </Button>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: BAR + 24 },
  cards: { gap: 16, padding: 16 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: 20,
    paddingTop: 10,
  },
});
