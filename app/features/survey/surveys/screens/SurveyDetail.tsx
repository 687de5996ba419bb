import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { PhotoField } from '@/components/photos/PhotoField';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { useUser } from '@/store/hooks';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { asText } from '@/utils/common';

import {
  answersToSend,
  areStored,
  givenTo,
  keepAnswers,
  type KeptAnswers,
  keptAnswers,
  unanswered,
} from '../answers';
import { QuestionAnswers } from '../QuestionAnswers';
import { getSurveyToAnswer, onResponseSurvey } from '../requests';
import { picturesOf } from '../rules';
import { SurveySlice } from '../slice';
import type { SurveyQuestionItem } from '../types';
import { useQuestionKinds } from '../useQuestionKinds';

/** A survey to answer. While it is running, users can change the answers they have sent. */
export default function SurveyDetail() {
  const { idSurvey } = useParams<'SurveyDetail'>();
  const leave = useCloseScreen();
  const kinds = useQuestionKinds();
  const read = useFetch(getSurveyToAnswer(idSurvey, asText(useUser().maNS)), { reloads: false });
  const { questions = [], tieuDe, noiDung } = read.data ?? {};
  const givenIn = (changed: KeptAnswers) => (question: SurveyQuestionItem) =>
    keptAnswers(question, questions, changed) ?? givenTo(question, kinds);
  const { value, change, fillUntouched, sending, submit } = useForm(
    /** Answers that differ from the saved ones. */
    { changed: {} as KeptAnswers },
    {
      about: idSurvey,
      validate: ({ changed }) => {
        const places = unanswered(questions, givenIn(changed), kinds);
        return places.length ? `Bạn chưa trả lời câu ${places.join(', ')}` : undefined;
      },
      send: ({ changed }) =>
        onResponseSurvey(idSurvey, answersToSend(questions, givenIn(changed), kinds), () => {
          void dialogs.tell('THÔNG BÁO', 'Cảm ơn bạn đã trả lời khảo sát', 'success').then(leave);
        }),
    },
  );
  // Answers that got no response may have been saved anyway: then they no longer count as changed.
  const compare = useEffectEvent(() => {
    const isStored = areStored(questions, givenIn(value.changed), kinds);
    fillUntouched({ changed: isStored ? value.changed : {} });
  });
  useEffect(() => {
    if (read.data) compare();
  }, [read.data]);
  // If it isn't known whether the survey is running, the user can answer, and the back end decides.
  const isOpen = read.data?.isRunning !== false;
  const givenOf = givenIn(value.changed);
  return (
    <FeatureScreen
      slice={SurveySlice}
      title="Khảo sát"
      about={tieuDe}
      right={<ButtonAction iconName="refresh" label="Tải lại" onPress={read.reload} />}
    >
      <FetchedForm dataSource={read} contentContainerStyle={[commonStyles.form, styles.form]}>
        <View>
          {!!tieuDe && (
            <Text style={AppTexts.heading} role="heading">
              {tieuDe}
            </Text>
          )}
          {!!noiDung && <Text style={AppTexts.body}>{noiDung}</Text>}
          <PhotoField photos={picturesOf(read.data ?? {})} tile={scaleSize(200)} />
          {!isOpen && <Text style={AppTexts.strong}>Khảo sát đã dừng, chỉ xem được câu trả lời.</Text>}
        </View>
        {read.data && !questions.length && <EmptyState text="Khảo sát chưa có câu hỏi nào" />}
        {questions.map((question, index) => (
          <QuestionAnswers
            key={index}
            question={question}
            number={index + 1}
            kinds={kinds}
            given={givenOf(question)}
            onChange={
              isOpen
                ? given =>
                    change(({ changed }) => ({
                      changed: { ...changed, ...keepAnswers(question, questions, given) },
                    }))
                : undefined
            }
          />
        ))}
      </FetchedForm>
      {isOpen && questions.length > 0 && (
        <ButtonBar buttons={[{ label: 'Gửi câu trả lời', disabled: sending, onPress: () => submit() }]} />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ form: { gap: scaleSize(20) } });
