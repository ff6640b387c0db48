import type { Service } from '../Service';
import { tapTwice } from '../steps/tapTwice';
import { answer, answerLater, back, confirm, expect, openScreen, startChat, test } from '../test';

const address = { chatbotId: 'vex', voiceId: 'good-night' };

test('the page of a character with a voice leads to its calls, and says that there are none', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openScreen(page, 'ChatbotSocialProfile', { chatbotId: 'vex' });
  await page.getByRole('tab', { name: 'Content' }).click();
  await page.getByRole('button', { name: 'Character calls' }).click();
  await expect(page.getByText('Nothing here yet')).toBeVisible();
  await page.getByRole('button', { name: 'How do character calls work?' }).click();
  await expect(page.getByText('Each character call has its own')).toBeVisible();
});

test('a call that cannot be loaded says so, and can be left', async ({ page, signIn }) => {
  await signIn();
  await openScreen(page, 'ChatbotCall', address);
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await back(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

function voiceOf(service: Service) {
  const sound = { src: `${service.address}/static/voices/vex.wav` };
  return {
    id: address.voiceId,
    chatbotId: address.chatbotId,
    title: 'Good night',
    description: '{nickname}, are you still up?',
    duration: 75,
    voice: sound,
    preview: sound,
    jamInfo: { amount: 30, promotionAmount: 0 },
    conditions: { minIntimacyScore: 10, timeRange: { startHour: 21, endHour: 24 } },
    rewardIntimacyScore: 5,
  };
}

test('people who own a call hear all of it, even if they accept it before the app knows that they own it', async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await answer(page, { getChatbotVoiceByVoiceId: voiceOf(service) });
  const tellOwner = await answerLater(page, 'getUnlockedChatbotVoiceByVoiceId', {
    status: 'PURCHASED',
  });
  await openScreen(page, 'ChatbotCall', address);
  await page.getByRole('button', { name: 'Accept' }).click();
  await tellOwner();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(startChat(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('after its preview a call is bought once, although the answer is lost, and then plays to its end', async ({
  page,
  service,
  signIn,
}) => {
  const voice = voiceOf(service);
  await signIn();
  await answer(page, {
    getChatbotVoicesByChatbotId: [voice],
    getChatbotVoiceByVoiceId: voice,
    getUnlockedChatbotVoiceByVoiceId: { status: 'RECEIVED' },
  });
  await page.evaluate(() => {
    const purchases: unknown[] = [];
    Object.assign(window, { purchases });
    window.vantle?.answer('purchaseChatbotVoiceCall', async (bought: unknown) => {
      purchases.push(bought);
      window.vantle?.answer('getUnlockedChatbotVoiceByVoiceId', { status: 'PURCHASED' });
      throw new Error('offline');
    });
  });

  await openScreen(page, 'ChatbotVoiceRoom', { chatbotId: address.chatbotId });
  await expect(page.getByText('01:15')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Keep forever' })).toBeVisible();
  await page.keyboard.press('Escape');

  await openScreen(page, 'ChatbotCall', address);
  await page.getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByText('Hannah, are you still up?')).toBeVisible();
  await expect(page.getByText('0 jam', { exact: true })).toBeVisible();
  await tapTwice(confirm(page));
  await expect(page.getByText('Purchase complete')).toBeVisible();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(startChat(page)).toBeVisible();
  expect(await page.evaluate('purchases')).toEqual([address]);
});
