import { useContext } from 'react';

import { after } from '@/platform/after';

import { PressFailureContext } from './PressFailureContext';

/** After this time, in milliseconds, the publisher's page is open and gets a second tap itself. */
const OPENING_TIME = 1_000;

/**
 * For a press that opens something that may never report its end. The button soon accepts the next
 * press. If something fails, the person is told, even if it is late.
 */
export function useWithoutWaiting() {
  const tellFailure = useContext(PressFailureContext);
  return (open: () => Promise<unknown>): Promise<void> =>
    new Promise((resolve) => {
      after(OPENING_TIME, resolve);
      open().catch(tellFailure).finally(resolve);
    });
}
