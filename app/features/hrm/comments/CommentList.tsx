import { useCallback, useState } from 'react';
import type { ListRenderItem } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import type { Told } from '@/utils/common';

import type { HrmComment } from '../types';
import { type CommentHandlers, CommentItem } from './CommentItem';

interface Props {
  comments: Told<HrmComment>;
  on: Omit<CommentHandlers, 'onClickShowMore'>;
  onRefresh: () => void;
  onLoadMore: () => void;
  loadMore: boolean;
  emptyText: string;
}

const commentId = ({ id }: HrmComment) => String(id);

/** The comments of a thread. Where several people have replied to one, a tap shows them all. */
export function CommentList({ comments, on, ...list }: Props) {
  const [expanded, setExpanded] = useState<readonly number[]>([]);
  const renderItem = useCallback<ListRenderItem<HrmComment>>(
    ({ item }) => (
      <CommentItem
        comment={item}
        isExpanded={expanded.includes(item.id)}
        on={{ ...on, onClickShowMore: id => setExpanded(held => [...held, id]) }}
      />
    ),
    [on, expanded],
  );
  return (
    <AppFlatList
      {...list}
      data={comments}
      renderItem={renderItem}
      keyExtractor={commentId}
      footerHeight={12}
    />
  );
}
