import { Directory, File, Paths } from 'expo-file-system';

import { updatePackages } from './updatePackages';

const DAY = 24 * 60 * 60 * 1000;

const names = () => new Directory(Paths.document, 'updates').list().map(({ name }) => name);
const options = { signal: new AbortController().signal, onProgress() {} };
const download = () => updatePackages.download('https://pages.example/vantle.apk', options);

test('a download that breaks off leaves nothing, and the next one clears away old packages', async () => {
  const today = jest.spyOn(Date, 'now').mockReturnValue(DAY / 2);
  const first = await download();
  jest.spyOn(File, 'downloadFileAsync').mockImplementationOnce(async (_address, file) => {
    await (file as File).write('half');
    throw new Error('The connection is lost');
  });
  today.mockReturnValue(DAY / 2 + 1);
  await expect(download()).rejects.toThrow('lost');
  expect(names()).toEqual([new File(first).name]);

  today.mockReturnValue(2 * DAY);
  const second = await download();
  expect(names()).toEqual([new File(second).name]);
});
