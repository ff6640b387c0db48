import { readFileSync } from 'node:fs';

/** The settings of a build that was made with these variables. */
function settingsWith(variables: Record<string, string>) {
  const environment = jest.replaceProperty(process, 'env', { ...process.env, ...variables });
  let settings: Record<string, unknown> = {};
  jest.isolateModules(() => {
    const { isProduction, isDevelopment, ...values } = jest.requireActual('./settings');
    settings = { ...values, isProduction: isProduction(), isDevelopment: isDevelopment() };
  });
  environment.restore();
  return settings;
}

test('a copy of .env.example, with its settings left empty, changes nothing', () => {
  const lines = readFileSync('.env.example', 'utf8').match(/^EXPO_PUBLIC_\w+=.*$/gm) ?? [];
  expect(lines.length).toBeGreaterThan(10);
  const example = Object.fromEntries(lines.map((line) => line.split('=')));
  expect(settingsWith(example)).toEqual(settingsWith({}));
});
