import type { Chatbot } from '@/api/chatbots/contract';
import { ApiError } from '@/api/client/ApiError';
import { EditedFields } from '@/ui/forms/EditedFields';

import {
  CHATBOT_FORM_TEMP_SAVE_DEFAULTS,
  type ChatbotFormValues,
  formValuesOf,
  type OpenForm,
} from './chatbotFormValues';
import { FormCopy } from './FormCopy';
import {
  createFromForm,
  type RemovalSteps,
  removeHalfMade,
  type SaveSteps,
  updateFromForm,
} from './saveChatbot';
import { type FormDevice, StoredForm } from './StoredForm';

const outcomes = [
  'sent twice',
  'refused',
  'cut before',
  'cut after',
  'killed before',
  'killed after',
] as const;
type Outcome = (typeof outcomes)[number];
type Mishap = { at: number; outcome: Outcome };

const forever = () => new Promise<never>(() => {});
const picture = (path: string) => ({ path, mime: 'image/jpeg', width: 9, height: 9 });

/** A phone and a service. While a form is being saved, all that the app asks of them may go wrong. */
class TestWorld {
  isSaving = false;
  readonly characters = new Map<string, Chatbot>();
  readonly storage = new Map<string, string>();
  readonly copies = new Set<string>();
  asked: string[] = [];
  private ids = 0;

  constructor(private readonly mishaps: readonly Mishap[]) {}

  newId = () => `${(this.ids += 1)}`;

  /** The phone does what it is told, but the app may end around it. */
  onDevice<Answer>(app: App, name: string, work: () => Answer) {
    return this.ask(app, name, work, ['killed before', 'killed after']);
  }

  async ask<Answer>(
    app: App,
    name: string,
    work: () => Answer,
    possible: readonly Outcome[] = outcomes,
  ): Promise<Answer> {
    if (!app.isAlive) return forever();
    if (!this.isSaving) return work();
    this.asked.push(name);
    const mishap = this.mishaps.find(({ at }) => at === this.asked.length)?.outcome;
    const outcome = mishap && possible.includes(mishap) ? mishap : undefined;
    if (outcome === 'refused') throw new ApiError('FORBIDDEN_WORDS', 400);
    if (outcome === 'sent twice') work();
    const answer = outcome?.endsWith('before') ? undefined : work();
    if (outcome === 'sent twice') return answer as Answer;
    if (outcome?.startsWith('cut')) throw new TypeError('Network request failed');
    if (!outcome) return answer as Answer;
    app.end();
    return forever();
  }

  device(app: App): FormDevice {
    return {
      read: async (key) => JSON.parse(this.storage.get(key) ?? 'null'),
      write: (entries) =>
        this.onDevice(app, 'write', () => {
          entries.forEach(({ key, value }) => this.storage.set(key, JSON.stringify(value)));
          return true;
        }),
      remove: (keys) =>
        this.onDevice(app, 'remove', () => {
          keys.forEach((key) => this.storage.delete(key));
          return true;
        }),
      pictures: {
        keep: (path) =>
          this.onDevice(app, 'copy', () => {
            const name = `copy ${this.newId()} of ${path}`;
            this.copies.add(name);
            return name;
          }),
        addressOf: async (name) => (this.copies.has(name) ? name : null),
        drop: async (name) => void this.copies.delete(name),
      },
    };
  }

  service(
    app: App,
  ): Pick<SaveSteps, 'upload' | 'create' | 'update' | 'find' | 'findOwn'> & RemovalSteps {
    return {
      upload: ({ path }) =>
        this.ask(app, 'upload', () => `https://pictures/${this.newId()}/${path}`),
      create: (fields) =>
        this.ask(app, 'POST', () => {
          const chatbot = { ...fields, id: this.newId() };
          this.characters.set(chatbot.id, chatbot);
          return chatbot;
        }),
      update: ({ chatbotId, ...fields }) =>
        this.ask(app, 'PUT', () => {
          const known = this.characters.get(chatbotId);
          if (!known) throw new ApiError('NOT_FOUND', 404);
          this.characters.set(chatbotId, { ...known, ...fields } as Chatbot);
        }),
      find: (id) => this.ask(app, 'GET', () => this.characters.get(id)!),
      remove: (id) => this.ask(app, 'DELETE', () => this.characters.delete(id)),
      findOwn: () => this.ask(app, 'GET', () => [...this.characters.values()]),
    };
  }
}

/** One run of the app with the form open. */
class App {
  isAlive = true;
  end = () => {};
  form: OpenForm = { ...CHATBOT_FORM_TEMP_SAVE_DEFAULTS, picked: {}, creation: {} };
  private readonly stored: StoredForm;
  private readonly copy: FormCopy;

  constructor(private readonly world: TestWorld) {
    this.stored = new StoredForm(world.device(this), 'form');
    this.copy = new FormCopy(this.stored, () => this.form);
  }

  /** False when nothing was kept. */
  async open(): Promise<boolean> {
    const kept = await this.stored.read();
    Object.assign(this.form, kept);
    return kept !== null;
  }

  change = async (changes: Partial<OpenForm>) => {
    this.form = { ...this.form, ...changes };
    await this.copy.keep();
  };

  /** Resolves with how the press ended. */
  press(): Promise<'saved' | 'failed' | 'killed'> {
    const killed = new Promise<'killed'>((resolve) => {
      this.end = () => {
        this.isAlive = false;
        resolve('killed');
      };
    });
    const saving = createFromForm({
      ...this.world.service(this),
      form: () => this.form,
      change: this.change,
      onCreated: () => {},
    }).then(
      async () => {
        await this.copy.remove();
        return 'saved' as const;
      },
      () => 'failed' as const,
    );
    return Promise.race([saving, killed]);
  }

  /** Behind the screens, once the character is saved or the form given up. */
  clearUp(isKept: (chatbot: Chatbot) => boolean) {
    return removeHalfMade(this.world.service(this), this.form.creation, isKept);
  }
}

/** Fills in a form and presses until it is saved, with other texts each time. */
async function saveThrough(mishaps: readonly Mishap[]) {
  const world = new TestWorld(mishaps);
  let app = new App(world);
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
      app = new App(world);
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
    (app: App) => app.change({ picked: { chatbotImageUrl: picture('mask') } }),
  ],
  [
    'the half-made character was deleted',
    (_app: App, world: TestWorld) => world.characters.clear(),
  ],
])('one character comes out although %s before the second press', async (_, meanwhile) => {
  for (const { at, request } of [
    { at: 4, request: 'POST' },
    { at: 6, request: 'PUT' },
  ]) {
    const world = new TestWorld([{ at, outcome: 'cut after' }]);
    const app = new App(world);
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
  const app = new App(world);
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
  expect(await new App(world).clearUp(() => false)).toBe(false);
  expect([...world.characters.keys()]).toEqual(['older']);
});

describe('an edit', () => {
  const sheet = { characterName: 'Sol', basicInfo: 'island', likes: 'tea' };
  const stored: Chatbot = { id: 'sol', name: 'Sol', scope: 'PUBLIC', age: '9' };

  async function openEdit(mishaps: readonly Mishap[] = []) {
    const world = new TestWorld(mishaps);
    const app = new App(world);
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
