import { gallery as discovery } from '@/dormant/discovery/gallery';
import { gallery as follows } from '@/dormant/follows/gallery';
import { gallery as groupChat } from '@/dormant/group-chat/gallery';
import { gallery as shared } from '@/dormant/shared/gallery';
import { gallery as thread } from '@/dormant/thread/gallery';
import { gallery as character } from '@/entities/character/gallery';
import { gallery as firstScene } from '@/entities/first-scene/gallery';
import { gallery as person } from '@/entities/person/gallery';
import { gallery as wallet } from '@/entities/wallet/gallery';
import { gallery as profiles } from '@/features/profiles/gallery';
import { gallery as settings } from '@/features/settings/gallery';
import { gallery as chat } from '@/ui/chat/gallery';
import { gallery as controls } from '@/ui/controls/gallery';
import { gallery as dialogs } from '@/ui/dialogs/gallery';
import { gallery as display } from '@/ui/display/gallery';
import { gallery as forms } from '@/ui/forms/gallery';
import { gallery as icons } from '@/ui/icons/gallery';
import { gallery as keptForms } from '@/ui/kept-forms/gallery';
import { gallery as layout } from '@/ui/layout/gallery';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { gallery as lists } from '@/ui/lists/gallery';
import { gallery as sheets } from '@/ui/sheets/gallery';
import { gallery as text } from '@/ui/text/gallery';
import { gallery as theme } from '@/ui/theme/gallery';
import { gallery as toasts } from '@/ui/toasts/gallery';
import { gallery as tooltips } from '@/ui/tooltips/gallery';

import { newScreen } from './NewScreen';

/** The folders of the design system come first, then the entities, the features and what sleeps. */
export const sections: readonly GallerySection[] = [
  newScreen,
  ...controls,
  ...forms,
  ...keptForms,
  ...layout,
  ...dialogs,
  ...sheets,
  ...toasts,
  ...tooltips,
  ...chat,
  ...lists,
  ...display,
  ...text,
  ...icons,
  ...theme,
  ...character,
  ...person,
  ...firstScene,
  ...wallet,
  ...profiles,
  ...settings,
  ...shared,
  ...discovery,
  ...follows,
  ...groupChat,
  ...thread,
];
