import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { CommentedRecord } from '@/components/threads/comments/CommentedRecord';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { comments, onChangeRateDetail } from '../actions';
import { NewsContent } from '../NewsContent';
import { canAcceptComment, canDeleteComment } from '../permissions';
import { getNewsDetail, submitAnswer } from '../requests';
import { NewsDetailSlice } from '../slice';
import type { NewsDetailItem, SurveyAnswer } from '../types';

export default function NewsDetail() {
  // A notification may write it as a text.
  const id = Number(useParams<'NewsDetail'>().news.id);
  const detail = useReply(getNewsDetail(id), { reloads: false });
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

/** The item, and below it what its readers say. */
function NewsDetailBody({ id, detail, change, reload }: Props) {
  const thread = useAppSelector(state => state.NewsDetailsReducer);
  const rate = (value: number) => dispatch(onChangeRateDetail(id, value, () => change({ rate: value })));
  const answer = (value: SurveyAnswer) =>
    dispatch(
      submitAnswer(id, value, () =>
        change(typeof value === 'boolean' ? { dapAnTN: value } : { dapAn: value }),
      ),
    );
  return (
    <CommentedRecord
      id={id}
      kind="news"
      thread={thread}
      actions={comments}
      deletesAll={canDeleteComment()}
      accepted={canAcceptComment()}
      reload={reload}
    >
      <NewsContent data={detail} onChangeRate={rate} onAnswer={answer} />
    </CommentedRecord>
  );
}
