import { StyleSheet, View } from 'react-native';

import { FigureChart } from '@/components/charts/FigureChart';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { ReportPart } from '@/components/reports/ReportPage';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { Strings } from '@/i18n';
import { scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { emptyTextOf, WarehouseField } from '../../../WarehouseField';
import { useAccessoryWarehouse } from '../../warehouse';
import { shelfTotals, stockTimeFigure } from '../report';
import { getListReportAttachmentInventory } from '../requests';

/** Age of the accessories in a warehouse, and the number of shelves they take. */
export default function KhoPL_TrucQuan_Report() {
  const [kho, setKho, ready] = useAccessoryWarehouse();
  const report = useFetch(ready ? getListReportAttachmentInventory(kho) : undefined);
  return (
    <FeatureScreen title="Chi tiết trực quan">
      <WarehouseField items={report.data?.listKho ?? []} read={report} value={kho} onChange={setKho} />
      <FetchedScroll dataSource={report}>
        {({ result, listTrucQuan }) => {
          const { used, all, soLuong, soLuong_Thung, percent } = shelfTotals(result, listTrucQuan);
          return (
            <View style={styles.page}>
              <FigureStrip
                figures={[
                  { label: 'Đang sử dụng', value: `${formatNumberWithoutDecimal(percent)}%` },
                  { label: 'Số kệ', value: `${used} / ${all}` },
                ]}
              />
              <View>
                <RecordRows
                  rows={[
                    { label: 'Số lượng', value: formatNumberWithoutDecimal(soLuong) },
                    { label: 'Số kiện', value: formatNumberWithoutDecimal(soLuong_Thung) },
                  ]}
                />
              </View>
              <ReportPart title="Stock time">
                <FigureChart
                  figure={stockTimeFigure(result)}
                  height={scaleSize(280)}
                  emptyText={emptyTextOf(kho) ?? Strings.common.emptyList}
                />
              </ReportPart>
            </View>
          );
        }}
      </FetchedScroll>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleSize(16), paddingHorizontal: scaleSize(12) } });
