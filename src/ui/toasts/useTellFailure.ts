import { isCancelled } from '@/platform/publisher-sdk/TesselSDKError';
import { ModalDismissed } from '@/ui/dialogs/asyncModals';

import { wasTold } from './toldErrors';
import { useToast } from './useToast';

/** The person has closed a question: one of ours, or the publisher's. */
const isClosed = (error: unknown) => error instanceof ModalDismissed || isCancelled(error);

/** Tells a failure unless the person knows: they have read of it, or closed a question themselves. */
export function useTellFailure() {
  const { showError } = useToast();
  return (error: unknown) => {
    if (isClosed(error) || wasTold(error)) return;
    console.error('A press failed', error);
    showError(error);
  };
}
