import { changeDraft, isBlank } from '@/components/threads/drafts';

import type { HrmComment } from '../types';

/** Keys of drafts: for a new comment under a post or idea, and for the edit of a comment. */
export const keyOfThread = (idPost_text: string) => `hrm post ${idPost_text}`;
export const keyOfChange = ({ id }: HrmComment) => `hrm comment ${id}`;

/** A change begins with the text as it stands, or with what couldn't be sent before. */
export const beginChange = (comment: HrmComment) =>
  changeDraft(keyOfChange(comment), held => (isBlank(held) ? { text: comment.content } : held));
