/*
 * Answers the routes for planning an order's shipments, inspecting them in numbered rounds and
 * reading the results back. The plan from `shipmentsOf` holds the shared state: the shipments, and
 * the rounds that belong to a PO, a shipment number and a kind. A round sent by the app goes
 * through `save`, and if it didn't pass, `tellOfFailure` notifies colleagues. Changes to a round
 * are limited to the newest of its series, and the delete route refuses a shipment that has
 * rounds. At the end every route is wrapped in the same check of rights.
 */
import type * as actions from '@/features/quality/finalInspection/record';
import type * as app from '@/features/quality/finalInspection/requests';
import type * as unused from '@/features/quality/finalInspection/unusedRequests';

import { type Area, type ReplyTo, withRight } from '../area';
import { type Person, sewingTeams } from '../company';
import { day, written } from '../demo';
import { Refusal } from '../http';
import { part } from '../records';
import { keep } from '../uploads';
import { errors } from './catalogue';
import { sheet } from './reports';
import {
  type Inspection,
  locations,
  type Order,
  orders,
  sampleFor,
  shipmentsOf,
  type StoredShipment,
} from './shipments';

type Query = Record<string, string>;

/**
 * One right serves three purposes here: it guards the routes, is granted to the demo holder, and
 * selects who is told of a failed shipment.
 */
const RIGHT = 'preFinalView';
/**
 * Value of `kq_KiemTra` for a passed round; any other value is treated as a failure.
 */
const PASSED = 1;

const dateOf = (text: string) => written(text).slice(0, 10);

/** Fields of a round that lists return; its defects, documents and settings are returned separately. */
const roundTold = ({
  po: _po,
  lanXuat: _shipment,
  loai: _kind,
  lanKiemTra: _number,
  found: _defects,
  documents: _papers,
  config: _settings,
  ...round
}: Inspection) => round;

