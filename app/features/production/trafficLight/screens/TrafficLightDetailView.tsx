import { StyleSheet } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { getTrafficLightDetail } from '../requests';
import { TrafficLightSlice } from '../slice';
import type { FoundDefect } from '../types';

const renderDefect = ({ item }: { item: FoundDefect }) => (
  <InfoListItem
    leftIcon={<Icon name="alert-circle-outline" size={24} color={AppColors.danger} />}
    title={item.ten_Loi_TV}
    description={item.ten_Loi_NguyenNhan_TV}
    style={styles.defect}
  />
);

export default function TrafficLightDetailView() {
  const light = useParams<'TrafficLightDetailView'>();
  const { id_Traffic_Light, tenBoPhan, hoTen, tenCongDoan, ngay } = light;
  const detail = useFetch(getTrafficLightDetail({ id_Traffic_Light }));
  const defects = detail.data?.trafficLightChiTiet;
  return (
    <DocumentScreen
      slice={TrafficLightSlice}
      title={Strings.screens.trafficLight.checkQuality}
      dataSource={detail}
      rows={[
        { label: 'Mã hàng', value: light.maHang },
        ngay !== undefined && { label: 'Ngày', value: formatDate(ngay, 'DD/MM/YYYY HH:mm') },
        tenBoPhan !== undefined && { label: 'Bộ phận', value: tenBoPhan },
        hoTen !== undefined && { label: 'Nhân sự', value: hoTen },
        tenCongDoan === undefined
          ? { label: 'Lượt kiểm', value: id_Traffic_Light }
          : { label: 'Công đoạn', value: tenCongDoan },
        { label: 'Số sản phẩm', value: formatNumberWithoutDecimal(light.soLuong_SanPham) },
      ]}
      heading={defects && <InfoRow name={defects.length ? `${defects.length} lỗi` : 'Không có lỗi'} />}
      lines={defects}
      emptyText=""
      renderLine={renderDefect}
      separator={Divider}
    />
  );
}

const styles = StyleSheet.create({ defect: { paddingHorizontal: scaleSize(10) } });
