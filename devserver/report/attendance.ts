import { people, type Person, presentOf } from '../company';
import { dayOf } from '../quality/inspections';

/** People at work in a branch on a day, which is the number of days since 1970. */
const presentAt = (maCN: string, day: number) =>
  presentOf(
    people.filter(({ maChiNhanh }) => maChiNhanh === maCN),
    dayOf(Date.now()) - day,
  );

export const atWork = (maCN: string, day: number) => presentAt(maCN, day).length;

const sewsOrCuts = ({ maChucVu }: Person) => ['TT', 'CN', 'CNM'].includes(maChucVu);

/** Number of people at work: in offices, other staff, and in the sewing and cutting teams. */
export function kindsAtWork(maCN: string, day: number) {
  const present = presentAt(maCN, day);
  const inOffices = present.filter(({ isNhanVien }) => isNhanVien).length;
  const inTeams = present.filter(sewsOrCuts).length;
  return [inOffices, present.length - inOffices - inTeams, inTeams];
}
