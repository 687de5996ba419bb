/*
 * Shows the choices of a survey and reports each change at once, without a button to send it.
 * `NewsSurvey` picks the layout by `loai`. The layouts take the selection from the item's stored
 * answer and keep none themselves, so the owner has to pass in the changed item.
 */
import { StyleSheet, View } from 'react-native';

import { CheckRow } from '@/components/rows/CheckRow';
import { RadioRow } from '@/components/rows/RadioRow';
import { scaleSize } from '@/theme';

import { chosenOf, toggled } from './survey';
import type { NewsDetailItem, SurveyAnswer } from './types';

interface Props {
  data: NewsDetailItem;
  /**
   * Gets the whole new answer, not just the option that was tapped.
   */
  onAnswer: (answer: SurveyAnswer) => void;
}

/**
 * The strict comparison leaves both rows unselected until `dapAnTN` is true or false, so a missing
 * answer doesn't look like a no.
 */
const NewsSurveyYesNo = ({ data: { question, dapAnTN }, onAnswer }: Props) => (
  <View style={styles.yesNo} role="radiogroup">
    {[true, false].map(value => (
      <RadioRow
        key={String(value)}
        title={value ? question.yes : question.no}
        isSelected={dapAnTN === value}
        onPress={() => dapAnTN !== value && onAnswer(value)}
      />
    ))}
  </View>
);

/**
 * The answer is text with the ids joined by commas, hence `String(id)`. From '3', ticking 7 sends
 * '3,7', and unticking 3 then sends '7'.
 */
const NewsSurveyMulti = ({ data: { options, dapAn }, onAnswer }: Props) => (
  <View style={styles.options}>
    {options.map(({ id, noi_dung }) => (
      <CheckRow
        key={id}
        title={noi_dung}
        checked={chosenOf(dapAn).includes(String(id))}
        onChange={() => onAnswer(toggled(dapAn, id))}
      />
    ))}
  </View>
);

/**
 * Here `dapAn` is a single id as text. Another option replaces it, but a tap on the selected one
 * sends nothing, so a choice can't be taken back.
 */
const NewsSurveySingle = ({ data: { options, dapAn }, onAnswer }: Props) => (
  <View style={[styles.options, styles.single]} role="radiogroup">
    {options.map(({ id, noi_dung }) => (
      <RadioRow
        key={id}
        title={noi_dung}
        isSelected={dapAn === String(id)}
        onPress={() => dapAn !== String(id) && onAnswer(String(id))}
      />
    ))}
  </View>
);

/**
 * Keyed by `loai`; a new kind of survey must be added here to be shown.
 */
const surveys = { 1: NewsSurveyYesNo, 2: NewsSurveyMulti, 3: NewsSurveySingle };

/** What an item asks its readers; nothing where it asks nothing, or in a way the app doesn't know. */
export function NewsSurvey(props: Props) {
  const { isMCQ, loai } = props.data;
  // The cast is for the compiler only. A `loai` of 4 finds no entry, and the result is undefined,
  // so nothing is drawn.
  const Survey = isMCQ ? surveys[loai as keyof typeof surveys] : undefined;
  return Survey ? <Survey {...props} /> : null;
}

const styles = StyleSheet.create({
  yesNo: {
    columnGap: scaleSize(10),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    padding: scaleSize(10),
    rowGap: scaleSize(20),
  },
  options: { marginTop: scaleSize(10), padding: scaleSize(10), rowGap: scaleSize(6) },
  single: { alignItems: 'flex-start', rowGap: scaleSize(20) },
});
