import { notifyManager, QueryClient, QueryObserver } from '@tanstack/react-query';

import { queryKeys } from '@/api/cache/queryKeys';
import { isConfirmed, type RoomMessage } from '@/api/messages/cachedRoom';
import { isRoomLocked } from '@/api/messages/isRoomLocked';
import { readRoom } from '@/api/messages/patch';
import { MessageRoad } from '@/api/messages/road/MessageRoad';
import { followUserPoint } from '@/api/points/followUserPoint';

import { flush, type PendingTask, terms, TestService, type TestTab, UID } from './TestService';

const ROOMS = ['a', 'b'] as const;
type RoomName = (typeof ROOMS)[number];
type Tab = 0 | 1;
type TaskNumber = number;

/** Steps are texts, so that a failed schedule can be read and copied into `keptSchedules.ts`. */
export type Step =
  | `open ${Tab} ${RoomName}`
  /** "recall" stops sending the last message. */
  | `${'leave' | 'send' | 'recall' | 'erase' | 'older' | 'return' | 'kill'} ${Tab}`
  /** Types a word, on the same line or a new one. "say" also sends the text. */
  | `${'write' | 'say'} ${Tab} ${'on' | 'below'}`
  /**
   * "stall" makes the storage of a tab slow from now on, "deafen" loses its events until it is
   * connected anew.
   */
  | `${'stall' | 'deafen' | 'disconnect'} ${Tab}`
  /**
   * One of the requests, events and other tasks under way goes on, loses its connection, or happens
   * twice.
   */
  | `${'next' | 'cut' | 'double'} ${TaskNumber}`
  /** The service refuses a request. With "deny" it has carried it out before. */
  | `${'refuse' | 'deny'} ${TaskNumber} ${number}`
  | `wait ${number}`;

const PAGE_SIZE = 4;
notifyManager.setScheduler(queueMicrotask);

const isUnconfirmed = (message: RoomMessage) => !isConfirmed(message);

const wordsOf = (text = ''): string[] => text.match(/w\d+/g) ?? [];

/** One run of the app in one tab, and the person who uses it. */
class Person {
  readonly life: TestTab = { isAlive: true };
  readonly cache = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity, retry: false, structuralSharing: false } },
  });
  readonly road: MessageRoad;
  room?: RoomName;
  missesEvents = false;
  private leaveRoom = () => {};

  constructor(
    private readonly service: TestService,
    /** Ids of messages of which the person was told that they were sent as well. */
    private readonly told: Set<string>,
  ) {
    const { cache, life } = this;
    const dependencies = service.dependencies(life);
    this.road = new MessageRoad(cache, dependencies, PAGE_SIZE);
    const queryKey = queryKeys.listenedUserPoint(UID);
    new QueryObserver(cache, { queryKey, queryFn: () => service.getPoint(life) }).subscribe(
      () => {},
    );
    const listen = (observer: Parameters<TestService['listenPoint']>[1]) =>
      service.listenPoint(life, observer);
    const ask = () => service.getPoint(life);
    followUserPoint({ cache, uid: UID, listen, ask, after: dependencies.after });
  }

  get balance() {
    return this.cache.getQueryData<{ amount: number }>(queryKeys.listenedUserPoint(UID))?.amount;
  }

  get composer() {
    return this.room && this.road.composer(this.room);
  }

  get isLocked() {
    const newest = readRoom(this.cache, this.room ?? '').items.at(-1);
    return isRoomLocked({ newest, isSending: this.composer?.getIsSending() ?? false });
  }

  open(room: RoomName) {
    this.leave();
    this.room = room;
    const composer = this.road.composer(room);
    const readNotice = () => {
      if (!composer.getHasLateArrival()) return;
      composer.takeLateArrivals().forEach(({ id }) => this.told.add(id));
    };
    readNotice();
    const ends = [this.road.feed(room).follow(), composer.use(), composer.subscribe(readNotice)];
    this.leaveRoom = () => ends.forEach((end) => end());
  }

  leave() {
    this.leaveRoom();
    this.leaveRoom = () => {};
    this.room = undefined;
  }

  loadOlder() {
    if (this.room)
      this.road
        .feed(this.room)
        .loadOlder()
        .catch(() => undefined);
  }

  return() {
    if (this.room) void this.road.feed(this.room).refresh();
  }

  end() {
    this.service.end(this.life);
  }
}

