import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { UNCLEAR } from '@/store/ends';

import { askToDrop } from './leaving';
import { SignLine } from './SignLine';
import { type Doubt, Holder, HolderContext } from './unsaved';

/** Says beside what was entered that it may be stored, and how it is dropped to begin anew. */
export function useMayBeStored(isIt: boolean, beginAnew?: () => void) {
  const holder = use(HolderContext);
  const begin = useEffectEvent(() => beginAnew?.());
  const canBegin = beginAnew !== undefined;
  useEffect(
    () => (isIt ? holder?.doubt({ beginAnew: canBegin ? () => begin() : undefined }) : undefined),
    [isIt, canBegin, holder],
  );
}

const none = new Holder();

/** Stands above the content of a screen or sheet; `form` is one whose `useForm` stands outside of the sheet. */
export function MayBeStored({ form }: { form?: { doubt?: Doubt } }) {
  const holder = use(HolderContext) ?? none;
  const held = useSyncExternalStore(holder.subscribe, holder.doubted);
  const doubt = form?.doubt ?? held;
  if (!doubt) return null;
  const { beginAnew } = doubt;
  return (
    <SignLine
      text={UNCLEAR}
      button="Nhập mới"
      onPress={beginAnew && (() => askToDrop(true, beginAnew, true))}
    />
  );
}
