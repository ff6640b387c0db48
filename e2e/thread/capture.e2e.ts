import { readFile } from 'node:fs/promises';

import { openRoom, roomTools } from '../steps/room';
import { expect, type Page, test } from '../test';

/** “No more than 20 messages”. This text is in Korean, whatever the language of the person is. */
const tooMany = '최대 20개의 메시지만 선택가능합니다!';

const choice = (page: Page, words: string) =>
  page.getByRole('checkbox', { name: words, exact: true });
const next = (page: Page) => page.getByRole('button', { name: 'Next' });
/** Finds a text in the preview of the picture, which is in front of the conversation. */
const inPicture = (page: Page, words: string) => page.getByText(words).last();

async function startCapture(page: Page) {
  await roomTools(page).click();
  await page.getByRole('button', { name: 'Capture' }).click();
}

/** Presses "Next", and returns the saved picture as an address that the page can read. */
async function savedPicture(page: Page): Promise<string> {
  const [download] = await Promise.all([page.waitForEvent('download'), next(page).click()]);
  const file = await readFile(await download.path());
  return `data:image/png;base64,${file.toString('base64')}`;
}

test('a picture of two long messages is complete, and hides what the person wrote', async ({
  page,
  service,
  signIn,
}) => {
  const long = 'A very long story '.repeat(200);
  for (const [index, type] of (['assistant', 'user'] as const).entries()) {
    await service.putRecord('chatbot-messages', `long-${index}`, {
      chatbotThreadId: 'room-miho',
      type,
      status: 'COMPLETED',
      reserveMessageStatus: 'SUCCESS',
      message: type === 'user' ? 'It is a secret' : long,
      photoUrls: [`${service.address}/static/personas/ryuha.svg`],
      createdAt: Date.now() + index,
    });
  }
  await openRoom({ page, service, signIn }, 'room-miho');
  await startCapture(page);
  await choice(page, 'It is a secret').click();
  await expect(next(page)).toBeDisabled();
  await choice(page, long.trim()).click({ position: { x: 100, y: 1500 } });
  await page.getByRole('switch', { name: 'Hide my lines' }).click();

  const secret = await inPicture(page, 'It is a secret').evaluate((text) => {
    let sheet: Element = text;
    while (getComputedStyle(sheet).overflowY !== 'auto') sheet = sheet.parentElement ?? sheet;
    const { left, top } = sheet.getBoundingClientRect();
    const { x, y, width, height } = text.getBoundingClientRect();
    return {
      area: [x - left, y - top + sheet.scrollTop, width, height],
      sheet: [sheet.scrollWidth, sheet.scrollHeight],
      // The face of the person, beside their message and in their photo.
      hasFace: sheet.innerHTML.includes('ryuha.svg'),
    };
  });
  expect(secret.hasFace).toBe(false);
  expect(secret.sheet[1]).toBeGreaterThan(2000);
  const picture = await page.evaluate(
    async ({ address, area }) => {
      const image = new Image();
      image.src = address;
      await image.decode();
      const canvas = new OffscreenCanvas(image.width, image.height);
      const context = canvas.getContext('2d');
      context?.drawImage(image, 0, 0);
      const [x = 0, y = 0, width = 0, height = 0] = area.map((side) => side * 2);
      const pixels = new Uint32Array(
        context?.getImageData(x, y, width, height).data.buffer ?? new ArrayBuffer(0),
      );
      return { size: [image.width / 2, image.height / 2], colours: new Set(pixels).size };
    },
    { address: await savedPicture(page), area: secret.area },
  );
  expect(picture).toEqual({ size: secret.sheet, colours: 1 });
  await expect(page.getByRole('textbox')).toBeVisible();
});

test('a picture takes up to 20 messages, and if it cannot be made, they stay selected', async ({
  page,
  service,
  signIn,
}) => {
  for (let index = 1; index <= 21; index += 1) {
    await service.putRecord('chatbot-messages', `short-${index}`, {
      chatbotThreadId: 'room-miho',
      type: 'assistant',
      status: 'COMPLETED',
      message: `Sentence ${index}.`,
      createdAt: Date.now() + index,
    });
  }
  await service.patchRecord('users', 'demo', { storeReviewRequestedAt: 0 });
  const review = page.getByText('Enjoying your chats?');
  await page.setViewportSize({ width: 390, height: 2400 });
  await openRoom({ page, service, signIn }, 'room-miho');
  await startCapture(page);
  await choice(page, 'Sentence 1.').click();
  await choice(page, 'Sentence 21.').click();
  await expect(page.getByText(tooMany)).toBeVisible();
  await choice(page, 'Sentence 20.').click();
  await expect(page.getByText('Deselect (20)')).toBeVisible();

  // Browsers do the same if a canvas is too large.
  await page.evaluate(() => {
    const { toBlob } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.toBlob = function fail(answer) {
      HTMLCanvasElement.prototype.toBlob = toBlob;
      answer(null);
    };
  });
  await next(page).click();
  await expect(page.getByText('Please try again in a moment')).toBeVisible();
  await expect(page.getByText('Deselect (20)')).toBeVisible();

  await page.evaluate(() => {
    const refuse = async () => {
      throw new DOMException('Nobody takes it', 'DataError');
    };
    Object.assign(navigator, { canShare: () => true, share: refuse });
  });
  await next(page).click();
  await expect(page.getByText('Couldn’t share this. Please try again.')).toBeVisible();
  await expect(page.getByText('Deselect (20)')).toBeVisible();
  await expect(review).toBeHidden();
  await page.evaluate(() => Object.assign(navigator, { canShare: undefined }));
  await savedPicture(page);
  await expect(review).toBeVisible();
});
