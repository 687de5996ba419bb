import type { Photo } from '@/utils/photos';

import {
  checkIsModePage,
  HRM_ME,
  HRM_USER,
  type HrmPost,
  type PageRecord,
  type PostDraft,
  type PostFile,
  type PostStatus,
} from '../types';
import type { PostText } from './actions';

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

const photoOf = ({ uri, type, mime, name }: PostFile): Photo => ({
  id: uri,
  uri,
  type: mime ?? type,
  name,
  saved: true,
});
const fileOf = ({ id, uri, type, name, saved }: Photo): PostFile => ({
  uri,
  type: type?.startsWith('video') ? 'video' : 'image',
  mime: type?.includes('/') ? type : undefined,
  // Phones give many photos the same name.
  name: saved ? name : `${String(id).slice(0, 15)}_${name}`,
});

export const draftOf = ({ text, files, typePost }: HrmPost): PostDraft => ({
  text,
  photos: files.map(photoOf),
  typePost,
});
export const toSend = ({ text, photos, typePost }: PostDraft): PostText => ({
  text,
  files: photos.map(fileOf),
  typePost,
});
