import { createContext, type ReactNode, use, useRef } from 'react';
import { type FieldValues, useFormState, type UseFormReturn } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useTranslations } from '@/i18n/useTranslations';
import { Touchable } from '@/ui/controls/Touchable';
import { useGlobalLoading } from '@/ui/dialogs/globalLoading';
import { ThemedText } from '@/ui/text/ThemedText';
import { useAppearance } from '@/ui/theme/useAppearance';
import { useToast } from '@/ui/toasts/useToast';

import { AppearanceSafeArea } from './AppearanceSafeArea';
import { BackButton } from './BackButton';
import { firstComplaint } from './firstComplaint';
import { FormScroll } from './FormScroll';
import { ScreenHeader } from './ScreenHeader';
import { useLeaveQuestion } from './useLeaveQuestion';
import { useScreenNavigation } from './useScreenNavigation';

/** A second press within this time is an accidental double tap. */
const DOUBLE_TAP = 1000;

type FormScreenProps<Values extends FieldValues> = {
  title?: string;
  /** Of several faults the one is told whose field comes first in its default values. */
  form: UseFormReturn<Values>;
  /**
   * Sends the values while the app is covered. The screen closes afterwards, unless this fails or
   * answers false: then the person knows why.
   */
  onSave: (values: Values) => Promise<unknown>;
  /** Where nothing was changed, nothing can be saved. Otherwise the form is checked and sent. */
  savesOnlyChanges?: boolean;
  /** The button waits until all is filled in. Otherwise a press tells what is missing. */
  savesOnlyValid?: boolean;
  /** "complete" unless told otherwise. */
  saveTitle?: string;
  /** Stays in view below what scrolls. */
  footer?: ReactNode;
  children: ReactNode;
};

const LeaveFormContext = createContext<() => void>(() => {});

/** Closes the form around without asking, when something else than saving has ended it. */
export const useLeaveForm = () => use(LeaveFormContext);

/** A screen to fill in: saved by "complete" in its header, and not left with changes unasked. */
export function FormScreen<Values extends FieldValues>({
  title,
  form,
  onSave,
  savesOnlyChanges = false,
  savesOnlyValid = false,
  saveTitle,
  footer,
  children,
}: FormScreenProps<Values>) {
  const { translations } = useTranslations();
  const { tokens } = useAppearance();
  const navigation = useScreenNavigation();
  const toast = useToast();
  const { coverWhile } = useGlobalLoading();
  const { isDirty, isValid } = useFormState({ control: form.control });
  const leave = useLeaveQuestion(isDirty);
  const pressedAt = useRef(0);
  const isIdle = (savesOnlyChanges && !isDirty) || (savesOnlyValid && !isValid);

  const save = form.handleSubmit(
    async (values) => {
      const answer = await coverWhile(() => onSave(values));
      if (answer !== false) leave();
    },
    (errors) =>
      toast.show({
        message:
          firstComplaint(errors, Object.keys(form.getValues())) ||
          translations['create_character.error.required'],
        status: 'error',
        iconLeft: 'alert-circle-border',
      }),
  );

  function submit() {
    const now = Date.now();
    // While the screen slides away it still takes presses.
    if (now - pressedAt.current < DOUBLE_TAP || !navigation.isFocused()) return undefined;
    pressedAt.current = now;
    return save();
  }

  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={title}
        leftComponent={<BackButton />}
        rightComponent={
          <Touchable onPress={submit} disabled={isIdle}>
            <ThemedText
              variant="h16"
              color={tokens[isIdle ? 'text-grayscale-tertiary' : 'text-pink-primary']}
            >
              {saveTitle ?? translations.complete}
            </ThemedText>
          </Touchable>
        }
      />
      <FormScroll contentContainerStyle={styles.page}>
        <LeaveFormContext value={leave}>{children}</LeaveFormContext>
      </FormScroll>
      {footer}
    </AppearanceSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20, paddingBottom: 40 },
});
