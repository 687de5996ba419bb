import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector } from '@/store/hooks';

import { updateHrmState } from '../slice';
import type { ChatDraft } from '../types';
import { addHrm_ChatMessage } from './actions';
import { emptyDraft, textsOf } from './rules';

function changeDraft(room: number, change: (draft: ChatDraft) => ChatDraft) {
  const { chatDrafts } = AppStore.getState().HrmReducer;
  const draft = change(chatDrafts[room] ?? emptyDraft);
  dispatch(updateHrmState({ chatDrafts: { ...chatDrafts, [room]: draft } }));
}

/** Each photo goes as a message of its own, before the text. */
function sendDraft(room: number) {
  const draft = AppStore.getState().HrmReducer.chatDrafts[room] ?? emptyDraft;
  changeDraft(room, () => emptyDraft);
  for (const file of draft.photos) dispatch(addHrm_ChatMessage({ idNhom: room, noiDung: '', file }));
  for (const noiDung of textsOf(draft)) dispatch(addHrm_ChatMessage({ idNhom: room, noiDung }));
}

/** What is being written in a room; it waits there until it is sent. */
export const useDraft = (room: number) => ({
  draft: useAppSelector(state => state.HrmReducer.chatDrafts[room]) ?? emptyDraft,
  change: (change: (draft: ChatDraft) => ChatDraft) => changeDraft(room, change),
  send: () => sendDraft(room),
});

export function holdsUnsent() {
  const { chatDrafts, chatSending } = AppStore.getState().HrmReducer;
  const written = Object.values(chatDrafts).some(({ text, photos }) => text.trim() || photos.length);
  return written || chatSending.length > 0;
}
