import { isHost } from '@/platform/webAddress';

import { fetchCdnFile } from './fetchCdnFile';

const isSwitch = (value: unknown): value is boolean => typeof value === 'boolean';

test.each([
  ['a whole file', '{ "host": "a.example:8443", "isOpen": false }', 200, 'read', 0],
  ['a file of another editor', '\uFEFF{ "host": "a.example" }\r\n', 200, 'read', 0],
  ['fields without a value', '{ "host": "", "isOpen": null }', 200, 'read', 0],
  ['an address in place of a host', '{ "host": "https://a.example" }', 200, 'failed', 1],
  ['a word in place of a switch', '{ "host": "a.example", "isOpen": "false" }', 200, 'failed', 1],
  ['a comma too many', '{ "host": "a.example", }', 200, 'failed', 1],
  ['the sign-in page of a Wi-Fi', '<!doctype html><title>Welcome</title>', 200, 'failed', 0],
  ['no file', '{ "host": 404 }', 404, 'read', 0],
])('%s', async (name, text, status, expected, faults) => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response(text, { status }));
  const read = () => fetchCdnFile(name, { host: isHost, isOpen: isSwitch });
  const outcome = () =>
    read().then(
      () => 'read',
      () => 'failed',
    );
  // A fault is told once, however often the file is read.
  expect([await outcome(), await outcome()]).toEqual([expected, expected]);
  expect(log).toHaveBeenCalledTimes(faults);
});
