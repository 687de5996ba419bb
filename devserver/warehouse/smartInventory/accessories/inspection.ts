/*
 * Serves deliveries of accessories from inspection to packing. It builds demo deliveries with four
 * planned lines each, lists them, adds cartons for them and packs their lines. Cartons and their
 * contents live in the accessory stock, while the planned lines live here. The stock's pack method
 * raises packed on these same line objects, and whether a delivery is finished is read back from
 * them. A delivery needs cartons before its lines can be packed.
 */
import type * as app from '@/features/warehouse/smartInventory/accessories/inspection/requests';

import { type Area, type ReplyTo, withRight } from '../../../area';
import { accessoryMakers } from '../../../company';
import { day, pick, times, written } from '../../../demo';
import { Refusal } from '../../../http';
import { matchesSearch, part, passes, records } from '../../../records';
import { accessoryKinds, accessoryStockOf, accessoryWarehouses, namesOf, type PlannedLine } from './stock';

const INSPECTIONS = 70;
/**
 * Value of query.status that asks for completely packed deliveries. Another value, or none, gives
 * those with something left to pack.
 */
const IN_STOCK = 4;

const inspection = (number: number) => {
  // Inspection 1 takes positions 4 to 7 and inspection 2 takes 8 to 11. Consecutive positions
  // don't repeat an accessory within a delivery, which idOf needs to tell its lines apart.
  const kinds = times(4, kindNumber => pick(accessoryKinds, number * 4 + kindNumber - 1));
  return {
    id_GiamDinhNPL: number,
    so_GiamDinhNPL: `GDPL-${String(number).padStart(4, '0')}`,
    id_PackingList: 700 + number,
    so_PackingList: `PKL-PL-${700 + number}`,
    id_Kho: accessoryWarehouses[number % 5 ? 0 : 1].id_Kho,
    maHang: [...new Set(kinds.map(({ maHang }) => maHang))].join(','),
    nhaCungCap: pick(accessoryMakers, number),
    ngay_Lap: written(day(-Math.floor(number / 4))).split(' ')[0],
    lines: kinds.map(({ id_NPL, lot }): PlannedLine => ({ id_NPL, planned: lot, packed: 0 })),
  };
};

const shown = (one: ReturnType<typeof inspection>) => ({
  ...part(one, 'id_GiamDinhNPL', 'so_GiamDinhNPL', 'id_PackingList', 'so_PackingList'),
  ...part(one, 'maHang', 'nhaCungCap', 'ngay_Lap'),
});

