export type Choice = { label: string; detail?: string; value: string };

/** What a dialog says, in the words of the service. */
export type Question = {
  title: string;
  detail?: string;
  /** May be long: the choices stay in sight below it. */
  list?: Choice[];
  choices: Choice[];
};
type OpenQuestion = Question & { answer: (value: string) => void };

let questions: readonly OpenQuestion[] = [];
const listeners = new Set<() => void>();

function setQuestions(next: readonly OpenQuestion[]) {
  questions = next;
  listeners.forEach((listener) => listener());
}

/** Shows a dialog of the SDK and waits for the person's choice. */
export function askPerson(question: Question): Promise<string> {
  return new Promise((resolve) => {
    const open: OpenQuestion = {
      ...question,
      answer(value) {
        setQuestions(questions.filter((other) => other !== open));
        resolve(value);
      },
    };
    setQuestions([...questions, open]);
  });
}

export const standInQuestions = {
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  current: () => questions[0],
};
