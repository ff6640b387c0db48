import { useAtomValue } from 'jotai';

import { asyncModalStateAtom } from './asyncModals';
import { ShownModal } from './ShownModal';

/** Renders all open modals, the newest on top. The app needs one of these, beside its screens. */
export function AsyncModalRoot() {
  const showings = useAtomValue(asyncModalStateAtom);
  return showings.map((showing) => <ShownModal key={showing.key} showing={showing} />);
}
