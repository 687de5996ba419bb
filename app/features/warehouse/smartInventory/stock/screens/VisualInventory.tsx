import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { CapacityChart } from '@/components/reports/CapacityChart';
import { ReportPage, ReportPart } from '@/components/reports/ReportPage';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatNumber, sumOf } from '@/utils/numbers';

import { texts } from '../../texts';
import { emptyTextOf, useWarehouse, WarehouseField } from '../../WarehouseField';
import { LocationsInUse } from '../LocationsInUse';
import { getInfomationReport } from '../requests';
import { SmartInventorySlice } from '../slice';
import type { StockTimeItem } from '../types';

const columns: Column<StockTimeItem>[] = [
  { title: 'Thời gian', width: 40, text: ({ thoiGian }) => thoiGian },
  { title: 'Số cuộn', width: 30, text: ({ soCuon }) => formatNumber(soCuon), align: 'right' },
  { title: 'YDS', width: 30, text: ({ soLuong }) => formatNumber(soLuong), align: 'right' },
];

const totalOf = (rows: StockTimeItem[], field: 'soCuon' | 'soLuong') =>
  formatNumber(sumOf(rows, row => row[field]));

/** Report on how full a warehouse is and will be, and on the age of its fabric. */
export default function VisualInventory() {
  const [kho, setKho, khoRead] = useWarehouse();
  const report = useFetch(khoRead ? getInfomationReport({ id_Kho: kho.id_Kho }) : undefined);
  const toChoose = report.data?.duBaoKho.length ? undefined : emptyTextOf(kho);
  return (
    <FeatureScreen
      slice={SmartInventorySlice}
      title={texts.smartInventory}
      busy={false}
      right={
        <WarehouseField
          items={report.data?.listKho}
          read={report}
          value={kho}
          onChange={setKho}
          renderField={(name, open) => (
            <TouchableOpacity style={styles.button} onPress={open} hitSlop={8} role="button">
              <Text style={styles.name} numberOfLines={2}>
                {name}
              </Text>
            </TouchableOpacity>
          )}
        />
      }
    >
      <ReportPage dataSource={report}>
        {({ duBaoKho, stockTime, listViTriSuDung }) =>
          toChoose ? (
            <EmptyState text={toChoose} />
          ) : (
            <>
              <CapacityChart duBaoKho={duBaoKho} />
              {/* Hidden if the response lacks the names, as it then lacks the figures, too. */}
              {listViTriSuDung.some(({ day }) => day) && (
                <ReportPart title="Vị trí sử dụng">
                  <LocationsInUse rows={listViTriSuDung} />
                </ReportPart>
              )}
              {stockTime.some(({ thoiGian }) => thoiGian) && (
                <ReportPart title="Thời gian tồn kho">
                  <DataTable
                    columns={columns}
                    rows={stockTime}
                    idOf={({ thoiGian }) => thoiGian}
                    total={['Tổng', totalOf(stockTime, 'soCuon'), totalOf(stockTime, 'soLuong')]}
                  />
                </ReportPart>
              )}
            </>
          )
        }
      </ReportPage>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  button: {
    backgroundColor: AppColors.deepAccent,
    borderRadius: scaleSize(14),
    justifyContent: 'center',
    maxWidth: scaleSize(108),
    minHeight: scaleSize(28),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(1),
  },
  name: { ...AppTexts.badge, textAlign: 'center' },
});
