import { features } from '@/features/registered';
import { Stack } from '@/platform/stack';

import { guardScreen, screenOf } from './lazyScreen';

const routes = () => features.flatMap(feature => Object.entries(feature.routes ?? {}));

export function RootNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="AuthLoading"
      screenOptions={{ headerShown: false }}
      screenLayout={guardScreen}
    >
      {routes().map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(load!)} />
      ))}
    </Stack.Navigator>
  );
}
