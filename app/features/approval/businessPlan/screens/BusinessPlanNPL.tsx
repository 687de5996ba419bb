import { ScrollView, StyleSheet } from 'react-native';

import { recordWithId } from '@/components/documents/sliceRecord';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';

import { BusinessPlanSlice } from '../slice';
import type { VatTuItem } from '../types';

const columns: Column<VatTuItem>[] = [
  { title: 'Tên vật tư', width: 30, text: line => line.tenChungLoaiVatTu },
  { title: 'Định mức', width: 16, text: line => line.dinhMuc_DatHang, align: 'right' },
  { title: 'Đơn giá', width: 16, text: line => line.donGia, align: 'right' },
  { title: 'Thành tiền', width: 16, text: line => line.thanhTien, align: 'right' },
  { title: 'NCC', width: 30, text: line => line.tenNhaCungCap },
];

export default function BusinessPlanNPL() {
  const { maHang_ID } = useParams<'BusinessPlanNPL'>();
  const { bangTinh, bangTinhGiaThanh_ChiTiet } = useAppSelector(state => state.BusinessPlanReducer);
  const plan = recordWithId(bangTinh, maHang_ID, held => held.maHang_ID);
  return (
    <FeatureScreen slice={BusinessPlanSlice} title="Danh sách NPL">
      <ScrollView contentContainerStyle={styles.content}>
        <DataTable
          columns={columns}
          rows={plan ? bangTinhGiaThanh_ChiTiet : []}
          idOf={(_, index) => index}
          emptyText={Strings.common.emptyList}
        />
      </ScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 100 } });
