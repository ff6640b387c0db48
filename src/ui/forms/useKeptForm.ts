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

/**
 * Keeps what was changed in an open form, since the phone may end the app while the person is in
 * another one. Gives the function that forgets it, once it is saved or given up.
 */
export function useKeptForm<Values extends FieldValues>(
  form: UseFormReturn<Values>,
  kept: KeptForm<Values> | undefined,
): () => void {
  const [edited] = useState(() => new EditedFields(form.formState.defaultValues as Values));
  const isOver = useRef(false);
  const key = kept && `openForm-${kept.as}`;

  function changes(): Partial<Values> {
    const { [kept?.picture ?? '']: _picture, ...others } = edited.of(form.getValues());
    return others as Partial<Values>;
  }

  const goOn = useEffectEvent((found: object | null | undefined) => {
    const typed = changes();
    for (const [name, value] of Object.entries(found ?? {})) {
      if (!(name in typed)) form.setValue(name as Path<Values>, value, { shouldDirty: true });
    }
  });
  const keep = useEffectEvent(() => {
    if (key && !isOver.current) void jsonStorage.setData({ key, value: changes() });
  });

  const { subscribe } = form;
  useEffect(() => {
    if (!key) return;
    void jsonStorage.getData<object>(key).then((found) => goOn(found));
    return subscribe({ formState: { values: true }, callback: () => keep() });
  }, [key, subscribe]);

  return () => {
    isOver.current = true;
    if (key) void jsonStorage.removeData(key);
  };
}
