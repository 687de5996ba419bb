/*
 * Lets the user pick a day, today by default, and notes it as a maintenance of the machine. The
 * day is kept in the form as text and converted to a date only for the picker. The button asks for
 * confirmation before `submit`, whose request shows the server's answer and then leaves the
 * screen.
 */
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { scaleSize } from '@/theme';
import dayjs, { parseDate } from '@/utils/dates';

import { MachineHead } from '../../assets/MachineHead';
import { DeviceSlice } from '../../slice';
import { postDeviceMantainUpdate } from '../requests';

/**
 * Used for the initial value, for parsing and for writing back, so the text survives the round
 * trip: 5 March 2024 is held as "05/03/2024" and read as 5 March, not 3 May. The same text is
 * posted, so changing the format changes the request too.
 */
const DAY = 'DD/MM/YYYY';

/** Notes a day on which the machine was maintained. */
export default function MantainUpdateCreate() {
  const { id_TaiSan } = useParams<'MantainUpdateCreate'>();
  const leave = useCloseScreen();
  // Passed as a function, so that the form can work out today's date when it sets up its values.
  const { value, change, sending, submit } = useForm(() => ({ ngay_BaoDuong: dayjs().format(DAY) }), {
    send: ({ ngay_BaoDuong }) =>
      postDeviceMantainUpdate({ id_TaiSan, ngay_BaoDuong }, async answer => {
        // Leaving waits for the message, so the screen doesn't close underneath it.
        await showServerMessage(answer);
        leave();
      }),
  });
  const add = async () => {
    const question = 'Bạn muốn cập nhật ngày bảo dưỡng?';
    if (await dialogs.ask('Xác nhận', question, ['Xác nhận', 'Hủy bỏ'])) submit();
  };
  return (
    <FeatureScreen slice={DeviceSlice} title="Thêm bảo dưỡng gần đây">
      <FormScrollView>
        <MachineHead id_TaiSan={id_TaiSan} />
        <PeriodField
          required
          kind="day"
          label="Ngày bảo dưỡng"
          value={parseDate(value.ngay_BaoDuong, DAY)}
          onChange={day => change({ ngay_BaoDuong: day.format(DAY) })}
          style={styles.day}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Thêm mới', disabled: sending, onPress: () => void add() }]} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ day: { margin: scaleSize(10) } });
