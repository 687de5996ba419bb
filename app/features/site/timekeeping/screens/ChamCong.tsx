/*
 * Lets users clock in or out and shows attendance, either their own days or one branch on one day.
 * The buttons call clock, which dispatches setChamCong and waits for it; its success callback asks
 * the shown list to reload. OwnDays and BranchDay each read their own page from ChamCongSlice and
 * pass it through usePagedList to a DataTable. Just one of them is mounted at a time, so the
 * branch chosen in BranchDay is forgotten on switching views.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { ChoiceField } from '@/components/select/ChoiceField';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { nameBelow } from '@/components/tables/nameBelow';
import { getHrm_ListChiNhanh } from '@/features/hrm/people/requests';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatchAndWait } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { AppColors, AppFonts } from '@/theme';
import { formatDate } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';

import { setChamCong } from '../actions';
import { getList, getOne } from '../requests';
import { isToday, timeOf, weekdayOf } from '../rules';
import { ChamCongSlice } from '../slice';
import type { ChamCongItem, Direction } from '../types';

const OWN = 'own';
const BRANCH = 'branch';
const views = [
  { id: OWN, name: 'Của tôi' },
  { id: BRANCH, name: 'Theo chi nhánh' },
] as const;

/**
 * Completes the success message: 'IN' gives "Chấm công vào thành công".
 */
const directions = { IN: 'vào', OUT: 'ra' };

/** Clocking in and out, with one's own days and those of a branch. */
export default function ChamCong() {
  const [view, setView] = useState<(typeof views)[number]['id']>(OWN);
  const [clocking, setClocking] = useState(false);
  // Keeps both buttons disabled from the tap until the dispatched action is over, so a second tap
  // can't send the presence twice.
  const clock = async (status: Direction) => {
    setClocking(true);
    await dispatchAndWait(
      setChamCong(status, () => {
        // Belongs in the success callback: the lists on the screen were loaded before the new time
        // was recorded and would go on showing the old state.
        reloadShown();
        AppGlobals.showToast({ type: 'success', text1: `Chấm công ${directions[status]} thành công` });
      }),
    );
    setClocking(false);
  };
  return (
    <FeatureScreen slice={ChamCongSlice} busy={clocking} title="Chấm công (thử nghiệm)">
      <SegmentedHeader listItem={views} value={view} onSelectedItem={setView} />
      {view === OWN ? <OwnDays /> : <BranchDay />}
      <ButtonBar
        buttons={[
          { label: 'Chấm công vào', disabled: clocking, onPress: () => void clock('IN') },
          {
            label: 'Chấm công ra',
            fill: AppColors.green,
            disabled: clocking,
            onPress: () => void clock('OUT'),
          },
        ]}
      />
    </FeatureScreen>
  );
}

/**
 * Shared by both tables. Each puts a first column of width 60 before these two of 20, which makes
 * 100 in total, so a change of one width affects the others.
 */
const times: Column<ChamCongItem>[] = [
  { title: 'Vào', width: 20, align: 'center', text: ({ timeIn }) => timeOf(timeIn) },
  { title: 'Ra', width: 20, align: 'center', text: ({ timeOut }) => timeOf(timeOut) },
];

const days: Column<ChamCongItem>[] = [
  {
    title: 'Ngày',
    width: 60,
    // The plain-text form of the cell, with the weekday above the date; it has to stay in step
    // with the words drawn by `element`.
    text: record => `${weekdayOf(record)}\n${formatDate(record.date, 'DD-MM-YYYY')}`,
    // Draws the same two lines, but can style the weekday: on the current day "Hôm nay" is bold
    // and red. On other days the style is false, which React Native ignores.
    element: record => (
      <>
        <Text style={isToday(record) && styles.today}>{weekdayOf(record)}</Text>
        {`\n${formatDate(record.date, 'DD-MM-YYYY')}`}
      </>
    ),
  },
  ...times,
];
const dayOf = ({ date }: ChamCongItem) => date;
/**
 * The query for one's own days, which has no conditions. As a constant it is the same object on
 * each render, whereas a literal in OwnDays would look like a new query each time.
 */
const nothing = {};

function OwnDays() {
  const { dataOne, requesting } = useAppSelector(state => state.ChamCongReducer);
  // Takes the rows out and hands all other list properties on to the table unchanged. The slice's
  // requesting flag is added because it isn't part of the page itself.
  const { data, ...list } = usePagedList({ ...dataOne, requesting }, getOne, nothing, {
    emptyText: 'Bạn chưa chấm công ngày nào',
  });
  return <DataTable columns={days} rows={data} idOf={dayOf} textSize={15} {...list} />;
}

const people: Column<ChamCongItem>[] = [
  {
    title: 'Nhân sự',
    width: 60,
    ...nameBelow(
      ({ maNS }) => maNS,
      ({ hoTen }) => hoTen,
    ),
  },
  ...times,
];
/**
 * The same key as getList uses for its rows; it is unique because the table shows a single day.
 */
const codeOf = ({ maNS }: ChamCongItem) => maNS;

function BranchDay() {
  const { maChiNhanh: own } = useUser();
  const { data: held, requesting } = useAppSelector(state => state.ChamCongReducer);
  const branches = useFetch(getHrm_ListChiNhanh(), { reloads: false });
  // Starts with the user's own branch. The initial value counts on the first render alone, so a
  // later change of the user's branch doesn't override the choice.
  const [maChiNhanh, setBranch] = useState(own);
  const [day, setDay] = useDay();
  // The query is built from the chosen branch and day, so changing either asks for another list.
  // While no branch is known, as for a user without one, it is undefined instead of a query with
  // an empty branch.
  const { data, ...list } = usePagedList(
    { ...held, requesting },
    getList,
    maChiNhanh ? { maChiNhanh, date: day.format('YYYY-MM-DD') } : undefined,
    { emptyText: 'Chưa có ai chấm công trong ngày này' },
  );
  return (
    <>
      <View style={styles.choice}>
        <ChoiceField
          required
          label="Chi nhánh"
          stacked
          style={styles.field}
          items={branches.data}
          read={branches}
          chosenId={maChiNhanh}
          idOf={({ maDonVi }) => maDonVi}
          textOf={({ tenChiNhanh }) => replaceChiNhanh(tenChiNhanh)}
          onChange={({ maDonVi }) => setBranch(maDonVi)}
        />
        <PeriodField
          required
          kind="day"
          label="Ngày"
          stacked
          style={styles.field}
          value={day}
          max="today"
          onChange={setDay}
        />
      </View>
      <DataTable columns={people} rows={data} idOf={codeOf} textSize={15} {...list} />
    </>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row' },
  field: { flex: 1 },
  today: { ...AppFonts.bold, color: AppColors.red },
});
