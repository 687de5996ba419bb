/*
 * Draws a grid of twelve months or twelve years with arrows to page through them. The only state
 * is the year the page starts with; the cells are derived from it on each render. Paging changes
 * that state alone, and a choice goes to the parent, which passes it back as `value` to have it
 * highlighted.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { IconButton } from '../buttons/IconButton';

interface Props {
  /** What the user chooses: a month of a year, or one of twelve years. */
  unit: 'month' | 'year';
  /**
   * Without it the grid opens on the present year and highlights nothing.
   */
  value?: Day;
  /** Called with the first day of the picked month or year. */
  onChange: (first: Day) => void;
  min?: Day;
  max?: Day;
}

const twelve = Array.from({ length: 12 }, (_, index) => index);

/**
 * The cell has room for the short text only; the label gives screen readers the year as well.
 */
const nameOf = {
  month: (month: Day) => ({ text: month.format('[Tháng] M'), label: month.format('[Tháng] M [năm] YYYY') }),
  year: (year: Day) => ({ text: year.format('YYYY'), label: year.format('[Năm] YYYY') }),
};

/** Months or years, twelve at a time. */
export function MonthGrid({ unit, value, onChange, min, max }: Props) {
  // Years that one page covers, and so the step of the arrows.
  const perPage = unit === 'month' ? 1 : 12;
  const [year, setYear] = useState(() => {
    const opened = (value ?? dayjs()).year();
    // Year pages start at multiples of twelve: 2025 % 12 is 9, so 2025 opens the page 2016 - 2027.
    // For months the remainder of 1 is 0 and the year stays as it is.
    return opened - (opened % perPage);
  });
  const first = dayjs(`${year}-01-01`);
  return (
    <>
      <View style={styles.years}>
        <IconButton icon="chevron-back" label="Năm trước" size={26} onPress={() => setYear(year - perPage)} />
        <Text style={styles.year}>{perPage === 1 ? year : `${year} - ${year + 11}`}</Text>
        <IconButton
          icon="chevron-forward"
          label="Năm sau"
          size={26}
          onPress={() => setYear(year + perPage)}
        />
      </View>
      <View style={styles.cells}>
        {twelve.map(index => {
          // Index 2 is 1 March of the year for months, and 1 January two years after the first for
          // years.
          const cell = first.add(index, unit);
          const { text, label } = nameOf[unit](cell);
          // `null` gives an invalid date that matches no cell; `undefined` would mean now to dayjs
          // and highlight the present month or year.
          const chosen = cell.isSame(value ?? null, unit);
          // Compared by whole units, so the month or year that contains `min` or `max` can still
          // be chosen.
          const outside = Boolean(min && cell.isBefore(min, unit)) || Boolean(max && cell.isAfter(max, unit));
          return (
            <TouchableOpacity
              key={index}
              style={[styles.cell, chosen && styles.chosen, outside && styles.outside]}
              disabled={outside}
              onPress={() => onChange(cell)}
              role="button"
              aria-selected={chosen}
              aria-label={label}
            >
              <Text style={[styles.name, chosen && styles.chosenName]}>{text}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  years: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: scaleSize(4),
    paddingHorizontal: scaleSize(10),
  },
  year: AppTexts.title,
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    alignItems: 'center',
    borderRadius: scaleSize(8),
    justifyContent: 'center',
    minHeight: scaleSize(44),
    width: '33.33%',
  },
  chosen: { backgroundColor: AppColors.secondary2 },
  outside: { opacity: 0.3 },
  name: AppTexts.label,
  chosenName: { color: AppColors.white },
});
