import type { Chatbot } from '@/api/chatbots/contract';
import { TestApp } from '@/testing/character-form/TestApp';
import { type Mishap, outcomes, TestWorld } from '@/testing/character-form/TestWorld';

import { emptyForm, type OpenForm } from './chatbotFormValues';
import { removeHalfMade } from './madeCharacters';

const picture = (path: string) => ({ path, mime: 'image/jpeg', width: 9, height: 9 });

/** Fills in a form and presses the button until it is saved. Each time, the texts are different. */
async function saveThrough(mishaps: readonly Mishap[]) {
  const world = new TestWorld(mishaps);
  let app = new TestApp(world);
  const picked = { chatbotImageUrl: picture('face'), sceneBackgroundImageUrl: picture('sea') };
  await app.change({ characterName: 'Sol', characterOrigin: 'OTHER_ENTITY', picked });
  for (let press = 1; press < 9; press += 1) {
    // Every second time, a text is empty. The service has to get this change, too.
    const texts = { greetingMessage: press % 2 ? `Hello ${press}` : '', basicInfo: `${press}` };
    await app.change(texts);
    world.isSaving = true;
    const result = await app.press();
    world.isSaving = false;
    if (result === 'failed') continue;
    let { creation } = app.form;
    if (result === 'killed') {
      app = new TestApp(world);
      const saved = await app.open();
      if (!saved && app.form.characterName) continue;
      // Otherwise, the app has ended after the last step, before it could clear up.
      if (saved) creation = saved;
      await app.openStored(world.characters.get(creation.chatbotId!)!);
      await app.update(creation.chatbotId!);
    }
    await app.clearUp(({ id }) => id === creation.chatbotId, creation);
    return { world, texts };
  }
  throw new Error('It never ends');
}

/** What the service has at the end, and what is left on the phone. */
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

test('without mishaps, saving takes two uploads, one POST and one PUT', async () => {
  const { world } = await saveThrough([]);
  expect(world.asked.filter(isRequest)).toEqual(['upload', 'upload', 'POST', 'PUT']);
  expect([...world.copies]).toEqual([]);
});

test('the form of a saved character has the same text in each field as before', async () => {
  const names = Object.entries(emptyForm).flatMap(([name, value]) => (value === '' ? [name] : []));
  const texts = Object.fromEntries(names.map((name) => [name, `My ${name}`]));
  const world = new TestWorld([]);
  const app = new TestApp(world);
  await app.change(texts);
  expect(await app.press()).toBe('saved');
  await app.openStored([...world.characters.values()][0]!);
  expect(app.form).toEqual({ ...emptyForm, ...texts });
});

/** Everything that can go wrong after these mishaps, one at a time. */
async function furtherMishaps(mishaps: readonly Mishap[]): Promise<Mishap[]> {
  const { asked } = (await saveThrough(mishaps)).world;
  return asked.flatMap((name, index) =>
    index < Number(mishaps.at(-1)?.at ?? 0)
      ? []
      : outcomes
          .filter((outcome) => isRequest(name) || outcome.startsWith('killed'))
          .map((outcome) => ({ at: index + 1, outcome })),
  );
}

test.each(outcomes)(
  'there is one character if a step is %s, and another step fails, too',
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

/** An app whose save failed at this request, after the service had carried it out. */
async function failAt(at: string) {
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
  [
    'the person picked another picture',
    (app: TestApp) => app.change({ picked: { chatbotImageUrl: picture('mask') } }),
  ],
  [
    'the half-made character was deleted',
    (_app: TestApp, world: TestWorld) => world.characters.clear(),
  ],
])('there is one character, although %s before the second press', async (_, meanwhile) => {
  for (const request of ['POST', 'PUT']) {
    const { world, app } = await failAt(request);
    await meanwhile(app, world);
    expect(await app.press()).toBe('saved');
    expect([...world.characters.values()]).toEqual([
      expect.objectContaining({ name: 'Sol', chatbotImageUrl: app.form.chatbotImageUrl }),
    ]);
  }
});

const nothing = () => {};

