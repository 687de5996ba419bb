/*
 * Serves an in-memory restroom inspection API: locations with devices, checks made at them, and
 * repairs of the faults found. Sample locations feed the sample checks, and both lists live inside
 * one call of the area function, where every route reads and changes them. A check copies its
 * location's working devices into rows, takes results, and is then approved, which closes it to
 * new results. A row can carry one fix at a time, which has its own approval. Lookups throw a
 * Refusal when nothing matches, so handlers go on without checking for missing rows or fixes.
 */
import type * as app from '@/features/audits/evaluation/restrooms/requests';
import type {
  NewCheck,
  WCCheckRow,
  WCFixRecord,
  WCResult,
} from '@/features/audits/evaluation/restrooms/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { colleagues, departmentsOf, people, type Person, presentOf, units } from '../../company';
import { day, moment, pick, times, written } from '../../demo';
import { Refusal } from '../../http';
import { records } from '../../records';
import { keep } from '../../uploads';

const MANAGER = 'WCManager';
/**
 * Names the manager right as well, so routes for checkers list both rights.
 */
const CHECKER = [MANAGER, 'WCCheck'] as const;

/**
 * Devices are shared by reference between a location and the rows of its checks. Only those with
 * tinhTrang 1 get a row in a new check.
 */
interface Device {
  id_ThietBi: number;
  ten_ThietBi: string;
  tinhTrang: number;
}

interface Location {
  id_ViTri: number;
  viTri_ThongTin: string;
  donViID: number;
  devices: Device[];
}

/**
 * Once duyet is set, fixOf refuses the fix, so it can be neither edited, approved again nor taken
 * back. The person stays undefined if the id sent for the repair matched nobody.
 */
interface Fix extends Pick<WCFixRecord, 'thoiGian_KetThuc' | 'bienPhap' | 'link_KhacPhuc' | 'duyet'> {
  id_KhacPhuc: number;
  person?: Person;
}

/**
 * ketQua 0 means that no result has been given yet. The sample data uses 1 for a device in order
 * and 2 for a faulty one.
 */
interface Row extends Pick<WCCheckRow, 'ketQua' | 'ghiChu' | 'link_HinhAnh'> {
  id_KiemTra_ChiTiet: number;
  device: Device;
  fix?: Fix;
}

/**
 * da_KiemTra and duyet are separate 0/1 flags: the first is set when results arrive, the second
 * when a manager approves.
 */
interface Check {
  id_KiemTra: number;
  location: Location;
  ten_KiemTra: string;
  thoiGian_KiemTra: string;
  lan_KiemTra: number;
  checker: Person;
  maNS_Tao: string;
  da_KiemTra: number;
  duyet: number;
  rows: Row[];
}

const fixtures = ['Bồn rửa tay', 'Bồn cầu', 'Vòi xịt', 'Xà phòng, giấy vệ sinh', 'Quạt hút'];
const places = ['Tầng 1, xưởng may', 'Tầng 2, xưởng may', 'Nhà ăn'];

const makeLocations = (): Location[] =>
  units.flatMap(({ donViID }, unit) =>
    places.map((viTri_ThongTin, index) => {
      // The first unit gets 10, 11 and 12, the second 20, 21 and 22. The step of 10 leaves room
      // for ten places per unit before ids would collide.
      const id_ViTri = 10 * (unit + 1) + index;
      // Device ids extend the location id, so location 12 has devices 1200 to 1204. The fifth
      // fixture gets tinhTrang 0, which shows that checks leave out such devices.
      const devices = fixtures.map((ten_ThietBi, row) => ({
        id_ThietBi: 100 * id_ViTri + row,
        ten_ThietBi,
        tinhTrang: Number(row < 4),
      }));
      return { id_ViTri, viTri_ThongTin, donViID, devices };
    }),
  );

/**
 * Numbers the rows after filtering, so ids have no gaps: check 7 with four working devices gets
 * 700 to 703. A row id therefore follows the position in the check, not the device id.
 */
