import { ButtonAction } from '@/components/buttons/headerButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { type Detail, detailsOf } from '@/components/criteria/detailsOf';
import { figuresOf, verdictOf } from '@/components/criteria/tally';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { phrase } from '@/utils/phrase';

import { countsOf, countsSent, idOf, rowsOf, sectionOf, untoldOf } from './check';
import type { CheckKind } from './kinds';
import { LayHeader } from './LayHeader';
import { getChiTiet_KiemChatLuong } from './requests';
import { savesOf } from './saves';
import { CuttingQualitySlice } from './slice';
import type { CheckRow, Counts } from './types';

const photos = { photos: 'files', limit: 4, size: { side: 800 } } as const;
const details: Detail<CheckRow>[] = [
  { label: 'Ảnh lỗi', ...photos },
  { label: 'Nguyên nhân', text: 'ghiChu' },
  { label: 'Khắc phục', text: 'noiDungKhacPhuc' },
];
const secondDetails: Detail<CheckRow>[] = [
  { label: 'Ảnh khắc phục', ...photos },
  { label: 'Ghi chú', text: 'ghiChu' },
];

function renderRow(row: CheckRow, edit: EditRow<CheckRow> | undefined) {
  const change = row.isOpen ? edit : undefined;
  const own = row.lanKiem === 2 ? secondDetails : row.isKetQuaTong ? [] : details;
  return (
    <CriterionRow
      title={row.tenTieuChi}
      {...verdictOf(row, change)}
      // Details that were entered stay visible even if the criterion has passed now, as they are sent with it.
      opens={
        row.lanKiem === 2 ||
        row.ketQua === 0 ||
        Boolean(row.ghiChu || row.noiDungKhacPhuc || row.files.length)
      }
    >
      {detailsOf(row, change, own)}
    </CriterionRow>
  );
}

/** Shown at the bottom, so that it doesn't cover the figures of the check. */
const tellSaved = () =>
  AppGlobals.showToast({ type: 'success', text1: 'Lưu thành công', position: 'bottom' });

/** Form for one of a lay's two checks. If the confirmed check has failed, it is repeated after the repair. */
export function CheckSheet({
  kind,
  spreading,
  iTrangThai,
}: App.Routes['KiemTraiDetail'] & { kind: CheckKind }) {
  const { idThuTuTrai, maHang, thuTuTrai } = spreading;
  const queryOf = (id = -1) => ({ iTrangThai, idThuTuTrai: id, status_view: kind.status_view });
  const { counted } = useAppSelector(state => state.CuttingQualityReducer);
  const sent = counted[idThuTuTrai];
  const note = (counts: Counts) =>
    dispatch(
      CuttingQualitySlice.update({ counted: { ...counted, [idThuTuTrai]: countsSent(kind, counts) } }),
    );
  const sheet = useCriteriaForm({
    kind: `cutting ${kind.status_view}`,
    id: idThuTuTrai,
    read: id => getChiTiet_KiemChatLuong(queryOf(id)),
    rowsOf: check => rowsOf(kind, iTrangThai, check),
    headOf: check => countsOf(check, sent),
    idOf,
    editing: iTrangThai === kind.waiting && 'opens',
  });
  const { rows, head: counts, dataSource } = sheet;
  const criteria = rows.filter(({ isKetQuaTong }) => !isKetQuaTong);
  // Without criteria there is nothing to check, although the overall result still has a row.
  const open = criteria.length ? rows.find(({ isOpen }) => isOpen)?.lanKiem : undefined;
  // If a save got no response, its counts are still in the form: none has to be entered again.
  const untold =
    dataSource.data && !sheet.unconfirmed ? untoldOf(kind, dataSource.data, sheet.baseVersions[0].head) : [];
  const saves = savesOf({
    kind,
    held: dataSource.data,
    query: queryOf(idThuTuTrai),
    open,
    counts,
    untold,
    onSent: note,
  });
  const editing = sheet.editing && (saves.length > 0 || sheet.isChanged);
  return (
    <CriteriaScreen
      slice={CuttingQualitySlice}
      title={Strings.screens.CutQuality[kind.title]}
      about={phrase`${maHang} · ${thuTuTrai}`}
      right={<ButtonAction iconName="refresh" label="Tải lại" onPress={dataSource.reload} />}
      sheet={{ ...sheet, editing }}
      figures={figuresOf(criteria)}
      header={
        counts && (
          <LayHeader
            kind={kind}
            lay={spreading}
            counts={counts}
            untold={untold}
            onChange={editing && open === 1 ? sheet.editHead : undefined}
          />
        )
      }
      sectionOf={sectionOf}
      renderRow={renderRow}
      saves={saves}
      tellSaved={tellSaved}
      decisions={[
        {
          label: open === 2 ? 'Kiểm lần 2' : 'Cập nhật',
          fill: AppColors.secondary,
          visible: () => open !== undefined,
          open: sheet.begin,
        },
      ]}
    />
  );
}
