import type { getTheKhoCuonDetail } from '@/features/warehouse/smartInventory/diagram/requests';
import type { getPackingListItemDetail } from '@/features/warehouse/smartInventory/inspection/requests';

import { type ReplyTo, shared } from '../../area';
import { branches, items } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { part, records } from '../../records';

/** The stock of fabric. Issuing, moving and returning rolls changes these records. */

export const warehouses = branches.map(({ tenCN }, index) => ({
  id_Kho: index + 1,
  ten_Kho: `CN ${tenCN.replace('Xưởng may ', '')} - Kho vải`,
}));

const ROWS = ['A', 'B', 'C', 'D', 'E', 'F'];
const BINS = 24;

/** Each warehouse has rows of shelving with bins in them. */
const allLocations = warehouses.flatMap(({ id_Kho }) =>
  ROWS.flatMap((row, index) =>
    times(BINS, bin => {
      const ma_ViTriKho = `${row}${bin}`;
      return {
        id_ViTriKho: (id_Kho - 1) * ROWS.length * BINS + index * BINS + bin,
        ma_ViTriKho,
        id_Kho,
        day: `Dãy ${row}`,
        ngan: ma_ViTriKho,
        /** Capacity in rolls. */
        sucChua: 48,
        qr_Code: `VT-${id_Kho}-${ma_ViTriKho}`,
      };
    }),
  ),
);
export type Location = (typeof allLocations)[number];

const kinds = ['Vải chính', 'Vải lót', 'Vải phối', 'Mex'];

/** Kinds of fabric: one for each colour and kind of an item. */
export const materials = items.flatMap(({ maHang, maHang_ID, colours, tenKhachHang }) =>
  colours.flatMap((tenMau_VatTu, colour) =>
    kinds.map((tenChungLoaiVatTu, kind) => {
      const id_NPL = (maHang_ID - 1) * 8 + colour * 4 + kind + 1;
      return {
        id_NPL,
        ma_NPL: `NPL${String(id_NPL).padStart(4, '0')}`,
        maHang,
        tenKhachHang,
        tenChungLoaiVatTu,
        tenMau_VatTu,
        tenCo_VatTu: kind === 3 ? '90 cm' : '',
        tenQuyCach: pick(['150 cm', '145 cm', '160 cm'], id_NPL),
      };
    }),
  ),
);
export type Material = (typeof materials)[number];

type Card = ReplyTo<typeof getTheKhoCuonDetail>['result'];
type Line = ReplyTo<typeof getPackingListItemDetail>['result'];

/** A roll in stock. `id_ViTriKho` is its location; 0 if it has none. */
export interface Roll extends Card {
  id_Kho: number;
  id_ViTriKho: number;
  tenKhachHang: string;
  /** ID of its line on the packing list. */
  id_ItemDetail?: number;
}

/** Fields of a roll that all lists return, and these additional ones. */
export const rollTold = <Told extends Roll, Field extends keyof Told = never>(
  roll: Told,
  ...more: Field[]
) => ({
  ...part(roll, 'id_TheKhoCuon', 'roll_No', 'lot_No', 'maHang', 'tenChungLoaiVatTu', 'tenMau_VatTu'),
  ...part(roll, 'id_NPL', 'soLuong_Ton', 'ma_ViTriKho'),
  ...part(roll, ...more),
});

/** Returns a roll's stock card, without internal fields. */
export const cardTold = <Told extends Roll>({
  id_Kho: _store,
  id_ViTriKho: _place,
  id_ItemDetail: _line,
  tenKhachHang: _customer,
  ...card
}: Told) => card;

/** Fields of a requested material. */
export const materialTold = (material: Material) =>
  part(material, 'id_NPL', 'maHang', 'tenChungLoaiVatTu', 'tenMau_VatTu', 'tenCo_VatTu');

const supplierData = (number: number, { tenQuyCach, id_NPL }: Material) => ({
  modelNo: `MD-${100 + (number % 12)}`,
  ingredient: pick(['100% Cotton', '65% Polyester 35% Cotton', '100% Nylon'], number),
  iman_Code: `IM${4000 + (number % 90)}`,
  // Each item has POs of its own for fabric.
  po_No: `PO-${8100 + 4 * ((id_NPL - 1) >> 3) + (number % 4)}`,
  item_No: `IT-${number % 40}`,
  color_Code: `C${100 + (number % 25)}`,
  width: `${Math.round(parseInt(tenQuyCach) / 2.54)}"`,
});

const ROLLS = 2400;
/** Additional rolls that went to the cutting tables whole: three of each material. */
const CUT_ROLLS = 3 * materials.length;

function roll(number: number): Roll {
  const material = pick(materials, Math.floor(number / 3));
  // Most rolls are in the first warehouse, as testers usually open that one.
  const id_Kho = number > ROLLS || number % 10 < 8 ? 1 : (number % 2) + 2;
  // Rolls of the same material are close together and arrived at about the same time.
  const bin = number % 17 === 0 ? undefined : pick(locationsOf(id_Kho), material.id_NPL * 3 + (number % 2));
  return {
    id_TheKhoCuon: number,
    ...material,
    tenCo_VatTu: material.tenCo_VatTu || null,
    ...supplierData(number, material),
    roll_No: `R${String(number).padStart(5, '0')}`,
    lot_No: String(1 + (Math.floor(number / 3) % 24)),
    soLuong_Ton: 60 + ((number * 7) % 90) + (number % 4) / 4,
    ma_ViTriKho: bin?.ma_ViTriKho ?? null,
    id_ViTriKho: bin?.id_ViTriKho ?? 0,
    id_Kho,
    // Old enough to have been issued by now.
    ngay_NhapKho: day(-50 - ((material.id_NPL * 13 + (number % 9)) % 370)),
    soKien: `${1 + (number % 12)}/12`,
    // The last three rolls share one label.
    qr_Code: `CV${String([ROLLS - 1, ROLLS].includes(number) ? ROLLS - 2 : number).padStart(6, '0')}`,
  };
}

