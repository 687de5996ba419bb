import type { AppAction } from '@/store/createReducer';
import { AppColors } from '@/theme';

import type { Decision, Opening } from '../documents/DecisionBar';
import type { CriteriaForm } from './useCriteriaForm';

interface Ways<R> {
  /** Missing where whoever sees the buttons may. */
  mayEdit?: (reply: R) => boolean;
  mayRemove?: (reply: R) => boolean;
  remove: (id: number, done: () => void) => AppAction;
}

/** "Cập nhật" and "Xóa", for the `decisions` of a sheet. */
export const changeButtons = <R, Row, Head>(
  { id, begin }: CriteriaForm<R, Row, Head>,
  { mayEdit, mayRemove, remove }: Ways<NonNullable<R>>,
): (Decision<NonNullable<R>> | Opening<NonNullable<R>>)[] => [
  { label: 'Cập nhật', fill: AppColors.secondary, visible: mayEdit, open: begin },
  {
    label: 'Xóa',
    role: 'refuse',
    visible: reply => id !== undefined && (mayRemove?.(reply) ?? true),
    question: { title: 'CẢNH BÁO', text: 'BẠN CÓ CHẮC CHẮN MUỐN XÓA', yes: 'Xác nhận', no: 'Hủy' },
    send: (_, { done }) => (id === undefined ? undefined : remove(id, done)),
    leaves: true,
  },
];
