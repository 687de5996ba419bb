import { useForm } from '@/components/hooks/useForm';
import type { AppAction } from '@/store/createReducer';

const nothing: { note?: string } = { note: undefined };

/** A mechanic's note, which goes out with the next step of his work: until that is stored it stays as typed. */
export function useNote(stored: string) {
  const form = useForm(nothing, {
    matters: ({ note }) => note !== undefined && note !== stored,
    send: () => undefined,
  });
  return {
    form,
    note: form.value.note ?? stored,
    type: (note: string) => form.change({ note }),
    send: (stepWith: (note: string, onTaken: () => void) => AppAction | undefined) =>
      form.submit(({ note }) => {
        const step = stepWith(note ?? stored, () => form.load(nothing));
        // The note goes along with several steps: each is a thing of its own.
        return step && step;
      }),
  };
}
