import { maybe } from '@/services/response/responseAs';
import type { PagedList } from '@/store/pagedList';
import type { Section } from '@/utils/sectionsBy';

/** A reader's comment on a news item that waits for approval. */
export const pendingComment = {
  id: 0,
  hoTen: '',
  avatarUrl: maybe(''),
  createTime: '',
  noiDung: '',
  tinTucTieuDe: '',
};
export type PendingComment = typeof pendingComment;

export interface PendingComments extends PagedList<PendingComment> {
  /** `results` by news item. */
  prepareData: Section<PendingComment>[];
}
