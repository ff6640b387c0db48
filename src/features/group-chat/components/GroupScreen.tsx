import type { ReactNode } from 'react';

import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { BackButton } from '@/ui/layout/BackButton';
import { RoomPage } from '@/ui/layout/RoomPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TypingArea } from '@/ui/layout/TypingArea';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

type GroupScreenProps = {
  title?: string;
  /** Says whose conversation it is where the header shows no title. */
  unseenTitle?: string;
  /** At the end of the header. */
  tools?: OptionalElement;
  children: ReactNode;
};

/** The frame of a group's conversations. */
export function GroupScreen({ title, unseenTitle, tools, children }: GroupScreenProps) {
  const { screen } = useThreadAppTheme();
  return (
    <RoomPage>
      <ScreenHeader
        title={title}
        unseenTitle={unseenTitle}
        titleColor={screen.text._10}
        leftComponent={<BackButton color={screen.text._10} />}
        rightComponent={tools}
      />
      <TypingArea>{children}</TypingArea>
    </RoomPage>
  );
}
