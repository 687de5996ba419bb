import type { RecordList } from '@/store/recordList';

/** What somebody says under a record, such as a news item. */
export interface ThreadComment {
  id: number;
  /** The comment under the record that it answers; 0 for one of these. */
  parentId: number;
  /** Who wrote it. */
  maNS: string;
  hoTen: string;
  avatarUrl?: string | null;
  /** Wrote it as an administrator. */
  isAdmin?: boolean;
  noiDung: string;
  createTime: string | number;
  /** Whether everybody may read it. */
  duyet: boolean;
  /** How many replies it has. */
  child: number;
}

export type WrittenComment = Omit<ThreadComment, 'id' | 'isAdmin'>;

export interface CommentThread {
  /** Under the record itself, newest first. */
  comments: RecordList<ThreadComment, number>;
  /** By the comment they answer, oldest first. */
  childComments: Partial<Record<number, ThreadComment[]>>;
}
