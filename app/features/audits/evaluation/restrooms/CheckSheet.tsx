/*
 * Runs a restroom check from filling in to approval on one sheet. `useCriteriaForm` holds the rows
 * and the draft, and three saves act on them: results with photos, a new check of ticked devices,
 * and the approval. Data that arrives again is compared with the form in `takeIn`, since someone
 * else may have recorded the check meanwhile. Refs carry what happened during a save to the code
 * that runs after it.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { useCriteriaForm } from '@/components/criteria/useCriteriaForm';
import type { EditRow } from '@/components/criteria/useEditedRows';
import type { Save } from '@/components/criteria/useSaving';
import { RecordRows } from '@/components/documents/RecordRows';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { DeviceRow } from './DeviceRow';
import { canCheckRestrooms, canManageRestrooms } from './permissions';
import {
  vs_Duyet_KiemTra,
  vs_get_Detail_KiemTra,
  vs_post_Notification,
  vs_put_KetQua,
  vs_put_KiemTra_Lai,
} from './requests';
import {
  idOf,
  isDone,
  isOpen,
  isOtherwise,
  isToSend,
  noticeOf,
  photosLeft,
  photosOf,
  resultsOf,
  rowsOf,
} from './results';
import { texts } from './texts';
import type { FilledRow, WCCheckRow } from './types';

interface Props {
  id_KiemTra: number;
  /** Opened to be filled in: if the check turns out to be done, the screen closes. */
  isNew?: boolean;
  /** 1 if the check is approved, according to the list that opened the screen. */
  duyet?: number;
}

const none = () => false;
/**
 * A `ketQua` of 0 means no result yet, so any other value makes the row a recorded one. Photos
 * start empty because these are only the ones still to be sent.
 */
const takenAs = ({ ketQua }: FilledRow) => ({ photos: [], isRecorded: ketQua !== 0, isToRecheck: false });
const told = ({ ten_KiemTra, tenDonVi, viTri_ThongTin, lan_KiemTra, thoiGian_KiemTra }: WCCheckRow) => [
  { label: 'Nội dung', value: ten_KiemTra },
  { label: 'Đơn vị', value: tenDonVi },
  { label: 'Vị trí', value: viTri_ThongTin },
  { label: 'Lần kiểm tra', value: phrase`${lan_KiemTra} / ${formatDate(thoiGian_KiemTra, 'DD-MM-YYYY')}` },
];

