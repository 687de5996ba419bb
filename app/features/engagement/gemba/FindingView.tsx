import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { type BarButton, ButtonBar } from '@/components/buttons/ButtonBar';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { RecordRows } from '@/components/documents/RecordRows';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { unknownText } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { pullToRefresh } from '@/components/lists/pullToRefresh';
import { StateChip } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { MOMENT } from './draft';
import { HandlerTable } from './HandlerTable';
import { managesHandlers } from './permissions';
import { deleteGemba, onUserAcceptGemba, onUserFinishGemba } from './requests';
import { isHandled, levels, type Step, withStep } from './rules';
import { StoredPhotos } from './StoredPhotos';
import { texts } from './texts';
import { FIX, type GembaDetail, PROBLEM } from './types';
import { usePlaces } from './usePlaces';

interface Props {
  found: GembaDetail;
  change: (next: (held: GembaDetail) => GembaDetail) => void;
  reload: () => void;
}

/** A stored finding: what is wrong, who mends it and how far they are. */
export function FindingView({ found, change, reload }: Props) {
  const { detail, images, users } = found;
  const { id, nguoiTao } = detail;
  const user = useUser();
  const leave = useCloseScreen();
  const { lstDonVi, lstKhuVuc, read: places } = usePlaces();
  const isOwner = managesHandlers(detail, user);
  const handled = isHandled(detail);
  useMinuteTick();
  const isLate = !handled && !!detail.hanXuLy && dayjs().isAfter(detail.hanXuLy);

  const go = (maNS_ID: number, step: Step, status: boolean) => {
    const send = step === 'accept' ? onUserAcceptGemba : onUserFinishGemba;
    const other = maNS_ID === user.maNS_ID ? undefined : maNS_ID;
    dispatch(
      send(id, status, other, ({ gemba_status }) => {
        change(held => withStep(held, maNS_ID, step, status, gemba_status));
        AppGlobals.showToast({ type: 'success', text1: texts.updateSuccess });
      }),
    );
  };
  const refresh = () => {
    reload();
    if (places.state === 'failed') places.reload();
  };
  const remove = async () => {
    if (await dialogs.ask('', texts.askDelete, ['Xóa'])) dispatch(deleteGemba(id, leave));
  };

  const own = users.find(handler => handler.user.maNS_ID === user.maNS_ID);
  const next: BarButton[] =
    !own || own.trangThaiXuLy
      ? []
      : own.trangThaiXacNhan
        ? [{ label: 'Đã xử lý xong', waits: true, onPress: () => go(own.user.maNS_ID, 'done', true) }]
        : [{ label: 'Nhận xử lý', waits: true, onPress: () => go(own.user.maNS_ID, 'accept', true) }];
  const photosOf = (label: string, kind: typeof PROBLEM | typeof FIX) => (
    <StoredPhotos
      label={label}
      idGemba={id}
      kind={kind}
      images={images}
      onChange={nextImages => change(held => ({ ...held, images: nextImages(held.images) }))}
    />
  );
  return (
    <FeatureScreen
      title={texts.detailTitle}
      about={detail.noiDung}
      right={
        <View style={styles.right}>
          {!handled && (
            <ButtonAction
              iconName="create-outline"
              label="Sửa"
              onPress={() => navigate('GembaWalkEdit', { id })}
            />
          )}
          <ButtonAction iconName="trash-outline" label="Xóa gemba" onPress={() => void remove()} />
        </View>
      }
    >
      <ScrollView refreshControl={pullToRefresh(refresh)} contentContainerStyle={styles.page}>
        <View style={styles.head}>
          <View style={styles.state}>
            <StateChip
              name={handled ? texts.processed : texts.notProcess}
              tone={handled ? 'done' : 'waits'}
            />
            <Text style={isLate ? AppTexts.alarm : AppTexts.note}>
              {detail.hanXuLy ? `Hạn ${formatDate(detail.hanXuLy, MOMENT)}` : 'Không có hạn'}
            </Text>
          </View>
          <Text style={AppTexts.heading}>{detail.noiDung}</Text>
        </View>
        {photosOf('Ảnh vấn đề', PROBLEM)}
        {users.length > 0 && (
          <HandlerTable
            handlers={users}
            mayStep={maNS_ID => isOwner || maNS_ID === user.maNS_ID}
            onStep={(handler, step, status) => go(handler.user.maNS_ID, step, status)}
          />
        )}
        {photosOf('Ảnh khắc phục', FIX)}
        <RecordRows
          rows={[
            {
              label: 'Đơn vị',
              value: lstDonVi.find(unit => unit.donViID === detail.donViID)?.tenDonVi || unknownText(places),
            },
            !!detail.khuVucID && {
              label: 'Khu vực',
              value: lstKhuVuc.find(area => area.id === detail.khuVucID)?.tenKhuVuc || unknownText(places),
            },
            !!detail.mucDoID && {
              label: 'Mức độ',
              value: levels.find(level => level.id === detail.mucDoID)?.name,
            },
            { label: 'Người tạo', value: phrase`${nguoiTao.hoTen}, ${nguoiTao.tenChucVu}` },
            { label: 'Ngày kiểm tra', value: formatDate(detail.ngayKiemTra, MOMENT) },
            detail.ghiChu !== '' && { label: 'Ghi chú', value: detail.ghiChu },
            !!detail.xacNhanXuLy && { label: 'Cần xác nhận xử lý', value: 'Có' },
          ]}
        />
      </ScrollView>
      {next.length > 0 && <ButtonBar buttons={next} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  right: { flexDirection: 'row', gap: scaleSize(14) },
  page: { paddingBottom: scaleSize(20) },
  state: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(10) },
  head: { alignItems: 'flex-start', gap: scaleSize(8), padding: scaleSize(10) },
});
