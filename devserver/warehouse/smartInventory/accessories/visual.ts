/*
 * Shows what the accessory warehouses hold, by location, by accessory and by age, and lets items
 * be split or moved to another carton. Nothing is stored here: the figures are computed from the
 * shared accessory stock on each request, so packing, issuing and moving show up at once. Cartons
 * are grouped by location, and told sums up the items that are left in them. The two POST routes
 * hand their changes to the stock, which checks them.
 */
import type { getCartonDiagramDetail } from '@/features/warehouse/smartInventory/accessories/requests';
import type * as stock from '@/features/warehouse/smartInventory/accessories/stock/requests';
import type * as app from '@/features/warehouse/smartInventory/accessories/visual/requests';
import { sectionsBy } from '@/utils/sectionsBy';

import { type Area, type ReplyTo, withRight } from '../../../area';
import { Refusal } from '../../../http';
import { matchesSearch, part } from '../../../records';
import {
  accessoryKinds,
  type AccessoryLocation,
  accessoryStockOf,
  accessoryWarehouses,
  type Carton,
  exact,
  leftOf,
} from './stock';

const DAY = 86_400_000;
/**
 * Age in whole days, rounded down: a carton that arrived 36 hours ago is 1 day old.
 */
const ageOf = ({ ngay_NhapKho }: Carton) => Math.floor((Date.now() - Date.parse(ngay_NhapKho)) / DAY);

/**
 * The bands have to stay in ascending order, because each one starts where the one before it ends.
 * An end is exclusive, so 90 days falls in the second band. Infinity leaves the last one open.
 */
const ages: [name: string, end: number, colour: string][] = [
  ['Dưới 90 ngày', 90, '#00AC7B'],
  ['90 - 180 ngày', 180, '#2085ef'],
  ['180 - 365 ngày', 365, '#f58d34'],
  ['Trên 365 ngày', Infinity, '#E50000'],
];

