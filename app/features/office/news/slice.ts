import type { CommentThread } from '@/components/threads/comments/types';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { NewsItem } from './types';

export const NewsSlice = featureSlice('News', {
  data: emptyPage<NewsItem>(),
  searchingWord: '',
});

export const NewsDetailSlice = featureSlice(
  'NewsDetails',
  {
    comments: emptyPage(),
    childComments: {},
  } as CommentThread,
  { creators: 'NewsDetail' },
);