/** Runs a schedule, waits until nothing is under way any more, and returns what is wrong then. */
export class Schedule {
  private readonly service = new TestService();
  private readonly told = new Set<string>();
  private people = [new Person(this.service, this.told), new Person(this.service, this.told)];
  private wordCount = 0;
  /** Words that were stored at some time. They must not get lost unless the person erased them. */
  private readonly stored = new Set<string>();
  private readonly erased = new Set<string>();
  /** Words that came back to the text field and were sent again as part of another text. */
  private readonly reworded = new Set<string>();
  private readonly sent = new Map<string, string>();
  /** Ids of the messages that the person has seen in each tab. */
  private readonly seen = [new Set<string>(), new Set<string>()];
  /** Ids of messages that had not been seen to arrive when another one was sent in their place. */
  private readonly replacements: { id: string; by: string }[] = [];
  /** The ids of all messages that each word was sent in. */
  private readonly ids = new Map<string, Set<string>>();
  /** Words that are in the text fields at the end. */
  private readonly written: string[] = [];

  async run(steps: readonly string[]): Promise<string[]> {
    ROOMS.forEach((room) => this.service.fill(room, 2 * PAGE_SIZE + 1));
    this.people.forEach((person) => person.open('a'));
    for (const step of steps) {
      await this.take(step);
      await flush();
      this.noteStored();
      this.people.forEach((person, tab) => this.noteSeen(person, tab));
    }
    await this.settle();
    const faults = this.people.flatMap((person) => this.checkLock(person));
    // Messages of other tabs whose events were lost appear when the person comes back to the app.
    this.people.filter(({ missesEvents }) => missesEvents).forEach((person) => person.return());
    await this.settle();
    faults.push(...this.people.flatMap((person) => this.checkOpenRoom(person)));
    return [...faults, ...(await this.checkRooms()), ...this.checkWords(), ...this.checkBalance()];
  }

  private async take(step: string) {
    const [what, first = '', second] = step.split(' ');
    const number = Number(first);
    const person = this.people[number];
    switch (what) {
      case 'wait':
        return this.service.pass(number * 1000, flush);
      case 'next':
      case 'cut':
      case 'double':
      case 'refuse':
      case 'deny':
        return this.moveOn(what, number, Number(second));
      case 'open':
        return person?.open(second === 'a' ? 'a' : 'b');
      case 'leave':
        return person?.leave();
      case 'older':
        return person?.loadOlder();
      case 'return':
        return person?.return();
      case 'write':
        return this.write(person, second === 'below');
      case 'say':
        this.write(person, second === 'below');
        return this.send(person);
      case 'send':
        return this.send(person);
      case 'recall':
        return person && this.recall(person);
      case 'erase':
        wordsOf(person?.composer?.getText()).forEach((word) => this.erased.add(word));
        return person?.composer?.write('');
      case 'stall':
        return person && this.service.slowStorage.add(person.life);
      case 'deafen':
        return person && this.deafen(person);
      case 'disconnect':
        return person && this.service.disconnect(person.life);
      case 'kill':
        person?.end();
        this.people[number] = new Person(this.service, this.told);
        return;
      default:
        throw new Error(`There is no step "${step}"`);
    }
  }

  private moveOn(how: 'next' | 'cut' | 'double' | 'refuse' | 'deny', at: number, status: number) {
    const { tasks } = this.service;
    const task: PendingTask | undefined = tasks[at % Math.max(1, tasks.length)];
    if (!task) return;
    if (how === 'double' && task.subscription) task.go();
    else if (how === 'cut' && task.cut) this.service.take(task).cut?.();
    else if (how === 'refuse' && task.refuse) this.service.take(task).refuse?.(status);
    else if (how === 'deny' && task.deny) this.service.take(task).deny?.(status);
    else this.service.take(task).go();
  }

  private recall({ room, cache, composer }: Person) {
    const unsent = readRoom(cache, room ?? '').items.findLast(isUnconfirmed);
    if (!unsent) return;
    // The request may still arrive.
    this.service.disowned.add(unsent.id);
    composer?.takeBack(unsent.id);
  }

  private deafen(person: Person) {
    person.missesEvents = true;
    this.service.deafTabs.add(person.life);
  }

  private write(person: Person | undefined, isBelow: boolean) {
    const composer = person?.composer;
    if (!composer) return;
    const text = composer.getText();
    const word = `w${(this.wordCount += 1)}`;
    // A returned line that gets another word is a new text.
    if (!isBelow) wordsOf(text).forEach((each) => this.sent.has(each) && this.reworded.add(each));
    composer.write(text ? text + (isBelow ? '\n' : ' ') + word : word);
  }

