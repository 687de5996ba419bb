import { act } from 'react-test-renderer';

import { AppGlobals } from '@/notices/AppGlobals';
import { startStore, startWatchers } from '@/store/AppStore';
import { requestsOf } from '@/store/requests';
import { reloadAfter, reloadShown } from '@/store/shown';

import { heldHook } from '../../../tests/heldHook';
import { useReload } from './useReadAgain';

test('covers the screen during a reload, but not after a return from other apps', () => {
  startStore([]);
  startWatchers();
  const getRolls = requestsOf('useReload/').reads('ROLLS', () => new Promise<never>(() => {}));
  heldHook(useReload, getRolls(), true);
  const cover = jest.spyOn(AppGlobals, 'coverScreen');
  act(() => reloadAfter(60_000));
  expect(cover).not.toHaveBeenCalled();
  act(reloadShown);
  expect(cover).toHaveBeenCalledTimes(1);
});
