export type NoticeLine =
  | { kind: 'heading'; level: 1 | 2 | 3; text: string }
  | { kind: 'bullet'; text: string }
  | { kind: 'paragraph'; text: string }
  | { kind: 'gap' };

function readLine(line: string): NoticeLine {
  const [, marks, heading] = line.match(/^(#+)\s*(.*)$/s) ?? [];
  if (marks) {
    return { kind: 'heading', level: Math.min(marks.length, 3) as 1 | 2 | 3, text: heading ?? '' };
  }
  if (line.startsWith('- ')) return { kind: 'bullet', text: line.replace(/^-\s+/, '') };
  return line.trim() ? { kind: 'paragraph', text: line } : { kind: 'gap' };
}

/**
 * A notice as its authors write it: each line is a heading, an item of a list or a paragraph, and
 * nothing inside of it has a meaning.
 */
export const renderMarkdownContent = (content: string): NoticeLine[] =>
  content.split('\n').map(readLine);
