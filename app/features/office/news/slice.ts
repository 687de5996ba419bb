import type { CommentThread } from '@/components/threads/comments/types';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type NewsItem, PREFIX } from './types';

export const NewsSlice = featureSlice('News', PREFIX, 'NEWS', {
  data: emptyPage<NewsItem>(),
  searchingWord: '',
});

export const NewsDetailSlice = featureSlice('NewsDetail', PREFIX, 'NEWS_DETAIL', {
  comments: emptyPage(),
  childComments: {},
} as CommentThread);
