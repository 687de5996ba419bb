import { asList, asText, type MaybeList } from '@/utils/common';
import { sectionsBy } from '@/utils/sectionsBy';
import replaceChiNhanh from '@/utils/shorteners';

export interface Department {
  maBoPhan: string | number;
  tenPhongBan: string;
  maDonVi: string;
}

/** Unit with its departments. In a choice these are only the chosen ones; an empty list means the whole unit. */
export interface Unit {
  maDonVi: string;
  tenDonViCha: string;
  donViCon: Department[];
}

/** Stands for all units, and is never chosen beside one of them. */
export const allUnits: Unit = { maDonVi: '00', tenDonViCha: 'Tất cả', donViCon: [] };

interface DepartmentRow extends Pick<Unit, 'maDonVi' | 'tenDonViCha'> {
  phongBanID: string | number;
  tenPhongBan: string;
}

/** Builds the tree from a list of departments, each of which names its unit. */
export const unitTree = (rows: MaybeList<DepartmentRow>): Unit[] =>
  sectionsBy(
    rows,
    ({ maDonVi }) => maDonVi,
    ({ tenDonViCha }) => tenDonViCha,
  ).map(({ key, title, data }) => ({
    maDonVi: key,
    tenDonViCha: title,
    donViCon: data.map(({ phongBanID, tenPhongBan }) => ({
      maBoPhan: phongBanID,
      tenPhongBan,
      maDonVi: key,
    })),
  }));

interface StoredRow {
  maDonViCha: string;
  /** Null where the whole unit was chosen. */
  maBoPhan?: string | number | null;
}

/** Choice as the back end has saved it, with codes only: `named` adds the names. */
export const storedUnits = (rows: MaybeList<StoredRow>): Unit[] =>
  sectionsBy(rows, ({ maDonViCha }) => maDonViCha).map(({ key, data }) => ({
    maDonVi: key,
    tenDonViCha: '',
    donViCon: data.flatMap(({ maBoPhan }) =>
      maBoPhan == null ? [] : [{ maBoPhan, tenPhongBan: '', maDonVi: key }],
    ),
  }));

const isSame = (code: unknown) => (other: unknown) => asText(other) === asText(code);
const isUnit =
  ({ maDonVi }: Unit) =>
  (other: Unit) =>
    isSame(maDonVi)(other.maDonVi);

/** Which of a unit's departments are chosen, in its order. */
function departmentsOf(chosen: readonly Unit[], unit: Unit): Department[] {
  const held = chosen.find(isUnit(unit));
  if (!held?.donViCon.length) return held ? unit.donViCon : [];
  return unit.donViCon.filter(({ maBoPhan }) =>
    held.donViCon.some(other => isSame(maBoPhan)(other.maBoPhan)),
  );
}

export type Mark = 'all' | 'part' | 'none';

export function markOf(chosen: readonly Unit[], unit: Unit): Mark {
  const count = departmentsOf(chosen, unit).length;
  // The unit also counts as not chosen if its chosen departments no longer exist.
  if (!count && (unit.donViCon.length || !chosen.some(isUnit(unit)))) return 'none';
  return count === unit.donViCon.length ? 'all' : 'part';
}

export const isChosen = (chosen: readonly Unit[], unit: Unit, { maBoPhan }: Department) =>
  departmentsOf(chosen, unit).some(held => isSame(maBoPhan)(held.maBoPhan));

const without = (chosen: readonly Unit[], unit: Unit) =>
  chosen.filter(held => !isUnit(unit)(held) && !isUnit(allUnits)(held));

/** Replaces the unit in its place, or adds it at the end, so that the first unit stays the first. */
const replaced = (chosen: readonly Unit[], unit: Unit) => {
  const others = chosen.filter(held => !isUnit(allUnits)(held));
  return others.some(isUnit(unit))
    ? others.map(held => (isUnit(unit)(held) ? unit : held))
    : [...others, unit];
};

/** Choice after a press on a unit. A unit that is chosen, even if only in part, is deselected. */
export function withUnit(chosen: readonly Unit[], unit: Unit): Unit[] {
  if (markOf(chosen, unit) !== 'none') return without(chosen, unit);
  const whole = { ...unit, donViCon: [] };
  return isUnit(allUnits)(unit) ? [whole] : replaced(chosen, whole);
}

/** Choice after a press on a department. If all departments are chosen, it has the whole unit instead. */
export function withDepartment(chosen: readonly Unit[], unit: Unit, department: Department): Unit[] {
  const held = departmentsOf(chosen, unit);
  const isIt = ({ maBoPhan }: Department) => isSame(department.maBoPhan)(maBoPhan);
  const next = held.some(isIt) ? held.filter(other => !isIt(other)) : [...held, department];
  if (!next.length) return without(chosen, unit);
  return replaced(chosen, { ...unit, donViCon: next.length === unit.donViCon.length ? [] : next });
}

/** Gives the chosen units the names from the tree, and leaves out what the tree doesn't have. */
export const named = (chosen: readonly Unit[], tree: readonly Unit[]): Unit[] =>
  chosen.flatMap(held => {
    const unit = tree.find(isUnit(held));
    const mark = unit ? markOf(chosen, unit) : 'none';
    if (!unit || mark === 'none') return [];
    return [{ ...unit, donViCon: mark === 'all' ? [] : departmentsOf(chosen, unit) }];
  });

/** Like `named`, but keeps units that the tree doesn't have, or not yet. */
export function withNames(chosen: readonly Unit[], tree: MaybeList<Unit>): Unit[] {
  const known = [allUnits, ...asList(tree)];
  return chosen.flatMap(unit => (known.some(isUnit(unit)) ? named([unit], known) : [unit]));
}

/** Names of the chosen units: "Bình Minh, Sông Hậu". A saved choice has none until the tree is loaded. */
export const unitNames = (chosen: readonly Unit[], tree: MaybeList<Unit>) =>
  withNames(chosen, tree)
    .map(({ tenDonViCha }) => replaceChiNhanh(tenDonViCha))
    .filter(Boolean)
    .join(', ');

/** A line for each unit, with the departments that were chosen of it. */
export const unitLines = (chosen: readonly Unit[], tree: MaybeList<Unit>) =>
  withNames(chosen, tree)
    .map(({ tenDonViCha, donViCon }) => {
      const parts = donViCon.map(({ tenPhongBan }) => tenPhongBan).join(', ');
      return `- ${replaceChiNhanh(tenDonViCha)}${parts && ` [${parts}]`}`;
    })
    .join('\n');
