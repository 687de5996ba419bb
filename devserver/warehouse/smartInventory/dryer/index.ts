/*
 * Runs the drying of goods: batches are put on places in drying rooms, checked for humidity, dried
 * again if they failed, and exported or taken out. The batches live in the state that dryingRooms
 * returns, which the routes of the drying area share, while rooms and places are common to the
 * module. Quantities are kept on a batch's lines, and requests name pieces by colour and size, so
 * together adds lines up for reading and spread divides a quantity among them for writing. The
 * room checks are exported alongside as a second area.
 */
import type * as app from '@/features/warehouse/smartInventory/dryer/requests';
import type { SentItem } from '@/features/warehouse/smartInventory/dryer/types';

import { type Area, type ReplyTo, withRight } from '../../../area';
import { people } from '../../../company';
import { moment } from '../../../demo';
import { Refusal } from '../../../http';
import { part, records } from '../../../records';
import { roomChecks } from './checks';
import {
  type Batch,
  dryingRooms,
  isSame,
  left,
  type Line,
  piecesOf,
  places,
  products,
  resultOf,
  rooms,
  STANDARD_HUMIDITY,
  sumOf,
} from './room';

const BASE = '/zund/api/dryer';
const HOUR = 3_600_000;

const written = (time: number) => new Date(time).toISOString();
/**
 * Rounds to one decimal: 5,400,000 ms are 1.5 hours.
 */
const hours = (time: number) => Math.round((time / HOUR) * 10) / 10;

const room = records(rooms, 'id_PhongSay', 'DR_404', 'Không tìm thấy phòng sấy');
const place = records(places, 'id_ViTri', 'DR_404', 'Không tìm thấy vị trí sấy');

/**
 * Both times are needed, and the end must be later than the start. The negated comparison also
 * refuses NaN, which a plain start >= end would let through.
 */
const timesOf = (body: { thoiGian_BatDau: string; thoiGian_KetThucThucTe: string }) => {
  const [start, end] = [body.thoiGian_BatDau, body.thoiGian_KetThucThucTe].map(moment);
  if (!(start < end)) throw new Refusal(400, 'DR_400', 'Thời gian sấy không hợp lệ');
  return { start, end };
};

/**
 * Turns a null result into undefined, so that ketQua is left out of the JSON while a batch has no
 * result.
 */
const progressOf = (batch: Batch) => ({
  ketQua: resultOf(batch) ?? undefined,
  tonTai: batch.tonTai,
  thoiGian_BatDau: written(batch.start),
  thoiGian_KetThucTe: written(batch.end),
});

/** Sums up lines by colour and size, over all places. */
function together(lines: readonly Line[], of: (line: Line) => number) {
  // Holds the first line of each colour and size, so the groups keep the order in which they first
  // appear.
  const all: Pick<Line, 'tenMau_SanPham' | 'tenCo_SanPham'>[] = [];
  for (const line of lines) if (!all.some(other => isSame(other, line))) all.push(line);
  return all.flatMap(({ tenMau_SanPham, tenCo_SanPham }) => {
    const count = sumOf(
      lines.filter(line => isSame(line, { tenMau_SanPham, tenCo_SanPham })),
      of,
    );
    // Groups that add up to zero are dropped. Lines of 30 and 12 in the same colour and size give
    // one entry of 42.
    return count ? [{ tenMau_SanPham, tenCo_SanPham, count }] : [];
  });
}

/** Takes a quantity from several lines in turn; returns how much is missing. */
function spread(lines: Line[], item: SentItem, take: (line: Line, most: number) => number) {
  // The reduce carries what is still to be taken. For 50 pieces and lines holding 30 and 40, take
  // is called with 50 and returns 30, then with 20 and returns 20, leaving 0. The callback must
  // change the line itself, return the amount it used and not exceed the limit it is given. It is
  // also called when the rest is already 0.
  return lines
    .filter(line => isSame(line, piecesOf(item)))
    .reduce((rest, line) => rest - take(line, rest), Number(item.SoLuongNhap));
}

