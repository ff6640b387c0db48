import { useAtomValue } from 'jotai';
import { Fragment } from 'react';

import { asyncModalStateAtom } from './asyncModals';

/** Draws all open modals, the newest on top. Stands once, beside the screens. */
export function AsyncModalRoot() {
  const showings = useAtomValue(asyncModalStateAtom);
  return showings.map(({ key, isOpen, draw }) => <Fragment key={key}>{draw(isOpen)}</Fragment>);
}
