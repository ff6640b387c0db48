import { CommonActions, useNavigation } from '@react-navigation/native';

const toMainTab = CommonActions.reset({ index: 0, routes: [{ name: 'MainTab' }] });

type Closing = {
  /** Leads to the first screen instead of back. */
  toStart?: boolean;
};

/** Closes the current screen. Where no other lies below it, the first screen of the app opens. */
export function useCloseScreen({ toStart = false }: Closing = {}) {
  const navigation = useNavigation();
  return () => {
    // A second call while the screen slides away would also close the screen below it.
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack() && !toStart) navigation.goBack();
    else navigation.dispatch(toMainTab);
  };
}
