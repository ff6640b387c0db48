/**
 * An asterisk at one end of an action. Other asterisks stay as typed: several in a row, one between
 * Latin letters or digits (3*4), and the cheeks of a face, which touch its brackets: (*^^*).
 */
const end = String.raw`(?<![*＊(（])(?:\B[*＊]|[*＊]\B)(?![*＊)）])`;

/** What an action may begin with. Faces, and what follows a censored word (傻*，), begin otherwise. */
const start = String.raw`[\p{L}\p{N}\p{Ps}\p{Pi}\p{Emoji_Presentation}"'…—~]|\.\.`;

/**
 * One syllable such as 笑 is enough, but neither the unit of a number (3米*4米*5米) nor the mouth of a
 * face (*^o^*) is a word.
 */
const word = String.raw`\p{L}[\p{L}\p{M}]|(?<!\d)[\p{Script=Han}가-힣…]|\.{3}`;

/** The mark of the text field may hold anything but a calculation: `*(?)*`, but not 2*(3+4)*5. */
const inBrackets = String.raw`[(（][^*＊()（）\d]+[)）][*＊]`;

/**
 * An action between the spoken words of a person, such as *smiles*. The group is its text without
 * the asterisks.
 */
export const typedAction = new RegExp(
  String.raw`${end}(?=${start})(?=${inBrackets}|[^*＊]*(?:${word}))([^*＊]+)(?<!\s)${end}`,
  'gu',
);
