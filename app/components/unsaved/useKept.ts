import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useLayoutEffect, useState } from 'react';

import { recordOf } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { userNow } from '@/store/userNow';
import { tellOfGonePhotos } from '@/store/whileAway';
import type { RecordId } from '@/utils/recordId';
import { wordsOf } from '@/utils/words';

import { LayerContext } from '../layers/openLayers';
import { close, ended, type Held, leftAt, noteChange, open, type Place, takeFrom } from './places';
import { HolderContext } from './unsaved';

/** What may be stored says so itself: see `Tried`. */
const isUnsent = (found: object) => !('tried' in found && found.tried);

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
  const [place] = useState((): Place => ({ stage: 'open', held: () => ({ entered: undefined }) }));
  useLayoutEffect(() => {
    Object.assign(place, { user, key });
  }, [place, user, key]);

  const [first] = useState(() => ({ key, found: key ? (leftAt(key) as V | undefined) : undefined }));
  useEffect(() => {
    if (!first.key || !first.found) return;
    if (!tellOfGonePhotos(first.found) && isUnsent(first.found))
      AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập trước đó, chưa được lưu' });
    takeFrom(first.key);
  }, [first]);
  useEffect(() => {
    open(place);
    return () => close(place);
  }, [place]);
  return { found: first.found, place };
}

/**
 * Says what isn't stored of a form. Returns a function to call when sending has ended, with what isn't stored then: it is
 * kept also where the form has been closed meanwhile.
 */
export function useKeeping<V extends object>(place: Place, held: () => Held<V>) {
  useLayoutEffect(() => {
    place.held = held;
    noteChange();
  });
  return (left: V | undefined | ((entered?: V) => V | undefined)) => {
    const { entered, stays } = place.held() as Held<V>;
    const next = { entered: typeof left === 'function' ? left(entered) : left, stays };
    place.held = () => next;
    ended(place);
  };
}
