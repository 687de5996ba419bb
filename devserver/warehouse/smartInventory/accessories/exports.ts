/*
 * Keeps the bills by which accessories leave the warehouse and serves the requests to list, issue
 * and trace them. `accessoryExportsOf` generates three kinds of bills and holds the only code that
 * changes what was taken; the routes in `accessoryExports` just shape its data. Issuing lowers the
 * stock and adds an entry to `taken`, and removing an entry reverses both. What may come back on
 * an import is derived from those entries, so the two sides stay in step without being updated
 * separately.
 */
import type * as app from '@/features/warehouse/smartInventory/accessories/exports/requests';
import type { SentItem } from '@/features/warehouse/smartInventory/accessories/exports/types';

import { type Area, type ReplyTo, shared, withRight } from '../../../area';
import { items, type Person, storekeeper } from '../../../company';
import { day, pick, times } from '../../../demo';
import { Refusal } from '../../../http';
import { matchesSearch, part, passes, records } from '../../../records';
import {
  type AccessoryKind,
  accessoryKinds,
  accessoryStockOf,
  accessoryWarehouses,
  exact,
  leftOf,
  namesOf,
  type PlannedLine,
} from './stock';

/** Orders of the sewing lines, and bills that move accessories to another item or warehouse. */

interface Line extends AccessoryKind {
  /**
   * Requested quantity; what was really issued is summed from the bill's `taken` entries.
   */
  asked: number;
}

/**
 * One issue of one item. The same accessory can have several entries on a bill, from different
 * cartons or days.
 */
interface Taken {
  /**
   * Unique across the three kinds of bills, since they share one counter; `remove` relies on that.
   */
  id_XuatKhoPL: number;
  id_ItemDetail: number;
  id_NPL: number;
  soLuong_Xuat: number;
  hoTen: string;
  ngay_Lap: string;
}

export interface ExportBill {
  /**
   * Unique only within its kind: an order and an internal transfer can have the same number. Code
   * that mixes kinds must tell them apart, as the imports do by adding 1000.
   */
  id: number;
  so: string;
  loai: string;
  id_Kho: number;
  /** Warehouse that receives the accessories or gets them back. */
  id_KhoNhap: number;
  maHang: string;
  tenKhachHang: string;
  ngay: string;
  nguoiLap: Person;
  lines: Line[];
  taken: Taken[];
  /** Quantities that were returned, or that arrived in the other warehouse. */
  back: PlannedLine[];
}

const total = (taken: Taken[]) => exact(taken.reduce((sum, { soLuong_Xuat }) => sum + soLuong_Xuat, 0));

/**
 * Without `id_NPL` this is the total of the bill, otherwise that of one accessory. With entries of
 * 50 and 20 for one accessory and 30 for another, it returns 100, or 70 for the first.
 */
export const issuedFor = ({ taken }: ExportBill, id_NPL?: number) =>
  total(taken.filter(item => id_NPL === undefined || item.id_NPL === id_NPL));

const nameOf = (id_Kho: number) => accessoryWarehouses.find(kho => kho.id_Kho === id_Kho)?.ten_Kho ?? '';

const demoBill = (number: number, stem: string, loai: string, isInternal: boolean): ExportBill => {
  const { maHang, tenKhachHang } = pick(items, number);
  // Every fifth bill leaves from the second warehouse. An internal bill then arrives in the first
  // one, and the other way round; for the remaining kinds both warehouses are the same.
  const index = number % 5 === 0 ? 1 : 0;
  const bill: ExportBill = {
    id: number,
    so: `${stem}-${String(number).padStart(4, '0')}`,
    loai,
    id_Kho: accessoryWarehouses[index].id_Kho,
    id_KhoNhap: accessoryWarehouses[isInternal ? 1 - index : index].id_Kho,
    maHang,
    tenKhachHang,
    ngay: day(-Math.floor(number / 4)),
    nguoiLap: storekeeper(index),
    lines: accessoryKinds
      .filter(kind => kind.maHang === maHang)
      .slice(0, 4)
      .map(kind => ({ ...kind, asked: kind.lot / 4 })),
    taken: [],
    back: [],
  };
  // Filled in only now because it is built from the finished bill's lines.
  bill.back = bill.lines.map(({ id_NPL }) => ({
    id_NPL,
    // A getter, so the quantity follows each issue and removal at once. Copying the line with a
    // spread would freeze the value, so pass these objects on as they are.
    get planned() {
      return issuedFor(bill, id_NPL);
    },
    packed: 0,
  }));
  return bill;
};

