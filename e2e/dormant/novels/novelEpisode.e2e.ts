/*
 * Scenarios that play the novel reader in a browser page: the cover, the episode with its sounds
 * and choices, buying, the question for a name and the ending. Where an episode has to load, a
 * scenario signs in, puts answers for the backend's operations into the page and then opens a
 * screen by its name. `storyNovel` is the common set of answers, and scenarios spread it first so
 * that their own entries win. What the page did is read back through two globals in the page:
 * `calls`, which `record` fills, and `heard`, which `collectSounds` installs.
 */
import { firstEpisode, novel, prologue, scripts } from '../../answers/novel';
import { tapTwice } from '../../steps/tapTwice';
import {
  answer,
  answerLater,
  back,
  cancel,
  close,
  confirm,
  expect,
  openScreen,
  type Page,
  test,
} from '../../test';

/** Texts of the novels. They are in Korean, whatever the language of the person is. */
const words = {
  prologue: '프롤로그',
  enter: '스토리 확인하기',
  nameQuestion: /Seoyun Han.+당신을 뭐라고 부를까요/,
  getCloser: '호감도 쌓으러가기!',
  buy: '구매하기',
  readOn: '이어보기',
  comments: '댓글',
  nextEpisode: '다음화 보러가기',
  notify: '다음 화 알림신청 받기',
};

/**
 * Doubles as the parameters of the screens and as part of the arguments that a purchase is
 * expected to carry.
 */
const address = { novelId: novel.id, episodeId: firstEpisode.id };

/**
 * An episode that loads but has not been paid for, neither as a whole nor for its choices. There
 * is no answer for buying here, so a scenario that buys has to add one.
 */
const storyNovel = {
  getNovelById: novel,
  getChatbotEpisode: firstEpisode,
  getScriptsByEpisodeId: scripts,
  getIsChatbotEpisodePaidUser: false,
  getIsChatbotEpisodeScriptPaidUser: false,
  upsertChatbotEpisodeViewedUser: null,
};

/** Answers an operation in the page, and keeps the arguments of its calls. */
const record = (page: Page, operation: string, failure?: string) =>
  page.evaluate(
    ([name = '', message]) => {
      // A new array for each `record`, so a second `record` also forgets the calls that were made
      // before it. The scenarios use this to drop a refused purchase before they count the
      // successful ones.
      const calls: unknown[] = [];
      // The array has to be on `window`, because `calls` reads it by name in a later, separate
      // evaluation.
      Object.assign(window, { calls });
      window.vantle?.answer(name, async (argument: unknown) => {
        // Kept before the error is thrown, so refused calls count as well.
        calls.push(argument);
        if (message) throw new Error(message);
      });
    },
    [operation, failure],
  );
/**
 * The string is evaluated in the page, where `calls` is a global. It exists only after `record`
 * has run in the same document.
 */
const calls = (page: Page) => page.evaluate('calls');

