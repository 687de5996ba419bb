/*
 * Serves the routes where the cutting of fabric rolls is recorded: the plans of a day, the rolls
 * of a plan, the scan of a roll's label, and saving or deleting a roll. Rolls are kept in the cuts
 * of the room, and the entered fields that have no place there are kept beside them under the same
 * id. Reading a roll joins both again. Changes to a saved roll go through open, which refuses
 * approved ones.
 */
import type { CutRecord } from '@/features/production/cutting/progress/cut';
import type * as app from '@/features/production/cutting/progress/requests';
import { tienDoCatItem } from '@/features/production/cutting/progress/types';

import { type Area, type ReplyTo, withRight } from '../../area';
import { items } from '../../company';
import { Refusal } from '../../http';
import { matchesSearch, page, passes } from '../../records';
import { type CutRoll, type Plan, roomOf, toMillimetre, yardsOf } from './room';

const PAGE = 20;
/**
 * State of a roll that can't be changed any more. Rows also show it for a roll that is locked only
 * by its lay.
 */
const APPROVED = 3;

/** Fields that only the progress list has, in addition to those of every laid roll. */
type Further = Omit<typeof tienDoCatItem, keyof CutRoll>;

export const progress: Area = accounts => {
  const room = roomOf(accounts);
  const { plans, lays, cuts, planRow } = room;
  // Holds what CutRoll has no field for, by idTienDoCat. A roll without an entry here is shown
  // with the defaults of tienDoCatItem.
  const entered = new Map<number, Partial<Further>>();

  // Joins a plan with its row for the list. The item of each plan must be among the company's
  // items, as the customer is read without a check.
  const item = (held: Plan) => {
    const row = planRow(held);
    return {
      idKeHoachCat: held.id_KeHoachCat,
      idGhepCo: row.id_GhepCo_KeHoach,
      soDo: row.id_SoDo,
      tenSoDo: row.tenSoDo,
      maChiNhanh: row.maChiNhanh,
      tenChiNhanh: row.tenChiNhanh,
      maHang: row.maHang,
      maKhachHang: items.find(({ maHang }) => maHang === row.maHang)!.tenKhachHang,
      soBan: row.dauBan,
      banCat: `0${row.dauBan}`,
      ngayCat: held.ngayKeHoach,
      soLa_KH_Ngay: row.soLaKeHoach_Ngay,
      daCat: row.soLa_DaCat,
      trangThai: row.trangThai,
      tenChungLoaiVatTu: row.tenQuyCach_Gop,
      tenMau_SanPham: row.tenMau_SanPham,
    };
  };
  /** Rolls can't be changed once inspectors have released their lay. */
  const isApproved = ({ trangThai, idThuTuTrai }: CutRoll) =>
    trangThai === APPROVED || (idThuTuTrai !== null && lays.find(idThuTuTrai).trangThai >= 3);
  // Short form for the list, which roll extends with the details. The state is worked out anew, so
  // a roll stored with state 1 is shown as approved once its lay is released.
  const row = (cut: CutRoll) => ({
    iD_TienDoCat: cut.idTienDoCat,
    cayVai: cut.cayVai,
    cayVai_AnhVai: cut.cayVai_AnhMau,
    cayVai_SoMet: cut.cayVai_SoMet,
    cayVai_SoYds: cut.cayVai_SoYds,
    soLa_ThucTe: cut.soLaThucTe,
    vatTu_DauTam: cut.vatTu_DauTam,
    vatTu_CayCon: cut.vatTu_CayCon,
    trangThai: isApproved(cut) ? APPROVED : cut.trangThai,
    ten_NguoiThucHien: cut.ten_NhanSu_Cat,
  });
  // Later parts win: defaults, then the roll's own data, then what was entered. An entered
  // supplier therefore replaces the one looked up by the issued roll, and an entered thuTuBanCat
  // replaces the 1.
  const roll = (cut: CutRoll) => ({
    ...tienDoCatItem,
    ...row(cut),
    cayVai_SoLot: cut.cayVai_SoLot,
    cayVai_KhoVai: cut.cayVai_KhoVai,
    cayVai_ID_VatTu: cut.cayVai_ID_VatTu,
    cayVai_PO_VatTu: cut.cayVai_PO_VatTu,
    chieuDai_SoDoMau: cut.chieuDai_SoDoMau,
    vatTu_Loi: cut.vatTu_Loi,
    ghiChu: cut.ghiChu,
    tenNhaCungCap:
      room.rolls().find(({ id_ItemDetail }) => id_ItemDetail === cut.cayVai_ID_ItemDetail)?.tenNhaCungCap ??
      '',
    thuTuBanCat: 1,
    ...entered.get(cut.idTienDoCat),
  });
  // Every change to a saved roll has to fetch it here and not from cuts directly, or approved
  // rolls could be altered.
  const open = (id: unknown) => {
    const cut = cuts.find(id);
    if (isApproved(cut)) throw new Refusal(409, 'TD_409', 'Cây vải đã duyệt, không thay đổi được');
    return cut;
  };

  /** Adds a roll without any data to the plan that is open. */
  function addEmpty({ maHang, ngayCat, id_GhepCo, soDo, soBan }: Record<string, unknown>) {
    // The request has the date as 2024-05-06 and plans hold it as 06/05/2024, so its parts are
    // turned round. The ids are compared without conversion and must arrive as numbers. The item
    // is checked through planRow because the plan doesn't hold it.
    const plan = plans.all.find(
      held =>
        held.ngay === String(ngayCat).split('-').reverse().join('/') &&
        held.dauBan === soBan &&
        held.id_GhepCo_KeHoach === id_GhepCo &&
        held.id_SoDo === soDo &&
        planRow(held).maHang === maHang,
    );
    if (!plan) throw new Refusal(404, 'KH_404', 'Không tìm thấy kế hoạch cắt');
    const idTienDoCat = cuts.newId();
    // The roll belongs to no lay yet, hence the null, which isApproved tests before it looks for a
    // lay. Only the marker's length is known from the plan; the rest waits for the worker's entry.
    cuts.all.push({
      idTienDoCat,
      id_KeHoachCat: plan.id_KeHoachCat,
      idThuTuTrai: null,
      trangThai: 1,
      cayVai: '',
      cayVai_ID_VatTu: 0,
      cayVai_ID_ItemDetail: 0,
      cayVai_SoLot: '',
      cayVai_SoMet: 0,
      cayVai_SoYds: 0,
      cayVai_AnhMau: '',
      cayVai_Item_No: '',
      cayVai_QRCode: '',
      cayVai_PO_VatTu: '',
      cayVai_Roll_No: '',
      cayVai_KhoVai: '',
      chieuDai_SoDoMau: planRow(plan).chieuDaiSoDo_Met,
      soLaThucTe: 0,
      vatTu_CayCon: 0,
      vatTu_DauTam: 0,
      vatTu_ThieuTrongCay: 0,
      vatTu_Loi: 0,
      ghiChu: '',
      ten_NhanSu_Cat: '',
    });
    return { idTienDoCat };
  }

  return {
    routes: {
      'GET /zund/api/cutting/progress/permission': (_, { permissions }) => ({
        results: permissions.filter(right => right.startsWith('cuttingProgress')),
      }),
      'GET /zund/api/cutting/progress/plans': (
        { query },
        user,
      ): ReplyTo<typeof app.getListCuttingProgressPlan> => {
        // Only this right lets the query choose the branch. For other users the branch is always
        // their own, whatever they ask for.
        const all = user.permissions.includes('cuttingProgressAdmin');
        // The item is searched after the rows are built, since it comes from planRow, and before
        // paging, so that pages are filled with matching rows.
        return {
          results: page(
            plans.all
              .filter(
                ({ maChiNhanh, dauBan, ngay }) =>
                  ngay === query.ngayCat.split('-').reverse().join('/') &&
                  passes(query.soBan, dauBan, '0') &&
                  passes(all ? query.maChiNhanh : user.maChiNhanh, maChiNhanh),
              )
              .map(item)
              .filter(({ maHang }) => matchesSearch(query.maHang, maHang)),
            query,
            PAGE,
          ),
        };
      },
      'GET /zund/api/cutting/progress/cuts': ({
        query,
      }): ReplyTo<typeof app.getListCuttingProgress_ListCut> => ({
        results: cuts
          .page(query, PAGE, ({ id_KeHoachCat }) => [
            String(id_KeHoachCat) === query.idKeHoachCat,
            plans.find(id_KeHoachCat).dauBan === query.soBan,
          ])
          .map(row),
      }),
      'GET /zund/api/cutting/progress/cut': ({ query }): ReplyTo<typeof app.getCuttingProgress_Detail> => ({
        results: roll(cuts.find(query.idTienDoCat)),
      }),
      'GET /zund/api/cutting/progress/scan': ({ query }): ReplyTo<typeof app.onScanQrCuttingProgress> => {
        const label = room.scan(query.qrcode);
        // What can still be cut is the length sent out less the length already cut: 50 m less 32.5
        // m leaves 17.5 m. The yards are worked out from this same rest, so both quantities agree.
        const left = toMillimetre(label.soLuong_Xuat_Met - label.soLuong_DaCat_Met);
        const { soCayVai, lot_No, anhMau, khoVai, id_VatTu, po_No, tenNhaCungCap } = label;
        return {
          results: {
            soCayVai,
            lot_No,
            anhMau,
            khoVai,
            id_VatTu,
            po_No,
            tenNhaCungCap,
            qty_SoM: left,
            qty_Yds: yardsOf(left),
            maHangScan: label.maHang,
          },
        };
      },
      'POST /zund/api/cutting/progress/cuts': withRight(
        'cuttingProgressView',
        ({ body }): ReplyTo<typeof app.onEditCuttingProgress> => {
          // A body without a plan's id asks for an empty roll; it names the plan by day, table,
          // marker and size plan instead.
          if (!('id_KeHoachCat' in body)) return { results: addEmpty(body) };
          const record = body as CutRecord;
          const plan = plans.find(record.id_KeHoachCat);
          // The length must be above 0, while 0 layers are accepted. The negated form also refuses
          // missing numbers.
          if (!(record.soM > 0) || !(record.soLa_ThucTe >= 0)) {
            throw new Refusal(400, 'TD_400', 'Số lượng của cây vải không hợp lệ');
          }
          // An id of 0 or none means a new roll. An approved roll is refused here, before anything
          // is written.
          const held = record.idTienDoCat ? open(record.idTienDoCat) : undefined;
          // Looks for the roll among those issued from the warehouse, by its number and material
          // together. If it isn't there, the record is still saved, with 0 or empty text for the
          // fields that only the warehouse knows.
          const issued = room
            .rolls()
            .find(({ soCayVai, id_VatTu }) => soCayVai === record.cayVai && id_VatTu === record.id_VatTu);
          // Id, lay and state are left out on purpose: an edit must keep those of the held roll.
          // Yards are computed from the metres, so the two can't differ.
          const content = {
            id_KeHoachCat: plan.id_KeHoachCat,
            cayVai: record.cayVai,
            cayVai_ID_VatTu: record.id_VatTu,
            cayVai_ID_ItemDetail: issued?.id_ItemDetail ?? 0,
            cayVai_SoLot: record.soLot,
            cayVai_SoMet: record.soM,
            cayVai_SoYds: yardsOf(record.soM),
            cayVai_AnhMau: record.anhVai,
            cayVai_Item_No: issued?.item_No ?? '',
            cayVai_QRCode: issued?.qrCode ?? '',
            cayVai_PO_VatTu: record.PO_No,
            cayVai_Roll_No: issued?.roll_No ?? '',
            cayVai_KhoVai: record.khoVai,
            chieuDai_SoDoMau: record.chieuDai_SoDoMau,
            soLaThucTe: record.soLa_ThucTe,
            vatTu_CayCon: record.cayCon,
            vatTu_DauTam: record.dauTam,
            vatTu_Loi: record.loi,
            ghiChu: record.ghiChu,
            ten_NhanSu_Cat: record.tenNguoiThucHien,
          };
          // Takes a new id only for a new roll; the id is also needed for the entered fields and
          // the reply.
          const idTienDoCat = held?.idTienDoCat ?? cuts.newId();
          // Changes the held object in place, so the roll keeps its position and everything in it
          // that content doesn't name.
          if (held) Object.assign(held, content);
          else
            cuts.all.push({
              idTienDoCat,
              idThuTuTrai: null,
              vatTu_ThieuTrongCay: 0,
              trangThai: 1,
              ...content,
            });
          // Replaces the earlier entry as a whole, so a field missing in this record doesn't keep
          // its old value.
          entered.set(idTienDoCat, {
            tenNhaCungCap: record.tenNhaCungCap,
            chieuDai_DauBan: record.chieuDai_DauBan,
            thuTuBanCat: record.thuTuBanCat,
            vatTu_ThieuTrongCay_KhoBao: record.thieuTrongCay_KhoBao,
            vatTu_ThanDoi: record.thanDoi,
            vatTu_ThieuKhac: record.thieuKhac,
            vatTu_LoiKhac: record.loiKhac,
            dinhMuc_KT: record.dinhMucKT,
          });
          return { results: { idTienDoCat } };
        },
      ),
      'DELETE /zund/api/cutting/progress/cuts/:id': withRight(
        'cuttingProgressView',
        ({ params }): ReplyTo<typeof app.onDeleteCuttingProgress> => {
          // Looks the roll up through open first, so an approved roll is refused and stays in the
          // list.
          cuts.remove(open(params.id).idTienDoCat);
          return { message: 'Đã xóa cây vải' };
        },
      ),
    },
  };
};
