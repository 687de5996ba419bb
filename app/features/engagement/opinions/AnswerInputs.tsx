import { StyleSheet } from 'react-native';

import { AppTextInput } from '@/components/inputs/AppTextInput';
import { scaleSize } from '@/theme';

import { answers, type AnswerTexts } from './types';

interface Props {
  /** Texts to edit; there are no inputs for missing ones. */
  value: AnswerTexts;
  change: (texts: AnswerTexts) => void;
  autoFocus?: boolean;
}

/** The texts that the union adds to an opinion. */
export const AnswerInputs = ({ value, change, autoFocus }: Props) =>
  answers.map(
    ({ field, title }) =>
      value[field] !== undefined && (
        <AppTextInput
          key={field}
          label={title}
          grows
          inputProps={{
            autoFocus,
            scrollEnabled: true,
            style: styles.lines,
            placeholder: `${title} ..`,
            value: value[field],
            onChangeText: text => change({ [field]: text }),
          }}
        />
      ),
  );

const styles = StyleSheet.create({
  lines: { maxHeight: scaleSize(180), minHeight: scaleSize(70), textAlignVertical: 'top' },
});
