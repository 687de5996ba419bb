import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { useFetch } from '@/components/hooks/useFetch';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { CapacityChart } from '@/components/reports/CapacityChart';
import { ReportPage, ReportPart } from '@/components/reports/ReportPage';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { BranchField } from '@/components/select/BranchField';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { AppTexts } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber, sumOf } from '@/utils/numbers';

import { useBranch } from '../../branch';
import { texts } from '../../texts';
import { locationsFigure, weeksOf } from '../report';
import { getInventoryVisualReport } from '../requests';
import { InventoryReportSlice } from '../slice';
import { type BaoCaoItem, LIST_COUNT_MONTH } from '../types';

const columns: Column<BaoCaoItem>[] = [
  { title: 'Khách hàng', width: 50, text: ({ tenKhachHang }) => tenKhachHang },
  { title: 'Carton', width: 25, text: ({ soLuongThung }) => formatNumber(soLuongThung), align: 'right' },
  { title: 'PCS', width: 25, text: ({ soLuong_SanPham }) => formatNumber(soLuong_SanPham), align: 'right' },
];

const totalOf = (rows: BaoCaoItem[], field: 'soLuongThung' | 'soLuong_SanPham') =>
  formatNumber(sumOf(rows, row => row[field] ?? 0));

const months = LIST_COUNT_MONTH.map(({ countMonth, nameCountMont }) => ({
  id: countMonth,
  name: nameCountMont,
}));

/** Finished goods of a branch, and how full its warehouse is and will be. */
export default function InventoryReport() {
  const [branch, setBranch, branchRead] = useBranch();
  const report = useFetch(branchRead ? getInventoryVisualReport({ maCN: branch.maCN }) : undefined);
  const [countMonth, setCountMonth] = useState(months[0].id);
  return (
    <FeatureScreen slice={InventoryReportSlice} title={texts.visualReport} busy={false}>
      <BranchField
        items={report.data?.listChiNhanh}
        read={report}
        value={branch}
        onChange={setBranch}
        onClear={() => setBranch()}
      />
      <ReportPage dataSource={report}>
        {({ duBaoKho, listBaoCao, listViTri, stockTime }) => (
          <>
            {stockTime !== '' && (
              <Text style={styles.time}>Cập nhật lúc {formatDate(stockTime, 'HH:mm DD/MM/YYYY')}</Text>
            )}
            {listViTri.some(({ phanTram }) => phanTram !== undefined) && (
              <ReportPart title="Vị trí sử dụng">
                <FigureChart figure={locationsFigure(listViTri)} />
              </ReportPart>
            )}
            {(!listBaoCao.length || listBaoCao.some(({ tenKhachHang }) => tenKhachHang)) && (
              <ReportPart title="Tồn kho theo khách hàng">
                <DataTable
                  columns={columns}
                  rows={listBaoCao}
                  idOf={({ tenKhachHang }) => tenKhachHang}
                  total={
                    listBaoCao.length > 0 && [
                      'Tổng',
                      totalOf(listBaoCao, 'soLuongThung'),
                      totalOf(listBaoCao, 'soLuong_SanPham'),
                    ]
                  }
                  emptyText={Strings.common.emptyList}
                />
              </ReportPart>
            )}
            <CapacityChart duBaoKho={duBaoKho.slice(0, weeksOf(countMonth))} asWritten />
            <ChoiceChips
              label="Dự báo"
              entries={months}
              isChosen={id => id === countMonth}
              onPress={setCountMonth}
              inLine
            />
          </>
        )}
      </ReportPage>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ time: { ...AppTexts.aside, textAlign: 'right' } });
