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

/** Ids of the open layers, the top one last. */
let open: string[] = [];
const listeners = new Set<() => void>();

function change(next: string[]) {
  open = next;
  listeners.forEach(listener => listener());
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const LayerContext = createContext<string | undefined>(undefined);

export function useOpenLayer(id: string, visible: boolean) {
  useEffect(() => {
    if (!visible) return;
    change([...open, id]);
    return () => change(open.filter(layer => layer !== id));
  }, [id, visible]);
}

/** Whether a sheet, dialog or blocking sign lies over the place where this is drawn. */
export function useCovered(): boolean {
  const own = use(LayerContext);
  return useSyncExternalStore(subscribe, () => open.at(-1) !== own);
}

/** Whether the screen to which this belongs is in front; always so for what belongs to none. */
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
