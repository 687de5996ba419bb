import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { SearchBox } from '@/components/inputs/SearchBox';
import { Strings } from '@/i18n';
import { AppColors, AppMetrics, scaleSize } from '@/theme';
import type { Day } from '@/utils/dates';

interface Props {
  day: Day;
  onDay: (day: Day) => void;
  /** Text in the field for the table. */
  table: string;
  onTable: (table: string) => void;
  onSubmit: (table: string) => void;
}

/** Fields for the day and the table of the plans. */
export function DayAndTable({ day, onDay, table, onTable, onSubmit }: Props) {
  const texts = Strings.screens.CuttingProgress;
  return (
    <View style={styles.row}>
      <PeriodField
        required
        kind="day"
        label={texts.placeSearchDate}
        value={day}
        onChange={onDay}
        style={styles.day}
      />
      <SearchBox
        value={table}
        placeHolder={texts.placeSearchTable}
        onChangeText={onTable}
        onSubmit={onSubmit}
        onClear={() => {
          onTable('');
          onSubmit('');
        }}
        style={styles.table}
      />
      <IconButton
        icon="search-outline"
        label={`Tìm ${texts.placeSearchTable.toLowerCase()}`}
        onPress={() => onSubmit(table)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  day: { flex: 1.6, minHeight: AppMetrics.thumb },
  table: {
    borderColor: AppColors.secondary2,
    borderRadius: 3,
    borderWidth: 1,
    height: AppMetrics.thumb,
    marginLeft: scaleSize(2),
  },
});
