import type { CommentThread } from '@/components/threads/comments/types';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage, type PagedList } from '@/store/pagedList';

import type { DiemDangKyItem, IdeaItem } from './types';

export const IdeasSlice = featureSlice('Ideas', { data: emptyPage<IdeaItem>() });

/** Who has earned an idea points by using it. */
export interface ScoreDetail extends PagedList<DiemDangKyItem> {
  diem: number;
  diemDK: number;
  tongDiem: number;
}

export const IdeasDetailSlice = featureSlice('IdeasDetail', {
  comments: emptyPage(),
  childComments: {},
  chiTietDiem: { ...emptyPage(), diem: 0, diemDK: 0, tongDiem: 0 },
} as CommentThread & { chiTietDiem: ScoreDetail });
