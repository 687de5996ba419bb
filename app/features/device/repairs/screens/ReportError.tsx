import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { scaleSize } from '@/theme';

import { getDetailDevice } from '../../assets/requests';
import { useDeclaredLocation } from '../../home/location';
import { MachineRow } from '../../MachineRow';
import { DeviceSlice } from '../../slice';
import { reportDeviceError } from '../requests';
import { useReport } from '../useReport';

const NO_PLACE = 'Điện thoại hoặc thiết bị của bạn chưa khai báo vị trí, cần quét QRCode trước';

/** Reports in one's own words what is wrong with a machine. */
export default function ReportError() {
  const reply = useFetch(getDetailDevice(useParams<'ReportError'>().id_TaiSan));
  const machine = reply.data?.result;
  const [phone] = useDeclaredLocation();
  const { value, change, sending, submit, scanner } = useReport({
    machine,
    phone,
    none: { moTaLoi: '' },
    refuse: ({ moTaLoi }) => (moTaLoi.trim() ? undefined : 'Vui lòng nhập mô tả lỗi'),
    send: (found, { moTaLoi }, onStored) => reportDeviceError({ ...found, moTaLoi }, onStored),
    askForScan: async () => {
      await dialogs.tell('Cảnh báo', NO_PLACE, 'warning');
      return true;
    },
  });
  return (
    <FeatureScreen slice={DeviceSlice} title="Báo sửa chữa" about={machine?.soMay}>
      <FetchedForm dataSource={reply}>
        {machine && <MachineRow machine={machine} />}
        {machine && !machine.id_ViTri && value.place && (
          <RecordRows rows={[{ label: 'Báo tại', value: value.place.tenViTri }]} />
        )}
        <AppTextInput
          grows
          style={styles.fault}
          inputProps={{
            value: value.moTaLoi,
            onChangeText: moTaLoi => change({ moTaLoi }),
            placeholder: 'Mô tả',
          }}
        />
      </FetchedForm>
      <ButtonBar
        buttons={[{ label: 'Báo sửa chữa', disabled: sending || !machine, onPress: () => submit() }]}
      />
      {scanner}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ fault: { padding: scaleSize(10) } });