/** The devices of a restroom: filled in at first, then read, approved, or checked again one by one. */
export function CheckSheet({ id_KiemTra, isNew = false, duyet }: Props) {
  const sheet = useCriteriaForm({
    kind: 'restroom check',
    id: id_KiemTra,
    read: (id = 0) => vs_get_Detail_KiemTra(id),
    rowsOf,
    idOf,
    takenAs,
    editing: canCheckRestrooms() && 'stays',
  });
  const { rows, dataSource } = sheet;
  const check = dataSource.data ?? [];
  // Stands in until the check is loaded, or if its row has no `duyet`. A loaded 0 counts as an
  // answer and wins over this value.
  const [listed, setListed] = useState(duyet);
  const isApproved = (check[0]?.duyet ?? listed) === 1;
  // `DeviceRow` is called as a plain function, not rendered as a component, so it must not use
  // hooks of its own.
  const renderRow = useCallback(
    (row: FilledRow, edit?: EditRow<FilledRow>) => DeviceRow(row, edit, isApproved),
    [isApproved],
  );
  const leave = useCloseScreen();

  // Set once this form has stored something. From then on a finished check is no surprise, and
  // `takeIn` must not report it as recorded by others.
  const saved = useRef(false);
  /**
   * Set if a request with results got no response: if the check is then done with the same results, they came
   * from this form.
   */
  const unanswered = useRef(false);
  // Only a version with at least one `isOpen` row counts. A repeated upload of photos alone does
  // not set the flag.
  useEffect(() => {
    if (sheet.unconfirmed?.versions.some(sent => sent.rows.some(isOpen))) unanswered.current = true;
  }, [sheet.unconfirmed]);
  // Both `save` and `takeIn` can call `tellMaker`; this keeps it to one notification for as long
  // as the sheet is mounted.
  const notified = useRef(false);
  const tellMaker = (row: WCCheckRow) => {
    if (notified.current) return;
    notified.current = true;
    dispatch(vs_post_Notification(noticeOf(row)));
  };
  // As an effect event it sees the current rows without making them a dependency of the effect.
  // Example: a save gets no answer, and the next read shows the check done with the same results.
  // Then `isOthers` is false and `isOwn` true, so the maker is notified and the screen stays open
  // without an error.
  const takeIn = useEffectEvent(async (recorded: WCCheckRow[]) => {
    const isOthers = isOtherwise(rows, recorded);
    const isOwn = unanswered.current && !isOthers;
    // There is nothing left that could be saved.
    if (isOthers || (isOwn && !rows.some(isToSend))) sheet.cancel();
    // An unfinished check can still be filled in, and after a save of our own the finished state
    // is expected.
    if (!isDone(recorded) || saved.current) return;
    // The callback of `vs_put_KetQua` did not run in this case, so the notification is made up for
    // here.
    if (isOwn) return tellMaker(recorded[0]);
    // A restored draft stays open, as its photos may still have to be uploaded.
    if (!isNew || (sheet.isResumed && !isOthers)) return;
    // Waits until the message is closed, as leaving at once would take the user away without an
    // explanation.
    await dialogs.tell('EVAL_01', 'Đã được kiểm tra!', 'error');
    leave();
  });
  useEffect(() => void (dataSource.data && takeIn(dataSource.data)), [dataSource.data]);

  // Number of photos that failed in the latest save, passed from `send` to `tellSaved`. It is
  // reset on reading, so that a later approval does not report it again.
  const unsent = useRef(0);
  // With one failed photo the warning says 1 and the screen stays, so that "Lưu" can send it
  // again. If that works, the count is 0, success is shown and a new check closes.
  const tellSaved = async () => {
    const left = unsent.current;
    unsent.current = 0;
    if (left)
      return void dialogs.tell(
        'Đã lưu kết quả',
        `${left} ảnh chưa gửi được. Bấm "Lưu" để gửi lại.`,
        'warning',
      );
    await dialogs.tell('Thành công!', '', 'success');
    if (isNew) leave();
  };
  const save: Save<FilledRow> = {
    label: 'Lưu',
    part: { rows: isToSend },
    unchanged: rows.some(isOpen),
    // Any row passed in with a `ketQua` of 0 stops the save with this text; otherwise the result
    // is false and sending goes on.
    validate: filled =>
      filled.rows.some(({ ketQua }) => ketQua === 0) &&
      'Vui lòng hoàn thành phiếu kiểm tra\nMột số thiết bị chưa có kết quả kiểm tra.',
    send: (filled, stored) => {
      const results = resultsOf(filled.rows);
      return vs_put_KetQua(check, id_KiemTra, results, photosOf(filled.rows), failed => {
        // Both refs are set before `stored`, so whatever that call sets off already sees them.
        // `results` is empty when only photos were left to send, and then the maker is not
        // notified.
        unsent.current = failed.length;
        saved.current = true;
        stored(undefined, photosLeft(filled.rows, failed));
        if (results.length) tellMaker(filled.rows[0]);
      });
    },
  };
  const again: Save<FilledRow> = {
    label: 'Kiểm tra lại',
    fill: AppColors.secondary,
    part: { rows: ({ isToRecheck }) => isToRecheck },
    // Only the ids of the ticked devices are sent.
    send: (filled, stored) => vs_put_KiemTra_Lai(check, id_KiemTra, filled.rows.map(idOf), () => stored()),
  };
  // Approval concerns the check as a whole: it takes no rows and needs no edit, but asks for
  // confirmation first.
  const approve: Save<FilledRow> = {
    label: 'Duyệt',
    fill: AppColors.deepPink,
    part: { rows: none },
    unchanged: true,
    ask: () => dialogs.ask('Duyệt', 'Bạn có chắc muốn duyệt lần kiểm tra này?', ['Duyệt', 'Hủy']),
    send: (_, stored) =>
      vs_Duyet_KiemTra(check, id_KiemTra, () => {
        setListed(1);
        stored();
      }),
  };
  const isManaged = canManageRestrooms() && rows.length > 0 && !isApproved;
  // Ticking a device replaces "Duyệt" with "Kiểm tra lại". Approval is also held back while rows
  // are still to be sent.
  const isChosen = rows.some(row => row.isToRecheck);
  return (
    <CriteriaScreen
      title={texts.detail}
      about={check[0] && phrase`${check[0].viTri_ThongTin}, lần ${check[0].lan_KiemTra}`}
      sheet={sheet}
      header={
        check[0] && (
          <RecordRows
            rows={[
              ...told(check[0]),
              isApproved && { label: 'Trạng thái', state: { name: 'Đã duyệt', tone: 'done' } },
            ]}
          />
        )
      }
      renderRow={renderRow}
      saves={[
        ...(rows.some(isToSend) ? [save] : []),
        ...(isManaged && isChosen ? [again] : []),
        ...(isManaged && !isChosen && !rows.some(isToSend) ? [approve] : []),
      ]}
      tellSaved={() => void tellSaved()}
    />
  );
}
