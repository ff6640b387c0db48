import { Marked, type MarkedToken, type Token, Tokenizer } from 'marked';

import { readWebAddress, type WebAddress } from '@/platform/webAddress';

import { decodeEntities } from './decodeEntities';
import { typedAction } from './typedAction';

/**
 * A piece of text with one style. `soft` marks an action between the spoken parts: `*(smiles)*`.
 */
export type Span =
  | string
  | { kind: 'soft' | 'strong' | 'struck'; spans: Span[] }
  | { kind: 'link'; address: WebAddress; spans: Span[] };

/** The text without its styles. */
export const wordsOf = (spans: readonly Span[]): string =>
  spans.map((span) => (typeof span === 'string' ? span : wordsOf(span.spans))).join('');

export type Block =
  | { kind: 'paragraph'; spans: Span[] }
  | { kind: 'picture'; address: WebAddress; description: string }
  | { kind: 'quote'; blocks: Block[] }
  | { kind: 'table'; rows: Span[][][] }
  | { kind: 'rule' };

/**
 * `*…*` and `**…**` around text without other marks. The standard does not allow marks between a
 * letter and a bracket or a quotation mark, but languages without spaces need them there:
 * 그래*(웃는다)*요.
 */
const emphasis = /^(\*{1,2})(?![\s*])([^*\\]*[^\s*\\])\1(?!\*)/;

/**
 * Keeps emoticons. Otherwise, two of ^_^ or -_- in one paragraph would become emphasis, and so
 * would *^^*.
 */
const emoticon = /^(?:_+[\^.;=<>-]|\*\^+[_.]*\^*\*)/;

/**
 * Quotes that are nested deeper than anybody writes them, in any line of the paragraph. They could
 * exhaust the call stack.
 */
const tooDeep = /^(?:[ \t]*\S[^\n]*\n)*?(?: {0,3}>){6}/;

/**
 * Marks that are nested deeper than this are plain text, since they could exhaust the call stack,
 * too.
 */
const DEEPEST_MARKS = 10;
let markDepth = 0;

function readMarks<Marks>(read: () => Marks): Marks | undefined {
  if (markDepth === DEEPEST_MARKS) return undefined;
  markDepth += 1;
  try {
    return read();
  } finally {
    markDepth -= 1;
  }
}

const emptyLine = '[ \\t]*(?:\\n|$)';
const rule = ' {0,3}([*_-])(?:[ \\t]*\\1){2,}[ \\t]*(?:\\n|$)';

// In markdown, lists, headings and code end a paragraph. Here they are plain text, so they don't.
const paragraphUntil = (end: string) => new RegExp(`^(?:(?!${end})[^\\n]+(?:\\n|$))+`);
const anyLine = /^[^\n]+(?:\n|$)/;

function createReader({ quotes }: { quotes: boolean }) {
  const off = () => undefined;
  const paragraph = paragraphUntil(`${emptyLine}|${rule}${quotes ? '| {0,3}>' : ''}`);
  return new Marked({
    tokenizer: {
      code: off,
      fences: off,
      heading: off,
      lheading: off,
      list: off,
      def: off,
      html: off,
      tag: off,
      codespan: off,
      autolink: off,
      url: off,
      // If this returns "false", marked reads the quote itself.
      blockquote: (src) => (quotes && !tooDeep.test(src) ? false : undefined),
      emStrong(src, ...place) {
        if (emoticon.test(src)) return undefined;
        const [raw, mark, text = ''] = emphasis.exec(src) ?? [];
        if (!raw) {
          return readMarks(() => Tokenizer.prototype.emStrong.call(this, src, ...place));
        }
        const tokens = this.lexer.inlineTokens(text);
        return mark === '*'
          ? { type: 'em', raw, text, tokens }
          : { type: 'strong', raw, text, tokens };
      },
      del(src, ...place) {
        return readMarks(() => Tokenizer.prototype.del.call(this, src, ...place));
      },
      paragraph(src) {
        const raw = (paragraph.exec(src) ?? anyLine.exec(src))?.[0];
        if (!raw) return undefined;
        const text = raw.trim();
        return { type: 'paragraph', raw, text, tokens: this.lexer.inline(text) };
      },
    },
  });
}

const withQuotes = createReader({ quotes: true });
const withoutQuotes = createReader({ quotes: false });

