/*
 * Defines the server calls for staff reports as reads, an update and a delete under the quality
 * `PREFIX`. Responses that carry data are matched against the example shapes in `types`. One plain
 * function asks for the positions of a line, and the cached read, the read for inspectors and the
 * save all go through it. Saving reads first and then posts, so the body is built on fresh
 * positions.
 */
import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';
import { cancelledWith, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

import { PREFIX } from '../types';
import { type Edits, onNewest } from './edits';
import { positions, toStore } from './positions';
import { employeeReport, type Position, position, sewer } from './types';

const { reads, readsInPlace, updates, deletes } = requestsOf(PREFIX);

export const getReportEmployeeData = reads(
  'QC_REPORT_EMPLOYEES',
  (tuNgay: string, denNgay: string, loaiKiem: number | null) =>
    responseAs(employeeReport, request(Endpoints.QC_DS_NHAN_SU_LOI, 'get', { tuNgay, denNgay, loaiKiem })),
);

/**
 * Kept apart from `reads` so that `getMachines` and `savePositions` can send the same request
 * themselves.
 */
const askPositions = (phongBanID: number) =>
  responseAs([position], request(Endpoints.QC_LINE_POSITIONS, 'get', { phongBanID }));
export const getPositions = reads('QC_POSITIONS', askPositions);
/**
 * Machines for inspectors, who can do without: `undefined` if the request fails, or the back end doesn't
 * support it yet.
 */
export const getMachines = readsInPlace('QC_MACHINES', (phongBanID: number) => {
  // `catch` makes a new promise, so the original is kept in a variable and handed to
  // `cancelledWith` along with it.
  const asked = askPositions(phongBanID);
  return cancelledWith(
    asked,
    asked.catch(() => ({ data: undefined })),
  );
});

export const getStaffOfLine = reads('QC_POSITION_STAFF', (phongBanID: number) =>
  responseAs([sewer], request(Endpoints.QC_LINE_POSITION_STAFF, 'get', { phongBanID })),
);

/** Saves all positions: the current ones, with the user's changes merged in. */
export const savePositions = updates(
  'QC_POSITIONS_SAVE',
  (phongBanID: number, edits: Edits<Position>, known: readonly Edits<Position>[]) => {
    // Asks for the positions again at the moment of saving, then lets `onNewest` merge `edits`
    // into them, given `known`. If this read fails, the promise for the body rejects.
    const newest = async () => {
      const { data } = await askPositions(phongBanID);
      return { phongBanID, positions: toStore(await onNewest(positions, data, edits, known)) };
    };
    return request<void>(Endpoints.QC_LINE_POSITIONS_SAVE, 'post', newest());
  },
);

export const deletePosition = deletes('QC_POSITION_DELETE', (phongBanID: number, soTT: number) =>
  request<void>(fillUrl(Endpoints.QC_LINE_POSITION_DELETE, { phongBanID, soTT }), 'delete'),
);
