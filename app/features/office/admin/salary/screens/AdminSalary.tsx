/*
 * Shows the salary table of one unit and month, by department, and opens an employee's payslip.
 * `useSalaryTable` loads the rows on opening and again whenever another month or unit is chosen.
 * The search doesn't reach the server: `departmentsOf` filters the loaded rows at each render. A
 * pressed row first fetches the payslip, then passes it to the detail screen, which makes no
 * request itself.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { PlainInput } from '@/components/inputs/PlainInput';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchableSelect } from '@/components/select/SearchableSelect';
import { useFollowDay, useTouch } from '@/components/unsaved/unsavedTracker';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, scaleSize, unframed } from '@/theme';
import dayjs from '@/utils/dates';

import { isAdminSalaryAll } from '../../permissions';
import { departmentsOf } from '../departments';
import { MonthBar } from '../MonthBar';
import { getDSDonViForSalary, getListSalaryDonVi, getSalaryDetail } from '../requests';
import { SalaryRow } from '../SalaryRow';
import { AdminSalarySlice } from '../slice';
import { statusLegend } from '../statusColors';
import type { AdminSalaryItem } from '../types';

/**
 * Borrows the slice's error action to show the legend, with an empty first argument.
 */
const showLegend = () => dispatch(AdminSalarySlice.actions.showAdminSalaryError('', statusLegend));

/** The salary table with its unit and month. All three change together, and only after loading has succeeded. */
function useSalaryTable() {
  const { maDonVi = '', tenChiNhanh = '' } = useUser();
  // Starts with the user's own unit and the current month. `rows` stays `undefined` until the
  // first success, which sets it apart from a table without rows.
  const [table, setTable] = useState({
    unit: { maDonVi, tenDonVi: tenChiNhanh },
    month: dayjs(),
    rows: undefined as AdminSalaryItem[] | undefined,
  });
  const [failed, setFailed] = useState(false);
  const ask = useLoadOnDemand();
  const touch = useFollowDay();
  // Without `change` it loads the same unit and month again. With `{ month }` the unit is kept,
  // and with `{ unit }` the month.
  const load = async (change?: Partial<typeof table>) => {
    if (change) touch();
    const { unit, month } = { ...table, ...change };
    setFailed(false);
    // The table is replaced in one go by the success callback. After a failure the old unit, month
    // and rows therefore still belong together. day.js counts months from 0: March is 2 and goes
    // out as 3.
    const well = await ask(
      getListSalaryDonVi(unit.maDonVi, month.month() + 1, month.year(), rows =>
        setTable({ unit, month, rows }),
      ),
    );
    // Compared strictly with `false`, so any other outcome, `undefined` included, doesn't count as
    // a failure.
    if (well === false) setFailed(true);
  };
  // An effect event can be called from the effect without being its dependency. With `load` as
  // one, the effect would run after each render, as `load` is created anew each time.
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);
  return { ...table, failed, load };
}

export default function AdminSalary() {
  const { unit, month, rows, failed, load } = useSalaryTable();
  const [search, setSearch] = useState('');
  const touch = useTouch();
  // Asks for the units only if the user may see them all; the same right decides below whether the
  // select is shown.
  const units = useFetch(isAdminSalaryAll() ? getDSDonViForSalary() : undefined, { reloads: false });
  const ask = useLoadOnDemand();
  // Taken from the loaded table, so a payslip is always asked for the month whose rows are on the
  // screen.
  const [thang, nam] = [month.month() + 1, month.year()];

  // Keeps its identity while the user types in the search field, and changes with the month
  // because `open` uses it.
  const renderItem = useCallback(
    ({ item, index }: { item: AdminSalaryItem; index: number }) => {
      const open = (salary: AdminSalaryItem) =>
        void ask(
          getSalaryDetail(salary.maNS_ID, thang, nam, ({ detail }) =>
            navigate('AdminSalaryDetail', { html: detail, salary, thang, nam }),
          ),
        );
      return <SalaryRow data={item} index={index} onPress={open} />;
    },
    [thang, nam, ask],
  );

  // The month bar and the unit select show what is loaded, not what was pressed last: a new choice
  // appears there only when its rows have arrived.
  return (
    <FeatureScreen
      slice={AdminSalarySlice}
      title={Strings.screens.admin.salary}
      right={
        <ButtonAction iconName="information-circle-outline" label="Chú thích màu" onPress={showLegend} />
      }
    >
      <MonthBar month={month} onChange={next => load({ month: next })} />
      {isAdminSalaryAll() && (
        <SearchableSelect
          items={units.data}
          read={units}
          multiple={false}
          allowSearch
          searchLabel="Tìm đơn vị"
          selectedItems={[unit]}
          renderItemText={({ tenDonVi }) => tenDonVi}
          checkSelected={([chosen], { maDonVi }) => chosen?.maDonVi === maDonVi}
          onSelected={([chosen]) => chosen && load({ unit: chosen })}
          style={styles.field}
        />
      )}
      <PlainInput
        style={[styles.field, styles.search]}
        value={search}
        onChangeText={text => {
          touch();
          setSearch(text);
        }}
        placeholder="Tên, mã nhân sự..."
        placeholderTextColor={AppColors.greyMVA}
        aria-label="Tên, mã nhân sự"
        autoCorrect={false}
        spellCheck={false}
        underlineColorAndroid="transparent"
      />
      <AppSectionList
        data={departmentsOf(rows ?? [], search)}
        renderItem={renderItem}
        renderItemSeparator={noLine}
        keyExtractor={keyOf}
        headerStyle={styles.head}
        titleSectionStyle={styles.department}
        dataSource={{ data: rows, state: failed ? 'failed' : 'loading', reload: () => void load() }}
        emptyText="No data"
      />
    </FeatureScreen>
  );
}

/**
 * `SalaryRow` draws its own lines. Like `keyOf`, this stands outside the component to stay the
 * same function at each render.
 */
const noLine = () => null;
const keyOf = ({ maNS_ID }: AdminSalaryItem) => String(maNS_ID);

const styles = StyleSheet.create({
  field: {
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    height: scaleSize(40),
    marginHorizontal: AppMetrics.padding,
    marginTop: scaleSize(10),
  },
  search: {
    ...AppTexts.body,
    marginBottom: scaleSize(10),
    ...unframed,
    paddingHorizontal: scaleSize(10),
    paddingVertical: 0,
  },
  head: { marginBottom: 0 },
  department: AppTexts.heading,
});
