/*
 * Asks for confirmation and dispatches the deletion only if the user agrees; a repeating entry
 * (`lapLai` not 0) gets a question that mentions all its repeated days.
 */
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { submitDelete } from './actions';
import type { CalendarEntry } from './types';

/** Asks, and deletes an entry with all its days. */
export async function deleteEntry({ id, localID, tieuDe, lapLai }: CalendarEntry, onSuccess?: () => void) {
  const question = lapLai ? `"${tieuDe}" sẽ bị xóa ở mọi ngày lặp lại.` : `Xóa "${tieuDe}"?`;
  if (await dialogs.ask('Xóa lịch', question, ['Xóa', 'Hủy'])) dispatch(submitDelete(id, onSuccess, localID));
}
