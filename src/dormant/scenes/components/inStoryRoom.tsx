import type { ComponentType } from 'react';

import { AppearanceContext, type AppearanceProps } from '@/ui/theme/useAppearance';

const look: AppearanceProps = { inheritThreadTheme: true, threadType: 'STORY' };

/** Gives a screen and its dialogs the look of the rooms in which stories are played. */
export const inStoryRoom = (Screen: ComponentType) =>
  function StoryRoomScreen() {
    return (
      <AppearanceContext value={look}>
        <Screen />
      </AppearanceContext>
    );
  };
