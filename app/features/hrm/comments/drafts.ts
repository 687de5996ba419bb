import { AppStore } from '@/store/AppStore';
import { dispatch, useAppSelector } from '@/store/hooks';
import { asText } from '@/utils/common';

import { updateHrmState } from '../slice';
import type { CommentDraft, HrmComment } from '../types';

export const emptyDraft: CommentDraft = { text: '' };

export const isBlank = ({ text, picture }: CommentDraft) => !text.trim() && !picture;

/** What is being written under a post, or in place of a comment. It waits there until the back end took it. */
export const useDraft = (key: string) =>
  useAppSelector(state => state.HrmReducer.commentDrafts[key]) ?? emptyDraft;

export function changeDraft(key: string, change: (held: CommentDraft) => CommentDraft) {
  const { commentDrafts } = AppStore.getState().HrmReducer;
  const draft = change(commentDrafts[key] ?? emptyDraft);
  dispatch(updateHrmState({ commentDrafts: { ...commentDrafts, [key]: draft } }));
}

export const keyOfChange = ({ id }: HrmComment) => `${id} changed`;

/** A change begins with the text as it stands, or with what couldn't be sent before. */
export const beginChange = (comment: HrmComment) =>
  changeDraft(keyOfChange(comment), held => (isBlank(held) ? { text: asText(comment.content) } : held));

/** What was written while a comment was on its way belongs to the next one. */
export const leftAfter = (held: CommentDraft, sent: CommentDraft): CommentDraft => ({
  text: held.text.startsWith(sent.text) ? held.text.slice(sent.text.length) : held.text,
  picture: held.picture === sent.picture ? undefined : held.picture,
  answered: held.answered === sent.answered ? undefined : held.answered,
});
