import type { Chatbot } from '@/api/chatbots/contract';
import { TestApp } from '@/testing/character-form/TestApp';
import { type Mishap, outcomes, TestWorld } from '@/testing/character-form/TestWorld';
import { EditedFields } from '@/ui/forms/EditedFields';

import { type ChatbotFormValues, formValuesOf, type OpenForm } from './chatbotFormValues';
import { updateFromForm } from './saveChatbot';

const picture = (path: string) => ({ path, mime: 'image/jpeg', width: 9, height: 9 });

/** Fills in a form and presses until it is saved, with other texts each time. */
async function saveThrough(mishaps: readonly Mishap[]) {
  const world = new TestWorld(mishaps);
  let app = new TestApp(world);
  const picked = { chatbotImageUrl: picture('face'), sceneBackgroundImageUrl: picture('sea') };
  await app.change({ characterName: 'Sol', characterOrigin: 'OTHER_ENTITY', picked });
  for (let press = 1; press < 9; press += 1) {
    // Every other time a text is emptied, which the service has to learn as well.
    const texts = { greetingMessage: press % 2 ? `Hello ${press}` : '', basicInfo: `${press}` };
    await app.change(texts);
    world.isSaving = true;
    const result = await app.press();
    world.isSaving = false;
    if (result === 'failed') continue;
    if (result === 'killed') {
      const { form } = app;
      app = new TestApp(world);
      if (await app.open()) continue;
      // The app ended after the last step. What it would have cleared up is not looked at here.
      app.form = form;
    }
    await app.clearUp(({ id }) => id === app.form.creation.chatbotId);
    return { world, texts };
  }
  throw new Error('It never ends');
}

/** What the service has in the end, and what is left on the phone. */
const outcomeOf = ({ characters, storage }: TestWorld) => ({
  characters: [...characters.values()].map((each) => ({ greetingMessage: '', ...each })),
  left: [...storage.keys()],
});

const expected = ({ greetingMessage, basicInfo }: Record<string, string>) => ({
  characters: [
    expect.objectContaining({
      name: 'Sol',
      gender: 'OTHER',
      instructionInfos: expect.objectContaining({ characterName: 'Sol', basicInfo }),
      chatbotImageUrl: expect.stringMatching(/^https:.*face$/),
      sceneBackgroundImageUrl: expect.stringMatching(/^https:.*sea$/),
      greetingMessage,
    }),
  ],
  left: [],
});

const isRequest = (name: string) => /^(upload|[A-Z]+)$/.test(name);

test('without mishaps a saving takes two uploads, one POST and one PUT', async () => {
  const { world } = await saveThrough([]);
  expect(world.asked.filter(isRequest)).toEqual(['upload', 'upload', 'POST', 'PUT']);
  expect([...world.copies]).toEqual([]);
});

/** Each thing that can go wrong after these mishaps, one at a time. */
async function furtherMishaps(mishaps: readonly Mishap[]): Promise<Mishap[]> {
  const { asked } = (await saveThrough(mishaps)).world;
  return asked.flatMap((name, index) =>
    index < (mishaps.at(-1)?.at ?? 0)
      ? []
      : outcomes
          .filter((outcome) => isRequest(name) || outcome.startsWith('killed'))
          .map((outcome) => ({ at: index + 1, outcome })),
  );
}

test.each(outcomes)(
  'one character comes out when a step is %s, and another fails too',
  async (outcome) => {
    const firsts = (await furtherMishaps([])).filter((mishap) => mishap.outcome === outcome);
    expect(firsts.length).toBeGreaterThan(3);
    for (const first of firsts) {
      for (const second of await furtherMishaps([first])) {
        const { world, texts } = await saveThrough([first, second]);
        const schedule = { first, second, asked: world.asked };
        expect({ schedule, ...outcomeOf(world) }).toEqual({ schedule, ...expected(texts) });
      }
    }
  },
);

