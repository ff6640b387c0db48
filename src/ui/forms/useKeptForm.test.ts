import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { useKeptForm } from './useKeptForm';

async function open(defaultValues: { name: string; job: string }) {
  const { result } = renderHook(() => {
    const form = useForm({ defaultValues });
    return { form, forget: useKeptForm(form, { as: 'persona' }) };
  });
  await act(async () => {});
  return result.current;
}

test('changes are there again, but for a field that was changed on another phone', async () => {
  const { form } = await open({ name: 'Mina', job: 'cook' });
  await act(async () => {
    form.setValue('name', 'Minna');
    form.setValue('job', 'baker');
  });
  const later = await open({ name: 'Mina', job: 'teacher' });
  expect(later.form.getValues()).toEqual({ name: 'Minna', job: 'teacher' });
  later.forget();
  const last = await open({ name: 'Mina', job: 'cook' });
  expect(last.form.getValues()).toEqual({ name: 'Mina', job: 'cook' });
});
