import { useAtomValue } from 'jotai';

import { AppearanceContext } from '@/ui/theme/useAppearance';

import { asyncModalStateAtom } from './asyncModals';

/** Renders all open modals, the newest on top. The app needs one of these, beside its screens. */
export function AsyncModalRoot() {
  const showings = useAtomValue(asyncModalStateAtom);
  return showings.map(({ key, isOpen, appearance, draw }) => (
    <AppearanceContext key={key} value={appearance}>
      {draw(isOpen)}
    </AppearanceContext>
  ));
}
