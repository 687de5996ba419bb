import type { ErrorHistoryItem } from '@/features/quality/followUp/types';
import { tallyWithout } from '@/features/quality/qcLine/results';
import type * as app from '@/features/quality/qcLine/services';
import type { LineCounters, QCErrorRecord, RecordedError, TallyEntry } from '@/features/quality/qcLine/types';

import { type Area, type ReplyTo, shared, type UserHandler, withRight } from '../area';
import { colleagues, items, orderLines, sewingTeams, units } from '../company';
import { pick, times } from '../demo';
import { type Call, Refusal } from '../http';
import { records } from '../records';
import { keep } from '../uploads';
import { clusters, errors, partsOf, stations } from './catalogue';
import { reportRights } from './rights';

type Query = Call['query'];

/** What each line sews at the moment. */
export const sewn = sewingTeams.flatMap(({ phongBanID }, team) =>
  times(3, number => ({ id: 10 * phongBanID + number, phongBanID, item: pick(items, 3 * team + number) })),
);

export const partsOfItem = (item: (typeof items)[number]) =>
  partsOf[item.tenKieuDangSanPham].map((tenChiTiet, place) => ({
    idChiTietSP: 10 * item.maHang_ID + place,
    tenChiTiet,
  }));

const line = ({ phongBanID, maDonVi, tenPhongBan }: (typeof sewingTeams)[number]) => ({
  phongBanID,
  maDonVi,
  tenBoPhan: tenPhongBan,
});

/** Errors that were noted since the start, for whoever follows them up. */
export const notedErrors = shared(() => [] as (ErrorHistoryItem & { phongBanID: number })[]);

/** What the reports ask for too. */
const reported = ['units', 'teams', 'line/clusters'].map(path => `GET /zund/api/qc/${path}`);

