import {
  type ChatbotEpisodeScript,
  type EpisodeScriptEffect,
  type EpisodeScriptEffectType,
  EpisodeScriptType,
} from '@/api/novels/records';

/** What an episode shows and plays where its reader stands. */
export type EpisodePage = {
  /** The place of the script, counted from 1. A jump may lead beyond the first or last script. */
  position: number;
  isLast: boolean;
  script?: ChatbotEpisodeScript;
  lines: readonly string[];
  /** Addresses. The empty text stands for none. */
  background: string;
  motion: string;
  music: string;
  /** Played once. `step` tells two times of the same sound apart. */
  sound?: { url: string; step: number };
  /** How many scripts were shown. */
  step: number;
  /** The script that wrote the newest line. */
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

/** Offers the chat with the main character, over what is already shown. */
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
 * Reads an episode along the positions that its reader went to: the first one, the next after each
 * tap, and the target of each chosen option. A script that leads on by itself is shown, and left at
 * once. Scripts that would lead in a circle end where the circle closes.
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