/** Overview of the accessory warehouses: locations and totals. */
export const visual: Area = accounts => {
  const held = accessoryStockOf(accounts);
  // Items in cartons don't carry their customer, so it is looked up by maHang. The many
  // accessories of one item collapse into a single entry.
  const customerOf = new Map(accessoryKinds.map(({ maHang, tenKhachHang }) => [maHang, tenKhachHang]));
  // Cartons stay in the records after their contents have been issued, so those with nothing left
  // are filtered out here. It is a function because the stock changes between requests.
  const inStock = () => held.cartons.all.filter(carton => held.contentsOf(carton).length > 0);
  // Rounds once after adding up, so that sums such as 0.1 + 0.2 come out as 0.3.
  const quantityOf = (cartons: Carton[]) =>
    exact(cartons.flatMap(held.contentsOf).reduce((sum, item) => sum + leftOf(item), 0));

  // Texts and soLuong cover what is left in the cartons, but soLuong_Thung counts the cartons
  // themselves. A location with one full and one used-up carton reports 2 cartons and the quantity
  // of the full one. Without cartons, the arrival date is undefined.
  function told(bin: AccessoryLocation, cartons: Carton[]) {
    const items = cartons.flatMap(held.contentsOf);
    const texts = (of: (item: (typeof items)[number]) => string | undefined) =>
      [...new Set(items.map(of).filter(Boolean))].join(', ');
    return {
      ...part(bin, 'id_ViTriKho', 'ma_ViTriKho', 'day', 'max_CBM'),
      tenKhachHang: texts(({ maHang }) => customerOf.get(maHang)),
      maHang: texts(({ maHang }) => maHang),
      tenChungLoaiVatTu: texts(({ tenChungLoaiVatTu }) => tenChungLoaiVatTu),
      tenMau_VatTu: texts(({ tenMau }) => tenMau),
      tenCo_VatTu: texts(({ tenCo }) => tenCo),
      ngay_NhapKho: cartons.map(({ ngay_NhapKho }) => ngay_NhapKho).sort()[0] as string | undefined,
      soLuong_Thung: cartons.length,
      soLuong: quantityOf(cartons),
    };
  }

  // Includes cartons with nothing left, as they still take up room. Cartons without a location
  // have 0, which matches no bin because bin IDs start at 1.
  const cartonsOn = (bin: AccessoryLocation) =>
    held.cartons.all.filter(({ id_ViTriKho }) => id_ViTriKho === bin.id_ViTriKho);
  // The query holds text, so the numeric warehouse ID is converted before the strict comparison.
  const binsOf = (id_Kho: string) =>
    held.locations.all.filter(bin => String(bin.id_Kho) === id_Kho).map(bin => told(bin, cartonsOn(bin)));

  return {
    routes: {
      'GET /zund/api/kho-phu-lieu/truc-quan': ({ query }): ReplyTo<typeof app.getListDiagramAttachment> => ({
        listKho: accessoryWarehouses,
        listDiagram: binsOf(query.id_Kho).filter(bin =>
          matchesSearch(query.search, bin.ma_ViTriKho, bin.tenKhachHang, bin.maHang, bin.tenChungLoaiVatTu),
        ),
      }),
      'GET /zund/api/kho-phu-lieu/truc-quan/:id': ({
        params,
      }): ReplyTo<typeof app.getDiagramAttachmentDetail> => {
        const bin = held.locations.find(params.id);
        const cartons = cartonsOn(bin);
        return { diagramDetail: told(bin, cartons), listCarton: cartons.map(held.told) };
      },
      'GET /zund/api/kho-phu-lieu/truc-quan-carton/:id': ({
        params,
      }): ReplyTo<typeof getCartonDiagramDetail> => {
        const carton = held.cartons.find(params.id);
        return { cartonDetail: held.told(carton), listItemDetail: held.contentsOf(carton) };
      },
      'POST /zund/api/kho-phu-lieu/tach-phu-lieu': withRight('updateKhoPL', ({ body }) => {
        held.split(body.id_ItemDetail, body.soLuong_Tach);
        return { code: 200, message: 'Đã tách phụ liệu' };
      }),
      'POST /zund/api/kho-phu-lieu/chuyen-thung': withRight('updateKhoPL', ({ body }) => {
        // The target is found before the first move, so an unknown code leaves the items where
        // they are.
        const target = held.cartonWithCode(body.qrcode);
        if (!target) throw new Refusal(404, 'TH_404', 'Không tìm thấy thùng có mã này');
        // move passes on the item object itself, so the stock still knows which planned line it
        // came from.
        for (const id of body.id_ItemDetail) held.move(id, target);
      }),
      'GET /zund/api/kho-phu-lieu/report-stock': ({
        query,
      }): ReplyTo<typeof stock.getListStockReportInventoryAttachment> => ({
        listKho: accessoryWarehouses,
        listStock: sectionsBy(
          inStock()
            .filter(({ id_Kho }) => String(id_Kho) === query.id_Kho)
            .flatMap(carton => carton.items.map(item => ({ ...item, days: ageOf(carton) }))),
          ({ id_NPL }) => id_NPL,
        ).map(({ data: items }) => ({
          ...part(items[0], 'maHang', 'tenChungLoaiVatTu', 'tenMau', 'tenCo'),
          soLuong_DaNhap: exact(items.reduce((sum, { soLuong }) => sum + soLuong, 0)),
          soLuong_ConLai: exact(items.reduce((sum, item) => sum + leftOf(item), 0)),
          soNgay_LuuKho: Math.max(...items.map(({ days }) => days)),
        })),
      }),
      'GET /zund/api/kho-phu-lieu/report-attachment-inventory': ({
        query,
      }): ReplyTo<typeof stock.getListReportAttachmentInventory> => {
        // Taken from the cartons rather than the bins. Cartons without a location therefore count
        // in the age bands, but not in listTrucQuan.
        const cartons = inStock().filter(({ id_Kho }) => String(id_Kho) === query.id_Kho);
        // With no stock the result is an empty list instead of four bands of 0. Otherwise each
        // carton falls in one band: at 200 days it fails the end of the second, 180, and passes
        // that of the third, 365.
        return {
          listKho: accessoryWarehouses,
          listTrucQuan: binsOf(query.id_Kho).map(bin => part(bin, 'soLuong', 'soLuong_Thung')),
          result: cartons.length
            ? ages.map(([ten_StockTime, end, maMau], index) => ({
                id_StockTime: index + 1,
                ten_StockTime,
                maMau,
                soLuong: quantityOf(
                  cartons.filter(
                    carton => ageOf(carton) < end && (!index || ageOf(carton) >= ages[index - 1][1]),
                  ),
                ),
              }))
            : [],
        };
      },
    },
  };
};
