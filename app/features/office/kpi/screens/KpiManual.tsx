import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { dayOfUnfinished, useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import { PeriodField } from '@/components/dates/PeriodField';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { SearchBox } from '@/components/inputs/SearchBox';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppMetrics, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { KpiHeads, KpiManualRow } from '../KpiManualRow';
import { getList, onUpdateKpi } from '../requests';
import { isFound, isToSave, type KpiRow, leftOut, replacedScores, rowsOf, scoresOf } from '../scores';

/** A leader grades the month of those below. */
export default function KpiManual() {
  const [month, setMonth] = useTodayDefaults(() => dayjs(dayOfUnfinished('kpi')));
  // What is typed belongs to its month.
  return <KpiMonth key={month.format('YYYY-MM')} month={month} onMonth={setMonth} />;
}

const idOf = ({ maNS_ID }: KpiRow) => maNS_ID;

function KpiMonth({ month: day, onMonth }: { month: Day; onMonth: (month: Day) => void }) {
  const month = { month: day.month() + 1, year: day.year() };
  const sheet = useCriteriaForm({
    kind: 'kpi',
    id: undefined,
    newFor: day.format('YYYY-MM'),
    read: (_, fillsIn) => getList({ ...month, edit: fillsIn ? 1 : 0 }),
    rowsOf: ({ results }) => rowsOf(results),
    idOf,
  });
  const { rows, changed } = sheet;
  const ask = useFetchOnDemand();
  const [search, setSearch] = useState('');
  const shows = useCallback((row: KpiRow) => isFound(row, search), [search]);
  const unsaved = leftOut(changed);
  return (
    <CriteriaScreen
      title="Đánh giá cấp dưới"
      about={day.format('MM/YYYY')}
      sheet={sheet}
      above={
        <>
          <View style={styles.choice}>
            <PeriodField
              required
              kind="month"
              label="Tháng"
              value={day}
              max="today"
              onChange={next => {
                const isMissed = sheet.isChanged && !sheet.unconfirmed;
                confirmDiscard(isMissed && !next.isSame(day, 'month'), () => onMonth(next));
              }}
              style={styles.month}
            />
            <SearchBox
              value={search}
              placeHolder="Tìm nhân sự"
              onChangeText={setSearch}
              onSubmit={() => {}}
              onClear={() => setSearch('')}
              style={styles.search}
            />
          </View>
          <KpiHeads />
        </>
      }
      shows={shows}
      renderRow={KpiManualRow}
      emptyText={rows.length ? 'Không tìm thấy nhân sự' : 'Không có nhân sự nào để đánh giá trong tháng này'}
      saves={[
        {
          label: 'Lưu',
          // Invalid scores aren't sent: they stay in the form, and a message names them.
          part: { rows: isToSave },
          unchanged: true,
          validate: filled =>
            !filled.changed.length && ['Dữ liệu không có thay đổi', unsaved].filter(Boolean).join('\n\n'),
          send: async ({ changed: own }, stored) => {
            const newest = await ask(getList({ ...month, edit: 1 }));
            if (!newest || !(await confirmOverwrite(replacedScores(own, newest.results)))) return undefined;
            return onUpdateKpi(scoresOf(own, month), () => stored());
          },
        },
      ]}
      tellSaved={() => {
        AppGlobals.showToast({ type: 'success', text1: 'Cập nhật thành công' });
        if (unsaved) void dialogs.tell('Thông báo', unsaved, 'warning');
      }}
      decisions={[
        { label: 'Đánh giá', visible: () => rows.some(({ canEdit }) => canEdit), open: sheet.begin },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  choice: { alignItems: 'center', flexDirection: 'row', paddingRight: scaleSize(5) },
  month: { flex: 1, minHeight: AppMetrics.thumb },
  search: {
    borderColor: AppColors.secondary2,
    borderRadius: 3,
    borderWidth: 1,
    height: AppMetrics.thumb,
    marginLeft: 0,
  },
});
