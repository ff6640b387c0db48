// Adds texts to the tables of all languages: node scripts/addText.mjs texts.json
// with {"ui.example": {"ko": "…", "ja": "…", … all languages}}.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';

const folder = new URL('../src/i18n/tables/', import.meta.url);
const languages = 'ko ja en zh_Hant_TW zh_CN th es id pt vi fr de it tr'.split(' ');

// Without the particles that only Korean grammar needs.
const placeholders = (text) =>
  [...new Set(text.match(/\{(?!post[pP]osition\})\w+\}/g))].sort().join(' ');

function findFaults(key, texts, korean) {
  if (key in korean) return [`${key}: exists already`];
  return languages.flatMap((language) => {
    const text = texts[language];
    if (typeof text !== 'string' || !text.trim()) return [`${key}: no text in ${language}`];
    if (placeholders(text) !== placeholders(texts.ko ?? '')) {
      return [`${key}: other placeholders in ${language} than in ko`];
    }
    return [];
  });
}

function read(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
}

const [, , input] = process.argv;
if (!input) {
  console.error('usage: node scripts/addText.mjs texts.json');
  process.exit(1);
}
const added = JSON.parse(readFileSync(input, 'utf8'));
const korean = read(new URL('ko.json', folder));
const faults = Object.entries(added).flatMap(([key, texts]) => findFaults(key, texts, korean));
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}

for (const language of languages) {
  const table = new URL(`${language}.json`, folder);
  // A language that is still being written gets its texts from here when it is ready.
  const file = existsSync(table) ? table : new URL(`later/${language}.json`, folder);
  const texts = read(file);
  for (const [key, byLanguage] of Object.entries(added)) {
    texts[key] = byLanguage[language].replaceAll('\n', '\\n');
  }
  const sorted = Object.fromEntries(Object.entries(texts).sort(([a], [b]) => (a < b ? -1 : 1)));
  mkdirSync(new URL('.', file), { recursive: true });
  writeFileSync(file, `${JSON.stringify(sorted, null, 2)}\n`);
}
console.info(`Added ${Object.keys(added).length} texts in ${languages.length} languages.`);
