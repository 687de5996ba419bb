import { ButtonBar } from '@/components/buttons/ButtonBar';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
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
  const places = useFetch(getDataLaborProtectionTransfer(), { reloads: false });
  const leave = useCloseScreen();
  const { value, change, fillUntouched, unsaved, unconfirmed, sending, submit } = useForm<Partial<Place>>(
    {},
    {
      send: (chosen, _, known) =>
        putLaborProtectionTransfer(id_ThietBi, chosen, known, reply => showServerMessage(reply).then(leave)),
    },
  );
  const equipment = useFetch<EquipmentSheet>(
    answer =>
      getLaborProtectionDetail(id_ThietBi, reply => {
        fillUntouched(placeOf(reply.thietBi));
        answer(reply);
      }),
    { reloads: false },
  );
  const name = equipment.data && nameOf(equipment.data.thietBi, tenThietBi);
  const { listDonVi, listKhuVuc, listViTri } = places.data ?? {};
  return (
    <FeatureScreen title={Strings.screens.labor_protection.laborProtectionDetail} about={name}>
      <FetchedForm dataSource={equipment} contentContainerStyle={commonStyles.form}>
        {equipment.data && (
          <>
            <CriteriaSubject of={name} />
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
      </FetchedForm>
      <ButtonBar
        buttons={[
          {
            label: 'Cập nhật vị trí',
            disabled: sending || !equipment.data || !(unsaved || unconfirmed),
            onPress: () => submit(),
          },
        ]}
      />
    </FeatureScreen>
  );
}