  private send(person: Person | undefined) {
    if (!person?.composer || person.isLocked) return;
    const text = person.composer.getText();
    person.composer.send(terms).catch(() => undefined);
    const { items, state } = readRoom(person.cache, person.room ?? '');
    const id = items.findLast(isUnconfirmed)?.id ?? '';
    const seen = this.seen[this.people.indexOf(person)];
    for (const word of wordsOf(text)) {
      if ((this.sent.get(word) ?? text) !== text) this.reworded.add(word);
      this.sent.set(word, text);
      const earlier = [...(this.ids.get(word) ?? [])].filter((each) => each !== id);
      // Before the room is loaded, a message may have arrived without being shown.
      const unseen = earlier.filter((each) => state === 'loaded' && !seen?.has(each));
      this.replacements.push(...unseen.map((each) => ({ id: each, by: id })));
      this.ids.set(word, new Set([...earlier, id]));
    }
  }

  private noteSeen({ room, cache }: Person, tab: number) {
    const { items } = readRoom(cache, room ?? '');
    items.filter(isConfirmed).forEach(({ id }) => this.seen[tab]?.add(id));
  }

  private noteStored() {
    for (const text of this.service.storage.values()) {
      wordsOf(text).forEach((word) => this.stored.add(word));
    }
  }

  private async settle() {
    await flush();
    for (let rounds = 0; !this.service.isQuiet; rounds += 1) {
      if (rounds > 1_000) throw new Error('The schedule never settles');
      const [task] = this.service.tasks;
      if (task) this.service.take(task).go();
      else await this.service.pass(1_000, flush);
      await flush();
    }
  }

  private checkLock({ room, isLocked }: Person): string[] {
    return room && isLocked ? [`${room} is locked`] : [];
  }

  /** The room shows the newest messages as the service has them. */
  private checkOpenRoom({ room, cache }: Person): string[] {
    if (!room) return [];
    const { items, hasOlder } = readRoom(cache, room);
    const shown = items.map(describe);
    const held = this.service.room(room).map(describe);
    const expected = hasOlder ? held.slice(held.length - shown.length) : held;
    const isSame = shown.join() === expected.join();
    return isSame ? [] : [`${room} shows ${shown.join(', ')} instead of ${expected.join(', ')}`];
  }

  /** Opens each room, loads it up to its first message, and notes what is in the text fields. */
  private async checkRooms(): Promise<string[]> {
    const faults: string[] = [];
    for (const room of ROOMS) {
      this.people.forEach((person) => person.open(room));
      await this.settle();
      for (const person of this.people) {
        for (let pages = 0; readRoom(person.cache, room).hasOlder; pages += 1) {
          if (pages > 100) throw new Error('The room has no beginning');
          person.loadOlder();
          await this.settle();
        }
        faults.push(...this.checkOpenRoom(person));
        this.written.push(...wordsOf(person.composer?.getText()));
      }
    }
    return faults;
  }

  private checkWords(): string[] {
    const messages = ROOMS.flatMap((room) => this.service.room(room));
    const all = [...messages.flatMap(({ message }) => wordsOf(message)), ...this.written];
    const lost = [...this.stored].filter((word) => !all.includes(word) && !this.erased.has(word));
    // Allowed twice: the service did not know or want the message, so its text came back and was
    // changed. Then the first one arrived after all.
    const cameTooLate = (word: string) =>
      this.reworded.has(word) &&
      messages.some(({ id, message }) => this.service.disowned.has(id) && message?.includes(word));
    const doubled = all.filter((word, at) => all.indexOf(word) < at && !cameTooLate(word));
    const mayReturn = (word: string) =>
      [...(this.ids.get(word) ?? [])].some((id) => this.service.mayReturn(id));
    const returned = this.written.filter((word) => this.sent.has(word) && !mayReturn(word));
    const hasArrived = (id: string) => messages.some((each) => each.id === id);
    const untold = this.replacements.filter(
      ({ id, by }) => hasArrived(id) && hasArrived(by) && !this.told.has(id),
    );
    return [
      ...untold.map(({ id, by }) => `Nobody was told that ${id} was sent besides ${by}`),
      ...lost.map((word) => `${word} is lost`),
      ...returned.map((word) => `${word} came back, though nobody refused it`),
      ...doubled.map((word) => `${word} is there twice`),
    ];
  }

  private checkBalance(): string[] {
    return this.people
      .filter(({ balance }) => balance !== this.service.balance)
      .map(({ balance }) => `A balance of ${balance} instead of ${this.service.balance}`);
  }
}

const describe = (message: {
  id: string;
  status?: string;
  reserveMessageStatus?: string;
  isUnconfirmed?: true;
}) =>
  [message.id, message.status ?? message.reserveMessageStatus, message.isUnconfirmed]
    .filter(Boolean)
    .join(' ');
