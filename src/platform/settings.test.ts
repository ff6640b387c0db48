import { readFileSync } from 'node:fs';

/** The settings of a build that has only these variables. */
function settingsWith(variables: Record<string, string>) {
  const environment = jest.replaceProperty(process, 'env', { NODE_ENV: 'test', ...variables });
  let settings: Record<string, unknown> = {};
  try {
    jest.isolateModules(() => {
      const { isProduction, isDevelopment, ...values } = jest.requireActual('./settings');
      settings = { ...values, isProduction: isProduction(), isDevelopment: isDevelopment() };
    });
  } finally {
    environment.restore();
  }
  return settings;
}

/** The names of the settings that the build refuses. */
function refusedWith(variables: Record<string, string>): string[] {
  try {
    settingsWith(variables);
    return [];
  } catch (error) {
    return String(error).match(/EXPO_PUBLIC_\w+/g) ?? [];
  }
}

const example = readFileSync('.env.example', 'utf8');

test('a copy of .env.example with empty settings changes nothing', () => {
  const lines = example.match(/^EXPO_PUBLIC_\w+=.*$/gm) ?? [];
  expect(lines.length).toBeGreaterThan(10);
  expect(settingsWith(Object.fromEntries(lines.map((line) => line.split('='))))).toEqual(
    settingsWith({}),
  );
});

const word = { right: ['a/b+c=='], wrong: ['a b'] };
const host = {
  right: ['api.example', 'Api.Example', '10.0.0.1:8443', '服务.example'],
  wrong: ['https://api.example', 'api.example/', 'api example', 'api.example:84430'],
};
const hosts = {
  right: ['a.example', 'a.example, b.example:8443'],
  wrong: ['https://a.example', 'a.example b.example', 'a.example;b.example', '*.example'],
};
const address = {
  right: ['https://a.example', 'https://a.example/tips?id=1'],
  wrong: ['a.example/tips', 'http://a.example/tips', 'https://', 'https://a.example/my tips'],
};
const site = {
  right: ['https://a.example', 'https://a.example/cn'],
  wrong: ['a.example', 'https://a.example/'],
};

const settings: Record<string, { right: string[]; wrong: string[] }> = {
  FLAVOUR: { right: ['production'], wrong: ['Production', 'prod'] },
  DEVELOPER_BUILD: { right: ['true', 'false'], wrong: ['yes'] },
  API_SCHEME: { right: ['https'], wrong: ['http', 'https://'] },
  API_HOST: host,
  CDN_HOST: host,
  ACCESS_KEY_ID: word,
  SECRET_ACCESS_KEY: word,
  GRAPHQL_ENDPOINT: {
    right: ['https://a.example/graphql'],
    wrong: ['https://a.example/graphql/', 'wss://a.example/graphql', 'http://a.example/graphql'],
  },
  GRAPHQL_API_KEY: word,
  TESSEL_PUBLISHABLE_KEY: word,
  TESSEL_ENDPOINT: word,
  LANGUAGE_FLAG_STORAGE_URL: {
    right: ['https://a.example/v0/b/flags/o/'],
    wrong: ['https://a.example/v0/b/flags/o', 'a.example/o/'],
  },
  LANGUAGE_FLAG_DOWNLOAD_TOKEN: word,
  CREATOR_TIPS_PAGE_URL: address,
  CHARACTER_ORIGIN_PAGE_URL: address,
  AGREEMENT_SITE_URL: site,
  NOVEL_SITE_URL: site,
  SUPPORT_ADDRESS: { right: ['help@a.example'], wrong: ['https://a.example/help'] },
  SERVICE_PAGE_HOSTS: hosts,
  OFFER_WALL_HOSTS: hosts,
  OFFER_WALL_URL: { right: ['https://a.example/wall'], wrong: ['https://a.example/wall?u='] },
  PICTURE_STORE_HOSTS: hosts,
  CLOUDINARY_CLOUD_NAME: word,
  CLOUDINARY_UPLOAD_PRESET: word,
};

const release = Object.fromEntries(
  Object.entries(settings).map(([name, { right }]) => [`EXPO_PUBLIC_${name}`, right[0]!]),
);

test.each(Object.entries(settings))(
  '%s is refused if its form is wrong',
  (name, { right, wrong }) => {
    const variable = `EXPO_PUBLIC_${name}`;
    const refused = (value: string) => refusedWith({ ...release, [variable]: value });
    expect(right.flatMap(refused)).toEqual([]);
    expect(wrong.map(refused)).toEqual(wrong.map(() => [variable]));
  },
);

test('a release without its optional settings is no developer build, and talks over https', () => {
  const { EXPO_PUBLIC_DEVELOPER_BUILD, EXPO_PUBLIC_API_SCHEME, ...others } = release;
  expect(settingsWith(others)).toMatchObject({ isDevelopment: false, API_SCHEME: 'https' });
});

test('production names all missing settings that .env.example marks with a *', () => {
  const marked = example
    .split('\n\n')
    .filter((paragraph) => paragraph.startsWith('# *'))
    .flatMap((paragraph) => paragraph.match(/^EXPO_PUBLIC_\w+/gm) ?? []);
  expect(marked.length).toBeGreaterThan(10);
  expect(refusedWith({ EXPO_PUBLIC_FLAVOUR: 'production' }).sort()).toEqual(marked.sort());
});
