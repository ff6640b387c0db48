import { Hono } from 'hono';

import { withLatest } from './journal';
import { records } from './records';
import { fieldsOf, isNullOr, isRecord, isText } from './requests/fieldsOf';
import { refuseForeignPages } from './requests/foreignPages';
import { languageFor } from './requests/languageFor';
import { tokenFor } from './requests/tokens';
import { payOrder } from './rules/orders';
import { type SdkQuestion, sdkQuestion } from './sdkQuestions';

/** How the next call of an operation is answered, without a dialog. */
export type Script = { operation: string; answer?: Record<string, unknown>; error?: unknown };
type SdkCall = {
  operation: string;
  argument?: Record<string, unknown>;
  /** Who is signed in at the publisher on this phone. */
  account?: string | null;
  choice?: string;
};

let scripts: Script[] = [];
let calls: SdkCall[] = [];

export function script(next: Script) {
  scripts.push(next);
}

export const sdkCalls = () => calls;

export function resetSdk() {
  scripts = [];
  calls = [];
}

const cancelled = { error: { code: 'CANCELLED', message: 'The person closed the dialog' } };
const notPayable = { error: { code: 'ORDER_REFUSED', message: 'This order cannot be paid' } };

/** What the publisher says of a person, whether or not they have an account here yet. */
const identityOf = (id: string) => ({
  tesselId: id,
  identityToken: tokenFor(id),
  idp: records('users').get(id)?.signInMethod ?? 'phone',
});

/** What a phone reads from a package of this app, and from the app itself. */
const thisApp = { name: 'app.vantle.cn.dev', certificates: ['development'] };

/** Operations that answer by themselves; the others ask the person. */
const silent: Record<string, unknown> = {
  start: { success: true },
  logout: null,
  userSet: null,
  track: null,
  checkAnnouncements: { newAnnouncementsAvailable: false },
  getDownloadUrl: { downloadUrl: '' },
  inspectPackage: { file: thisApp, app: thisApp },
  installApk: null,
  requestStoreReview: null,
  permissionStatus: 'granted',
  permissionRequest: 'granted',
};

function answerCall({ operation, argument, account, choice }: SdkCall, ask: () => SdkQuestion) {
  // A choice belongs to a call that began before.
  const isNew = choice === undefined;
  const scripted = isNew && scripts.find((each) => each.operation === operation);
  if (scripted) {
    scripts = scripts.filter((each) => each !== scripted);
    if (scripted.error) return { error: scripted.error };
    if (operation === 'login') return { result: identityOf(String(scripted.answer?.account)) };
    return { result: scripted.answer };
  }
  if (choice === 'cancel') return cancelled;
  if (operation === 'login') {
    const remembered = records('users').get(account ?? '')?.id;
    const id = choice ?? remembered;
    return id ? { result: identityOf(id) } : { ask: ask() };
  }
  if (operation in silent) return { result: silent[operation] };
  if (isNew) return { ask: ask() };
  if (operation === 'authRealName') {
    return { result: { identityToken: tokenFor(account ?? '', choice) } };
  }
  if (operation === 'purchase' && !payOrder(String(argument?.orderToken))) return notPayable;
  return { result: { success: true } };
}

/** Plays the publisher's servers for the SDK's stand-in in browsers and on development phones. */
export const sdk = new Hono()
  .use(async (context, next) => {
    // They would get a token for any account.
    refuseForeignPages(context);
    await next();
  })
  .post('/call', async (context) => {
    const call = fieldsOf<SdkCall>(
      await context.req.json(),
      { operation: isText, argument: isRecord, account: isNullOr(isText), choice: isText },
      ['operation'],
    );
    if (call.choice === undefined) calls = withLatest(calls, call);
    const person = records('users').get(call.account ?? '');
    const language = languageFor(person, context.req.header('accept-language'));
    return context.json(answerCall(call, () => sdkQuestion(language, call)));
  });
