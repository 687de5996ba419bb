/*
 * Lists the stored laboratory reports of a month or a whole year in sections by kind. The chosen
 * period goes into the request, and the rows that come back supply both the sections and the
 * counts in their titles. Tapping a report opens it by its id and kind. The header's button opens
 * the same screen with null for both, which makes that screen start with its filter instead of a
 * stored report.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FilterIconButton } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import replaceChiNhanh from '@/utils/shorteners';

import { Field } from '../Field';
import { PeriodChoice } from '../PeriodChoice';
import { approvalsOf, thisMonth, thisYear } from '../reports';
import { getReportMain_Lab } from '../requests';
import type { LabTestReportItem } from '../types';

/**
 * Goes along as `ID_Nguon` with each document that is opened from this list.
 */
const INTERNAL = 3;

/**
 * The document button stands beside the touchable fields, not inside them, so the card has two
 * separate targets.
 */
const renderReport = ({ item: report }: { item: LabTestReportItem }) => {
  // Renamed because the route `VanPhongSo` takes the id in this spelling. Comparing it with `> 0`
  // below matters: a bare 0 before `&&` would itself be rendered, and React Native fails on a
  // number outside a `Text`.
  const { id_baoCao, id_dm_loaiBaoCao, id_vanBanBaoCao_VPS: Id_VanBan } = report;
  const approvals = approvalsOf(report);
  return (
    <View style={styles.report}>
      <TouchableOpacity
        style={styles.fields}
        role="button"
        onPress={() => navigate('LabTestReportDetail', { id_baoCao, id_dm_loaiBaoCao })}
      >
        <Field label="Chi nhánh" value={replaceChiNhanh(report.tenDayDu)} strong />
        <Field label="Khách hàng" value={report.tenKhachHang} strong />
        <Field label="Người tạo" value={report.usernameUpdated} />
        <Field label="Ngày tạo" value={formatDate(report.timeUpdated || null, 'DD/MM/YYYY HH:mm')} />
        {approvals.length > 0 && <Text style={AppTexts.strong}>{approvals.join('   ')}</Text>}
      </TouchableOpacity>
      {Id_VanBan > 0 && (
        <AppButton
          label="Xem VPS"
          role="other"
          onPress={() =>
            navigate('VanPhongSo', { data: { Id_VanBan, ID_Nguon: INTERNAL, from: 'notification' } })
          }
          style={styles.button}
        />
      )}
    </View>
  );
};

/**
 * Used for the sections and for the counts in `titleOf`, so that both agree on which reports
 * belong together.
 */
const kindOf = ({ ten_loaiBaoCao }: LabTestReportItem) => ten_loaiBaoCao;

/** The reports that the laboratories have stored, by kind. */
export default function LabTestReport() {
  // Month and year share one state, so each handler below has to pass on the half that it doesn't
  // change.
  const [{ month, year }, setPeriod] = useTodayDefaults(() => ({ month: thisMonth(), year: thisYear() }));
  // A null month asks for the whole year. The year has no such meaning, and `!` relies on one
  // being chosen.
  const reports = useFetch(getReportMain_Lab({ month: month.value, year: year.value! }));
  const rows = reports.data?.results;
  // Changes only with the rows, so the counts fit the list shown and the function is otherwise
  // kept between renderings.
  const titleOf = useMemo(
    () => (report: LabTestReportItem) => {
      const kind = kindOf(report);
      // Counts over all loaded rows, so any report of a section yields the same title. With three
      // reports of kind A and one of kind B, the titles are "A - 3 ĐH" and "B", as a single report
      // gets no count.
      const count = rows?.filter(other => kindOf(other) === kind).length ?? 0;
      return count > 1 ? `${kind} - ${count} ĐH` : kind;
    },
    [rows],
  );
  return (
    <FeatureScreen
      title="DS báo cáo"
      right={
        <FilterIconButton
          label="Lập báo cáo"
          onPress={() => navigate('LabTestReportDetail', { id_baoCao: null, id_dm_loaiBaoCao: null })}
        />
      }
    >
      <PeriodChoice
        month={month}
        year={year}
        onMonth={chosen => setPeriod({ month: chosen, year })}
        onYear={chosen => setPeriod({ month, year: chosen })}
      />
      <SectionedRows
        data={rows ?? []}
        sectionOf={kindOf}
        titleOf={titleOf}
        renderItem={renderReport}
        keyExtractor={({ id_baoCao }) => String(id_baoCao)}
        dataSource={reports}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  report: { paddingHorizontal: AppMetrics.padding, paddingVertical: scaleSize(8), rowGap: scaleSize(8) },
  fields: { rowGap: scaleSize(4) },
  button: { alignSelf: 'flex-end', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(14) },
});
