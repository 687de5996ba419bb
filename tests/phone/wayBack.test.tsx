import { NavigationContainer } from '@react-navigation/native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Stack } from '@/platform/stack';
import { AppStore } from '@/store/AppStore';

/** Whether a swipe from the edge leaves the screen. */
async function canBeSwipedAway(onBack?: () => void) {
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <Provider store={AppStore}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Entry">{() => <FeatureScreen onBack={onBack} />}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  const { gestureEnabled = true } = app.root.find(({ type }) => (type as unknown) === 'RNSScreen').props;
  await act(async () => app.unmount());
  return gestureEnabled;
}

test('no swipe leaves a screen that asks first, or has something to tell', async () => {
  expect(await canBeSwipedAway(() => {})).toBe(false);
  // Android's swipe is its back key, which the screen hears.
  expect(await canBeSwipedAway()).toBe(Platform.OS === 'ios');
}, 120_000);
