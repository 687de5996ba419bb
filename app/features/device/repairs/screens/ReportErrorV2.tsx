import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { Toggle } from '@/components/buttons/Toggle';
import { codeFirst } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { DataPlaceholder } from '@/components/placeholders/EmptyState';
import { TickBox } from '@/components/rows/CheckRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumber, sumOf } from '@/utils/numbers';

import { getDetailDevice } from '../../assets/requests';
import { MachineRow } from '../../MachineRow';
import { DeviceSlice } from '../../slice';
import { getListTypeRepair, postCreateRepair } from '../requests';
import type { RepairNormItem } from '../types';
import { useReport } from '../useReport';

const none: { chosen: RepairNormItem[] } = { chosen: [] };

const isSame = (one: RepairNormItem) => (other: RepairNormItem) =>
  one.id_DinhMucTime_SC === other.id_DinhMucTime_SC;

/** Reports faults of a machine, chosen from the usual ones of its group; each of them has a repair time. */
export default function ReportErrorV2() {
  const reply = useFetch(getDetailDevice(useParams<'ReportErrorV2'>().id_TaiSan));
  const machine = reply.data?.result;
  const norms = useFetch(machine && getListTypeRepair(machine.id_NhomTaiSan), { reloads: false });
  const { value, change, sending, submit, scanner } = useReport({
    machine,
    none,
    send: (found, { chosen }, onStored) =>
      postCreateRepair({ ...found, listDinhMucThoiGian: chosen }, onStored),
    told: codeFirst,
    askForScan: () => dialogs.ask('Cảnh báo', 'Thiết bị chưa được quét vị trí', ['Quét', 'Hủy']),
  });
  const toggle = (norm: RepairNormItem) =>
    change(({ chosen }) => ({
      chosen: chosen.some(isSame(norm)) ? chosen.filter(held => !isSame(norm)(held)) : [...chosen, norm],
    }));
  const minutes = sumOf(value.chosen, ({ timeXuLy }) => timeXuLy);
  return (
    <FeatureScreen slice={DeviceSlice} title="Báo sửa chữa (v2)" about={machine?.soMay}>
      <FetchedForm dataSource={machine ? norms : reply}>
        {machine && (
          <>
            <MachineRow machine={machine} />
            <InfoRow name="Chọn lỗi vi phạm:" description={`${formatNumber(minutes)}p`} />
          </>
        )}
        {norms.data?.result.map(norm => {
          const chosen = value.chosen.some(isSame(norm));
          return (
            <Toggle
              key={norm.id_DinhMucTime_SC}
              style={styles.norm}
              onPress={() => toggle(norm)}
              role="checkbox"
              aria-checked={chosen}
              aria-label={norm.loiThuongGap}
            >
              <TickBox ticked={chosen} />
              <View style={styles.fault}>
                <Text style={AppTexts.strong}>{norm.loiThuongGap}</Text>
                <Text style={AppTexts.aside}>{norm.noiDung_SC}</Text>
              </View>
              <Text style={AppTexts.strong}>{formatNumber(norm.timeXuLy)}p</Text>
            </Toggle>
          );
        })}
        {norms.data?.result.length === 0 && <DataPlaceholder dataSource={norms} />}
      </FetchedForm>
      <ButtonBar
        buttons={[{ label: 'Lưu lại', disabled: sending || !value.chosen.length, onPress: () => submit() }]}
      />
      {scanner}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  norm: {
    ...commonStyles.linedRow,
    columnGap: scaleSize(10),
    minHeight: AppMetrics.thumb,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
  },
  fault: { flex: 1 },
});
