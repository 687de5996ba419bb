import { type Ref, useCallback } from 'react';
import type { FlatList, ListRenderItem } from 'react-native';

import { AppFlatList } from '@/components/lists/AppFlatList';
import type { useRecordRows } from '@/components/lists/useRecordRows';

import type { HrmComment } from '../types';
import { type CommentHandlers, CommentItem } from './CommentItem';

type Listed = ReturnType<typeof useRecordRows<HrmComment, string>>['list'];

interface Props extends Listed {
  /** IDs of the comments whose replies are all shown. */
  listStateShowMore: readonly number[];
  /** The one that is being deleted. */
  leaving?: number;
  on: CommentHandlers;
  getRef: Ref<FlatList<HrmComment>>;
  /** The list has got another height. */
  onGrown: () => void;
}

const stayWhereUnknown = () => {};

const commentId = ({ id }: HrmComment) => String(id);

/** The comments of a thread. Where several people have replied to one, a tap shows them all. */
export function CommentList({ listStateShowMore, leaving, on, onGrown, ...list }: Props) {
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
      renderItem={renderItem}
      keyExtractor={commentId}
      footerHeight={12}
      // If the user has scrolled so far away that the row isn't rendered, the list stays where it is.
      flatListProps={{ onScrollToIndexFailed: stayWhereUnknown, onContentSizeChange: onGrown }}
    />
  );
}