export const accessoryExportsOf = shared(accounts => {
  const stock = accessoryStockOf(accounts);
  // Shared by the three kinds, see `id_XuatKhoPL`.
  let last = 0;

  // Books one issue on both sides. The stock comes first: if it throws, the bill gets no entry.
  const take = (bill: ExportBill, id_ItemDetail: number, id_NPL: number, amount: number, hoTen: string) => {
    stock.issue(id_ItemDetail, amount);
    const ngay_Lap = new Date().toISOString();
    bill.taken.push({ id_XuatKhoPL: ++last, id_ItemDetail, id_NPL, soLuong_Xuat: amount, hoTen, ngay_Lap });
  };

  // Generates the bills of one kind and issues some of them from the generated stock, so that
  // lists and history have content from the start.
  const bills = (count: number, stem: string, loai: string, isInternal = false) => {
    const held = records(
      times(count, number => demoBill(number, stem, loai, isInternal)),
      'id',
      'XK_404',
      'Không tìm thấy phiếu xuất kho',
    );
    // Every third bill is completely issued.
    for (const bill of held.all.filter(({ id }) => id % 3 === 0)) {
      for (const { id_NPL, asked } of bill.lines) {
        // One item must cover the whole quantity, as a line isn't split over cartons: for 50,
        // items with 40 and 30 left don't do. If there is none, the line stays without an entry.
        const item = stock.cartons.all
          .filter(({ id_Kho }) => id_Kho === bill.id_Kho)
          .flatMap(carton => carton.items)
          .findLast(one => one.id_NPL === id_NPL && leftOf(one) >= asked);
        if (item) take(bill, item.id_ItemDetail, id_NPL, asked, bill.nguoiLap.hoTen);
        // `take` stamps the current time; these issues should date from the day of the bill.
        bill.taken.forEach(one => (one.ngay_Lap = bill.ngay));
      }
    }
    return held;
  };

  // The order of these three calls matters: each issues from what the previous ones left in the
  // cartons.
  const orders = bills(120, 'LCPL', 'Xuất lên chuyền may');
  const converts = bills(30, 'XCM', 'Xuất chuyển mã hàng');
  const internals = bills(45, 'XNB', 'Xuất chuyển nội bộ', true);
  // Refers to the same bill objects, but the array is put together once. A bill added to one of
  // the lists later wouldn't appear here.
  const all = [orders, converts, internals].flatMap(held => held.all);

  return {
    orders,
    converts,
    internals,
    all,
    /** Issues all of these items; if one is refused, none. */
    issue(bill: ExportBill, sent: SentItem[], { hoTen }: Person) {
      // This pass only checks, so a refusal leaves the stock and the bill as they were.
      for (const { id_ItemDetail, soLuong_Xuat } of sent) {
        const item = stock.item(id_ItemDetail);
        const amount = Number(soLuong_Xuat);
        // Written as a negation so that text that isn't a number is refused too: it becomes `NaN`,
        // for which both comparisons are false. An empty quantity becomes 0 and is refused as
        // well.
        if (!(amount > 0 && amount <= exact(leftOf(item)))) {
          const what = `${item.tenChungLoaiVatTu} ${item.maHang}`;
          throw new Refusal(409, 'XK_409', `${what} chỉ còn ${exact(leftOf(item))} trong thùng`);
        }
      }
      for (const { id_ItemDetail, id_NPL, soLuong_Xuat } of sent) {
        take(bill, id_ItemDetail, id_NPL, Number(soLuong_Xuat), hoTen);
      }
      return { code: 200, message: `Đã xuất ${sent.length} phụ liệu` };
    },
    // Takes back one issue, whichever kind of bill it is on. The ID is compared strictly, so it
    // must arrive as a number and not as text.
    remove(id_XuatKhoPL: unknown) {
      const bill = all.find(({ taken }) => taken.some(item => item.id_XuatKhoPL === id_XuatKhoPL));
      if (!bill) throw new Refusal(404, 'XK_404', 'Phụ liệu không còn trên phiếu');
      const index = bill.taken.findIndex(item => item.id_XuatKhoPL === id_XuatKhoPL);
      // Read before the entry is cut out, as `index` then points to another entry or to none.
      const { id_ItemDetail, id_NPL, soLuong_Xuat } = bill.taken[index];
      const back = bill.back.find(line => line.id_NPL === id_NPL);
      // The quantity planned for return must not fall below what is already packed. With 50
      // planned and 30 packed, an entry of 20 may go, as 30 remain; one of 25 would leave 25 and
      // is refused.
      if (back && exact(back.planned - soLuong_Xuat) < back.packed) {
        throw new Refusal(409, 'XK_409', 'Phụ liệu đã được nhập lại kho, không xóa được');
      }
      // This also lowers `planned` of the matching return line, through its getter.
      bill.taken.splice(index, 1);
      stock.giveBack(id_ItemDetail, soLuong_Xuat);
      return { code: 200, message: 'Đã xóa item' };
    },
  };
});

