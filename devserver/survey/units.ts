import { departments, type Person } from '../company';

/** Whom a plan is for: a whole unit, or a department of it. */
export interface Receiver {
  maDonViCha: string;
  maBoPhan: number | null;
}

/** What the choice of receivers is made from: a row for each department. */
export const unitCatalogue = departments.map(({ maDonVi, tenDonVi, phongBanID, tenPhongBan }) => ({
  maDonVi,
  tenDonViCha: tenDonVi,
  phongBanID,
  tenPhongBan,
}));

/** As the app sends units it has chosen, with their chosen departments or none for the whole unit. */
export const receiversOf = (units: { maDonVi: string; donViCon: { maBoPhan: number }[] }[]): Receiver[] =>
  units.flatMap(({ maDonVi, donViCon }): Receiver[] =>
    donViCon.length
      ? donViCon.map(({ maBoPhan }) => ({ maDonViCha: maDonVi, maBoPhan }))
      : [{ maDonViCha: maDonVi, maBoPhan: null }],
  );

export const isFor = (receivers: Receiver[], { maDonVi, phongBanID }: Person) =>
  receivers.some(
    ({ maDonViCha, maBoPhan }) =>
      ['00', maDonVi].includes(maDonViCha) && (maBoPhan === null || maBoPhan === phongBanID),
  );
