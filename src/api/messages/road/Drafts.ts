import type { NewChatbotMessage } from '../contract';
import { joinTexts, withoutText } from './composerText';

/** A message, or a situation: that has a text field on a screen of its own. */
export type Said = NewChatbotMessage['type'];

/**
 * The service may still get what is back in its text field.
 *
 * - `returned`: the service did not know it.
 * - `unseen`: the same for a situation whose person does not know yet that it waits on its screen.
 * - `arrived`: the service has it after all, but the text was changed by then. Other tabs may not show
 *   it yet.
 * - `replaced`: another text was sent since.
 * - `late`: it arrived after another text was sent. The person does not know yet that both were.
 */
type ReturnedState = 'returned' | 'unseen' | 'arrived' | 'replaced' | 'late';

/** What was sent, and of which it is not certain yet whether the service has it. */
export type Outgoing = {
  id: string;
  type: Said;
  text: string;
  /** The persona that says it. */
  multiProfileId?: string;
  /** Where it stands in the room. */
  createdAt: number;
  /** When it was last sent. */
  sentAt: number;
  /** Without it, it is on its way. */
  state?: ReturnedState;
};

/** The service no longer tells of a room that is gone, so the phone remembers. */
export type KnownRoom = {
  /** The character of the room. */
  chatbotId: string;
  /** The other rooms with this character. One that is not among them was begun later. */
  others: readonly string[];
};

/** What a composer holds. It is stored, so that it outlives the app. */
export type Drafts = {
  texts: Readonly<Record<Said, string>>;
  /** In the order in which it was sent. */
  outgoing: readonly Outgoing[];
  room?: KnownRoom;
};

export const noDrafts: Drafts = { texts: { user: '', environment: '' }, outgoing: [] };

export const isOnItsWay = ({ state }: Outgoing) => !state;

/** Back in its text field as it was sent, unless the person has changed it there. */
export const isBack = ({ state }: Outgoing) => state === 'returned' || state === 'unseen';

/** Whether there is text that the service does not have yet. What came back is in the texts. */
export const hasUnsentText = ({ texts, outgoing }: Drafts) =>
  texts.user !== '' || texts.environment !== '' || outgoing.some(isOnItsWay);

export function withText({ texts, outgoing, room }: Drafts, type: Said, text: string): Drafts {
  // Once its text is gone, what has arrived can no longer be sent twice.
  const isSettled = (each: Outgoing) => each.type === type && each.state === 'arrived' && !text;
  return {
    texts: { ...texts, [type]: text },
    outgoing: outgoing.filter((each) => !isSettled(each)),
    room,
  };
}

/** In every text field the first stand above the second. */
export const joinDrafts = (first: Drafts, second: Drafts): Drafts => ({
  texts: {
    user: joinTexts(first.texts.user, second.texts.user),
    environment: joinTexts(first.texts.environment, second.texts.environment),
  },
  outgoing: [...first.outgoing, ...second.outgoing],
  room: second.room ?? first.room,
});

/**
 * The person has changed all other texts of this type that came back, or given them up. What they saw
 * arrive (`isShown`) they have sent twice on purpose.
 */
export function withSent(drafts: Drafts, sent: Outgoing, isShown: (id: string) => boolean): Drafts {
  const isSame = (each: Outgoing) => each.type === sent.type && !isOnItsWay(each);
  const others = drafts.outgoing
    .filter((each) => each.id !== sent.id)
    .filter((each) => !isSame(each) || each.state !== 'arrived' || !isShown(each.id))
    .map((each) =>
      isSame(each) && each.state !== 'late' ? { ...each, state: 'replaced' as const } : each,
    );
  return { ...withText(drafts, sent.type, ''), outgoing: [...others, sent] };
}

/** Puts the text of what is on its way back into its field, in front of what was typed since. */
export function withReturned(drafts: Drafts, id: string): Drafts {
  const entry = drafts.outgoing.find((each) => each.id === id && isOnItsWay(each));
  if (!entry) return drafts;
  const { type, text } = entry;
  const others = drafts.outgoing.filter((each) => each !== entry);
  // An attempt without an answer may still arrive, so its id is kept.
  const returned = {
    ...entry,
    state: type === 'user' ? ('returned' as const) : ('unseen' as const),
  };
  return {
    ...withText(drafts, type, joinTexts(text, drafts.texts[type])),
    outgoing: [...others, returned],
  };
}

/** The service has what was sent under this id. */
export function withArrived(drafts: Drafts, id: string): Drafts {
  const entry = drafts.outgoing.find((each) => each.id === id);
  if (!entry || entry.state === 'arrived' || entry.state === 'late') return drafts;
  const inState = (state: ReturnedState) => ({
    ...drafts,
    outgoing: drafts.outgoing.map((each) => (each === entry ? { ...each, state } : each)),
  });
  if (entry.state === 'replaced') return inState('late');
  const settled = { ...drafts, outgoing: drafts.outgoing.filter((each) => each !== entry) };
  if (isOnItsWay(entry)) return settled;
  const text = drafts.texts[entry.type];
  const rest = withoutText(text, entry.text);
  return text && rest === text ? inState('arrived') : withText(settled, entry.type, rest);
}