/** Inspections of shipments before they leave. */
export const finalInspection: Area = (accounts, outside) => {
  // Read and replace the shipments as `plan.shipments`, never through a destructured copy: several
  // routes assign a new array to it, and a copy would keep pointing at the old one.
  const plan = shipmentsOf(accounts);
  const { inspections, roundsOf, isReleased } = plan;

  // Both the PO and the branch must match, so a PO asked for under another branch is refused with
  // 404. Routes that receive a body pass it here too, as it carries the same two fields.
  const orderOf = ({ po, maChiNhanh }: Query): Order => {
    const order = orders.find(held => held.po === po && held.maChiNhanh === maChiNhanh);
    if (!order) throw new Refusal(404, 'PF_404', 'Không tìm thấy đơn hàng');
    return order;
  };
  // A shipment keeps the IDs of its order lines as one text joined with ', '. Splitting an empty
  // text gives one empty entry, which the filter removes, so a shipment without lines has no IDs.
  const idsOf = ({ iD_ThongTinPO }: StoredShipment) => iD_ThongTinPO.split(', ').filter(Boolean);

  // Builds a list row from an order, one shipment and its latest round. Without a round the result
  // texts are empty and `loai` is 0. `ketQua_KiemTra_Text` judges that round alone, while
  // `ketQua_KiemTra_Tong` asks whether the shipment as a whole is released, so a row can say
  // 'Pass' and still 'Chưa đạt'.
  const rowOf = (order: Order, shipment: StoredShipment, last?: Inspection) => {
    const { lines: _, ...about } = order;
    return {
      ...about,
      lanXuat: shipment.lanXuat,
      soLuong_Xuat: shipment.soLuong,
      ngayXuatHang: shipment.ngayXuatHang,
      loai: last?.loai ?? 0,
      lanKiemTra: last?.lanKiemTra,
      ngay_KiemTra: last?.ngay_KiemTra ?? '',
      ketQua_KiemTra_Text: last ? (last.kq_KiemTra === PASSED ? 'Pass' : 'Fail') : '',
      ketQua_KiemTra_Tong: last ? (isReleased(order.po, shipment.lanXuat) ? 'Đạt' : 'Chưa đạt') : '',
      tyLe_Loi: last ? `${last.tyLe_Loi}%` : '',
    };
  };

  // The status is an index into this list: 0 takes everything, 1 shipments without a round, 2
  // those whose latest round passed, 3 those whose latest round failed. A status outside the list
  // matches nothing.
  const isInStatus = (status: string, last?: Inspection) =>
    [true, !last, last?.kq_KiemTra === PASSED, last && last.kq_KiemTra !== PASSED][Number(status)];

  // Returns a row for every error in the catalogue, not just those found, matched by a code such
  // as 'B3'. Errors that the round lacks, or all of them when there is no round, get zero counts
  // and a zero round ID.
  const defectsOf = (round?: Inspection) =>
    errors.map(({ codeItem, tenLoi }) => {
      const found = round?.found.find(({ ma_Loi }) => ma_Loi === codeItem);
      return {
        ma_Loi: codeItem,
        ten_Loi_TV: tenLoi,
        ma_ViTri: found?.ma_ViTri ?? '',
        kiemTra_HoanThien_ID: found && round ? round.kiemTra_HoanThien_ID : 0,
        loiNghiemTrong: found?.loiNghiemTrong ?? 0,
        loiChinh: found?.loiChinh ?? 0,
        loiPhu: found?.loiPhu ?? 0,
      };
    });

  const daysOf = () => ({ soNgay: 1 });
  const teamsOf = (maChiNhanh: string) =>
    sewingTeams
      .filter(({ maDonVi }) => maDonVi === maChiNhanh)
      .map(({ tenPhongBan }) => ({ tenBoPhan: tenPhongBan }));
  const entriesOf = ({ po, byLanXuat, byLoai }: Query) =>
    roundsOf(po, byLanXuat, byLoai).map(({ lanKiemTra, ngay_KiemTra }) => ({
      lanKiemTra,
      tenLanKiemTra: dateOf(ngay_KiemTra),
    }));
  /** Returns a round by its number; 0 means the newest. Documents are found by the round's ID instead. */
  const aloneOf = (query: Query) => {
    const { po, byLanXuat, byLanKiem, ma_LoaiTaiLieu, kiemTra_HoanThien_ID: id, sl_DonHang } = query;
    // The kind isn't sent as a number here: 'PreFinal' stands for 1 and anything else for 2.
    const rounds = roundsOf(po, byLanXuat, ma_LoaiTaiLieu === 'PreFinal' ? 1 : 2);
    // `roundsOf` lists the newest round first, so with '0' the first entry matches at once. The
    // data and settings come from this round, but documents and defects from the one found by ID
    // below; without a matching ID these are an empty list and zero counts.
    const round = rounds.find(({ lanKiemTra }) => byLanKiem === '0' || String(lanKiemTra) === byLanKiem);
    const known = rounds.find(({ kiemTra_HoanThien_ID }) => String(kiemTra_HoanThien_ID) === id);
    return {
      LoadSoLuong_LayKiem: sampleFor(Number(sl_DonHang)),
      Load_DuLieu: round ? [roundTold(round)] : [],
      Load_TaiLieu: known?.documents ?? [],
      LoadReportConfig: round?.config ?? {
        moTa: '',
        isKiemSauGap: false,
        isKiemSauDongHom: false,
        listCheck: [],
      },
      LoadDuLieu_Loi: defectsOf(known),
    };
  };

  // Returns a round only if it is the first, and so the newest, of its series; otherwise refuses
  // with 409. New rounds are numbered by counting, so if round 2 of 3 could be removed, the next
  // one would be a second number 3. The comparison is by identity and needs `roundsOf` to return
  // the stored objects.
  const newest = (id: unknown) => {
    const round = inspections.find(id);
    if (roundsOf(round.po, round.lanXuat, round.loai)[0] !== round)
      throw new Refusal(409, 'PF_409', 'Đã có lần kiểm sau, không thay đổi được lần kiểm này');
    return round;
  };

  // Accepts no files, a single file or an array of them: `flat` turns each case into a plain list.
  // The type is decided by the extension of the name, not by the content.
  const documentsIn = (files: unknown) =>
    [files ?? []].flat().map(file => {
      const { name } = file as File;
      return {
        duongDan_File: keep(file),
        ten_File: name,
        fileType: /\.(jpe?g|png)$/i.test(name) ? 'image/jpeg' : 'file',
      };
    });

  const save = (sent: actions.RoundSaveRecord, files: unknown, { tenDangNhap }: Person): Inspection => {
    const rounds = roundsOf(sent.po, sent.byLanXuat, sent.byLoai);
    // Must come before the content is built: a refused edit throws here, before `documentsIn` has
    // kept any files.
    const held = sent.bSua ? newest(sent.kiemTra_HoanThien_ID) : undefined;
    const content = {
      soLuong_Mau: sent.soLuong_Mau,
      soLuong_Dat: sent.soLuong_Dat,
      soLuong_KhongDat: sent.soLuong_KhongDat,
      tyLe_Loi: sent.tyLe_Loi,
      ghiChu: sent.ghiChu,
      soLuong_Thung: sent.soLuong_Thung,
      soLuong_Thung_LayKiem: sent.soLuong_Thung_LayKiem,
      kh_SoThungLayKiem: sent.kh_SoThungLayKiem,
      kichThuocThung_YC: sent.kichThuocThung_YC,
      kichThuocThung_TT: sent.kichThuocThung_TT,
      kq_KiemTra: sent.iKQ_KiemTra,
      ketQua_KiemTra: String(sent.ketQua_KiemTra),
      noiKiemTra: sent.iNoiKiemTra,
      ten_QC: sent.sTen_QC,
      found: sent.listLoi.filter(
        ({ loiNghiemTrong, loiChinh, loiPhu }) => loiNghiemTrong + loiChinh + loiPhu > 0,
      ),
      documents: documentsIn(files),
      config: JSON.parse(sent.reportConfig) as Inspection['config'],
    };
    // An edit overwrites the content in place, so the round stays the same object in the
    // collection. PO, shipment, kind, number, dates and author are not part of `content` and stay
    // as they were.
    if (held) return Object.assign(held, content);
    // The number follows from the rounds counted before this one is added: with two held, it is 3.
    // The app sends only a day, and 08:00 in Vietnam is 01:00 UTC, so the date is the same in
    // both.
    const added: Inspection = {
      ...content,
      po: sent.po,
      lanXuat: sent.byLanXuat,
      loai: sent.byLoai,
      kiemTra_HoanThien_ID: inspections.newId(),
      lanKiemTra: rounds.length + 1,
      ngay_KiemTra: `${sent.daNgayKiem}T08:00:00+07:00`,
      ngayLap: sent.ngayLap,
      tenDangNhap_Lap: tenDangNhap,
    };
    inspections.all.push(added);
    return added;
  };

  /** Notifies everybody else with this right that a shipment has failed. */
  const tellOfFailure = (round: Inspection, inspector: Person) => {
    const order = orders.find(({ po }) => po === round.po)!;
    const shipment = plan.of(order.po).find(({ lanXuat }) => lanXuat === round.lanXuat)!;
    const row = { ...rowOf(order, shipment, round), loai_KiemTra: round.loai };
    // The inspector already knows the result and is left out.
    const others = accounts.people.filter(
      ({ maNS, permissions }) => maNS !== inspector.maNS && permissions.includes(RIGHT),
    );
    for (const { maNS } of others)
      outside.push(maNS, 'Hàng không đạt', `${order.maHang}, PO ${order.po}: ${round.tyLe_Loi}% lỗi`, {
        ...row,
        type: 'FINAL_FAIL',
      });
  };

  const routes: NonNullable<ReturnType<Area>['routes']> = {
    'GET /zund/api/qc/final/plans': ({ query }): ReplyTo<typeof app.getTrangChinh> => ({
      results: orders.flatMap(order =>
        plan.of(order.po).flatMap(shipment => {
          const last = roundsOf(order.po, shipment.lanXuat, Number(query.byLoai)).at(0);
          // The first ten characters are the date as YYYY-MM-DD, which sorts correctly as text, so
          // the period in the query has to use that form too.
          const on = last && last.ngay_KiemTra.slice(0, 10);
          // Shipments that haven't been inspected are listed for any period.
          const isAsked = !on || (on >= query.daTuNgay && on <= query.daDenNgay);
          // An empty array drops the shipment from the `flatMap`, which lets one step both filter
          // and convert.
          return isAsked && isInStatus(query.byTrangThai, last) ? [rowOf(order, shipment, last)] : [];
        }),
      ),
    }),
    'GET /zund/api/qc/final/rounds/detail': ({ query }): ReplyTo<typeof app.getAll_DetailData> => {
      const { maChiNhanh } = orderOf(query);
      return {
        results: {
          ...aloneOf(query),
          Load_SoNgayChoPhep: daysOf(),
          LoadToSanXuat: teamsOf(maChiNhanh),
          LoadDuLieu_ViTri: locations,
          LoadLanKiemTra: entriesOf(query),
        },
      };
    },
    'GET /zund/api/qc/final/rounds/alone': ({
      query,
    }): ReplyTo<typeof unused.get_DetailData_When_Delete> => ({
      results: aloneOf(query),
    }),
    'GET /zund/api/qc/final/rounds': ({ query }): ReplyTo<typeof unused.getDs_LanKiemTra> => ({
      results: entriesOf(query),
    }),
    'GET /zund/api/qc/final/rounds/stored': ({ query }): ReplyTo<typeof unused.getDuLieu_LanKiemTra> => ({
      results: [roundTold(inspections.find(query.kiemTra_HoanThien_ID))],
    }),
    'GET /zund/api/qc/final/documents': ({ query }): ReplyTo<typeof unused.getDs_Files> => ({
      results: inspections.find(query.ma_TaiLieu).documents,
    }),
    'GET /zund/api/qc/final/days': (): ReplyTo<typeof unused.getSoNgay_ThoiGian_ByMaChiNhanh> => ({
      results: daysOf(),
    }),
    'GET /zund/api/qc/final/teams': ({ query }): ReplyTo<typeof unused.getDs_ToSanXuat> => ({
      results: teamsOf(query.maChiNhanh),
    }),
    'GET /zund/api/qc/final/locations': (): ReplyTo<typeof unused.getDs_ViTri> => ({ results: locations }),
    'GET /zund/api/qc/final/rounds/check': ({ query }) => {
      // Only the newest round counts: once it has passed, a further round is refused. Without a
      // refusal the route returns nothing, which means that a new round may start.
      const [last] = roundsOf(query.po, query.byLanXuat, query.byLoai);
      if (last?.kq_KiemTra === PASSED)
        throw new Refusal(
          409,
          'PF_409',
          `Lần kiểm ${last.lanKiemTra} đã đạt, không thể tạo mới lần kiểm tra`,
        );
    },
    'GET /zund/api/qc/final/defects': ({ query }): ReplyTo<typeof app.getDs_Loi> => ({
      results: {
        ds_loi: defectsOf(
          query.kiemTra_HoanThien_ID === '0' ? undefined : inspections.find(query.kiemTra_HoanThien_ID),
        ),
      },
    }),
    'GET /zund/api/qc/final/sample': ({ query }): ReplyTo<typeof app.getSL_LayKiem> => ({
      results: sampleFor(Number(query.sl_DonHang)),
    }),
    'POST /zund/api/qc/final/rounds': ({ body }, user): ReplyTo<typeof app.save_lan_kiem_2> => {
      // The fields arrive as JSON text in `data`, next to the uploaded files. An edit also comes
      // this way, so saving a round again as failed sends the notifications again.
      const round = save(JSON.parse(body.data), body.files, user);
      if (round.kq_KiemTra !== PASSED) tellOfFailure(round, user);
      const { kiemTra_HoanThien_ID, lanKiemTra } = round;
      return { results: { kiemTra_HoanThien_ID, lanKiemTra } };
    },
    'POST /zund/api/qc/final/rounds/without-documents': ({ body }, user) =>
      void save(body as actions.RoundSaveRecord, [], user),
    'POST /zund/api/qc/final/rounds/delete': ({ body }) =>
      void inspections.remove(newest(body.kiemTra_HoanThien_ID).kiemTra_HoanThien_ID),
    'GET /zund/api/qc/final/po-lines': ({ query }): ReplyTo<typeof app.getDanhSachThongTin_PO> => {
      const order = orderOf(query);
      const own = plan.of(order.po).find(({ lanXuat }) => lanXuat === Number(query.byLanXuat));
      const others = plan.of(order.po).filter(shipment => shipment !== own);
      // With `tuNgay` in the query, all lines of the order are offered for choosing; without it,
      // only the lines already in this shipment are returned.
      const isOffered = query.tuNgay !== undefined;
      const takenBy = (id: string, from: StoredShipment[]) =>
        from.reduce((sum, held) => sum + Number(held.soLuongPO.split(', ')[idsOf(held).indexOf(id)] ?? 0), 0);
      return {
        results: order.lines
          .filter(({ iD_ThongTinPO }) => isOffered || (own && idsOf(own).includes(iD_ThongTinPO)))
          .map(line => ({
            ...line,
            soLuong: line.soLuong1 - takenBy(line.iD_ThongTinPO, others),
            ketQua_KiemTra: own && isReleased(order.po, own.lanXuat) ? 'True' : '',
          })),
      };
    },
    'GET /zund/api/qc/final/shipments': ({ query }): ReplyTo<typeof app.getDanhSachLanXuat> => ({
      results: plan
        .of(orderOf(query).po)
        .map(shipment =>
          part(
            shipment,
            ...(['maChiNhanh', 'maHang_ID', 'po', 'lanXuat', 'soLuong'] as const),
            ...(['ngayXuatHang', 'pO_No', 'iD_ThongTinPO', 'soLuongPO'] as const),
          ),
        ),
    }),
    'GET /zund/api/qc/final/shipments/inspected': ({
      query,
    }): ReplyTo<typeof app.getKiemTraLanXuat_For_Delete> => ({
      results: roundsOf(query.po, query.byLanXuat).map(() => ({})),
    }),
    'POST /zund/api/qc/final/shipments/delete': ({ body }) => {
      // Called without a kind, so a round of either kind blocks the deletion.
      if (roundsOf(body.po, body.byLanXuat).length)
        throw new Refusal(409, 'PF_409', 'Lần xuất này đã được kiểm, không xóa được');
      plan.shipments = plan.shipments.filter(held => held.po !== body.po || held.lanXuat !== body.byLanXuat);
    },
    // Nothing to do: the lines of a shipment are deleted together with it.
    'POST /zund/api/qc/final/shipments/delete-lines': () => undefined,
    'POST /zund/api/qc/final/shipments': ({ body }): ReplyTo<typeof app.add_lanxuat_v2> => {
      const sent = body.listLanXuat as StoredShipment[];
      if (!sent.length) throw new Refusal(400, 'PF_400', 'Chưa có lần xuất nào');
      // The first entry stands for the whole list: its PO and branch select the order, and its PO
      // decides which shipments are replaced.
      const [{ po }] = sent;
      const order = orderOf(sent[0] as unknown as Query);
      if (sent.reduce((sum, { soLuong }) => sum + soLuong, 0) > order.soLuong_KeHoach)
        throw new Refusal(400, 'PF_400', 'Tổng số lượng các lần xuất lớn hơn số lượng xuất');
      // New shipments arrive with number 0 and continue after the highest number sent: 1, 2, 0, 0
      // becomes 1, 2, 3, 4.
      let last = Math.max(0, ...sent.map(({ lanXuat }) => lanXuat));
      const numbered = sent.map(shipment => ({
        ...shipment,
        lanXuat: shipment.lanXuat || ++last,
        ngayXuatHang: shipment.ngayXuatHang || day(0),
      }));
      // The list replaces the whole plan of this PO, so a shipment missing from it is gone
      // afterwards; other POs are untouched.
      plan.shipments = [...plan.shipments.filter(held => held.po !== po), ...numbered];
      // Falls back to the first shipment when the current number isn't in the list.
      const shown = numbered.find(({ lanXuat }) => lanXuat === body.currentLanXuat) ?? numbered[0];
      return {
        results: {
          lanXuat: shown.lanXuat,
          iLanXuat: shown.lanXuat,
          iSoLuong_Xuat: shown.soLuong,
          daNgayXuatHang: shown.ngayXuatHang,
        },
      };
    },
    'GET /zund/api/qc/final/shipments/last': ({ query }) => ({
      results: { lanXuat: Math.max(0, ...plan.of(orderOf(query).po).map(({ lanXuat }) => lanXuat)) },
    }),
    'POST /zund/api/qc/final/shipments/one': ({ body }) => {
      const { po } = orderOf(body);
      const sent = body as StoredShipment;
      // Adds or replaces: a held shipment with the same PO and number is dropped first, and the
      // sent one goes to the end.
      const others = plan.shipments.filter(held => held.po !== po || held.lanXuat !== sent.lanXuat);
      plan.shipments = [...others, sent];
    },
    'POST /zund/api/qc/final/shipments/line': ({ body }) => {
      const held = plan.of(orderOf(body).po).find(({ lanXuat }) => lanXuat === body.byLanXuat);
      if (!held) throw new Refusal(404, 'PF_404', 'Không tìm thấy lần xuất');
      // Appends to a joined text. The filter leaves out an empty start, so the first line gives
      // '11' and not ', 11'. IDs, PO numbers and quantities must grow together, because `takenBy`
      // pairs them by position.
      const join = (text: string, more: unknown) => [text, more].filter(Boolean).join(', ');
      held.iD_ThongTinPO = join(held.iD_ThongTinPO, body.iD_ThongTinPO);
      held.pO_No = join(held.pO_No, body.pO_No);
      held.soLuongPO = join(held.soLuongPO, body.soLuong);
      held.soLuong += body.soLuong;
    },
    'POST /zund/api/qc/final/report': ({ body, response }) => {
      // The sheet is made from the body alone; no stored round is looked up.
      const report = body as actions.PreFinalReportRequest;
      return sheet(response, [
        [report.tenKhachHang, report.maHang, report.po],
        ['Ngày kiểm', dateOf(report.ngay_KiemTra)],
        ['Kết quả', report.iKQ_KiemTra === PASSED ? 'Pass' : 'Fail'],
        ...report.listLoi.map(({ ten_Loi_TV, viTriLoi, loiNghiemTrong, loiChinh, loiPhu }) => [
          ...[ten_Loi_TV, viTriLoi?.ten_ViTri ?? ''],
          ...[loiNghiemTrong, loiChinh, loiPhu],
        ]),
        ...report.listCheck.map(({ name, isSelected }) => [name, String(isSelected)]),
      ]);
    },
  };
  // The check is added to every entry of `routes` here, so a new route needs no check of its own.
  return {
    holders: { QEL000102: [RIGHT] },
    routes: Object.fromEntries(
      Object.entries(routes).map(([name, answer]) => [name, withRight(RIGHT, answer)]),
    ),
  };
};