/** Deliveries from suppliers, which are inspected and then packed in cartons. */
export const inspections: Area = accounts => {
  const stock = accessoryStockOf(accounts);
  const held = records(
    times(INSPECTIONS, inspection),
    'id_GiamDinhNPL',
    'GD_404',
    'Không tìm thấy biên bản giám định',
  );
  // Cartons that were added for something else have no id_GiamDinhNPL. Without the first test, an
  // undefined id would match them, as both sides become the text "undefined".
  const cartonsOf = (id: unknown) =>
    stock.cartons.all.filter(
      ({ id_GiamDinhNPL }) => id_GiamDinhNPL !== undefined && String(id_GiamDinhNPL) === String(id),
    );

  // Every fourth delivery is completely packed.
  for (const { id_GiamDinhNPL, id_Kho, lines } of held.all.filter((_, index) => index % 4 === 3)) {
    // addCartons returns nothing, so the new cartons are looked up by inspection afterwards. There
    // is one for each line, which lets the index of a carton select its line.
    stock.addCartons(lines.length, { id_Kho, id_GiamDinhNPL });
    cartonsOf(id_GiamDinhNPL).forEach((carton, index) => {
      carton.qrCode = `carton-${carton.id_Carton}`;
      stock.pack(carton.id_Carton, [{ line: lines[index], soLuong: lines[index].planned }]);
    });
  }

  // Derived from the lines on each request, so a delivery changes lists as soon as its last line
  // is packed.
  const isPacked = ({ lines }: { lines: PlannedLine[] }) =>
    lines.every(({ planned, packed }) => packed >= planned);

  /** ID of a delivered line. The app sends it back with packed items, so it has to identify the delivery too. */
  const idOf = (id_GiamDinhNPL: number, { id_NPL }: PlannedLine) => 1000 * id_GiamDinhNPL + id_NPL;
  // Builds the lines that the app shows and later posts back. soLuong is 0 here; in the posted
  // copy it holds the quantity to pack.
  const linesOf = (id: unknown) => {
    const { id_GiamDinhNPL, lines } = held.find(id);
    return lines.map(line => ({
      ...namesOf(line.id_NPL),
      id_VatTu: idOf(id_GiamDinhNPL, line),
      soLuong_ThucTe: line.planned,
      soLuong_ItemDetail: line.packed,
      soLuong: 0,
    }));
  };

  return {
    routes: {
      'GET /zund/api/kho-phu-lieu/giam-dinh': ({ query }): ReplyTo<typeof app.getListInspection> => ({
        listKho: accessoryWarehouses,
        result: held
          .page(query, 30, one => [
            passes(query.id_Kho, one.id_Kho, '0'),
            isPacked(one) === (Number(query.status) === IN_STOCK),
            matchesSearch(query.search, one.so_GiamDinhNPL, one.maHang, one.so_PackingList),
            matchesSearch(query.nhaCungCap, one.nhaCungCap),
          ])
          .map(shown),
      }),
      'GET /zund/api/kho-phu-lieu/giam-dinh/:id': ({ params }): ReplyTo<typeof app.getInspectionDetail> => {
        const result = held.find(params.id);
        return {
          result: shown(result),
          listGiamDinhChiTiet: linesOf(params.id),
          listCarton: cartonsOf(params.id).map(stock.told),
        };
      },
      'POST /zund/api/kho-phu-lieu/tao-so-kien': withRight('updateKhoPL', ({ body: { listCarton } }) => {
        // The first entry names the delivery for the whole request. The others just count: three
        // entries add three empty cartons.
        const { id_GiamDinhNPL, id_Kho } = held.find(listCarton?.[0]?.id_GiamDinhNPL);
        stock.addCartons(listCarton.length, { id_Kho, id_GiamDinhNPL });
        return { code: 200, message: `Đã tạo ${listCarton.length} thùng` };
      }),
      'GET /zund/api/kho-phu-lieu/chi-tiet-carton/:id': ({
        params,
      }): ReplyTo<typeof app.getListAttachmentInCarton> => {
        const carton = stock.cartons.find(params.id);
        return {
          result: stock.told(carton),
          listItemDetail: stock.contentsOf(carton),
          listGiamDinhChiTiet: linesOf(carton.id_GiamDinhNPL),
        };
      },
      'POST /zund/api/kho-phu-lieu/chi-tiet-carton/:id': withRight('updateKhoPL', ({ params, body }) => {
        const added: ReturnType<typeof linesOf> = body.listItemDetail;
        // The lines are looked up before pack runs, and pack checks the quantities before it
        // changes anything. One wrong item therefore leaves the carton as it was.
        stock.pack(
          params.id,
          added.map(({ id_VatTu, soLuong }) => {
            // The sent ID is compared with the ID of each line, as it can't be split into its
            // parts: delivery 3 with accessory 5005 gives 8005. IDs stay distinct as long as the
            // id_NPL values span less than 1000.
            const line = held.all
              .flatMap(({ id_GiamDinhNPL, lines }) =>
                lines.filter(one => idOf(id_GiamDinhNPL, one) === id_VatTu),
              )
              .at(0);
            if (!line) throw new Refusal(404, 'GD_404', 'Phụ liệu không có trong biên bản giám định');
            return { line, soLuong };
          }),
        );
        return { code: 200, message: `Đã thêm ${added.length} phụ liệu vào thùng` };
      }),
    },
  };
};
