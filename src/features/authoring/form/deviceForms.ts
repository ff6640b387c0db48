import { keptPictures } from '@/platform/keptPictures';
import { jsonStorage } from '@/platform/useStorage';

import { type FormDevice, StoredForm } from './StoredForm';

const device: FormDevice = {
  read: jsonStorage.getData,
  write: jsonStorage.multiSet,
  remove: jsonStorage.multiRemove,
  pictures: keptPictures,
};

/**
 * What a person saved of a new character, to go on another day. One object for all, since a form that
 * was opened from it shows the draft's own copies of the pictures: another one would take them for
 * new, and delete them as outdated.
 */
export const draft = new StoredForm(device, 'tempFormData');

/** The copy of an open form. It is its person's own: the half-made character in it is theirs. */
export const openFormCopy = (uid: string, chatbotId = 'new') =>
  new StoredForm(device, `chatbotForm-${uid}-${chatbotId}`);
