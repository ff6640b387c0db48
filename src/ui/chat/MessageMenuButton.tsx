interface MessageMenuButtonProps {
  side: 'left' | 'right';
  onPress: () => void;
}

/** On a phone the screen reader offers the bubble's long press itself. */
export const MessageMenuButton = (_: MessageMenuButtonProps) => null;
