import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { perform } from '@/store/hooks';

export type Refusals = Partial<Record<string, string>>;

interface Options<V> {
  /** Why it isn't sent: a text for each field, drawn by its `FormItem`, or one text for all, which `tell` says. */
  refuse?: (value: V) => Refusals | string | undefined;
  tell?: (refusal: string) => void;
  /** The action that stores it. What follows a success, such as closing the form, stands in its callback. */
  send: (value: V) => AppAction | undefined | void;
}

const warn = (refusal: string) => void dialogs.tell('', refusal, 'warning');

/** What a user enters until the back end has taken it: nothing is lost when sending fails, and nothing sent twice. */
export function useForm<V extends object>(initial: V | (() => V), { refuse, tell = warn, send }: Options<V>) {
  const [value, setValue] = useState(initial);
  const [tried, setTried] = useState(false);
  const [sending, setSending] = useState(false);
  const busy = useRef(false);
  const refusal = refuse?.(value);
  const fields = typeof refusal === 'object' ? refusal : {};

  const submit = async (sendIt = send) => {
    if (busy.current) return;
    setTried(true);
    if (typeof refusal === 'string') return tell(refusal);
    if (Object.keys(fields).length) return;
    Keyboard.dismiss();
    const action = sendIt(value);
    if (!action) return;
    busy.current = true;
    setSending(true);
    await perform(action);
    busy.current = false;
    setSending(false);
  };
  return {
    value,
    change: (changed: Partial<V> | ((held: V) => Partial<V>)) =>
      setValue(held => ({ ...held, ...(typeof changed === 'function' ? changed(held) : changed) })),
    /** By field; none before the first try to send. */
    refusals: tried ? fields : {},
    sending,
    /** A form with several buttons says here what this one sends. */
    submit: (sendIt?: Options<V>['send']) => void submit(sendIt),
  };
}
