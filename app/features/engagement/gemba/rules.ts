import { Strings } from '@/i18n';
import dayjs from '@/utils/dates';
import type { Photo } from '@/utils/photos';
import { sectionsBy } from '@/utils/sectionsBy';
import { textMatches } from '@/utils/vietnamese';

import { texts } from './texts';
import type {
  DonViItem,
  GembaDetail,
  GembaHandlerItem,
  GembaHandlingEntry,
  GembaImageItem,
  GembaItem,
  GembaKind,
  GembaPerson,
} from './types';
import { unitName } from './usePlaces';
import { weekOf, WHOLE_YEAR } from './weeks';

/** What one person has found, such as in a week. */
export interface GembaCreatorGroup {
  nguoiTao: GembaPerson;
  data: GembaItem[];
}

/** Kinds that team leaders and staff can switch between. */
export const GembaKindOptions: { id: GembaKind; name: string }[] = [
  { id: 2, name: texts.leader },
  { id: 3, name: texts.staff },
];

/** Groups findings by the person who recorded them, in the order of their first findings. */
export const byCreator = (findings: readonly GembaItem[]): GembaCreatorGroup[] =>
  sectionsBy(findings, ({ nguoiTao }) => nguoiTao.maNS_ID).map(({ data }) => ({
    nguoiTao: data[0].nguoiTao,
    data,
  }));

const latestOf = ({ data }: GembaCreatorGroup) =>
  data.reduce((latest, { thoiGian_Tao }) => (thoiGian_Tao > latest ? thoiGian_Tao : latest), '');

/** Groups findings by the person who recorded them; the one with the newest finding comes first. */
export const byLatest = (findings: readonly GembaItem[]): GembaCreatorGroup[] =>
  byCreator(findings)
    .map(group => ({ group, latest: latestOf(group) }))
    .sort((a, b) => (a.latest < b.latest ? 1 : a.latest > b.latest ? -1 : 0))
    .map(({ group }) => group);

/** Groups findings by week, newest first; the titles contain week and year. */
export const inWeeks = (findings: readonly GembaItem[]) =>
  sectionsBy(
    findings
      .map(finding => ({ finding, ...weekOf(finding.ngayKiemTra ?? finding.thoiGian_Tao) }))
      .sort((a, b) => b.year - a.year || b.finding.tuan - a.finding.tuan),
    ({ year, finding }) => periodText(finding.tuan, year),
  ).map(({ data, ...week }) => ({ ...week, data: data.map(({ finding }) => finding) }));

/** Keeps the findings that match the search, and drops groups without any. */
export const searched = (groups: GembaCreatorGroup[], search: string, units: DonViItem[]) =>
  search.trim()
    ? groups
        .map(group => ({
          ...group,
          data: group.data.filter(({ noiDung, donViID, nguoiTao }) =>
            [noiDung, nguoiTao.hoTen, unitName(units, donViID)].some(text => textMatches(text, search)),
          ),
        }))
        .filter(({ data }) => data.length)
    : groups;

export const isHandled = ({ trangThai = 0 }: Pick<GembaItem, 'trangThai'>) => trangThai >= 2;

export const openOnes = (entries: readonly GembaHandlingEntry[]) =>
  entries.filter(({ trangThaiXuLy }) => !trangThaiXuLy);

/** Tabs for findings that aren't handled yet (ID 0) and for those that are (ID 1). */
export const progressTabs = [texts.notProcess, texts.processed].map((name, id) => ({
  id,
  name: name.toUpperCase(),
}));

/** ID of the tab that a finding is in; `undefined` if its state isn't known. */
export const progressOf = (finding: GembaItem) =>
  finding.trangThai === undefined ? undefined : Number(isHandled(finding));

export const periodText = (week: number, year: number) =>
  `${week === WHOLE_YEAR ? Strings.common.all : `${texts.week} ${week}`} · ${texts.year} ${year}`;

/** Handled, but after the deadline. */
export const wasLate = ({ vanDe: { hanXuLy }, thoiGianXuLy }: GembaHandlingEntry) =>
  !!hanXuLy && !!thoiGianXuLy && dayjs(thoiGianXuLy).isAfter(hanXuLy);

export type Step = 'accept' | 'done';

/** Ticking "done" also ticks "accepted", and unticking "accepted" also unticks "done". */
export const stepped = (handler: GembaHandlerItem, step: Step, status: boolean): GembaHandlerItem =>
  step === 'accept'
    ? { ...handler, trangThaiXacNhan: status, trangThaiXuLy: status && handler.trangThaiXuLy }
    : { ...handler, trangThaiXuLy: status, trangThaiXacNhan: status || handler.trangThaiXacNhan };

/** The finding after a step of one of its handlers, with its new state from the response. */
export const withStep = (
  found: GembaDetail,
  maNS_ID: number | undefined,
  step: Step,
  status: boolean,
  trangThai: number,
): GembaDetail => ({
  ...found,
  detail: { ...found.detail, trangThai },
  users: found.users.map(handler =>
    handler.user.maNS_ID === maNS_ID ? stepped(handler, step, status) : handler,
  ),
});

export const photosOf = (images: readonly GembaImageItem[], kind: number): Photo[] =>
  images
    .filter(({ loaiHinhAnh }) => loaiHinhAnh === kind)
    .map(({ id, path }) => ({ id, uri: path, saved: true }));

export const levels = [
  { id: 1, name: 'Nhẹ' },
  { id: 2, name: 'Vừa' },
  { id: 3, name: 'Nghiêm trọng' },
];

export const PHOTO_SIZE = { side: 600, height: 400, quality: 0.5 };
