import { shared } from '../area';
import { colleagues, colleaguesAs, presentOf, sewingTeams } from '../company';
import { pick, times } from '../demo';
import { errors, partsOfItem, sewn, stations } from './catalogue';

export type Team = (typeof sewingTeams)[number];

export interface FoundError {
  idKiem: number;
  maLoi: number;
  tenChiTiet: string;
  /** Personnel code of the sewer; missing if unknown. */
  maNS?: string;
  /** When it was repaired, in epoch milliseconds. */
  repaired?: number;
}

/** Inspection of one garment, or of several good ones at once. */
export interface Inspection {
  /** In epoch milliseconds. */
  at: number;
  phongBanID: number;
  danChuyenID: number;
  loaiKiem: number;
  cumKCS?: number;
  /** 'repaired' is a second inspection, which the garment passes after its repair. */
  outcome: 'passed' | 'failed' | 'cancelled' | 'repaired';
  soLuong: number;
  /** Personnel code of the inspector. */
  kcs: string;
  errors: FoundError[];
  tenMau?: string;
  tenCo?: string;
}

export const DAY = 86_400_000;
const VIETNAM = 7 * 3_600_000;

/** Number of days since 1970, in Vietnam. */
export const dayOf = (at: number) => Math.floor((at + VIETNAM) / DAY);
/** Converts a day (see `dayOf`) and a minute of it to epoch milliseconds. */
export const minuteOf = (day: number, minute: number) => day * DAY - VIETNAM + minute * 60_000;

const worksAt = (maChucVu: string[], { phongBanID }: Team) =>
  colleagues.filter(person => person.phongBanID === phongBanID && maChucVu.includes(person.maChucVu));

export const sewersOf = (team: Team) => worksAt(['CNM', 'TT'], team);

/** Returns who can sew on a line: sewers of the same unit help each other out. */
export const staffOfLine = (line: unknown) => {
  const unit = sewingTeams.find(({ phongBanID }) => String(phongBanID) === line)?.donViID;
  return colleaguesAs('CNM', 'TT').filter(({ donviID }) => donviID === unit);
};

/** Returns the inspector of a team; units without one borrow one from another unit. */
export const inspectorOf = ({ donViID }: Team) => {
  const inspectors = colleaguesAs('KCS');
  return (inspectors.find(person => person.donviID === donViID) ?? inspectors.at(-1)!).maNS;
};

const START = 7 * 60 + 30;
const SLOTS = 5;

/**
 * Generates the inspections of a shift, the same at every start. All faulty garments of today are already
 * repaired.
 */
function shiftOf(team: Team, day: number): Inspection[] {
  const { phongBanID } = team;
  const { id: danChuyenID, item } = sewn.find(({ id }) => id === 10 * phongBanID + 2)!;
  const parts = partsOfItem(item);
  const sewers = presentOf(sewersOf(team), dayOf(Date.now()) - day);
  const isToday = day === dayOf(Date.now());
  return stations.flatMap(({ id: cumKCS, loaiKiem }) => {
    const seed = phongBanID + day + cumKCS;
    const look = (minute: number, outcome: Inspection['outcome'], soLuong = 1): Inspection => ({
      at: minuteOf(day, minute),
      phongBanID,
      danChuyenID,
      loaiKiem,
      cumKCS,
      outcome,
      soLuong,
      kcs: inspectorOf(team),
      errors: [],
    });
    const passed = times(SLOTS, slot =>
      look(START + 115 * (slot - 1) + (seed % 30), 'passed', 10 + ((seed * slot) % 9)),
    );
    const failed = times((seed * 5) % 6, number => {
      const minute = START + 10 + ((seed * 31 + 113 * number) % 540);
      const isRepaired = isToday || (seed + number) % 4 > 0;
      const end = minute + 12 + 5 * (number % 9);
      const garment = look(minute, 'failed');
      garment.errors = times(1 + ((seed + number) % 2), errorNumber => ({
        idKiem: (((day * 1000 + phongBanID) * 20 + cumKCS) * 10 + number) * 2 + errorNumber - 1,
        maLoi: pick(errors, (phongBanID % 4) + 3 * ((seed + number * errorNumber) % 5)).maLoi,
        tenChiTiet: pick(parts, seed + number + errorNumber).tenChiTiet,
        maNS: pick(sewers, number * errorNumber)?.maNS,
        repaired: isRepaired ? minuteOf(day, end) : undefined,
      }));
      return isRepaired ? [garment, look(end, 'repaired')] : [garment];
    });
    const cancelled = seed % 11 === 0 ? [look(START + 300, 'cancelled')] : [];
    return [...passed, ...failed.flat(), ...cancelled];
  });
}

const shifts = new Map<string, Inspection[]>();

const isSunday = (day: number) => new Date(day * DAY).getUTCDay() === 0;

/** Inspections of a shift; there are none on Sundays and in the future. */
function shift(team: Team, day: number) {
  if (isSunday(day) || day > dayOf(Date.now())) return [];
  const key = `${team.phongBanID} ${day} ${dayOf(Date.now())}`;
  if (!shifts.has(key)) shifts.set(key, shiftOf(team, day));
  return shifts.get(key)!;
}

/** Inspections on the lines. The lines' counters and all reports use these records. */
export const inspections = shared(() => {
  const noted: Inspection[] = [];
  return {
    /** Inspections that users have entered in the app. */
    noted,
    of: (team: Team, day: number) => [
      ...shift(team, day),
      ...noted.filter(({ phongBanID, at }) => phongBanID === team.phongBanID && dayOf(at) === day),
    ],
  };
});

/** Sums up inspections. A garment with an error still counts as faulty after its repair. */
export function summed(looks: Inspection[]) {
  const sum = { tongKiem: 0, kiemDat: 0, kiemLoi: 0, daSua: 0, huyBo: 0 };
  for (const { outcome, soLuong } of looks) {
    sum.tongKiem += soLuong;
    if (outcome === 'failed') sum.kiemLoi++;
    else if (outcome === 'cancelled') sum.huyBo++;
    else sum.kiemDat += soLuong;
    if (outcome === 'repaired') sum.daSua++;
  }
  return sum;
}

/** Converts "DD/MM/YYYY" to the number of days since 1970. */
export const numberOf = (day: string) => {
  const [date, month, year] = day.split('/').map(Number);
  return Date.UTC(year, month - 1, date) / DAY;
};
