import { records } from './records';
import { plant } from './seed/plant';
import { addressedFor } from './staticAddress';
import { send } from './testing/callAs';

const images = [
  ...['no_profile', 'anonymous-bot', 'blur_image', 'slider-thumb', 'creator', 'original-creator'],
  ...['badge_original', 'badge_bestChallenge', 'badge_early', 'badge_banner'],
  ...['AppIcon', 'AppIconJP', 'AppIconEN', 'AppIconTW', 'AppIconTH'],
  ...['calendar_image', 'newbieBannerImage', 'daily-roulette-banner', 'rewarded_ads_background'],
  ...['auth/google', 'auth/apple', 'auth/kakao'],
  ...['ko', 'ja', 'en', 'th', 'es', 'id', 'pt', 'global'].map((code) => `languageIcons/${code}`),
];

test.each([
  ...images.map((name) => `/static/images/${name}.png`),
  ...['vi', 'fr', 'de', 'it', 'tr'].map(
    (code) => `/flags/o/Assets%2FImages%2Flanguages%2F${code}.png?alt=media&token=0`,
  ),
])('%s is a picture', async (address) => {
  const answer = await send(address);
  expect(answer.headers.get('content-type')).toBe('image/svg+xml');
  expect(await answer.text()).toMatch(/^<svg [^>]*width="\d+" height="\d+"[^]*<\/svg>\s*$/);
});

test.each([
  ['loading', ['spinner Outlines']],
  ['typing', ['more1', 'more2', 'more3']],
  ['searching', ['heart', 'Shape Layer 1', 'Shape Layer 2']],
  ['heartlike', ['Black - Fizz']],
  ['roulette-confetti', []],
])('the animation %s has the layers that clients colour', async (name, layers) => {
  const { layers: found } = (await (await send(`/static/animations/${name}.json`)).json()) as {
    layers: { nm: string }[];
  };
  expect(found.map(({ nm }) => nm)).toEqual(expect.arrayContaining(layers));
  expect(found.length).toBeGreaterThan(0);
});

test('every picture and voice that the demo account meets is there', async () => {
  plant('demo');
  const seeded = JSON.stringify([...records('chatbots').values(), ...records('users').values()]);
  const addresses = addressedFor(seeded, 'http://service.test').match(
    /http:\/\/service\.test\/static\/[^"]+/g,
  );
  expect(addresses?.length).toBeGreaterThan(20);
  for (const address of new Set(addresses)) {
    const answer = await send(address);
    expect([address, answer.status]).toEqual([address, 200]);
    if (answer.headers.get('content-type') === 'image/svg+xml')
      expect(await answer.text()).toMatch(/^<svg [^>]*width="\d+" height="\d+"/);
  }
});

test.each(['/static/../keys.ts', '/static/..%2Fkeys.ts', '/static/images/none.png', '/pages/none'])(
  '%s is not there',
  async (address) => {
    expect((await send(address)).status).toBe(404);
  },
);
