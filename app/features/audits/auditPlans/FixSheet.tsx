/*
 * Shows the faults of one audit, lets the user describe and tick off their repair, and saves the
 * changes. `useCriteriaForm` holds the rows and their edits, and `drawsFixes` draws them. On
 * saving, `prepare` first gets the filled rows ready, then `save` sends what changed, and rows
 * that are left keep the screen open. Deleting a saved photo goes its own way: it is sent at once
 * and the sheet is read again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { detailsOf } from '@/components/criteria/detailsOf';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import type { FetchAction } from '@/components/hooks/useFetch';
import { FailedPhotosBanner } from '@/components/photos/FailedPhotosBanner';
import { CheckRow } from '@/components/rows/CheckRow';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { commonStyles } from '@/theme';

import { AuditPhotos, type PhotoRules } from './AuditPhotos';
import { fixedRows, fixEntries, photosTaken } from './scores';
import type { AuditFixes, FixedCriterion } from './types';
import { type UploadAuditPhotos, uploadTo } from './uploads';
import { useReadyRows } from './useReadyRows';

/**
 * Whether the user may confirm repairs for the branch, and for the company. Either right allows describing the
 * repair.
 */
interface FixRights {
  branch: boolean;
  company: boolean;
}

interface Props {
  /** Kind of audit; part of the draft's key, with `cap.idThucTe`. */
  kind: string;
  title: string;
  cap: { idThucTe: number; tenDonVi: string };
  rights: FixRights;
  read: (idThucTe: number) => FetchAction<AuditFixes>;
  /**
   * `onSuccess` has to be called once the back end has accepted the rows, as marking them as
   * stored and leaving the screen both hang on it.
   */
  save: (idThucTe: number, changed: readonly FixedCriterion[], onSuccess: () => void) => AppAction;
  deleteImage: (idFile: number, onSuccess: () => void) => AppAction;
  /** Maximum number of photos per criterion. */
  photos?: number;
  /** Uploads photos separately. If missing, they are sent with the save. */
  upload?: UploadAuditPhotos;
}

/**
 * Called in two stages: first with what holds for the whole sheet, then by the list for each row.
 * `edit` is missing where a row is merely shown.
 */
const drawsFixes =
  (rights: FixRights, photosLabel: string, photos: PhotoRules) =>
  (row: FixedCriterion, edit?: EditRow<FixedCriterion>) => {
    // The status is a number: 1 is ticked, anything else isn't. A press writes back 1 or 0.
    // Without the right for this box there is no `onChange`, so a user with the branch right sees
    // the company's tick but can't set it.
    const tick = (title: string, field: 'tinhTrangChiNhanh' | 'tinhTrangCongTy', may: boolean) => (
      <CheckRow
        title={title}
        checked={row[field] === 1}
        style={commonStyles.flex}
        onChange={edit && may ? done => edit({ [field]: Number(done) }) : undefined}
      />
    );
    return (
      <CriterionRow title={row.tenTieuChi} opens>
        {detailsOf(row, edit, [
          { label: 'Khắc phục', text: 'cachKhacPhuc', placeholder: 'Nhập cách khắc phục' },
        ])}
        <AuditPhotos label={photosLabel} {...row} {...photos} edit={edit} />
        <View style={styles.ticks}>
          {tick('Chi nhánh (CN)', 'tinhTrangChiNhanh', rights.branch)}
          {tick('Công ty (CT)', 'tinhTrangCongTy', rights.company)}
        </View>
      </CriterionRow>
    );
  };

/**
 * Shared by all sheets and kept outside the component, so it is the same function on every render.
 */
const idOf = ({ tieuChi_ID }: FixedCriterion) => tieuChi_ID;

/** How the faults of an audit are mended. */
export function FixSheet({ kind, title, cap, rights, read, save, deleteImage, photos = 1, upload }: Props) {
  const leave = useCloseScreen();
  const { idThucTe } = cap;
  // The kind and the id of the audit together keep the drafts of different audits apart. With
  // neither right `editing` is false.
  const sheet = useCriteriaForm({
    kind: `${kind} fixes`,
    id: idThucTe,
    read: () => read(idThucTe),
    rowsOf: fixedRows,
    idOf,
    takenAs: photosTaken,
    editing: (rights.branch || rights.company) && 'stays',
  });
  // The initialiser runs once, so `renderRow` stays the same function across renders and rows
  // aren't drawn anew on its account. It holds the rights, limit and label of the first render.
  const [renderRow] = useState(() =>
    // Photos from the separate list can also show the fault.
    drawsFixes(rights, upload ? 'Ảnh lỗi và khắc phục' : 'Ảnh khắc phục', {
      limit: photos,
      // The photo's id is turned into the number the back end deletes by, and the reload then
      // fetches the rows without it.
      remove: ({ id }) => dispatch(deleteImage(Number(id), sheet.dataSource.reload)),
    }),
  );
  const { prepare, uploads } = useReadyRows(sheet, {
    // The same read and the same `rowsOf` as for the sheet, so rows fetched while preparing have
    // the same shape as those being edited.
    read: () => read(idThucTe),
    rowsOf: fixedRows,
    asRead: row => row,
    entries: fixEntries,
    onePhoto: photos === 1,
    upload: uploadTo(upload, idThucTe),
  });
  return (
    <CriteriaScreen
      title={title}
      about={cap.tenDonVi}
      sheet={sheet}
      above={<FailedPhotosBanner {...uploads} />}
      header={<CriteriaSubject of={cap.tenDonVi} />}
      renderRow={renderRow}
      emptyText="Không có lỗi cần khắc phục"
      saves={[
        {
          label: 'Lưu',
          // Three outcomes: if `prepare` gives nothing, no save is sent; if all rows were ready,
          // the screen closes after the save; if some are left, it stays.
          send: async (filled, stored) => {
            const ready = await prepare(filled);
            return (
              ready &&
              save(idThucTe, ready.changed, () => {
                // Comes before leaving, and names the rows that did not go along, so that they
                // aren't taken for saved.
                stored(undefined, ready.left);
                if (!ready.left.length) leave();
              })
            );
          },
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({ ticks: { flexDirection: 'row' } });
