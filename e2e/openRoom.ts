import type { Service } from './Service';
import { expect, type Page } from './test';

/** Opens a room of two who have only just met, so that no new level is celebrated in between. */
export async function openRoom(page: Page, service: Service, threadId: string) {
  await service.patchRecord('chatbot-threads', threadId, { intimacyLevel: 1 });
  await page.getByRole('tablist').waitFor();
  await page.evaluate((id) => window.vantle?.open('ChatbotThread', { threadId: id }), threadId);
  await expect(page.getByRole('button', { name: '채팅 도구' })).toBeVisible();
}
