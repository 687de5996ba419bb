import { type ReactNode, useCallback, useRef, useState } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';

import type { FetchResult } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { useRecordRows } from '@/components/lists/useRecordRows';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { AboveKeyboard } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

import type { CommentActions } from './actions';
import { answerComment, CommentInput } from './CommentInput';
import { CommentItem } from './CommentItem';
import { hasUnread } from './thread';
import type { CommentThread, ThreadComment } from './types';

interface ThreadProps {
  /** ID of the record. */
  id: number;
  /** Kind of record, such as "news": the draft is kept by it and the ID. */
  kind: string;
  /** As the feature's slice holds it. */
  thread: CommentThread;
  actions: CommentActions;
  /** Whether the user may delete all comments, not only their own. */
  deletesAll: boolean;
  /** The user's comments need nobody's approval. */
  accepted: boolean;
  /** Off where nobody may write yet. */
  open?: boolean;
  reload: () => void;
  /** The record itself. */
  children: ReactNode;
}

interface Props<R> extends Omit<ThreadProps, 'reload' | 'children'> {
  /** The record. */
  dataSource: Pick<FetchResult<R>, 'data' | 'state' | 'reload'>;
  /** Off where the installation's back end has no comments. */
  offered: boolean;
  children: (record: NonNullable<R>) => ReactNode;
}

/** A record, such as a news item, and below it what its readers say. */
export const CommentedRecord = <R,>({ dataSource, offered, children, ...props }: Props<R>) =>
  offered && dataSource.data != null ? (
    <Thread {...props} key={props.id} reload={dataSource.reload}>
      {children(dataSource.data)}
    </Thread>
  ) : (
    <FetchedScroll dataSource={dataSource}>{children}</FetchedScroll>
  );

const commentId = ({ id }: ThreadComment) => String(id);

function Thread({
  id,
  kind,
  thread: { comments, childComments },
  actions,
  deletesAll,
  accepted,
  open = true,
  reload,
  children,
}: ThreadProps) {
  const { getComments, getChildComments, deleteComment } = actions;
  const { list } = useRecordRows(comments, id, more => getComments(id, more), {
    emptyText: 'Chưa có bình luận nào',
  });
  const [expanded, setExpanded] = useState<readonly number[]>([]);
  const rows = useRef<FlatList<ThreadComment>>(null);
  const threadStart = useRef(0);
  const draft = `${kind} ${id}`;

  /** Scrolls to a comment that has been sent, or unfolds the replies that contain it. */
  const showSent = (answered?: ThreadComment) => {
    if (answered) {
      setExpanded(held => [...held, answered.parentId || answered.id]);
    } else {
      rows.current?.scrollToOffset({ offset: threadStart.current });
    }
  };
  const renderItem = useCallback<ListRenderItem<ThreadComment>>(
    ({ item }) => (
      <View style={styles.comment}>
        <CommentItem
          comment={item}
          replies={childComments[item.id]}
          isExpanded={expanded.includes(item.id)}
          onExpand={unfolds =>
            setExpanded(held => (unfolds ? [...held, item.id] : held.filter(other => other !== item.id)))
          }
          readReplies={getChildComments}
          onReply={
            open
              ? comment => {
                  answerComment(draft, comment);
                  // Loads the other replies now: if the user's own gets no response, they are needed to find
                  // out whether it was saved.
                  if (hasUnread(comment, childComments)) dispatch(getChildComments(comment.id));
                }
              : undefined
          }
          onDelete={comment => dispatch(deleteComment(comment))}
          deletesAll={deletesAll}
        />
      </View>
    ),
    [draft, childComments, expanded, open, getChildComments, deleteComment, deletesAll],
  );
  return (
    <AboveKeyboard>
      <AppFlatList
        {...list}
        renderItem={renderItem}
        keyExtractor={commentId}
        getRef={rows}
        listHeader={
          <View style={styles.record}>
            <View onLayout={({ nativeEvent }) => (threadStart.current = nativeEvent.layout.height)}>
              {children}
            </View>
          </View>
        }
        onRefresh={() => {
          reload();
          list.dataSource.reload();
        }}
        footerHeight={AppMetrics.padding}
      />
      {open && (
        <CommentInput
          id={id}
          draft={draft}
          thread={{ comments, childComments }}
          add={actions.addComment}
          accepted={accepted}
          onSent={showSent}
        />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  record: { paddingBottom: scaleSize(10) },
  comment: { backgroundColor: AppColors.white, paddingHorizontal: AppMetrics.padding },
});
