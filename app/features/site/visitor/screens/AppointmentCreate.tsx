import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';

import { InvitationFields, useInvitationForm } from '../InvitationFields';
import { invitationToSend } from '../invitationForm';
import { postCreateAppointment } from '../requests';
import { CustomerSlice } from '../slice';

export default function AppointmentCreate() {
  const { id_Khach } = useParams<'AppointmentCreate'>();
  const form = useInvitationForm((entered, onSuccess) =>
    postCreateAppointment(invitationToSend(entered, id_Khach), onSuccess),
  );
  return (
    <FeatureScreen slice={CustomerSlice} title="Tạo thư mời">
      <InvitationFields form={form} label="Tạo thư mời" />
    </FeatureScreen>
  );
}
