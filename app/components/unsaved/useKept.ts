import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { getCurrentRoute, recordIn } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';
import { stored } from '@/utils/stored';

import { LayerContext } from '../layers/openLayers';
import { HolderContext } from './unsaved';

const userNow = () => AppStore.getState().AuthReducer.user?.maNS;

/** What stood in forms that are gone, not stored, by `keyOf`. */
const kept = new Map<string, object>();

/** The open forms: each gives what would be missed, if anything would. */
const open = new Set<() => [key: string, entered: object] | undefined>();

/** Phones close apps that lie behind another, such as their own camera: what stands in the open forms waits here. */
const onPhone = stored<[string, object][]>('unsaved_forms', []);

let watches = false;
/** Called as soon as a screen is there: the first form after a start has to find what was typed before. */
export function watchPhone() {
  if (watches) return;
  watches = true;
  void onPhone.get().then(entries => entries.forEach(([key, entered]) => kept.set(key, entered)));
  AppState.addEventListener('change', state => {
    const entries = state === 'background' ? [...open].flatMap(entryOf => [entryOf()].filter(e => !!e)) : [];
    if (entries.length) void onPhone.set(entries);
    else if (state === 'active') void onPhone.clear();
  });
}

const isSignInOver = () => {
  const { name, params } = getCurrentRoute() ?? {};
  return name === 'AuthLogin' && Boolean((params as App.Routes['AuthLogin'])?.error);
};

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
 * password. Where several screens show a record, `sharedBy` them it belongs to no single one.
 */
export function useKept<V extends object>(form: string, about?: unknown, sharedBy?: 'screens') {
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
  const key = user && JSON.stringify([user, sharedBy ?? name, about ?? recordIn(name!, params) ?? params, form]);
  const [first] = useState(() => ({ key, found: key ? (kept.get(key) as V | undefined) : undefined }));
  useEffect(() => {
    if (first.found)
      AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập trước đó, chưa được lưu' });
    if (first.key) kept.delete(first.key);
  }, [first]);
  return { found: first.found, place: { user, key } };
}

interface Entered<V> {
  /** What would be missed now; undefined where nothing was entered. */
  entered: V | undefined;
  /** It is kept whenever the form goes, without a question. */
  stays?: boolean;
}

/** Gives what to call when sending it has failed: that does nothing while it stands there. */
export function useKeeping<V extends object>(
  { user, key }: Place,
  { entered, stays = false }: Entered<V>,
): (failed: V | ((held?: V) => V)) => void {
  const gone = useRef(false);
  const entryNow = useEffectEvent((): [string, object] | undefined =>
    key && entered ? [key, entered] : undefined,
  );
  const staysNow = useEffectEvent(() => stays);
  useEffect(() => {
    const entryOf = () => entryNow();
    gone.current = false;
    open.add(entryOf);
    return () => {
      open.delete(entryOf);
      gone.current = true;
      const entry = (staysNow() || isSignInOver()) && entryOf();
      if (entry) kept.set(...entry);
    };
  }, []);

  return failed => {
    if (!gone.current || !key || user !== userNow()) return;
    kept.set(key, typeof failed === 'function' ? failed(kept.get(key) as V | undefined) : failed);
    AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập vẫn còn khi mở lại màn hình đó' });
  };
}
