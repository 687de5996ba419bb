/*
 * Runs a small cotton warehouse in memory: rolls are entered on receipts, placed in bins and
 * issued on bills. One list holds the rolls, and each roll carries the IDs of its receipt, bin and
 * bill; the views of receipts, bins and bills are filtered from that list. A roll is in stock once
 * it has a bin and as long as it has no bill. The demo data is built with the same enter and place
 * functions that the routes use, and has to be entered and placed before closed bills can take
 * rolls.
 */
import type * as app from '@/features/warehouse/smartInventory/cotton/requests';
import type {
  CottonExportDetail,
  CottonReceiptDetail,
  RollInStock,
  ScannedRoll,
  StockRoll,
} from '@/features/warehouse/smartInventory/cotton/types';

import type { Area, ReplyTo } from '../../area';
import { branches, clerk, customers, type Person, storekeeper } from '../../company';
import { day, pick, times, written } from '../../demo';
import { Refusal } from '../../http';
import { part, records } from '../../records';

const kinds = [
  { id_LoaiVatTu: 1, tenLoaiVatTu: 'Bông tấm 80 g', donViTinh: 'Yard', heSo_TrongLuong: '0.08' },
  { id_LoaiVatTu: 2, tenLoaiVatTu: 'Bông tấm 120 g', donViTinh: 'Yard', heSo_TrongLuong: '0.12' },
  { id_LoaiVatTu: 3, tenLoaiVatTu: 'Bông lông vũ nhân tạo', donViTinh: 'Kg', heSo_TrongLuong: '1' },
];
const colours = ['Trắng', 'Trắng ngà', 'Xám'];

/**
 * IDs are compared as text, since a form may send a number or a string. A missing or unknown kind
 * is refused as bad input.
 */
const kindOf = (id: unknown) => {
  const kind = kinds.find(({ id_LoaiVatTu }) => String(id_LoaiVatTu) === String(id));
  if (!kind) throw new Refusal(400, 'VT_400', 'Vui lòng chọn vật tư');
  return kind;
};

/**
 * Bins in each row. They are numbered through the rows: A has 1 to 12, B starts at 13 and D ends
 * at 48.
 */
const BINS = 12;
/** Capacity of a bin, in rolls. */
const ROOM = 8;

const allBins = ['A', 'B', 'C', 'D'].flatMap((row, index) =>
  times(BINS, number => ({
    id_ViTriKho: index * BINS + number,
    ma_ViTriKho: `${row}${number}`,
    ten_ViTriKho: `Dãy ${row} - Ngăn ${number}`,
    day: `Dãy ${row}`,
    ngan: `${row}${number}`,
  })),
);

/**
 * Receipts are kept without their rolls, which the detail route adds by filtering the common list.
 * A second copy here would have to be updated with each change.
 */
type Receipt = Omit<CottonReceiptDetail, 'rolls'>;
/**
 * One record has the fields of the app's different views of a roll, so that scanning, listing and
 * editing share the same object. The added ID links it to its receipt.
 */
type Roll = ScannedRoll & RollInStock & StockRoll & { id_NhapKho_ThanhPham: number };

const inAll = ['id', 'tenLoaiVatTu', 'tenMau_VatTu', 'donViTinh', 'soLuong', 'kichThuoc', 'qrcode'] as const;
/**
 * Defaults for fields that some lists leave out. told spreads them first, so a requested field
 * replaces its undefined; spread last, they would erase it.
 */
const inSome = {
  tenBoPhan: undefined,
  soPhieuNhapTP: undefined,
  tenViTriKho: undefined,
  thoiGianTao: undefined,
  thoiGianSua: undefined,
};
/** Returns a roll with the fields that all lists have, and these additional ones. */
const told = <Field extends keyof Roll>(roll: Roll, ...fields: Field[]) => ({
  ...inSome,
  ...part(roll, ...inAll),
  ...part(roll, ...fields),
});
type Bill = Omit<CottonExportDetail, 'rolls'>;

