import { CHATBOT_FORM_TEMP_SAVE_DEFAULTS } from './chatbotFormValues';
import { draft } from './deviceForms';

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
  const form = { ...CHATBOT_FORM_TEMP_SAVE_DEFAULTS, creation: {} };
  expect(await draft.write({ ...form, picked: { chatbotImageUrl: face } })).toBe(true);
  mockFiles.delete('/cache/face');

  for (const characterName of ['Sol', 'Luna']) {
    const opened = await draft.read();
    expect(await draft.write({ ...form, ...opened!, characterName })).toBe(true);
    expect(mockFiles).toContain(opened?.picked.chatbotImageUrl?.path);
  }
  expect(await draft.read()).toMatchObject({
    characterName: 'Luna',
    picked: { chatbotImageUrl: {} },
  });
});
