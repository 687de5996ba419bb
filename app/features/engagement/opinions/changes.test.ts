import { startFeatures } from '@/features';
import { dispatchAndWait } from '@/store/dispatch';

import { fault, withBackEnd } from '../../../../tests/backEnd';
import { submitLogin } from '../../account/auth/actions';
import {
  deleteSupportCongDoanDetail,
  getSupportCongDoanDetail,
  moveSupportCongDoan,
  putSupportCongDoanDetail,
} from './requests';
import type { WholeOpinion } from './types';

withBackEnd();
beforeAll(startFeatures);

test('keeps answers that others have given when an opinion is changed', async () => {
  await dispatchAndWait(submitLogin({ username: 'QEL000432', password: 'demo123' }, () => {}));
  let opinion: WholeOpinion | undefined;
  const read = () => dispatchAndWait(getSupportCongDoanDetail(5, reply => (opinion = reply)));
  await read();
  const shown = opinion!;
  await dispatchAndWait(putSupportCongDoanDetail(5, { giaiQuyet: 'Đối chiếu lại giờ công' }, [shown]));
  await dispatchAndWait(putSupportCongDoanDetail(5, { ketQua: 'Đã bù vào lương' }, [shown]));
  await dispatchAndWait(moveSupportCongDoan(shown, 2));
  await read();
  expect(opinion).toMatchObject({
    giaiQuyet: 'Đối chiếu lại giờ công',
    ketQua: 'Đã bù vào lương',
    trangThai: 2,
  });

  // A user who still sees the opinion as open can't reopen, change or delete it.
  for (const late of [
    moveSupportCongDoan({ ...shown, trangThai: 0 }, 1),
    putSupportCongDoanDetail(5, { ketQua: 'Chưa xong' }, [shown]),
    deleteSupportCongDoanDetail(5),
  ])
    expect(await dispatchAndWait(late)).toBe(false);
  await read();
  expect(opinion).toMatchObject({ ketQua: 'Đã bù vào lương', trangThai: 2 });
});

test('doesn’t change an opinion that failed to load', async () => {
  await fault('GET /zund/api/support-cong-doan/opinions/:id', { status: 503, times: 1 });
  expect(await dispatchAndWait(putSupportCongDoanDetail(4, { ketQua: 'Xong' }, [{ ketQua: '' }]))).toBe(
    false,
  );
});
