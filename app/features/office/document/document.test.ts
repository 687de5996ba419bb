import { startFeatures } from '@/features';
import { AppStore } from '@/store/AppStore';
import { perform } from '@/store/dispatch';

import { fault, until, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import { changeVBNBFilter, getListVBNoiBo } from './actions';

withBackEnd();
beforeAll(startFeatures);

const state = () => AppStore.getState().DocumentsReducer;

test('a load of the former search never writes into the list of the new one', async () => {
  await perform(submitLogin({ username: 'QEL000001', password: 'demo123' }, () => {}));
  await perform(changeVBNBFilter({ search: '' }));
  const goOn = await fault('GET /zund/api/vbnb', { replyDelay: 30_000, times: 1 });
  const late = perform(getListVBNoiBo(true));
  await until(() => state().requesting);
  await perform(changeVBNBFilter({ search: '239/TB' }));
  const found = state().vbnb;
  expect(found.results).toMatchObject([{ soVB: '239/TB-QEL' }]);
  await goOn();
  await late;
  expect(state().vbnb).toBe(found);
});
