import { useFeatures } from '@/features/registered';
import { Stack } from '@/platform/stack';

import { guardScreen, screenOf } from './lazyScreen';

export function RootNavigator({ first }: { first: App.RouteName }) {
  const routes = useFeatures().flatMap(feature => Object.entries(feature.routes ?? {}));
  return (
    <Stack.Navigator
      initialRouteName={first}
      // From the edge alone: anywhere else a finger drawn to the right means a chart, a row, a sound's place.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
      screenLayout={guardScreen}
    >
      {routes.map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(load!)} />
      ))}
    </Stack.Navigator>
  );
}
