import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyScroll } from '@/components/screens/ReplyScroll';
import { useParams } from '@/navigation/useParams';

import { InvitationFields, useInvitationForm } from '../InvitationFields';
import { formOf } from '../invitationForm';
import { getAppointmentDetail, putUpdateAppointmentDetail } from '../requests';
import { CustomerSlice } from '../slice';
import type { InvitationDetail } from '../types';

export default function AppointmentUpdate() {
  const { id_GiayMoi } = useParams<'AppointmentUpdate'>();
  const form = useInvitationForm((entered, onSuccess, known) =>
    putUpdateAppointmentDetail(id_GiayMoi, entered, known, onSuccess),
  );
  const detail = useReply<InvitationDetail>(
    answer =>
      getAppointmentDetail(id_GiayMoi, reply => {
        if (reply.result) form.fill(formOf(reply.result, reply));
        answer(reply);
      }),
    { reloads: false },
  );
  const invitation = detail.reply?.result;
  return (
    <FeatureScreen slice={CustomerSlice} title="Cập nhật thư mời" about={invitation?.nguoiDaiDien}>
      {invitation ? (
        <InvitationFields form={form} label="Cập nhật" />
      ) : (
        <ReplyScroll of={{ ...detail, reply: undefined }}>{() => null}</ReplyScroll>
      )}
    </FeatureScreen>
  );
}