test.each([
  [
    'another picture was picked',
    (app: TestApp) => app.change({ picked: { chatbotImageUrl: picture('mask') } }),
  ],
  [
    'the half-made character was deleted',
    (_app: TestApp, world: TestWorld) => world.characters.clear(),
  ],
])('one character comes out although %s before the second press', async (_, meanwhile) => {
  for (const { at, request } of [
    { at: 4, request: 'POST' },
    { at: 6, request: 'PUT' },
  ]) {
    const world = new TestWorld([{ at, outcome: 'cut after' }]);
    const app = new TestApp(world);
    await app.change({ characterName: 'Sol', picked: { chatbotImageUrl: picture('face') } });
    world.isSaving = true;
    expect(await app.press()).toBe('failed');
    expect(world.asked[at - 1]).toBe(request);
    await meanwhile(app, world);
    expect(await app.press()).toBe('saved');
    expect([...world.characters.values()]).toEqual([
      expect.objectContaining({ name: 'Sol', chatbotImageUrl: app.form.chatbotImageUrl }),
    ]);
  }
});

/** An app whose save has failed at the given request, after the service had carried it out. */
async function failAt(at: number) {
  const world = new TestWorld([{ at, outcome: 'cut after' }]);
  const app = new TestApp(world);
  const picked = { chatbotImageUrl: picture('face') };
  await app.change({ characterName: 'Sol', characterOrigin: 'OTHER_ENTITY', picked });
  world.isSaving = true;
  expect(await app.press()).toBe('failed');
  world.isSaving = false;
  return { world, app };
}

test.each([
  ['half made goes', 4, 'POST', false, { left: 0, isWhole: false }],
  ['half made stays if the draft goes on with it', 4, 'POST', true, { left: 1, isWhole: false }],
  ['whole stays', 6, 'PUT', false, { left: 1, isWhole: true }],
])('of a form that is given up, a character that is %s', async (_, at, name, isKept, expected) => {
  const { world, app } = await failAt(at);
  expect(world.asked.at(-1)).toBe(name);
  const isWhole = await app.clearUp(() => isKept);
  expect({ left: world.characters.size, isWhole }).toEqual(expected);
});

test('a form that was never sent takes no older character away', async () => {
  const world = new TestWorld([]);
  world.characters.set('older', { id: 'older', name: 'Sol' });
  expect(await new TestApp(world).clearUp(() => false)).toBe(false);
  expect([...world.characters.keys()]).toEqual(['older']);
});

describe('an edit', () => {
  const sheet = { characterName: 'Sol', basicInfo: 'island', likes: 'tea' };
  const stored: Chatbot = { id: 'sol', name: 'Sol', scope: 'PUBLIC', age: '9' };

  async function openEdit(mishaps: readonly Mishap[] = []) {
    const world = new TestWorld(mishaps);
    const app = new TestApp(world);
    const chatbot = { ...stored, instructionInfos: sheet };
    world.characters.set('sol', chatbot);
    const edited = new EditedFields<ChatbotFormValues>(formValuesOf(chatbot));
    Object.assign(app.form, formValuesOf(chatbot));
    const save = async (changes: Partial<OpenForm>) => {
      await app.change(changes);
      world.isSaving = true;
      const steps = { ...world.service(app), form: () => app.form, change: app.change };
      return updateFromForm({ ...steps, onCreated: () => {} }, 'sol', edited);
    };
    return { world, save };
  }

  test('leaves alone what was changed elsewhere while the form was open', async () => {
    const { world, save } = await openEdit();
    const elsewhere = {
      scope: 'PRIVATE',
      chattingCode: '0412',
      statusMessage: 'Out',
      instructionInfos: { ...sheet, likes: 'rain' },
    } as const;
    world.characters.set('sol', { ...stored, ...elsewhere });
    expect(await save({ basicInfo: 'lighthouse', age: '10' })).toEqual({
      age: '10',
      instructionInfos: { ...sheet, likes: 'rain', basicInfo: 'lighthouse' },
    });
    const { scope, chattingCode, statusMessage } = elsewhere;
    const saved = { scope, chattingCode, statusMessage, age: '10' };
    expect(world.characters.get('sol')).toMatchObject(saved);
  });

  test('sends a text that was typed back after a save without an answer', async () => {
    const { world, save } = await openEdit([{ at: 1, outcome: 'cut after' }]);
    await expect(save({ age: '10' })).rejects.toThrow('Network request failed');
    expect(world.characters.get('sol')?.age).toBe('10');
    await save({ age: '9' });
    expect(world.characters.get('sol')?.age).toBe('9');
  });
});
