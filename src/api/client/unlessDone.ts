/**
 * Asks for a change. Its answer may get lost on its way, although the change was made: a failure counts
 * only when `findDone` does not find what was made, or that it was made. Where it could take somebody
 * else's change for this one, it leaves refusals as they are.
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
