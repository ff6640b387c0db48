/*
 * Shows a person's followers and the people they follow as two tabs of one list screen. The chosen
 * tab lives in the screen's parameters, not in local state: a press on a tab writes the parameter,
 * and the next render picks the list, the row renderer, the title and the empty text by it.
 */
import { useRef } from 'react';

import type { FollowRelation } from '@/api/follows/records';
import { useTranslations } from '@/i18n/useTranslations';
import { TabSwitch } from '@/ui/layout/TabSwitch';
import { usePushScreen } from '@/ui/layout/usePushScreen';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { useScreenParams } from '@/ui/layout/useScreenParams';
import { ListScreen } from '@/ui/lists/ListScreen';
import type { RecordListRef } from '@/ui/lists/RecordList';

import { useFollowerUsers, useFollowingUsers } from '../api/queries';
import { UserFollowRelationListItem } from '../components/UserFollowRelationListItem';

export type FollowRelationListType = 'followers' | 'following';

const tabs: readonly FollowRelationListType[] = ['followers', 'following'];

/**
 * Each tab shows the end of the relation that is not the list's owner. For { from: 'a', to: 'b' },
 * the followers of b show a, and the people whom a follows show b.
 */
const renderers = {
  followers: ({ from }: FollowRelation) => <Person userId={from} />,
  following: ({ to }: FollowRelation) => <Person userId={to} />,
};

function Person({ userId }: { userId: string }) {
  const pushScreen = usePushScreen();
  const open = () => pushScreen('UserProfile', { userId });
  return <UserFollowRelationListItem userId={userId} onPress={open} />;
}

/** The people who follow somebody, and those whom they follow. */
export function UserFollowRelationListScreen() {
  const { type, userId } = useScreenParams('UserFollowRelationList');
  const { translations } = useTranslations();
  const navigation = useScreenNavigation();
  const list = useRef<RecordListRef>(null);
  // Hooks can't be called conditionally, so both lists are read on each render and `type` picks
  // one below.
  const lists = {
    followers: useFollowerUsers({ userId }),
    following: useFollowingUsers({ userId }),
  };

  function show(tab: FollowRelationListType) {
    navigation.setParams({ type: tab });
    // One list component serves both tabs, so the scroll position of the tab just left would
    // otherwise carry over.
    list.current?.scrollToTop();
  }

  return (
    <ListScreen
      ref={list}
      {...lists[type]}
      unseenTitle={translations[type]}
      renderItem={renderers[type]}
      itemHeight={66}
      empty={
        translations[
          type === 'followers'
            ? 'app.followRelationScreen.noFollower'
            : 'app.followRelationScreen.noFollowing'
        ]
      }
    >
      <TabSwitch
        tabs={tabs}
        activated={type}
        onPressTab={show}
        tabNameTransform={(tab) => translations[tab]}
      />
    </ListScreen>
  );
}
