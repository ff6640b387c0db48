import { SDK_STAND_IN_URL } from '../settings';

export type Choice = { label: string; detail?: string; value: string };
export type Question = { title: string; choices: Choice[]; answer: (value: string) => void };

type Account = { id: string; nickname: string; introduction?: string };

const fixedQuestions: Record<string, { title: string; choices: Choice[] }> = {
  purchase: {
    title: 'Pay for this order?',
    choices: [
      { label: 'Pay', value: 'pay' },
      { label: 'Cancel', value: 'cancel' },
    ],
  },
  authRealName: {
    title: 'How old are you?',
    choices: [
      { label: '18 or older', value: '30' },
      { label: 'Younger than 18', value: '15' },
      { label: 'Cancel', value: 'cancel' },
    ],
  },
  openSettings: {
    title: 'A phone would open its settings now',
    choices: [{ label: 'Close', value: 'close' }],
  },
};

async function accountQuestion() {
  const answer = await fetch(`${SDK_STAND_IN_URL}/accounts`);
  const accounts = (await answer.json()) as Account[];
  return {
    title: 'Choose an account',
    choices: [
      ...accounts.map(({ id, nickname, introduction }) => ({
        label: nickname,
        detail: introduction,
        value: id,
      })),
      { label: 'Cancel', value: 'cancel' },
    ],
  };
}

let questions: readonly Question[] = [];
const listeners = new Set<() => void>();

function setQuestions(next: readonly Question[]) {
  questions = next;
  listeners.forEach((listener) => listener());
}

/** Shows the SDK's dialog for an operation and waits for the person's choice. */
export async function askPerson(
  operation: string,
  argument?: Record<string, unknown>,
): Promise<string> {
  const { title, choices } =
    operation === 'login'
      ? await accountQuestion()
      : (fixedQuestions[operation] ?? {
          title: `${operation} ${JSON.stringify(argument ?? {})}`,
          choices: [{ label: 'Close', value: 'close' }],
        });
  return new Promise((resolve) => {
    const question: Question = {
      title,
      choices,
      answer(value) {
        setQuestions(questions.filter((other) => other !== question));
        resolve(value);
      },
    };
    setQuestions([...questions, question]);
  });
}

export const standInQuestions = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  current: () => questions[0],
};
