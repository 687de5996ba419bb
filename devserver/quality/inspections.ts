import { shared } from '../area';
import { colleagues, colleaguesAs, presentOf, sewingTeams } from '../company';
import { pick, times } from '../demo';
import { errors, partsOfItem, sewn, stations } from './catalogue';

export type Team = (typeof sewingTeams)[number];

export interface FoundError {
  idKiem: number;
  maLoi: number;
  tenChiTiet: string;
  /** Who sewed it, where that is known. */
  maNS?: string;
  /** When it was repaired, in epoch milliseconds. */
  repaired?: number;
}

/** A look at a garment, or at several good ones at once. */
export interface Inspection {
  /** In epoch milliseconds. */
  at: number;
  phongBanID: number;
  danChuyenID: number;
  loaiKiem: number;
  cumKCS?: number;
  /** A repaired garment is inspected again, and passes. */
  outcome: 'passed' | 'failed' | 'cancelled' | 'repaired';
  soLuong: number;
  /** Who inspected. */
  kcs: string;
  errors: FoundError[];
  tenMau?: string;
  tenCo?: string;
}

export const DAY = 86_400_000;
const VIETNAM = 7 * 3_600_000;

/** Days since 1970, in Vietnam. */
export const dayOf = (at: number) => Math.floor((at + VIETNAM) / DAY);
/** A minute of such a day. */
export const minuteOf = (day: number, minute: number) => day * DAY - VIETNAM + minute * 60_000;

const worksAt = (maChucVu: string[], { phongBanID }: Team) =>
  colleagues.filter(person => person.phongBanID === phongBanID && maChucVu.includes(person.maChucVu));

export const sewersOf = (team: Team) => worksAt(['CNM', 'TT'], team);

/** Who can sew on a line: those of a unit lend each other people. */
export const staffOfLine = (line: unknown) => {
  const unit = sewingTeams.find(({ phongBanID }) => String(phongBanID) === line)?.donViID;
  return colleaguesAs('CNM', 'TT').filter(({ donviID }) => donviID === unit);
};

/** Units without inspectors of their own get those of another. */
export const inspectorOf = ({ donViID }: Team) => {
  const inspectors = colleaguesAs('KCS');
  return (inspectors.find(person => person.donviID === donViID) ?? inspectors.at(-1)!).maNS;
};

const START = 7 * 60 + 30;
const SLOTS = 5;

/** How a shift of the past went, alike at every start; today's garments of it are all repaired. */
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
      garment.errors = times(1 + ((seed + number) % 2), place => ({
        idKiem: (((day * 1000 + phongBanID) * 20 + cumKCS) * 10 + number) * 2 + place - 1,
        maLoi: pick(errors, (phongBanID % 4) + 3 * ((seed + number * place) % 5)).maLoi,
        tenChiTiet: pick(parts, seed + number + place).tenChiTiet,
        maNS: pick(sewers, number * place)?.maNS,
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

/** Until today; no line sews on Sundays. */
function shift(team: Team, day: number) {
  if (isSunday(day) || day > dayOf(Date.now())) return [];
  const key = `${team.phongBanID} ${day} ${dayOf(Date.now())}`;
  if (!shifts.has(key)) shifts.set(key, shiftOf(team, day));
  return shifts.get(key)!;
}

/** What was inspected on the lines: their counters and every report add up the same garments. */
export const inspections = shared(() => {
  const noted: Inspection[] = [];
  return {
    /** By the inspectors who use the app. */
    noted,
    of: (team: Team, day: number) => [
      ...shift(team, day),
      ...noted.filter(({ phongBanID, at }) => phongBanID === team.phongBanID && dayOf(at) === day),
    ],
  };
});

/** What they come to: a garment stays counted as found with an error when it is repaired. */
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

/** Days since 1970 of "DD/MM/YYYY". */
export const numberOf = (day: string) => {
  const [date, month, year] = day.split('/').map(Number);
  return Date.UTC(year, month - 1, date) / DAY;
};
