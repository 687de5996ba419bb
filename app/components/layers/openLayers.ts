import { createContext, use, useEffect, useSyncExternalStore } from 'react';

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