/** Keeps all sounds that the page makes, so that the scenario can ask which ones are playing. */
function collectSounds() {
  // This function is sent to the page as source text, so it must not use anything that is declared
  // outside its own body.
  const sounds: HTMLAudioElement[] = [];
  // The real constructor has to be taken before the replacement below, or `create` would call
  // itself without end.
  const Sound = window.Audio;
  window.Audio = function create(url?: string) {
    const sound = new Sound(url);
    sounds.push(sound);
    // A constructor that returns an object makes `new` yield that object, so the page gets a real
    // audio element and not an empty `create` instance.
    return sound;
  } as unknown as typeof Audio;
  // Gives file names in the order in which the sounds were created, not started. The greedy
  // pattern cuts up to the last slash: a source that ends in `/a/bookshop.wav` becomes
  // `bookshop.wav`.
  const heard = () =>
    sounds.filter(({ paused }) => !paused).map(({ src }) => src.replace(/.*\//, ''));
  Object.assign(window, { heard });
}
const heard = (page: Page) => page.evaluate('heard()');

const failed = 'Please try again in a moment';

/**
 * Turns the page. The button covers the whole page, and the options of a choice are on top of it,
 * so this presses a corner.
 */
const next = (page: Page) =>
  page.getByRole('button', { name: 'Next' }).click({ position: { x: 10, y: 40 } });

// Follows one reader through the whole path. The scripts come in the order rain, bell, choice and
// result, and one more turn after the result leads to the comments.
test('people read an episode from its cover to its comments, with sound and a choice', async ({
  page,
  signIn,
}) => {
  // An init script works only in documents that load after it was added, so this comes before
  // signing in.
  await page.addInitScript(collectSounds);
  await signIn();
  await answer(page, {
    ...storyNovel,
    purchaseChatbotNovelEpisode: { message: 'Enjoy the story' },
  });
  await openScreen(page, 'ChatbotNovelEpisodeCover', address);
  await expect(page.getByRole('heading', { name: 'Night shift for Hannah' })).toBeVisible();
  await expect(page.getByRole('button', { name: `${words.comments} 999+` })).toBeVisible();
  await page.getByRole('button', { name: words.enter }).click();
  await expect(page.getByText('Enjoy the story')).toBeVisible();

  // Locators look for their element when they are used, so `bell` can be made before its text is
  // on the page.
  const [lamp, bell] = ['The rain stopped at midnight', '“You are late, Hannah.”'].map((text) =>
    page.getByText(text),
  );
  await expect(page.getByRole('heading', { name: 'Two keys for Hannah' })).toBeVisible();
  await expect(lamp!).toBeVisible();
  // The episode starts muted, so the first click on the switch turns the sound on.
  expect(await heard(page)).toEqual([]);
  const mute = page.getByRole('switch', { name: 'Mute' });
  await mute.click();
  await expect.poll(() => heard(page)).toEqual(['bookshop.wav']);
  await next(page);
  await expect(bell!).toBeVisible();
  // The doorbell joins the background sound and does not replace it, so both names are expected.
  await expect.poll(() => heard(page)).toEqual(['bookshop.wav', 'doorbell.wav']);
  await mute.click();
  await expect.poll(() => heard(page)).toEqual([]);
  // The first text stays when the second one appears. It goes away only with the next turn.
  await expect(lamp!).toBeVisible();

  await next(page);
  await expect(lamp!).toBeHidden();
  await next(page);
  await expect(page.getByText('Seoyun laid two keys')).toBeVisible();
  await page.getByRole('button', { name: 'Take the rusty key' }).click();
  await expect(page.getByText('The locked bookcase opened')).toBeVisible();
  await next(page);
  await expect(page.getByRole('heading', { name: words.comments })).toBeVisible();
  await close(page).click();
  await expect(page.getByRole('tablist')).toBeVisible();
});

// Both episodes use the same sound file. If the lower one went on playing, `bookshop.wav` would be
// in the list twice, so the exact lists below also tell the two screens apart.
test('if one episode is open on top of another, only the upper one makes a sound', async ({
  page,
  signIn,
}) => {
  await page.addInitScript(collectSounds);
  await signIn();
  await answer(page, {
    ...storyNovel,
    getEpisodesByNovelId: [firstEpisode, { ...firstEpisode, id: 'third-key', episodeNumber: 2 }],
    getIsChatbotEpisodePaidUser: true,
  });
  await openScreen(page, 'ChatbotNovelEpisode', address);
  const mute = page.getByRole('switch', { name: 'Mute' });
  await mute.click();
  await expect.poll(() => heard(page)).toEqual(['bookshop.wav']);
  await page.getByRole('button', { name: words.comments }).click();
  await page
    .getByRole('button', { name: new RegExp(`${words.nextEpisode}.*Two keys for Hannah`, 's') })
    .click();
  await page.getByRole('button', { name: words.enter }).click();
  // Silence means two things here: the lower episode has stopped, and the upper one starts muted
  // although the lower one was not.
  await expect.poll(() => heard(page)).toEqual([]);
  await mute.click();
  await expect.poll(() => heard(page)).toEqual(['bookshop.wav']);
  await back(page).click();
  // The lower episode has kept its own setting, so its sound comes back without another click.
  await expect(mute).not.toBeChecked();
  await expect.poll(() => heard(page)).toEqual(['bookshop.wav']);
});

// Covers the three ways through the question: cancelling it, a refused purchase, and a purchase
// with double taps. After the first two the option must still be there to press again.
test('the first option of a choice is bought only once, after a question', async ({
  page,
  signIn,
}) => {
  await signIn();
  // Skips the first two scripts, so the episode opens right at the choice.
  await answer(page, { ...storyNovel, getScriptsByEpisodeId: scripts.slice(2) });
  await record(page, 'purchaseChatbotEpisodeScript', 'NOT_ENOUGH_POINTS');
  await openScreen(page, 'ChatbotNovelEpisode', address);
  const option = page.getByRole('button', { name: /Take the silver key/ });
  await option.click();
  await cancel(page).click();
  await option.click();
  await page.getByRole('button', { name: words.buy }).click();
  await expect(page.getByText(failed)).toBeVisible();
  await expect(option).toBeVisible();

  // From here the purchase succeeds, and the refused call is no longer in the list.
  await record(page, 'purchaseChatbotEpisodeScript');
  const buy = page.getByRole('button', { name: words.buy });
  // Both the option and the button in the question are tapped twice, because either one could
  // cause a second purchase.
  await tapTwice(option, () => expect(buy).toBeVisible());
  await tapTwice(buy);
  await expect(option).toBeHidden();
  // One entry in spite of the double taps. `selection` counts from zero, so 0 is the first option.
  expect(await calls(page)).toEqual([{ ...address, scriptId: 'keys', uid: 'demo', selection: 0 }]);
});

test('a double tap buys an episode only once, and a refused purchase leaves the cover open', async ({
  page,
  signIn,
}) => {
  await signIn();
  await answer(page, storyNovel);
  // The refused purchase comes first, to show that the same button still works once a purchase can
  // succeed.
  await record(page, 'purchaseChatbotNovelEpisode', 'NOT_ENOUGH_POINTS');
  await openScreen(page, 'ChatbotNovelEpisodeCover', address);
  const enter = page.getByRole('button', { name: words.enter });
  await enter.click();
  await expect(page.getByText(failed)).toBeVisible();
  await expect(enter).toBeVisible();

  await record(page, 'purchaseChatbotNovelEpisode');
  await tapTwice(enter);
  await expect(page.getByText('The rain stopped at midnight')).toBeVisible();
  // The list is compared as a whole, so a second call would fail here even if its arguments were
  // the same.
  expect(await calls(page)).toEqual([{ ...address, uid: 'demo' }]);
});

// The name goes to the service and not through the answers in the page, so the failure is made
// with a fault on the request.
test("before the prologue, the character asks for the person's name until the name is saved", async ({
  page,
  service,
  signIn,
}) => {
  await signIn();
  await answer(page, {
    ...storyNovel,
    getChatbotEpisode: prologue,
    getIsChatbotEpisodePaidUser: true,
  });
  await openScreen(page, 'ChatbotNovelEpisodeCover', { novelId: novel.id, episodeId: prologue.id });
  await page.getByRole('button', { name: words.enter }).click();
  await expect(page.getByText(words.nameQuestion)).toBeVisible();
  const name = page.getByRole('textbox');
  await expect(name).toHaveValue('Hannah');

  await service.fault({ method: 'PUT', path: '/users', status: 400 });
  await name.fill('Luna');
  await confirm(page).click();
  await expect(page.getByText(failed)).toBeVisible();
  await service.clearFaults();
  // The name that was typed must survive the failure, because the second confirmation sends it
  // without typing it again.
  await expect(name).toHaveValue('Luna');
  await confirm(page).click();
  await expect(page.getByText('The rain stopped at midnight')).toBeVisible();
  expect(await service.record('users', 'demo')).toMatchObject({ nickname: 'Luna' });
});

// The score is 49 where 50 is needed, one point below the limit.
test('people whose intimacy with the character is too low are sent to the chat', async ({
  page,
  signIn,
}) => {
  await signIn();
  await answer(page, {
    ...storyNovel,
    getChatbotEpisode: { ...firstEpisode, minIntimacyScore: 50 },
  });
  // The intimacy arrives late. People who press the button before that must not buy an episode that
  // they cannot read.
  const tellIntimacy = await answerLater(page, 'findChatbotContactById', {
    chatbotId: 'seoyun',
    userId: 'demo',
    intimacyScore: 49,
  });
  await openScreen(page, 'ChatbotNovelEpisodeCover', address);
  await page.getByRole('button', { name: words.enter }).click();
  // Released only after the button was pressed, so the press happens while the intimacy is still
  // unknown.
  await tellIntimacy();
  await page.getByRole('button', { name: words.getCloser }).click();
  await expect(page.getByRole('textbox')).toBeVisible();
});

// The offer is the last script, so reading on from it ends the episode and shows the comments.
test('an episode may offer a chat with its character, and people can read on instead', async ({
  page,
  signIn,
}) => {
  await signIn();
  const offer = { id: 'offer', scriptType: 'connect_popup', content: 'Shall we visit Seoyun?' };
  await answer(page, { ...storyNovel, getScriptsByEpisodeId: [...scripts.slice(0, 1), offer] });
  await openScreen(page, 'ChatbotNovelEpisode', address);
  await next(page);
  await expect(page.getByText(offer.content)).toBeVisible();
  await page.getByRole('button', { name: words.readOn }).click();
  await expect(page.getByRole('heading', { name: words.comments })).toBeVisible();
});

// No answers are given here. The three screens share one scenario, and the tab list is checked
// after each, so the next one opens from the main page again.
test('without an answer from the retired backend, each page says so at once and can be left', async ({
  page,
  signIn,
}) => {
  await signIn();
  const tabs = page.getByRole('tablist');

  await openScreen(page, 'ChatbotNovelEpisode', address);
  await expect(page.getByText('Couldn’t load this')).toBeVisible();
  await back(page).click();
  await expect(tabs).toBeVisible();

  await openScreen(page, 'ChatbotNovelEpisodeCover', address);
  // The cover shows its fallback text even without an episode, and the failure appears only when
  // the button is pressed.
  await expect(page.getByText(words.prologue)).toBeVisible();
  await page.getByRole('button', { name: words.enter }).click();
  await expect(page.getByText(failed)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(tabs).toBeVisible();

  await openScreen(page, 'ChatbotNovelEpisodeEnding', address);
  await page.getByRole('button', { name: words.notify }).click();
  await expect(page.getByText(failed)).toBeVisible();
  await close(page).click();
  await expect(tabs).toBeVisible();
});
