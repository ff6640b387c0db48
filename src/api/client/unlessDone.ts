/**
 * Asks for a change. Its answer may get lost although the change was made, so after a failure
 * `findDone` looks for it: it gives what was made, or true, and the failure counts only if it finds
 * nothing. After a refusal it should not look where it could take another phone's change for this one.
 */
export async function unlessDone<Answer>(
  ask: () => Promise<Answer>,
  findDone: (error: unknown) => Promise<Answer | false | undefined>,
): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    const done = await findDone(error).catch(() => false as const);
    if (!done) throw error;
    return done;
  }
}
