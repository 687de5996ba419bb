/*
 * Shows the questions in the form's draft as numbered cards, each with a button to edit and one to
 * remove it. Editing is handed to the parent through onEdit with the question itself, while
 * removing is done here through the form's change after a confirmation. The error for the
 * questions as a whole stands at the heading, which also shows their count.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { FormItem } from '@/components/inputs/FormItem';
import { dialogs } from '@/notices/dialogs';
import { AppTexts, commonStyles, scaleSize } from '@/theme';

import type { QuestionKinds } from './answers';
import { QuestionAnswers } from './QuestionAnswers';
import type { SurveyQuestionItem } from './types';
import type { useSurveyForm } from './useSurveyForm';

interface Props extends Pick<ReturnType<typeof useSurveyForm>, 'form'> {
  kinds: QuestionKinds;
  onEdit: (question: SurveyQuestionItem) => void;
}

/** The questions of a survey that is written. */
export function QuestionList({ form: { value, change, errors }, kinds, onEdit }: Props) {
  // Asks first and leaves the draft untouched if the user declines.
  const remove = async (question: SurveyQuestionItem) => {
    if (!(await dialogs.ask('CẢNH BÁO', `Bạn có chắc muốn xóa câu hỏi: ${question.question}`))) return;
    // The function form filters the questions the draft has when the dialog is answered, not those
    // of the render that opened it. Comparing objects removes just the tapped question, even if
    // another has the same text.
    change(({ questions }) => ({ questions: questions.filter(other => other !== question) }));
  };
  return (
    <>
      <FormItem error={errors.questions}>
        <Text style={AppTexts.heading} role="heading">
          Câu hỏi ({value.questions.length})
        </Text>
      </FormItem>
      {value.questions.map((question, index) => (
        <View key={index} style={[commonStyles.card, styles.question]}>
          <QuestionAnswers question={question} number={index + 1} kinds={kinds} given={[]} marksReasons />
          <View style={styles.signs}>
            <IconButton
              icon="create-outline"
              label={`Sửa câu ${index + 1}`}
              onPress={() => onEdit(question)}
            />
            <RemoveButton label={`Xóa câu ${index + 1}`} onPress={() => void remove(question)} />
          </View>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  question: { padding: scaleSize(12) },
  signs: { flexDirection: 'row', justifyContent: 'flex-end' },
});
