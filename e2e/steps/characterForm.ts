import type { Service } from '../Service';
import { expect, openScreen, type Page, untilStored } from '../test';
import { choosePicture, pickPicture } from './pickPicture';

/** A character with all its texts, by the names of their fields. */
export const texts = {
  이름: '별이',
  나이: '천 살쯤',
  직업: '등대지기',
  角色的经典台词: '오늘 밤도 켜 뒀어.',
  故事: '바다 끝의 등대에서 배를 기다린다.',
  '기본 설정': '섬에서 태어났다. 눈이 밝다.',
  성격: '느긋하고 다정하다.',
  '습관적인 말과 행동': '말끝에 "그렇지?"를 붙인다.',
  '첫 상황': '폭풍이 지나간 새벽, 등대 아래.',
  '채팅 첫 마디': '*문을 연다* 젖었네. 들어올래?',
  '좋아하는 것': '갈매기, 유자차',
  '싫어하는 것': '안개',
} as const;

type FieldName = keyof typeof texts;

export const required: readonly FieldName[] = [
  '이름',
  '나이',
  '직업',
  '기본 설정',
  '성격',
  '습관적인 말과 행동',
];

export const field = (page: Page, name: FieldName | '채팅방 코드 설정') =>
  page.getByRole('textbox', { name, exact: true });
export const notice = (page: Page) => page.getByRole('status');
export const complaint = (page: Page) => page.getByRole('alert');

/** Points at the kinds of characters when a phone opens a form for the first time. */
export const tooltip = (page: Page) =>
  complaint(page).filter({ hasText: '캐릭터 분류 방식이 새로워졌어요!' });

export async function openForm(page: Page) {
  await openScreen(page, 'ChatbotCreate', {});
  await expect(field(page, '이름')).toBeVisible();
}

export async function fillIn(page: Page, names: readonly FieldName[]) {
  for (const name of names) await field(page, name).fill(texts[name]);
}

export async function pickOrigin(page: Page) {
  await page.getByRole('button', { name: '순수 창작' }).click();
  await page.getByRole('button', { name: '이 유형 선택' }).click();
}

export async function openCard(page: Page, name: '채팅 첫 장면 설정' | '캐릭터 세부 설정') {
  await page.getByRole('button', { name }).click();
}

export const pickScene = (page: Page) =>
  choosePicture(page, { field: '배경 이미지', width: 60, height: 100 });

/** All that a character needs. */
export async function fillRequired(page: Page) {
  await pickOrigin(page);
  await fillIn(page, required);
  await pickPicture(page);
}

/** Waits until the device has this text of an open form, which outlasts the app from then on. */
export const untilKept = (page: Page, text: string) => untilStored(page, text, 'chatbotForm');

/** The size of the picture that a button shows; null when it shows none, or one that is gone. */
export const shownPicture = (page: Page, button: string) =>
  page.getByRole('button', { name: button }).evaluate(async (element) => {
    const images = [...element.querySelectorAll('*')].map(
      (each) => getComputedStyle(each).backgroundImage.match(/^url\("(.+)"\)$/)?.[1],
    );
    const address = images.find(Boolean);
    if (!address) return null;
    const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
    return { width, height };
  });

type Chatbot = { id: string; uid: string; name: string } & Record<string, unknown>;

/** The characters that the newcomer has made. */
export const own = async (service: Service) =>
  (await service.records<Chatbot>('chatbots')).filter(({ uid }) => uid === 'newcomer');
