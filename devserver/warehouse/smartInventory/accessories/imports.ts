/*
 * Serves the notes by which issued accessories come back into cartons, either returned after
 * sewing or arriving in another warehouse. A note is a view of an export bill: it shares the
 * bill's `back` lines, so whatever is issued there can be packed here. First empty cartons are
 * added for a note, then lines of the note are packed into them. Both kinds of notes share the
 * look-ups and the packing and differ only in their lists and routes.
 */
import type * as app from '@/features/warehouse/smartInventory/accessories/imports/requests';
import type { ImportLine } from '@/features/warehouse/smartInventory/accessories/imports/types';

import { type Area, type ReplyTo, type Sent, type UserHandler, withRight } from '../../../area';
import { Refusal } from '../../../http';
import { matchesSearch, passes, records } from '../../../records';
import { accessoryExportsOf, type ExportBill } from './exports';
import { accessoryStockOf, accessoryWarehouses, namesOf, type PlannedLine } from './stock';

/** Imports of issued accessories: returned by the sewing lines, or moved from another warehouse. */

interface Note {
  id: number;
  so: string;
  of: ExportBill;
  /**
   * The bill's own `back` array, not a copy. The check that stops issued items from being removed
   * reads `packed` from these same objects.
   */
  lines: PlannedLine[];
}

/**
 * The number keeps its digits and changes only the leading letters: `LCPL-0012` becomes
 * `NLPL-0012`.
 */
const noteOf = (of: ExportBill, id: number, stem: string): Note => ({
  id,
  of,
  so: of.so.replace(/^\w+/, stem),
  lines: of.back,
});

const DONE = '5';
/**
 * A note is done once no line has less packed than planned. Lines of 50 of 50 and 10 of 20 give
 * '0'. A note with nothing issued would count as done, but `list` leaves those out.
 */
const stateOf = ({ lines }: Note) => (lines.every(({ planned, packed }) => packed >= planned) ? DONE : '0');

const AT = '/zund/api/kho-phu-lieu';

