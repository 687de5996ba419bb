import { maybe } from '@/services/response/responseAs';
import type { RecordList } from '@/store/recordList';
import type { DateLike } from '@/utils/dates';

/** What somebody says under a record, such as a news item. */
export const comment = {
  id: 0,
  /** ID of the comment that this one replies to; 0 for a comment on the record itself. */
  parentId: 0,
  /** Who wrote it. */
  maNS: '',
  hoTen: '',
  avatarUrl: maybe(''),
  noiDung: '',
  createTime: undefined as DateLike,
  /** Approved: everybody may read the comment. */
  duyet: false,
  /** How many replies it has. */
  child: 0,
};
export type ThreadComment = typeof comment & {
  /** Wrote it as an administrator. */
  isAdmin?: boolean;
};

export type WrittenComment = Omit<ThreadComment, 'id' | 'isAdmin'>;

export interface CommentThread {
  /** Comments on the record itself, newest first. */
  comments: RecordList<ThreadComment, number>;
  /** Replies by the comment they belong to, oldest first. */
  childComments: Partial<Record<number, ThreadComment[]>>;
}
