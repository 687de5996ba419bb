import { useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import { useLoad } from '@/components/hooks/useLoad';
import { Icon } from '@/components/icons/Icon';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import type { PickedFile } from '@/platform/filePicker';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { loadImages } from '../plans/actions';
import type { KeHoachCatItem } from '../types';
import { uploadDetailImage } from './actions';
import type { PictureKind } from './types';

/** Pictures of the marker and of the cutting order, which all lays of the plan share. */
export function PlanPictures({ plan }: { plan: KeHoachCatItem }) {
  const { id_SoDo, id_GhepCo_KeHoach, hinhAnhSoDo, hinhAnhLenhCat } = plan;
  useLoad(loadImages(id_SoDo, id_GhepCo_KeHoach));
  const [shown, setShown] = useState<FileMedia | null>(null);
  const show = (uri: string) => setShown({ uri: fileUrl(uri) });
  return (
    <View style={styles.row}>
      <Picture plan={plan} kind="SoDo" label="Hình sơ đồ" uri={hinhAnhSoDo} onShow={show} />
      <Picture plan={plan} kind="LenhCat" label="Hình lệnh cắt" uri={hinhAnhLenhCat} onShow={show} />
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </View>
  );
}

interface Props {
  plan: KeHoachCatItem;
  kind: PictureKind;
  label: string;
  uri: string | undefined;
  onShow: (uri: string) => void;
}

function Picture({ plan: { id_SoDo, id_GhepCo_KeHoach }, kind, label, uri, onShow }: Props) {
  const [choosing, setChoosing] = useState(false);
  const tellStored = () =>
    AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessTitle });
  const about = [id_SoDo, id_GhepCo_KeHoach, kind];
  const sent = useSentAtOnce<PickedFile>(about, ([picture]) =>
    uploadDetailImage(picture, kind, id_SoDo, id_GhepCo_KeHoach, tellStored),
  );
  const { entries, busy } = usePhotoSources({
    about,
    held: 0,
    limit: 1,
    onPicked: ([picture]) => {
      // Discards a picture whose upload has failed, as the new one replaces it.
      sent.keepOnly(() => false);
      sent.send([picture]);
    },
  });
  const sendAgain = sent.failed.length > 0 && {
    icon: 'refresh-outline',
    text: 'Gửi lại ảnh vừa chọn',
    onPress: sent.sendAgain,
  };
  return (
    <View style={styles.half}>
      {uri && (
        <TouchableOpacity onPress={() => onShow(uri)} role="button" aria-label={`Xem ${label}`}>
          <Image
            source={{ uri: fileUrl(uri) }}
            style={styles.picture}
            resizeMode="cover"
            resizeMethod="resize"
            aria-hidden
          />
        </TouchableOpacity>
      )}
      <TouchableOpacity
        style={styles.take}
        onPress={() => setChoosing(true)}
        disabled={busy}
        role="button"
        aria-label={`${uri ? 'Thay' : 'Thêm'} ${label}`}
      >
        <Icon name="camera-outline" size={scaleSize(20)} color={AppColors.secondary2} />
        <Text style={AppTexts.link}>{label}</Text>
      </TouchableOpacity>
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title={label}
        entries={sendAgain ? [sendAgain, ...entries] : entries}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scaleSize(10) },
  half: { borderColor: AppColors.lineDivider, borderRadius: 8, borderWidth: 1, flex: 1, overflow: 'hidden' },
  picture: { backgroundColor: AppColors.grey1, height: scaleSize(110) },
  take: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(6),
    justifyContent: 'center',
    minHeight: scaleSize(48),
  },
});
