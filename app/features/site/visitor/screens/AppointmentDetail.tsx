import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import type { Decision, Opening } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { HostRow, HostsHeading } from '../HostRow';
import { InvitationCard } from '../InvitationCard';
import { canUpdateCustomerCategory } from '../permissions';
import { deleteAppointmentDetail, deletePeopleInvite, getAppointmentDetail } from '../requests';
import { isExpired } from '../rules';
import { CustomerSlice } from '../slice';
import type { AppointmentHostItem, AppointmentItem } from '../types';

async function removeHost(host: AppointmentHostItem) {
  const question = phrase`${host.hoTen} sẽ không còn là người tiếp khách của thư mời này`;
  if (await dialogs.ask('Xóa người tiếp khách?', question, ['Xóa', 'Không']))
    dispatch(deletePeopleInvite(host, reloadShown));
}

const renderHost = ({ item }: { item: AppointmentHostItem }) => (
  <View style={commonStyles.row}>
    <View style={commonStyles.flex}>
      <HostRow host={item} />
    </View>
    {canUpdateCustomerCategory() && (
      <RemoveButton label={phrase`Bỏ ${item.hoTen}`} onPress={() => void removeHost(item)} />
    )}
  </View>
);

const decisions: (Decision<AppointmentItem> | Opening<AppointmentItem>)[] = [
  {
    label: 'Xóa',
    role: 'refuse',
    visible: canUpdateCustomerCategory,
    question: {
      title: 'Cảnh báo',
      text: 'Sau khi xóa sẽ không khôi phục được',
      yes: 'Xóa',
      no: 'Hủy bỏ',
    },
    send: ({ id_GiayMoi }, { done }) => deleteAppointmentDetail(id_GiayMoi, done),
    leaves: true,
  },
  {
    label: 'Cập nhật',
    visible: canUpdateCustomerCategory,
    open: ({ id_GiayMoi }) => navigate('AppointmentUpdate', { id_GiayMoi }),
  },
];

export default function AppointmentDetail() {
  const { id_GiayMoi } = useParams<'AppointmentDetail'>();
  const detail = useFetch(getAppointmentDetail(id_GiayMoi));
  const { result: invitation, listKhuVuc = [], listNguoiTiepKhach } = detail.data ?? {};
  return (
    <DocumentScreen
      slice={CustomerSlice}
      title="Chi tiết thư mời"
      about={invitation?.nguoiDaiDien}
      dataSource={{ ...detail, data: invitation }}
      heading={
        invitation && (
          <>
            <View style={styles.card}>
              <InvitationCard invitation={invitation} />
            </View>
            <RecordRows
              rows={[
                { label: 'Chức vụ', value: invitation.chucVu },
                { label: 'Nội dung', value: invitation.noiDung },
                {
                  label: 'Ngày hết hạn',
                  value: `${formatDate(invitation.ngayHetHan, 'DD/MM/YYYY')}${isExpired(invitation) ? ' (Đã hết hạn)' : ''}`,
                  color: isExpired(invitation) ? AppColors.danger : undefined,
                },
                {
                  label: 'Khu vực được vào',
                  value: listKhuVuc.map(({ ten_KhuVuc }) => ten_KhuVuc).join(', '),
                },
              ]}
            />
            <HostsHeading hosts={listNguoiTiepKhach} />
          </>
        )
      }
      lines={listNguoiTiepKhach}
      emptyText=""
      renderLine={renderHost}
      decisions={decisions}
    />
  );
}

const styles = StyleSheet.create({ card: { padding: scaleSize(14) } });
