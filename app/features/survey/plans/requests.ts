import { type Unit, withNames } from '@/components/select/units';
import { type Method, request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import type { FeatureSlice } from '@/store/featureSlice';
import { requestsOf } from '@/store/requests';

const departmentRow = { maDonVi: '', tenDonViCha: '', phongBanID: 0, tenPhongBan: '' };

interface Turned {
  id: number;
  /** As the user has seen it; missing where nobody knows. */
  isRunning: boolean | undefined;
}

/** How an overview names the chosen units; `storedUnits` reads them. */
export const chosenRow = { maDonViCha: '', maBoPhan: maybe(0) };

interface Table<K extends string> {
  prefix: string;
  slice: Pick<FeatureSlice, 'signals'>;
  /** What the actions' names begin with. */
  stem: string;
  /** How the back end calls the number of a plan. */
  idName: K;
  /** Whether a plan runs by now; undefined where the back end doesn't tell. */
  askRunning: (id: number) => Promise<boolean | undefined>;
  addresses: Record<'startStop' | 'archive' | 'remove' | 'units', string>;
}

/** What surveys and grading plans ask of their back ends in the same way. */
export function planRequests<K extends string>({
  prefix,
  slice,
  stem,
  idName,
  askRunning,
  addresses,
}: Table<K>) {
  const { readsInPlace, transitions, deletes } = requestsOf(prefix, slice);
  const of = (address: string, method: Method) => (id: number) =>
    request<unknown>(address, method, { [idName]: id });
  return {
    /**
     * Starts one that rests, and stops one that runs. The back end only turns it over: who wants to start one that a colleague
     * has started would stop it.
     */
    startStop: transitions(`${stem}_START_STOP`, ({ id }: Turned) => of(addresses.startStop, 'post')(id), {
      staleCheck: {
        read: async ({ id, isRunning }) => ({ id, isRunning: (await askRunning(id)) ?? isRunning }),
        compareBy: ({ isRunning }) => isRunning,
      },
    }),
    /** Takes it off the lists. */
    archive: deletes(`${stem}_ARCHIVE`, of(addresses.archive, 'post')),
    remove: deletes(`${stem}_DELETE`, of(addresses.remove, 'delete')),
    /** All departments of the company, for `usePlanUnits`. */
    units: readsInPlace(`${stem}_LIST_BPTN_ALL`, () =>
      responseAs({ results: [departmentRow] }, request(addresses.units)),
    ),
  };
}

export type PlanRequests = ReturnType<typeof planRequests>;

/** Which ones are chosen, whatever names go along. */
export const codesOf = (chosen: readonly Unit[]) =>
  chosen.map(({ maDonVi, donViCon }) => [maDonVi, ...donViCon.map(({ maBoPhan }) => maBoPhan)]);

/** The chosen units as a plan is saved with them, by the names of the tree: those that were stored have none. */
export const unitsToSend = (chosen: readonly Unit[], tree: readonly Unit[]) =>
  withNames(chosen, tree).map(unit => ({
    ...unit,
    donViCon: unit.donViCon.map(department => ({ ...department, isSelected: true })),
    isShowAllChild: unit.donViCon.length > 0,
    statusSelected: unit.donViCon.length ? 'SELECTED_CHILD' : 'SELECTED_ALL',
  }));
