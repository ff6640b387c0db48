import { useState } from 'react';
import { View } from 'react-native';

import type { ChatbotMessage } from '@/api/messages/contract';
import { useTranslations } from '@/i18n/useTranslations';
import { CDN_IMAGE_URL } from '@/platform/settings';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import type { GallerySection } from '@/ui/layout/GallerySection';
import { ThemedText } from '@/ui/text/ThemedText';
import { ChatDateSeparator } from './ChatDateSeparator';
import { Message, type MessageProps } from './Message';
import { MessageField } from './MessageField';
import { type MessageLook, plainPalette } from './messageLook';
import { StopButton } from './StopButton';
import { useRoomLook } from './useRoomLook';

const noon = new Date(2026, 4, 1, 12, 34).getTime();
const nothing = () => {};

const reply = `*(창밖을 보다가 돌아본다)* 왔구나! 기다리고 있었어.

그래*(웃는다)*, **"비 오는 날엔 코코아"**라고 했잖아. [지도](https://example.com)도 봐.`;

const everything = `> 어제의 말을 그대로 옮겨 적은 쪽지

| 시간 | 할 일 |
| --- | --- |
| 아침 | *(하품)* 산책 |

---
~~내일~~ 오늘 가자. <b>HTML</b>은 글자 그대로, &hearts;도 ^_^ 그대로.`;

type Sample = Partial<ChatbotMessage> & Omit<Partial<MessageProps>, 'message'>;

function Messages({ look, samples }: { look: MessageLook; samples: readonly Sample[] }) {
  return (
    <View style={{ marginHorizontal: -20 }}>
      {samples.map((sample, index) => {
        const message: ChatbotMessage = {
          id: String(index),
          chatbotThreadId: '',
          type: 'assistant',
          createdAt: noon,
          ...sample,
        };
        const isOwn = message.type === 'user';
        return (
          <Message
            key={index}
            {...sample}
            message={message}
            look={look}
            avatar={<SvgIcon name="sorrelwick" size={36} />}
            name={
              isOwn ? undefined : (
                <ThemedText variant="p13" color={look.palette.beside}>
                  소렐
                </ThemedText>
              )
            }
            onPress={nothing}
            onOpenMenu={nothing}
          />
        );
      })}
    </View>
  );
}

function InRoom() {
  const look = useRoomLook();
  const { translations } = useTranslations();
  const stop = <StopButton color={look.palette.beside} stop={async () => {}} />;
  return (
    <>
      <ChatDateSeparator date={noon} color={look.palette.beside} />
      <Messages
        look={look}
        samples={[
          { message: reply, isLiked: true },
          { type: 'user', message: '응, 금방 갈게.', reserveMessageStatus: 'PENDING' },
          {
            type: 'user',
            message: '*(우산을 접으며)* 오늘 있었던 일을 다 이야기해 줄게. 정말 길어.',
            bookmarkedAt: noon,
            isLiked: true,
          },
          { message: everything, bookmarkedAt: noon },
          { imageUrl: `${CDN_IMAGE_URL}AppIcon.png` },
          { type: 'scene', message: '장면이 열린다. 서점의 불이 하나씩 켜진다.' },
          { type: 'environment', message: '비가 그쳤다. 거리에 불빛이 번진다.' },
          {
            type: 'system',
            message: '친밀도가 2단계가 되었어요.',
            footer: (
              <ThemedText variant="h13" color={look.palette.notice.text}>
                {translations['inner_thoughts.show_button']}
              </ThemedText>
            ),
          },
          { type: 'system', message: translations['ui.message.failed_reply'], errorReason: '-' },
          {
            type: 'user',
            message: '사진도 있어.',
            photoUrls: ['AppIcon', 'no_profile', 'missing'].map(
              (name) => `${CDN_IMAGE_URL}${name}.png`,
            ),
          },
          { status: 'PROCESSING', control: stop },
        ]}
      />
    </>
  );
}

const sheetLook: MessageLook = {
  palette: plainPalette,
  text: 'p14',
  strongText: 'h14',
  notice: 'p14',
  mark: 'p10',
  ownSide: 'left',
  unreadMark: 'below',
  tidiesReplies: false,
  breaksNarration: true,
};

const listed: Sample[] = [
  { message: reply, bookmarkedAt: noon },
  { type: 'user', message: '**응**, 금방 갈게.', bookmarkedAt: noon },
  { type: 'user', message: '아무도 읽을 수 없는 말', isMasked: true },
  { type: 'environment', message: '비가 그쳤다. 거리에 불빛이 번진다.' },
];

const OutsideOfRooms = () => (
  <View style={{ backgroundColor: '#FFF4F8', padding: 20, margin: -20 }}>
    <Messages look={sheetLook} samples={listed} />
  </View>
);

function Fields() {
  const [text, write] = useState('');
  const { translations } = useTranslations();
  const label = translations['chat.message_input.placeholder'];
  const field = { text, write, send: () => write(''), label };
  return (
    <View style={{ gap: 12, marginHorizontal: -20 }}>
      <MessageField {...field} hasActions maxMessageLength={30} />
      <MessageField {...field} canSend={false} />
      <MessageField {...field} text="" barrier={{ reason: translations['ui.thread.deleted'] }} />
    </View>
  );
}

export const gallery: GallerySection[] = [
  { title: 'Message', isInRoom: true, render: () => <InRoom /> },
  { title: 'MessageField', isInRoom: true, render: () => <Fields /> },
  { title: 'Message, outside of rooms', render: () => <OutsideOfRooms /> },
];
