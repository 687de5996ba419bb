/*
 * Shows the form for a new or stored survey, with its fields, its questions and a sheet for
 * editing one question at a time. `useSurveyForm` holds the survey's input, loading, samples and
 * saving, while this screen holds only the question being edited. A question reaches the form when
 * its sheet is saved, and the survey is sent with a separate button. Choosing a sample is offered
 * in a second sheet whenever there are samples to show.
 */
import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import type { Draft } from '@/components/unsaved/drafts';
import { useFormDraft, useKeepDraft } from '@/components/unsaved/useFormDraft';
import { useParams } from '@/navigation/useParams';
import { commonStyles } from '@/theme';

import { newQuestion, withQuestion } from '../draft';
import { QuestionList } from '../QuestionList';
import { type EditedQuestion, isEdited, QuestionSheet } from '../QuestionSheet';
import { SurveySlice } from '../slice';
import { SurveyFields } from '../SurveyFields';
import type { SurveyQuestionItem } from '../types';
import { useQuestionKinds } from '../useQuestionKinds';
import { useSurveyForm } from '../useSurveyForm';

/** Creates or edits a survey. Editing starts once the survey is loaded, as a save replaces all of it. */
export default function SurveyAdd() {
  const idSurvey = useParams<'SurveyAdd'>()?.idSurvey;
  const kinds = useQuestionKinds();
  const survey = useSurveyForm(idSurvey, kinds);
  const { form, read, samples, closeSamples, takeSample, save } = survey;
  // Drafts are kept per survey, with "new" standing in for the missing ID, so a new survey doesn't
  // pick up a question from a stored one.
  const { found, place } = useFormDraft<Draft & EditedQuestion>('question', idSurvey ?? 'new');
  const [edited, setEdited] = useState(found);
  // A question that was opened but not changed isn't kept.
  useKeepDraft(place, () => ({ entered: edited && isEdited(edited) ? edited : undefined }));
  // `question` stays as it was when opened, to find its place on saving; `draft` is the copy that
  // changes.
  const edit = (question: SurveyQuestionItem) => setEdited({ question, draft: question });
  const isThere = idSurvey === undefined || read.data !== undefined;
  return (
    <FeatureScreen
      slice={SurveySlice}
      title={idSurvey === undefined ? 'Thêm khảo sát' : 'Sửa khảo sát'}
      about={read.data?.survey.tieuDe}
    >
      <FetchedForm dataSource={read} contentContainerStyle={commonStyles.form}>
        {isThere && (
          <>
            <SurveyFields {...survey} />
            <QuestionList form={form} kinds={kinds} onEdit={edit} />
          </>
        )}
      </FetchedForm>
      {isThere && (
        <ButtonBar
          buttons={[
            {
              label: 'Thêm câu hỏi',
              role: 'other',
              // The new question needs an ID that no other has: after 5 and 6 it gets -1, and the
              // next one -2.
              onPress: () => edit(newQuestion(form.value.questions)),
            },
            { label: 'Lưu khảo sát', disabled: form.sending, onPress: save },
          ]}
        />
      )}
      <QuestionSheet
        // Closed until the survey is loaded: a question saved before that would be its only one.
        edited={isThere ? edited : undefined}
        kinds={kinds}
        onChange={setEdited}
        onClose={() => setEdited(undefined)}
        onSave={saved => {
          setEdited(undefined);
          // `edited` still holds the question here, because the setter above only affects the next
          // render. The sheet can save only while one is open, hence the assertion.
          form.change(({ questions }) => ({ questions: withQuestion(questions, saved, edited!.question) }));
        }}
      />
      <ChoiceSheet
        visible={samples.length > 0}
        title="Chọn câu hỏi mẫu"
        onClose={closeSamples}
        entries={samples.map(({ idSurveyMau, tenMau }) => ({
          icon: 'document-text-outline',
          text: tenMau,
          onPress: () => takeSample(idSurveyMau),
        }))}
      />
    </FeatureScreen>
  );
}
