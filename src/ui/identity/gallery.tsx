import { useState } from 'react';
import { View } from 'react-native';

import type { Chatbot } from '@/api/chatbots/contract';
import { useChatbotById } from '@/api/chatbots/queries';
import { useAuthUser } from '@/api/session/authState';
import { useUpdateUserMutation } from '@/api/users/mutations';
import { useTranslations } from '@/i18n/useTranslations';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { askOrNull } from '@/ui/dialogs/asyncModals';
import { useAsyncModal } from '@/ui/dialogs/useAsyncModal';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { Sample } from '@/ui/layout/Sample';
import { useScreenNavigation } from '@/ui/layout/useScreenNavigation';
import { ThemedText } from '@/ui/text/ThemedText';

import { ChatbotBadgeIcon } from './ChatbotBadgeIcon';
import { ChatbotDefaultListItem } from './ChatbotDefaultListItem';
import { ChatbotIcon } from './ChatbotIcon';
import { ChatbotName } from './ChatbotName';
import { ChatbotSelectModal } from './ChatbotSelectModal';
import { ChatbotTagSection } from './ChatbotTagSection';
import { ChosenCharacter } from './ChosenCharacter';
import { CommentRow } from './CommentRow';
import { FollowStats } from './FollowStats';
import { MemberFace } from './MemberFace';
import { sceneGallery } from './sceneGallery';
import { TranslatedMark } from './TranslatedMark';
import { UserIcon } from './UserIcon';
import { UserName } from './UserName';
import { UserNameWithBadges } from './UserNameWithBadges';
import { UserPointButton } from './UserPointButton';
import { UserProfileHeader } from './UserProfileHeader';

const KNOWN = 'sorrel';
const GONE = 'nobody-has-this-id';
const nothing = () => {};

const Characters = () => (
  <>
    <Sample name="known, enabled, unknown" isRow>
      <ChatbotIcon chatbotId={KNOWN} size={44} />
      <ChatbotIcon chatbotId={KNOWN} size={44} disabled={false} onPress={nothing} />
      <ChatbotIcon chatbotId={GONE} size={44} />
    </Sample>
    <Sample name="name, with a particle, deleted" isRow>
      <ChatbotName chatbotId={KNOWN} />
      <ChatbotName chatbotId={KNOWN} suffixFn={(isClosed) => (isClosed ? '이' : '가')} />
      <ChatbotName chatbotId={GONE} />
    </Sample>
    <Sample name="badges, translated" isRow>
      <ChatbotBadgeIcon badge="ORIGINAL" />
      <ChatbotBadgeIcon badge="BEST_CHALLENGE" />
      <ChatbotBadgeIcon badge="EARLY" />
      <TranslatedMark chatbot={{ id: KNOWN }} />
    </Sample>
  </>
);

function People() {
  const user = useAuthUser();
  const navigation = useScreenNavigation();
  const openRelations = (type: 'followers' | 'following') =>
    navigation.navigate('UserFollowRelationList', { type, userId: user?.id ?? '' });
  const creator = {
    id: '',
    nickname: user?.nickname,
    isVerified: true,
    badges: ['CREATOR', 'ORIGINAL_CREATOR'],
  };
  return (
    <>
      <Sample name="known, unknown" isRow>
        <UserIcon uid={user?.id} size={44} />
        <UserIcon uid={GONE} size={44} />
      </Sample>
      <Sample name="name, withdrawn" isRow>
        <UserName userId={user?.id} />
        <UserName userId={GONE} />
      </Sample>
      <Sample name="verified, with badges" isRow>
        <UserNameWithBadges user={creator} />
      </Sample>
      <Sample name="in a group: a person, a character, a person who plays one" isRow>
        <MemberFace userId={user?.id} size={44} />
        <MemberFace chatbotId={KNOWN} size={44} />
        <MemberFace chatbotId={KNOWN} userId={user?.id} size={44} />
      </Sample>
      <UserProfileHeader uid={user?.id} onPress={nothing} />
      <Sample name="followers, hidden from others">
        {[true, false].map((isVisible) => (
          <FollowStats
            key={String(isVisible)}
            isMe
            isFollowRelationVisible={isVisible}
            followerCount={52_410}
            followingCount={16}
            onPressFollowers={() => openRelations('followers')}
            onPressFollowing={() => openRelations('following')}
          />
        ))}
      </Sample>
      <Sample name="balance" isRow>
        <UserPointButton onPress={nothing} />
      </Sample>
    </>
  );
}

const tags = [
  '판타지',
  '다정한',
  '서점',
  '비 오는 날',
  '코코아',
  '이야기꾼',
  '마법',
  '오래된 친구',
];

function Cards() {
  const { data: chatbot } = useChatbotById({ chatbotId: KNOWN });
  const { data: speaking } = useChatbotById({ chatbotId: 'vex' });
  if (!chatbot || !speaking) return null;
  const many: Chatbot = { ...chatbot, hashtagNames: [...tags, ...tags.map((tag) => `${tag} 2`)] };
  return (
    <View>
      <ChatbotDefaultListItem chatbot={chatbot} onPress={nothing} />
      <ChatbotDefaultListItem
        chatbot={{ ...speaking, languageCode: 'tr' }}
        onPress={nothing}
        onPressVoicePreview={nothing}
      />
      <Sample name="tags of the service, of the author">
        <ChatbotTagSection chatbot={chatbot} />
        <ChatbotTagSection chatbot={many} showLegacy />
      </Sample>
    </View>
  );
}

const Comments = () => (
  <View style={{ marginHorizontal: -20 }}>
    <CommentRow userId="ao" pictureSize={28} onPress={nothing} onPressAuthor={nothing}>
      <ThemedText variant="p14">{tags.join(', ')}</ThemedText>
    </CommentRow>
    <CommentRow userId={GONE} pictureSize={40} time="2026/5/1 12:34">
      <ThemedText>{tags[0]}</ThemedText>
    </CommentRow>
  </View>
);

function Picker() {
  const { translations } = useTranslations();
  const { show } = useAsyncModal(ChatbotSelectModal);
  const [chatbotId, setChatbotId] = useState('');
  const choose = async () =>
    setChatbotId((await askOrNull(show({ defaultChatbotId: chatbotId })))?.chatbotId ?? chatbotId);
  return (
    <ChosenCharacter
      chatbotId={chatbotId}
      prompt={translations['chatbotSettingScreen.selectCharacter']}
      onPress={choose}
    />
  );
}

/** A switch that is saved as it is tapped. It changes the record of who looks at the gallery. */
function OwnRecord() {
  const { translations } = useTranslations();
  const user = useAuthUser();
  const { mutate } = useUpdateUserMutation({ failure: 'error' });
  return (
    <ToggleButton
      label={translations['profile.privacy.follow.label']}
      value={user?.privacySettings?.isFollowRelationVisible}
      onChange={(isFollowRelationVisible) =>
        mutate({ privacySettings: { isFollowRelationVisible } })
      }
    />
  );
}

export const gallery: GallerySection[] = [
  { title: 'Characters', render: () => <Characters /> },
  { title: 'People', render: () => <People /> },
  { title: 'Own record', render: () => <OwnRecord /> },
  { title: 'ChatbotDefaultListItem, ChatbotTagSection', render: () => <Cards /> },
  { title: 'CommentRow', render: () => <Comments /> },
  { title: 'ChosenCharacter, ChatbotSelectModal', render: () => <Picker /> },
  ...sceneGallery,
];
