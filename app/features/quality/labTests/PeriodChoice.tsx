/*
 * Puts two required choices side by side, one for the month and one for the year. It keeps nothing
 * itself: the parent passes both options in and gets the new one back from the callback of the
 * field that changed.
 */
import { StyleSheet, View } from 'react-native';

import { ChoiceField } from '@/components/select/ChoiceField';
import { scaleSize } from '@/theme';

import { getMonthData, getYearData, type PeriodOption } from './reports';

interface Props {
  /**
   * Options are told apart by id, so one built anew with the same id is still the same choice.
   */
  month: PeriodOption;
  year: PeriodOption;
  onMonth: (month: PeriodOption) => void;
  onYear: (year: PeriodOption) => void;
}

/** A month, or all of a year. */
export const PeriodChoice = ({ month, year, onMonth, onYear }: Props) => (
  <View style={styles.pair}>
    <ChoiceField
      required
      stacked
      label="Tháng"
      items={getMonthData()}
      value={month}
      idOf={({ id }) => id}
      textOf={({ name }) => name}
      onChange={onMonth}
      style={styles.half}
    />
    <ChoiceField
      required
      stacked
      label="Năm"
      items={getYearData()}
      value={year}
      idOf={({ id }) => id}
      textOf={({ name }) => name}
      onChange={onYear}
      style={styles.half}
    />
  </View>
);

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', marginTop: scaleSize(8) },
  half: { flex: 1 },
});
