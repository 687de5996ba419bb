/*
 * Serves two kinds of import notes that share one shape, one generator and the same reading
 * routes. A note starts with rolls in `outside`, which are expected; importing takes them from
 * there to `rolls` and raises the imported quantity of the matching line, from which the status is
 * derived. Returned rolls come back one by one into their existing stock record and can be taken
 * off the note again. Internal imports arrive all at once and get new stock records. Some notes
 * are completed at the start through the same functions that the routes use.
 */
import type * as internal from '@/features/warehouse/smartInventory/importInternal/requests';
import type * as remnant from '@/features/warehouse/smartInventory/importRemnant/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { items } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal, type Routes } from '../../http';
import { matchesSearch, page, part, passes, records } from '../../records';
import { type Material, materials, type Roll, rollTold, stockOf, warehouses } from './stock';

/** Imports of rolls, returned by production or moved from another warehouse. */

type Stock = ReturnType<typeof stockOf>;

/** A roll that was issued and can be imported again. */
interface Issued extends Roll {
  /**
   * The quantity that went out, and so the most that can be given back.
   */
  soLuong_Xuat: number;
  ngayLap: string;
}

interface Note {
  id_PhieuNhapKho: number;
  id_Kho: number;
  maHang: string;
  tenKhachHang: string;
  ngay_NhapKho: string;
  /**
   * Expected materials, each with the quantity planned and the quantity imported so far.
   */
  lines: (Material & { soLuong_NhapKho: number; soLuong_DaNhap: number })[];
  /**
   * Rolls still expected. An import removes them, and cancelling a return puts the roll back.
   */
  outside: Issued[];
  /**
   * Rolls that were imported, with the quantity. `card` is the shared record in the stock, so it also changes
   * later.
   */
  rolls: { card: Roll; soLuong_Nhap: number }[];
}

const DONE = 5;
/**
 * Derived at each call, so a cancelled return makes a note open again. More than the planned
 * quantity also counts as done, and so does a note without lines.
 */
const stateOf = ({ lines }: Note) =>
  lines.every(line => line.soLuong_DaNhap >= line.soLuong_NhapKho) ? DONE : 0;

/**
 * Generates a note. With `isCut`, its rolls were issued to the cutting tables from the note's own warehouse;
 * otherwise they come from another warehouse.
 */
function demoNote(stock: Stock, number: number, isCut: boolean): Note {
  const { maHang, tenKhachHang } = pick(items, number);
  // Every fifth note belongs to warehouse 2, the others to warehouse 1.
  const id_Kho = number % 5 === 0 ? 2 : 1;
  // Takes at most two materials of the item, starting at a place that depends on the number. Note
  // 6 skips two; an item with few materials may leave one or none.
  const expected = materials
    .filter(material => material.maHang === maHang)
    .slice(number % 4, (number % 4) + 2);
  // Looks for up to two rolls per material with more than 60 in stock, since 60 are issued from
  // each. With `isCut` they lie in the note's own warehouse, otherwise in the one with the next
  // id: a note for warehouse 1 draws on warehouse 2.
  const outside = expected.flatMap(({ id_NPL }) =>
    stock.rolls.all
      .filter(
        roll => roll.id_NPL === id_NPL && roll.id_Kho === id_Kho + Number(!isCut) && roll.soLuong_Ton > 60,
      )
      .slice(0, 2)
      .map(({ id_TheKhoCuon }) => ({
        ...stock.issue(id_TheKhoCuon, 60, isCut),
        soLuong_Xuat: 60,
        ngayLap: day(-number),
      })),
  );
  return {
    id_PhieuNhapKho: number,
    id_Kho,
    maHang,
    tenKhachHang,
    outside,
    ngay_NhapKho: day(-Math.floor(number / 3)),
    lines: expected.map(material => ({ ...material, soLuong_NhapKho: 40, soLuong_DaNhap: 0 })),
    rolls: [],
  };
}

function takeIn(note: Note, roll: Roll, soLuong_Nhap: number) {
  // A roll whose material is not expected is still recorded on the note, but counts towards no
  // line.
  const line = note.lines.find(({ id_NPL }) => id_NPL === roll.id_NPL);
  if (line) line.soLuong_DaNhap += soLuong_Nhap;
  note.rolls.push({ card: roll, soLuong_Nhap });
}

const REFUSED = 'NK_409';

/**
 * Builds what both kinds have in common; path, prefix and type name are the only differences. The
 * returned address already ends in the id, ready for the writing routes of the caller.
 */
