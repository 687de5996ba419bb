import { type Ref, useCallback } from 'react';
import type { FlatList, ListRenderItem } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import type { Told } from '@/utils/common';

import type { HrmComment } from '../types';
import { type CommentHandlers, CommentItem } from './CommentItem';

interface Props {
  comments: Told<HrmComment>;
  /** Those whose replies are all shown. */
  listStateShowMore: readonly number[];
  /** The one that is being deleted. */
  leaving?: number;
  on: CommentHandlers;
  getRef: Ref<FlatList<HrmComment>>;
  onRefresh: () => void;
  onLoadMore: () => void;
  loadMore: boolean;
  emptyText: string;
}

const stayWhereUnknown = { onScrollToIndexFailed: () => {} };

const commentId = ({ id }: HrmComment) => String(id);

/** The comments of a thread. Where several people have replied to one, a tap shows them all. */
export function CommentList({ comments, listStateShowMore, leaving, on, ...list }: Props) {
  const renderItem = useCallback<ListRenderItem<HrmComment>>(
    ({ item }) => (
      <CommentItem
        comment={item}
        isExpanded={listStateShowMore.includes(item.id)}
        leaving={leaving}
        on={on}
      />
    ),
    [on, listStateShowMore, leaving],
  );
  return (
    <AppFlatList
      {...list}
      data={comments}
      renderItem={renderItem}
      keyExtractor={commentId}
      footerHeight={12}
      // Who has scrolled far away while a reply was on its way stays there.
      flatListProps={stayWhereUnknown}
    />
  );
}
