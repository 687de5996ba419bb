import { type Unit, withNames } from '@/components/select/units';
import { type Method, request } from '@/services/request';
import type { FeatureSlice } from '@/store/featureSlice';
import { requestsOf } from '@/store/requests';
import { maybe, told } from '@/store/told';

const departmentRow = { maDonVi: '', tenDonViCha: '', phongBanID: 0, tenPhongBan: '' };

/** How an overview names the chosen units; `storedUnits` reads them. */
export const chosenRow = { maDonViCha: '', maBoPhan: maybe(0) };

interface Table<K extends string> {
  prefix: string;
  slice: Pick<FeatureSlice, 'signals'>;
  /** What the actions' names begin with. */
  stem: string;
  /** How the back end calls the number of a plan. */
  idName: K;
  addresses: Record<'startStop' | 'archive' | 'remove' | 'units', string>;
}

/** What surveys and grading plans ask of their back ends in the same way. */
export function planRequests<K extends string>({ prefix, slice, stem, idName, addresses }: Table<K>) {
  const { readsInPlace, steps, deletes } = requestsOf(prefix, slice);
  const of = (address: string, method: Method) => (id: number) =>
    request<unknown>(address, method, { [idName]: id });
  return {
    /** Starts one that rests, and stops one that runs. */
    startStop: steps(`${stem}_START_STOP`, of(addresses.startStop, 'post')),
    /** Takes it off the lists. */
    archive: deletes(`${stem}_ARCHIVE`, of(addresses.archive, 'post')),
    remove: deletes(`${stem}_DELETE`, of(addresses.remove, 'delete')),
    /** All departments of the company, for `usePlanUnits`. */
    units: readsInPlace(`${stem}_LIST_BPTN_ALL`, () =>
      told({ results: [departmentRow] }, request(addresses.units)),
    ),
  };
}

export type PlanRequests = ReturnType<typeof planRequests>;

/** The chosen units as a plan is saved with them, by the names of the tree: those that were stored have none. */
export const unitsToSend = (chosen: readonly Unit[], tree: readonly Unit[]) =>
  withNames(chosen, tree).map(unit => ({
    ...unit,
    donViCon: unit.donViCon.map(department => ({ ...department, isSelected: true })),
    isShowAllChild: unit.donViCon.length > 0,
    statusSelected: unit.donViCon.length ? 'SELECTED_CHILD' : 'SELECTED_ALL',
  }));