function notesOf(all: Note[], path: string, prefix: string, ten_LoaiNhapKho: string) {
  const notes = records(all, 'id_PhieuNhapKho', 'NK_404', 'Không tìm thấy phiếu nhập kho');
  const shown = (note: Note) => ({
    id_PhieuNhapKho: note.id_PhieuNhapKho,
    so_PhieuNhapKho: `${prefix}-${String(note.id_PhieuNhapKho).padStart(4, '0')}`,
    ten_LoaiNhapKho,
    ngay_NhapKho: note.ngay_NhapKho,
    tenKhachHang: note.tenKhachHang,
    maHang: note.maHang,
    tenTrangThai: stateOf(note) === DONE ? 'Đã nhập kho' : 'Chờ nhập kho',
  });
  const address = `/zund/api/smart-inventory/${path}`;
  const reads: Routes = {
    [`GET ${address}`]: ({ query }): ReplyTo<typeof internal.getListImportInternal> => ({
      listKho: warehouses,
      result: notes
        .page(query, 30, note => [
          passes(query.id_Kho, note.id_Kho, '0'),
          passes(query.trangThai, stateOf(note)),
          matchesSearch(query.search, shown(note).so_PhieuNhapKho, note.maHang, note.tenKhachHang),
        ])
        .map(shown),
    }),
    [`GET ${address}/:id`]: ({ params, query }): ReplyTo<typeof internal.getImportInternalDetail> => {
      // Warehouse ids count from 1 in the order of `warehouses`, so id 2 reads the entry at index
      // 1. The material in the query narrows the rolls below, but not the lines.
      const note = notes.find(params.id);
      return {
        result: { ...shown(note), ten_KhoNhap: warehouses[note.id_Kho - 1].ten_Kho },
        listPhieuNhap_ChiTiet: note.lines.map(line => ({
          ...part(line, 'id_NPL', 'maHang', 'tenChungLoaiVatTu', 'tenMau_VatTu'),
          ...part(line, 'soLuong_NhapKho', 'soLuong_DaNhap'),
        })),
        listPhieuNhap_TheKhoCuon: note.rolls
          .filter(({ card }) => passes(query.id_NPL, card.id_NPL, '0'))
          .map(({ card, soLuong_Nhap }) => ({ ...rollTold(card), soLuong_Nhap })),
      };
    },
  };
  return { notes, reads, address: `${address}/:id` };
}

/** Rolls that production returns after they were issued. */
export const returns: Area = accounts => {
  const stock = stockOf(accounts);
  const all = times(48, number => demoNote(stock, number, true));
  const { notes, reads, address } = notesOf(all, 'nhap-lai-sau-xuat', 'PNL', 'Nhập lại sau xuất');

  const giveBack = (note: Note, { id_TheKhoCuon, soLuong_Nhap }: Record<string, unknown>) => {
    // The app may send the quantity as text. Text that is no number becomes NaN, which the negated
    // range check below refuses as well.
    const quantity = Number(soLuong_Nhap);
    // The ids must have the same type here: a number does not match the same digits as text. A
    // roll that has been returned is no longer in the list, so a repeated request is refused.
    const index = note.outside.findIndex(roll => roll.id_TheKhoCuon === id_TheKhoCuon);
    if (index < 0) throw new Refusal(409, REFUSED, 'Cây vải đã được nhập lại');
    if (!(quantity > 0 && quantity <= note.outside[index].soLuong_Xuat)) {
      throw new Refusal(409, REFUSED, 'Số lượng nhập lại không hợp lệ');
    }
    // Any accepted quantity settles the roll: if 20 of 60 come back, the other 40 are no longer
    // expected. Both checks stand before this, so a refused quantity leaves the note unchanged.
    note.outside.splice(index, 1);
    takeIn(note, stock.giveBack(id_TheKhoCuon, quantity, true), quantity);
  };
  // Completes every third note. With two rolls of a material, 20 each add up to the 40 its line
  // expects.
  for (const note of all.filter((_, index) => index % 3 === 2)) {
    // Needs the copy, because `giveBack` removes rolls from `outside` during the loop.
    for (const roll of [...note.outside]) giveBack(note, { ...roll, soLuong_Nhap: 20 });
  }

  return {
    routes: {
      ...reads,
      'GET /zund/api/smart-inventory/the-kho-cuon-da-xuat-san-xuat': ({
        query,
      }): ReplyTo<typeof remnant.getDataCreateImportRemmant> => ({
        result: page(
          notes
            .find(query.id_PhieuNhapKho)
            .outside.filter(
              ({ id_NPL, roll_No, lot_No }) =>
                passes(query.id_NPL, id_NPL, '0') && matchesSearch(query.search, roll_No, lot_No),
            ),
          query,
          30,
        ).map(roll => ({
          ...rollTold(roll, 'ma_NPL', 'tenCo_VatTu', 'tenQuyCach', 'modelNo', 'ingredient', 'iman_Code'),
          ...part(roll, 'po_No', 'item_No', 'color_Code', 'width', 'soLuong_Xuat', 'ngayLap'),
        })),
      }),
      [`POST ${address}`]: withRight('smartInventory', ({ params, body }) => {
        const note = notes.find(params.id);
        // The scanned label must lead to the very roll that was chosen, before anything is
        // changed.
        if (!stock.scan(body.qr_Code).rolls.some(roll => roll.id_TheKhoCuon === body.id_TheKhoCuon)) {
          throw new Refusal(409, REFUSED, 'Mã QR không thuộc cây vải này');
        }
        giveBack(note, body);
        return { code: 200, message: 'Nhập lại cây vải thành công' };
      }),
      [`DELETE ${address}`]: withRight('smartInventory', ({ params, body }) => {
        const note = notes.find(params.id);
        const index = note.rolls.findIndex(({ card }) => card.id_TheKhoCuon === body.id_TheKhoCuon);
        if (index < 0) throw new Refusal(404, 'NK_404', 'Cây vải không còn trên phiếu');
        const { soLuong_Nhap, card } = note.rolls[index];
        // Issues the quantity again before the note is touched, so if the stock refuses, the roll
        // stays on the note.
        const roll = stock.issue(body.id_TheKhoCuon, soLuong_Nhap, true);
        note.rolls.splice(index, 1);
        // The roll is expected again, and up to 60 can be returned, as when the note was
        // generated.
        note.outside.push({ ...roll, soLuong_Xuat: 60, ngayLap: day(0) });
        const line = note.lines.find(held => held.id_NPL === card.id_NPL);
        if (line) line.soLuong_DaNhap -= soLuong_Nhap;
      }),
    },
  };
};

