import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  createContext,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useRef,
  useSyncExternalStore,
} from 'react';
import type { ViewProps } from 'react-native';

import { Listeners } from '@/utils/listeners';

interface OpenLayer {
  id: string;
  /** False for a loading overlay that leaves back navigation available. */
  isModal: boolean;
}

/** The top one last. */
let open: OpenLayer[] = [];
const listeners = new Listeners();

function change(next: OpenLayer[]) {
  open = next;
  listeners.tell();
}

/** The ID of the layer that keeps all touches to itself; undefined if there is none. */
export const frontLayer = () => open.filter(({ isModal }) => isModal).at(-1)?.id;

/** Whether a loading overlay covers the screen but leaves back navigation available. */
export const isLoadingInFront = () => open.at(-1)?.isModal === false;

export const LayerContext = createContext<string | undefined>(undefined);

export function useOpenLayer(id: string, visible: boolean, isModal = true) {
  useEffect(() => {
    if (!visible) return;
    change([...open, { id, isModal }]);
    return () => change(open.filter(layer => layer.id !== id));
  }, [id, visible, isModal]);
}

/** Whether a sheet, dialog or blocking sign lies over the place where this is drawn. */
export function useCovered(): boolean {
  const own = use(LayerContext);
  return useSyncExternalStore(listeners.subscribe, () => open.at(-1)?.id !== own);
}

/**
 * For the view of a layer, or of the screens: keeps Android's screen readers out while a layer lies over it. iPhones'
 * stay in the top one by themselves.
 */
export function useUnreadUnder(id?: string): Pick<ViewProps, 'importantForAccessibility'> {
  const isTop = useSyncExternalStore(listeners.subscribe, () => frontLayer() === id);
  return { importantForAccessibility: isTop ? 'auto' : 'no-hide-descendants' };
}

/** Whether the screen that contains this component is in front; true outside of all screens. */
export function useInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, listener));
      return () => stops.forEach(stop => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** Calls back when a notification has led to something else on the same screen. */
export function useOtherParams(onChange: () => void) {
  const params = use(NavigationRouteContext)?.params;
  const former = useRef(params);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (former.current !== params) tell();
    former.current = params;
  }, [params]);
}
