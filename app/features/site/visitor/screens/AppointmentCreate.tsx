import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';

import { InvitationFields } from '../InvitationFields';
import { newInvitation } from '../invitationForm';
import { postCreateAppointment } from '../requests';
import { CustomerSlice } from '../slice';

export default function AppointmentCreate() {
  const { id_Khach } = useParams<'AppointmentCreate'>();
  return (
    <FeatureScreen slice={CustomerSlice} title="Tạo thư mời">
      <InvitationFields
        id_Khach={id_Khach}
        invitation={newInvitation}
        label="Tạo thư mời"
        send={postCreateAppointment}
      />
    </FeatureScreen>
  );
}
