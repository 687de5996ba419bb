import { StyleSheet, Text } from 'react-native';

import { AppColors, font, inkOn, scaleSize } from '@/theme';

/**
 * Meaning of a state for the user: somebody has to act, it went well, it was rejected, or nobody knows of it
 * yet.
 */
export type Tone = 'waits' | 'done' | 'refused' | 'draft';

export interface State {
  name: string | null | undefined;
  tone: Tone;
}

const grounds: Record<Tone, string> = {
  waits: AppColors.warning,
  done: AppColors.green,
  refused: AppColors.danger,
  draft: AppColors.lineDivider,
};

/** State of a record, on the colour of its tone. */
export const StateChip = ({ name, tone }: State) =>
  name ? (
    <Text style={[styles.chip, { backgroundColor: grounds[tone], color: inkOn(grounds[tone]) }]}>{name}</Text>
  ) : null;

const styles = StyleSheet.create({
  chip: {
    ...font(12, 'medium'),
    borderRadius: scaleSize(11),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(3),
    textAlign: 'center',
  },
});