export const accessoryImports: Area = accounts => {
  const stock = accessoryStockOf(accounts);
  const { orders, internals } = accessoryExportsOf(accounts);
  const returns = orders.all.map(order => noteOf(order, order.id, 'NLPL'));
  // Bill IDs of the two kinds overlap, so transfers are shifted: bill 7 becomes note 1007. There
  // are 120 orders, well below the shift.
  const arrivals = internals.all.map(bill => noteOf(bill, 1000 + bill.id, 'NNB'));
  // One list for both kinds, as the app also saves each of them through the other's endpoints.
  const notes = records([...returns, ...arrivals], 'id', 'NK_404', 'Không tìm thấy phiếu nhập kho');

  const cartonsOf = (id: number) => stock.cartons.all.filter(({ id_PhieuNhapKho }) => id_PhieuNhapKho === id);

  // For every sixth bill, everything is packed in cartons again.
  for (const { id, of, lines } of notes.all.filter(note => note.of.id % 6 === 0)) {
    // Each sixth bill is also a third one, and those were issued when the bills were generated.
    // Lines for which no item was found have nothing planned and get no carton.
    const full = lines.filter(({ planned }) => planned > 0);
    stock.addCartons(full.length, { id_Kho: of.id_KhoNhap, id_PhieuNhapKho: id });
    // Pairs cartons and lines by position, which relies on the note having no other cartons yet.
    cartonsOf(id).forEach((carton, index) => {
      carton.qrCode = `carton-${carton.id_Carton}`;
      stock.pack(carton.id_Carton, [{ line: full[index], soLuong: full[index].planned }]);
    });
  }

  const shown = ({ id, so, of }: Note) => ({
    id_PhieuNhapKho: id,
    so_PhieuNhapKho: so,
    maHang: of.maHang,
    ngay_NhapKho: of.ngay,
    tenKhachHang: of.tenKhachHang,
  });
  // Lines without an issued quantity are hidden, as there is nothing to bring back. `soLuong_Nhap`
  // starts at 0 for the user to fill in.
  const linesOf = ({ lines }: Note) =>
    lines
      .filter(({ planned }) => planned > 0)
      .map(({ id_NPL, planned, packed }) => ({
        ...namesOf(id_NPL),
        id_NPL,
        soLuong_NhapKho: planned,
        soLuong_DaNhap: packed,
        soLuong_Nhap: 0,
      }));

  // Makes the handler for one kind of note. The records are wrapped only to use `page`, hence the
  // empty error texts. A bill with no entries in `taken` gives 0 as its first condition and is
  // left out.
  const list =
    (kind: Note[]) =>
    ({ query }: Parameters<UserHandler>[0]): ReplyTo<typeof app.getListImportInventoryBill> => ({
      listKho: accessoryWarehouses,
      result: records(kind, 'id', '', '')
        .page(query, 20, note => [
          note.of.taken.length,
          passes(query.id_Kho, note.of.id_KhoNhap, '0'),
          passes(query.status, stateOf(note)),
          matchesSearch(query.search, note.so, note.of.maHang, note.of.tenKhachHang),
        ])
        .map(shown),
    });
  const detail: UserHandler = ({ params }): Sent<app.ImportDetail> => {
    // Searches both kinds, so one handler can serve the two detail routes.
    const note = notes.find(params.id);
    return {
      result: shown(note),
      listPhieuNhap_ChiTiet: linesOf(note),
      listCarton: cartonsOf(note.id).map(stock.told),
    };
  };
  // The carton comes from the path, but its note from the query.
  const carton: UserHandler = ({ params, query }): Sent<app.ImportCarton> => {
    const held = stock.cartons.find(params.id);
    return {
      result: stock.told(held),
      listItemDetail: stock.contentsOf(held),
      listPhieuNhap_ChiTiet: linesOf(notes.find(query.id_PhieuNhapKho)),
    };
  };

  // Puts lines of a note into one carton. Callers find the carton differently: one uses the first
  // line sent, the other the path.
  const pack = (id: unknown, id_Carton: unknown, lines: ImportLine[]) => {
    const note = notes.find(id);
    // Drops lines left at 0, empty or not numeric: of 0, 5 and '' only the 5 is packed and counted
    // in the message.
    const sent = lines.filter(({ soLuong_Nhap }) => Number(soLuong_Nhap) > 0);
    if (!sent.length) throw new Refusal(400, 'SL_400', 'Vui lòng nhập số lượng');
    stock.pack(
      id_Carton,
      sent.map(({ id_NPL, soLuong_Nhap }) => {
        // The lines are resolved before `stock.pack` is called, so an accessory that isn't on the
        // note is refused before anything is packed. The note's own line object is passed on, not
        // a copy.
        const line = note.lines.find(held => held.id_NPL === id_NPL);
        if (!line) throw new Refusal(404, 'NK_404', 'Phụ liệu không có trên phiếu');
        return { line, soLuong: soLuong_Nhap };
      }),
    );
    return { code: 200, message: `Đã nhập ${sent.length} phụ liệu vào thùng` };
  };

  return {
    routes: {
      [`GET ${AT}/nhap-lai-sau-sx`]: list(returns),
      [`GET ${AT}/nhap-lai-sau-sx/:id`]: detail,
      [`GET ${AT}/carton-nhap-lai-sau-sx/:id`]: carton,
      [`GET ${AT}/nhap-chuyen-noi-bo`]: list(arrivals),
      [`GET ${AT}/nhap-chuyen-noi-bo/:id`]: detail,
      [`GET ${AT}/carton-nhap-noi-bo/:id`]: carton,
      [`POST ${AT}/nhap-chuyen-noi-bo/:id`]: withRight('updateKhoPL', ({ params, body: { listCarton } }) => {
        const { id: id_PhieuNhapKho, of } = notes.find(params.id);
        // Only the length of the list sent is used. The new cartons belong to the receiving
        // warehouse and carry the note's ID, by which `cartonsOf` finds them.
        stock.addCartons(listCarton.length, { id_Kho: of.id_KhoNhap, id_PhieuNhapKho });
        return { code: 200, message: `Đã tạo ${listCarton.length} thùng` };
      }),
      [`POST ${AT}/nhap-lai-sau-sx/:id`]: withRight('updateKhoPL', ({ params, body: { listItemDetail } }) =>
        pack(params.id, listItemDetail[0]?.id_Carton, listItemDetail),
      ),
      [`POST ${AT}/carton-nhap-noi-bo/:id`]: withRight('updateKhoPL', ({ params, body }) =>
        pack(body.id_PhieuNhapKho, params.id, body.listItemDetail),
      ),
    },
  };
};
