/*
 * Lists the months of a chosen year with base pay, total income and what remains to be received,
 * and leads on to a month's payslip or the year's reward. The year drives the page: the list is
 * fetched for it, and its rows give the table, the totals and the text size. The content is the
 * same with or without the screen around it.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { MenuItem } from '@/components/rows/MenuItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppMetrics } from '@/theme';
import { formatMoney } from '@/utils/formatMoney';

import { getListSalary } from '../requests';
import { SalarySlice } from '../slice';
import type { SalaryMonthItem } from '../types';
import { currentSalaryYear, rewardYear, SalaryYearChoices, totalOf } from '../years';

/**
 * Makes a right-aligned money column. The const assertion keeps align as the literal 'right',
 * which would widen to string otherwise.
 */
const amount = (title: string, field: 'luongCB' | 'tongThuNhap' | 'soTienConNhan') => ({
  title,
  width: 28,
  text: (month: SalaryMonthItem) => formatMoney(month[field]),
  align: 'right' as const,
});

/**
 * The widths add up to 100 (16 + 3 × 28). The total row lists its cells in this order, with null
 * under the base pay, which isn't summed.
 */
const columns: Column<SalaryMonthItem>[] = [
  {
    title: 'Tháng',
    width: 16,
    text: ({ thang }) => thang,
    align: 'center',
    color: () => AppColors.secondary2,
  },
  amount('Lương CB/8h', 'luongCB'),
  amount('Tổng TN', 'tongThuNhap'),
  amount('Còn nhận', 'soTienConNhan'),
];

/**
 * One shared array, so rows stays the same object between renders while there is no data; a new []
 * would differ each time.
 */
const none: SalaryMonthItem[] = [];

function YearOfPay() {
  const [{ year }, setChoice] = useTodayDefaults(() => ({ year: currentSalaryYear() }));
  // Picking another year changes the request, while picking the year already shown calls reload,
  // so the user can refresh the list from the same field.
  const { data: months, state, reload } = useFetch(getListSalary(year));

  const choices = SalaryYearChoices();
  const rows = months ?? none;
  // Serves both the total cell and the text size: 999,999,999 still gets size 13, and
  // 1,000,000,000 gets 11.
  const income = totalOf(rows, 'tongThuNhap');
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <ChoiceField
        required
        label="Chọn năm"
        items={choices}
        value={choices.find(({ id }) => id === year)}
        idOf={({ id }) => id}
        textOf={({ name }) => name}
        onChange={({ id }) => (id === year ? reload() : setChoice({ year: id }))}
        repeats
      />
      <MenuItem
        label="Xem thưởng năm"
        iconName="gift-outline"
        screen="RewardYear"
        params={{ year: rewardYear(year) }}
        style={styles.reward}
      />
      <DataTable
        columns={columns}
        rows={rows}
        idOf={({ thang }) => thang}
        total={
          rows.length > 0 && [
            Strings.common.total,
            null,
            formatMoney(income),
            formatMoney(totalOf(rows, 'soTienConNhan')),
          ]
        }
        // Smaller font, as a number of ten digits would wrap otherwise.
        textSize={income >= 1_000_000_000 ? 11 : 13}
        dataSource={{ data: months, state, reload }}
        onRowPress={data => navigate('SalaryMonth', { data })}
      />
    </ScrollView>
  );
}

/** With `fromHrm` it is a part of somebody's profile: its content alone. */
export default function Salary({ fromHrm }: { fromHrm?: boolean }) {
  // Both branches render the same YearOfPay, so a change to it shows in the profile and on the
  // salary screen alike.
  if (fromHrm) return <YearOfPay />;
  return (
    <FeatureScreen slice={SalarySlice} title={Strings.screens.welcome.functions.salary}>
      <YearOfPay />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ reward: { paddingHorizontal: AppMetrics.padding / 2 } });
