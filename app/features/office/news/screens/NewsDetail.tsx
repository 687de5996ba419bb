import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { CommentedRecord } from '@/components/threads/comments/CommentedRecord';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { comments, onChangeRateDetail } from '../actions';
import { NewsContent } from '../NewsContent';
import { canAcceptComment, canDeleteComment } from '../permissions';
import { getNewsDetail, offersComments, submitAnswer } from '../requests';
import { NewsDetailSlice } from '../slice';
import type { NewsDetailItem, SurveyAnswer } from '../types';

export default function NewsDetail() {
  // A notification may write it as a text.
  const id = Number(useParams<'NewsDetail'>().news.id);
  const detail = useFetch(getNewsDetail(id), { reloads: false });
  const thread = useAppSelector(state => state.NewsDetailsReducer);
  const change = (changed: Partial<NewsDetailItem>) => detail.change(held => ({ ...held, ...changed }));
  const rate = (value: number) => dispatch(onChangeRateDetail(id, value, () => change({ rate: value })));
  const answer = (value: SurveyAnswer) =>
    dispatch(
      submitAnswer(id, value, () =>
        change(typeof value === 'boolean' ? { dapAnTN: value } : { dapAn: value }),
      ),
    );
  return (
    <FeatureScreen
      slice={NewsDetailSlice}
      title={Strings.screens.news.detailTitle}
      about={detail.data?.tieuDe}
    >
      <CommentedRecord
        id={id}
        kind="news"
        dataSource={detail}
        offered={offersComments}
        thread={thread}
        actions={comments}
        deletesAll={canDeleteComment()}
        accepted={canAcceptComment()}
      >
        {item => <NewsContent data={item} onChangeRate={rate} onAnswer={answer} />}
      </CommentedRecord>
    </FeatureScreen>
  );
}
