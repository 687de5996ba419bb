import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { getCurrentRoute, recordOf } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';
import { watchFields } from '@/store/keptFields';
import { userNow } from '@/store/userNow';
import { type Entry, keepWhileAway, tellOfGonePhotos } from '@/store/whileAway';
import type { RecordId } from '@/utils/recordId';
import { wordsOf } from '@/utils/words';

import { LayerContext } from '../layers/openLayers';
import type { Tried } from './tried';
import { HolderContext } from './unsaved';

/** Entries of forms that were closed before they were stored, by an object of each. Their keys name screen, record and form. */
const kept = new Map<object, Entry>();
const keptAt = (key: string) => [...kept].filter(([, [at]]) => at === key);

/** Forms whose entries stand in another one by now. */
const taken = new WeakSet<object>();

const mayBeAdded = (entered: { tried?: Tried<unknown> }) => entered.tried?.change === 'adds';

/** Of new records that may be stored each stays; of the rest only what was entered last. */
function keepEntry(form: object, [key, entered]: Entry) {
  if (!mayBeAdded(entered))
    for (const [other, [, before]] of keptAt(key)) if (!mayBeAdded(before)) kept.delete(other);
  kept.set(form, [key, entered]);
}

interface Open {
  /** What isn't stored of it, if there is anything. */
  entry?: Entry;
  stays: boolean;
}
/** The open forms, by an object of each. */
const open = new Map<object, Open>();

/** What was left there, be it that the sheet it stood in is still on its way out. */
const leftAt = (key: string) =>
  keptAt(key).at(-1)?.[1][1] ??
  [...open.values()].find(({ entry, stays }) => stays && entry?.[0] === key)?.entry?.[1];

/** Whether something waits for its form to be opened again, which a sign-out would drop. */
export const anyKept = () => kept.size > 0 || [...open.values()].some(({ entry, stays }) => stays && entry);

let watches = false;
let noteChange = () => {};
/** Called as soon as a screen is there: the first form after a start has to find what was typed before. */
export function watchPhone() {
  if (watches) return;
  watches = true;
  let user = userNow();
  AppStore.subscribe(() => {
    if (user && user !== userNow()) kept.clear();
    user = userNow();
  });
  watchFields();
  noteChange = keepWhileAway(
    'unsaved_forms',
    () => [...kept.values(), ...[...open.values()].flatMap(({ entry }) => (entry ? [entry] : []))],
    entries => entries.forEach(entry => kept.set({}, entry)),
  );
}

const isSignInOver = () => {
  const { name, params } = getCurrentRoute() ?? {};
  return name === 'AuthLogin' && Boolean((params as App.Routes['AuthLogin'])?.error);
};

/** What may be stored says so itself: see `Tried`. */
const isUnsent = (found: object) => !('tried' in found && found.tried);

interface Place {
  user?: string;
  key?: string;
}

/**
 * What a user has typed belongs to its record: if the form is gone before it was stored, because the sign-in has ended,
 * the phone has closed the app, or sending it has failed after the user had left, it is there when the same user opens
 * the same record again. This finds it; `useKeeping` sees to it that it is there.
 *
 * A form that opens later than its screen, or in a sheet, has to say what it is `about`; null keeps nothing, such as of a
 * password. With `sharedBy: 'screens'` the entries are found on every screen that shows the record.
 */
export function useKept<V extends object>(form: string, about?: RecordId, sharedBy?: 'screens') {
  const holder = use(HolderContext);
  const inSheet = use(LayerContext) !== undefined;
  const { name, params } = use(NavigationRouteContext) ?? {};
  const [isLate] = useState(() => inSheet || (holder !== undefined && holder.stage !== 'opening'));
  useEffect(() => {
    if (__DEV__ && isLate && about === undefined)
      console.error(`A form on ${name} must say what it is about: what is typed there belongs to one record`);
  }, [isLate, about, name]);

  // Nobody knows to which record it belongs.
  const isLost = about === null || (isLate && about === undefined);
  const user = name && !isLost ? userNow() : undefined;
  const key = user && wordsOf([user, sharedBy ?? name, about ?? recordOf(name!, params), form]);
  const [first] = useState(() => ({ key, found: key ? (leftAt(key) as V | undefined) : undefined }));
  useEffect(() => {
    if (first.found && !tellOfGonePhotos(first.found) && isUnsent(first.found))
      AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập trước đó, chưa được lưu' });
    const [form] = (first.key && keptAt(first.key).at(-1)) || [];
    if (!form) return;
    kept.delete(form);
    taken.add(form);
  }, [first]);
  return { found: first.found, place: { user, key } };
}

interface Entered<V> {
  /** What would be missed now; undefined where nothing was entered. */
  entered: V | undefined;
  /** It is kept whenever the form goes, without a question. */
  stays?: boolean;
}

/**
 * Returns a function to call when sending has ended: if the form has been closed meanwhile, it keeps the entries that
 * aren't stored, if there are any.
 */
export function useKeeping<V extends object>(
  { user, key }: Place,
  { entered, stays = false }: Entered<V>,
): (left: V | undefined | ((held?: V) => V | undefined | false)) => void {
  const gone = useRef(false);
  useLayoutEffect(() => {
    open.set(gone, { entry: key && entered ? [key, entered] : undefined, stays });
    noteChange();
  });
  useEffect(() => {
    gone.current = false;
    return () => {
      const { entry, stays: waits } = open.get(gone)!;
      open.delete(gone);
      gone.current = true;
      // Android can take down all that is drawn while the app lies behind another one.
      const isKept = waits || isSignInOver() || AppState.currentState === 'background';
      // Signing out leaves nothing behind.
      if (isKept && entry && userNow()) keepEntry(gone, entry);
    };
  }, []);

  return left => {
    if (!gone.current || taken.has(gone) || !key || user !== userNow()) return;
    const entries = typeof left === 'function' ? left(kept.get(gone)?.[1] as V | undefined) : left;
    if (entries) keepEntry(gone, [key, entries]);
    else kept.delete(gone);
    noteChange();
    if (!entries) return;
    AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập vẫn còn khi mở lại màn hình đó' });
  };
}
