import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { UNCLEAR } from '@/store/ends';

import { askToDrop } from './leaving';
import { SignLine } from './SignLine';
import { Holder, HolderContext } from './unsaved';

/** Says beside what was entered that it may be stored, and how it is dropped to begin anew. */
export function useMayBeStored(isIt: boolean, beginAnew: () => void) {
  const holder = use(HolderContext);
  const begin = useEffectEvent(beginAnew);
  useEffect(() => (isIt ? holder?.doubt(() => begin()) : undefined), [isIt, holder]);
}

const none = new Holder();

/** Stands above the content of a screen or sheet; `form` is one whose `useForm` stands outside of the sheet. */
export function MayBeStored({ form }: { form?: { beginAnew?: () => void } }) {
  const holder = use(HolderContext) ?? none;
  const held = useSyncExternalStore(holder.subscribe, holder.beginAnew);
  const beginAnew = form?.beginAnew ?? held;
  return (
    beginAnew && (
      <SignLine text={UNCLEAR} button="Nhập mới" onPress={() => askToDrop(true, beginAnew, true)} />
    )
  );
}
