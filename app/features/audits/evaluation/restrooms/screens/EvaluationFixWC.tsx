/*
 * Shows one failed device and moves its fix along: assigning, reporting, approving or cancelling.
 * The record comes from `useFetch`; its fields decide the state chip, the rows and which decisions
 * are visible. Assigning and reporting open a bottom sheet with a form, whereas approving and
 * cancelling send a request directly. After each success the known changes are first merged into
 * the held record, then the screen goes on to reload or to call `done`.
 */
import { useState } from 'react';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useAsOpened } from '@/components/hooks/useAsOpened';
import { useFetch } from '@/components/hooks/useFetch';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { PhotoField } from '@/components/photos/PhotoField';
import type { State } from '@/components/rows/StateChip';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { AssignForm, ReportForm } from '../FixForms';
import { canCheckRestrooms, canManageRestrooms } from '../permissions';
import { vs_Delete_KhacPhuc, vs_KhacPhuc_Duyet, vs_Select_ChiTiet_KiemTra } from '../requests';
import { texts } from '../texts';
import type { WCFixRecord } from '../types';

/**
 * The order of the tests matters: an approved fix counts as done even without a photo or measure,
 * and `duyet` 0 means waiting for approval only once something was reported. With an id and
 * `duyet` 0, an empty report gives 'Đang khắc phục'; filling in `bienPhap` gives 'Chờ duyệt'. A
 * report whose `duyet` is missing falls through to 'Đã báo khắc phục'.
 */
function stateOf({ id_KhacPhuc, link_KhacPhuc, bienPhap, duyet }: WCFixRecord): State {
  if (!id_KhacPhuc) return { name: 'Chưa giao', tone: 'draft' };
  if (duyet === 1) return { name: 'Đã duyệt', tone: 'done' };
  if (!link_KhacPhuc && !bienPhap) return { name: 'Đang khắc phục', tone: 'waits' };
  return duyet === 0 ? { name: 'Chờ duyệt', tone: 'waits' } : { name: 'Đã báo khắc phục', tone: 'done' };
}

/**
 * A missing `duyet` counts as open too, since only 1 closes a fix.
 */
const isOpen = ({ duyet }: WCFixRecord) => duyet !== 1;
/**
 * Reporting needs a fix that was assigned and isn't approved yet; `isManaged` adds the right to
 * manage restrooms on top.
 */
const isGiven = (fix: WCFixRecord) => Boolean(fix.id_KhacPhuc) && isOpen(fix);
const isManaged = (fix: WCFixRecord) => isGiven(fix) && canManageRestrooms();

/**
 * Returns a render function for the row. The link doubles as the photo's id, and `saved` marks it
 * as stored already.
 */
const photoOf = (link: string) => () => <PhotoField photos={[{ id: link, uri: link, saved: true }]} />;

/** How a device that failed is mended: given to somebody, reported, approved. */
export default function EvaluationFixWC() {
  const { id_KiemTra_ChiTiet } = useParams<'EvaluationFixWC'>();
  const of = useFetch(vs_Select_ChiTiet_KiemTra(id_KiemTra_ChiTiet));
  const { data: fix, reload } = of;
  // One state for both sheets, so at most one of them can be open.
  const [open, setOpen] = useState<'assign' | 'report'>();
  const close = () => setOpen(undefined);
  /** Shows the saved fields at once, as the back end may not return them. */
  const takeIn = (stored: Partial<WCFixRecord>) => of.change(held => ({ ...held, ...stored }));
  // Merges before the dialog appears, so the rows behind it are up to date, and returns the
  // dialog's promise so that callers can wait for the answer.
  const tellDone = (stored: Partial<WCFixRecord>) => {
    takeIn(stored);
    return dialogs.tell('Thành công!', '', 'success');
  };
  const opened = useAsOpened(fix, open !== undefined);
  // Both sheets share these props. They work on `opened`, not on `fix`, and as long as there is no
  // such record the sheets stay empty.
  const form = opened && {
    fix: opened,
    // The sheet closes before the dialog shows, and the reload waits until the dialog is answered.
    onDone: (stored: Partial<WCFixRecord>) => {
      close();
      void tellDone(stored).then(reload);
    },
  };
  return (
    <DocumentScreen<WCFixRecord>
      title={texts.fix}
      dataSource={of}
      rows={
        fix && [
          { label: 'Thiết bị', value: fix.ten_ThietBi },
          { label: 'Vị trí', value: fix.viTri_ThongTin },
          { label: 'Lỗi', value: fix.ghiChu },
          { label: 'Trạng thái', state: stateOf(fix) },
          ...(fix.id_KhacPhuc
            ? [
                fix.tenNS_KhacPhuc !== '' && { label: 'Người khắc phục', value: fix.tenNS_KhacPhuc },
                { label: 'Hạn khắc phục', value: formatDate(fix.thoiGian_KetThuc, 'DD/MM/YYYY') },
              ]
            : []),
          fix.bienPhap !== '' && { label: 'Biện pháp', value: fix.bienPhap },
          fix.link_KhacPhuc !== '' && {
            label: 'Ảnh khắc phục',
            renderValue: photoOf(fix.link_KhacPhuc),
          },
        ]
      }
      decisions={[
        {
          label: fix?.id_KhacPhuc ? 'Giao lại' : 'Giao khắc phục',
          role: fix?.id_KhacPhuc ? 'other' : 'do',
          // Stays available after assigning, so the fix can be given to somebody else until it is
          // approved.
          visible: held => isOpen(held) && canCheckRestrooms(),
          open: () => setOpen('assign'),
        },
        { label: 'Báo đã khắc phục', visible: isGiven, open: () => setOpen('report') },
        {
          label: 'Duyệt',
          fill: AppColors.deepPink,
          visible: isManaged,
          // Merging `duyet: 1` makes `isOpen` false, and with it all four decisions disappear.
          send: (held, { done }) => vs_KhacPhuc_Duyet(held, () => void tellDone({ duyet: 1 }).then(done)),
        },
        {
          label: 'Hủy giao',
          role: 'refuse',
          visible: isManaged,
          question: {
            title: 'Hủy giao',
            text: 'Người được giao sẽ không còn việc này.',
            yes: 'Xác nhận',
            no: 'Không',
          },
          send: (held, { done }) =>
            vs_Delete_KhacPhuc(held, () => {
              // An empty name takes the assignee's row off the screen; the other fields keep what
              // was held.
              takeIn({ tenNS_KhacPhuc: '' });
              done();
            }),
        },
      ]}
    >
      <BottomSheet visible={open === 'assign'} onClose={close} title="Giao khắc phục">
        {form && <AssignForm {...form} />}
      </BottomSheet>
      <BottomSheet visible={open === 'report'} onClose={close} title="Báo đã khắc phục">
        {form && <ReportForm {...form} />}
      </BottomSheet>
    </DocumentScreen>
  );
}
