import type { AttachmentItem, CartonItem } from '@/features/warehouse/smartInventory/accessories/types';

import { type Sent, shared } from '../../../area';
import { branches, items } from '../../../company';
import { day, pick, times } from '../../../demo';
import { Refusal } from '../../../http';
import { part, records } from '../../../records';

type Item = Sent<AttachmentItem>;

/** The stock of accessories. Packing, moving, issuing and returning them changes these records. */

export const accessoryWarehouses = branches.map(({ maCN, tenCN }, index) => ({
  id_Kho: 101 + index,
  ten_Kho: `CN ${tenCN.replace('Xưởng may ', '')} - Kho phụ liệu`,
  maChiNhanh: maCN,
}));

const SHELVES = 6;
const BINS = 16;

const allLocations = accessoryWarehouses.flatMap(({ id_Kho }, index) =>
  times(SHELVES * BINS, number => {
    const shelf = Math.ceil(number / BINS);
    return {
      id_ViTriKho: index * SHELVES * BINS + number,
      ma_ViTriKho: `K${shelf}-${String(1 + ((number - 1) % BINS)).padStart(2, '0')}`,
      id_Kho,
      day: `Kệ ${shelf}`,
      /** Capacity in cartons. */
      max_CBM: 60,
    };
  }),
);
export type AccessoryLocation = (typeof allLocations)[number];

const kinds = [
  { tenChungLoaiVatTu: 'Nút', tenQuyCach: '4 lỗ, nhựa', tenCo_VatTu: '18L', donViTinh: 'Cái', lot: 2000 },
  { tenChungLoaiVatTu: 'Chỉ may', tenQuyCach: '40/2, 5000 m', tenCo_VatTu: '', donViTinh: 'Cuộn', lot: 60 },
  { tenChungLoaiVatTu: 'Nhãn chính', tenQuyCach: 'Dệt', tenCo_VatTu: 'M', donViTinh: 'Cái', lot: 1500 },
  {
    tenChungLoaiVatTu: 'Dây kéo',
    tenQuyCach: '#5, đầu khóa',
    tenCo_VatTu: '60 cm',
    donViTinh: 'Cái',
    lot: 400,
  },
];

/** Accessories: one for each colour and kind of an item. */
export const accessoryKinds = items.flatMap(({ maHang, tenKhachHang, colours }, item) =>
  colours.flatMap((tenMau_VatTu, colour) =>
    kinds.map((kind, index) => ({
      id_NPL: 5001 + item * 8 + colour * 4 + index,
      maHang,
      tenKhachHang,
      tenMau_VatTu,
      ...kind,
    })),
  ),
);
export type AccessoryKind = (typeof accessoryKinds)[number];

/** Fields of an accessory that bills and inspections return. */
export const namesOf = (id_NPL: number) => {
  const kind = accessoryKinds.find(held => held.id_NPL === id_NPL)!;
  return part(kind, 'maHang', 'tenChungLoaiVatTu', 'tenQuyCach', 'tenMau_VatTu', 'tenCo_VatTu', 'donViTinh');
};

export interface Carton {
  id_Carton: number;
  qrCode?: string;
  id_Kho: number;
  /** 0 if the carton has no location yet. */
  id_ViTriKho: number;
  ngay_NhapKho: string;
  /** Inspection or import that the carton was added for. */
  id_GiamDinhNPL?: number;
  id_PhieuNhapKho?: number;
  /** Contents, including items that have been completely issued. */
  items: Item[];
}

/** Quantity of an accessory according to an inspection or bill, and how much of it is packed in cartons. */
export interface PlannedLine {
  id_NPL: number;
  planned: number;
  packed: number;
}

export const leftOf = ({ soLuong, soLuong_Xuat }: Item) => soLuong - soLuong_Xuat;

