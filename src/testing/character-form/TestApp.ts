import type { Chatbot } from '@/api/chatbots/contract';
import {
  CHATBOT_FORM_TEMP_SAVE_DEFAULTS,
  type OpenForm,
} from '@/features/authoring/form/chatbotFormValues';
import { FormCopy } from '@/features/authoring/form/FormCopy';
import { createFromForm, removeHalfMade } from '@/features/authoring/form/saveChatbot';
import { StoredForm } from '@/features/authoring/form/StoredForm';

import type { TestWorld } from './TestWorld';

/** One run of the app with the form of a new character open. */
export class TestApp {
  isAlive = true;
  end = () => {};
  form: OpenForm = { ...CHATBOT_FORM_TEMP_SAVE_DEFAULTS, picked: {}, creation: {} };
  private readonly stored: StoredForm;
  private readonly copy: FormCopy;

  constructor(private readonly world: TestWorld) {
    this.stored = new StoredForm(world.device(this), 'form');
    this.copy = new FormCopy(this.stored, () => this.form);
  }

  /** False when nothing was kept. */
  async open(): Promise<boolean> {
    const kept = await this.stored.read();
    Object.assign(this.form, kept);
    return kept !== null;
  }

  change = async (changes: Partial<OpenForm>) => {
    this.form = { ...this.form, ...changes };
    await this.copy.keep();
  };

  /** Resolves with how the press ended. */
  press(): Promise<'saved' | 'failed' | 'killed'> {
    const killed = new Promise<'killed'>((resolve) => {
      this.end = () => {
        this.isAlive = false;
        resolve('killed');
      };
    });
    const saving = createFromForm({
      ...this.world.service(this),
      form: () => this.form,
      change: this.change,
      onCreated: () => {},
    }).then(
      async () => {
        await this.copy.remove();
        return 'saved' as const;
      },
      () => 'failed' as const,
    );
    return Promise.race([saving, killed]);
  }

  /** Behind the screens, once the character is saved or the form given up. */
  clearUp(isKept: (chatbot: Chatbot) => boolean) {
    return removeHalfMade(this.world.service(this), this.form.creation, isKept);
  }
}
