import { getCurrentRouteName } from '@/navigation/NavigationService';

import { until } from '../../backEnd';
import { signedInApp } from '../signedInApp';

const mockSecrets = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockSecrets.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockSecrets.set(name, value),
  deleteItemAsync: async (name: string) => void mockSecrets.delete(name),
}));

const { look, drawAnew } = signedInApp();

test('whoever has signed in since the start needn’t do so again when Android draws the app anew', async () => {
  await drawAnew();
  await until(async () => (await look(), getCurrentRouteName() === 'Home'));
}, 120_000);
