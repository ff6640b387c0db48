import { type Block, readMarkdown, readTyped, wordsOf } from './readMarkdown';
import { tidyReply } from './tidyReply';

function linesOf(block: Block): string[] {
  switch (block.kind) {
    case 'paragraph':
      return [wordsOf(block.spans)];
    case 'picture':
      return [block.description];
    case 'quote':
      return block.blocks.flatMap(linesOf);
    case 'table':
      return block.rows.flat().map(wordsOf);
    case 'rule':
      return [];
  }
}

/** The text of a message without its marks, for screen readers. */
export const plainText = (written: string, { isTyped = false } = {}): string =>
  (isTyped ? readTyped(written) : readMarkdown(tidyReply(written)))
    .flatMap(linesOf)
    .filter(Boolean)
    .join('\n');
