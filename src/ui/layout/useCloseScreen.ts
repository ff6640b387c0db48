import {
  CommonActions,
  NavigationRouteContext,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { use } from 'react';

const toMainTab = CommonActions.reset({ index: 0, routes: [{ name: 'MainTab' }] });

type Closing = {
  /** Leads to the first screen instead of back. */
  toStart?: boolean;
};

/**
 * Closes the screen it is used on, also when another one was opened over it meanwhile, by a link for
 * example: that one stays. Where no other lies below, the first screen of the app opens.
 */
export function useCloseScreen({ toStart = false }: Closing = {}) {
  const navigation = useNavigation();
  // A dialog has none, and closes in its own way.
  const source = use(NavigationRouteContext)?.key;
  return () => {
    const state = navigation.getState();
    const place = state?.routes.findIndex(({ key }) => key === source) ?? -1;
    // A second call while the screen slides away.
    if (place < 0) return;
    if (toStart || !navigation.canGoBack()) navigation.dispatch(toMainTab);
    else if (place > 0 && state?.type === 'stack')
      navigation.dispatch({ ...StackActions.pop(), source, target: state.key });
    else if (navigation.isFocused()) navigation.goBack();
  };
}
