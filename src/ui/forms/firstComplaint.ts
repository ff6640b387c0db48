/** An error has a type; what has none holds the errors of the fields within. */
function messageOf(error: unknown): string | undefined {
  if (typeof error !== 'object' || error === null) return undefined;
  if ('type' in error && typeof error.type === 'string') {
    return 'message' in error && typeof error.message === 'string' ? error.message : '';
  }
  return Object.values(error)
    .map(messageOf)
    .find((message) => message !== undefined);
}

/**
 * What is said of a form that cannot be sent: about the first field at fault, in the order of
 * `names`. Empty when the broken rule has no words, undefined when all is well.
 */
export const firstComplaint = (
  errors: Readonly<Record<string, unknown>>,
  names: readonly string[],
): string | undefined =>
  names.map((name) => messageOf(errors[name])).find((message) => message !== undefined);
