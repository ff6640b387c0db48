import { after } from './after';

/** Fails when there is no answer in time. The question goes on; its late answer reaches nobody. */
export function withinLimit<Answer>(question: Promise<Answer>, limit: number): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const callOff = after(limit, () => reject(new Error('No answer in time')));
    question.then(resolve, reject).finally(callOff);
  });
}
