import {
  type ChatbotEpisodeScript,
  type EpisodeScriptEffect,
  type EpisodeScriptEffectType,
  EpisodeScriptType,
} from '@/api/novels/records';

/** What the reader sees and hears at their current position in an episode. */
export type EpisodePage = {
  /** The number of the script, counted from 1. A jump may lead outside of the episode. */
  position: number;
  isLast: boolean;
  script?: ChatbotEpisodeScript;
  lines: readonly string[];
  /** Addresses. An empty text means none. */
  background: string;
  motion: string;
  music: string;
  /** Played once. `step` changes if the same sound comes a second time. */
  sound?: { url: string; step: number };
  /** How many scripts were shown so far. */
  step: number;
  /** The script with the newest line. */
  writer?: ChatbotEpisodeScript;
};

const start: EpisodePage = {
  position: 0,
  isLast: false,
  lines: [],
  background: '',
  motion: '',
  music: '',
  step: 0,
};

export const effectOf = <Type extends EpisodeScriptEffectType>(
  script: ChatbotEpisodeScript | undefined,
  type: Type,
) =>
  script?.effects?.find(
    (effect): effect is Extract<EpisodeScriptEffect, { type: Type }> => effect?.type === type,
  );

/** True if the script offers the chat with the main character, on top of the current page. */
export const offersChat = (script: ChatbotEpisodeScript | undefined) =>
  script?.scriptType === EpisodeScriptType.connectPopup;

function isNewPage(script: ChatbotEpisodeScript, writer: ChatbotEpisodeScript) {
  const turnsPage = Boolean(script.pageId) && script.pageId !== writer.pageId;
  return turnsPage || (script.scriptNumber ?? null) === (writer.scriptNumber ?? null);
}

function show(page: EpisodePage, script: ChatbotEpisodeScript): EpisodePage {
  if (script === page.script) return page;
  const step = page.step + 1;
  const motion = effectOf(script, 'motion')?.file?.src ?? '';
  if (offersChat(script)) return { ...page, step, script, motion };

  const soundUrl = effectOf(script, 'sound')?.file?.src;
  const linesAbove = page.writer && !isNewPage(script, page.writer) ? page.lines : [];
  return {
    ...page,
    step,
    script,
    writer: script,
    motion,
    lines: script.content ? [...linesAbove, script.content] : linesAbove,
    background: script.backgroundImage?.src || page.background,
    music: script.BGM?.src || page.music,
    sound: soundUrl ? { url: soundUrl, step } : page.sound,
  };
}

/**
 * Reads an episode along the positions of its reader: the first one, the next one after each tap,
 * and the target of each chosen option. Some scripts lead on by themselves; these are shown, and
 * the next one follows at once. If scripts lead to each other in a circle, this stops where the
 * circle would begin again.
 */
export function readEpisode(
  scripts: readonly ChatbotEpisodeScript[],
  visited: readonly number[],
): EpisodePage {
  const last = scripts.length - 1;
  let page = start;
  for (const position of visited) {
    const shown = new Set<ChatbotEpisodeScript>();
    let next: number | undefined = position;
    while (next !== undefined) {
      const index = Math.max(0, Math.min(next - 1, last));
      const script = scripts[index];
      if (!script || shown.has(script)) break;
      shown.add(script);
      page = { ...show(page, script), position: next, isLast: index === last };
      next = effectOf(script, 'return')?.returnTo;
    }
  }
  return page;
}
