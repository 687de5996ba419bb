import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, until, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import { changeVBNBFilter, getListVBNoiBo } from './actions';

withBackEnd();
beforeAll(startFeatures);

const state = () => AppStore.getState().DocumentsReducer;

test('ignores a late response to the former search', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000001', password: 'demo123' }, () => {}));
  await dispatchAndWait(changeVBNBFilter({ search: '' }));
  const goOn = await fault('GET /zund/api/vbnb', { replyDelay: 30_000, times: 1 });
  const late = dispatchAndWait(getListVBNoiBo(true));
  await until(() => state().requesting);
  await dispatchAndWait(changeVBNBFilter({ search: '239/TB' }));
  const found = state().vbnb;
  expect(found.results).toMatchObject([{ soVB: '239/TB-QEL' }]);
  await goOn();
  await late;
  expect(state().vbnb).toBe(found);
});
