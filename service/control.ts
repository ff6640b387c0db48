import { getConnInfo } from '@hono/node-server/conninfo';
import { type Context, Hono } from 'hono';

import type { LiveEvents } from '../src/api/live/contract';
import type { ChatbotMessageEvent } from '../src/api/messages/contract';
import { setNow } from './clock';
import { addFault, clearFaults, type Fault } from './faults';
import { clearJournal, journal } from './journal';
import { push, type Realtime, resetRealtime, setRealtime } from './live';
import { type Families, type Family, isFamily, records, remove, save } from './records';
import { isThisMachine, refuseForeignPages } from './requests/foreignPages';
import { notFound, Refusal } from './requests/Refusal';
import {
  acceptHeld,
  releaseReply,
  type ReplySettings,
  resetReplies,
  setReplies,
} from './rules/replies';
import { resetSdk, type Script, script, sdkCalls } from './sdk';
import { isSeed, plant } from './seed/plant';
import { resetSettings, type ServiceSettings, serviceSettings } from './settings';
import { addressedFor } from './staticAddress';

const here = ['127.0.0.1', '::1', '::ffff:127.0.0.1'];
const done = { success: true };

/**
 * Whether somebody on this machine has sent the request, by a name of this machine. What comes through a
 * proxy doesn't count: the proxy may be on this machine, but its callers are anywhere.
 */
const isFromHere = (context: Context) =>
  here.includes(getConnInfo(context).remote.address ?? '') &&
  isThisMachine(context.req.url) &&
  !Object.keys(context.req.header()).some((name) => name.startsWith('x-forwarded-'));

export type PushedEvent = {
  subscription: keyof LiveEvents;
  id: string;
  event: ChatbotMessageEvent;
  payload: unknown;
};
export type Configuration = Partial<ServiceSettings> & { now?: number };

/** Scenarios get records as clients do, with addresses that can be opened. */
const tell = (context: Context, told: unknown) =>
  context.body(addressedFor(JSON.stringify(told), new URL(context.req.url).origin), 200, {
    'Content-Type': 'application/json',
  });

function familyOf(name: string): Family {
  if (!isFamily(name)) throw notFound();
  return name;
}

/** Lets scenarios control the service. It answers only requests from this machine. */
export const control = new Hono()
  .use(async (context, next) => {
    if (!isFromHere(context)) throw new Refusal(403, 'FORBIDDEN');
    refuseForeignPages(context);
    await next();
  })
  .post('/reset', async (context) => {
    const { seed } = await context.req.json<{ seed: string }>();
    if (!isSeed(seed)) throw notFound();
    clearFaults({ goesOn: false });
    clearJournal();
    resetRealtime();
    resetReplies();
    resetSdk();
    resetSettings();
    setNow(undefined);
    plant(seed);
    return context.json(done);
  })
  .get('/records/:family', (context) =>
    tell(context, [...records(familyOf(context.req.param('family'))).values()]),
  )
  .get('/records/:family/:id', (context) => {
    const record = records(familyOf(context.req.param('family'))).get(context.req.param('id'));
    if (!record) throw notFound();
    return tell(context, record);
  })
  .put('/records/:family/:id', async (context) => {
    const family = familyOf(context.req.param('family'));
    const record = await context.req.json<Families[Family]>();
    return context.json(save(family, { ...record, id: context.req.param('id') }));
  })
  .delete('/records/:family/:id', (context) => {
    const removed = remove(familyOf(context.req.param('family')), context.req.param('id'));
    if (!removed) throw notFound();
    return context.json(done);
  })
  .get('/requests', (context) => context.json(journal(context.req.query())))
  .delete('/requests', (context) => {
    clearJournal();
    return context.json(done);
  })
  .post('/faults', async (context) => {
    addFault(await context.req.json<Fault>());
    return context.json(done);
  })
  .put('/faults', async (context) => {
    const fault = await context.req.json<Fault>();
    clearFaults();
    addFault(fault);
    return context.json(done);
  })
  .delete('/faults', (context) => {
    clearFaults();
    return context.json(done);
  })
  .post('/push', async (context) => {
    const { subscription, id, event, payload } = await context.req.json<PushedEvent>();
    const target =
      subscription === 'onUpdateChatbotMessage'
        ? { chatbotThreadId: id, event }
        : subscription === 'onInvalidateUserChatbotThreads'
          ? { userId: id }
          : { id };
    push(subscription, {
      ...target,
      payload: typeof payload === 'string' ? payload : JSON.stringify(payload),
    });
    return context.json(done);
  })
  .post('/realtime', async (context) => {
    const { state, order } = await context.req.json<Realtime>();
    setRealtime(state, order);
    return context.json(done);
  })
  .post('/replies', async (context) => {
    setReplies(await context.req.json<Partial<ReplySettings>>());
    return context.json(done);
  })
  .post('/replies/next', async (context) => {
    const { text } = await context.req.json<{ text?: string }>();
    return context.json({ success: releaseReply(text) });
  })
  .post('/replies/accept', (context) => context.json({ success: acceptHeld() }))
  .put('/config', async (context) => {
    const { now, ...settings } = await context.req.json<Configuration>();
    if (now !== undefined) setNow(now);
    Object.assign(serviceSettings, settings);
    return context.json(done);
  })
  .post('/sdk', async (context) => {
    script(await context.req.json<Script>());
    return context.json(done);
  })
  .get('/sdk', (context) => context.json(sdkCalls()));
