import { startFeatures } from '@/features';
import { perform } from '@/store/hooks';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import { getSupportCongDoanDetail, putSupportCongDoanDetail } from './requests';
import type { WholeOpinion } from './types';

withBackEnd();
beforeAll(startFeatures);

test('what is changed of an opinion leaves what others have answered meanwhile', async () => {
  await perform(submitLogin({ username: 'QEL000432', password: 'demo123' }, () => {}));
  let opinion: WholeOpinion | undefined;
  await perform(putSupportCongDoanDetail(5, { giaiQuyet: 'Đối chiếu lại giờ công' }));
  await perform(putSupportCongDoanDetail(5, { trangThai: 2 }));
  await perform(getSupportCongDoanDetail(5, reply => (opinion = reply)));
  expect(opinion).toMatchObject({ giaiQuyet: 'Đối chiếu lại giờ công', trangThai: 2 });
});

test('an opinion that can’t be read isn’t changed', async () => {
  await fault('GET /zund/api/support-cong-doan/opinions/:id', { status: 503, times: 1 });
  expect(await perform(putSupportCongDoanDetail(4, { ketQua: 'Xong' }))).toBe(false);
});
