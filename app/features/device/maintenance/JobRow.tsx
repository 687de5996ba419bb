/*
 * Shows a job's name and, once pressed, its description below. The icon, the description and the
 * expanded state told to assistive technology all follow the same flag, so they can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';

import type { Job } from './types';

/** Job of a maintenance; unfolds to show how it is done. */
export function JobRow({ job: { tenCongViec, noiDung } }: { job: Job }) {
  // Kept by each row for itself: several jobs can be open at once, and a row that is mounted anew
  // starts folded.
  const [open, setOpen] = useState(false);
  return (
    <Toggle style={styles.row} onPress={() => setOpen(!open)} role="button" aria-expanded={open}>
      <Icon
        name={open ? 'chevron-down-circle-outline' : 'chevron-forward-circle-outline'}
        size={scaleSize(22)}
        color={AppColors.deepAccent}
      />
      <View style={styles.texts}>
        <Text style={AppTexts.strong}>{tenCongViec}</Text>
        {open && <Text style={AppTexts.body}>{noiDung}</Text>}
      </View>
    </Toggle>
  );
}

const styles = StyleSheet.create({
  row: {
    ...commonStyles.linedRow,
    columnGap: scaleSize(10),
    minHeight: AppMetrics.thumb,
    padding: scaleSize(10),
  },
  texts: { flex: 1, rowGap: scaleSize(4) },
});
