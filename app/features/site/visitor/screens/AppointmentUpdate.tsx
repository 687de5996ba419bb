import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { useParams } from '@/navigation/useParams';

import { InvitationFields } from '../InvitationFields';
import { formOf } from '../invitationForm';
import { getAppointmentDetail, putUpdateAppointmentDetail } from '../requests';
import { CustomerSlice } from '../slice';

export default function AppointmentUpdate() {
  const { id_GiayMoi } = useParams<'AppointmentUpdate'>();
  const detail = useReply(getAppointmentDetail(id_GiayMoi), { reloads: false });
  const invitation = detail.reply?.result;
  return (
    <FeatureScreen slice={CustomerSlice} title="Cập nhật thư mời" about={invitation?.nguoiDaiDien}>
      {detail.reply && invitation ? (
        <InvitationFields
          id_Khach={invitation.id_Khach}
          invitation={formOf(invitation, detail.reply)}
          label="Cập nhật"
          send={(changed, onSuccess) => putUpdateAppointmentDetail(id_GiayMoi, changed, onSuccess)}
        />
      ) : (
        <ReplyScroll of={{ ...detail, reply: undefined }}>{() => null}</ReplyScroll>
      )}
    </FeatureScreen>
  );
}
