import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonAction } from '@/components/buttons/headerButtons';
import { changeButtons } from '@/components/criteria/changeButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { figuresOf } from '@/components/criteria/tally';
import { useCheckDay } from '@/components/criteria/useCheckDay';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { Save } from '@/components/criteria/useSaving';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { TextSheet } from '@/components/layers/TextSheet';
import { ListBelow } from '@/components/select/entries';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';
import { isNullOrEmpty } from '@/utils/common';
import { dayText } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh, { replaceToMay } from '@/utils/shorteners';

import { useCauses, useTeam } from '../../lookups';
import { canAddQALeader, canAdminQALeader } from '../../permissions';
import {
  get_KetQuaKiemTra,
  getReport_Excel,
  on_UpdateKetQua,
  onAddTieuChi,
  onDeleteKetQua,
} from '../../requests';
import { QALeaderSlice } from '../../slice';
import { isCounted } from '../choices';
import { QALeaderRow } from '../QALeaderRow';
import { type Filled, headOf, idOf, onNewestCheck, rowsOf, sectionOf, validateCount } from '../results';
import { SampleHeader } from '../SampleHeader';
import type { CheckHead, CheckResults, QALeaderCriterionRow } from '../types';

const isToMend = ({ ketQua, dataGiaiPhap }: CheckResults['results'][number]) =>
  ketQua === 0 && dataGiaiPhap.length > 0;
const mayChange = () => canAddQALeader() || canAdminQALeader();
const MAIN_ERRORS = { id_NhomTieuChi: 1, tenNhomTieuChi: 'Những lỗi chính' };

/** A team's work of one hour, checked criterion by criterion. */
export default function QALeaderDetail() {
  const params = useParams<'QALeaderDetail'>();
  // Keeps the first params: a notification that leads back to this screen has fewer.
  const [data] = useState(params.data);
  const subject = [data.isVPCT ? 'VPCT' : '', data.phongBanId, data.id_MocGio, data.maHang];
  const [day, renew] = useCheckDay('qaLeader', subject, data.ngayKiemTra);
  // A notification names a saved check, but not its day.
  const ngayKiemTra = data.id_KiemTra ? data.ngayKiemTra : day;
  const sheet = useCriteriaForm({
    kind: 'qaLeader',
    id: data.id_KiemTra,
    // Another day, or a check by the head office, is another check.
    newFor: [day, ...subject],
    renew,
    read: (id = 0) => get_KetQuaKiemTra(data, id),
    storedId: ({ results }) => results.find(({ id_KiemTra }) => id_KiemTra > 0)?.id_KiemTra,
    rowsOf,
    headOf,
    keepsHead: true,
    idOf,
    editing: data.isAdd && 'opens',
  });
  const causes = useCauses();
  const { dataSource, head, editing } = sheet;
  const { data: reply } = dataSource;

  const leave = useCloseScreen();
  const showMissingHour = useEffectEvent(async () => {
    await dialogs.tell(
      'LỖI',
      'Không có dữ liệu kiểm endline ở mốc giờ hiện tại, không thể tiếp tục kiểm QA',
      'error',
    );
    leave();
  });
  const isRefused = reply !== undefined && !isCounted(reply);
  useEffect(() => {
    if (isRefused) void showMissingHour();
  }, [isRefused]);

  const ask = useFetchOnDemand();
  const saving: Save<QALeaderCriterionRow, CheckHead> = {
    label: 'Lưu',
    // Without a count, saving isn't skipped as unchanged: `validate` then asks for the count.
    unchanged: head?.so_sanPhamLoi_ThucTe === '',
    validate: filled => reply && validateCount(filled.head, reply),
    send: async ({ baseVersions, ...own }, stored) => {
      const save = (filled: Filled) =>
        on_UpdateKetQua({ ...data, ngayKiemTra }, filled, ({ results }) => stored(results.id_KiemTraNew));
      if (!own.id) return save({ ...own, loaded: reply! });
      const newest = await ask(get_KetQuaKiemTra(data, own.id));
      if (!newest) return undefined;
      const { filled, replaced } = onNewestCheck({ ...own, loaded: reply! }, baseVersions, newest);
      return (await confirmOverwrite(replaced)) ? save(filled) : undefined;
    },
  };

  const [adding, setAdding] = useState(false);
  const addCriterion = (tenTieuChi: string) => {
    const { maHang = '' } = data;
    return onAddTieuChi({ tenTieuChi: tenTieuChi.trim(), ...MAIN_ERRORS, maHang }, () => {
      setAdding(false);
      dataSource.reload();
    });
  };

  const named = data.tenPhongBan ?? data.toMay;
  const found = useTeam(named === undefined ? data.phongBanId : undefined);
  const { tenChiNhanh = found.tenChiNhanh, maHang } = data;
  const tenPhongBan = named ?? found.tenPhongBan;
  const about = phrase`${tenPhongBan} · ${maHang} · ${dayText(ngayKiemTra)}`;
  return (
    <ListBelow value={causes.read}>
      <CriteriaScreen
        slice={QALeaderSlice}
        about={about}
        title={
          tenChiNhanh
            ? phrase`${replaceChiNhanh(tenChiNhanh)} - ${replaceToMay(tenPhongBan).trim()}`
            : 'Chi tiết kiểm tra'
        }
        right={
          data.id_KiemTra ? (
            <View style={styles.actions}>
              <ButtonAction iconName="reload" label="Tải lại" onPress={dataSource.reload} />
              <ButtonAction
                iconName="document-text-outline"
                label="Xuất Excel"
                onPress={() => dispatch(getReport_Excel(data))}
              />
            </View>
          ) : undefined
        }
        sheet={sheet}
        figures={figuresOf(sheet.rows)}
        header={
          reply &&
          head && (
            <>
              <SampleHeader
                about={about}
                sample={reply.dataEndLine_AQL}
                head={head}
                onChange={editing ? sheet.editHead : undefined}
              />
              {editing && (
                <AppButton
                  label="Bổ sung tiêu chí"
                  role="other"
                  style={styles.add}
                  onPress={() => setAdding(true)}
                />
              )}
            </>
          )
        }
        sectionOf={sectionOf}
        renderRow={QALeaderRow}
        saves={[saving]}
        tellSaved={() => AppGlobals.showToast({ type: 'success', text1: 'Lưu kết quả thành công' })}
        decisions={[
          ...changeButtons(sheet, {
            // Whoever started a new check may continue it, even without the right to change saved ones.
            mayEdit: () => !sheet.id || mayChange(),
            mayRemove: mayChange,
            remove: onDeleteKetQua,
          }),
          {
            label: 'Sửa lỗi',
            role: 'other',
            visible: ({ results }) => results.some(isToMend),
            open: () => sheet.id && navigate('QALeaderRepairList_KiemTra', { id_KiemTra: sheet.id }),
          },
        ]}
      >
        <TextSheet
          visible={adding}
          onClose={() => setAdding(false)}
          title="Bổ sung tiêu chí"
          about={data.maHang}
          placeholder="Nhập nội dung tiêu chí"
          multiline
          validate={text => (isNullOrEmpty(text.trim()) ? 'Vui lòng nhập nội dung tiêu chí' : undefined)}
          button="Lưu"
          onSave={addCriterion}
        />
      </CriteriaScreen>
    </ListBelow>
  );
}

const styles = StyleSheet.create({
  actions: { columnGap: scaleSize(14), flexDirection: 'row' },
  add: { marginBottom: scaleSize(10), marginHorizontal: scaleSize(10) },
});
