/*
 * Shows one machine's data, links to its records, and a button bar for reporting its use or place
 * or opening the proposal sheet. Both reports follow one path: find a location, ask for
 * confirmation, dispatch the request, then show the reply and reload the machine. Where no
 * location can be found, the path turns to the location scanner instead. The machine comes in as a
 * fetch result owned by the caller, so a reload here refreshes the caller's copy too.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { codeFirst, type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import type { FetchResult } from '@/components/hooks/useFetch';
import { MenuItem } from '@/components/rows/MenuItem';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppMetrics } from '@/theme';
import { phrase } from '@/utils/phrase';

import { useDeclaredLocation } from '../home/location';
import { LocationScan } from '../home/LocationScan';
import type { DeviceLocation } from '../types';
import { ProposalSheet } from './ProposalSheet';
import { type Machine, postDeviceLocation, postDeviceUsed } from './requests';

/** Links to the records that have no tab here, of both versions; the most frequent first. */
const ways = [
  { label: 'Báo sửa chữa', iconName: 'warning-outline', screen: 'ReportError' },
  { label: 'Báo sửa chữa (v2)', iconName: 'list-outline', screen: 'ReportErrorV2' },
  { label: 'Lịch sử báo lỗi', iconName: 'construct-outline', screen: 'ErrorHistory' },
  { label: 'Thực hiện bảo dưỡng', iconName: 'options-outline', screen: 'MantainHistory' },
  { label: 'Bảo dưỡng gần đây', iconName: 'calendar-outline', screen: 'MantainUpdate' },
] as const;

const placeText = ({ tenViTri, tenChiNhanh }: DeviceLocation) => phrase`${tenViTri} - ${tenChiNhanh}`;

/** What a machine is, and what can be done with it. */
export function MachinePage({ machine }: { machine: FetchResult<Machine> }) {
  // `phone` is undefined until it has been read and null if there is no location. LocationScan
  // hands a new location straight to `setPhone`, so the reports can use it without another read.
  const [phone, setPhone] = useDeclaredLocation();
  // One state serves both sheets, so the scanner and the proposal can't be open together.
  const [sheet, setSheet] = useState<'scan' | 'proposal'>();
  const close = () => setSheet(undefined);
  // Shared by both reports. The reload waits for the message, so the data under it isn't replaced
  // while it is awaited.
  const tellAndReload = async (reply: ServerMessage) => {
    await showServerMessage(codeFirst(reply));
    machine.reload();
  };
  const askForScan = async () => {
    const missing = 'Điện thoại của bạn chưa khai báo vị trí, cần quét QRCode trước';
    await dialogs.tell('Cảnh báo', missing, 'warning');
    // The scanner opens only after the warning has been answered. The interrupted report isn't
    // resumed: the user presses its button again after the scan.
    setSheet('scan');
  };

  const reportUse = async ({ id_TaiSan, id_ViTri: own, tenViTri }: Machine['result']) => {
    // The machine's own location comes before the phone's. With own 0 and a phone at 7, 7 is sent;
    // with own 4, it is 4 wherever the phone is. `||` is needed, as an id of 0 means no location.
    const id_ViTri = own || phone?.id_ViTri;
    if (!id_ViTri) return askForScan();
    const place = (own && tenViTri) || (phone ? placeText(phone) : '');
    if (await dialogs.ask('Báo sử dụng thiết bị', place, ['Xác nhận', 'Hủy']))
      dispatch(postDeviceUsed({ id_TaiSan, id_ViTri }, tellAndReload));
  };
  const reportPlace = async ({ id_TaiSan }: Machine['result']) => {
    if (!phone) return askForScan();
    if (!(await dialogs.ask('Báo vị trí hiện tại', placeText(phone), ['Xác nhận', 'Hủy']))) return;
    const { id_ViTri, maChiNhanh } = phone;
    // A persisted location is accepted on its id and name alone, so the branch code may be
    // missing. The request needs it, so nothing is sent without it.
    if (!maChiNhanh) return void dialogs.tell('Chưa có mã chi nhánh', 'Cần quét lại vị trí', 'warning');
    dispatch(postDeviceLocation({ id_TaiSan, id_ViTri, maChiNhanh }, tellAndReload));
  };

  // The buttons wait for both the machine and the phone's location. A null location still shows
  // them, as the reports then ask for a scan.
  const asset = machine.data?.result;
  return (
    <>
      <FetchedScroll dataSource={machine}>
        {({ result: { id_TaiSan, ...shown } }) => (
          <>
            <RecordRows
              rows={[
                { label: 'Tên thiết bị', value: shown.tenTaiSan },
                { label: 'Số máy', value: shown.soMay },
                { label: 'Số thẻ', value: shown.soThe_TaiSan },
                { label: 'Vị trí', value: shown.tenViTri || 'Chưa có vị trí' },
                { label: 'Người cập nhật', value: shown.nhanVienCapNhat },
              ]}
            />
            <View style={styles.ways}>
              {ways.map(way => (
                <MenuItem key={way.screen} {...way} params={{ id_TaiSan }} />
              ))}
            </View>
          </>
        )}
      </FetchedScroll>
      {asset && phone !== undefined && (
        <ButtonBar
          buttons={[
            { label: 'Báo sử dụng', onPress: () => void reportUse(asset) },
            { label: 'Báo vị trí', onPress: () => void reportPlace(asset) },
            { label: 'Đề nghị', role: 'other', onPress: () => setSheet('proposal') },
          ]}
        />
      )}
      <LocationScan visible={sheet === 'scan'} onClose={close} onDeclared={setPhone} />
      {machine.data && (
        <ProposalSheet
          machine={machine.data}
          visible={sheet === 'proposal'}
          onClose={close}
          onStored={machine.reload}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ ways: { paddingHorizontal: AppMetrics.padding } });
