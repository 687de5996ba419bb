import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { asText } from '@/utils/common';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import replaceChiNhanh from '@/utils/shorteners';

import { getReportMain } from '../actions';
import { LayoutMacSlice } from '../slice';
import type { LabelReportRow } from '../types';

const columns: Column<LabelReportRow>[] = [
  { title: 'Chi nhánh', width: 50, text: row => replaceChiNhanh(row.tenDonViCha) },
  {
    title: '% Trung bình',
    width: 25,
    text: row => formatNumberWithoutDecimal(row.avgPercent),
    align: 'center',
  },
  { title: 'Số lần kiểm', width: 25, text: row => asText(row.soLanKiem), align: 'center' },
];

export default function LabelReport() {
  const report = useReply<LabelReportRow[]>(answer =>
    getReportMain({ lst_dv: '', from: '', to: '' }, answer),
  );
  return (
    <FeatureScreen slice={LayoutMacSlice} title="Báo cáo">
      <ReplyScroll of={report}>
        {rows => (
          <DataTable
            columns={columns}
            rows={rows}
            idOf={row => row.madonvi}
            headColor={AppColors.deepAccent}
            onRowPress={dataMain => navigate('LayoutMac_Report_Detail', { dataMain })}
          />
        )}
      </ReplyScroll>
    </FeatureScreen>
  );
}
