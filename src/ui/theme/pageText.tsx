import { createContext, type ReactNode, use } from 'react';

import { useAppearance, useThreadAppTheme } from './useAppearance';

type PageText = { color: string; softColor: string };

const PageTextContext = createContext<PageText | null>(null);

/** Inside, texts can be read on the colours of the room. Dialogs are not inside, they have their own. */
export function RoomText({ children }: { children: ReactNode }) {
  const { screen } = useThreadAppTheme();
  return (
    <PageTextContext value={{ color: screen.text._10, softColor: screen.text._50 }}>
      {children}
    </PageTextContext>
  );
}

/** The colours of texts that stand on the page itself. */
export function usePageText(): PageText {
  const { tokens } = useAppearance();
  const ofRoom = use(PageTextContext);
  return (
    ofRoom ?? {
      color: tokens['text-grayscale-primary'],
      softColor: tokens['text-grayscale-tertiary'],
    }
  );
}
