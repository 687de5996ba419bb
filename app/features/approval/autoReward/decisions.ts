import type { Decision } from '@/components/documents/DecisionBar';

import { putHuyDuyetKhenThuongTuDong, putPheDuyetKhenThuongTuDong } from './requests';
import { allows, APPROVED, nothingTicked } from './runs';
import type { OpenRun } from './types';

/** The whole run goes back, also the fields this app doesn't know, with the ticks as they stand. */
export const rewardDecisions: Decision<OpenRun>[] = [
  {
    label: 'Hủy duyệt',
    role: 'refuse',
    visible: run => allows(run, 'cancel'),
    question: { title: 'Xác nhận', text: 'Xác nhận hủy duyệt', yes: 'Huỷ duyệt' },
    send: (run, { tell }) => putHuyDuyetKhenThuongTuDong(run, tell),
  },
  {
    label: 'Phê duyệt',
    visible: run => allows(run, 'approve'),
    // Only what is ticked is paid.
    question: run =>
      nothingTicked(run)
        ? { title: 'Chưa chọn khoản thưởng nào', text: 'Vẫn phê duyệt?', yes: 'Phê duyệt' }
        : undefined,
    send: (run, { tell }) => putPheDuyetKhenThuongTuDong({ ...run, trangThai: APPROVED }, tell),
  },
];
