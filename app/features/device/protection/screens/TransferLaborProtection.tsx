import { ButtonBar } from '@/components/buttons/ButtonBar';
import { SheetSubject } from '@/components/criteria/SheetSubject';
import { replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { commonStyles } from '@/theme';

import {
  getDataLaborProtectionTransfer,
  getLaborProtectionDetail,
  putLaborProtectionTransfer,
} from '../requests';
import { nameOf, type Place, placeOf } from '../states';
import type { EquipmentSheet } from '../types';

/** Moves a piece of equipment to another place. */
export default function TransferLaborProtection() {
  const { id_ThietBi, tenThietBi } = useParams<'TransferLaborProtection'>();
  const places = useReply(getDataLaborProtectionTransfer(), { reloads: false });
  const leave = useLeave();
  const { value, change, fill, sending, submit } = useForm<Partial<Place>>(
    {},
    {
      send: (chosen, _, known) =>
        putLaborProtectionTransfer(id_ThietBi, chosen, known, reply => replyNotice(reply).then(leave)),
    },
  );
  const equipment = useReply<EquipmentSheet>(
    answer =>
      getLaborProtectionDetail(id_ThietBi, reply => {
        fill(placeOf(reply.thietBi));
        answer(reply);
      }),
    { reloads: false },
  );
  const name = equipment.reply && nameOf(equipment.reply.thietBi, tenThietBi);
  const { listDonVi, listKhuVuc, listViTri } = places.reply ?? {};
  return (
    <FeatureScreen title={Strings.screens.labor_protection.laborProtectionDetail} about={name}>
      <ReplyForm of={equipment} contentContainerStyle={commonStyles.form}>
        {equipment.reply && (
          <>
            <SheetSubject of={name} />
            <ChoiceField
              required
              label="Đơn vị"
              items={listDonVi}
              read={places}
              value={value.donVi}
              idOf={({ donViID }) => donViID}
              textOf={({ tenDonVi }) => tenDonVi}
              onChange={chosen => change({ donVi: chosen })}
            />
            <ChoiceField
              required
              label="Khu vực"
              items={listKhuVuc}
              read={places}
              value={value.khuVuc}
              idOf={({ id_KhuVuc }) => id_KhuVuc}
              textOf={({ ten_KhuVuc }) => ten_KhuVuc}
              onChange={chosen => change({ khuVuc: chosen })}
            />
            <ChoiceField
              required
              label="Vị trí"
              items={listViTri}
              read={places}
              value={value.viTri}
              idOf={({ id_ViTri }) => id_ViTri}
              textOf={({ tenViTri }) => tenViTri}
              onChange={chosen => change({ viTri: chosen })}
            />
          </>
        )}
      </ReplyForm>
      <ButtonBar
        buttons={[
          { label: 'Cập nhật vị trí', disabled: sending || !equipment.reply, onPress: () => submit() },
        ]}
      />
    </FeatureScreen>
  );
}
