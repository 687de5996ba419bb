/*
 * Shows the average result and the number of checks for each branch in a table. `useFetch` loads
 * the rows, `FetchedScroll` hands them to the table, and a tap on a row leads to the single
 * checks. The whole row travels along as `dataMain`, so the next screen can take the branch from
 * it without asking again.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';
import replaceChiNhanh from '@/utils/shorteners';

import { getReportMain } from '../requests';
import { LayoutMacSlice } from '../slice';
import type { LabelReportRow } from '../types';

/**
 * The widths add up to 100 (50 + 25 + 25), as they do in the detail table; widening one column
 * means narrowing another.
 */
const columns: Column<LabelReportRow>[] = [
  { title: 'Chi nhánh', width: 50, text: row => replaceChiNhanh(row.tenDonViCha) },
  {
    title: '% Trung bình',
    width: 25,
    text: row => formatNumberWithoutDecimal(row.avgPercent),
    align: 'center',
  },
  { title: 'Số lần kiểm', width: 25, text: row => row.soLanKiem, align: 'center' },
];

export default function LabelReport() {
  const report = useFetch(getReportMain({ lst_dv: '', from: '', to: '' }));
  return (
    <FeatureScreen slice={LayoutMacSlice} title="Báo cáo">
      <FetchedScroll dataSource={report}>
        {rows => (
          <DataTable
            columns={columns}
            rows={rows}
            idOf={row => row.madonvi}
            headColor={AppColors.deepAccent}
            emptyText={Strings.common.emptyList}
            onRowPress={dataMain => navigate('LayoutMac_Report_Detail', { dataMain })}
          />
        )}
      </FetchedScroll>
    </FeatureScreen>
  );
}
