/*
 * Plays the inspection of sewing lines, keeping its state in memory. Passed, failed, cancelled and
 * repaired garments all go through look, which adds to the shared list noted. record also opens a
 * faulty garment and raises the line's tally; repair marks its errors and, once none is left,
 * closes it and lowers the tally. Setup fills today's data through look and record themselves, so
 * their state must exist before the loop over the teams runs. At the end the routes are wrapped
 * with the rights they need.
 */
import type * as app from '@/features/quality/qcLine/requests';
import { tallyWithout } from '@/features/quality/qcLine/results';
import type { LineCounters, QCErrorRecord, RecordedError, TallyEntry } from '@/features/quality/qcLine/types';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { colleagues, orderedOf, sewingTeams, units } from '../company';
import { pick, times } from '../demo';
import { type Call, Refusal } from '../http';
import { outputOf } from '../production/output';
import { part, records } from '../records';
import { keep } from '../uploads';
import { clusters, errors, partsOfItem, sewn, stations } from './catalogue';
import {
  dayOf,
  type Inspection,
  inspections,
  inspectorOf,
  minuteOf,
  sewersOf,
  staffOfLine,
  summed,
} from './inspections';
import { reportRights } from './rights';

type Query = Call['query'];

const line = ({ phongBanID, maDonVi, tenPhongBan }: (typeof sewingTeams)[number]) => ({
  phongBanID,
  maDonVi,
  tenBoPhan: tenPhongBan,
});

/** Endpoints that the reports use too, so the rights to the reports are enough for them. */
const reported = ['teams', 'line/clusters'].map(path => `GET /zund/api/qc/${path}`);
/** Endpoint that needs no right, as everybody can open the board of the lines. */
const forAll = 'GET /zund/api/qc/units';

