import { StyleSheet, type ViewStyle } from 'react-native';

import { useAppearance } from '@/ui/theme/useAppearance';

const { frame } = StyleSheet.create({
  frame: { padding: 10, borderWidth: 2, borderRadius: 20 },
});

/** The card of a choice, outlined while it is chosen. */
export function useChoiceFrame(isChosen: boolean): ViewStyle {
  const { tokens } = useAppearance();
  return {
    ...frame,
    borderColor: tokens[isChosen ? 'base-primary-strong' : 'base-primary-light'],
    backgroundColor: tokens['base-primary-light'],
  };
}
