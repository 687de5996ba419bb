import type { Decision } from '@/components/documents/DecisionBar';

import { putHuyDuyetKhenThuongTuDong, putPheDuyetKhenThuongTuDong } from './requests';
import { allows, nothingTicked } from './runs';
import type { OpenRun } from './types';

/** `asRead` is the run as loaded; the decisions get the same run with the user's ticks. */
export const rewardDecisions = (asRead: OpenRun): Decision<OpenRun>[] => [
  {
    label: 'Hủy duyệt',
    role: 'refuse',
    visible: run => allows(run, 'cancel'),
    question: { title: 'Xác nhận', text: 'Xác nhận hủy duyệt', yes: 'Huỷ duyệt' },
    send: (run, { tell }) => putHuyDuyetKhenThuongTuDong(asRead, run, tell),
  },
  {
    label: 'Phê duyệt',
    visible: run => allows(run, 'approve'),
    // Only what is ticked is paid.
    question: run =>
      nothingTicked(run)
        ? { title: 'Chưa chọn khoản thưởng nào', text: 'Vẫn phê duyệt?', yes: 'Phê duyệt' }
        : undefined,
    send: (run, { tell }) => putPheDuyetKhenThuongTuDong(asRead, run, tell),
  },
];