export const qcLine: Area = accounts => {
  const found = records(sewn, 'id', 'QC_404', 'Chuyền không còn may mã hàng này');
  const open = records<QCErrorRecord>([], 'id', 'QC_404', 'Không tìm thấy sản phẩm lỗi');
  // Error counts by danChuyenID. In-line and end-line inspections of a line share one tally.
  const tallies = new Map<number, TallyEntry[]>();
  let newest = 0;

  const { noted, of: inspectionsOf } = inspections(accounts);

  // Both arguments may come from a query as text, so the ID is taken from the record found and the
  // type is compared as text.
  const countersOf = (danChuyenID: unknown, type: unknown): LineCounters => {
    const { id, phongBanID } = found.find(danChuyenID);
    const team = sewingTeams.find(held => held.phongBanID === phongBanID)!;
    const { kiemLoi, ...sum } = summed(
      inspectionsOf(team, dayOf(Date.now())).filter(
        look => look.danChuyenID === id && String(look.loaiKiem) === String(type),
      ),
    );
    // Garments repaired since are taken off the failed ones. A garment that failed on an earlier
    // day can be repaired today, so daSua may be the larger: 2 failed and 3 repaired give 0, not
    // -1.
    return { ...sum, kiemLoi: Math.max(0, kiemLoi - sum.daSua) };
  };

  /** Records an inspection in the app's format. */
  const look = (
    { danChuyenID, type, cumKCS, tenMau, tenCo, soLuong = 1 }: Record<string, any>,
    outcome: Inspection['outcome'],
    { kcs, at = Date.now(), errors: lines = [] }: Pick<Inspection, 'kcs'> & Partial<Inspection>,
  ) => {
    const { id, phongBanID } = found.find(danChuyenID);
    // Form values may be text, hence the conversions. A missing, empty or zero cumKCS is stored as
    // undefined.
    noted.push({
      at,
      phongBanID,
      danChuyenID: id,
      loaiKiem: Number(type),
      outcome,
      kcs,
      tenMau,
      tenCo,
      cumKCS: Number(cumKCS) || undefined,
      soLuong: Number(soLuong),
      errors: lines,
    });
  };

  // Records a garment with its errors. The refusals come before any change, so a refused request
  // leaves tallies, open garments and inspections as they were.
  const record = (body: Record<string, any>, kcs: string, at?: number) => {
    const { id: danChuyen, item, phongBanID } = found.find(body.danChuyenID);
    const lines: { chiTiet: number; maLoi: number; MaNS_ID_Loi?: number }[] = JSON.parse(body.errors);
    // At least one error is needed because the garment takes its maLoi from the first, and repair
    // later finds the inspection by the first error's ID.
    if (!lines.length) throw new Refusal(400, 'QC_400', 'Chưa có lỗi nào');
    // A code is taken only while its garment is open; after the repair it can be used again.
    // Garments without a code skip this test and so don't clash with each other.
    if (body.qrcode && open.all.some(({ qrcode }) => qrcode === body.qrcode))
      throw new Refusal(409, 'QC_409', 'Mã này đang gắn với một sản phẩm lỗi');
    // The list is stored in the map before it is filled; later changes go to the same array.
    const tally = tallies.get(danChuyen) ?? [];
    tallies.set(danChuyen, tally);
    const garment: QCErrorRecord = {
      id: ++newest,
      qrcode: body.qrcode,
      ghiChu: body.ghiChu,
      image: body.image && keep(body.image),
      danChuyen,
      loaiKiem: Number(body.type),
      maLoi: lines[0].maLoi,
      errors: lines.map(({ chiTiet, maLoi, MaNS_ID_Loi }) => {
        const error = errors.find(held => held.maLoi === maLoi)!;
        const entry = tally.find(held => held.maLoi === maLoi);
        // Errors are counted singly, so a garment with the same fault on two parts adds 2. A new
        // entry is a copy, which keeps the count out of the shared catalogue.
        if (entry) entry.soLoi++;
        else tally.push({ ...error, soLoi: 1, phongBanID });
        // Errors draw their IDs from the same counter as garments: if a garment gets 1, its two
        // errors get 2 and 3.
        return {
          idKiem: ++newest,
          maLoi,
          tenLoi: error.tenLoi,
          ...partsOfItem(item).find(({ idChiTietSP }) => idChiTietSP === chiTiet)!,
          maNS: colleagues.find(({ maNS_ID }) => maNS_ID === MaNS_ID_Loi)?.maNS,
          daSua: false,
        };
      }),
    };
    open.all.push(garment);
    // The inspection gets its own shorter copies of the errors, tied to the garment's by idKiem.
    // If at is undefined, look's default applies and the present time is used.
    look(body, 'failed', {
      kcs,
      at,
      errors: garment.errors.map(({ idKiem, maLoi, tenChiTiet, maNS }) => ({
        idKiem,
        maLoi,
        tenChiTiet,
        maNS: maNS ?? undefined,
      })),
    });
  };

  // An error exists twice, in the open garment and in the inspection, so both copies are marked;
  // the second also gets the time of the repair.
  const markRepaired = (error: RecordedError) => {
    error.daSua = true;
    const held = noted.flatMap(garment => garment.errors).find(({ idKiem }) => idKiem === error.idKiem);
    if (held) held.repaired = Date.now();
  };

  const repaired = new Set<string>();
  // Without maLoi the whole garment is repaired. Otherwise fault and part must both match, so the
  // same fault on another part stays open.
  const repair = ({ id, idChiTiet, maLoi }: Record<string, string>, kcs: string) => {
    // The request was repeated because its response was lost.
    if (repaired.has(id)) return;
    const garment = open.find(id);
    for (const error of garment.errors)
      if (!maLoi || (String(error.maLoi) === maLoi && String(error.idChiTietSP) === idChiTiet))
        markRepaired(error);
    // With errors left, the garment stays open and its tally unchanged. If two errors are reported
    // one by one, the second report closes it.
    if (garment.errors.some(({ daSua }) => !daSua)) return;
    // Remembered because the garment is about to be removed: a repeated request then ends at the
    // top instead of looking for it in vain.
    repaired.add(id);
    open.remove(id);
    const { danChuyen, loaiKiem } = garment;
    tallies.set(danChuyen, tallyWithout(tallies.get(danChuyen) ?? [], garment));
    // Finds the inspection that recorded the failure, to carry its cumKCS over to the repair.
    // Inspections without errors have no first one, hence the optional access.
    const before = noted.find(({ errors: [first] }) => first?.idKiem === garment.errors[0].idKiem);
    look({ danChuyenID: danChuyen, type: loaiKiem, cumKCS: before?.cumKCS }, 'repaired', { kcs });
  };

  const today = dayOf(Date.now());
  for (const team of sewingTeams) {
    // Takes the first item of each team, so sewn must hold at least one for every sewing team.
    const { id: danChuyenID, phongBanID, item } = sewn.find(held => held.phongBanID === team.phongBanID)!;
    const kcs = inspectorOf(team);
    const [tenMau, tenCo] = [item.colours[0], item.sizes[1]];
    // Adds one inspection per quantity, at minutes 470, 585, 700, 815 and 930 for five of them.
    const pass = (type: number, cumKCS: number, ...byHour: number[]) =>
      byHour.forEach((soLuong, hour) =>
        look({ danChuyenID, type, cumKCS, tenMau, tenCo, soLuong }, 'passed', {
          kcs,
          at: minuteOf(today, 470 + 115 * hour),
        }),
      );
    // Makes 86 passed garments for type 1; the next line makes 24 for type 0.
    pass(1, 5, 20, 18, 15, 17, 16);
    pass(0, 2, 5, 5, 4, 5, 5);
    const parts = partsOfItem(item);
    // Odd numbers get two errors, even ones a single one. The code includes the team's ID because
    // record would refuse a repeated code and so stop the setup. The errors are turned into JSON
    // text, as record parses them. These garments are left unrepaired, so they can be scanned and
    // fixed.
    times(7, number =>
      record(
        {
          danChuyenID,
          type: 1,
          cumKCS: 5,
          qrcode: `SP-${phongBanID}-${number}`,
          ghiChu: number % 2 ? '' : 'Sửa xong đưa lại cuối chuyền',
          errors: JSON.stringify(
            times(1 + (number % 2), errorNumber => ({
              chiTiet: pick(parts, number + errorNumber).idChiTietSP,
              maLoi: pick(errors, number * errorNumber * 3).maLoi,
              MaNS_ID_Loi: pick(sewersOf(team), number).maNS_ID,
            })),
          ),
        },
        kcs,
        minuteOf(today, 460 + 70 * number),
      ),
    );
  }

  const routes: Record<string, UserHandler> = {
    'GET /zund/api/qc/units': (): ReplyTo<typeof app.askUnits> => ({
      donvi: units.map(unit => ({ ...part(unit, 'donViID', 'maDonVi', 'tenTat'), donViID_NV: null })),
      phongban: sewingTeams.map(line),
    }),
    'GET /zund/api/qc/teams': ({ query }): ReplyTo<typeof app.askTeams> =>
      sewingTeams.filter(({ donViID }) => String(donViID) === query.donvi).map(line),
    'GET /zund/api/qc/items': ({ query }): ReplyTo<typeof app.getDSMaHang> =>
      sewn
        .filter(({ phongBanID }) => String(phongBanID) === query.phongban)
        .map(({ id, item }) => ({ id, maHang: item.maHang })),
    'GET /zund/api/qc/items/sizes-colours': ({ query }): ReplyTo<typeof app.getSizeAndColor> => {
      const { sizes, colours } = found.find(query.danChuyenID).item;
      return { sizes, colors: colours };
    },
    'GET /zund/api/qc/items/details': ({ query }): ReplyTo<typeof app.getDetails> =>
      partsOfItem(found.find(query.danChuyenID).item),
    'GET /zund/api/qc/staff': ({ query }): ReplyTo<typeof app.getDSNhanSu> =>
      staffOfLine(query.phongBanID).map((person, index) => ({
        ...part(person, 'maNS', 'maNS_ID', 'hoTen'),
        cumID: person.laToTruong ? 0 : pick(clusters, index).cumID,
      })),
    'GET /zund/api/qc/errors': (): ReplyTo<typeof app.getListErrors> => errors,
    'GET /zund/api/qc/testing': ({ query }): ReplyTo<typeof app.getTestingData> =>
      countersOf(query.danChuyenID, query.loaiKiem),
    'GET /zund/api/qc/testing/errors': ({ query }): ReplyTo<typeof app.getTestingError> =>
      tallies.get(Number(query.danChuyenID)) ?? [],
    'GET /zund/api/qc/line/assigned': (_, { donviID }): ReplyTo<typeof app.getAssignedConfig> | null => {
      // Picks the last sewing team of the user's unit; the answer is null if the unit has none.
      const team = sewingTeams.findLast(({ donViID }) => donViID === donviID);
      return team ? { donViID: team.donViID, phongBanID: team.phongBanID } : null;
    },
    'GET /zund/api/qc/line/clusters': (): ReplyTo<typeof app.getDSCumInEndLine> =>
      stations.map(({ id, tenCum }) => ({ id: undefined, cumID: id, tenCum })),
    'GET /zund/api/qc/line/config': (): ReplyTo<typeof app.getConfigDanChuyen> => ({
      dsCum: clusters,
      batBuocNhanSu: false,
    }),
    'GET /zund/api/qc/line/cumulative': ({ query }): ReplyTo<typeof app.askCumulative> => cumulative(query),
    'GET /zund/api/qc/line/scan': ({ query }): ReplyTo<typeof app.scanQrCode> => {
      const garment = open.all.find(({ qrcode }) => qrcode === query.qrcode);
      // An unknown code is an ordinary answer, not a refusal, as a garment without open faults has
      // no record here.
      if (!garment) return { detail: null, errors: [] };
      const { errors: lines, ...detail } = garment;
      return { detail, errors: lines };
    },
    'POST /zund/api/qc/line/reached': ({ body }, { maNS }) => look(body, 'passed', { kcs: maNS }),
    'POST /zund/api/qc/line/employees-reached': ({ body }, { maNS }) => look(body, 'passed', { kcs: maNS }),
    'POST /zund/api/qc/line/error': ({ body }, { maNS }) => record(body, maNS),
    'POST /zund/api/qc/line/cancel': ({ body }, { maNS }) => {
      if (body.image) keep(body.image);
      look(body, 'cancelled', { kcs: maNS });
    },
    'PUT /zund/api/qc/line/fixed': ({ body }, { maNS }) => repair(body, maNS),
  };

  // The handler above can name this constant before its declaration, because it runs only after
  // setup has finished.
  const cumulative = ({ danChuyenID, tenMau, tenCo }: Query) => {
    const { maHang, colours, sizes } = found.find(danChuyenID).item;
    const { ofKind } = outputOf(accounts);
    const { ordered, sewn: done } = ofKind(maHang, tenMau, tenCo);
    // Covers each pairing of colour and size, so 3 colours and 4 sizes give 12 counts, which
    // luyKeTong adds up. keHoachTo and luyKeTo cover just the chosen pair.
    const all = colours.flatMap(colour => sizes.map(size => ofKind(maHang, colour, size).sewn));
    // luyKeBTP lies halfway between ordered and sewn: 100 and 40 give 70.
    return {
      keHoachTo: ordered,
      luyKeTo: done,
      // Parts are counted before they are sewn, so there are more of them.
      luyKeBTP: Math.round((ordered + done) / 2),
      keHoachTong: orderedOf(maHang),
      luyKeTong: all.reduce((sum, count) => sum + count, 0),
    };
  };

  // A route added above needs qcInEndLine unless its full name is listed in reported or equals
  // forAll, so a changed path must be changed there too.
  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [
        name,
        name === forAll
          ? handler
          : withRight(reported.includes(name) ? ['qcInEndLine', ...reportRights] : 'qcInEndLine', handler),
      ]),
    ),
    holders: { QEL000102: ['qcInEndLine'] },
  };
};
