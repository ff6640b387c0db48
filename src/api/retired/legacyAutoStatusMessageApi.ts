import { fails, retired } from './retired';

export const legacyAutoStatusMessageApi = retired({
  findMyAutoStatusMessageApplication: fails<
    () => Promise<{ chatbotId: string } | null | undefined>
  >,
  createAutoStatusMessageApplication: fails<(chatbotId: string) => Promise<unknown>>,
  updateAutoStatusMessageApplication: fails<(chatbotId: string) => Promise<unknown>>,
  deleteAutoStatusMessageApplication: fails<(chatbotId: string) => Promise<unknown>>,
  getIpAddress: fails,
});
