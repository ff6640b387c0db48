import { useTellFailure } from '@/ui/toasts/useTellFailure';
import { useToast } from '@/ui/toasts/useToast';

import { askOrNull } from './asyncModals';

type Rewording<Answer> = {
  /** Shows a dialog. `draft` is the answer that could not be saved, for the dialog to begin with. */
  ask: (draft?: Answer) => Promise<Answer>;
  save: (answer: Answer) => Promise<unknown>;
  /** Shown once it is saved. */
  success?: string;
};

/**
 * Changes a text in a dialog. If it could not be saved, the person is told and the dialog opens again
 * with it, until they cancel. Answers whether it was saved.
 */
export function useReword() {
  const toast = useToast();
  const tellFailure = useTellFailure();
  return async function reword<Answer>({
    ask,
    save,
    success,
  }: Rewording<Answer>): Promise<boolean> {
    let answer = await askOrNull(ask());
    while (answer !== null) {
      try {
        await save(answer);
        if (success) toast.show({ message: success });
        return true;
      } catch (error) {
        tellFailure(error);
        answer = await askOrNull(ask(answer));
      }
    }
    return false;
  };
}
