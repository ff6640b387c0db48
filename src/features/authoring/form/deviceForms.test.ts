import { deviceStorage } from '@/platform/deviceStorage';
import { KeptForm } from '@/ui/controls/KeptForm';

import { emptyForm, type OpenForm } from './chatbotFormValues';
import { draft, openForm } from './deviceForms';

/** The files of a phone: a copy is read where it lies, and not any more once it is deleted. */
const mockFiles = new Set(['/cache/face']);
jest.mock('@/platform/keptPictures', () => ({
  keptPictures: {
    async keep(path: string) {
      if (!mockFiles.has(path)) throw new Error('No such file');
      const name = `${mockFiles.size}`;
      mockFiles.add(`/kept/${name}`);
      return name;
    },
    addressOf: async (name: string) => (mockFiles.has(`/kept/${name}`) ? `/kept/${name}` : null),
    drop: async (name: string) => void mockFiles.delete(`/kept/${name}`),
  },
}));

test('a draft that is opened and saved again keeps its picture, and so does the open form', async () => {
  const face = { path: '/cache/face', mime: 'image/jpeg', width: 9, height: 9 };
  const write = (changes: Partial<OpenForm>) =>
    draft.write({ known: [], changes: { ...emptyForm, ...changes } });
  expect(await write({ picked: { chatbotImageUrl: face } })).toBe(true);
  mockFiles.delete('/cache/face');

  for (const characterName of ['Sol', 'Luna']) {
    const { changes: opened } = (await draft.read())!;
    expect(await write({ ...opened, characterName })).toBe(true);
    expect(mockFiles).toContain(opened.picked?.chatbotImageUrl?.path);
  }
  expect((await draft.read())?.changes).toMatchObject({
    characterName: 'Luna',
    picked: { chatbotImageUrl: {} },
  });
});

test('what was typed comes back, though what the phone has stored beside it is damaged', async () => {
  const typed = { ...emptyForm, characterName: 'Sol' };
  await new KeptForm(openForm('me'), emptyForm).keep(typed);
  await deviceStorage.setItem('chatbotForm-me-new-extras', '{"known":');
  jest.spyOn(console, 'error').mockReturnValue();
  const { changes, isOutdated } = await new KeptForm(openForm('me'), emptyForm).find();
  expect([changes.characterName, isOutdated]).toEqual(['Sol', false]);
});
