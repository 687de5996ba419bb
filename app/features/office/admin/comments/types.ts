import type { PagedList } from '@/store/pagedList';
import type { Section } from '@/utils/sectionsBy';

/** A reader's comment on a news item that waits for approval. */
export interface PendingComment {
  id: number;
  hoTen: string;
  avatarUrl?: string | null;
  createTime: string;
  noiDung: string;
  tinTucTieuDe?: string | null;
}

export interface PendingComments extends PagedList<PendingComment> {
  /** `results` by news item. */
  prepareData: Section<PendingComment>[];
}
