import { useFetch } from '@/components/hooks/useFetch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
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
  const detail = useFetch<InvitationDetail>(
    answer =>
      getAppointmentDetail(id_GiayMoi, reply => {
        if (reply.result) form.fillUntouched(formOf(reply.result, reply));
        answer(reply);
      }),
    { reloads: false },
  );
  const invitation = detail.data?.result;
  return (
    <FeatureScreen slice={CustomerSlice} title="Cập nhật thư mời" about={invitation?.nguoiDaiDien}>
      {invitation ? (
        <InvitationFields form={form} label="Cập nhật" />
      ) : (
        <FetchedScroll dataSource={{ ...detail, data: undefined }}>{() => null}</FetchedScroll>
      )}
    </FeatureScreen>
  );
}
