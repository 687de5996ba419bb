export const PREFIX = 'app/features/qa_leader/';

/** A solution, under the cause it is for. A cause with several solutions comes several times. */
export interface CauseSolution {
  id_NguyenNhan: number;
  tenNguyenNhan: string;
  id_GiaiPhap: number;
  tenGiaiPhap: string;
}

export interface NotifiedQuery {
  /** The ids of the chosen solutions, joined by ",". */
  id_GiaiPhap: string;
  donViID?: number;
  phongBanId?: number;
  maHang?: number;
}

/** A department that hears of a solution it has to carry out. */
export interface NotifiedDepartment {
  phongBanID: number;
  name: string;
  /** Why it can't be reached; "OK" or nothing where it can. */
  message?: string | null;
}
