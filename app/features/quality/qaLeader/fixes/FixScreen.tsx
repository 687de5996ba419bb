import { StyleSheet, Text, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { type Detail, detailsOf } from '@/components/criteria/detailsOf';
import { rebaseFilledIn } from '@/components/criteria/rebase';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import type { Save } from '@/components/criteria/useSaving';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { dayText, formatDate } from '@/utils/dates';
import type { Photo } from '@/utils/photos';
import { phrase } from '@/utils/phrase';

import { QALeaderSlice } from '../slice';
import { filledIn, rowsOf } from './fix';
import { on_UpdateKetQua_Detail_KhacPhuc, onGetDetail_SuaLoi } from './requests';
import type { FixDetail, FixRow, OpenedFix } from './types';

const ofError: Detail<FixRow> = { label: 'Ảnh lỗi', photos: 'files' };
const ofRepair: Detail<FixRow>[] = [
  { label: 'Ảnh khắc phục', photos: 'files_KhacPhuc', limit: 4, size: { side: 800 } },
  { label: 'Nội dung khắc phục', text: 'noiDungKhacPhuc', placeholder: 'Nhập nội dung sửa lỗi' },
];

const Fact = ({ label, text }: { label: string; text: string }) => (
  <Text style={AppTexts.body}>
    <Text style={AppTexts.strong}>{label}: </Text>
    {text}
  </Text>
);

const without = (photos: readonly Photo[]) =>
  photos.length === 0 && <Text style={AppTexts.note}>Không có ảnh nào</Text>;

const renderFix = (row: FixRow, edit: EditRow<FixRow> | undefined, { history }: FixDetail) => (
  <>
    <View style={styles.part}>
      <Text style={AppTexts.heading}>{row.tenTieuChi}</Text>
      <Fact label="Nguyên nhân" text={row.nguyenNhan} />
      <Fact label="Giải pháp" text={row.giaiPhap} />
      {detailsOf(row, undefined, [ofError])}
    </View>
    <InfoRow name="Khắc phục" style={styles.heading} />
    <View style={styles.part}>
      {!edit && without(row.files_KhacPhuc)}
      {detailsOf(row, edit, ofRepair)}
    </View>
    {history.length > 0 && <InfoRow name="Lịch sử" style={styles.heading} />}
    {history.map(({ maNS, hoTen, noiDungKhacPhuc, updatedAt }, index) => (
      <InfoListItem
        key={index}
        title={phrase`${maNS} - ${hoTen}`}
        description={noiDungKhacPhuc}
        topRight={formatDate(updatedAt || null, 'DD/MM/YYYY HH:mm')}
      />
    ))}
  </>
);

interface Props {
  title: string;
  fix: OpenedFix;
  isInEndLine: boolean;
}

/** What was wrong, and what was done about it: photos of the mended work and a few words. */
export function FixScreen({ title, fix, isInEndLine }: Props) {
  const sheet = useCriteriaForm({
    kind: 'qaLeader fix',
    id: undefined,
    // An error can have several fixes, and the line's inspections have ids of their own.
    newFor: [fix.id_KiemTra_ChiTiet, fix.id_GiaiPhap, fix.maNS, isInEndLine ? 'InEndLine' : ''],
    read: () => onGetDetail_SuaLoi(fix, isInEndLine),
    rowsOf,
    idOf: ({ id_KiemTra_ChiTiet }: FixRow) => id_KiemTra_ChiTiet,
  });
  const ask = useFetchOnDemand();
  const about = phrase`${fix.tenPhongBan} · ${fix.maHang} · ${dayText(fix.ngayKiemTra)}`;
  const save: Save<FixRow> = {
    label: 'Lưu',
    // Saving is possible without any input, as it reports the error as repaired.
    unchanged: true,
    send: async ({ rows: [own], baseVersions }, stored) => {
      const reply = await ask(onGetDetail_SuaLoi(fix, isInEndLine));
      if (!reply) return undefined;
      const [newest = own] = rowsOf(reply);
      const versions = baseVersions.map(({ rows: [version = own] }) => version);
      const { record, replaced } = rebaseFilledIn(own, versions, newest, filledIn);
      return (await confirmOverwrite(replaced))
        ? on_UpdateKetQua_Detail_KhacPhuc(fix, record, isInEndLine, () => stored())
        : undefined;
    },
  };
  return (
    <CriteriaScreen
      slice={QALeaderSlice}
      title={title}
      about={about}
      right={
        sheet.editing ? undefined : (
          <ButtonAction iconName="reload-outline" label="Tải lại" onPress={sheet.dataSource.reload} />
        )
      }
      sheet={sheet}
      header={<CriteriaSubject of={about} />}
      renderRow={renderFix}
      saves={[save]}
      tellSaved={() => AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' })}
      decisions={[
        {
          label: 'Cập nhật',
          fill: AppColors.secondary,
          visible: ({ detail }) => detail.length > 0,
          open: sheet.begin,
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  part: { paddingVertical: scaleSize(10), rowGap: scaleSize(8) },
  heading: { marginHorizontal: -scaleSize(10) },
});
