/*
 * Lets the user choose a period, at first from the start of this year until today, and dispatches
 * the export. The saga that handles the action does the check and the download.
 */
import { View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { dispatch } from '@/store/dispatch';
import { commonStyles } from '@/theme';
import dayjs from '@/utils/dates';

import { onExportReportEmpGrading } from '../actions';
import { EmpGradingSlice } from '../slice';

/**
 * A function and not a constant, so that "today" is worked out at each call, even if the app stays
 * open past midnight.
 */
const wholeYear = () => ({ from: dayjs().startOf('year'), to: dayjs() });

/** Exports the marks of a period as a spreadsheet. */
export default function EmpGradingReport() {
  const [days, setDays] = useTodayDefaults(wholeYear);
  // Year, month and day without separators: the 5th of March ends in `0305`.
  const [from, to] = [days.from, days.to].map(day => day.format('YYYYMMDD'));
  return (
    <FeatureScreen slice={EmpGradingSlice} title="Báo cáo chấm điểm">
      <View style={commonStyles.form}>
        <PeriodField required kind="range" label="Chọn ngày" value={days} onChange={setDays} stacked />
        <AppButton label="Tìm cả năm" role="other" onPress={() => setDays(wholeYear())} />
        <AppButton label="Export" role="do" onPress={() => dispatch(onExportReportEmpGrading(from, to))} />
      </View>
    </FeatureScreen>
  );
}
