import { act } from 'react-test-renderer';

import type { useForm } from '@/components/hooks/useForm';
import { requestsOf } from '@/store/requests';

import { visitsEveryScreen } from '../everyScreen';
import { signedInApp } from '../signedInApp';

type Form = ReturnType<typeof useForm<Record<string, unknown>>>;

/** Forms of the open screen whose input has to be kept. */
const mockForms = new Map<string, Form>();
jest.mock('@/components/hooks/useForm', () => {
  const actual = jest.requireActual('@/components/hooks/useForm');
  const { useEffect } = jest.requireActual('react');
  return {
    ...actual,
    useForm: (initial: object, options: Parameters<typeof useForm>[1]) => {
      // Lets the form be sent whatever has been entered.
      const unchecked: typeof options = { ...options, validate: undefined };
      const form: Form = actual.useForm(initial, unchecked);
      const name = String(Object.keys(form.value));
      const isKept = options.about !== null && (options.matters?.({ ...form.value, ...typed(form) }) ?? true);
      useEffect(() => {
        if (isKept) mockForms.set(name, form);
        return () => void mockForms.delete(name);
      });
      return form;
    },
  };
});

const TYPED = 'Đã gõ trước khi rời màn hình';
const textOf = ({ value }: Form) => Object.keys(value).find(field => typeof value[field] === 'string');
const typed = (form: Form) => ({ [textOf(form) ?? '']: TYPED });

let fail = () => {};
const send = requestsOf('test/').creates(
  'FAILS',
  () => new Promise<never>((_, reject) => (fail = () => reject(new Error('Máy chủ bận')))),
);

const { open } = signedInApp();

// The user leaves a screen while its form is being sent, and no response arrives. When the screen is opened
// again, the input has to be there, marked as unconfirmed.
visitsEveryScreen(async (route, params) => {
  await open(route, params);
  const sent = [...mockForms].filter(([, form]) => textOf(form));
  const lost: string[] = [];
  for (const [name] of sent) {
    const form = mockForms.get(name);
    if (!form) continue;
    await act(async () => form.change(typed(form)));
    await act(async () => mockForms.get(name)!.submit(() => send()));
    await open('Home');
    await act(async () => fail());
    await open(route, params);
    const again = mockForms.get(name);
    if (!again?.unconfirmed || again.value[textOf(again) ?? ''] !== TYPED)
      lost.push(`lost what was typed into ${name}`);
    else await act(async () => again.reset());
  }
  return lost;
});
