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

/** Timers for the messages to colleagues, by the batch's ID. */
const waiting = new Map<number, ReturnType<typeof setTimeout>>();

function dropMessage(id_LoSay: number) {
  clearTimeout(waiting.get(id_LoSay));
  waiting.delete(id_LoSay);
}

type Reminded = Pick<
  Batch,
  'id_LoSay' | 'id_ViTri' | 'tenViTri' | 'maChiNhanh' | 'tenPhongSay' | 'maHang' | 'pO'
>;

/** Last batch that was sent to each place, until there is a response. */
const sent = new Map<number, { batch: Omit<Reminded, 'id_LoSay'>; start: Day; by: string | undefined }>();

/** Remembers a batch that is being sent, as its response may be lost. */
export const noteSent = (batch: Omit<Reminded, 'id_LoSay'>, start: Day) =>
  sent.set(batch.id_ViTri, { batch, start, by: userNow() });

/** Called when a place is loaded: if a batch got no response but is there, its reminder is set now. */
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
 * Reminds of the check shortly before a batch is dry: the phone of the user who put it in, even if the app
 * isn't running, and colleagues by a message, which is only sent while the app is running.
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
    // Not sent if another user has signed in, or if it is too late: a phone that sleeps holds its timers back.
    if (userNow() === by && (!wait || end.isAfter(dayjs()))) dispatch(sendNotification(request));
  };
  waiting.set(id_LoSay, setTimeout(send, wait));
}

/** Cancels the reminders of a batch that has been checked. */
export function forgetEnd(id_LoSay: number) {
  dropMessage(id_LoSay);
  dropReminder(keyOf(id_LoSay)).catch(() => {});
}

/** Cancels the reminders after a deletion, unless there are pieces of the batch on other places. */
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