/** Today's receipts wait for their rolls, the older ones are closed. */
function receipt(number: number): Receipt {
  // Three receipts fall on each day: 1 to 3 are from today, 4 to 6 from yesterday.
  const age = Math.floor((number - 1) / 3);
  const isOpen = age === 0;
  const made = day(-age, 7 + (number % 3));
  // Neighbouring positions give a receipt two different kinds. Quantities run from 600 to 1050;
  // receipt 1 gets 600 + 150 = 750 of each.
  const items = [pick(kinds, number - 1), pick(kinds, number)].map(({ id_LoaiVatTu, tenLoaiVatTu }) => ({
    id_LoaiVatTu,
    tenLoaiVatTu,
    soLuong: String(600 + 150 * (number % 4)),
  }));
  // trangThai is 3 for an open receipt and 4 for a closed one, and the route that adds rolls
  // refuses 4 and above. Of the open ones, receipt 1 already names the clerk who confirmed it.
  return {
    detail: {
      id_NhapKho_ThanhPham: number,
      soPhieuNhapTP: `PNB-${String(number).padStart(4, '0')}`,
      trangThai: isOpen ? 3 : 4,
      tenLoaiNhapKho: number % 2 ? 'Nhập sản xuất' : 'Nhập mua ngoài',
      ten_LoaiVatTu: items[0].tenLoaiVatTu,
      ngayLap: made,
      nguoiLap: clerk(0).hoTen,
      ngayNhap: isOpen ? '' : made,
      ngayXacNhan: isOpen && number > 1 ? '' : made,
      nguoiXacNhan: isOpen && number > 1 ? '' : clerk(1).hoTen,
      ngayThuKhoXacNhan: isOpen ? '' : made,
      thuKho_XacNhan: isOpen ? '' : storekeeper(0).hoTen,
      soPhieuXuat: '',
    },
    items,
  };
}

function bill(number: number): Bill {
  const age = Math.floor((number - 1) / 3);
  const asked = [pick(kinds, number - 1), pick(kinds, number)];
  // Confirmation comes a day before the issue. Bill 5 has age 1, so it was issued yesterday and
  // confirmed the day before. Bills 1 to 3 have age 0 and are still open.
  const confirmed = day(-age - 1);
  return {
    detail: {
      id_XuatKho_ThanhPham: number,
      soPhieuXuatTP: `PXB-${String(number).padStart(4, '0')}`,
      tenLoaiVatTu: asked.map(({ tenLoaiVatTu }) => tenLoaiVatTu).join(', '),
      nhom: 'Bông',
      tenKhachHang: pick(customers, number),
      tenChiNhanh: pick(branches, number).tenCN,
      ghiChu: number % 3 === 1 ? 'Giao trước 15 giờ' : '',
      ngayXacNhan: confirmed,
      nguoiXacNhan: clerk(1).hoTen,
      ngay_ThuKho_XacNhan: age ? confirmed : '',
      thuKho_XacNhan: age ? storekeeper(0).hoTen : '',
      ngayXuat: age ? day(-age) : '',
      trangThai: age ? 4 : 3,
    },
    items: asked.map(({ id_LoaiVatTu, tenLoaiVatTu, donViTinh }, index) => ({
      id_LoaiVatTu,
      tenLoaiVatTu,
      donViTinh,
      tenChungLoaiVatTu: 'Bông',
      soDonHang: `DH-${3100 + number}`,
      soLuong: String(100 + 50 * index),
    })),
  };
}

/**
 * What the user enters for a roll. Quantities stay text as typed, possibly with a decimal comma,
 * and are converted when a bin is added up.
 */
interface Entered {
  id_LoaiVatTu: unknown;
  tenMau_VatTu: string;
  soLuong: string;
  kichThuoc: string;
  qrcode: string;
}

const texts = (rolls: Roll[], field: 'tenLoaiVatTu' | 'tenMau_VatTu') =>
  [...new Set(rolls.map(roll => roll[field]))].join(', ');

