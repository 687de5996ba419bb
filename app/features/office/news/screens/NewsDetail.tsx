import { useCallback, useRef, useState } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';

import { useReply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { useRecordRows } from '@/components/lists/useRecordRows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AboveKeyboard } from '@/platform/keyboard';
import { dispatch, useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { getChildComments, getComments, getNewsDetail, onChangeRateDetail, submitAnswer } from '../actions';
import { answerComment, NewsCommentInput } from '../NewsCommentInput';
import { NewsCommentItem } from '../NewsCommentItem';
import { NewsContent } from '../NewsContent';
import { NewsDetailSlice } from '../slice';
import type { NewsComment, NewsDetailItem, SurveyAnswer } from '../types';

export default function NewsDetail() {
  // A notification may write it as a text.
  const id = Number(useParams<'NewsDetail'>().news.id);
  const detail = useReply<NewsDetailItem>(answer => getNewsDetail(id, answer), { reloads: false });
  return (
    <FeatureScreen
      slice={NewsDetailSlice}
      title={Strings.screens.news.detailTitle}
      about={detail.reply?.tieuDe}
    >
      {detail.reply ? (
        <NewsDetailBody
          key={id}
          id={id}
          detail={detail.reply}
          change={changed => detail.change(held => ({ ...held, ...changed }))}
          reload={detail.reload}
        />
      ) : (
        <ReplyScroll of={detail}>{() => null}</ReplyScroll>
      )}
    </FeatureScreen>
  );
}

interface Props {
  id: number;
  detail: NewsDetailItem;
  change: (changed: Partial<NewsDetailItem>) => void;
  reload: () => void;
}

const commentId = ({ id }: NewsComment) => String(id);

/** The item, and below it what its readers say. */
function NewsDetailBody({ id, detail, change, reload }: Props) {
  const { comments, childComments } = useAppSelector(state => state.NewsDetailsReducer);
  const { list } = useRecordRows(comments, id, more => getComments(id, more), {
    emptyText: Strings.screens.news.noComments,
  });
  const [expanded, setExpanded] = useState<readonly number[]>([]);
  const rows = useRef<FlatList<NewsComment>>(null);
  const threadStart = useRef(0);

  const rate = (value: number) => dispatch(onChangeRateDetail(id, value, () => change({ rate: value })));
  const answer = (value: SurveyAnswer) =>
    dispatch(
      submitAnswer(id, value, () =>
        change(typeof value === 'boolean' ? { dapAnTN: value } : { dapAn: value }),
      ),
    );
  /** What was sent is seen at once, also while the other replies are still to be read. */
  const showSent = (answered?: NewsComment) => {
    if (answered) {
      const parent = answered.parentId || answered.id;
      setExpanded(held => [...held, parent]);
      if (!childComments[parent]) dispatch(getChildComments(parent));
    } else {
      rows.current?.scrollToOffset({ offset: threadStart.current });
    }
  };
  const renderItem = useCallback<ListRenderItem<NewsComment>>(
    ({ item }) => (
      <View style={styles.comment}>
        <NewsCommentItem
          comment={item}
          replies={childComments[item.id]}
          isExpanded={expanded.includes(item.id)}
          onExpand={open =>
            setExpanded(held => (open ? [...held, item.id] : held.filter(other => other !== item.id)))
          }
          onReply={comment => answerComment(id, comment)}
        />
      </View>
    ),
    [id, childComments, expanded],
  );
  return (
    <AboveKeyboard>
      <AppFlatList
        {...list}
        renderItem={renderItem}
        keyExtractor={commentId}
        getRef={rows}
        listHeader={
          <View style={styles.item}>
            <View onLayout={({ nativeEvent }) => (threadStart.current = nativeEvent.layout.height)}>
              <NewsContent data={detail} onChangeRate={rate} onAnswer={answer} />
            </View>
          </View>
        }
        onRefresh={() => {
          reload();
          list.onRefresh();
        }}
        footerHeight={AppMetrics.padding}
      />
      <NewsCommentInput tinTucID={id} onSent={showSent} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  item: { paddingBottom: scaleSize(10) },
  comment: { backgroundColor: AppColors.white, paddingHorizontal: AppMetrics.padding },
});
