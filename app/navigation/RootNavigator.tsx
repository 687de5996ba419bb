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
        // Only a swipe from the edge goes back: elsewhere it moves a chart, a row or the position in a sound.
        fullScreenGestureEnabled: false,
        // React Native's `StatusBar` has no effect on iPhones: there the screen in front sets the style.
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
