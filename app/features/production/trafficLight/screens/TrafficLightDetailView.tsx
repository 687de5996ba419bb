import { StyleSheet } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useReply } from '@/components/hooks/useReply';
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
import type { Loi } from '../types';

const renderDefect = ({ item }: { item: Loi }) => (
  <InfoListItem
    leftIcon={<Icon name="alert-circle-outline" size={24} color={AppColors.danger} />}
    title={item.ten_Loi_TV}
    description={item.ten_Loi_NguyenNhan_TV}
    style={styles.defect}
  />
);

export default function TrafficLightDetailView() {
  const { id_Traffic_Light } = useParams<'TrafficLightDetailView'>();
  const detail = useReply(getTrafficLightDetail({ id_Traffic_Light }));
  const { result: light, trafficLightChiTiet: defects } = detail.reply ?? {};
  return (
    <DocumentScreen
      slice={TrafficLightSlice}
      title={Strings.screens.trafficLight.checkQuality}
      of={{ ...detail, reply: light }}
      rows={
        light && [
          { label: 'Mã hàng', value: light.maHang },
          { label: 'Ngày', value: formatDate(light.ngay, 'DD/MM/YYYY HH:mm') },
          { label: 'Bộ phận', value: light.tenBoPhan },
          { label: 'Nhân sự', value: light.hoTen },
          { label: 'Công đoạn', value: light.tenCongDoan },
          { label: 'Số sản phẩm', value: formatNumberWithoutDecimal(light.soLuong_SanPham) },
        ]
      }
      heading={<InfoRow name={defects?.length ? 'Lỗi' : 'Không có lỗi'} />}
      lines={defects}
      emptyText=""
      renderLine={renderDefect}
      separator={Divider}
    />
  );
}

const styles = StyleSheet.create({ defect: { paddingHorizontal: scaleSize(10) } });
