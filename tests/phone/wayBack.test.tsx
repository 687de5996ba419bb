/*
 * Checks the ways out of a screen within a real navigation container: the swipe of iPhones,
 * Android's back key and closing by code. The screens hand their state setters and hooks to the
 * test through outer variables that an effect fills, so these work only once the screen is
 * mounted. All tests share `AppStore`, which has to be started before anything is rendered.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { DeviceEventEmitter, Platform, Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { ModalLayer } from '@/components/layers/ModalLayer';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AuthSlice } from '@/features/account/auth/slice';
import { guardScreen } from '@/navigation/lazyScreen';
import { type Alert, AppGlobals } from '@/notices/AppGlobals';
import { Stack } from '@/platform/stack';
import { AppStore, startStore } from '@/store/AppStore';

beforeAll(() => startStore([AuthSlice]));

/**
 * Mounts a single screen as the only route. `screen` is a render callback and not a component, so
 * hooks belong in a component that it returns, as `Entry` does in the tests.
 */
async function open(screen: () => ReactElement) {
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <Provider store={AppStore}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Entry">{screen}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  return app;
}

test('disables the swipe back while the screen itself handles going back', async () => {
  // Does nothing until the effect in `Entry` replaces it with the state setter.
  let ask = (_first: boolean) => {};
  function Entry() {
    const [asksFirst, setAsksFirst] = useState(false);
    useEffect(() => {
      ask = setAsksFirst;
    }, []);
    return <FeatureScreen onBack={asksFirst ? () => {} : undefined} />;
  }
  const app = await open(() => <Entry />);
  const canBeSwipedAway = () => {
    // `find` throws unless exactly one element matches, which holds as `open` has a single route.
    // A missing `gestureEnabled` counts as enabled.
    const { gestureEnabled = true } = app.root.find(({ type }) => (type as unknown) === 'RNSScreen').props;
    return gestureEnabled;
  };
  // On Android swiping back counts as the back key, which the screen handles itself.
  const byDefault = Platform.OS === 'ios';
  // On iPhones the three answers are true, false and true; on Android they are false throughout.
  expect(canBeSwipedAway()).toBe(byDefault);
  await act(async () => ask(true));
  expect(canBeSwipedAway()).toBe(false);
  await act(async () => ask(false));
  expect(canBeSwipedAway()).toBe(byDefault);
  await act(async () => app.unmount());
}, 120_000);

/**
 * Goes back as users do: with the back key, or on iPhones by swiping, which the system cancels if there is
 * unsaved input.
 */
const goBack = (app: ReactTestRenderer) =>
  act(async () => {
    if (Platform.OS === 'android') return void DeviceEventEmitter.emit('hardwareBackPress');
    // Only a screen that holds back the native swipe is told that one was cancelled. If there is
    // none, nothing happens, and the test notices that no question was asked.
    const [screen] = app.root.findAll(
      ({ type, props }) => (type as unknown) === 'RNSScreen' && props.preventNativeDismiss,
    );
    screen?.props.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } });
  });

test('a screen with something entered is left after a question, and after a save without one', async () => {
  const asked: Alert[] = [];
  // Collects the questions instead of showing them, so that the test can answer each by calling
  // its `onCancel` or `onOk`.
  AppGlobals.AlertModal = { show: alert => asked.push(alert), hide: () => {}, drop: () => {} };
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  let form!: ReturnType<typeof useForm<{ note: string }>>;
  let leave!: () => void;
  function Entry() {
    const entered = useForm({ note: '' }, { send: () => {} });
    const left = useCloseScreen();
    // Has no dependency list on purpose: it runs after each render, so the test calls the
    // functions of the latest one.
    useEffect(() => {
      form = entered;
      leave = left;
    });
    return <FeatureScreen />;
  }
  // Needs more than the shared `open` gives: a route to return to, a ref that tells the current
  // route, and `guardScreen` around the screens.
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <Provider store={AppStore}>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenLayout={guardScreen}>
            <Stack.Screen name="List">{() => <FeatureScreen />}</Stack.Screen>
            <Stack.Screen name="Entry" component={Entry} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  const open = () => act(async () => navigation.navigate('Entry'));
  const shown = () => navigation.getCurrentRoute()?.name;

  await open();
  await act(async () => form.change({ note: 'Thiếu nút' }));
  await goBack(app);
  expect([shown(), asked.length]).toEqual(['Entry', 1]);
  await act(async () => asked[0].onCancel!());
  // Cancelling must not wear out the guard: the second attempt asks again, which makes two
  // questions, and only `onOk` leads to the list.
  await goBack(app);
  expect([shown(), asked.length]).toEqual(['Entry', 2]);
  await act(async () => asked[1].onOk!());
  expect(shown()).toBe('List');

  await open();
  await act(async () => form.change({ note: 'Thiếu nút' }));
  // The input is as unsaved as before, but the function from `useCloseScreen` leaves at once, so
  // the count of questions stays at 2.
  await act(async () => leave());
  expect([shown(), asked.length]).toEqual(['List', 2]);
  await act(async () => app.unmount());
}, 120_000);

/** iPhones have no back key. */
const onAndroid = Platform.OS === 'android' ? test : test.skip;

onAndroid(
  'the back key closes what is open over a screen, also once that was drawn anew',
  async () => {
    const heard: string[] = [];
    // Becomes the setter of `count`. The sheet is open while `count` is above 0, so drawing 1
    // opens it and drawing 2 only renders it again.
    let draw = (_count: number) => {};
    function Entry() {
      const [count, setCount] = useState(0);
      useEffect(() => {
        draw = setCount;
      }, []);
      return (
        <FeatureScreen title={String(count)} onBack={() => heard.push('screen')}>
          <ModalLayer visible={count > 0} inPlace onBack={() => heard.push('sheet')}>
            <Text>sheet</Text>
          </ModalLayer>
        </FeatureScreen>
      );
    }
    const app = await open(() => <Entry />);
    // Each count gets an `act` of its own, as React would batch both into one render. The second
    // render passes new `onBack` functions to the screen and the sheet, after which the key must
    // still reach the sheet first.
    for (const count of [1, 2]) await act(async () => draw(count));
    await act(async () => DeviceEventEmitter.emit('hardwareBackPress'));
    // One entry means that the sheet took the key and the screen under it didn't hear of it.
    expect(heard).toEqual(['sheet']);
    await act(async () => app.unmount());
  },
  120_000,
);
