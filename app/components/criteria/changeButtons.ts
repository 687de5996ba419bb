import type { AppAction } from '@/store/createReducer';
import { AppColors } from '@/theme';

import type { Decision, Opening } from '../documents/DecisionBar';
import type { CriteriaForm } from './useCriteriaForm';

interface Ways<R> {
  /** Whether the user may edit or delete this record; missing if everybody who sees it may. */
  mayEdit?: (reply: R) => boolean;
  mayRemove?: (reply: R) => boolean;
  remove: (id: number, done: () => void) => AppAction;
}

/** "Cập nhật" (edit) and "Xóa" (delete), for the `decisions` of a `CriteriaScreen`. */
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
