import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy, Suspense, type ComponentType, type ReactElement } from 'react';

import { LoadingOverlay } from '@/components/LoadingOverlay';
import { features } from '@/features';

const Stack = createNativeStackNavigator();

const screens = new Map<string, ComponentType<any>>();

/** A screen's code is loaded when it is first opened: hundreds of them must not slow the start. */
function screenOf(name: string, load: Parameters<typeof lazy>[0]) {
  if (!screens.has(name)) screens.set(name, lazy(load));
  return screens.get(name)!;
}

const routes = () => features.flatMap(feature => Object.entries(feature.routes ?? {}));

export const isRoute = (name: unknown): name is keyof App.Routes =>
  features.some(({ routes }) => typeof name === 'string' && Object.hasOwn(routes ?? {}, name));

const waitForCode = ({ children }: { children: ReactElement }) => (
  <Suspense fallback={<LoadingOverlay show noOverlay />}>{children}</Suspense>
);

export function RootNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="AuthLoading"
      screenOptions={{ headerShown: false }}
      screenLayout={waitForCode}
    >
      {routes().map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(name, load!)} />
      ))}
    </Stack.Navigator>
  );
}
