import { askOrNull } from './asyncModals';
import { SystemModal, type SystemModalParams } from './SystemModal';
import { useAsyncModal } from './useAsyncModal';

type Question = Omit<SystemModalParams, 'handleAction'>;

/** `if (await confirm({ title, confirmTitle })) …` */
export function useConfirm() {
  const { show } = useAsyncModal(SystemModal);
  return async (question: Question): Promise<boolean> => {
    let isConfirmed = false;
    const handleAction = () => {
      isConfirmed = true;
    };
    await askOrNull(show({ ...question, handleAction }));
    return isConfirmed;
  };
}
