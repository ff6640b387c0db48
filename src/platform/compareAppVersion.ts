/**
 * 1 when the first version is newer, -1 when the second is, else 0. A missing number decides
 * nothing: 1.2 counts as 1.2.1.
 */
export function compareAppVersion(one: string, other: string): -1 | 0 | 1 {
  const [ones, others] = [one, other].map((version) => version.split('.').map(Number));
  for (const position of [0, 1, 2]) {
    const [mine = NaN, theirs = NaN] = [ones?.[position], others?.[position]];
    if (mine > theirs) return 1;
    if (mine < theirs) return -1;
  }
  return 0;
}
