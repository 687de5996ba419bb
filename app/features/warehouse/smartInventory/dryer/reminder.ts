import { dropReminder, remind } from '@/platform/reminders';
import { dispatch } from '@/store/dispatch';
import { userNow } from '@/store/userNow';
import dayjs, { type Day } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { getMauCoDaNhap, sendNotification } from './requests';
import type { Batch, DryerLocationGroup, DryerNotifyRequest } from './types';

const TITLE = 'PHÒNG SẤY';
const AHEAD = 10;
const LONGEST_TIMER = 2 ** 31 - 1;

const keyOf = (id_LoSay: number) => `dryer ${id_LoSay}`;

/** The messages to the colleagues, by batch. */
const waiting = new Map<number, ReturnType<typeof setTimeout>>();

function dropMessage(id_LoSay: number) {
  clearTimeout(waiting.get(id_LoSay));
  waiting.delete(id_LoSay);
}

type Reminded = Pick<
  Batch,
  'id_LoSay' | 'id_ViTri' | 'tenViTri' | 'maChiNhanh' | 'tenPhongSay' | 'maHang' | 'pO'
>;

/** The last batch that was sent to each place, as long as nobody knows what became of it. */
const sent = new Map<number, { batch: Omit<Reminded, 'id_LoSay'>; start: Day; by: string | undefined }>();

/** A batch goes out, and its answer may get lost. */
export const noteSent = (batch: Omit<Reminded, 'id_LoSay'>, start: Day) =>
  sent.set(batch.id_ViTri, { batch, start, by: userNow() });

/** The place is read again: a batch without an answer that stands there is reminded of as well. */
export function remindOfFound(id_ViTri: number, groups: readonly DryerLocationGroup[]) {
  const { batch, start, by } = sent.get(id_ViTri) ?? {};
  if (!batch || by !== userNow()) return;
  for (const { detail, items } of groups) {
    const line = items.find(({ thoiGian_BatDau }) => start?.isSame(thoiGian_BatDau, 'minute'));
    const isIt = line && detail.maHang === batch.maHang && (detail.pO ?? batch.pO) === batch.pO;
    const end = dayjs(line?.thoiGian_KetThucTe);
    if (isIt && end.isAfter(dayjs())) remindOfEnd({ ...batch, id_LoSay: detail.id_LoSay }, end);
  }
}

/**
 * Somebody has to be there when a batch is dry. The phone reminds who put it in, whether the app runs by then or not;
 * the colleagues hear of it as long as it does.
 */
export function remindOfEnd(batch: Reminded, end: Day) {
  sent.delete(batch.id_ViTri);
  const { id_LoSay, id_ViTri, maChiNhanh, tenPhongSay, maHang, pO, tenViTri } = batch;
  const message = `${tenPhongSay}:\nCòn ${AHEAD} phút nữa là kết thúc lô sấy ${phrase`${maHang}/${pO}`} tại vị trí ${tenViTri}.\nChuẩn bị kiểm tra!`;
  const at = end.subtract(AHEAD, 'minute').valueOf();
  remind({
    key: keyOf(id_LoSay),
    title: TITLE,
    body: message,
    at,
    about: { type: 'dryer', id_ViTri, maChiNhanh, id_LoSay },
  }).catch(() => {});

  const request: DryerNotifyRequest = { message, title: TITLE, id_Vitri: id_ViTri, maChiNhanh, id_LoSay };
  const by = userNow();
  const wait = Math.max(at - Date.now(), 0);
  dropMessage(id_LoSay);
  if (wait > LONGEST_TIMER) return;
  const send = () => {
    waiting.delete(id_LoSay);
    // Not under the name of somebody else, nor hours late, as a phone that sleeps holds its timers back.
    if (userNow() === by && (!wait || end.isAfter(dayjs()))) dispatch(sendNotification(request));
  };
  waiting.set(id_LoSay, setTimeout(send, wait));
}

/** The batch was checked: nobody has to come for it. */
export function forgetEnd(id_LoSay: number) {
  dropMessage(id_LoSay);
  dropReminder(keyOf(id_LoSay)).catch(() => {});
}

/** After a deletion: pieces of the batch may stand on other places, and still have to be checked. */
export const forgetIfEmpty = (id_LoSay: number) =>
  dispatch(
    getMauCoDaNhap(
      id_LoSay,
      lines => {
        if (!lines.length) forgetEnd(id_LoSay);
      },
      () => {},
    ),
  );
