/*
 * Manages lays and the rolls spread in them, and answers the lookups needed to enter them, such as
 * workers, materials, free rolls and end pieces. A lay is created in state 0 for an existing plan,
 * gets its rolls, and is then moved on by the status request, after which `open` refuses further
 * changes here. The records belong to the shared cutting room, so other screens see the same
 * objects. What is left of rolls and end pieces isn't stored but worked out from the cuts, so
 * adding, changing or removing a cut corrects it at once.
 */
import type * as app from '@/features/production/cutting/spreading/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { people, type Person } from '../../company';
import { moment } from '../../demo';
import { Refusal } from '../../http';
import { part, passes } from '../../records';
import { materials } from '../../warehouse/smartInventory/stock';
import { type CutRoll, type Lay, type LayState, roomOf, staffOf, toMillimetre, yardsOf } from './room';

const ADD = 'cuttingProgressAdd';
/**
 * Stands in `cayVai` in place of a roll number. The room tests for the same text to leave end
 * pieces out of the length used from a roll, so the two must stay equal.
 */
const END_PIECE = 'DAU_TAM';

const workerOf = (person: Person) => part(person, 'maNS', 'maNS_ID', 'hoTen', 'tenChucVu');

const personOf = (id: unknown) => {
  const person = people.find(({ maNS_ID }) => String(maNS_ID) === String(id));
  if (!person) throw new Refusal(400, 'TT_400', 'Chưa chọn người trải hoặc người cắt');
  return person;
};

/** Fields of a roll in the list of its lay. */
const laidRoll = ({ id_KeHoachCat: _, idThuTuTrai: __, chieuDai_SoDoMau: ___, ...roll }: CutRoll) => roll;

const dateOf = (text: string) => {
  const time = moment(text);
  // Has to come before `toISOString`, which throws a RangeError on an invalid date. The ISO text
  // is what the list of checks parses to compare with its date range.
  if (!time) throw new Refusal(400, 'TT_400', 'Ngày trải không hợp lệ');
  return new Date(time).toISOString();
};

