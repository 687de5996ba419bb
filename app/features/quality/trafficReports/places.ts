/*
 * Filters report rows by branch and department, and derives the choices for that filter from the
 * rows themselves. A `Place` holds both IDs, with `ALL` for no restriction.
 */
import { sectionsBy } from '@/utils/sectionsBy';

export interface Placed {
  maChiNhanh: string;
  phongBanID?: string;
  tenPhongBan: string;
}

/** ID for all branches, or for all departments of a branch. */
export const ALL = '00';

export interface Place {
  branch: string;
  department: string;
}

export const everywhere: Place = { branch: ALL, department: ALL };

/**
 * With all branches, the department is ignored. A row without `phongBanID` passes only while the
 * department is `ALL`.
 */
const isOf = (place: Place, { maChiNhanh, phongBanID }: Placed) =>
  place.branch === ALL ||
  (maChiNhanh === place.branch && (place.department === ALL || phongBanID === place.department));

export const rowsIn = <Row extends Placed>(rows: readonly Row[], place: Place) =>
  rows.filter(row => isOf(place, row));

/** The branches and, once one is chosen, its departments that the rows come from. */
export function placesIn<Row extends Placed>(
  rows: readonly Row[],
  { branch }: Place,
  nameOf: (row: Row) => string,
) {
  // Rows without a key form no choice. IDs are sorted as text, so "10" comes before "9"; `filter`
  // has already made a new array, so `sort` leaves the sections as they were.
  const entries = (sections: ReturnType<typeof sectionsBy<Row>>) =>
    sections
      .filter(({ key }) => key)
      .sort((a, b) => a.key.localeCompare(b.key))
      .map(({ key, title }) => ({ id: key, name: title }));
  return {
    branches: entries(sectionsBy(rows, ({ maChiNhanh }) => maChiNhanh, nameOf)),
    departments:
      branch === ALL
        ? []
        : entries(
            sectionsBy(
              rows.filter(({ maChiNhanh }) => maChiNhanh === branch),
              ({ phongBanID }) => phongBanID,
              ({ tenPhongBan }) => tenPhongBan,
            ),
          ),
  };
}
