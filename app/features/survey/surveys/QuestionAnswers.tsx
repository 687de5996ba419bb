/*
 * Draws one survey question and reports each answer as a whole new `given` list. `isChoice`
 * decides between rows to tap and one free text field. The helpers `tapped`, `typed` and
 * `typedFreely` work out the new list, and the parent has to pass it back as `given` for the
 * change to show. The only state kept here is which reason is being typed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { FREE_ANSWER, type Given, isChoice, type QuestionKinds, tapped, typed, typedFreely } from './answers';
import type { SurveyAnswer, SurveyQuestionItem } from './types';

interface Props {
  question: SurveyQuestionItem;
  /** Number of the question, starting at 1. */
  number: number;
  kinds: QuestionKinds;
  /**
   * Answers given to this question. A choice counts as selected when its ID is in here, and its
   * `text` is the reason.
   */
  given: Given;
  /** Without it, the answers are read-only. */
  onChange?: (given: Given) => void;
  /** Marks the answers that ask for a reason, for the author of the question. */
  marksReasons?: boolean;
}

/**
 * Takes the place of a missing `onChange`, so the handlers can call `change` without a check.
 */
const nothing = () => {};

/** A question with what can be answered: one choice, several with a reason, or a text. */
export function QuestionAnswers({ question, number, kinds, given, onChange, marksReasons }: Props) {
  // Any other choice question allows a single answer. This sets the icons and roles and is passed
  // to the helpers.
  const several = question.typeQuestion === kinds.CHON_NHIEU;
  const change = onChange ?? nothing;
  /**
   * ID of the answer whose reason is being typed. Emptying the reason deselects the answer, but its field stays
   * open.
   */
  const [written, setWritten] = useState<number>();
  const row = (answer: SurveyAnswer, index: number) => {
    // Undefined if the answer isn't selected; otherwise the entry that also carries its reason.
    const held = given.find(({ idAnswer }) => idAnswer === answer.idAnswer);
    const glyphs = several ? ['checkbox', 'square-outline'] : ['radio-button-on', 'radio-button-off'];
    return (
      <View key={index}>
        <Toggle
          style={styles.answer}
          disabled={!onChange}
          onPress={() => {
            // Closes a reason field that was open only because of typing. From here on, the fields
            // shown are those of selected answers.
            setWritten(undefined);
            change(tapped(given, answer, several));
          }}
          role={several ? 'checkbox' : 'radio'}
          aria-checked={held !== undefined}
          aria-label={answer.answer}
        >
          <Icon
            name={glyphs[held ? 0 : 1]}
            size={scaleSize(24)}
            color={held ? AppColors.secondary2 : AppColors.greyMVA}
          />
          <Text style={styles.text}>
            {answer.answer}
            {marksReasons && answer.selected_DapAnPhu && <Text style={styles.mark}> (Đ/A phụ)</Text>}
          </Text>
        </Toggle>
        {(held || written === answer.idAnswer) && answer.selected_DapAnPhu && (
          <AppTextInput
            style={styles.reason}
            grows
            inputProps={{
              placeholder: 'Vì sao bạn chọn vậy?',
              value: held?.text ?? '',
              editable: onChange !== undefined,
              onChangeText: text => {
                // Example: the reason of answer 4 goes from "a" to "". Answer 4 then leaves
                // `given` and `held` is undefined, but `written` is 4, so the field stays mounted
                // and typing can go on. Without this, the field would vanish under the user's
                // fingers.
                setWritten(answer.idAnswer);
                change(typed(given, answer, text, several));
              },
            }}
          />
        )}
      </View>
    );
  };
  // Read-only mode keeps the same layout: the toggles are disabled and the inputs not editable.
  return (
    <View>
      <Text style={AppTexts.strong} role="heading">
        {number}. {question.question}
        {question.isRequire && <Text style={styles.required}> (*)</Text>}
      </Text>
      {isChoice(question, kinds) ? (
        <View role={several ? 'group' : 'radiogroup'} aria-label={question.question}>
          {question.listResponse.map(row)}
        </View>
      ) : (
        <AppTextInput
          style={styles.free}
          grows
          inputProps={{
            placeholder: FREE_ANSWER,
            'aria-label': question.question,
            value: given[0]?.text ?? '',
            editable: onChange !== undefined,
            // A text question has at most one entry to show, so the field reads `given[0]` and is
            // empty without it.
            onChangeText: text => change(typedFreely(question, text)),
          }}
        />
      )}
    </View>
  );
}

/**
 * The reason is indented by 34, the icon's 24 plus the gap of 10, so it starts below the answer's
 * text. Change these together.
 */
const styles = StyleSheet.create({
  required: { color: AppColors.danger },
  answer: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flexDirection: 'row',
    minHeight: AppMetrics.thumb,
  },
  text: { ...AppTexts.body, flex: 1 },
  mark: { color: AppColors.deepGrey },
  reason: { marginBottom: scaleSize(6), marginLeft: scaleSize(34) },
  free: { marginTop: scaleSize(8) },
});
