/**
 * Asks for something that costs or gives jam. The answer may get lost on its way: a failure counts
 * only when the service does not have it either. `isDone` looks for that very thing; where it can
 * only see that a record has changed, it leaves refusals as they are.
 */
export async function unlessDone(
  ask: () => Promise<unknown>,
  isDone: (error: unknown) => Promise<boolean>,
): Promise<void> {
  try {
    await ask();
  } catch (error) {
    if (!(await isDone(error).catch(() => false))) throw error;
  }
}
