import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

import { jsonStorage } from '@/platform/useStorage';

import { EditedFields } from './EditedFields';

export type KeptForm<Values> = {
  /** The name of this form on the phone. */
  as: string;
  /** The field that is not kept, since the phone may clear a picked picture away. */
  picture?: keyof Values;
};

type Kept<Values> = {
  /** The record as the form was opened with it. */
  opened: Partial<Values>;
  changes: Partial<Values>;
};

/**
 * Keeps what was changed in an open form, since the phone may end the app while the person is in
 * another one. Gives the function that forgets it, once it is saved or given up.
 */
export function useKeptForm<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  kept: KeptForm<Values> | undefined,
): () => void {
  const [opened] = useState<Values>(() => form.formState.defaultValues as Values);
  const isOver = useRef(false);
  const key = kept && `openForm-${kept.as}`;

  function changes(): Partial<Values> {
    const changed = new EditedFields<Values>(opened).of(form.getValues());
    if (kept?.picture) delete changed[kept.picture];
    return changed;
  }

  const goOn = useEffectEvent((found: Kept<Values> | null | undefined) => {
    if (!found) return;
    // What was changed on another phone meanwhile would be undone unseen.
    const changedElsewhere = new EditedFields(found.opened).of(opened);
    const newer = { ...changedElsewhere, ...changes() };
    for (const [name, value] of Object.entries(found.changes)) {
      if (!(name in newer)) form.setValue(name as Path<Values>, value, { shouldDirty: true });
    }
  });
  const keep = useEffectEvent(() => {
    const value: Kept<Values> = { opened, changes: changes() };
    if (key && !isOver.current) void jsonStorage.setData({ key, value });
  });

  const { subscribe } = form;
  useEffect(() => {
    if (!key) return;
    void jsonStorage.getData<Kept<Values>>(key).then((found) => goOn(found));
    return subscribe({ formState: { values: true }, callback: () => keep() });
  }, [key, subscribe]);

  return () => {
    isOver.current = true;
    if (key) void jsonStorage.removeData(key);
  };
}