const rowsFor = (id_KiemTra: number, devices: Device[]): Row[] =>
  devices
    .filter(({ tinhTrang }) => tinhTrang === 1)
    .map((device, index) => ({
      id_KiemTra_ChiTiet: 100 * id_KiemTra + index,
      device,
      ketQua: 0,
      ghiChu: '',
      link_HinhAnh: '',
    }));

/** Three rounds a day at each location; today's last one is still to do. */
function invented(locations: Location[]) {
  return times(3 * locations.length, (id_KiemTra): Check => {
    // From the second round on the index runs past the end of the list, so this relies on pick to
    // wrap around.
    const location = pick(locations, id_KiemTra - 1);
    // With 6 locations, checks 1 to 6 are round 1, 7 to 12 round 2 and 13 to 18 round 3.
    const lan_KiemTra = Math.ceil(id_KiemTra / locations.length);
    const isDone = lan_KiemTra < 3;
    // The checker has to come from the unit that owns the location, so the choice is narrowed
    // before pick.
    const staff = presentOf(colleagues, 0).filter(({ donviID }) => donviID === location.donViID);
    const rows = rowsFor(id_KiemTra, location.devices);
    // Only the third row of each second round fails. Round 3 keeps the 0 from rowsFor and so still
    // accepts results.
    if (isDone) rows.forEach((row, index) => (row.ketQua = index === 2 && lan_KiemTra === 2 ? 2 : 1));
    for (const row of rows) if (row.ketQua === 2) row.ghiChu = 'Vòi bị rò nước';
    return {
      id_KiemTra,
      location,
      lan_KiemTra,
      rows,
      ten_KiemTra: 'Vệ sinh hằng ngày',
      thoiGian_KiemTra: day(0, 6 + 3 * lan_KiemTra),
      checker: pick(staff, id_KiemTra),
      maNS_Tao: 'QEL000001',
      da_KiemTra: Number(isDone),
      duyet: Number(lan_KiemTra === 1),
    };
  });
}

/**
 * Flattens a check into one record per device and repeats the check's own fields in each. A check
 * without rows gives an empty list. The unit name is looked up without a fallback, so the
 * location's donViID must be one of units.
 */
const detailOf = (check: Check): WCCheckRow[] =>
  check.rows.map(({ id_KiemTra_ChiTiet, device, ketQua, ghiChu, link_HinhAnh }) => {
    const { id_KiemTra, da_KiemTra, duyet, ten_KiemTra, lan_KiemTra, thoiGian_KiemTra, maNS_Tao } = check;
    const { viTri_ThongTin, donViID } = check.location;
    return {
      id_KiemTra,
      da_KiemTra,
      duyet,
      ten_KiemTra,
      lan_KiemTra,
      thoiGian_KiemTra,
      maNS_Tao,
      viTri_ThongTin,
      tenDonVi: units.find(unit => unit.donViID === donViID)!.tenDonVi,
      id_KiemTra_ChiTiet,
      ten_ThietBi: device.ten_ThietBi,
      ketQua,
      ghiChu,
      link_HinhAnh,
    };
  });

/**
 * Replaces the nested location and checker by plain fields and sends da_KiemTra under the name
 * da_KT. Both lists of checks use it, so they keep the same shape.
 */
const listed = ({ location, checker, da_KiemTra, ...check }: Check) => ({
  id_KiemTra: check.id_KiemTra,
  id_ViTri: location.id_ViTri,
  viTri_ThongTin: location.viTri_ThongTin,
  ten_KiemTra: check.ten_KiemTra,
  thoiGian_KiemTra: check.thoiGian_KiemTra,
  lan_KiemTra: check.lan_KiemTra,
  tenKT: checker.hoTen,
  da_KT: da_KiemTra,
  duyet: check.duyet,
});

/**
 * Compares the start of the written time, so a date without a time matches every check of that
 * day. The text must be in the format that written produces.
 */
const isOn = (check: Check, wanted: string) => written(check.thoiGian_KiemTra).startsWith(wanted);

