import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { AuthSlice } from '@/features/account/auth/slice';
import { features } from '@/features/registered';
import { AppNavigationContainer } from '@/navigation/AppNavigationContainer';
import { navigationRef } from '@/navigation/NavigationService';
import { AppStore, startStore } from '@/store/AppStore';

test('clock and battery can be read on the bar in front: light on a blue one, dark on white', async () => {
  startStore([AuthSlice]);
  let showForm = (_shown: boolean) => {};
  function Blue() {
    const [formShown, setFormShown] = useState(false);
    showForm = setFormShown;
    return (
      <FeatureScreen title="Lương">
        <SlideUpModal modalVisible={formShown} onExitModal={() => {}} childComponent={<Text>form</Text>} />
      </FeatureScreen>
    );
  }
  features.push({
    key: 'bars',
    routes: {
      AuthLogin: () => ({ default: () => <Text>white</Text> }),
      Salary: () => ({ default: Blue }),
    },
  });
  let app!: ReactTestRenderer;
  await act(async () => {
    app = create(
      <Provider store={AppStore}>
        <AppNavigationContainer first="AuthLogin" />
      </Provider>,
    );
  });
  /**
   * Status bar styles of all screens: an iPhone uses the lower screen's while the upper one is being swiped
   * away.
   */
  const looks = () =>
    app.root
      .findAll(({ type }) => (type as unknown) === 'RNSScreen')
      .map(({ props }) => props.statusBarStyle);
  expect(looks()).toEqual(['dark']);
  await act(async () => navigationRef.navigate('Salary' as never));
  expect(looks()).toEqual(['light', 'light']);
  await act(async () => showForm(true));
  expect(looks()).toEqual(['dark', 'dark']);
  await act(async () => showForm(false));
  await act(() => new Promise(resolve => setTimeout(resolve, 400)));
  expect(looks()).toEqual(['light', 'light']);
  await act(async () => navigationRef.goBack());
  expect(looks()).toEqual(['dark']);
  await act(async () => app.unmount());
}, 120_000);
