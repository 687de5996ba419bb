import { type Unit, withNames } from '@/components/select/units';
import { type Method, request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import type { FeatureSlice } from '@/store/featureSlice';
import { requestsOf } from '@/store/requests';

const departmentRow = { maDonVi: '', tenDonViCha: '', phongBanID: 0, tenPhongBan: '' };

interface Turned {
  id: number;
  /** What the user has seen; `undefined` if unknown. */
  isRunning: boolean | undefined;
}

/** A chosen unit in the response for an overview; `storedUnits` converts these rows. */
export const chosenRow = { maDonViCha: '', maBoPhan: maybe(0) };

interface Table<K extends string> {
  prefix: string;
  slice: Pick<FeatureSlice, 'signals'>;
  /** Prefix of the action names. */
  stem: string;
  /** Name of the ID field in requests. */
  idName: K;
  /** Whether a plan runs by now; undefined where the back end doesn't tell. */
  askRunning: (id: number) => Promise<boolean | undefined>;
  addresses: Record<'startStop' | 'archive' | 'remove' | 'units', string>;
}

/** Requests that surveys and grading plans have in common. */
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
     * Starts or stops a plan. The back end only toggles: without the stale check, a user who starts a plan that
     * a colleague has just started would stop it.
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

/** Codes of the chosen units and departments, for comparisons that ignore the names. */
export const codesOf = (chosen: readonly Unit[]) =>
  chosen.map(({ maDonVi, donViCon }) => [maDonVi, ...donViCon.map(({ maBoPhan }) => maBoPhan)]);

/** Converts the chosen units for a save. The names come from the tree, as saved units have none. */
export const unitsToSend = (chosen: readonly Unit[], tree: readonly Unit[]) =>
  withNames(chosen, tree).map(unit => ({
    ...unit,
    donViCon: unit.donViCon.map(department => ({ ...department, isSelected: true })),
    isShowAllChild: unit.donViCon.length > 0,
    statusSelected: unit.donViCon.length ? 'SELECTED_CHILD' : 'SELECTED_ALL',
  }));
