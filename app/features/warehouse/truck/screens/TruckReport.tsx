/*
 * Shows the report on trucks for one branch and period as a printable page. Branch and period are
 * local state from which each drawing builds the query; the reply brings both the report's HTML
 * and the branches for the picker. Until there is data, a placeholder for loading or retrying
 * takes the page's place.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { PrintedText } from '@/components/files/PrintedText';
import { useFetch } from '@/components/hooks/useFetch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { commonStyles } from '@/theme';
import { asText } from '@/utils/common';
import dayjs from '@/utils/dates';

import { reportFile, shortBranch, shortPeriod } from '../report';
import { getTruckReportRequesting } from '../requests';
import { TruckSlice } from '../slice';

/**
 * Has the shape of the entries in the reply's `dsDonVi`, so a branch picked from there can replace
 * the user's own directly.
 */
interface Branch {
  maDonVi: string;
  tenDonVi: string;
}

const PAPER = { width: 600, height: 1024 };

/**
 * Format that `ReportQuery` requires for both days: 8 March 2024 is sent as "08/03/2024".
 */
const written = 'DD/MM/YYYY';

/** First branch that the user is responsible for, or else their own. */
function useOwnBranch(): Branch {
  const { listChiNhanh, maChiNhanh, tenDonVi } = useUser();
  // `?.[0]` is undefined for a missing list and for an empty one, so both lead to the user's own
  // branch.
  return listChiNhanh?.[0] ?? { maDonVi: asText(maChiNhanh), tenDonVi: asText(tenDonVi) };
}

export default function TruckReport() {
  // The hook runs at each drawing, as hooks must, but its result counts only the first time. Later
  // the user's choice stands.
  const [branch, setBranch] = useState<Branch>(useOwnBranch());
  // Starts seven days back and includes today, so the default covers eight calendar days: on 8
  // March it begins on 1 March.
  const [period, setPeriod] = useTodayDefaults(() => ({ from: dayjs().subtract(7, 'day'), to: dayjs() }));
  const [choosing, setChoosing] = useState(false);
  /** Branches to choose from. They come with each report, and stay available while the next one is loading. */
  const [branches, setBranches] = useState<Branch[]>();
  const query = {
    maDonVi: branch.maDonVi,
    page: 1,
    batDau: period.from.format(written),
    ketThuc: period.to.format(written),
  };
  const report = useFetch<{ result: string; dsDonVi: Branch[] }>(
    answer =>
      getTruckReportRequesting(query, reply => {
        // Copies the branches out before passing the reply on, as the picker must not depend on
        // `report.data`.
        setBranches(reply.dsDonVi);
        answer(reply);
      }),
    { reloads: false },
  );
  // The file name is made from the same branch and period as the query. Branch "02" from
  // 25/02/2024 to 08/03/2024 gives "truck_022502202408032024".
  return (
    <FeatureScreen slice={TruckSlice} title={Strings.screens.truck.truckReport}>
      <View style={styles.filters}>
        <SelectField
          label=""
          value={shortPeriod(period)}
          onPress={() => setChoosing(true)}
          style={commonStyles.flex}
        />
        <ChoiceField
          required
          label=""
          title="Chi nhánh"
          items={branches}
          read={report}
          value={branch}
          idOf={({ maDonVi }) => maDonVi}
          textOf={({ tenDonVi }) => shortBranch(tenDonVi)}
          onChange={setBranch}
          style={commonStyles.flex}
        />
      </View>
      <PeriodSheet
        kind="range"
        visible={choosing}
        title={Strings.screens.calendar.filter.timeRange}
        value={period}
        onChange={setPeriod}
        max="today"
        onClose={() => setChoosing(false)}
      />
      {report.data ? (
        <PrintedText html={report.data.result} name={reportFile(branch.maDonVi, period)} paper={PAPER} />
      ) : (
        <LoadingOrRetry dataSource={report} failed="Chưa tải được báo cáo" />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ filters: { flexDirection: 'row' } });
