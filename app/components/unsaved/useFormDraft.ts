import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useState } from 'react';

import { recordOf } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { screenName } from '@/notices/senders';
import { NOT_RESTORED, tellOfGonePhotos } from '@/store/persistAcrossRestarts';
import { userNow } from '@/store/userNow';
import type { RecordId } from '@/utils/recordId';
import { toComparable } from '@/utils/toComparable';

import { LayerContext } from '../layers/openLayers';
import type { Draft } from './drafts';
import {
  claimDraft,
  closeSlot,
  type DraftContent,
  type DraftSlot,
  findDraft,
  isLeftOut,
  noteChange,
  openSlot,
  settleSlot,
} from './draftSlots';
import { UnsavedTrackerContext } from './unsavedTracker';

/**
 * Finds the draft of a form. Drafts belong to a record: if a form closes before its input is saved, because the
 * sign-in has ended, the phone has killed the app, or sending failed after the user had left, the same user
 * gets the input back when they open that record again. `useKeepDraft` keeps it.
 *
 * A form that opens later than its screen, or in a sheet, has to say which record it is `about`; null keeps no
 * draft, for example of a password. With `sharedBy: 'screens'` the draft is found on every screen that shows
 * the record.
 */
export function useFormDraft<D extends Draft>(form: string, about?: RecordId, sharedBy?: 'screens') {
  const holder = use(UnsavedTrackerContext);
  const layer = use(LayerContext);
  const shown = use(NavigationRouteContext);
  const { key: route, name, params } = shown ?? {};
  const [isLate] = useState(
    () => layer !== undefined || (holder !== undefined && holder.stage !== 'opening'),
  );
  useEffect(() => {
    if (__DEV__ && isLate && about === undefined)
      console.error(`A form on ${name} must say what it is about: what is typed there belongs to one record`);
  }, [isLate, about, name]);

  // No draft is kept if it isn't wanted, or if nobody knows which record it belongs to.
  const isLost = about === null || (isLate && about === undefined);
  const user = name && !isLost ? userNow() : undefined;
  const key = user && toComparable([user, sharedBy ?? name, about ?? recordOf(name!, params), form]);
  const [place] = useState((): DraftSlot => ({ stage: 'open', held: () => ({ entered: undefined }) }));
  useLayoutEffect(() => {
    Object.assign(place, { user, key, route, layer, title: () => (shown ? screenName(shown) : '') });
  }, [place, user, key, route, layer, shown]);

  const [first] = useState(() => ({
    key,
    found: key ? (findDraft(key, route, layer) as D | undefined) : undefined,
  }));
  useEffect(() => {
    const { key: at, found } = first;
    if (!at) return;
    const tell = (text1: string) => AppGlobals.showToast({ type: 'info', text1 });
    if (isLeftOut(at)) tell(NOT_RESTORED);
    if (!found) return;
    // An unconfirmed draft has a banner of its own.
    if (!tellOfGonePhotos(found) && !found.unconfirmed)
      tell('Đã mở lại nội dung bạn nhập lần trước (chưa lưu)');
    claimDraft(at);
    place.isRestored = true;
  }, [first, place]);
  useEffect(() => {
    openSlot(place);
    return () => closeSlot(place);
  }, [place]);
  return { found: first.found, place };
}

/**
 * Registers what has to be kept of a form. Returns a function to call when sending has ended, with the input
 * that is still unsaved: it is kept even if the form was closed meanwhile.
 */
export function useKeepDraft<D extends Draft>(place: DraftSlot, held: () => DraftContent<D>) {
  useLayoutEffect(() => {
    place.held = held;
    noteChange();
  });
  return (left: D | undefined | ((entered?: D) => D | undefined)) => {
    const { entered, stays } = place.held() as DraftContent<D>;
    const next = { entered: typeof left === 'function' ? left(entered) : left, stays };
    place.held = () => next;
    settleSlot(place);
  };
}
