import type { Service } from './Service';
import { expect, type Page } from './test';

interface Visitor {
  page: Page;
  service: Service;
  signIn: () => Promise<void>;
}

export async function enterRoom(page: Page, threadId: string) {
  await page.getByRole('tablist').waitFor();
  await page.evaluate((id) => window.vantle?.open('ChatbotThread', { threadId: id }), threadId);
  await expect(page.getByRole('button', { name: '채팅 도구' })).toBeVisible();
}

/** Opens a room of two who have only just met, so that no new level is celebrated in between. */
export async function openRoom({ page, service, signIn }: Visitor, threadId: string) {
  await service.patchRecord('chatbot-threads', threadId, { intimacyLevel: 1 });
  await signIn();
  await enterRoom(page, threadId);
}