const drying: Area = (_, outside) => {
  const { batches, toDry, on, add, move } = dryingRooms();

  // Here soLuongNhap carries what is left of the lines, not the quantity first entered.
  const piecesIn = (lines: readonly Line[]) =>
    together(lines, left).map(({ count, ...line }) => ({ ...line, soLuongNhap: count }));
  const groupsOn = (id: unknown): ReplyTo<typeof app.getCavityDetail> => {
    const at = place.find(id);
    const { id_PhongSay, id_ViTri } = at;
    // Gives one group per batch on the place. The line's own ketQua must be spread after
    // progressOf, or the batch's result would replace it. Until doAmThucTe is set, the batch's
    // value stays.
    return on(at).map(({ batch, lines }) => {
      const { id_LoSay, maHang, pO } = batch;
      return {
        detail: { id_LoSay, maHang, pO, id_PhongSay, id_ViTri },
        items: lines.map(line => ({
          id_LoSayChiTiet: line.id_LoSayChiTiet,
          soLuongNhap: left(line),
          tenMau_SanPham: line.tenMau_SanPham,
          tenCo_SanPham: line.tenCo_SanPham,
          ...progressOf(batch),
          // Each line has its own result, even if others of the batch failed.
          ...(batch.doAmThucTe !== undefined && { ketQua: line.dat > 0 ? 1 : 0 }),
        })),
      };
    });
  };
  /** Places of a room. Each shows the batch that finishes first. */
  const planOf = (id_PhongSay: string): ReplyTo<typeof app.getRoomDetail> =>
    places
      .filter(at => at.id_PhongSay === Number(id_PhongSay))
      .map(at => {
        const { id_PhongSay: _, ...told } = at;
        // Sorting by end makes here[0] the batch whose product and times are shown for the place.
        const here = on(at).sort((a, b) => a.batch.end - b.batch.end);
        // The totals cover the lines of all batches on the place, even though the product shown
        // comes from one of them.
        const count = (of: (line: Line) => number) => sumOf(here, ({ lines }) => sumOf(lines, of));
        return {
          ...told,
          tongSoLuongNhap: count(({ nhap }) => nhap),
          soLuong: count(left),
          ...(here.length
            ? { maHang: here[0].batch.maHang, ...progressOf(here[0].batch) }
            : {
                maHang: undefined,
                ketQua: undefined,
                tonTai: 0,
                thoiGian_BatDau: '',
                thoiGian_KetThucTe: '',
              }),
        };
      });
  // Lists a room's content with one entry per batch on a place, so a place holding two batches
  // appears twice. The reports count on this.
  const inRoom = (id_PhongSay: string) =>
    places
      .filter(at => at.id_PhongSay === Number(id_PhongSay))
      .flatMap(at => on(at).map(held => ({ at, ...held })));

  // A measured humidity doubles as the mark that a batch was checked. Both the form and the saving
  // of a check come through here, so a second check is refused until drying again clears the
  // value.
  const unchecked = (id: string) => {
    const batch = batches.find(id);
    if (batch.doAmThucTe !== undefined) throw new Refusal(400, 'DR_03', 'Lô sấy này đã được kiểm tra');
    return batch;
  };
  const put = (
    id: string,
    body: { id_DanChuyen: number; items: SentItem[] } & Parameters<typeof timesOf>[0],
  ) => {
    // The place and the times are checked before add is called, so a refusal for either of them
    // adds no batch.
    const { id_ViTri } = place.find(id);
    const { start, end } = timesOf(body);
    return { idLoSay: add(id_ViTri, body.id_DanChuyen, start, end, body.items) };
  };
  const takeOut = (id: number) => {
    // Callers know just the line's id, so its batch is searched for first.
    const batch = batches.all.find(({ lines }) => lines.some(line => line.id_LoSayChiTiet === id));
    if (!batch) throw new Refusal(404, 'DR_404', 'Hàng này không còn trong lô sấy');
    // The half hour runs from the start of drying. A batch that starts later gives a negative
    // difference and can still be changed.
    if (Date.now() - batch.start > HOUR / 2) throw new Refusal(400, 'DR_07', 'Đã quá thời gian để xoá!');
    batch.lines = batch.lines.filter(line => line.id_LoSayChiTiet !== id);
    // A batch without lines is removed, so no empty batch stays on after its last line is deleted.
    if (!batch.lines.length) batches.remove(batch.id_LoSay);
  };
  const manages = 'dryingManager';
  return {
    routes: {
      // Users with isVPCT see the rooms of all branches, others those of their own.
      [`GET ${BASE}/rooms`]: (_call, user): ReplyTo<typeof app.loadListDryerRooms> =>
        rooms.filter(({ maChiNhanh }) => user.isVPCT || maChiNhanh === user.maChiNhanh),
      [`GET ${BASE}/rooms/:id`]: ({ params }) => {
        const { id_PhongSay, maChiNhanh } = room.find(params.id);
        return { id_PhongSay, maChiNhanh };
      },
      [`GET ${BASE}/rooms/:id/batches`]: ({ params }) => planOf(params.id),
      // Reuses the room's plan but tells just the place and its quantities, without the batch's
      // progress.
      [`GET ${BASE}/rooms/:id/places`]: ({ params }): ReplyTo<typeof app.getRoomDetailLoSay> =>
        planOf(params.id).map(at => ({
          ...part(at, 'id_ViTri', 'day', 'soTT', 'tenViTri'),
          ...part(at, 'sucChua', 'tongSoLuongNhap', 'soLuong'),
        })),
      [`GET ${BASE}/places/:id`]: ({ params }) => groupsOn(params.id),
      [`GET ${BASE}/labels/:code`]: ({ params }): ReplyTo<typeof app.getLocationDryerWithScanQRCode> => {
        // "PS-12" gives place 12. Another form of code gives undefined, then NaN, which equals no
        // id, so the answer is an empty list and not an error.
        const id = /^PS-(\d+)$/.exec(params.code)?.[1];
        const at = places.find(({ id_ViTri }) => id_ViTri === Number(id));
        // Gives one entry per batch, so an empty place also answers with an empty list.
        return at ? on(at).map(() => ({ detail: part(at, 'id_ViTri', 'id_PhongSay') })) : [];
      },
      [`GET ${BASE}/products/:maChiNhanh`]: (): ReplyTo<typeof app.getListProduct> => products,
      [`GET ${BASE}/lines/:id/:iChon`]: ({ params }): ReplyTo<typeof app.getDetailProduct> => {
        const product = products.find(({ id_DanChuyen }) => id_DanChuyen === Number(params.id));
        return product ? toDry(product, params.iChon === '1') : [];
      },
      [`POST ${BASE}/places/:id`]: ({ params, body }): ReplyTo<typeof app.addProduct> => put(params.id, body),

      [`GET ${BASE}/batches/:id`]: ({ params }): ReplyTo<typeof app.getMaHangDetail> => {
        const batch = batches.find(params.id);
        const { id_LoSay: idLoSay, end, doAmThucTe } = batch;
        const ketQua = resultOf(batch) ?? undefined;
        return [{ idLoSay, ketQua, doAmThucTe, thoiGianKetThucThucTe: written(end) }];
      },
      // An unknown batch gives an empty list here, unlike the routes that use batches.find.
      [`GET ${BASE}/batches/:id/lines`]: ({ params }): ReplyTo<typeof app.getMauCoDaNhap> =>
        piecesIn(batches.all.find(({ id_LoSay }) => id_LoSay === Number(params.id))?.lines ?? []),
      [`GET ${BASE}/batches/:id/check`]: ({ params }): ReplyTo<typeof app.checkLoSay> =>
        piecesIn(unchecked(params.id).lines),
      [`POST ${BASE}/batches/:id/check`]: ({ params, body }) => {
        const batch = unchecked(params.id);
        for (const item of body.items as SentItem[]) {
          // The assignment is also the value returned, so what a line is given as passed is taken
          // off the rest. With 50 passed and lines of 30 and 40 left, dat becomes 30 and 20.
          spread(batch.lines, item, (line, most) => (line.dat = Math.min(left(line), most)));
        }
        // Set last, as this value closes the check: from here on unchecked refuses the batch.
        batch.doAmThucTe = Number(body.doAmThucTe);
      },
      [`GET ${BASE}/batches/:id/again`]: ({ params }): ReplyTo<typeof app.updateLoSay> =>
        piecesIn(batches.find(params.id).lines),
      [`PUT ${BASE}/batches/:id/again`]: ({ params, body }) => {
        const batch = batches.find(params.id);
        // A batch without a result yet is refused too, since its result isn't 0.
        if (resultOf(batch) !== 0) throw new Refusal(400, 'DR_05', 'Chỉ sấy lại lô không đạt');
        // The times are checked while the new values are built, so invalid ones leave the batch as
        // it was. Clearing doAmThucTe lets it be checked again after the second drying.
        Object.assign(batch, { ...timesOf(body), tonTai: 2, doAmThucTe: undefined });
      },
      [`GET ${BASE}/batches/:id/export`]: ({ params }): ReplyTo<typeof app.getExportLoSay> =>
        together(batches.find(params.id).lines, ({ dat }) => dat).map(({ count, ...line }) => ({
          ...line,
          soLuongDat: count,
        })),
      [`POST ${BASE}/batches/:id/export`]: ({ params, body }) => {
        const { lines } = batches.find(params.id);
        const entered: SentItem[] = body.items;
        // What can be exported is what passed the check and hasn't been exported yet, added up
        // over the batch's lines. The entered items are compared with it before the loop below
        // changes a line, so a refusal here leaves the quantities alone.
        const passed = together(lines, ({ dat }) => dat);
        if (
          !entered.length ||
          entered.some(
            item =>
              Number(item.SoLuongNhap) > (passed.find(line => isSame(line, piecesOf(item)))?.count ?? 0),
          )
        )
          throw new Refusal(400, 'DR_06', 'Không còn đủ hàng đạt để xuất');
        for (const item of entered) {
          spread(lines, item, (line, most) => {
            // Export shifts pieces from dat to xuat: taking 15 from a line with dat 20 and xuat 0
            // leaves 5 and 15. The lowered dat is what the next export is measured against.
            const taken = Math.min(line.dat, most);
            line.dat -= taken;
            line.xuat += taken;
            return taken;
          });
        }
      },
      [`PUT ${BASE}/batches/:id/place`]: ({ params, body }) => {
        // The target is looked up before the loop, so an unknown place is refused before anything
        // moves.
        const target = place.find(body.id_ViTriMoi);
        // What remains of an item without soLuongChuyen tells move which pieces are meant.
        for (const { soLuongChuyen, ...pieces } of body.items)
          move(batches.find(params.id), target, pieces, soLuongChuyen);
      },
      [`DELETE ${BASE}/batch-lines/:id`]: ({ params }) => takeOut(Number(params.id)),

      // Adds a batch just as the POST on the place does, but void drops the new id from the
      // answer.
      [`POST ${BASE}/places/:id/items`]: ({ params, body }) => void put(params.id, body),
      [`POST ${BASE}/places/:id/items/taken`]: ({ params, body }) => {
        // Joins the lines of the batches on this place, so one item can be filled from several
        // batches.
        const lines = on(place.find(params.id)).flatMap(held => held.lines);
        for (const item of body.items as SentItem[]) {
          const rest = spread(lines, item, (line, most) => {
            const taken = Math.min(left(line), most);
            line.xuat += taken;
            return taken;
          });
          if (rest) throw new Refusal(400, 'DR_06', 'Vị trí này không còn đủ hàng để xuất');
        }
      },
      [`DELETE ${BASE}/places/:id/items`]: ({ body }) => {
        for (const { id_LoSayChiTiet } of body.items) takeOut(id_LoSayChiTiet);
      },
      [`GET ${BASE}/plan-colours`]: () => [],
      [`GET ${BASE}/plan-sizes`]: () => [],

      /** Notifies the branch's other storekeepers and inspectors. */
      [`POST ${BASE}/notifications`]: ({ body }, { maNS }) => {
        // The body spells the key id_Vitri; it is renamed here to the spelling used elsewhere.
        const { title, message, id_Vitri: id_ViTri, maChiNhanh, id_LoSay } = body;
        for (const person of people) {
          // Leaves out the sender and people of other branches.
          if (person.maNS === maNS || person.maChiNhanh !== maChiNhanh) continue;
          if (['TK', 'KCS'].includes(person.maChucVu))
            // Push messages can only contain texts.
            outside.push(person.maNS, title, message, {
              type: 'dryer',
              id_ViTri: String(id_ViTri),
              maChiNhanh,
              id_LoSay: String(id_LoSay),
            });
        }
      },

      [`GET ${BASE}/reports/stock/:id`]: withRight(
        manages,
        ({ params }): ReplyTo<typeof app.getBaoCaoStock> =>
          inRoom(params.id).map(({ at, batch, lines }) => ({
            maHang: batch.maHang,
            ngayLap: written(batch.start),
            tenViTri: at.tenViTri,
            nhap: sumOf(lines, ({ nhap }) => nhap),
            xuat: sumOf(lines, ({ xuat }) => xuat),
            thoiGian: hours(Date.now() - batch.start),
          })),
      ),
      // The id is just the row's position, starting at 1. thoiGian is the planned length and
      // thoiGianHT the time since the start, which goes on growing after the planned end.
      [`GET ${BASE}/reports/times/:id`]: ({ params }): ReplyTo<typeof app.getDuThoiGianSay> => ({
        detail: inRoom(params.id).map(({ at, batch, lines }, number) => ({
          id: number + 1,
          maHang: `${batch.maHang}/${batch.pO}`,
          tong: sumOf(lines, left),
          thoiGian: hours(batch.end - batch.start),
          thoiGianHT: hours(Date.now() - batch.start),
          doAm: STANDARD_HUMIDITY,
          tenViTri: at.tenViTri,
          id_ViTri: at.id_ViTri,
          sucChua: at.sucChua,
          id_LoSay: batch.id_LoSay,
        })),
      }),
      [`GET ${BASE}/reports/overview/:id`]: withRight(manages, ({ params }): ReplyTo<typeof app.getBCTQ> => {
        const held = inRoom(params.id);
        // Adds up the pieces left in the entries whose batch meets the condition. The humidity
        // figures below count entries instead, and batches without a result fall in neither group.
        const count = (which: (batch: Batch) => boolean) =>
          sumOf(
            held.filter(({ batch }) => which(batch)),
            ({ lines }) => sumOf(lines, left),
          );
        return {
          gioSay: [
            { trangThai1: 'Đủ', tongNhap: count(({ end }) => end <= Date.now()) },
            { trangThai1: 'Chưa đủ', tongNhap: count(({ end }) => end > Date.now()) },
          ],
          doAm: [
            { trangThai2: 'Không đạt', tongKQ: held.filter(({ batch }) => resultOf(batch) === 0).length },
            { trangThai2: 'Đạt', tongKQ: held.filter(({ batch }) => resultOf(batch) === 1).length },
          ],
          sucChua: [
            {
              sucChua: places.filter(at => at.id_PhongSay === Number(params.id)).length,
              dangSay: new Set(held.map(({ at }) => at)).size,
            },
          ],
        };
      }),
    },
  };
};

/**
 * The two areas share the path prefix, so a new route in one must not repeat a path of the other.
 */
export const dryer: Area[] = [drying, roomChecks];
