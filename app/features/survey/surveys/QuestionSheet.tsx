/*
 * Edits one question in a sliding sheet: its text, its kind, whether it is required and, for a
 * choice, its answers. The sheet holds no state of its own: the parent owns the pair of original
 * and draft, each input passes a changed pair to onChange, and the pair comes back as a prop. The
 * original stays unchanged along the way, since it is needed both to detect unsaved changes and to
 * restore the answers of a free question. Only a draft that questionRefusal accepts reaches
 * onSave.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { CheckRow } from '@/components/rows/CheckRow';
import { differs } from '@/components/unsaved/differs';
import { AppGlobals } from '@/notices/AppGlobals';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles, scaleSize } from '@/theme';

import { FREE_ANSWER, isChoice, type QuestionKinds } from './answers';
import { filled, newId, questionRefusal } from './draft';
import type { SurveyAnswer, SurveyQuestionItem } from './types';

/** A question as it was, and as it has been changed since. */
export interface EditedQuestion {
  question: SurveyQuestionItem;
  draft: SurveyQuestionItem;
}

/**
 * Compares the draft with the original by differs, so the sheet can tell its form whether
 * something is unsaved. This works only as long as onChange passes the original on untouched.
 */
export const isEdited = ({ question, draft }: EditedQuestion) => differs(draft, question);

interface Props {
  /** The sheet is open while this is set. */
  edited: EditedQuestion | undefined;
  kinds: QuestionKinds;
  onChange: (edited: EditedQuestion) => void;
  onSave: (question: SurveyQuestionItem) => void;
  onClose: () => void;
}

/**
 * The ids in use go to newId because Answers keys its rows and finds the changed one by idAnswer:
 * two answers sharing an id would be overwritten together.
 */
const newAnswer = (others: readonly SurveyAnswer[]): SurveyAnswer => ({
  idAnswer: newId(others.map(({ idAnswer }) => idAnswer)),
  answer: '',
  selected_DapAnPhu: false,
  replyContent: '',
  responseUser: null,
});

/**
 * A choice needs at least two answers, so there are two fields from the start. The placeholder of a free
 * question is left out.
 */
function answersFor({ listResponse }: SurveyQuestionItem) {
  // filter also makes a copy, so the push below doesn't alter the array held by the draft.
  const answers = listResponse.filter(({ answer }) => answer !== FREE_ANSWER);
  // Each new answer is added before the next id is made, so the second one takes the first into
  // account. A free question with just its placeholder ends up with two blank answers; a choice
  // that has three keeps its three.
  while (answers.length < 2) answers.push(newAnswer(answers));
  return answers;
}

/** Writes one question of a survey with its answers. */
export function QuestionSheet({ edited, kinds, onChange, onSave, onClose }: Props) {
  // Both are undefined while the sheet is closed, which leaves its content empty and makes save do
  // nothing.
  const { question, draft } = edited ?? {};
  // Merges the given fields into the draft and leaves the original alone. While the sheet is
  // closed there is nothing to change, so nothing is passed on.
  const change = (fields: Partial<SurveyQuestionItem>) =>
    edited && onChange({ ...edited, draft: { ...edited.draft, ...fields } });
  const save = () => {
    if (!draft) return;
    // A refusal is shown as a toast and ends the save, so the draft stays as it is for correction.
    const refusal = questionRefusal(draft, kinds);
    if (refusal) return AppGlobals.showToast({ type: 'error', text1: refusal });
    // A free question keeps its placeholder answer, as the back end saves the users' texts under it.
    const kept = draft.typeQuestion === question?.typeQuestion ? question.listResponse : [];
    // The kind decides which answers go out. A choice sends those of the draft after filled. A
    // question that was free and still is gets its original list back; one turned from a choice
    // into a free question gets an empty list, although the draft still holds the choices, so that
    // switching back before saving finds them again.
    onSave({ ...draft, listResponse: isChoice(draft, kinds) ? filled(draft.listResponse) : kept });
  };
  return (
    <SlideUpModal
      modalVisible={edited !== undefined}
      title="Câu hỏi"
      titleRight="Xong"
      onSaveModal={save}
      onExitModal={onClose}
      form={{ unsaved: !!edited && isEdited(edited), reset: onClose }}
      childComponent={
        draft && (
          <FormScrollView contentContainerStyle={commonStyles.form}>
            <AppTextInput
              label="Nội dung câu hỏi"
              grows
              inputProps={{ value: draft.question, onChangeText: text => change({ question: text }) }}
            />
            <ChoiceChips
              label="Loại câu hỏi"
              entries={[
                { id: kinds.CHON_MOT, name: 'Chọn 1 đáp án' },
                { id: kinds.CHON_NHIEU, name: 'Chọn nhiều đáp án' },
                { id: kinds.NHAP_CHU, name: 'Nhập đáp án' },
              ]}
              isChosen={id => id === draft.typeQuestion}
              onPress={typeQuestion => change({ typeQuestion, listResponse: answersFor(draft) })}
            />
            <CheckRow
              title="Bắt buộc trả lời"
              checked={draft.isRequire}
              onChange={isRequire => change({ isRequire })}
            />
            {isChoice(draft, kinds) && (
              <Answers answers={draft.listResponse} onChange={listResponse => change({ listResponse })} />
            )}
          </FormScrollView>
        )
      }
    />
  );
}

interface AnswersProps {
  answers: readonly SurveyAnswer[];
  onChange: (answers: SurveyAnswer[]) => void;
}

const Answers = ({ answers, onChange }: AnswersProps) => {
  // Replaces the answer with the same id and keeps the order of the others. The list is mapped
  // into a new array, as the prop is read-only.
  const changeOne = (changed: SurveyAnswer) =>
    onChange(answers.map(answer => (answer.idAnswer === changed.idAnswer ? changed : answer)));
  return (
    <View style={styles.answers}>
      <Text style={AppTexts.strong}>Đáp án</Text>
      {answers.map((answer, index) => (
        <View key={answer.idAnswer} style={[commonStyles.card, styles.answer]}>
          <View style={commonStyles.row}>
            <AppTextInput
              style={commonStyles.flex}
              grows
              inputProps={{
                'aria-label': `Đáp án ${index + 1}`,
                placeholder: 'Nhập nội dung đáp án',
                value: answer.answer,
                // The whole answer is spread so that its id and its mark for a reason survive a
                // change of the text.
                onChangeText: text => changeOne({ ...answer, answer: text }),
              }}
            />
            <IconButton
              icon="close-circle-outline"
              label={`Bỏ đáp án ${index + 1}`}
              onPress={() => onChange(filled(answers.filter(other => other !== answer)))}
            />
          </View>
          <CheckRow
            title="Đ/A phụ: hỏi thêm lý do"
            checked={answer.selected_DapAnPhu}
            onChange={selected_DapAnPhu => changeOne({ ...answer, selected_DapAnPhu })}
          />
        </View>
      ))}
      <AppButton
        label="Thêm đáp án"
        role="other"
        onPress={() => onChange([...answers, newAnswer(answers)])}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  answers: { gap: scaleSize(10) },
  answer: { padding: scaleSize(8) },
});
