import type { ReactNode } from 'react';

import type { OptionalElement } from '@/ui/controls/OptionalElement';
import { AppearanceSafeArea } from '@/ui/layout/AppearanceSafeArea';
import { BackButton } from '@/ui/layout/BackButton';
import { ScreenHeader } from '@/ui/layout/ScreenHeader';

import { RecordList, type RecordListProps } from './RecordList';

type ListScreenProps<Item extends { id: string }> = {
  title?: string;
  /** Says what the screen is where the header shows no title. */
  unseenTitle?: string;
  /** At the right of the title. */
  action?: OptionalElement;
  /** Between the title and the list, where it does not scroll: a search, tabs. */
  children?: ReactNode;
} & RecordListProps<Item>;

/** A whole screen around one list. */
export function ListScreen<Item extends { id: string }>({
  title,
  unseenTitle,
  action,
  children,
  ...list
}: ListScreenProps<Item>) {
  return (
    <AppearanceSafeArea>
      <ScreenHeader
        title={title}
        unseenTitle={unseenTitle}
        leftComponent={<BackButton />}
        rightComponent={action}
      />
      {children}
      <RecordList {...list} />
    </AppearanceSafeArea>
  );
}
