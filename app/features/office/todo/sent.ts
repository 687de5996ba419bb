import { type ConflictLabels, resolveConflicts } from '@/conflicts/resolveConflicts';
import { changedFields, pick } from '@/utils/merge';

import { fullTime, namesOf, type TodoForm } from './rules';
import { texts } from './texts';
import type { TodoAssignee, TodoChildJob } from './types';

export const idsOf = (people: TodoAssignee[]) => people.map(({ userID }) => userID);
const orNull = (time: Parameters<typeof fullTime>[0]) => fullTime(time) || null;

export const common = (job: TodoForm | TodoChildJob) => ({
  thoiGianBatDau: orNull(job.thoiGianBatDau),
  thoiGianKetThuc: orNull(job.thoiGianKetThuc),
  thoiGianLam1Ngay: job.thoiGianLam1Ngay,
  tinhTrang: job.tinhTrang,
  hoanThanh: job.hoanThanh,
});
export const performed = (job: TodoForm | TodoChildJob) => ({
  ...common(job),
  thoiGianHoanThanh: orNull(job.thoiGianHoanThanh),
  nguoiThucHien: idsOf(job.nguoiThucHien),
});

export const written = (todo: TodoForm) => ({
  tenViec: todo.tenViec,
  ...performed(todo),
  thoiGianXacNhan: orNull(todo.thoiGianXacNhan),
});
export const writtenJob = (job: TodoChildJob) => ({
  id: job.id,
  parent: job.parent,
  tenCongViec: job.tenCongViec,
  ...performed(job),
});
type WrittenJob = ReturnType<typeof performed> & { tenViec?: string; tenCongViec?: string };

/** Fields that are merged together: start and end, and those of the status. */
const TOGETHER: (keyof WrittenJob)[][] = [
  ['thoiGianBatDau', 'thoiGianKetThuc'],
  ['tinhTrang', 'hoanThanh', 'thoiGianHoanThanh'],
];

function textsOf({ nguoiThucHien }: TodoForm | TodoChildJob): ConflictLabels<WrittenJob> {
  const { doing, pause, done } = texts.buttons;
  return {
    tenViec: 'Tên công việc',
    tenCongViec: 'Tên công việc',
    nguoiThucHien: () => `${texts.nguoiThucHien}: ${namesOf(nguoiThucHien)}`,
    thoiGianBatDau: texts.thoiGianBatDau,
    thoiGianKetThuc: texts.thoiGianKetThuc,
    thoiGianLam1Ngay: theirs => `${texts.timePerDay}: ${theirs.thoiGianLam1Ngay} phút`,
    tinhTrang: theirs => `${texts.tinhTrang}: ${[doing, pause, done][theirs.tinhTrang - 1]}`,
    hoanThanh: null,
    thoiGianHoanThanh: done,
  };
}

/**
 * Merges colleagues' changes into the user's version. Compares request data, as people and times have another
 * format in the form.
 */
export async function onNewest<R extends TodoForm | TodoChildJob>(
  sentOf: (job: R) => WrittenJob,
  own: R,
  known: readonly R[],
  newest: R,
): Promise<R> {
  const sent = sentOf(own);
  const merged = await resolveConflicts(sent, known.map(sentOf), sentOf(newest), textsOf(newest), TOGETHER);
  return { ...own, ...pick(newest, changedFields(merged, sent) as (keyof R)[]) };
}
