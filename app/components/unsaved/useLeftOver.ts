import { NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';

import { getCurrentRoute, recordIn } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppStore } from '@/store/AppStore';

import { isSheetOpen, LayerContext } from '../layers/openLayers';
import { HolderContext } from './unsaved';

const userNow = () => AppStore.getState().AuthReducer.user?.maNS;

interface Place {
  user: string;
  /** Which screen and form it is. */
  key: string;
}

const leftOver = new Map<Place['key'], object>();

/** A sign-in that runs out closes all screens: what wasn't stored is kept then, and stands there again after the next. */
export function useSignInRunOut(keep: () => void) {
  const leave = useEffectEvent(() => {
    const { name, params } = getCurrentRoute() ?? {};
    if (name === 'AuthLogin' && (params as App.Routes['AuthLogin'])?.error) keep();
  });
  useEffect(() => () => leave(), []);
}

/**
 * A screen can be left while its form is on its way. Should that fail, what was entered stands there again when the
 * screen is next opened. That goes for the screen's own form alone: one in a sheet, or of something chosen on the
 * screen, may be about something else by then, unless it tells by `about` what that is.
 */
export function useLeftOver<V extends object>(form: string, about?: unknown) {
  const holder = use(HolderContext);
  const inSheet = use(LayerContext) !== undefined;
  const { name = '', params } = use(NavigationRouteContext) ?? {};
  const [place] = useState((): Place | undefined => {
    const isOwn = holder?.stage === 'opening' && !inSheet;
    const user = isOwn || about !== undefined ? userNow() : undefined;
    return user
      ? { user, key: JSON.stringify([user, name, about ?? recordIn(name, params) ?? params, form]) }
      : undefined;
  });
  const [found] = useState(() => place && (leftOver.get(place.key) as V | undefined));
  useEffect(() => {
    if (place) leftOver.delete(place.key);
  }, [place]);

  const fromSheet = useRef(false);
  return {
    found,
    /** To be called when the user sends it. */
    note: () => {
      fromSheet.current = about === undefined && isSheetOpen();
    },
    /** To be called when that has failed, with what is to be kept beside what is already. */
    keep: (entered: V | ((held?: V) => V)) => {
      if (holder?.stage !== 'left' || fromSheet.current || !place || place.user !== userNow()) return;
      const held = leftOver.get(place.key) as V | undefined;
      leftOver.set(place.key, typeof entered === 'function' ? entered(held) : entered);
      AppGlobals.showToast({ type: 'info', text1: 'Những gì đã nhập vẫn còn khi mở lại màn hình đó' });
    },
  };
}
