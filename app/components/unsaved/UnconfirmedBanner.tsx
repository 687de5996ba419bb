import { use, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { UNCONFIRMED } from '@/store/outcomes';

import { confirmDiscard } from './confirmDiscard';
import { type UnconfirmedSave, UnsavedTracker, UnsavedTrackerContext } from './unsavedTracker';
import { WarningBanner } from './WarningBanner';

/**
 * Shows the banner that says that the input may be saved already. Its button calls `beginAnew`, which discards
 * the input; without `beginAnew` there is no button.
 */
export function useMarkUnconfirmed(isIt: boolean, beginAnew?: () => void) {
  const holder = use(UnsavedTrackerContext);
  const begin = useEffectEvent(() => beginAnew?.());
  const canBegin = beginAnew !== undefined;
  useEffect(
    () => (isIt ? holder?.doubt({ startOver: canBegin ? () => begin() : undefined }) : undefined),
    [isIt, canBegin, holder],
  );
}

const none = new UnsavedTracker();

/** Banner above the content of a screen or sheet. Pass `form` to a sheet if its `useForm` is outside the sheet. */
export function UnconfirmedBanner({ form }: { form?: { unconfirmed?: UnconfirmedSave } }) {
  const holder = use(UnsavedTrackerContext) ?? none;
  const held = useSyncExternalStore(holder.subscribe, holder.doubted);
  const doubt = form?.unconfirmed ?? held;
  if (!doubt) return null;
  const { startOver } = doubt;
  return (
    <WarningBanner
      text={UNCONFIRMED}
      button="Nhập mới"
      onPress={startOver && (() => confirmDiscard(true, startOver, true))}
    />
  );
}
