import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { updateHrmState } from '../slice';
import type { ChatDraft } from '../types';
import { addHrm_ChatMessage } from './actions';
import { emptyDraft, isBlank, messagesOf } from './rules';

export function changeDraft(room: number, change: (draft: ChatDraft) => ChatDraft) {
  const { chatDrafts } = AppStore.getState().HrmReducer;
  const draft = change(chatDrafts[room] ?? emptyDraft);
  dispatch(updateHrmState({ chatDrafts: { ...chatDrafts, [room]: draft } }));
}

export function sendDraft(room: number) {
  const draft = AppStore.getState().HrmReducer.chatDrafts[room] ?? emptyDraft;
  changeDraft(room, () => emptyDraft);
  for (const message of messagesOf(draft, room)) dispatch(addHrm_ChatMessage(message));
}

/** What is being written in a room; it waits there until it is sent. */
export const useDraft = (room: number) => ({
  draft: useAppSelector(state => state.HrmReducer.chatDrafts[room]) ?? emptyDraft,
  change: (change: (draft: ChatDraft) => ChatDraft) => changeDraft(room, change),
  send: () => sendDraft(room),
});

export function holdsUnsent() {
  const { chatDrafts, chatSending } = AppStore.getState().HrmReducer;
  return chatSending.length > 0 || Object.values(chatDrafts).some(draft => !isBlank(draft));
}
