import { StyleSheet } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { stateNamed } from '@/components/rows/stateNamed';
import { useParams } from '@/navigation/useParams';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { gatePassDecisions, isSigned } from '../decisions';
import { getPhieuXuatRaCongDetail } from '../requests';
import { GatePassSlice } from '../slice';
import type { PhieuRaCongLineItem } from '../types';

const day = (date: string) => formatDate(date, 'DD/MM/YYYY');

const renderLine = ({ item }: { item: PhieuRaCongLineItem }) => (
  <InfoListItem
    leftIcon={<Icon name="cube-outline" size={28} color={AppColors.orange} />}
    title={item.maHang}
    description={item.khachHang}
    topRight={formatNumber(item.soLuong)}
    topRightStyle={commonStyles.amount}
    bottomRight={day(item.ngay)}
    style={styles.line}
  />
);

export default function PhieuRaCong_Detail() {
  const { id_PhieuXuat_RaCong } = useParams<'PhieuRaCong_Detail'>();
  const detail = useFetch(getPhieuXuatRaCongDetail({ id_PhieuXuat_RaCong }));
  const pass = detail.data?.result;
  return (
    <DocumentScreen
      slice={GatePassSlice}
      title="Chi tiết phiếu ra cổng"
      dataSource={{ ...detail, data: pass }}
      rows={
        pass && [
          { label: 'Số phiếu xuất', value: pass.so_PhieuXuatChiTiet },
          { label: 'Nhóm', value: pass.nhom },
          { label: 'Chi nhánh', value: pass.tenChiNhanh },
          { label: 'Ngày lập', value: day(pass.ngayLap) },
          { label: 'Số lượng', value: formatNumber(pass.soLuong_Xuat) },
          {
            label: 'Trạng thái',
            state: isSigned(pass) ? { name: pass.trangThai, tone: 'done' } : stateNamed(pass.trangThai),
          },
          { label: 'Người lập', value: pass.tenNguoiLap },
          { label: 'Phê duyệt 1', value: pass.nguoiDuyet1 },
          { label: 'Phê duyệt 2', value: pass.nguoiDuyet2 },
          { label: 'Phê duyệt 3', value: pass.nguoiDuyet3 },
          { label: 'Phê duyệt 4', value: pass.nguoiDuyet4 },
        ]
      }
      heading={<InfoRow name="Chi tiết phiếu" />}
      lines={detail.data?.listPhieuXuat_ChiTiet}
      emptyText="Phiếu chưa có hàng nào"
      renderLine={renderLine}
      separator={Divider}
      decisions={gatePassDecisions}
    />
  );
}

const styles = StyleSheet.create({ line: { paddingHorizontal: scaleSize(10) } });