export const spreading: Area = accounts => {
  const room = roomOf(accounts);
  const { plans, lays, cuts, markerOf, planOf, cutsOf, layRow } = room;

  /** Returns a lay that can still be changed. Once it is cut, only the inspectors work on it. */
  const open = (id: unknown): Lay => {
    const lay = lays.find(id);
    if (lay.trangThai) throw new Refusal(409, 'TT_409', 'Thứ tự trải này đã cắt, không thay đổi được nữa');
    return lay;
  };

  /** Materials that fit a marker: its own, and for linings also other colours. */
  const originsOf = (id_SoDo: number) => {
    // A marker has the id of the material it was made from, so the marker's id finds its own
    // material here.
    const own = materials.find(({ id_NPL }) => id_NPL === id_SoDo)!;
    if (own.tenChungLoaiVatTu === 'Vải chính') return [own];
    const others = materials.filter(
      other =>
        other !== own && other.maHang === own.maHang && other.tenChungLoaiVatTu === own.tenChungLoaiVatTu,
    );
    return [own, ...others];
  };

  /** End pieces left of a lay's material, by lot, minus those that have been laid since. */
  const endPiecesOf = (lay: Lay) => {
    const length = markerOf(planOf(lay)).chieuDaiSoDo_Met;
    // Starting stock in proportion to the marker. For one of 4 m, lot 21 has 10 m, enough for two
    // plies, lot 22 has 2.4 m, too short for one, and lot 23 is empty.
    const lots = new Map([
      ['21', toMillimetre(length * 2.5)],
      ['22', toMillimetre(length * 0.6)],
      ['23', 0],
    ]);
    // All leftovers are added before any laid end piece is taken off, because the subtraction
    // stops at 0. With 5 m added and 3 m laid in lot 23, this order leaves 2 m; the other order
    // could leave 5 m.
    for (const cut of cuts.all) {
      // The lay's own leftovers aren't offered to it, but end pieces it has already laid are still
      // taken off below.
      if (cut.cayVai_ID_VatTu !== lay.id_NPL || cut.idThuTuTrai === lay.idThuTuTrai) continue;
      if (cut.vatTu_DauTam) lots.set(cut.cayVai_SoLot, (lots.get(cut.cayVai_SoLot) ?? 0) + cut.vatTu_DauTam);
    }
    for (const cut of cuts.all) {
      if (cut.cayVai !== END_PIECE || cut.cayVai_ID_VatTu !== lay.id_NPL) continue;
      lots.set(cut.cayVai_SoLot, Math.max((lots.get(cut.cayVai_SoLot) ?? 0) - cut.cayVai_SoMet, 0));
    }
    return [...lots].map(([soLot, metres]) => ({
      soLot,
      dauTam_Met: toMillimetre(metres),
      dauTam_Yds: yardsOf(metres),
    }));
  };

  return {
    routes: {
      'GET /zund/api/cutting/lays': ({ query }): ReplyTo<typeof app.getListSpreading> =>
        lays.all
          .filter(lay => {
            const plan = planOf(lay);
            return (
              String(plan.id_SoDo) === query.id_SoDo &&
              String(plan.id_GhepCo_KeHoach) === query.id_GhepCo_KeHoach &&
              plan.dauBan === query.dauBan &&
              passes(query.ngay, plan.ngay) &&
              plan.tenMau_SanPham === decodeURIComponent(query.tenMau)
            );
          })
          .map(lay => {
            const { maChiNhanh: _, tenChiNhanh: __, ...row } = layRow(lay);
            return row;
          }),
      'POST /zund/api/cutting/lays': ({ body }): ReplyTo<typeof app.saveSpreadingDetail> => {
        // Ids are compared as text because the form sends them so, and `ngayKeHoach` must be
        // written like the plan's `ngay`, as "DD/MM/YYYY".
        const plan = plans.all.find(
          held =>
            String(held.id_SoDo) === body.id_SoDo &&
            String(held.id_GhepCo_KeHoach) === body.id_GhepCo_KeHoach &&
            held.ngay === body.ngayKeHoach &&
            held.dauBan === body.dauBan,
        );
        if (!plan) throw new Refusal(404, 'KH_404', 'Không tìm thấy kế hoạch cắt của lần trải này');
        const thuTuTrai = Number(body.thuTu);
        // Written as a negation so that NaN is refused too, not only 0 and negative numbers.
        if (!(thuTuTrai > 0)) throw new Refusal(400, 'TT_400', 'Thứ tự trải không hợp lệ');
        const lay = body.idThuTuTrai && open(body.idThuTuTrai);
        // The lay itself is left out, or saving it with an unchanged number would be refused as a
        // duplicate.
        if (room.laysOf(plan).some(other => other !== lay && other.thuTuTrai === thuTuTrai)) {
          throw new Refusal(409, 'TT_409', `Đã có thứ tự trải ${thuTuTrai} của sơ đồ này`);
        }
        // Dates and people are checked while this is built, so a refusal leaves the lay unchanged.
        // The order of `userCats` matters: from "12,15", worker 12 is the one shown as the cutter
        // in the lay's row and on its rolls.
        const content = {
          thuTuTrai,
          ngayTrai: dateOf(body.ngayTrai),
          id_NPL: Number(body.vatTuGoc),
          nguoiTrai: personOf(body.id_NhanSu_Trai),
          nguoiCat: String(body.userCats).split(',').map(personOf),
        };
        if (lay) return { idThuTuTrai: Object.assign(lay, content).idThuTuTrai };
        const idThuTuTrai = lays.newId();
        lays.all.push({ idThuTuTrai, id_KeHoachCat: plan.id_KeHoachCat, trangThai: 0, ...content });
        return { idThuTuTrai };
      },
      'DELETE /zund/api/cutting/lays/:id': withRight(ADD, ({ params }) => {
        const lay = open(params.id);
        // Without this the cuts would outlive their lay and still count as used length of their
        // rolls. `cutsOf` returns a filtered copy, so removing cuts during the loop skips none.
        cutsOf(lay).forEach(cut => cuts.remove(cut.idTienDoCat));
        lays.remove(lay.idThuTuTrai);
      }),
      'POST /zund/api/cutting/lays/:id/status': withRight(ADD, ({ params, query }) => {
        const lay = open(params.id);
        // Rolls must be entered first, since `open` refuses them once the state is no longer 0.
        if (!cutsOf(lay).length) throw new Refusal(409, 'TT_409', 'Chưa có cây vải nào được trải');
        lay.trangThai = Number(query.status) as LayState;
      }),
      'GET /zund/api/cutting/lays/:id/cutters': ({ params }): ReplyTo<typeof app.loadNSCat> =>
        lays.find(params.id).nguoiCat.map(({ maNS, maNS_ID, hoTen }) => ({
          maNS,
          maNS_ID,
          hoTen,
          tenChucVu: undefined,
        })),
      'GET /zund/api/cutting/employees': ({ query }): ReplyTo<typeof app.getEmployees> =>
        staffOf(query.maChiNhanh).map(workerOf),
      'GET /zund/api/cutting/origin-items': ({ query }): ReplyTo<typeof app.getOriginItems> =>
        // Fabric is only available within a week of a plan for this marker.
        (plans.all.some(
          plan =>
            String(plan.id_SoDo) === query.ID_SoDo &&
            Math.abs(moment(plan.ngay) - moment(query.ngay)) <= 7 * 86_400_000,
        )
          ? originsOf(Number(query.ID_SoDo))
          : []
        ).map(({ id_NPL, ma_NPL, tenChungLoaiVatTu, tenMau_VatTu }) => ({
          id_NPL,
          tenChungLoaiVatTu,
          tenMau_VatTu,
          tenMau_SanPham: tenMau_VatTu,
          itemCode_VatTu: ma_NPL,
        })),
      'GET /zund/api/cutting/lay-order': ({ query }): ReplyTo<typeof app.askLayOrder> => ({
        thuTuTrai:
          Math.max(
            0,
            ...lays.all
              .filter(lay => String(planOf(lay).id_SoDo) === query.id_SoDo)
              .map(({ thuTuTrai }) => thuTuTrai),
          ) + 1,
      }),
      'GET /zund/api/cutting/rolls/scan': withRight(ADD, ({ query }): ReplyTo<typeof app.onScanQrCode> =>
        room.labelOf(room.scan(query.qrcode)),
      ),
      'GET /zund/api/cutting/free-rolls': ({ query }): ReplyTo<typeof app.loadFabricsCanAdd> => {
        const { id_NPL } = lays.find(query.id_ThuTuTrai);
        // The used length leaves out remnants that can be laid again. A roll issued with 50 m and
        // laid whole with a `vatTu_CayCon` of 8 counts as 42 m used and is still listed; without
        // the remnant it is dropped.
        return room
          .rolls()
          .filter(({ id_VatTu }) => id_VatTu === id_NPL)
          .map(roll => room.labelOf(room.rollOf(roll)))
          .filter(({ soLuong_Xuat_Met, soLuong_DaCat_Met }) => soLuong_DaCat_Met < soLuong_Xuat_Met);
      },
      'GET /zund/api/cutting/end-pieces': ({ query }): ReplyTo<typeof app.loadSoLotDauTam> =>
        endPiecesOf(lays.find(query.idThuTuTrai)),
      'GET /zund/api/cutting/laid-rolls': ({ query }): ReplyTo<typeof app.loadDanhSachCayVai> =>
        cutsOf(lays.find(query.idThuTuTrai)).map(laidRoll),
      'POST /zund/api/cutting/laid-rolls': withRight(
        ADD,
        ({ body }): ReplyTo<typeof app.saveSpreadingFabric> => {
          const roll = body as app.FabricBody;
          const lay = open(roll.idThuTuTrai);
          // Zero plies are allowed, but the lengths must be above 0. The negations also catch
          // missing values.
          if (!(roll.soMet > 0) || !(roll.soYds > 0) || !(roll.soLaThucTe >= 0)) {
            throw new Refusal(400, 'TD_400', 'Số lượng của cây vải không hợp lệ');
          }
          // If no issued roll has this id, the label fields below stay empty and the cut is still
          // saved.
          const issued = room.rolls().find(({ id_ItemDetail }) => id_ItemDetail === roll.id_ItemDetail);
          const held = roll.idTienDoCat ? cuts.find(roll.idTienDoCat) : undefined;
          // The material falls back to the lay's own, as end pieces are later matched by it. The
          // cutter's name is copied at this moment, so changing the lay's cutters later doesn't
          // change cuts already saved.
          const content = {
            id_KeHoachCat: lay.id_KeHoachCat,
            idThuTuTrai: lay.idThuTuTrai,
            chieuDai_SoDoMau: roll.chieuDai_SoDoMau,
            cayVai: roll.cayVai,
            cayVai_ID_VatTu: roll.id_VatTu || lay.id_NPL,
            cayVai_ID_ItemDetail: roll.id_ItemDetail,
            cayVai_SoLot: roll.soLot,
            cayVai_SoYds: roll.soYds,
            cayVai_SoMet: roll.soMet,
            cayVai_AnhMau: roll.anhMau,
            cayVai_Item_No: issued?.item_No ?? '',
            cayVai_QRCode: issued?.qrCode ?? '',
            cayVai_PO_VatTu: issued?.po_No ?? '',
            cayVai_Roll_No: issued?.roll_No ?? '',
            cayVai_KhoVai: roll.khoVai,
            soLaThucTe: roll.soLaThucTe,
            vatTu_CayCon: roll.cayCon,
            vatTu_DauTam: roll.dauTam,
            vatTu_ThieuTrongCay: roll.thieuTrongCay,
            vatTu_Loi: roll.vaiLoi,
            ghiChu: roll.ghiChu,
            trangThai: held?.trangThai ?? 1,
            ten_NhanSu_Cat: lay.nguoiCat[0].hoTen,
          };
          // Changed in place, so the cut keeps its id and its position in the list.
          if (held) return { idTienDoCat: Object.assign(held, content).idTienDoCat };
          const idTienDoCat = cuts.newId();
          cuts.all.push({ idTienDoCat, ...content });
          return { idTienDoCat };
        },
      ),
      'DELETE /zund/api/cutting/laid-rolls': withRight(ADD, ({ body }) => {
        const cut = cuts.find(body.idTienDoCat);
        // The request names only the cut, so its lay is looked up here to refuse the removal once
        // that lay has been cut.
        open(cut.idThuTuTrai);
        cuts.remove(cut.idTienDoCat);
      }),
    },
  };
};
