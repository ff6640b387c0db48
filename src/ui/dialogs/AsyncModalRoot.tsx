import { useAtomValue } from 'jotai';

import { AppearanceContext } from '@/ui/theme/useAppearance';

import { asyncModalStateAtom } from './asyncModals';

/** Draws all open modals, the newest on top. Stands once, beside the screens. */
export function AsyncModalRoot() {
  const showings = useAtomValue(asyncModalStateAtom);
  return showings.map(({ key, isOpen, appearance, draw }) => (
    <AppearanceContext key={key} value={appearance}>
      {draw(isOpen)}
    </AppearanceContext>
  ));
}
