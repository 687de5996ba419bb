import { asList, asText, type MaybeList } from '@/utils/common';
import { sectionsBy } from '@/utils/sectionsBy';
import replaceChiNhanh from '@/utils/shorteners';

export interface Department {
  maBoPhan: string | number;
  tenPhongBan: string;
  maDonVi: string;
}

/** A unit with its departments. Where it is chosen these are the chosen ones, and none for the whole unit. */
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

/** The tree of a catalogue that names departments, each with its unit. */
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

/** A choice as back ends store it, which know no names: `named` adds them. */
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
  // Also where the departments that were chosen are gone.
  if (!count && (unit.donViCon.length || !chosen.some(isUnit(unit)))) return 'none';
  return count === unit.donViCon.length ? 'all' : 'part';
}

export const isChosen = (chosen: readonly Unit[], unit: Unit, { maBoPhan }: Department) =>
  departmentsOf(chosen, unit).some(held => isSame(maBoPhan)(held.maBoPhan));

const without = (chosen: readonly Unit[], unit: Unit) =>
  chosen.filter(held => !isUnit(unit)(held) && !isUnit(allUnits)(held));

/** In its place, or as the last one: the first unit is somebody's for a reason. */
const replaced = (chosen: readonly Unit[], unit: Unit) => {
  const others = chosen.filter(held => !isUnit(allUnits)(held));
  return others.some(isUnit(unit))
    ? others.map(held => (isUnit(unit)(held) ? unit : held))
    : [...others, unit];
};

/** After a press on a unit: one that is chosen, if only in part, is none any more. */
export function withUnit(chosen: readonly Unit[], unit: Unit): Unit[] {
  if (markOf(chosen, unit) !== 'none') return without(chosen, unit);
  const whole = { ...unit, donViCon: [] };
  return isUnit(allUnits)(unit) ? [whole] : replaced(chosen, whole);
}

/** After a press on a department: with all of them the whole unit is chosen. */
export function withDepartment(chosen: readonly Unit[], unit: Unit, department: Department): Unit[] {
  const held = departmentsOf(chosen, unit);
  const isIt = ({ maBoPhan }: Department) => isSame(department.maBoPhan)(maBoPhan);
  const next = held.some(isIt) ? held.filter(other => !isIt(other)) : [...held, department];
  if (!next.length) return without(chosen, unit);
  return replaced(chosen, { ...unit, donViCon: next.length === unit.donViCon.length ? [] : next });
}

/** The choice in its order and by the tree's names. What isn't offered there is left out. */
export const named = (chosen: readonly Unit[], tree: readonly Unit[]): Unit[] =>
  chosen.flatMap(held => {
    const unit = tree.find(isUnit(held));
    const mark = unit ? markOf(chosen, unit) : 'none';
    if (!unit || mark === 'none') return [];
    return [{ ...unit, donViCon: mark === 'all' ? [] : departmentsOf(chosen, unit) }];
  });

/** By the tree's names, with those that the tree doesn't have, or not yet. */
export function withNames(chosen: readonly Unit[], tree: MaybeList<Unit>): Unit[] {
  const known = [allUnits, ...asList(tree)];
  return chosen.flatMap(unit => (known.some(isUnit(unit)) ? named([unit], known) : [unit]));
}

/** "Bình Minh, Sông Hậu": a stored choice has no names before the tree is loaded. */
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
