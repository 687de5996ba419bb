import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useAsk } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { PhotoCropper } from '@/components/photos/PhotoCropper';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import type { CroppedPhoto, PickedFile } from '@/platform/filePicker';
import { useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import { firstRefusal } from '@/utils/firstRefusal';

import { onCheckImageCCCD, onCheckQr, updateCCCD } from './actions';
import { checkOf, formatCardDate, readCard } from './card';
import { CardPhotoBox } from './CardPhotoBox';
import { CardRows } from './CardRows';
import { CccdQrScanModal } from './CccdQrScanModal';
import { CccdStaffCodePrompt } from './CccdStaffCodePrompt';
import type { CardSide, CccdCheckReply, CccdScanRecord } from './types';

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
  const ask = useAsk();
  const [scanning, setScanning] = useState(true);
  /** A card whose owner wasn't found. */
  const [unknown, setUnknown] = useState<CccdScanRecord>();
  /** The side the next photo is for. */
  const [side, setSide] = useState<CardSide>('mat_truoc');
  const [choosing, setChoosing] = useState(false);
  const [cropping, setCropping] = useState<{ photo: PickedFile; side: CardSide }>();
  const [shown, setShown] = useState<FileMedia | null>(null);
  const { value, change, sending, submit } = useForm(fresh, {
    refuse: ({ dataScan, mat_truoc, mat_sau }) =>
      firstRefusal([
        [!dataScan, 'Cần phải scan QR trên thẻ CCCC trước'],
        [!mat_truoc, 'Thiếu ảnh mặt trước'],
        [!mat_sau, 'Thiếu ảnh mặt sau'],
      ]),
    send: ({ dataScan: sent, dbCheck, mat_truoc, mat_sau }) =>
      updateCCCD({ ...sent!, idNhanSu: dbCheck?.idNhanSu, mat_truoc: mat_truoc!, mat_sau: mat_sau! }, () => {
        // Meanwhile the next card may have been scanned.
        change(held => (held.dataScan === sent ? fresh : {}));
        void dialogs.tell('Thông báo', 'Đã cập nhật số CCCD', 'success');
      }),
  });
  const { dataScan } = value;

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

  /** By the code of its owner too, where the records don't know the card. */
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
  const readCardQr = ({ qr }: { qr: string }) => {
    const card = readCard(qr);
    if (!card) return AppGlobals.showToast({ type: 'error', text1: 'Mã QR này không phải của thẻ CCCD' });
    setScanning(false);
    lookUp(card);
  };

  const { entries } = usePhotoSources({
    held: 0,
    limit: 1,
    size: { side: 2400, quality: 0.9 },
    onPicked: ([photo]) => setCropping({ photo, side }),
  });
  const askForPhoto = (wanted: CardSide) => {
    if (!dataScan?.cccd)
      return void dialogs.tell('CẢNH BÁO', 'Cần phải scan QR trên thẻ CCCC trước', 'warning');
    setSide(wanted);
    setChoosing(true);
  };
  const checkCardPhoto = async (photo: CroppedPhoto) => {
    const { side: of } = cropping!;
    const checked = (refusal?: string) => {
      change({ [of]: refusal ? undefined : photo });
      if (refusal) void dialogs.tell('CẢNH BÁO', refusal, 'warning');
    };
    const close = () => setCropping(undefined);
    await ask(onCheckImageCCCD({ uri: photo.uri, side: of, cccd: dataScan!.cccd }, checked, close));
  };

  const box = (of: CardSide, title: string) => (
    <CardPhotoBox
      title={title}
      text="Chụp rõ nét, cắt sát viền thẻ"
      image={value[of]?.uri}
      statusAction={of}
      onAsk={() => askForPhoto(of)}
      onShow={() => setShown({ uri: value[of]!.uri, type: 'image' })}
    />
  );
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        {dataScan ? (
          <CardRows card={dataScan} formatCardDate={formatCardDate} />
        ) : (
          <Text style={styles.hint}>Quét mã QR trên thẻ CCCD để bắt đầu</Text>
        )}
        {box('mat_truoc', 'Ảnh mặt trước')}
        {box('mat_sau', 'Ảnh mặt sau')}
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
        onSearch={owner => unknown && lookUp(unknown, owner)}
      />
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Ảnh thẻ CCCD"
        entries={entries}
      />
      <PhotoCropper
        photo={cropping?.photo}
        onCropped={checkCardPhoto}
        onCancel={() => setCropping(undefined)}
      />
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(14), rowGap: scaleSize(14) },
  hint: { ...AppTexts.body, textAlign: 'center' },
});
