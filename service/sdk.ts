import { Hono } from 'hono';

import { holdBack } from './faults';
import { withLatest } from './journal';
import { records } from './records';
import { fieldsOf, isNullOr, isRecord, isText } from './requests/fieldsOf';
import { refuseForeignPages } from './requests/foreignPages';
import { languageFor } from './requests/languageFor';
import { tokenFor } from './requests/tokens';
import { payOrder } from './rules/orders';
import { type SdkQuestion, sdkQuestion } from './sdkQuestions';

/** How the next call of an operation ends. If it has an answer or an error, no dialog opens. */
export type Script = {
  operation: string;
  /** Only a call whose argument has these values ends like this, such as `{ feature: 'photos' }`. */
  argument?: Record<string, unknown>;
  answer?: unknown;
  error?: unknown;
  /** The call gets no answer for this time, or until the faults are cleared. */
  delayMs?: number;
};
export type SdkCall = {
  operation: string;
  argument?: Record<string, unknown>;
  /** The account that is signed in at the publisher on this phone. */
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

/** What the publisher says about a person, who may not have an account at this service yet. */
const identityOf = (id: string) => ({
  tesselId: id,
  identityToken: tokenFor(id),
  idp: records('users').get(id)?.signInMethod ?? 'phone',
});

/** What a phone reads from the installed app, and from a downloaded package of it. */
const thisApp = { name: 'app.vantle.cn.dev', certificates: ['development'] };

/** The answers of operations that show no dialog. All others ask the person. */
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

const isMeant = (script: Script, { operation, argument }: SdkCall) =>
  script.operation === operation &&
  Object.entries(script.argument ?? {}).every(([name, value]) => argument?.[name] === value);

function takeScript(call: SdkCall): Script | undefined {
  // This call brings the person's choice for a call that has begun before.
  if (call.choice !== undefined) return undefined;
  const scripted = scripts.find((each) => isMeant(each, call));
  scripts = scripts.filter((each) => each !== scripted);
  return scripted;
}

function answerCall(
  { operation, argument, account, choice }: SdkCall,
  { answer, error }: Partial<Script>,
  ask: () => SdkQuestion,
) {
  if (error) return { error };
  if (answer !== undefined) {
    const isLogin = operation === 'login';
    return { result: isLogin ? identityOf((answer as { account: string }).account) : answer };
  }
  if (choice === 'cancel') return cancelled;
  if (operation === 'login') {
    const remembered = records('users').get(account ?? '')?.id;
    const id = choice ?? remembered;
    return id ? { result: identityOf(id) } : { ask: ask() };
  }
  if (operation in silent) return { result: silent[operation] };
  if (choice === undefined) return { ask: ask() };
  if (operation === 'authRealName') {
    return { result: { identityToken: tokenFor(account ?? '', choice) } };
  }
  if (operation === 'purchase' && !payOrder(String(argument?.orderToken))) return notPayable;
  return { result: { success: true } };
}

/** Plays the publisher's servers for browsers and development phones, which don't have the real SDK. */
export const sdk = new Hono()
  .use(async (context, next) => {
    // They could get a token for any account.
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
    const scripted = takeScript(call);
    if (scripted?.delayMs) await holdBack(scripted.delayMs);
    const person = records('users').get(call.account ?? '');
    const language = languageFor(person, context.req.header('accept-language'));
    return context.json(answerCall(call, scripted ?? {}, () => sdkQuestion(language, call)));
  });
