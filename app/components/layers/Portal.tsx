import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  Fragment,
  type PropsWithChildren,
  type ReactNode,
  use,
  useId,
  useLayoutEffect,
  useSyncExternalStore,
} from 'react';

import { Listeners } from '@/utils/listeners';

let drawn: [id: string, content: ReactNode][] = [];
const listeners = new Listeners();

function change(next: typeof drawn) {
  drawn = next;
  listeners.tell();
}

/** Draws its children in the `PortalHost`, above all screens, the one opened last on top. */
export function Portal({ children }: PropsWithChildren) {
  const id = useId();
  // Passes on the navigation contexts, as the content still belongs to its screen.
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  useLayoutEffect(() => {
    const content = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    const isDrawn = drawn.some(([drawnId]) => drawnId === id);
    change(
      isDrawn ? drawn.map(entry => (entry[0] === id ? [id, content] : entry)) : [...drawn, [id, content]],
    );
  }, [id, children, navigation, route]);
  useLayoutEffect(() => () => change(drawn.filter(([drawnId]) => drawnId !== id)), [id]);
  return null;
}

export function PortalHost() {
  const layers = useSyncExternalStore(listeners.subscribe, () => drawn);
  return layers.map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}
