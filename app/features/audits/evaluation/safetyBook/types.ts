import { member } from '@/components/criteria/records';
import { maybe } from '@/services/response/responseAs';

export const PREFIX = 'app/features/evaluation/safetyBook/';

const checkRecord = { id_KiemTra: 0, ngayKiemTra: '', hoTen: '', tenTrangThai: '' };
export type SafetyCheckRecord = typeof checkRecord;
export const checkRecords = { results: [checkRecord] };

const storedPhoto = { id: '', fileUri: '' };
type StoredPhoto = typeof storedPhoto;

const areaItem = {
  id_ChiTiet: 0,
  id_KiemTra: 0,
  id_NhomTieuChi: 0,
  id_KhuVuc: 0,
  idStatusLevel: maybe(0),
  /** By approval level: 1 for a safe area, 0 for one that isn't. */
  kiemTra1: maybe(0),
  kiemTra2: maybe(0),
  kiemTra3: maybe(0),
  kiemTra4: maybe(0),
  /** Missing with some back ends. */
  files: maybe([storedPhoto]),
};
/** An area as a check has it. */
export type SafetyAreaItem = Omit<typeof areaItem, 'files'> & { files: StoredPhoto[] };

/** Somebody who can be on guard. */
export const guards = { results: [member] };

export const checkDetail = {
  idStatusLevel: maybe(0),
  danhSachKiemTra: [areaItem],
  selectedBaove: [member],
};
export type SafetyCheckDetail = Omit<typeof checkDetail, 'danhSachKiemTra'> & {
  danhSachKiemTra: SafetyAreaItem[];
};

const historyEntry = { hoTen: '', tenChucVu_HienThi: '', status: '', noiDung: '', createdAt: '' };
export const historyEntries = { results: [historyEntry] };

export const addedCheck = { id_KiemTra: 0 };

export interface ReportQuery {
  /** All branches where it is missing. */
  donViID_Cha?: number;
  /** "YYYY-MM" */
  monthYear: string;
}

export const STATUS_KET_QUA = { NONE: 'NONE', OK: 'OK', NOT_OK: 'NOT_OK' } as const;
/** What a level says to a check. */
export type Verdict = (typeof STATUS_KET_QUA)['OK' | 'NOT_OK'];