/** Marked's type for tokens includes the tokens of extensions. We use no extensions. */
const known = (token: Token) => token as MarkedToken;

/** Other people write these texts, so only web addresses become links. */
const addressOf = (written: string) => readWebAddress(decodeEntities(written));

function toSpans(token: MarkedToken): Span[] {
  switch (token.type) {
    case 'br':
      return ['\n'];
    case 'escape':
      return [token.text];
    case 'em':
      return [{ kind: 'soft', spans: spansOf(token.tokens) }];
    case 'strong':
      return [{ kind: 'strong', spans: spansOf(token.tokens) }];
    case 'del':
      return [{ kind: 'struck', spans: spansOf(token.tokens) }];
    case 'link': {
      const address = addressOf(token.href);
      const spans = spansOf(token.tokens);
      return address ? [{ kind: 'link', address, spans }] : spans;
    }
    case 'image':
      return [decodeEntities(token.text)];
    default:
      return [decodeEntities(token.raw)];
  }
}

function spansOf(tokens: readonly Token[]): Span[] {
  const spans: Span[] = [];
  for (const span of tokens.flatMap((token) => toSpans(known(token)))) {
    const last = spans.at(-1);
    if (typeof span === 'string' && typeof last === 'string') spans[spans.length - 1] = last + span;
    else spans.push(span);
  }
  return spans;
}

/** Removes the spaces between a text and a picture. */
function trimmed(spans: Span[]): Span[] {
  const last = spans.length - 1;
  return spans
    .map((span, index) => (typeof span === 'string' && index === 0 ? span.trimStart() : span))
    .map((span, index) => (typeof span === 'string' && index === last ? span.trimEnd() : span))
    .filter((span) => span !== '');
}

/** A picture inside a paragraph splits it in two. */
function paragraphBlocks(tokens: readonly Token[]): Block[] {
  const blocks: Block[] = [];
  let words: Token[] = [];
  const endParagraph = () => {
    const spans = trimmed(spansOf(words));
    if (spans.length > 0) blocks.push({ kind: 'paragraph', spans });
    words = [];
  };
  for (const token of tokens.map(known)) {
    const address = token.type === 'image' ? addressOf(token.href) : undefined;
    if (token.type === 'image' && address) {
      endParagraph();
      blocks.push({ kind: 'picture', address, description: decodeEntities(token.text) });
    } else {
      words.push(token);
    }
  }
  endParagraph();
  return blocks;
}

function toBlocks(token: MarkedToken): Block[] {
  switch (token.type) {
    case 'space':
      return [];
    case 'hr':
      return [{ kind: 'rule' }];
    case 'blockquote':
      return [{ kind: 'quote', blocks: blocksOf(token.tokens) }];
    case 'table':
      return [
        {
          kind: 'table',
          rows: [token.header, ...token.rows].map((row) => row.map((cell) => spansOf(cell.tokens))),
        },
      ];
    case 'paragraph':
      return paragraphBlocks(token.tokens);
    default:
      return [{ kind: 'paragraph', spans: [token.raw] }];
  }
}

const blocksOf = (tokens: readonly Token[]) => tokens.flatMap((token) => toBlocks(known(token)));

/**
 * Reads a message. Of markdown, it supports emphasis, links, pictures, tables, rules, and quotes
 * unless these are switched off. Everything else is plain text, even HTML.
 */
export function readMarkdown(text: string, { quotes = true } = {}): Block[] {
  return blocksOf((quotes ? withQuotes : withoutQuotes).lexer(text));
}

/**
 * Reads a text that a person has typed. Only actions are marked: `*smiles*`. The rest stays as it
 * is.
 */
export const readTyped = (text: string): Block[] => [
  {
    kind: 'paragraph',
    spans: text
      .split(typedAction)
      .map((part, index): Span => (index % 2 === 1 ? { kind: 'soft', spans: [part] } : part))
      .filter((span) => span !== ''),
  },
];

/**
 * Splits a text at empty lines, so that only the last piece of a growing reply is read again. This
 * is safe, since no supported markdown continues after an empty line.
 */
export function splitBlocks(text: string): string[] {
  return text
    .replace(/\r\n?/g, '\n')
    .split(/\n(?:[ \t]*\n)+/)
    .filter((piece) => piece.trim());
}