export const qcLine: Area = accounts => {
  const found = records(sewn, 'id', 'QC_404', 'Chuyền không còn may mã hàng này');
  const open = records<QCErrorRecord>([], 'id', 'QC_404', 'Không tìm thấy sản phẩm lỗi');
  const counted = new Map<string, LineCounters>();
  const passed = new Map<string, number>();
  const tallies = new Map<number, TallyEntry[]>();
  let newest = 0;

  const countersOf = (danChuyenID: unknown, type: unknown) => {
    const key = `${danChuyenID} ${type}`;
    if (!counted.has(key)) counted.set(key, { tongKiem: 0, kiemDat: 0, kiemLoi: 0, huyBo: 0, daSua: 0 });
    return counted.get(key)!;
  };
  const count = (danChuyenID: unknown, type: unknown, changes: Partial<LineCounters>) => {
    const counters = countersOf(danChuyenID, type);
    for (const [name, change] of Object.entries(changes)) counters[name as keyof LineCounters] += change;
  };

  const pass = ({ danChuyenID, type, tenMau, tenCo, soLuong }: Record<string, string>) => {
    const { id } = found.find(danChuyenID);
    const key = `${id} ${tenMau} ${tenCo}`;
    passed.set(key, (passed.get(key) ?? 0) + Number(soLuong));
    count(id, type, { tongKiem: Number(soLuong), kiemDat: Number(soLuong) });
  };

  const record = (body: Record<string, any>) => {
    const { id: danChuyen, item, phongBanID } = found.find(body.danChuyenID);
    const lines: { chiTiet: number; maLoi: number; MaNS_ID_Loi?: number }[] = JSON.parse(body.errors);
    if (!lines.length) throw new Refusal(400, 'QC_400', 'Chưa có lỗi nào');
    if (body.qrcode && open.all.some(({ qrcode }) => qrcode === body.qrcode))
      throw new Refusal(409, 'QC_409', 'Mã này đang gắn với một sản phẩm lỗi');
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
        if (entry) entry.soLoi++;
        else tally.push({ ...error, soLoi: 1, phongBanID });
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
    count(danChuyen, body.type, { tongKiem: 1, kiemLoi: 1 });
    return { phongBanID, garment };
  };

  const noted = notedErrors(accounts);
  const note = (body: Record<string, any>) => {
    const { phongBanID, garment } = record(body);
    const tenBoPhan = sewingTeams.find(team => team.phongBanID === phongBanID)!.tenPhongBan;
    const thoiGianTao = new Date().toISOString();
    noted.push(
      ...garment.errors.map(error => ({ ...error, phongBanID, tenBoPhan, thoiGianTao, trangThai: 1 })),
    );
  };

  const markRepaired = (error: RecordedError) => {
    error.daSua = true;
    const entry = noted.find(({ idKiem }) => idKiem === error.idKiem);
    if (entry) Object.assign(entry, { thoiGianSua: new Date().toISOString(), trangThai: 2 });
  };

  const repaired = new Set<string>();
  const repair = ({ id, idChiTiet, maLoi }: Record<string, string>) => {
    // Who didn't hear the answer asks again.
    if (repaired.has(id)) return;
    const garment = open.find(id);
    for (const error of garment.errors)
      if (!maLoi || (String(error.maLoi) === maLoi && String(error.idChiTietSP) === idChiTiet))
        markRepaired(error);
    if (garment.errors.some(({ daSua }) => !daSua)) return;
    repaired.add(id);
    open.remove(id);
    const { danChuyen, loaiKiem } = garment;
    tallies.set(danChuyen, tallyWithout(tallies.get(danChuyen) ?? [], garment));
    count(danChuyen, loaiKiem, { tongKiem: 1, kiemDat: 1, kiemLoi: -1, daSua: 1 });
  };

  for (const { id: danChuyenID, phongBanID, item } of sewn.filter(({ id }) => id % 10 === 1)) {
    const [tenMau, tenCo] = [item.colours[0], item.sizes[1]];
    pass({ danChuyenID: String(danChuyenID), type: '1', tenMau, tenCo, soLuong: '86' });
    pass({ danChuyenID: String(danChuyenID), type: '0', tenMau, tenCo, soLuong: '24' });
    const parts = partsOfItem(item);
    times(7, number =>
      record({
        danChuyenID,
        type: 1,
        qrcode: `SP-${phongBanID}-${number}`,
        ghiChu: number % 2 ? '' : 'Sửa xong đưa lại cuối chuyền',
        errors: JSON.stringify(
          times(1 + (number % 2), place => ({
            chiTiet: pick(parts, number + place).idChiTietSP,
            maLoi: pick(errors, number * place * 3).maLoi,
            MaNS_ID_Loi: pick(colleagues, number).maNS_ID,
          })),
        ),
      }),
    );
  }

  const routes: Record<string, UserHandler> = {
    'GET /zund/api/qc/units': (): ReplyTo<typeof app.getUnits> => ({
      donvi: units,
      phongban: sewingTeams.map(line),
    }),
    'GET /zund/api/qc/teams': ({ query }): ReplyTo<typeof app.getTeams> =>
      sewingTeams.filter(({ donViID }) => String(donViID) === query.donvi).map(line),
    'GET /zund/api/qc/items': ({ query }): ReplyTo<typeof app.getItems> =>
      sewn
        .filter(({ phongBanID }) => String(phongBanID) === query.phongban)
        .map(({ id, item }) => ({ id, maHang: item.maHang })),
    'GET /zund/api/qc/items/sizes-colours': ({ query }): ReplyTo<typeof app.getSizesAndColors> => {
      const { sizes, colours } = found.find(query.danChuyenID).item;
      return { sizes, colors: colours };
    },
    'GET /zund/api/qc/items/details': ({ query }): ReplyTo<typeof app.getDetails> =>
      partsOfItem(found.find(query.danChuyenID).item),
    'GET /zund/api/qc/staff': ({ query }): ReplyTo<typeof app.getStaff> => {
      const unit = sewingTeams.find(({ phongBanID }) => String(phongBanID) === query.phongBanID)?.donViID;
      // Lines of a unit lend each other people.
      return colleagues
        .filter(({ donviID, maChucVu }) => donviID === unit && ['TT', 'CNM'].includes(maChucVu))
        .map((person, place) => ({
          ...person,
          cumID: person.laToTruong ? 0 : pick(clusters, place).cumID,
        }));
    },
    'GET /zund/api/qc/errors': (): ReplyTo<typeof app.getErrors> => errors,
    'GET /zund/api/qc/testing': ({ query }): ReplyTo<typeof app.getCounters> =>
      countersOf(query.danChuyenID, query.loaiKiem),
    'GET /zund/api/qc/testing/errors': ({ query }): ReplyTo<typeof app.getTally> =>
      tallies.get(Number(query.danChuyenID)) ?? [],
    'GET /zund/api/qc/line/assigned': (_, { donviID }): ReplyTo<typeof app.getAssigned> => {
      const team = sewingTeams.findLast(({ donViID }) => donViID === donviID);
      return team ? { donViID: team.donViID, phongBanID: team.phongBanID } : null;
    },
    'GET /zund/api/qc/line/clusters': (): ReplyTo<typeof app.getClusters> => stations,
    'GET /zund/api/qc/line/config': ({ query }): ReplyTo<typeof app.getSetUp> => ({
      dsCum: clusters,
      batBuocNhanSu: false,
      dsTaiSan: times(8, number => ({
        soTheTaiSan: `TS-${query.phongBanID}-${String(number).padStart(2, '0')}`,
        tenTaiSan: pick(['Máy 1 kim', 'Máy vắt sổ', 'Máy 2 kim', 'Máy đính nút'], number),
      })),
    }),
    'GET /zund/api/qc/line/cumulative': ({ query }): ReplyTo<typeof app.getCumulative> => cumulative(query),
    'GET /zund/api/qc/line/scan': ({ query }): ReplyTo<typeof app.scan> => {
      const garment = open.all.find(({ qrcode }) => qrcode === query.qrcode);
      if (!garment) return {};
      const { errors: lines, ...detail } = garment;
      return { detail, errors: lines };
    },
    'POST /zund/api/qc/line/reached': ({ body }) => pass(body),
    'POST /zund/api/qc/line/employees-reached': ({ body }) => pass(body),
    'POST /zund/api/qc/line/error': ({ body }) => note(body),
    'POST /zund/api/qc/line/cancel': ({ body: { danChuyenID, type, image } }) => {
      if (image) keep(image);
      count(found.find(danChuyenID).id, type, { tongKiem: 1, huyBo: 1 });
    },
    'PUT /zund/api/qc/line/fixed': ({ body }) => repair(body),
  };

  const cumulative = ({ danChuyenID, tenMau, tenCo }: Query) => {
    const { id, item } = found.find(danChuyenID);
    const lines = orderLines.filter(({ maHang_ID }) => maHang_ID === item.maHang_ID);
    const planned = (ordered: typeof lines) => ordered.reduce((sum, { soLuong }) => sum + soLuong, 0);
    const keHoachTo = planned(lines.filter(held => held.tenMau === tenMau && held.tenCo === tenCo));
    return {
      keHoachTo,
      luyKeBTP: Math.round(keHoachTo * 0.8),
      luyKeTo: passed.get(`${id} ${tenMau} ${tenCo}`) ?? 0,
      keHoachTong: planned(lines),
      luyKeTong: [...passed].reduce((sum, [key, done]) => sum + (key.startsWith(`${id} `) ? done : 0), 0),
    };
  };

  return {
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, handler]) => [
        name,
        withRight(reported.includes(name) ? ['qcInEndLine', ...reportRights] : 'qcInEndLine', handler),
      ]),
    ),
    rights: ['qcInEndLine', 'qcLineAll'],
    holders: { QEL000102: ['qcInEndLine'] },
  };
};