export const restrooms: Area = (_accounts, outside) => {
  const locations = records(makeLocations(), 'id_ViTri', 404, 'Không tìm thấy vị trí vệ sinh này');
  const checks = records(invented(locations.all), 'id_KiemTra', 404, 'Không tìm thấy lần kiểm tra này');
  // Must be declared before the first call of mend below, which already takes id 1. The counter
  // only goes up, so the id of a removed fix is not given out again.
  let lastId = 0;
  // Overwrites any fix the row already has. The new one starts without measures, photo or
  // approval, under a new id, so the old id no longer leads anywhere.
  const mend = (row: Row, person: Person | undefined, thoiGian_KetThuc: string) => {
    row.fix = {
      id_KhacPhuc: ++lastId,
      person,
      thoiGian_KetThuc,
      bienPhap: '',
      link_KhacPhuc: '',
      duyet: 0,
    };
  };
  // Counts on the sample checks to hold at least one row with result 2, which round 2 provides.
  // The last such row starts with an open repair.
  const broken = checks.all.flatMap(({ rows }) => rows).findLast(({ ketQua }) => ketQua === 2)!;
  mend(broken, pick(colleagues, 3), day(2));

  // Searches the rows of all checks and returns the owner too, since some callers need its
  // approval or location. Ids are compared as text because they come as strings from the path but
  // may be numbers in a body.
  const rowOf = (id: unknown) => {
    const check = checks.all.find(({ rows }) =>
      rows.some(row => String(row.id_KiemTra_ChiTiet) === String(id)),
    );
    const row = check?.rows.find(({ id_KiemTra_ChiTiet }) => String(id_KiemTra_ChiTiet) === String(id));
    if (!check || !row) throw new Refusal(404, 404, 'Không tìm thấy thiết bị này');
    return { check, row };
  };
  const fixOf = (id: string) => {
    // A row without a fix compares as the text "undefined", so the next line tests for the fix
    // itself and not just for the row.
    const row = checks.all.flatMap(({ rows }) => rows).find(({ fix }) => String(fix?.id_KhacPhuc) === id);
    if (!row?.fix) throw new Refusal(404, 404, 'Không tìm thấy lần khắc phục này');
    // Sits in the lookup so that editing, approving and removing a fix are all closed after
    // approval.
    if (row.fix.duyet) throw new Refusal(400, 'WC_400', 'Lần khắc phục này đã được duyệt');
    return { row, fix: row.fix };
  };
  // Shared by the DELETE and the PUT route at the end. The row keeps its result and loses just the
  // repair.
  const takesFixBack = withRight(MANAGER, ({ params }) => {
    fixOf(params.id).row.fix = undefined;
  });
  // Throws for an approved check and returns nothing otherwise, so it is called as a statement
  // before a change, not used as a condition.
  const isApproved = ({ duyet }: Check) => {
    if (duyet) throw new Refusal(400, 'WC_400', 'Lần kiểm tra này đã được duyệt');
  };
  return {
    holders: { QEL000102: ['WCCheck'] },
    routes: {
      'GET /zund/api/restrooms/units': (): ReplyTo<typeof app.vs_getDS_DonVi> =>
        units.map(({ donViID, tenDonVi }) => ({ donViID, tenDonVi })),
      'GET /zund/api/restrooms/units/:id/departments': ({ params }): ReplyTo<typeof app.vs_getDS_PhongBan> =>
        departmentsOf(Number(params.id)).map(({ phongBanID, tenPhongBan }) => ({ phongBanID, tenPhongBan })),
      'GET /zund/api/restrooms/departments/:id/staff': ({ params }): ReplyTo<typeof app.vs_getDS_NhanSu> =>
        people
          .filter(({ phongBanID }) => String(phongBanID) === params.id)
          .map(({ maNS_ID, maNS, hoTen, tenChucVu }) => ({ maNS_ID, maNS, hoTen, tenChucVu })),
      'GET /zund/api/restrooms/units/:id/locations': ({ params }): ReplyTo<typeof app.vs_getDS_ViTri> =>
        locations.all
          .filter(({ donViID }) => String(donViID) === params.id)
          .map(({ id_ViTri, viTri_ThongTin }) => ({ id_ViTri, viTri_ThongTin })),
      'POST /zund/api/restrooms/units/:id/locations': ({ params, body }) => {
        // The id is needed first, because the device ids are built from it in the same way as in
        // makeLocations. New devices all start with tinhTrang 1 and so appear in the next check.
        const id_ViTri = locations.newId();
        const devices = body.items.map(({ ten_ThietBi }: Device, index: number) => ({
          id_ThietBi: 100 * id_ViTri + index,
          ten_ThietBi,
          tinhTrang: 1,
        }));
        const { viTri_ThongTin } = body;
        locations.all.push({ id_ViTri, viTri_ThongTin, donViID: Number(params.id), devices });
      },
      'GET /zund/api/restrooms/locations/:id/devices': ({ params }): ReplyTo<typeof app.vs_getDS_ThietBi> =>
        locations.find(params.id).devices,
      'PUT /zund/api/restrooms/devices/:id/delete': withRight(MANAGER, ({ params }) => {
        // Goes through all locations because the path names only the device. Rows of earlier
        // checks hold their own reference to it and keep showing it. An unknown id changes
        // nothing.
        for (const location of locations.all)
          location.devices = location.devices.filter(({ id_ThietBi }) => String(id_ThietBi) !== params.id);
      }),

      'GET /zund/api/restrooms/units/:id/checks': ({ params }): ReplyTo<typeof app.vs_getDS_KiemTra> =>
        checks.all.filter(({ location }) => String(location.donViID) === params.id).map(listed),
      'GET /zund/api/restrooms/locations/:id/checks': ({
        params,
        query,
      }): ReplyTo<typeof app.vs_getDS_Number_KiemTra> =>
        checks.all
          .filter(check => String(check.location.id_ViTri) === params.id && isOn(check, query.ngay))
          .map(listed),
      'POST /zund/api/restrooms/locations/:id/checks': ({ params, body }, user) => {
        // The time is read as UTC+7 and stored in UTC: "2024-05-01 09:30" becomes 02:30Z. The rows
        // are fixed at this moment, so a device removed later stays in this check.
        const { tenKiemTra, thoiGianKiemTra, maNS_KT, lanKiemTra, title, message }: NewCheck = body;
        const location = locations.find(params.id);
        const id_KiemTra = checks.newId();
        const checker = people.find(({ maNS_ID }) => maNS_ID === maNS_KT)!;
        checks.all.push({
          id_KiemTra,
          location,
          checker,
          ten_KiemTra: tenKiemTra,
          lan_KiemTra: lanKiemTra,
          thoiGian_KiemTra: new Date(`${thoiGianKiemTra.replace(' ', 'T')}+07:00`).toISOString(),
          maNS_Tao: user.maNS,
          da_KiemTra: 0,
          duyet: 0,
          rows: rowsFor(id_KiemTra, location.devices),
        });
        outside.push(checker.maNS, title, message, { type: 'WC', id_KiemTra, da_KiemTra: 0 });
      },
      'GET /zund/api/restrooms/scan': ({ query }): ReplyTo<typeof app.vs_scan_QR> => {
        // The code must match as a whole: "WC/12" gives "12", while "WC/12a" or a longer text
        // gives undefined and is refused. The date has to be readable too, as it is handed back to
        // the caller.
        const id = /^WC\/(\d+)$/.exec(query.qrcode)?.[1];
        if (!id || Number.isNaN(moment(query.ngay)))
          throw new Refusal(404, 404, 'Mã này không thuộc vị trí vệ sinh nào');
        return { viTri_ID: locations.find(id).id_ViTri, ngay: query.ngay };
      },
      'GET /zund/api/restrooms/checks/:id': ({ params }): ReplyTo<typeof app.vs_get_Detail_KiemTra> =>
        detailOf(checks.find(params.id)),
      'PUT /zund/api/restrooms/checks/:id/results': withRight(CHECKER, ({ params, body }) => {
        const check = checks.find(params.id);
        // Comes before the loop so that an approved check is refused before any row changes.
        isApproved(check);
        for (const { id_KiemTra_ChiTiet, ketQua, ghiChu = '' } of body.items as WCResult[]) {
          const { row } = rowOf(id_KiemTra_ChiTiet);
          // Only a row still at 0 takes a result, so a second checker cannot overwrite the first.
          // The again route sets a row back to 0 to open it once more.
          if (row.ketQua) throw new Refusal(409, 'WC_409', 'Phiếu này vừa được người khác kiểm tra');
          // Empties the photo link, so a photo has to be sent after the result, not before it.
          Object.assign(row, { ketQua, ghiChu, link_HinhAnh: '' });
        }
        check.da_KiemTra = 1;
      }),
      'PUT /zund/api/restrooms/checks/:id/approve': withRight(MANAGER, ({ params }) => {
        const check = checks.find(params.id);
        // Looks at the rows and not at da_KiemTra, because that flag stays 1 when a single row is
        // sent back to be checked again.
        if (check.rows.some(({ ketQua }) => ketQua === 0))
          throw new Refusal(400, 'WC_400', 'Còn thiết bị chưa có kết quả');
        check.duyet = 1;
      }),
      'POST /zund/api/restrooms/notices': ({ body }) => {
        const { maNS, title, message, id_KiemTra, da_KiemTra } = body;
        outside.push(maNS, title, message, { type: 'WC', id_KiemTra, da_KiemTra });
      },

      'POST /zund/api/restrooms/rows/:id/image': withRight(CHECKER, ({ params, body }) => {
        // Keeps one link per row; a later upload takes the place of the earlier one.
        rowOf(params.id).row.link_HinhAnh = keep(body.files);
      }),
      'PUT /zund/api/restrooms/rows/:id/again': withRight(MANAGER, ({ params }) => {
        const { check, row } = rowOf(params.id);
        isApproved(check);
        // Clears the repair along with the result, since it belonged to the fault found before.
        // The check cannot be approved until this row has a new result.
        Object.assign(row, { ketQua: 0, ghiChu: '', link_HinhAnh: '', fix: undefined });
      }),
      'GET /zund/api/restrooms/rows/:id': ({ params }): WCFixRecord[] => {
        const { check, row } = rowOf(params.id);
        // A row without a repair still gives a full record with blank fields. The person is split
        // off so that only the name is sent, under tenNS_KhacPhuc.
        const { person, ...fix } = row.fix ?? {
          person: undefined,
          id_KhacPhuc: undefined,
          thoiGian_KetThuc: '',
          bienPhap: '',
          link_KhacPhuc: '',
          duyet: 0,
        };
        const { id_KiemTra_ChiTiet, device, ghiChu } = row;
        return [
          {
            ...fix,
            id_KiemTra_ChiTiet,
            ten_ThietBi: device.ten_ThietBi,
            ghiChu,
            viTri_ThongTin: check.location.viTri_ThongTin,
            tenNS_KhacPhuc: person?.hoTen ?? '',
          },
        ];
      },
      'POST /zund/api/restrooms/rows/:id/fix': withRight(CHECKER, ({ params, body }) => {
        const { row } = rowOf(params.id);
        const person = people.find(({ maNS_ID }) => maNS_ID === body.maNS_KhacPhuc);
        const { thoiGian_KetThuc } = body;
        mend(row, person, thoiGian_KetThuc);
      }),
      'PUT /zund/api/restrooms/fixes/:id': ({ params, body }) => {
        const { fix } = fixOf(params.id);
        // Both fields are written on each call, so leaving out bienPhap empties an earlier text.
        Object.assign(fix, { bienPhap: body.bienPhap ?? '', link_KhacPhuc: keep(body.files) });
      },
      'PUT /zund/api/restrooms/fixes/:id/approve': withRight(MANAGER, ({ params }) => {
        fixOf(params.id).fix.duyet = 1;
      }),
      'DELETE /zund/api/restrooms/fixes/:id': takesFixBack,
      'PUT /zund/api/restrooms/fixes/:id/delete': takesFixBack,
    },
  };
};
