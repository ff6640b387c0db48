/**
 * Asks for something that costs or gives jam. The answer may get lost on its way: a failure counts
 * only when the service does not have it either.
 */
export async function unlessDone(
  ask: () => Promise<unknown>,
  isDone: () => Promise<boolean>,
): Promise<void> {
  try {
    await ask();
  } catch (error) {
    if (!(await isDone().catch(() => false))) throw error;
  }
}
