/*
 * Draws an info icon that opens a modal when it is pressed. The title serves twice, as the label
 * of the button and as the heading of the modal, while the description is rendered from markdown.
 */
import { View } from 'react-native';

import { Markdown } from '@/ui/chat/Markdown';
import { IconButton } from '@/ui/controls/IconButton';
import { BasicModal } from '@/ui/dialogs/BasicModal';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import { useAppearance } from '@/ui/theme/useAppearance';

type InfoIconWithModalProps = {
  title: string;
  /** In markdown. */
  desc: string;
  size?: number;
  /**
   * Handed on as it is, so leaving it out leaves the colour to the button.
   */
  color?: string;
};

/** A button that explains the element beside it. */
export function InfoIconWithModal({ title, desc, size = 20, color }: InfoIconWithModalProps) {
  const { tokens } = useAppearance();
  const { show } = useAsyncModal(BasicModal);
  const soft = tokens['text-grayscale-secondary'];
  const description = (
    <View style={{ gap: 12 }}>
      <Markdown variant="Bd13" strongVariant="h14" color={soft} softColor={soft}>
        {desc}
      </Markdown>
    </View>
  );
  return (
    <IconButton
      name="info-circle"
      label={title}
      variant="naked"
      size={size}
      color={color}
      onPress={() => void show({ title, description })}
    />
  );
}
