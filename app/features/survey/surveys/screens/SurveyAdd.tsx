import { type Question, useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { useParams } from '@/navigation/useParams';

import { getDetailByUserSurvey } from '../requests';
import { SurveySlice } from '../slice';
import { SurveyForm } from '../SurveyForm';
import type { WholeSurvey } from '../types';
import { useQuestionKinds } from '../useQuestionKinds';

/** Writes a survey, or changes one: that begins once all of it is there, as saving replaces all of it. */
export default function SurveyAdd() {
  const idSurvey = useParams<'SurveyAdd'>()?.idSurvey;
  const kinds = useQuestionKinds();
  const asked: Question<WholeSurvey> | undefined =
    idSurvey === undefined ? undefined : getDetailByUserSurvey(idSurvey, '', undefined);
  const read = useReply(asked, { reloads: false });
  return (
    <FeatureScreen
      slice={SurveySlice}
      title={idSurvey === undefined ? 'Thêm khảo sát' : 'Sửa khảo sát'}
      about={read.reply?.survey.tieuDe}
    >
      {idSurvey === undefined || read.reply ? (
        <SurveyForm stored={read.reply} kinds={kinds} />
      ) : (
        <ReplyForm of={read} />
      )}
    </FeatureScreen>
  );
}
