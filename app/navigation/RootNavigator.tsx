import { useStatusBarStyle } from '@/components/screens/statusBar';
import { useFeatures } from '@/features/registered';
import { Stack } from '@/platform/stack';

import { guardScreen, screenOf } from './lazyScreen';

export function RootNavigator({ first }: { first: App.RouteName }) {
  const routes = useFeatures().flatMap(feature => Object.entries(feature.routes ?? {}));
  const statusBarStyle = useStatusBarStyle();
  return (
    <Stack.Navigator
      initialRouteName={first}
      screenOptions={{
        headerShown: false,
        // From the edge alone: anywhere else a finger drawn to the right means a chart, a row, a sound's place.
        fullScreenGestureEnabled: false,
        // React Native's own `StatusBar` says nothing to iPhones, which ask the stack's screen in front.
        statusBarStyle,
      }}
      screenLayout={guardScreen}
    >
      {routes.map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(load!)} />
      ))}
    </Stack.Navigator>
  );
}
