import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';

/** Takes a roll off its receipt or bill, once the user is sure. */
export async function askToRemove(removing: (onSuccess: () => void) => AppAction) {
  if (!(await dialogs.ask('Warning', 'Bạn có chắc muốn xoá không?', ['OK', 'CANCEL']))) return;
  const onSuccess = () => {
    reloadShown();
    void dialogs.tell('Success', 'Xoá thành công!', 'success');
  };
  dispatch(removing(onSuccess));
}
