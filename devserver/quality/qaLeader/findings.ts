import { shared } from '../../area';
import {
  colleagues,
  colleaguesAs,
  items,
  leaderOf,
  type Person,
  presentOf,
  sewingTeams,
} from '../../company';
import { day, pick } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { keep } from '../../uploads';
import { sewn } from '../catalogue';
import { PLAN } from '../reports';
import { criteria as known, type Criterion, hourMarks, type Solution, solutions } from './catalogue';

/** The QA leaders' endpoints identify a branch by the ID of its quality office. */
export const officeOf = (donViID: number) => 1000 + donViID;

/**
 * Faults found at the sewing teams, by QA leaders and by the in-line and end-line inspections, and their fixes.
 * The whole area shares these records.
 */

/** A fix that somebody has to carry out, for a criterion that failed. */
export interface Fix {
  id_XuLy: number;
  solution: Solution;
  person: Person;
  /** Missing until the fault is fixed. */
  done?: { maNS: string; updatedAt: string };
  /** Earlier reports about this fix, newest first. */
  history?: { maNS: string; hoTen: string; noiDungKhacPhuc: string; updatedAt: string }[];
}

export interface Photo {
  id: string;
  /** 'ERROR' for a photo of the fault, 'REPAIR' for one of the fix. */
  type_Action: string;
  fileUri: string;
  fileType: string;
}

/** A photo in the app's format. */
export interface SentPhoto extends Partial<Photo> {
  fileName: string;
}

/** A criterion of a check. */
export interface Line {
  id_Detail: number;
  criterion: Criterion;
  /** 1 passed, 0 failed, -1 not judged. */
  ketQua: number;
  ghiChu: string;
  noiDungKhacPhuc: string;
  /** Person who made the fault. */
  member?: Person;
  photos: Photo[];
  fixes: Fix[];
}

export interface Check {
  id_KiemTra: number;
  /** True if the check is an in-line or end-line inspection, false if a QA leader made it. */
  isInEndLine: boolean;
  /** True if the check was made for the head office. */
  isVPCT: boolean;
  team: (typeof sewingTeams)[number];
  maHang: string;
  id_MocGio: number;
  /** "YYYY-MM-DD" */
  ngayKiemTra: string;
  by: Person;
  so_sanPhamLoi_ThucTe: number;
  lines: Line[];
}

/**
 * Returns what the end-line inspection has counted by this hour; `undefined` if the line doesn't sew the item
 * or wasn't inspected.
 */
export function endLineOf(phongBanID: number, id_MocGio: number, maHang: string) {
  const item = items.find(held => held.maHang === maHang);
  const isSewn = sewn.some(held => held.phongBanID === phongBanID && held.item === item);
  const luck = (phongBanID + id_MocGio) % 9;
  if (!isSewn || !item || !id_MocGio || luck === 0) return undefined;
  const sl_Endline = luck === 1 ? 0 : Math.round((PLAN * id_MocGio) / hourMarks.length) - luck + 1;
  return {
    sl_Endline,
    so_SanPhamMau: Math.min(sl_Endline, sl_Endline <= 50 ? 8 : 13),
    loi_cho_phep: 1,
    maKhachHang: item.tenKhachHang,
  };
}

export const percentOf = ({ lines }: Check) => {
  const judged = lines.filter(({ ketQua }) => ketQua >= 0);
  return judged.length ? Math.round((100 * judged.filter(({ ketQua }) => ketQua).length) / judged.length) : 0;
};

/** 0 for in-line, 1 for end-line. */
export const typeOf = ({ id_MocGio }: Check) => id_MocGio % 2;

/** Returns who has to fix a fault: the sewer, or the department in charge if the team can't do it. */
export const mendedBy = ({ department }: Solution, { team }: Check, member: Person | undefined): Person =>
  (department.name === 'Tổ trưởng chuyền'
    ? member
    : colleagues.find(
        ({ donviID, tenPhongBan }) => donviID === team.donViID && tenPhongBan === department.name,
      )) ??
  leaderOf(team.phongBanID) ??
  colleagues[0];

