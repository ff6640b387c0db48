/*
 * Lets a person edit the title and, where there is one, the situation of a scene in a modal card.
 * Both texts are drafts in local state, and the caller gets them together when the button is
 * pressed. Closing the card in another way only hides it and passes on no texts.
 */
import { useState } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import { LabeledInput, type LabeledInputProps } from '@/ui/controls/LabeledInput';
import { LengthCounter } from '@/ui/controls/LengthCounter';
import type { AsyncModalProps } from '@/ui/dialogs/asyncModals';
import { createAsyncModal } from '@/ui/dialogs/createAsyncModal';
import { ModalCard } from '@/ui/dialogs/ModalCard';
import { ModalHeader } from '@/ui/dialogs/ModalHeader';

const TITLE_LIMIT = 60;

/**
 * An absent or empty defaultScript means that the scene has no situation. The field for it is then
 * left out.
 */
type SceneMessageEditParams = { defaultTitle?: string; defaultScript?: string };
type SceneMessage = { title: string; script: string };

function SceneMessageEditModalBody({
  defaultTitle = '',
  defaultScript = '',
  resolveAndHide,
  hide,
}: SceneMessageEditParams & AsyncModalProps<SceneMessage>) {
  const { translations, appLanguage } = useTranslations();
  const [title, setTitle] = useState(defaultTitle);
  const [script, setScript] = useState(defaultScript);
  // English and Spanish get 800 characters, and the other languages get 500.
  const scriptLimit = appLanguage === 'en' || appLanguage === 'es' ? 800 : 500;
  // Compares with the first texts, so typing a letter and deleting it again disables the button.
  const isChanged = title !== defaultTitle || script !== defaultScript;
  // The title must not be empty. The script must not be either, unless it began empty: its field
  // is then hidden, and nobody could fill it.
  const canSubmit = isChanged && title !== '' && (defaultScript === '' || script !== '');

  return (
    <ModalCard
      width={320}
      onRequestClose={hide}
      footer={
        <Button
          type="bg"
          color={canSubmit ? 'primary' : 'gray'}
          disabled={!canSubmit}
          onPress={() => void resolveAndHide({ title, script })}
        >
          {translations.complete}
        </Button>
      }
    >
      <ModalHeader title={translations['edit_message.option']} onClose={hide} />
      <LimitedField
        label={translations.title}
        placeholder={translations['scene.create_scene_screen.title_input.placeholder']}
        value={title}
        onChangeText={setTitle}
        maxLength={TITLE_LIMIT}
      />
      {defaultScript !== '' && (
        <LimitedField
          multiline
          label={translations['app.ChatbotScriptCreateScreen.title']}
          placeholder={translations['app.createSceneModal.manual.situationScript.placeholder']}
          value={script}
          onChangeText={setScript}
          maxLength={scriptLimit}
        />
      )}
    </ModalCard>
  );
}

type LimitedFieldProps = LabeledInputProps & { value: string; maxLength: number };

/**
 * One maxLength feeds both the input and the counter, so they can't disagree. The props set after
 * the spread win over those of the caller.
 */
const LimitedField = ({ value, maxLength, ...field }: LimitedFieldProps) => (
  <LabeledInput
    {...field}
    isRequired
    value={value}
    maxLength={maxLength}
    bottomComponent={<LengthCounter length={value.length} limit={maxLength} form="brackets" />}
  />
);

/** Asks for a new title for a scene, and for a new situation if the scene has one. */
export const SceneMessageEditModal = createAsyncModal<SceneMessageEditParams, SceneMessage>(
  'SceneMessageEditModal',
  SceneMessageEditModalBody,
);
