import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { dialogs } from '@/notices/dialogs';
import { photosToCome } from '@/platform/filePicker/making';
import { goesOnAs, isBegun } from '@/services/deed';
import type { AppAction } from '@/store/createReducer';
import { ownedBy } from '@/store/deeds';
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

const isSame = (a: object, b: object) => JSON.stringify(a) === JSON.stringify(b);

/**
 * What a user enters until the back end has taken it: nothing is lost when sending fails, and nothing is stored twice,
 * not even what was corrected since a sending that got no answer.
 */
export function useForm<V extends object>(initial: V | (() => V), { refuse, tell = warn, send }: Options<V>) {
  const [value, setValue] = useState(initial);
  const [tried, setTried] = useState(false);
  const [sending, setSending] = useState(false);
  const [pressed, setPressed] = useState<{ sendIt?: typeof send }>();
  const busy = useRef(false);
  const refusal = refuse?.(value);
  const fields = typeof refusal === 'object' ? refusal : {};

  /** Set where the form goes on with what another one couldn't send. */
  const [kept] = useState(() => (isBegun(value) ? value : undefined));
  const [start] = useState(value);
  /** Stands for what is entered, until it is stored. */
  const owner = useRef<object>(kept ?? {});
  useEffect(() => {
    // Emptied: what comes now is something else.
    if (!kept && value !== start && isBegun(owner.current) && isSame(value, start)) owner.current = {};
  }, [value, start, kept]);

  const submit = async (sendIt?: typeof send) => {
    if (busy.current) return;
    busy.current = true;
    const photos = photosToCome();
    if (photos) {
      setSending(true);
      await photos;
    }
    setPressed({ sendIt });
  };
  const store = useEffectEvent(async (sendIt = send) => {
    setTried(true);
    if (typeof refusal === 'string') return tell(refusal);
    if (Object.keys(fields).length) return;
    Keyboard.dismiss();
    const action = sendIt(value);
    if (!action) return;
    setSending(true);
    if (await perform(ownedBy(owner.current, action))) owner.current = {};
    else if (value !== start) goesOnAs(value, owner.current);
  });
  useEffect(() => {
    if (!pressed) return;
    void store(pressed.sendIt).finally(() => {
      busy.current = false;
      setSending(false);
    });
  }, [pressed]);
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
