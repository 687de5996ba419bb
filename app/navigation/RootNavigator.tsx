import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { features } from '@/features/registered';

import { screenOf, waitForCode } from './lazyScreen';

const Stack = createNativeStackNavigator();

const routes = () => features.flatMap(feature => Object.entries(feature.routes ?? {}));

export function RootNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="AuthLoading"
      screenOptions={{ headerShown: false }}
      screenLayout={waitForCode}
    >
      {routes().map(([name, load]) => (
        <Stack.Screen key={name} name={name} getComponent={() => screenOf(load!)} />
      ))}
    </Stack.Navigator>
  );
}