test.each<[string, string, (world: TestWorld, chatbot: Chatbot) => void, number]>([
  ['half made is deleted', 'POST', nothing, 0],
  ['half made stays if somebody talks with it', 'POST', ({ rooms }, { id }) => rooms.add(id), 1],
  [
    'half made stays if others may find it',
    'POST',
    ({ characters }, chatbot) => characters.set(chatbot.id, { ...chatbot, scope: 'PUBLIC' }),
    1,
  ],
  ['whole stays', 'PUT', nothing, 1],
])('after a form is given up, a character that is %s', async (_, at, meanwhile, left) => {
  const { world, app } = await failAt(at);
  meanwhile(world, [...world.characters.values()][0]!);
  expect(await app.clearUp(() => false)).toEqual(
    at === 'PUT' ? expect.objectContaining({ name: 'Sol' }) : undefined,
  );
  expect(world.characters.size).toBe(left);
});

test('a half-made character also stays if the draft will continue it', async () => {
  const { world, app } = await failAt('POST');
  await app.clearUp(() => true);
  expect(world.characters.size).toBe(1);
});

test("nothing is deleted while the app doesn't know with whom the person talks", async () => {
  const { world, app } = await failAt('POST');
  const unknown = { ...world.service(app), findRooms: () => Promise.reject(new Error('offline')) };
  await expect(removeHalfMade(unknown, app.form.creation, () => false)).rejects.toThrow('offline');
  expect(world.characters.size).toBe(1);
});

test('a form that was never sent is not taken for an older character, and deletes none', async () => {
  const world = new TestWorld([]);
  world.characters.set('half', { id: 'half', name: 'Sol' });
  world.characters.set('whole', { id: 'whole', characterOrigin: 'ORIGINAL_CHARACTER' });
  await new TestApp(world).change({ characterName: 'Luna' });
  const next = new TestApp(world);
  await next.open();
  expect(next.form.characterName).toBe('Luna');
  await next.clearUp(() => false);
  expect([...world.characters.keys()]).toEqual(['half', 'whole']);
});

test.each([
  ['the app ended', false],
  ['only its draft is left', true],
])('after a save without an answer, the next form is empty, even if %s', async (_, isDraft) => {
  const { world, app } = await failAt('PUT');
  const [sol] = world.characters.values();
  const typed = { likes: 'tea', birthday: '2001-02-03' };
  await app.change({ ...typed, picked: { sceneBackgroundImageUrl: picture('sea') } });
  if (isDraft) {
    await app.saveDraft();
    await app.places.open.remove();
  }

  const next = new TestApp(world);
  expect(await next.open()).toMatchObject({ chatbotId: sol!.id });
  expect(next.form).toEqual(emptyForm);
  await next.change({ characterName: 'Luna', picked: { chatbotImageUrl: picture('mask') } });
  expect(await next.press()).toBe('saved');
  expect([...world.characters.values()].map(({ name }) => name)).toEqual(['Sol', 'Luna']);

  // Changes that were typed after the press are in the form of the saved character.
  const later = new TestApp(world);
  await later.openStored(sol!);
  expect(later.form).toMatchObject({ characterName: 'Sol', ...typed });
  expect(Object.keys(await later.update(sol!.id)).sort()).toEqual([
    'birthday',
    'instructionInfos',
    'sceneBackgroundImageUrl',
  ]);
  expect([...world.storage.keys()]).toEqual([]);
});

describe('an edit', () => {
  const sheet = { characterName: 'Sol', basicInfo: 'island', likes: 'tea' };
  const stored: Chatbot = { id: 'sol', name: 'Sol', scope: 'PUBLIC', age: '9' };

  async function openEdit(mishaps: readonly Mishap[] = []) {
    const world = new TestWorld(mishaps);
    const app = new TestApp(world);
    const chatbot = { ...stored, instructionInfos: sheet };
    world.characters.set('sol', chatbot);
    await app.openStored(chatbot);
    const save = async (changes: Partial<OpenForm>) => {
      await app.change(changes);
      world.isSaving = true;
      return app.update('sol');
    };
    return { world, save };
  }

  test('does not touch fields that were changed elsewhere while the form was open', async () => {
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

  test('sends a text that was typed again after a save without an answer', async () => {
    const { world, save } = await openEdit([{ at: 'PUT', outcome: 'cut after' }]);
    await expect(save({ age: '10' })).rejects.toThrow('Network request failed');
    expect(world.characters.get('sol')?.age).toBe('10');
    await save({ age: '9' });
    expect(world.characters.get('sol')?.age).toBe('9');
  });
});
