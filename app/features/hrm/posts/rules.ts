import { checkIsModePage, HRM_ME, HRM_USER, type HrmPost, type PageRecord, type PostStatus } from '../types';

export const POST = 'POST';
export const NEWS = 'NEWS';
/** Goes through the approval of ideas. */
export const IDEA = 'IDEA';

export interface Asker {
  /** The signed-in user's code. */
  maNS: string | undefined;
  isAdmin: boolean;
  /** The pages the user moderates. */
  pages: PageRecord[];
}

/** What somebody may do with a post that is shown in a list of this kind. */
export function mayDo(post: HrmPost, status: PostStatus, { maNS, isAdmin, pages }: Asker) {
  const isOwn = isAdmin || post.maNS === maNS || checkIsModePage(post.maNS, pages);
  const edit = isOwn && (status !== HRM_USER || post.typePost === POST);
  // What a colleague has written on one's timeline can be taken off it.
  return { edit, remove: edit || (status === HRM_ME && post.typePost !== NEWS) };
}
