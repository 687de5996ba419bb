import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { TakeOutButton } from '@/components/scan/TakeOutButton';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useMarkUnconfirmed } from '@/components/unsaved/UnconfirmedBanner';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { AppStore } from '@/store/AppStore';
import { dispatch, dispatchForOutcome } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { formatNumber } from '@/utils/numbers';

import { LocationField, NO_LOCATION } from '../../../LocationField';
import { WarehouseField } from '../../../WarehouseField';
import { CartonRow } from '../../cartons/CartonRow';
import { readCode } from '../../codes';
import { ifMayUpdate } from '../../permissions';
import type { CartonItem } from '../../types';
import { useAccessoryWarehouse } from '../../warehouse';
import { getListLocation, type LocationItem, postUpdatLocationCarton } from '../requests';
import { updateLocationReceivedDataSuccess } from '../slice';

const idOf = ({ id_Carton }: CartonItem) => id_Carton;
const keyOf = (carton: CartonItem) => String(idOf(carton));

/** Removes cartons from the list. Reads the newest list from the store, as a scan may have added some. */
const takeOut = (gone: readonly CartonItem[]) => {
  const ids = new Set(gone.map(idOf));
  const { listCarton, tried } = AppStore.getState().CapNhat_ViTri_Reducer;
  dispatch(
    updateLocationReceivedDataSuccess({
      listCarton: listCarton.filter(held => !ids.has(idOf(held))),
      tried: tried.filter(id => !ids.has(id)),
    }),
  );
};

const renderCarton = ({ item }: { item: CartonItem }) => (
  <CartonRow
    carton={item}
    renderRight={() => (
      <TakeOutButton name={`thùng ${item.qrCode ?? item.id_Carton}`} onPress={() => takeOut([item])} />
    )}
  />
);

/** Puts cartons on a location: those that another screen has passed on, and those that are scanned. */
export default function KhoPL_CapNhat_ViTri() {
  const { listCarton, tried } = useAppSelector(state => state.CapNhat_ViTri_Reducer);
  useMarkUnconfirmed(
    listCarton.some(carton => tried.includes(idOf(carton))),
    () => takeOut(listCarton),
  );
  const [kho, setKho, ready] = useAccessoryWarehouse();
  const [viTri, setViTri] = useState<LocationItem>();
  const locations = useFetch(ready ? getListLocation(kho.id_Kho) : undefined, { reloads: false });

  const place = async ({ id_ViTriKho }: LocationItem) => {
    const end = await dispatchForOutcome(
      postUpdatLocationCarton({ id_ViTriKho, listCarton }, reply => {
        takeOut(listCarton);
        void showServerMessage(reply);
      }),
    );
    if (end === 'unconfirmed') dispatch(updateLocationReceivedDataSuccess({ tried: listCarton.map(idOf) }));
  };
  const update = () => {
    if (viTri) ifMayUpdate(() => void place(viTri));
    else void dialogs.tell('Cảnh báo', 'Vui lòng chọn vị trí', 'warning');
  };
  const find = (text: string) => {
    const code = readCode(text);
    const found =
      code?.kind === 'location' &&
      locations.data?.result.find(({ id_ViTriKho }) => String(id_ViTriKho) === code.id_ViTriKho);
    if (found) setViTri(found);
    else void dialogs.tell('Lỗi', NO_LOCATION, 'warning');
  };
  return (
    <FeatureScreen title="Cập nhật vị trí thùng">
      <WarehouseField
        items={locations.data?.listKho ?? []}
        read={locations}
        value={kho}
        onChange={next => {
          if (next?.id_Kho !== kho.id_Kho) setViTri(undefined);
          setKho(next);
        }}
      />
      <LocationField
        items={locations.data?.result ?? []}
        read={locations}
        value={viTri}
        onChange={setViTri}
        onCode={find}
      />
      <InfoRow name="Danh sách carton" description={`${formatNumber(listCarton.length)} thùng`} />
      <AppFlatList
        data={listCarton}
        keyExtractor={keyOf}
        renderItem={renderCarton}
        renderItemSeparator={Divider}
        emptyText="Quét mã thùng để thêm vào danh sách"
      />
      <ButtonBar
        buttons={[
          {
            label: 'Quét QRCode',
            onPress: () => ifMayUpdate(() => navigate('KhoPL_CapNhat_ViTri_ScanQRCode')),
          },
          {
            label: 'Cập nhật vị trí',
            disabled: !listCarton.length,
            onPress: update,
          },
        ]}
      />
    </FeatureScreen>
  );
}