const locationsOf = (id_Kho: number) => allLocations.filter(bin => bin.id_Kho === id_Kho);

/** A delivered roll, and the inspection report and packing list it is on. */
export interface Delivered extends Line {
  id_PackingList: number;
  id_NPL: number;
  id_Kho: number;
  id_ViTriKho: number;
}

/** Fields of a delivered roll that are returned. */
export const lineTold = ({
  id_PackingList: _,
  id_NPL: _fabric,
  id_Kho: _store,
  id_ViTriKho: _place,
  ...line
}: Delivered) => line;

export const REPORTS = 40;
const LINES = 18;

/** Generates a line of a packing list. There is one list for each inspection report. */
const delivered = (number: number): Delivered => {
  const id_PackingList = Math.ceil(number / LINES);
  const { maHang, tenChungLoaiVatTu, tenMau_VatTu, id_NPL } = pick(materials, id_PackingList * 4);
  return {
    id_ItemDetail: number,
    id_PackingList,
    // The last rolls of each delivery haven't been inspected yet.
    id_GiamDinhNPL: number % LINES > LINES - 4 ? null : id_PackingList,
    maHang,
    tenChungLoaiVatTu,
    tenMau_VatTu,
    id_NPL,
    roll_No: `PL${id_PackingList}-${1 + ((number - 1) % LINES)}`,
    lot_No: String(1 + (number % 12)),
    qty: 80 + ((number * 3) % 40),
    ma_ViTriKho: null,
    id_ViTriKho: 0,
    id_Kho: 1 + (id_PackingList % warehouses.length),
    qr_Code: null,
  };
};

const cardOf = (line: Delivered, id_TheKhoCuon: number, material: Material): Roll => ({
  ...material,
  ...supplierData(id_TheKhoCuon, material),
  id_TheKhoCuon,
  id_ItemDetail: line.id_ItemDetail,
  roll_No: line.roll_No,
  lot_No: line.lot_No,
  soLuong_Ton: line.qty,
  ma_ViTriKho: line.ma_ViTriKho,
  id_ViTriKho: line.id_ViTriKho,
  id_Kho: line.id_Kho,
  ngay_NhapKho: day(0),
  soKien: null,
  qr_Code: line.qr_Code,
});

export const stockOf = shared(() => {
  const rolls = records(times(ROLLS + CUT_ROLLS, roll), 'id_TheKhoCuon', 'CV_404', 'Không tìm thấy cây vải');
  const lines = records(
    times(REPORTS * LINES, delivered),
    'id_ItemDetail',
    'PL_404',
    'Không tìm thấy dòng packing list',
  );
  const locations = records(allLocations, 'id_ViTriKho', 'VT_404', 'Không tìm thấy vị trí');
  /** Length of each roll that went to the cutting tables. */
  const cutting = new Map<Roll, number>();
  const toTables = (roll: Roll, quantity: number) => cutting.set(roll, (cutting.get(roll) ?? 0) + quantity);

  return {
    cutting,
    cutRolls: rolls.all.slice(ROLLS),
    rolls,
    lines,
    locations,
    /** Rolls that aren't used up. */
    inStock: () => rolls.all.filter(roll => roll.soLuong_Ton > 0),
    /** Finds what a scanned code belongs to: rolls, delivered rolls or a location. */
    scan: (code: unknown) => ({
      rolls: rolls.all.filter(roll => roll.qr_Code === code),
      lines: lines.all.filter(line => line.qr_Code !== null && line.qr_Code === code),
      location: allLocations.find(bin => bin.qr_Code === code),
    }),
    /** Issues fabric from a roll; refused if there isn't enough left. `isCut`: it goes to the cutting tables. */
    issue(id_TheKhoCuon: unknown, amount: unknown, isCut = false): Roll {
      const roll = rolls.find(id_TheKhoCuon);
      const quantity = Number(amount);
      if (!(quantity > 0)) throw new Refusal(400, 'XK_400', `Số lượng xuất cây ${roll.roll_No} không hợp lệ`);
      if (quantity > roll.soLuong_Ton) {
        throw new Refusal(409, 'XK_409', `Cây ${roll.roll_No} chỉ còn ${roll.soLuong_Ton}`);
      }
      roll.soLuong_Ton -= quantity;
      if (isCut) toTables(roll, quantity);
      return roll;
    },
    /** Returns fabric to a roll. */
    giveBack(id_TheKhoCuon: unknown, amount: unknown, isCut = false): Roll {
      const roll = rolls.find(id_TheKhoCuon);
      roll.soLuong_Ton += Number(amount);
      if (isCut) toTables(roll, -Number(amount));
      return roll;
    },
    /** Puts a roll at a location. A delivered roll is added to the stock, with a new stock card. */
    place(item: Roll | Delivered, id_ViTriKho: unknown) {
      const { ma_ViTriKho, id_Kho } = locations.find(id_ViTriKho);
      const place = { ma_ViTriKho, id_Kho, id_ViTriKho: Number(id_ViTriKho) };
      Object.assign(item, place);
      if (!('id_PackingList' in item)) return;
      const card = rolls.all.find(({ id_ItemDetail }) => id_ItemDetail === item.id_ItemDetail);
      if (card) Object.assign(card, place);
      else
        rolls.all.push(
          cardOf(
            item,
            rolls.newId(),
            materials.find(({ id_NPL }) => id_NPL === item.id_NPL)!,
          ),
        );
    },
  };
});
