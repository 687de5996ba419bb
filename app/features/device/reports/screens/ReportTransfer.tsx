/*
 * Shows for each branch how many machines it has and how many were borrowed, rented, lent,
 * returned, lost or disposed of in a period. useDays supplies both the days for the request and
 * the field that changes them. The field is drawn as a child of the report, so a change there
 * leads to a new request.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { NAME_HEIGHT, namesOf } from '@/components/reports/WideReport';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors } from '@/theme';

import { count } from '../columns';
import { useDays } from '../filters';
import { getListReportTransfer } from '../requests';
import type { BranchMoves } from '../types';
import { WideReport } from '../WideReport';

/**
 * One width for the names and the figures alike. The ten columns add up to 230, whereas those of
 * the TableReport screens in this folder add up to 100.
 */
const WIDTH = 23;

const columns: WideColumn<BranchMoves>[] = [
  namesOf('Chi nhánh', WIDTH, ({ tenChiNhanh }) => tenChiNhanh),
  count('Tại CN', WIDTH, ({ soLuongTaiChiNhanh }) => soLuongTaiChiNhanh),
  count('Quản lý', WIDTH, ({ soLuongMua }) => soLuongMua),
  count('Mượn NB', WIDTH, ({ soLuongMuonNoiBo }) => soLuongMuonNoiBo),
  count('Mượn ngoài', WIDTH, ({ soLuongMuonNgoai }) => soLuongMuonNgoai),
  count('Thuê ngoài', WIDTH, ({ soLuongThueNgoai }) => soLuongThueNgoai),
  count('Cho mượn', WIDTH, ({ soLuongChoMuon }) => soLuongChoMuon),
  count('Trả thuê', WIDTH, ({ soLuongDaTra }) => soLuongDaTra),
  count('Mất', WIDTH, ({ soLuongMat }) => soLuongMat),
  count('Thanh lý', WIDTH, ({ soLuongThanhLy }) => soLuongThanhLy),
];

/** Which machines came to a branch and left it. */
export default function ReportTransfer() {
  const [days, period] = useDays(-15, 0);
  const report = useFetch(getListReportTransfer(days));
  return (
    <WideReport
      headColor={AppColors.orangeMVA}
      rowHeight={NAME_HEIGHT}
      title="Báo cáo luân chuyển"
      report={report}
      columns={columns}
      rows={report.data?.result}
    >
      {period}
    </WideReport>
  );
}
