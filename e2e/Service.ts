import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import path from 'node:path';

import type { Configuration, PushedEvent } from '../service/control';
import type { Fault } from '../service/faults';
import type { Entry } from '../service/journal';
import type { Realtime } from '../service/live';
import type { ReplySettings } from '../service/rules/replies';
import type { Script, SdkCall } from '../service/sdk';

const root = path.join(__dirname, '..');

/** Starts a service for scenarios and controls it. */
export class Service {
  private constructor(
    private readonly child: ChildProcess,
    private readonly ended: Promise<unknown>,
    readonly address: string,
  ) {}

  /**
   * Starts the service with the client that was built before. Without a port, it takes a free one.
   */
  static async start(port = 0): Promise<Service> {
    const child = spawn(
      path.join(root, 'node_modules/.bin/tsx'),
      ['service/main.ts', '--port', String(port), '--app', process.env.E2E_APP ?? 'dist'],
      { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] },
    );
    const ended = once(child, 'exit');
    const address = await new Promise<string>((resolve, reject) => {
      let output = '';
      child.stdout.on('data', (text) => {
        output += text;
        const ready = output.match(/ready (\S+)/)?.[1];
        if (ready) resolve(ready);
      });
      child.on('exit', (code) => reject(new Error(`The service ended with ${code}: ${output}`)));
    });
    return new Service(child, ended, address);
  }

  /** Stops the service, as in an outage. `start` with the old port brings it back. */
  async stop(): Promise<void> {
    this.child.kill('SIGTERM');
    await this.ended;
  }

  get port(): number {
    return Number(new URL(this.address).port);
  }

  reset = (seed: 'demo' | 'empty' = 'demo') => this.call('POST', '/reset', { seed });

  record = <Item = Record<string, unknown>>(family: string, id: string) =>
    this.call<Item>('GET', `/records/${family}/${encodeURIComponent(id)}`);
  records = <Item = Record<string, unknown>>(family: string) =>
    this.call<Item[]>('GET', `/records/${family}`);
  putRecord = (family: string, id: string, record: object) =>
    this.call('PUT', `/records/${family}/${encodeURIComponent(id)}`, record);
  deleteRecord = (family: string, id: string) =>
    this.call('DELETE', `/records/${family}/${encodeURIComponent(id)}`);

  /** Changes some fields of a record. */
  async patchRecord(family: string, id: string, changes: object) {
    await this.putRecord(family, id, { ...(await this.record(family, id)), ...changes });
  }

  /** Deletes all chats with a character, as if nobody had talked with it yet. */
  async forgetChatsWith(chatbotId: string) {
    const threads = await this.records<{ id: string; chatbotId: string }>('chatbot-threads');
    for (const thread of threads.filter((each) => each.chatbotId === chatbotId)) {
      await this.deleteRecord('chatbot-threads', thread.id);
    }
  }

  requests = (method?: string, pathPrefix?: string) => {
    const query = new URLSearchParams();
    if (method) query.set('method', method);
    if (pathPrefix) query.set('path', pathPrefix);
    return this.call<Entry[]>('GET', `/requests?${query}`);
  };
  clearRequests = () => this.call('DELETE', '/requests');

  fault = (fault: Fault) => this.call('POST', '/faults', fault);
  clearFaults = () => this.call('DELETE', '/faults');
  /** Replaces all faults in one step, so that no request gets through in between. */
  replaceFaults = (fault: Fault) => this.call('PUT', '/faults', fault);

  /**
   * What happens to live events. "down" breaks all connections and allows no new ones, "refuse"
   * answers each client with an error, and "hold" keeps the events until "up" sends them in the
   * given order.
   */
  realtime = (state: Realtime['state'], order?: Realtime['order']) =>
    this.call('POST', '/realtime', { state, order });

  push = (event: PushedEvent) => this.call('POST', '/push', event);

  replies = (settings: Partial<ReplySettings>) => this.call('POST', '/replies', settings);
  nextReply = (text?: string) => this.call('POST', '/replies/next', { text });
  acceptMessage = () => this.call('POST', '/replies/accept', {});

  configure = (settings: Configuration) => this.call('PUT', '/config', settings);

  /**
   * Says how the next call of this operation of the publisher's SDK ends: with an answer or an
   * error, and without a dialog. With `delayMs`, the call gets no answer for that time, or until
   * the faults are cleared. With `argument`, only a call with these values counts.
   */
  sdk = (operation: string, outcome: Omit<Script, 'operation'>) =>
    this.call('POST', '/sdk', { operation, ...outcome });
  sdkCalls = () => this.call<SdkCall[]>('GET', '/sdk');

  private async call<Answer = unknown>(method: string, to: string, body?: object): Promise<Answer> {
    const answer = await fetch(`${this.address}/_control${to}`, {
      method,
      // The service closes a connection that was silent for a while, perhaps just when the next call
      // begins. So each call has its own.
      headers: { 'Content-Type': 'application/json', Connection: 'close' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${to}: ${answer.status} ${await answer.text()}`);
    return (await answer.json()) as Answer;
  }
}