/** The cotton warehouse. Receipts, bins and bills share the same rolls. */
export const cotton: Area = () => {
  // The ID is nested in detail, so the records get a function instead of a field name. The bills
  // below do the same.
  const receipts = records(
    times(24, receipt),
    held => held.detail.id_NhapKho_ThanhPham,
    'PNB_404',
    'Không tìm thấy phiếu nhập',
  );
  const bills = records(
    times(12, bill),
    held => held.detail.id_XuatKho_ThanhPham,
    'PXB_404',
    'Không tìm thấy phiếu xuất',
  );
  const bins = records(allBins, 'id_ViTriKho', 'VT_404', 'Không tìm thấy vị trí');
  // Two fields give the state of a roll: id_ViTri is undefined until it is placed, and
  // id_XuatKho_ThanhPham is null until it is issued.
  const rolls = records<Roll>([], 'id', 'CB_404', 'Không tìm thấy cây bông');

  // Searches issued rolls too, so a code stays taken after its roll has left the warehouse.
  const withCode = (code: string) => rolls.all.find(({ qrcode }) => qrcode !== '' && qrcode === code);

  // Pass the roll that is being edited as the second argument, or its own code would count as
  // taken. It has to be the object from the list, as a copy would not be equal to it. Nothing is
  // returned if the code is free.
  function checkCode(code: string, of?: Roll) {
    const user = withCode(code);
    if (user && user !== of) throw new Refusal(409, 'QR_409', `Mã QR đã dán cho ${user.tenMau_VatTu}`);
  }

  // Checks what was entered, both for new and for changed rolls. It throws before a caller has
  // stored anything, so a refused request leaves the list alone. The whole kind is copied into the
  // roll, which keeps its name, unit and weight factor in step when the kind changes.
  function entered({ id_LoaiVatTu, tenMau_VatTu, soLuong, kichThuoc, qrcode }: Entered, of?: Roll) {
    if (!tenMau_VatTu.trim()) throw new Refusal(400, 'CB_400', 'Vui lòng nhập tên cây bông');
    if (!soLuong.trim()) throw new Refusal(400, 'CB_400', 'Vui lòng nhập số lượng');
    checkCode(qrcode, of);
    return { ...kindOf(id_LoaiVatTu), tenMau_VatTu, soLuong, kichThuoc, qrcode };
  }

  // Adds a roll to a receipt, still without a bin or bill. The app knows it by id_NhapKho as well,
  // which is 5000 above its ID: roll 7 gets 5007. The demo data passes its own time, while
  // requests use the current one.
  function enter(on: Receipt, roll: Entered, maNS: string, at = new Date().toISOString()): Roll {
    const id = rolls.newId();
    const added = {
      ...entered(roll),
      id,
      id_NhapKho: 5000 + id,
      id_NhapKho_ThanhPham: on.detail.id_NhapKho_ThanhPham,
      soPhieuNhapTP: on.detail.soPhieuNhapTP,
      tenBoPhan: 'Kho bông',
      qr_Code: '',
      tenTrangThai: 'Chờ nhập kho',
      ngayNhap: '',
      thoiGianTao: at,
      maNS_ID_Tao: maNS,
      thoiGianSua: '',
      maNS_ID_Sua: '',
      id_ViTri: undefined,
      tenViTriKho: '',
      id_XuatKho_ThanhPham: null,
    };
    rolls.all.push(added);
    return added;
  }

  // Puts a roll in a bin, or moves it to another. The bin is looked up first, so an unknown one
  // leaves the roll unchanged. An arrival date that is already set survives later moves.
  function place(roll: Roll, id_ViTriKho: unknown, at = new Date().toISOString()) {
    const bin = bins.find(id_ViTriKho);
    Object.assign(roll, {
      id_ViTri: bin.id_ViTriKho,
      tenViTriKho: bin.ma_ViTriKho,
      tenTrangThai: 'Đã nhập kho',
      ngayNhap: roll.ngayNhap || at,
    });
  }

  // Rolls that have already arrived. Two of today's first receipt have no location yet.
  for (const on of [...receipts.all].reverse()) {
    const { id_NhapKho_ThanhPham: number, ngayLap } = on.detail;
    // Receipts 4 to 24 get five rolls each, receipt 1 gets two, and 2 and 3 get none. The loop
    // runs from the last receipt to the first, so the oldest rolls are entered first; it reverses
    // a copy, because reverse would reorder the receipts themselves.
    for (const at of number > 3 ? [0, 1, 2, 3, 4] : number === 1 ? [0, 1] : []) {
      const colour = pick(colours, number + at);
      const added = enter(
        on,
        {
          id_LoaiVatTu: pick(on.items, at).id_LoaiVatTu,
          tenMau_VatTu: `${colour} ${number}-${at + 1}`,
          soLuong: String(40 + 10 * ((number + at) % 3)),
          kichThuoc: `${number % 2 ? 60 : 58} inch`,
          qrcode: `bong-${number}-${at + 1}`,
        },
        'QEL000414',
        ngayLap,
      );
      // Spreads the rolls of a receipt over two bins among the first 40. For receipt 4, rolls 0, 2
      // and 4 go to bin 1 + 12 = 13, and rolls 1 and 3 to bin 14.
      if (number > 3) place(added, 1 + ((number * 3 + (at % 2)) % 40), ngayLap);
    }
  }
  // Computed on each call instead of being stored, so placing, issuing and taking back a roll need
  // no further bookkeeping.
  const inStock = () =>
    rolls.all.filter(roll => roll.id_ViTri !== undefined && roll.id_XuatKho_ThanhPham === null);

  // Rolls that were issued on closed bills.
  for (const { detail, items } of bills.all.filter(held => held.detail.trangThai === 4)) {
    // Has to be filtered again for each bill, because the rolls given to the bill before are no
    // longer in stock. Each closed bill takes at most two rolls of the kinds it asks for.
    const fitting = inStock().filter(roll =>
      items.some(({ id_LoaiVatTu }) => id_LoaiVatTu === roll.id_LoaiVatTu),
    );
    for (const roll of fitting.slice(0, 2)) roll.id_XuatKho_ThanhPham = detail.id_XuatKho_ThanhPham;
  }

  type Bin = (typeof allBins)[number];
  const heldIn = (bin: Bin) => inStock().filter(({ id_ViTri }) => id_ViTri === bin.id_ViTriKho);
  // Sums up a bin for the map. A quantity such as "12,5" counts as 12.5, and text that isn't a
  // number counts as 0. The percentage compares rolls with ROOM: three rolls are 37.5, shown as
  // 38, and nine would give 113.
  const cell = (bin: Bin) => {
    const { id_ViTriKho, day: row, ngan } = bin;
    const held = heldIn(bin);
    return {
      id_ViTriKho,
      day: row,
      ngan,
      tenLoaiVatTu: texts(held, 'tenLoaiVatTu'),
      tenMau_VatTu: texts(held, 'tenMau_VatTu'),
      soCuon: held.length,
      soLuong: held.reduce((sum, { soLuong }) => sum + (Number(soLuong.replace(',', '.')) || 0), 0),
      phanTram: Math.round((held.length / ROOM) * 100),
    };
  };

  // Finds a roll that may be edited or deleted through a receipt. It has to belong to the receipt
  // in the path, and once it is on a bill it is refused, so the bill keeps what was issued.
  const rollOn = (id: string, rollId: string) => {
    const roll = rolls.find(rollId);
    if (String(roll.id_NhapKho_ThanhPham) !== id) throw new Refusal(404, 'CB_404', 'Không tìm thấy cây bông');
    if (roll.id_XuatKho_ThanhPham !== null) throw new Refusal(409, 'CB_409', 'Cây bông đã được xuất');
    return roll;
  };

  // Compares just the start of the written date, so a time after it doesn't matter. The asked date
  // has to be in the format that written produces.
  const on = (date: string, asked: string) => written(date).startsWith(asked);

  return {
    routes: {
      'GET /zund/api/kho-bong/phieu-nhap': ({ query }): ReplyTo<typeof app.listCottonDate> =>
        receipts.all
          .filter(({ detail }) => on(detail.ngayLap, query.ngay))
          .map(({ detail }) => ({
            ...part(detail, 'id_NhapKho_ThanhPham', 'soPhieuNhapTP', 'tenLoaiNhapKho', 'ten_LoaiVatTu'),
            ...part(detail, 'ngayLap', 'nguoiLap', 'nguoiXacNhan', 'thuKho_XacNhan'),
            tenTrangThai: detail.trangThai === 4 ? 'Đã nhập kho' : 'Chờ nhập kho',
          })),
      'GET /zund/api/kho-bong/phieu-nhap/:id': ({ params }): ReplyTo<typeof app.getDetailPhieuNhapKho> => ({
        ...receipts.find(params.id),
        rolls: rolls.all
          .filter(roll => String(roll.id_NhapKho_ThanhPham) === params.id)
          .map(roll => told(roll, 'id_LoaiVatTu', 'tenBoPhan', 'thoiGianTao', 'thoiGianSua')),
      }),
      'POST /zund/api/kho-bong/phieu-nhap/:id/cay-bong': ({ params, body }, { maNS }: Person) => {
        const held = receipts.find(params.id);
        // Tested before the roll is entered, so a closed receipt gains nothing even if the input
        // is valid.
        if (held.detail.trangThai! >= 4) throw new Refusal(409, 'PNB_409', 'Phiếu nhập đã đóng');
        enter(held, body, maNS);
      },
      'PUT /zund/api/kho-bong/phieu-nhap/:id/cay-bong/:roll': ({ params, body }, { maNS }) => {
        const roll = rollOn(params.id, params.roll);
        // entered runs before anything is assigned, so refused input leaves the roll as it was. It
        // returns just the typed fields and those of the kind; receipt, bin and bill remain.
        Object.assign(roll, entered(body, roll), {
          thoiGianSua: new Date().toISOString(),
          maNS_ID_Sua: maNS,
        });
      },
      'DELETE /zund/api/kho-bong/phieu-nhap/:id/cay-bong/:roll': ({ params }) =>
        void rolls.remove(rollOn(params.id, params.roll).id),

      'GET /zund/api/kho-bong/cay-bong': (): ReplyTo<typeof app.getDetailStock> =>
        inStock().map(roll => ({
          ...part(roll, 'id_NhapKho', 'tenMau_VatTu', 'donViTinh', 'soLuong'),
          ...part(roll, 'kichThuoc', 'tenBoPhan', 'tenTrangThai'),
        })),
      'GET /zund/api/kho-bong/cay-bong/:id': ({ params }): ReplyTo<typeof app.getDetailCayBongKho> => {
        // The stock list gives out id_NhapKho, not the ID of the roll, so the offset added by
        // enter is taken off again: 5007 leads to roll 7.
        const roll = rolls.find(Number(params.id) - 5000);
        return {
          ...part(roll, 'tenMau_VatTu', 'tenLoaiVatTu', 'donViTinh', 'heSo_TrongLuong', 'soLuong'),
          ...part(roll, 'kichThuoc', 'tenBoPhan', 'tenTrangThai', 'qrcode', 'qr_Code'),
          ...part(roll, 'ngayNhap', 'thoiGianTao', 'maNS_ID_Tao', 'thoiGianSua', 'maNS_ID_Sua'),
        };
      },
      'GET /zund/api/kho-bong/kiem-tra-qr/:qrcode': ({ params }) => checkCode(params.qrcode),
      'GET /zund/api/kho-bong/quet-qr/:qrcode': ({ params }): ReplyTo<typeof app.scanQRCode> => {
        // An unknown code is a normal answer here, with an undefined result instead of a refusal.
        // Issued rolls are found too, and their bill ID tells the app about it.
        const roll = withCode(params.qrcode);
        return {
          result: roll && {
            ...told(roll, 'id_LoaiVatTu', 'soPhieuNhapTP', 'tenViTriKho'),
            ...part(roll, 'id_ViTri', 'id_XuatKho_ThanhPham'),
          },
        };
      },

      'GET /zund/api/kho-bong/vi-tri': (): ReplyTo<typeof app.getListViTri> =>
        bins.all.map(bin => part(bin, 'id_ViTriKho', 'ten_ViTriKho', 'ma_ViTriKho')),
      'PUT /zund/api/kho-bong/vi-tri': ({ body }) => {
        // Looks up and checks the whole selection before the first roll is placed, so one unknown
        // or issued roll stops the move for the others as well.
        const moved = (body.rolls as number[]).map(id => rolls.find(id));
        if (moved.some(roll => roll.id_XuatKho_ThanhPham !== null)) {
          throw new Refusal(409, 'CB_409', 'Cây bông đã được xuất');
        }
        for (const roll of moved) place(roll, body.id_ViTriKho);
      },
      'GET /zund/api/kho-bong/truc-quan': (): ReplyTo<typeof app.getTrucQuanBong> => bins.all.map(cell),
      'GET /zund/api/kho-bong/truc-quan/:id': ({ params }): ReplyTo<typeof app.getDetailTrucQuanBong> => {
        const bin = bins.find(params.id);
        const held = heldIn(bin);
        // The app gets this bin by its code, so the numeric ID is dropped from the cell.
        const { id_ViTriKho: _, ...result } = cell(bin);
        // Arrival dates are sorted as text, which puts the earliest first as long as they share
        // one format. A bin without rolls has no first date and needs the fallback.
        const ngayNhapKho = held.map(({ ngayNhap }) => ngayNhap).sort()[0] ?? '';
        return {
          result: { ...result, maViTriKho: bin.ma_ViTriKho, ngayNhapKho },
          rolls: held.map(roll => told(roll, 'soPhieuNhapTP', 'thoiGianTao', 'thoiGianSua')),
        };
      },

      'GET /zund/api/kho-bong/phieu-xuat': ({ query }): ReplyTo<typeof app.listExport> =>
        bills.all
          .filter(({ detail }) => on(detail.ngayXuat || day(0), query.ngay))
          .map(({ detail }) => ({
            ...part(detail, 'id_XuatKho_ThanhPham', 'soPhieuXuatTP', 'tenKhachHang', 'tenLoaiVatTu'),
            ten_TrangThai: detail.trangThai === 4 ? 'Đã xuất kho' : 'Chờ xuất kho',
          })),
      'GET /zund/api/kho-bong/phieu-xuat/:id': ({ params }): ReplyTo<typeof app.listDetailExport> => ({
        ...bills.find(params.id),
        rolls: rolls.all
          .filter(roll => String(roll.id_XuatKho_ThanhPham) === params.id)
          .map(roll =>
            told(roll, 'id_LoaiVatTu', 'tenViTriKho', 'soPhieuNhapTP', 'thoiGianTao', 'thoiGianSua'),
          ),
      }),
      'POST /zund/api/kho-bong/phieu-xuat': ({ body }) => {
        const { detail } = bills.find(body.id_XuatKho_ThanhPham);
        if (detail.trangThai! >= 4) throw new Refusal(409, 'PXB_409', 'Phiếu xuất đã đóng');
        const issued = (body.rolls as number[]).map(id => rolls.find(id));
        // Refuses rolls without a bin as well as those on another bill, before one is changed.
        // Issuing leaves trangThai alone, so an open bill can take rolls in several requests.
        if (issued.some(roll => !inStock().includes(roll))) {
          throw new Refusal(409, 'CB_409', 'Cây bông không có trong kho');
        }
        for (const roll of issued) roll.id_XuatKho_ThanhPham = detail.id_XuatKho_ThanhPham;
      },
      'DELETE /zund/api/kho-bong/phieu-xuat/:id/cay-bong/:roll': ({ params }) => {
        const roll = rolls.find(params.roll);
        // The bill in the path has to be the one that holds the roll. For a roll that isn't issued
        // the ID becomes "null", which matches no bill number.
        if (String(roll.id_XuatKho_ThanhPham) !== params.id) {
          throw new Refusal(404, 'CB_404', 'Cây bông không có trên phiếu');
        }
        // Issuing didn't clear the bin, so the roll is back in stock at its old location.
        roll.id_XuatKho_ThanhPham = null;
      },
    },
  };
};
