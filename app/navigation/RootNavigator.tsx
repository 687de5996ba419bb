import { useFeatures } from '@/features/registered';
import { Stack } from '@/platform/stack';

import { guardScreen, screenOf } from './lazyScreen';

export function RootNavigator({ first }: { first: App.RouteName }) {
  const routes = useFeatures().flatMap(feature => Object.entries(feature.routes ?? {}));
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{ headerShown: false }}
      screenLayout={guardScreen}
    >
      {routes.map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(load!)} />
      ))}
    </Stack.Navigator>
  );
}
