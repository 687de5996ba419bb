/*
 * Shows the profit of a year by branch and month, and lets those with the right approve months in
 * a dialog. The year drives two fetches, one for the profits and one for the approved months.
 * After a save the dialog's callbacks bring both up to date, either from the reply or by asking
 * again.
 */
import { useMemo, useState } from 'react';

import { SettingButton } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { usePeriod } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';
import { dialogs } from '@/notices/dialogs';
import dayjs from '@/utils/dates';
import { hasRight } from '@/utils/PermissionHelpers';

import { rights } from '../../rights';
import { texts } from '../../texts';
import { ApproveMonths } from '../ApproveMonths';
import { profitTable } from '../profit';
import { getApprovalProfitMonths, getPRBeforeData } from '../requests';

/**
 * This is a function, not an answer: the right is looked up when the component calls it.
 */
const adminLockProfit = hasRight(rights.approveProfit);

/** What the branches earned in a year, month by month; some may say which months are approved. */
export default function ReportProfit() {
  const [day, period] = usePeriod('year', { label: 'Chọn năm', min: dayjs('2012-01-01'), max: 'today' });
  const year = day.year();
  const report = useFetch(getPRBeforeData(year));
  const profits = report.data?.data;
  // The rows come from the builder too, as it decides the order of the branches.
  const { branches, columns } = useMemo(() => profitTable(profits ?? []), [profits]);
  const approves = adminLockProfit();
  // Hooks must run on every render, so without the right the hook is still called, but with no
  // request.
  const months = useFetch(approves ? getApprovalProfitMonths(year) : undefined);
  const [open, setOpen] = useState(false);
  return (
    <WideReport
      title={texts.loiNhuanTruocThue}
      right={approves && <SettingButton label="Duyệt các tháng" onPress={() => setOpen(true)} />}
      report={report}
      columns={columns}
      stay={2}
      rows={branches}
      rowHeight={NAME_HEIGHT}
    >
      {period}
      <ApproveMonths
        year={year}
        months={months}
        visible={open}
        onClose={() => setOpen(false)}
        onSaved={profit => {
          // The reply to a save holds the profits of the year but not the months, so these are
          // asked for again.
          months.reload();
          report.change(() => profit);
        }}
        onError={async (code, message) => {
          // The message is awaited first, so the reloads start after it.
          await dialogs.tell(code, message, 'error');
          // The change may be saved although the request failed.
          months.reload();
          report.reload();
        }}
      />
    </WideReport>
  );
}
