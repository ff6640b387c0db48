interface RefreshButtonProps {
  onPress: () => unknown;
}

/** On a phone the list is pulled down, and screen readers know how. */
export const RefreshButton = (_props: RefreshButtonProps) => null;
