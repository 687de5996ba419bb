import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useSearch } from '@/components/hooks/useSearch';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { IconLines } from '../IconLines';
import { canUpdateCustomerCategory, ifAllowed } from '../permissions';
import { getListAppointmentWithCustomer } from '../requests';
import { isExpired, MOMENT } from '../rules';
import { CustomerSlice } from '../slice';
import type { AppointmentItem } from '../types';

const idOf = ({ id_GiayMoi }: AppointmentItem) => id_GiayMoi;

const renderInvitation = ({ item }: { item: AppointmentItem }) => (
  <InfoListItem
    leftIcon={<Icon name="book-outline" size={scaleSize(26)} color={AppColors.secondary2} />}
    title={item.nguoiDaiDien}
    renderDescription={() => (
      <IconLines
        lines={[
          ['person-outline', item.chucVu],
          ['location-outline', item.diaDiem],
          ['document-text-outline', item.noiDung],
        ]}
      />
    )}
    topRight={isExpired(item) ? 'Đã hết hạn' : formatDate(item.thoiGian, MOMENT)}
    topRightStyle={isExpired(item) ? styles.expired : styles.time}
    bottomRight={item.hoTen_NguoiLap}
    onPress={() => navigate('AppointmentDetail', { id_GiayMoi: item.id_GiayMoi })}
  />
);

/** The invitations of one party. */
export default function ListAppointment() {
  const { id_Khach } = useParams<'ListAppointment'>();
  const { listAppointment } = useAppSelector(state => state.CustomerReducer);
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={CustomerSlice}
      title="Danh sách thư mời"
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={{ search, id_Khach }}
      held={listAppointment}
      ask={getListAppointmentWithCustomer}
      idOf={idOf}
      renderItem={renderInvitation}
    >
      <FloatingButton
        label="Tạo thư mời"
        onPress={() =>
          ifAllowed(canUpdateCustomerCategory(), () => navigate('AppointmentCreate', { id_Khach }))
        }
      />
    </PagedListScreen>
  );
}

const styles = StyleSheet.create({
  expired: { color: AppColors.danger },
  time: { color: AppColors.primary },
});
