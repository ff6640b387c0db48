import { useState } from 'react';

import { useTranslations } from '@/i18n/useTranslations';
import { Button } from '@/ui/controls/Button';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { ThemedText } from '@/ui/text/ThemedText';
import { useToast } from '@/ui/toasts/useToast';

import { AgreeModal } from './AgreeModal';
import { askOrNull, type AsyncModalProps } from './asyncModals';
import { BasicModal } from './BasicModal';
import { createAsyncModal } from './createAsyncModal';
import { EditTextModal } from './EditTextModal';
import { GeneralInputModal } from './GeneralInputModal';
import { useGlobalLoading } from './globalLoading';
import { MenuModal } from './MenuModal';
import { ModalCard } from './ModalCard';
import { ModalHeader } from './ModalHeader';
import { ReasonModal } from './ReasonModal';
import { SystemModal } from './SystemModal';
import { TypedConfirmModal } from './TypedConfirmModal';
import { useAsyncModal } from './useAsyncModal';
import { useConfirm } from './useConfirm';

type Ask = () => Promise<unknown>;

/** Buttons that open a dialog and show its answer. */
export function Questions({ questions }: { questions: Record<string, Ask> }) {
  const [answer, setAnswer] = useState('');
  const press = (name: string, ask: Ask) => async () => {
    setAnswer('');
    const value = await askOrNull(ask());
    setAnswer(`${name}: ${JSON.stringify(value) ?? 'closed'}`);
  };
  return (
    <>
      <Sample name="press to open" isRow>
        {Object.entries(questions).map(([name, ask]) => (
          <Button key={name} size="S" type="bg" color="gray" onPress={press(name, ask)}>
            {name}
          </Button>
        ))}
      </Sample>
      <ThemedText variant="p12" role="status">
        {answer}
      </ThemedText>
    </>
  );
}

function useTexts() {
  const { translations } = useTranslations();
  return {
    title: translations['delete_chat.modal.title'],
    description: translations['delete_chat.modal.description'],
    confirmTitle: translations['ui.remove'],
    long: translations['report_character.etc.placeholder'],
  };
}

function Confirmations() {
  const { title, description, confirmTitle, long } = useTexts();
  const [deletions, setDeletions] = useState(0);
  const system = useAsyncModal(SystemModal);
  const basic = useAsyncModal(BasicModal);
  const agree = useAsyncModal(AgreeModal);
  const typed = useAsyncModal(TypedConfirmModal);
  const confirm = useConfirm();
  const questions = {
    notice: () => system.show({ title, description, confirmTitle }),
    confirm: () => confirm({ title, confirmTitle }),
    delete: () =>
      system.show({
        title,
        description,
        confirmTitle,
        isDestructive: true,
        handleAction: () => setDeletions((count) => count + 1),
      }),
    BasicModal: () => basic.show({ title, description, showCancelButton: true }),
    AgreeModal: () => agree.show({ title, subTitle: description, showCancelButton: true }),
    'must agree': () =>
      agree.show({ title, desc: long, showCloseButton: false, disableHardwareBackButton: true }),
    TypedConfirmModal: () => typed.show({ title, description, conditionText: confirmTitle }),
  };
  return (
    <>
      <Questions questions={questions} />
      <ThemedText variant="p12">{`deleted ${deletions} times`}</ThemedText>
    </>
  );
}

function TextEntry() {
  const { title, description, confirmTitle, long } = useTexts();
  const input = useAsyncModal(GeneralInputModal);
  const edit = useAsyncModal(EditTextModal);
  const reason = useAsyncModal(ReasonModal);
  const questions = {
    GeneralInputModal: () =>
      input.show({ title, description, initialValue: confirmTitle, maxLength: 10 }),
    EditTextModal: () =>
      edit.show({ title, defaultValue: long, limit: { short: 60, long: 100 }, isTrimmed: true }),
    ReasonModal: () =>
      reason.show({
        title,
        buttonText: confirmTitle,
        etcPlaceholder: long,
        reportReasons: [
          { key: 'first', title: description },
          { key: 'second', title: confirmTitle, description: long },
          { key: 'etc', title: '…' },
        ],
      }),
  };
  return <Questions questions={questions} />;
}

function LayersModalBody({ hide, resolveAndHide }: AsyncModalProps<string>) {
  const { title, confirmTitle } = useTexts();
  const toast = useToast();
  const confirm = useConfirm();
  return (
    <ModalCard onRequestClose={hide} onBackdropPress={hide}>
      <ModalHeader title="LayersModal" onClose={hide} />
      <Button onPress={() => toast.showError(new TypeError('Failed to fetch'))}>toast</Button>
      <Button onPress={() => confirm({ title, confirmTitle })}>confirm</Button>
      <Button onPress={() => void resolveAndHide('done')}>done</Button>
    </ModalCard>
  );
}

const LayersModal = createAsyncModal<object, string>('LayersModal', LayersModalBody);

function Layers() {
  const { title, confirmTitle } = useTexts();
  const menu = useAsyncModal(MenuModal);
  const layers = useAsyncModal(LayersModal);
  const confirm = useConfirm();
  const { showLoading, hideLoading } = useGlobalLoading();
  const [answer, setAnswer] = useState('');
  const questions = {
    MenuModal: () =>
      menu.show({
        menuItems: [
          { title: 'nothing', onPress: () => {} },
          {
            title: confirmTitle,
            isDestructive: true,
            onPress: async () =>
              setAnswer(`from the menu: ${await confirm({ title, confirmTitle })}`),
          },
          { title: 'hidden', onPress: () => {}, isHidden: true },
        ],
      }),
    LayersModal: () => layers.show(),
    'ask while loading': async () => {
      showLoading();
      const isConfirmed = await confirm({ title, confirmTitle });
      hideLoading();
      return isConfirmed;
    },
    'load for a second': async () => {
      showLoading();
      await new Promise((resolve) => setTimeout(resolve, 1000));
      hideLoading();
      return 'loaded';
    },
  };
  return (
    <>
      <Questions questions={questions} />
      <ThemedText variant="p12">{answer}</ThemedText>
    </>
  );
}

export const gallery: GallerySection[] = [
  { title: 'Confirmations', render: () => <Confirmations /> },
  { title: 'Text entry and reasons', render: () => <TextEntry /> },
  { title: 'Menus and layers', render: () => <Layers /> },
];
