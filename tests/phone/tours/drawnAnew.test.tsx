import { act } from 'react-test-renderer';

import { deliveredRoll } from '@/features/warehouse/smartInventory/types';
import { UpdateLocationSlice } from '@/features/warehouse/smartInventory/updateLocation/slice';
import { getCurrentRouteName } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { until } from '../../backEnd';
import { signedInApp } from '../signedInApp';

const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockSecrets.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockSecrets.set(name, value),
  deleteItemAsync: async (name: string) => void mockSecrets.delete(name),
}));

const { open, look, drawAnew } = signedInApp();

test('keeps the user signed in when Android recreates the app’s view', async () => {
  await drawAnew();
  await until(async () => (await look(), getCurrentRouteName() === 'Home'));
}, 300_000);

test('keeps scanned rolls when Android recreates the app’s view, until the user leaves their screen', async () => {
  const rolls = () => AppStore.getState().UpdateLocationReducer.listItemDetail;
  await open('UpdateLocation');
  await act(async () => void dispatch(UpdateLocationSlice.update({ listItemDetail: [deliveredRoll] })));
  await drawAnew();
  expect(rolls()).toEqual([deliveredRoll]);
  await until(async () => (await look(), getCurrentRouteName() === 'Home'));
  await open('UpdateLocation');
  await open('Profile');
  expect(rolls()).toEqual([]);
}, 300_000);