/** Rolls from another warehouse. They are imported whole, and have no location yet. */
export const internalImports: Area = accounts => {
  const stock = stockOf(accounts);
  // The shifted number gives these notes other items and materials than the returns with the same
  // id. The ids are then set to run from 1 without a gap.
  const all = times(40, number => demoNote(stock, number + 3, false)).map((note, index) => ({
    ...note,
    id_PhieuNhapKho: index + 1,
  }));
  const { notes, reads, address } = notesOf(all, 'nhap-chuyen-noi-bo', 'PNB', 'Nhập chuyển nội bộ');

  const arrive = (note: Note) => {
    // Empties `outside` and walks through the removed rolls. The two fields about the issue are
    // split off, so that they do not end up in the stock record.
    for (const { soLuong_Xuat, ngayLap, ...roll } of note.outside.splice(0)) {
      // The arriving roll becomes a record of its own, so it needs an id different from that of
      // the roll it was issued from.
      const id_TheKhoCuon = stock.rolls.newId();
      // Only the warehouse is known; null and 0 stand for the location that is still to be chosen.
      const place = { id_Kho: note.id_Kho, ma_ViTriKho: null, id_ViTriKho: 0 };
      const card: Roll = {
        ...roll,
        ...place,
        id_TheKhoCuon,
        soLuong_Ton: soLuong_Xuat,
        ngay_NhapKho: ngayLap,
      };
      // The same object goes into the stock and onto the note, so the note later shows changes to
      // the roll.
      stock.rolls.all.push(card);
      takeIn(note, card, soLuong_Xuat);
    }
  };
  all.filter((_, index) => index % 3 === 2).forEach(arrive);

  return {
    routes: {
      ...reads,
      'GET /zund/api/smart-inventory/the-kho-cuon-da-xuat-noi-bo': ({
        query,
      }): ReplyTo<typeof internal.getDataCreateImportInternal> => ({
        result: notes.find(query.id_PhieuNhapKho).outside.map(roll => rollTold(roll, 'soLuong_Xuat')),
      }),
      [`POST ${address}`]: withRight('smartInventory', ({ params, body }) => {
        const note = notes.find(params.id);
        // Read before `arrive` empties the list, since the message needs the number. Once a note
        // has arrived the count is 0, so sending the request again is refused.
        const count = note.outside.length;
        if (!count || body.listTheKhoCuon.length !== count) {
          throw new Refusal(409, REFUSED, 'Danh sách cây cuộn đã thay đổi, vui lòng tải lại');
        }
        arrive(note);
        return { code: 200, message: `Đã nhập ${count} cây cuộn` };
      }),
    },
  };
};
