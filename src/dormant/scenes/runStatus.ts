import type { ChatbotSubThreadStatus } from '@/api/sub-threads/records';

type StatusLook = {
  label: string;
  color: string;
  /** The same colour with an opacity of a fifth, on white. */
  tint: string;
};

export const statusLooks: Readonly<Record<ChatbotSubThreadStatus, StatusLook>> = {
  IDLE: { label: '상황극 시작', color: '#FF86B3', tint: '#FFE7F0' },
  ONGOING: { label: '이어서 플레이', color: '#1190FF', tint: '#CFE9FF' },
  COMPLETED: { label: '달성 완료', color: '#FFBD0D', tint: '#FFF2CF' },
  FAILED: { label: '실패', color: '#FF5E5B', tint: '#FFDFDE' },
};
