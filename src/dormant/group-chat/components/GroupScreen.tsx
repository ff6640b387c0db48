import type { ReactNode } from 'react';

import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { BackButton } from '@/ui/layout/BackButton';
import { RoomPage } from '@/ui/layout/RoomPage';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';
import { TypingArea } from '@/ui/layout/TypingArea';
import { useThreadAppTheme } from '@/ui/theme/useAppearance';

type GroupScreenProps = {
  title?: string;
  /** The name of the conversation for screen readers, if the header shows no title. */
  unseenTitle?: string;
  /** Shown at the end of the header. */
  tools?: OptionalElement;
  children: ReactNode;
};

/** The frame around the conversations of a group. */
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
