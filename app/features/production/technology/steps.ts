import type { Decision, Opening } from '@/components/documents/DecisionBar';
import type { AppAction } from '@/store/createReducer';
import { AppColors } from '@/theme';

import type { BTN_TECH, CheckResults, Step } from './types';

/** Steps of a check's approval, in the order of their buttons. */
const steps: Step[] = [
  { BtnAction: 'FINISH', trangThai_Id: 1, tenTrangThai: 'Hoàn thành kiểm tra thao tác' },
  { BtnAction: 'HUY_DUYET_1', trangThai_Id: 2, tenTrangThai: 'Từ chối duyệt 1 kiểm tra thao tác' },
  { BtnAction: 'DUYET_1', trangThai_Id: 3, tenTrangThai: 'Duyệt 1 kiểm tra thao tác' },
  { BtnAction: 'HUY_DUYET_2', trangThai_Id: 4, tenTrangThai: 'Từ chối duyệt 2 kiểm tra thao tác' },
  { BtnAction: 'DUYET_2', trangThai_Id: 5, tenTrangThai: 'Duyệt 2 kiểm tra thao tác' },
];

const FINISHED = 'Kết thúc sẽ gửi thông báo tới tổ trưởng về kết quả kiểm tra này, và sẽ không được phép sửa';
const CONFIRMED = 'Bạn có chắc muốn xác nhận kiểm tra thao tác này không?';

export const isGranted =
  (code: BTN_TECH) =>
  ({ listBtn }: CheckResults) =>
    listBtn.includes(code);

/** Buttons for the steps of the approval. `refuse` has to ask for a reason first. */
export const stepButtons = (
  take: (shown: CheckResults, step: Step, done: () => void) => AppAction,
  refuse: (step: Step) => void,
) =>
  steps.map((step): Decision<CheckResults> | Opening<CheckResults> => {
    const visible = isGranted(step.BtnAction);
    if (step.BtnAction.startsWith('HUY'))
      return { label: 'Từ chối', role: 'refuse', visible, open: () => refuse(step) };
    const [label, text] = step.BtnAction === 'FINISH' ? ['Kết thúc', FINISHED] : ['Xác nhận', CONFIRMED];
    return {
      label,
      fill: AppColors.green,
      visible,
      // Names the step: after a lost response, a button with the same label can belong to the next one.
      question: { title: 'THÔNG BÁO', text, about: step.tenTrangThai, yes: 'Xác nhận', no: 'Hủy' },
      send: (shown, { done }) => take(shown, step, done),
    };
  });