const itemOf = (id_NPL: unknown, id_ItemDetail: number, soLuong: number): Item => {
  const kind = accessoryKinds.find(held => String(held.id_NPL) === String(id_NPL));
  if (!kind) throw new Refusal(404, 'NPL_404', 'Không tìm thấy phụ liệu');
  const { maHang, tenChungLoaiVatTu, tenQuyCach, tenMau_VatTu, tenCo_VatTu, donViTinh } = kind;
  return {
    id_ItemDetail,
    id_NPL: kind.id_NPL,
    qrcode: null,
    maHang,
    tenChungLoaiVatTu,
    tenQuyCach,
    donViTinh,
    tenMau: tenMau_VatTu,
    tenCo: tenCo_VatTu,
    soLuong,
    soLuong_Xuat: 0,
  };
};

const CARTONS = 3000;

function carton(number: number): Carton {
  const kind = pick(accessoryKinds, Math.floor(number / 5));
  // Most cartons are in the first warehouse, as testers usually open that one.
  const id_Kho = 101 + (number % 10 < 8 ? 0 : (number % 2) + 1);
  const bins = allLocations.filter(bin => bin.id_Kho === id_Kho);
  return {
    id_Carton: number,
    qrCode: `carton-${number}`,
    id_Kho,
    // Cartons with the same accessory are close together and arrived at about the same time.
    id_ViTriKho: number % 23 === 0 ? 0 : pick(bins, (kind.id_NPL - 5001) * 3 + (number % 2)).id_ViTriKho,
    ngay_NhapKho: day(-((kind.id_NPL * 13 + (number % 9)) % 420)),
    items: [
      {
        ...itemOf(kind.id_NPL, number, kind.lot - (number % 4) * (kind.lot / 20)),
        qrcode: `attachment-${number}`,
      },
    ],
  };
}

const texts = (held: Item[], field: 'maHang' | 'tenChungLoaiVatTu' | 'tenMau' | 'tenCo') =>
  [...new Set(held.map(item => item[field]).filter(Boolean))].join(', ');

const amountOf = (told: unknown) => {
  const amount = Number(told);
  if (!(amount > 0)) throw new Refusal(400, 'SL_400', 'Số lượng không hợp lệ');
  return amount;
};

/** Quantities have two decimals; sums in binary floats would have more. */
export const exact = (amount: number) => Math.round(amount * 100) / 100;

