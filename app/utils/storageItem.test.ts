import AsyncStorage from '@react-native-async-storage/async-storage';

import { AppGlobals } from '@/notices/AppGlobals';

import { forgetUnwritten, storageItem } from './storageItem';

test('a full phone keeps in memory what it can’t write, and says so once', async () => {
  const show = jest.fn(({ onOk }: { onOk?: () => void }) => onOk?.());
  AppGlobals.AlertModal = { show, drop: () => {} } as unknown as typeof AppGlobals.AlertModal;
  const item = storageItem<string[]>('list', []);
  await item.set(['stored']);
  const full = jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('database or disk is full'));
  await item.set(['one']);
  await item.change(held => [...held, 'two']);
  expect(await item.get()).toEqual(['one', 'two']);
  expect(show).toHaveBeenCalledTimes(1);
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ title: 'Điện thoại đã hết bộ nhớ' }));

  // Called on signing out: the next user must not get the unwritten values.
  forgetUnwritten();
  expect(await item.get()).toEqual(['stored']);

  await item.set(['lost']);
  full.mockRestore();
  await item.set(['written']);
  forgetUnwritten();
  expect(await item.get()).toEqual(['written']);
});
