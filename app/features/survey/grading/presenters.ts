import { type Unit, unitNames } from '@/components/select/units';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { inKnownWords, pick } from '@/utils/merge';
import { removeVietnameseTones } from '@/utils/vietnamese';

import { codesOf, unitsToSend } from '../plans/requests';
import type { EmpGradingNhanSuItem, Staff } from './types';

/** Who presents something, as a plan names him. */
export interface Presenter {
  /** Missing for presenters who were loaded with the plan. */
  maNSID?: number;
  maNS: string;
  hoTen: string;
  tenChucVu: string;
  avatarUrl: string;
  tenPhongBan: string;
  noiDungCaiTien: string;
  /**
   * Position in the editor. Requests have a different order: the presenter whose text was edited last comes
   * last.
   */
  place: number;
}

export interface WholePlan {
  units: readonly Unit[];
  presenters: Presenter[];
}
/** Parts of a saved plan that aren't loaded are missing. */
export type PlanForm = Partial<WholePlan>;

export const presentersOf = (lines: readonly EmpGradingNhanSuItem[]): Presenter[] =>
  lines.map(({ maNS, hoTen, noiDungCaiTien }, index) => ({
    maNS,
    hoTen,
    noiDungCaiTien,
    place: index,
    tenChucVu: '',
    avatarUrl: '',
    tenPhongBan: '',
  }));

const departmentKey = ({ tenPhongBan }: Staff) => removeVietnameseTones(tenPhongBan);

/** The people of a unit as they can be picked: by department, these in the order of the alphabet. */
export const offeredOf = (people: readonly Staff[]): Presenter[] =>
  [...people]
    .sort((one, other) =>
      departmentKey(one) < departmentKey(other) ? -1 : Number(departmentKey(one) > departmentKey(other)),
    )
    .map(({ maNSID, maNS, hoDem, ten, chucDanh, avatarUrl, tenPhongBan }) => ({
      maNSID,
      maNS,
      avatarUrl,
      tenPhongBan,
      tenChucVu: chucDanh,
      hoTen: `${hoDem} ${ten}`.trim(),
      noiDungCaiTien: '',
      place: 0,
    }));

export const inPlace = (presenters: readonly Presenter[]) =>
  [...presenters].sort((one, other) => one.place - other.place);

const isSame = (maNS: string) => (other: Pick<Presenter, 'maNS'>) => other.maNS.trim() === maNS.trim();

/** The newly picked presenters; those who were there before keep their text. */
export const pickedPresenters = (picked: readonly Presenter[], before: readonly Presenter[]): Presenter[] =>
  picked.map((person, index) => ({
    ...person,
    noiDungCaiTien: before.find(isSame(person.maNS))?.noiDungCaiTien ?? '',
    place: index,
  }));

export const withText = (presenters: readonly Presenter[], maNS: string, noiDungCaiTien: string) => [
  ...presenters.filter(other => !isSame(maNS)(other)),
  ...presenters.filter(isSame(maNS)).map(presenter => ({ ...presenter, noiDungCaiTien })),
];

export const without = (presenters: readonly Presenter[], maNS: string) =>
  presenters.filter(other => !isSame(maNS)(other));

/** Presenters who aren't among `people`. */
export const notOffered = (presenters: readonly Presenter[], people: readonly Staff[]) =>
  presenters.filter(({ maNS }) => !people.some(isSame(maNS)));

/**
 * Merges the user's list into the current one. Presenters whom colleagues have added meanwhile stay in the
 * plan, and so keep their marks.
 */
export async function onNewest(
  own: readonly Presenter[],
  known: readonly (readonly Presenter[])[],
  newest: readonly Presenter[],
) {
  const textsIn = (list: readonly Presenter[]): Record<string, string> =>
    Object.fromEntries(list.map(({ maNS, noiDungCaiTien }) => [maNS.trim(), noiDungCaiTien]));
  const isIn = (list: readonly Presenter[]) => (person: Presenter) => list.some(isSame(person.maNS));
  const names = Object.fromEntries(newest.filter(isIn(own)).map(({ maNS, hoTen }) => [maNS.trim(), hoTen]));
  const versions = known.map(textsIn);
  const texts = await resolveConflicts(textsIn(own), versions, textsIn(newest), names);
  const hasChanged = ({ maNS, noiDungCaiTien }: Presenter) =>
    versions.some(version => version[maNS.trim()] !== noiDungCaiTien);
  return [
    ...own.filter(person => hasChanged(person) || isIn(newest)(person)),
    ...newest.filter(person => ![own, ...known].some(list => isIn(list)(person))),
  ].map(person => ({ ...person, noiDungCaiTien: texts[person.maNS.trim()] ?? '' }));
}

/**
 * Replaces units and presenters that haven't changed with the user's own version of them, which can have more
 * fields.
 */
export const inOwnWords = (told: PlanForm, known: readonly PlanForm[]): PlanForm =>
  pick(
    inKnownWords(told, known, {
      units: units => units && codesOf(units),
      presenters: presenters =>
        presenters?.map(({ maNS, noiDungCaiTien }) => `${maNS.trim()} ${noiDungCaiTien.trim()}`).sort(),
    }),
    Object.keys(told) as (keyof PlanForm)[],
  );

/** Query for the staff of a unit, or of its chosen departments. */
export const staffQuery = ({ maDonVi, donViCon }: Unit) => ({
  lst_DonVi: maDonVi,
  lst_PB: donViCon.map(({ maBoPhan }) => `${maBoPhan},`).join(''),
});

/** Request body for a plan. Title and text are placeholders, as a plan has none. */
export const planToSend = (
  { units, presenters }: WholePlan,
  /** All units, and the names that the back end has returned for the units of the saved plan. */
  tree: readonly Unit[],
  storedNames: string,
  idEmpGrading?: number,
) => ({
  idEmpGrading,
  tieuDe: 'tieu_de',
  noiDung: 'noi_dung',
  txtBoPhanTiepNhan: unitNames(units, tree) || storedNames,
  donViTiepNhan: unitsToSend(units, tree),
  lstNhanSu: presenters.map(({ maNSID, maNS, noiDungCaiTien }) => ({ maNSID, maNS, noiDungCaiTien })),
});