export const accessoryStockOf = shared(() => {
  const cartons = records(times(CARTONS, carton), 'id_Carton', 'TH_404', 'Không tìm thấy thùng');
  const locations = records(allLocations, 'id_ViTriKho', 'VT_404', 'Không tìm thấy vị trí');
  let lastItem = CARTONS;
  const origins = new Map<Item, PlannedLine>();

  const cartonWith = (id_ItemDetail: unknown) => {
    const found = cartons.all.find(({ items: held }) =>
      held.some(item => String(item.id_ItemDetail) === String(id_ItemDetail)),
    );
    if (!found) throw new Refusal(404, 'PL_404', 'Không tìm thấy phụ liệu');
    return found;
  };
  const item = (id_ItemDetail: unknown) =>
    cartonWith(id_ItemDetail).items.find(held => String(held.id_ItemDetail) === String(id_ItemDetail))!;
  const itemWithCode = (qrcode: unknown) =>
    cartons.all.flatMap(held => held.items).find(held => held.qrcode === qrcode);
  const cartonWithCode = (qrCode: unknown) =>
    cartons.all.find(held => held.qrCode !== undefined && held.qrCode === qrCode);

  return {
    cartons,
    locations,
    cartonWith,
    item,
    itemWithCode,
    cartonWithCode,
    /** Items that are left in a carton. */
    contentsOf: (held: Carton) => held.items.filter(one => leftOf(one) > 0),
    /** Returns a carton in the app's format. */
    told(held: Carton): Sent<CartonItem> {
      const left = held.items.filter(one => leftOf(one) > 0);
      return {
        id_Carton: held.id_Carton,
        qrCode: held.qrCode ?? null,
        maHang: texts(left, 'maHang') || null,
        tenChungLoaiVatTu: texts(left, 'tenChungLoaiVatTu'),
        tenMau_VatTu: texts(left, 'tenMau'),
        tenCo_VatTu: texts(left, 'tenCo'),
        soLuong_PhuLieu: exact(left.reduce((sum, one) => sum + leftOf(one), 0)),
        ma_ViTriKho: held.id_ViTriKho ? locations.find(held.id_ViTriKho).ma_ViTriKho : null,
      };
    },
    /** Adds empty cartons without labels, for an inspection or an import. */
    addCartons(count: number, of: Pick<Carton, 'id_Kho' | 'id_GiamDinhNPL' | 'id_PhieuNhapKho'>) {
      if (!(count > 0 && count <= 1000)) throw new Refusal(400, 'TH_400', 'Số thùng không hợp lệ');
      const first = cartons.newId();
      for (let number = 0; number < count; number++) {
        cartons.all.push({
          ...of,
          id_Carton: first + number,
          id_ViTriKho: 0,
          ngay_NhapKho: day(0),
          items: [],
        });
      }
    },
    /** Packs accessories into a carton. If one quantity exceeds what its line has left, none is packed. */
    pack(id_Carton: unknown, lots: { line: PlannedLine; soLuong: unknown }[]) {
      const carton = cartons.find(id_Carton);
      const packed = lots.map(({ line, soLuong }) => ({ line, amount: amountOf(soLuong) }));
      for (const { line, amount } of packed) {
        if (exact(line.packed + amount) > line.planned) {
          throw new Refusal(409, 'SL_409', 'Nhập quá số lượng thực tế');
        }
      }
      for (const { line, amount } of packed) {
        const item = itemOf(line.id_NPL, ++lastItem, amount);
        line.packed = exact(line.packed + amount);
        origins.set(item, line);
        carton.items.push(item);
      }
    },
    /** Removes an item from its carton; it can then be packed again. */
    unpack(id_ItemDetail: unknown) {
      const carton = cartonWith(id_ItemDetail);
      const held = item(id_ItemDetail);
      if (held.qrcode) throw new Refusal(409, 'PL_409', 'Đã dán QRCode, không xóa được');
      if (held.soLuong_Xuat) throw new Refusal(409, 'PL_409', 'Phụ liệu đã được xuất kho');
      carton.items.splice(carton.items.indexOf(held), 1);
      const line = origins.get(held);
      if (line) line.packed = exact(line.packed - held.soLuong);
    },
    move(id_ItemDetail: unknown, target: Carton) {
      const carton = cartonWith(id_ItemDetail);
      target.items.push(...carton.items.splice(carton.items.indexOf(item(id_ItemDetail)), 1));
    },
    /** Splits a quantity off an item, as a new item without a label in the same carton. */
    split(id_ItemDetail: unknown, soLuong: unknown) {
      const held = item(id_ItemDetail);
      const amount = amountOf(soLuong);
      if (amount > exact(leftOf(held))) {
        throw new Refusal(409, 'PL_409', 'Số lượng tách không được lớn hơn số lượng item');
      }
      held.soLuong = exact(held.soLuong - amount);
      const part = itemOf(held.id_NPL, ++lastItem, amount);
      const line = origins.get(held);
      if (line) origins.set(part, line);
      cartonWith(id_ItemDetail).items.push(part);
    },
    /** Issues a quantity of an item; refused if there isn't enough left. */
    issue(id_ItemDetail: unknown, soLuong: unknown): Item {
      const held = item(id_ItemDetail);
      const amount = amountOf(soLuong);
      if (amount > exact(leftOf(held))) {
        throw new Refusal(
          409,
          'XK_409',
          `${held.tenChungLoaiVatTu} ${held.maHang} chỉ còn ${exact(leftOf(held))}`,
        );
      }
      held.soLuong_Xuat = exact(held.soLuong_Xuat + amount);
      return held;
    },
    /** Returns a quantity to an item. */
    giveBack(id_ItemDetail: unknown, soLuong: unknown): Item {
      const held = item(id_ItemDetail);
      held.soLuong_Xuat = exact(held.soLuong_Xuat - amountOf(soLuong));
      return held;
    },
  };
});
