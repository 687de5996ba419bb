/*
 * Lets the user pick a month in a bottom sheet, one year at a time. The sheet's visibility and the
 * chosen month belong to the parent; only the year being looked at is kept here. The arrows change
 * that year without reporting anything, and pressing a month passes its first day to `onChange`.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { Icon } from '../icons/Icon';
import { BottomSheet } from '../layers/BottomSheet';

type Day = ReturnType<typeof dayjs>;

interface Props {
  visible: boolean;
  /** A date inside the month shown as chosen. */
  value: Day;
  /** Called with the first day of the picked month. */
  onChange: (month: Day) => void;
  onHide: () => void;
  /**
   * Both limits count as whole months. With a `min` of 20 March, March can be chosen and is
   * reported as 1 March, which is earlier than `min` itself.
   */
  min?: Day;
  max?: Day;
}

/**
 * Counted from 0, so the number of the month is the index plus one.
 */
const months = Array.from({ length: 12 }, (_, month) => month);

/**
 * Choosing a month calls `onChange` but not `onHide`, so the parent has to set `visible` to false
 * itself if the sheet should close then.
 */
export function MonthPickerModal({ visible, onHide, ...picker }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onHide} title="Chọn tháng">
      <Months {...picker} />
    </BottomSheet>
  );
}

/** Drawn anew at each opening, so that it starts on the chosen year. */
function Months({ value, onChange, min, max }: Omit<Props, 'visible' | 'onHide'>) {
  // `value` is read only at mounting; later changes move the highlight but not the year on show.
  const [year, setYear] = useState(value.year());
  return (
    <>
      <View style={styles.years}>
        <Turn icon="chevron-back" label="Năm trước" onPress={() => setYear(year - 1)} />
        <Text style={styles.year}>{year}</Text>
        <Turn icon="chevron-forward" label="Năm sau" onPress={() => setYear(year + 1)} />
      </View>
      <View style={styles.months}>
        {months.map(index => {
          // Built as an ISO date with two digits for the month: index 2 in 2025 gives
          // "2025-03-01".
          const month = dayjs(`${year}-${String(index + 1).padStart(2, '0')}-01`);
          // Year and month both have to match, so turning to another year shows no month as
          // chosen.
          const chosen = month.isSame(value, 'month');
          const outside =
            Boolean(min && month.isBefore(min, 'month')) || Boolean(max && month.isAfter(max, 'month'));
          return (
            <TouchableOpacity
              key={index}
              style={[styles.month, chosen && styles.chosen, outside && styles.outside]}
              disabled={outside}
              onPress={() => onChange(month)}
              role="button"
              aria-selected={chosen}
              aria-label={`Tháng ${index + 1} năm ${year}`}
            >
              <Text style={[styles.name, chosen && styles.chosenName]}>Tháng {index + 1}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

/**
 * `hitSlop` adds 12 on each side of the 26 wide icon, so that about 50 reacts to a finger. The
 * icon has no text, so the label is what screen readers announce.
 */
const Turn = ({ icon, label, onPress }: { icon: string; label: string; onPress: () => void }) => (
  <TouchableOpacity onPress={onPress} hitSlop={12} role="button" aria-label={label}>
    <Icon name={icon} size={26} color={AppColors.secondary2} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  years: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: scaleSize(12),
    paddingHorizontal: scaleSize(20),
  },
  year: AppTexts.title,
  months: { flexDirection: 'row', flexWrap: 'wrap' },
  month: {
    alignItems: 'center',
    borderRadius: scaleSize(8),
    paddingVertical: scaleSize(12),
    width: '33.33%',
  },
  chosen: { backgroundColor: AppColors.secondary2 },
  outside: { opacity: 0.3 },
  name: font(14, 'medium'),
  chosenName: { color: AppColors.white },
});
