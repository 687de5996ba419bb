import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { RecordRows } from '@/components/documents/RecordRows';
import { recordWithId, useSliceRecord } from '@/components/documents/sliceRecord';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { MediaViewer } from '@/components/media/MediaViewer';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import { getBusinessPlanDetail } from '../actions';
import { comparisonOf, type ComparisonRow } from '../comparison';
import { planDecisions } from '../decisions';
import { BusinessPlanSlice } from '../slice';
import { isStageKnown, planState } from '../stages';
import type { OpenPlan } from '../types';

const lossColor = ({ loss }: ComparisonRow['p1']) => (loss ? AppColors.danger : undefined);

const columns: Column<ComparisonRow>[] = [
  { title: 'So sánh ($)', width: 22, text: row => row.name },
  { title: 'P1', width: 23, text: row => row.p1.price, color: row => lossColor(row.p1), align: 'right' },
  { title: 'Tỷ lệ P1', width: 19, text: row => row.p1.ratio, align: 'right' },
  { title: 'P2', width: 19, text: row => row.p2.price, color: row => lossColor(row.p2), align: 'right' },
  { title: 'Tỷ lệ P2', width: 17, text: row => row.p2.ratio, align: 'right' },
];

function rowsOf(plan: OpenPlan) {
  return [
    { label: 'Mã hàng', value: plan.maHang },
    { label: 'Kiểu dáng', value: plan.tenKieuDangSanPham },
    { label: 'Ngày lập', value: formatDate(plan.ngayLap, 'DD/MM/YYYY') },
    isStageKnown(plan) && { label: 'Trạng thái', state: planState(plan) },
    plan.deNghi_HuyDuyet && { label: 'Đề nghị', value: 'Hủy duyệt', color: AppColors.danger },
  ];
}

function Picture({ path }: { path: string }) {
  const [open, setOpen] = useState(false);
  const uri = fileUrl(path);
  return (
    <>
      <TouchableOpacity
        style={styles.frame}
        onPress={() => setOpen(true)}
        role="button"
        aria-label="Hình ảnh sản phẩm"
      >
        <Image source={{ uri }} style={styles.picture} resizeMode="contain" resizeMethod="resize" />
      </TouchableOpacity>
      <MediaViewer fileMedia={open ? { uri } : null} onClose={() => setOpen(false)} />
    </>
  );
}

export default function BusinessPlanDetail() {
  const { maHang_ID } = useParams<'BusinessPlanDetail'>();
  const { bangTinh, bangTinhGiaThanh_ChiTiet } = useAppSelector(state => state.BusinessPlanReducer);
  const plan = recordWithId(bangTinh, maHang_ID, held => held.maHang_ID);
  const leave = useCloseScreen();
  return (
    <DocumentScreen
      slice={BusinessPlanSlice}
      title={Strings.screens.Approval.businessPlanDetail}
      dataSource={useSliceRecord(plan, getBusinessPlanDetail({ maHang_ID }))}
      rows={plan && rowsOf(plan)}
      heading={
        plan && (
          <>
            <DataTable
              columns={columns}
              rows={comparisonOf(plan, plan.thongTinP2)}
              idOf={({ name }) => name}
            />
            <RecordRows
              rows={[
                {
                  icon: 'layers-outline',
                  label: 'Danh sách NPL',
                  value: `${bangTinhGiaThanh_ChiTiet.length} vật tư`,
                  onPress: () => navigate('BusinessPlanNPL', { maHang_ID }),
                },
              ]}
            />
            {plan.hinhAnh && <Picture path={plan.hinhAnh} />}
          </>
        )
      }
      decisions={planDecisions}
      // If the plan's stage isn't in the response, only the list shows the result of the decision.
      onDecided={plan && !isStageKnown(plan) ? leave : undefined}
    />
  );
}

const styles = StyleSheet.create({
  frame: {
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(6),
    borderWidth: 1,
    margin: scaleSize(10),
    padding: scaleSize(6),
  },
  picture: { height: scaleSize(200) },
});