export const qaRecords = shared(() => {
  const checks = records<Check>([], 'id_KiemTra', 'QAL_404', 'Không tìm thấy lần kiểm tra này');
  const criteria = [...known];
  let newest = 0;
  const newId = () => ++newest;

  const failed = (check: Check, criterion: Criterion, number: number): Line => {
    const member = leaderOf(check.team.phongBanID);
    const solution = pick(solutions, number);
    const isDone = number % 3 === 0;
    const person = mendedBy(solution, check, member);
    const done = isDone ? { maNS: person.maNS, updatedAt: `${check.ngayKiemTra}T09:40:00.000Z` } : undefined;
    const photo = (type_Action: string): Photo => ({
      id: String(newId()),
      type_Action,
      fileUri: 'posts/So mép.png',
      fileType: 'image',
    });
    return {
      id_Detail: newId(),
      criterion,
      ketQua: 0,
      ghiChu: '',
      member,
      noiDungKhacPhuc: isDone ? 'Đã sửa và kiểm lại 5 sản phẩm' : '',
      photos: isDone ? [photo('ERROR'), photo('REPAIR')] : [photo('ERROR')],
      fixes: [{ id_XuLy: newId(), solution, person, done }],
    };
  };

  const invent = (team: Check['team'], index: number, daysAgo: number, isInEndLine: boolean) => {
    const { item } = sewn.find(({ phongBanID }) => phongBanID === team.phongBanID)!;
    const marks = hourMarks.filter(
      mark => endLineOf(team.phongBanID, mark.id_MocGio, item.maHang)?.sl_Endline,
    );
    const check: Check = {
      id_KiemTra: checks.newId(),
      isInEndLine,
      isVPCT: !isInEndLine && daysAgo % 7 === 2,
      team,
      maHang: item.maHang,
      id_MocGio: pick(marks, daysAgo + index).id_MocGio,
      ngayKiemTra: day(-daysAgo).slice(0, 10),
      by: pick(presentOf(colleaguesAs('KCS'), daysAgo), index),
      so_sanPhamLoi_ThucTe: (index + daysAgo) % 3,
      lines: [],
    };
    check.lines = criteria.map((criterion, number) =>
      (3 * number + index + daysAgo) % 11 < 2
        ? failed(check, criterion, number + index + daysAgo)
        : {
            id_Detail: newId(),
            criterion,
            ketQua: 1,
            ghiChu: '',
            noiDungKhacPhuc: '',
            photos: [],
            fixes: [],
          },
    );
    checks.all.push(check);
  };
  for (const daysAgo of [65, 37, 33, 9, 5, 2, 1, 0])
    for (const [index, team] of sewingTeams.entries()) {
      invent(team, index, daysAgo, false);
      if (index % 2 === 0) invent(team, index, daysAgo, true);
    }

  return {
    checks,
    criteria,
    newId,
    /**
     * Returns the photos of a criterion. New ones are uploaded as files, which are matched by name; refused if
     * a file is missing.
     */
    photosOf: ({ photos }: Line, filesDetail: SentPhoto[], files: File[]): Photo[] =>
      filesDetail.map(({ fileUri, type_Action, fileName }) => {
        const stored = photos.find(photo => photo.fileUri === fileUri && photo.type_Action === type_Action);
        if (stored) return stored;
        const file = files.find(({ name }) => name === fileName);
        if (!file) throw new Refusal(400, 'QAL_400', `Thiếu tệp của ảnh ${fileName}`);
        return {
          id: String(newId()),
          type_Action: file.name.split('@')[2],
          fileUri: keep(file),
          fileType: 'image',
        };
      }),
    /** All fixes, with their criterion and check. */
    fixes: (isInEndLine: boolean) =>
      checks.all
        .filter(check => check.isInEndLine === isInEndLine)
        .flatMap(check => check.lines.flatMap(line => line.fixes.map(fix => ({ check, line, fix })))),
  };
});