const AT = '/zund/api/kho-phu-lieu';

export const accessoryExports: Area = accounts => {
  const stock = accessoryStockOf(accounts);
  const { orders, converts, internals, all, issue, remove } = accessoryExportsOf(accounts);

  // Quantities are summed over the different accessories: with 50 and 30 requested and only the
  // first issued, the order shows 80 and 50.
  const shownOrder = (order: ExportBill) => ({
    id_LenhCap: order.id,
    so_LenhCap: order.so,
    maHang: order.maHang,
    tenKhachHang: order.tenKhachHang,
    ngay_Cap: order.ngay,
    soLuong_YeuCau: order.lines.reduce((sum, { asked }) => sum + asked, 0),
    soLuong_DaCap: issuedFor(order),
  });
  const listedBill = (bill: ExportBill) => ({
    id_PhieuXuatKho: bill.id,
    so_PhieuXuatKho: bill.so,
    maHang: bill.maHang,
    tenKhachHang: bill.tenKhachHang,
    ngay_XuatKho: bill.ngay,
  });
  // Header of a single bill. It extends the list entry, so a field added there appears here too.
  const shownBill = (bill: ExportBill) => ({
    ...listedBill(bill),
    ten_LoaiXuatKho: bill.loai,
    ten_KhoXuat: nameOf(bill.id_Kho),
    ten_KhoNhap: nameOf(bill.id_KhoNhap),
    ghiChu: bill.id % 6 === 1 ? 'Giao trước 10 giờ' : '',
    tenDayDu_Lap: bill.nguoiLap.hoTen,
  });
  // Filter and paging shared by the three lists. The warehouse is the one the goods leave from,
  // whereas the lists of imports filter by the receiving one.
  const pageOf = (held: typeof orders, query: Record<string, string>, size: number) =>
    held.page(query, size, bill => [
      passes(query.id_Kho, bill.id_Kho, '0'),
      matchesSearch(query.search, bill.so, bill.maHang, bill.tenKhachHang),
    ]);
  // Joins each entry with the data of its item, read from the stock on each request. Items must
  // therefore stay findable for as long as an entry names them.
  const takenOf = ({ taken }: ExportBill, { id_NPL }: Record<string, string>) =>
    taken
      .filter(item => passes(id_NPL, item.id_NPL, '0'))
      .map(item => ({
        ...part(item, 'id_XuatKhoPL', 'soLuong_Xuat'),
        ...part(stock.item(item.id_ItemDetail), 'maHang', 'tenChungLoaiVatTu', 'tenMau', 'tenCo'),
      }));
  /** Returns the same accessory of the next item. */
  const becomes = ({ id_NPL }: Line) =>
    accessoryKinds[(accessoryKinds.findIndex(kind => kind.id_NPL === id_NPL) + 8) % accessoryKinds.length];

  return {
    routes: {
      [`GET ${AT}/lenh-cap-npl`]: ({ query }): ReplyTo<typeof app.getListRequestProvidingAttachment> => ({
        listKho: accessoryWarehouses,
        result: pageOf(orders, query, 50).map(shownOrder),
      }),
      [`GET ${AT}/lenh-cap-npl/:id`]: ({
        params,
        query,
      }): ReplyTo<typeof app.getRequestProvidingAttachmentDetail> => {
        // `id_NPL` in the query narrows only the list of issued items; the lines of the order are
        // returned in full.
        const order = orders.find(params.id);
        return {
          result: shownOrder(order),
          listLenhCap_ChiTiet: order.lines.map(({ asked, id_NPL }) => ({
            ...namesOf(id_NPL),
            id_NPL,
            soLuong_VatTu: asked,
            soLuong_Xuat: issuedFor(order, id_NPL),
            ghiChu: '',
          })),
          listXuatKho_ItemDetai: takenOf(order, query),
        };
      },
      [`POST ${AT}/lenh-cap-npl/:id`]: withRight('updateKhoPL', ({ params, body }, user) =>
        issue(orders.find(params.id), body.listXuatKho, user),
      ),

      [`GET ${AT}/xuat-chuyen-ma`]: ({ query }): ReplyTo<typeof app.getListExportConvertBill> => ({
        listKho: accessoryWarehouses,
        result: pageOf(converts, query, 20).map(listedBill),
      }),
      [`GET ${AT}/xuat-chuyen-ma/:id`]: ({
        params,
        query,
      }): ReplyTo<typeof app.getExportConvertBillDetail> => {
        const bill = converts.find(params.id);
        // The accessory received is the one eight places further on in `accessoryKinds`, starting
        // over at the end: with 40 kinds, index 35 leads to 3.
        return {
          result: shownBill(bill),
          phieuXuat_ChiTiet: bill.lines.map(line => ({
            ...part(line, 'id_NPL', 'maHang', 'tenChungLoaiVatTu', 'tenMau_VatTu', 'tenCo_VatTu'),
            id_NPL_Nhap: becomes(line).id_NPL,
            maHang_Nhap: becomes(line).maHang,
            soLuong_Xuat: line.asked,
          })),
          listXuatKho_ItemDetai: takenOf(bill, query),
        };
      },
      [`POST ${AT}/xuat-chuyen-ma/:id`]: withRight('updateKhoPL', ({ params, body }, user) =>
        issue(converts.find(params.id), body.listXuatChuyen, user),
      ),

      [`GET ${AT}/xuat-noi-bo`]: ({ query }): ReplyTo<typeof app.getListExportInternalTransferBill> => ({
        listKho: accessoryWarehouses,
        result: pageOf(internals, query, 20).map(listedBill),
      }),
      [`GET ${AT}/xuat-noi-bo/:id`]: ({
        params,
        query,
      }): ReplyTo<typeof app.getExportInternalTransferBillDetail> => {
        const bill = internals.find(params.id);
        // A transfer changes the warehouse and not the accessory, so `id_NPL_Nhap` equals
        // `id_NPL`. The line IDs can't clash, as a bill has at most four lines: the second line of
        // bill 12 gets 121.
        return {
          result: shownBill(bill),
          phieuXuat_ChiTiet: bill.lines.map((line, index) => ({
            ...part(
              line,
              'id_NPL',
              'maHang',
              'tenChungLoaiVatTu',
              'tenQuyCach',
              'tenMau_VatTu',
              'tenCo_VatTu',
            ),
            id_NPL_Nhap: line.id_NPL,
            id_LenhXuatNPL: bill.id * 10 + index,
            soLuong_LenhXuat: line.asked,
            soLuong_DaXuat: issuedFor(bill, line.id_NPL),
          })),
          listXuatKho_ItemDetai: takenOf(bill, query),
        };
      },
      [`POST ${AT}/xuat-noi-bo/:id`]: withRight('updateKhoPL', ({ params, body }, user) =>
        issue(internals.find(params.id), body.listXuatKho, user),
      ),

      [`DELETE ${AT}/xoa-item-xuat-kho`]: withRight('updateKhoPL', ({ body }) => remove(body.id_XuatKhoPL)),
      // Suggests items to issue, from the cartons that came in first. `filter` has already made a
      // new array, so sorting doesn't reorder the stock itself. Without `id_NPL` in the query
      // nothing matches and the list is empty.
      [`GET ${AT}/suggest`]: ({ query }): ReplyTo<typeof app.getListAttachmentSuggest> => ({
        result: stock.cartons.all
          .filter(({ id_Kho }) => passes(query.id_Kho, id_Kho, '0'))
          .sort((a, b) => a.ngay_NhapKho.localeCompare(b.ngay_NhapKho))
          .flatMap(carton =>
            stock
              .contentsOf(carton)
              .filter(({ id_NPL }) => String(id_NPL) === query.id_NPL)
              .map(item => ({
                ...part(
                  item,
                  'id_ItemDetail',
                  'maHang',
                  'tenChungLoaiVatTu',
                  'tenQuyCach',
                  'tenMau',
                  'tenCo',
                ),
                maSo_Carton: carton.qrCode ?? '',
                soLuong: exact(leftOf(item)),
                ngay_NhapKho: carton.ngay_NhapKho,
                thoiGian_LuuKho: Math.floor((Date.now() - Date.parse(carton.ngay_NhapKho)) / 86_400_000),
                ma_ViTriKho: stock.told(carton).ma_ViTriKho ?? '',
              })),
          ),
      }),
      // Traces issues over the three kinds of bills, optionally for one item. Sorting comes before
      // the cut, so the 100 entries kept are the latest ones.
      [`GET ${AT}/lich-su-xuat`]: ({ query }): ReplyTo<typeof app.getListTruyVetPL> => ({
        result: all
          .flatMap(bill =>
            bill.taken
              .filter(({ id_ItemDetail }) => passes(query.id_ItemDetail, id_ItemDetail))
              .map(taken => {
                // Entries hold just the ID of the item; its names and colours come from the stock.
                const item = stock.item(taken.id_ItemDetail);
                return {
                  ...part(taken, 'soLuong_Xuat', 'hoTen', 'ngay_Lap'),
                  ...part(item, 'maHang', 'tenChungLoaiVatTu'),
                  so_LenhCap: bill.so,
                  ten_LoaiXuatKho: bill.loai,
                  tenMau_VatTu: item.tenMau,
                  tenCo_VatTu: item.tenCo,
                };
              }),
          )
          .sort((a, b) => b.ngay_Lap.localeCompare(a.ngay_Lap))
          .slice(0, 100),
      }),
    },
  };
};
