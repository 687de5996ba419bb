import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useForm } from '@/components/hooks/useForm';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import { firstError } from '@/utils/validation';

import { checkOf, formatCardDate, readCard } from './card';
import { CardPhotos } from './CardPhotos';
import { CardRows } from './CardRows';
import { CccdQrScanModal } from './CccdQrScanModal';
import { CccdStaffCodePrompt } from './CccdStaffCodePrompt';
import { onCheckQr, updateCCCD } from './requests';
import type { CccdCheckReply, CccdScanRecord } from './types';

const NOT_FOUND =
  'Không tìm thấy thông tin trong hệ thống, có thể do sai số CMT gốc trong phần mềm.\nVui lòng liên hệ IT hoặc phòng Tổ Chức để sửa lỗi';

interface CccdUpdateForm {
  mat_truoc?: PickedFile;
  mat_sau?: PickedFile;
  dataScan?: CccdScanRecord;
  dbCheck?: CccdCheckReply;
}

const fresh: CccdUpdateForm = {
  mat_truoc: undefined,
  mat_sau: undefined,
  dataScan: undefined,
  dbCheck: undefined,
};

interface Props {
  /** Counts the presses on the header's button for another scan. */
  scans: number;
}

/** Brings a number up to date: the card is scanned, then both its sides are photographed and compared with it. */
export function CccdUpdateView({ scans }: Props) {
  const user = useUser();
  const ask = useLoadOnDemand();
  /** A card whose owner wasn't found. */
  const [unknown, setUnknown] = useState<CccdScanRecord>();
  const { value, change, setSaved, sending, submit } = useForm(fresh, {
    about: 'card',
    // The response only concerns the card that was sent: the user may have scanned the next one meanwhile.
    partOf: ({ dataScan: card }) => card?.cccd,
    validate: ({ dataScan, mat_truoc, mat_sau }) =>
      firstError([
        [!dataScan, 'Cần phải scan QR trên thẻ CCCC trước'],
        [!mat_truoc, 'Thiếu ảnh mặt trước'],
        [!mat_sau, 'Thiếu ảnh mặt sau'],
      ]),
    send: ({ dataScan: sent, dbCheck, mat_truoc, mat_sau }) =>
      updateCCCD({ ...sent!, SoCMT: dbCheck!.SoCMT, mat_truoc: mat_truoc!, mat_sau: mat_sau! }, () => {
        // Clears the form, unless the next card has been scanned meanwhile.
        setSaved(held => (held.dataScan === sent ? fresh : {}));
        AppGlobals.showToast({ type: 'success', text1: 'Đã cập nhật số CCCD' });
      }),
  });
  const { dataScan } = value;
  const [scanning, setScanning] = useState(!dataScan);

  const startCardRescan = async () => {
    const hasPhotos = value.mat_truoc || value.mat_sau;
    const again = () => dialogs.ask('CẢNH BÁO', 'Quét lại sẽ phải chụp ảnh lại nhé ? ', ['Xác nhận', 'Hủy']);
    if (hasPhotos && !(await again())) return;
    change(fresh);
    setScanning(true);
  };
  useEffect(() => {
    if (scans) void startCardRescan();
    // Each press asks once.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [scans]);

  /**
   * Looks up a card in the personnel records. `owner` is the personnel code of its owner, if the card alone
   * wasn't found.
   */
  const lookUp = (card: CccdScanRecord, owner?: string) => {
    const asked = checkOf(card, user);
    const found = async (dbCheck: CccdCheckReply) => {
      if (!dbCheck.SoCMT) {
        await dialogs.tell('Thông báo', NOT_FOUND, 'warning');
        if (!asked.maNS) setUnknown(card);
        return;
      }
      setUnknown(undefined);
      change({ dataScan: card, dbCheck });
      if (dbCheck.SoCMT === card.cccd) await dialogs.tell('Thông báo', 'Đã tồn tại thông tin trong hệ thống');
    };
    void ask(onCheckQr(owner ? { ...asked, maNS: owner } : asked, reply => void found(reply)));
  };
  /** Called if the name or birthday on the card differs from the user's record: asks whose card it is. */
  const lookUpOwner = async (card: CccdScanRecord, owner: string) => {
    const { hoTen, ngaySinh } = card;
    const question = phrase`Thẻ này ghi tên ${hoTen}, sinh ngày ${formatCardDate(ngaySinh)}, khác với hồ sơ của bạn. Đây có đúng là thẻ của bạn không?`;
    if (owner || (await dialogs.ask('CẢNH BÁO', question, ['Thẻ của tôi', 'Không phải'])))
      lookUp(card, owner || user.maNS);
  };
  const readCardQr = ({ qr }: { qr: string }) => {
    const card = readCard(qr);
    if (!card) return AppGlobals.showToast({ type: 'error', text1: 'Mã QR này không phải của thẻ CCCD' });
    setScanning(false);
    lookUp(card);
  };

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {dataScan ? (
          <CardRows card={dataScan} />
        ) : (
          <Text style={styles.hint}>Quét mã QR trên thẻ CCCD để bắt đầu</Text>
        )}
        <CardPhotos
          cccd={dataScan?.cccd}
          photos={value}
          onChange={(side, photo) => change({ [side]: photo })}
        />
      </ScrollView>
      <ButtonBar
        buttons={
          dataScan
            ? [{ label: 'Cập nhật', disabled: sending, onPress: () => submit() }]
            : [{ label: 'Quét QR', onPress: () => void startCardRescan() }]
        }
      />
      <CccdQrScanModal isShow={scanning} onClose={() => setScanning(false)} onScanned={readCardQr} />
      <CccdStaffCodePrompt
        isShow={!!unknown}
        onHideModal={() => setUnknown(undefined)}
        onContinue={owner => unknown && void lookUpOwner(unknown, owner)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(14), rowGap: scaleSize(14) },
  hint: { ...AppTexts.body, textAlign: 'center' },
});
