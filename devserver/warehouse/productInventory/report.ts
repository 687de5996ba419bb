/*
 * Answers three read-only requests about finished goods: a stock list by PO, a report on how full
 * a branch is, and the look-up of a location by its scanned code. The first two settle the branch,
 * take the goods still on its shelves and add them up with the same helper. Nothing is stored
 * here, so the figures are worked out anew on each request from the records in `stock.ts`.
 */
import type { getInventoryVisualReport } from '@/features/warehouse/productInventory/report/requests';
import type { getLocationProductWithScanQRCode } from '@/features/warehouse/productInventory/scan/requests';
import type { getDataProductStock } from '@/features/warehouse/productInventory/stock/requests';

import type { Area, ReplyTo } from '../../area';
import { branches, customers } from '../../company';
import { times } from '../../demo';
import { branchOf, left, locationsOf, piecesLeft, type Shelved, stockOf } from './stock';

const DAY = 86_400_000;
const WEEKS = 35;

/**
 * Hanging goods are counted by the piece, so they add 0 to the cartons but still count among the
 * pieces.
 */
const totals = (held: Shelved[]) => ({
  soLuongThung: held.reduce((sum, it) => sum + (it.goods.order.hangTreo ? 0 : left(it)), 0),
  soLuong_SanPham: piecesLeft(held),
});

/** Number of the week that is `weeks` weeks from now. */
const weekFrom = (weeks: number) => {
  const date = new Date(Date.now() + weeks * 7 * DAY);
  // Weeks run in blocks of seven days from 1 January UTC, whatever the weekday: 7 January is still
  // in week 1, 8 January starts week 2.
  return 1 + Math.floor((date.getTime() - Date.UTC(date.getUTCFullYear(), 0, 1)) / (7 * DAY));
};

/** Stock report, and the look-up of scanned location plates. */
export const report: Area = accounts => {
  const stock = stockOf(accounts);
  return {
    routes: {
      'GET /zund/api/product-inventory/stock': ({ query }, user): ReplyTo<typeof getDataProductStock> => {
        const held = stock.shelved(branchOf(query.maCN, user));
        return {
          listChiNhanh: branches,
          listStock: stock.orders.all.flatMap(order => {
            // Orders are matched by identity, so goods must refer to the very objects in
            // `stock.orders`.
            const ofOrder = held.filter(({ goods }) => goods.order === order);
            // Without this, a PO with no stock in the branch would be listed with zeros.
            if (!ofOrder.length) return [];
            // The PO's age is that of its earliest arrival; later arrivals at the same location
            // don't change `since`.
            const oldest = Math.min(...ofOrder.map(({ since }) => Date.parse(since)));
            return {
              maHang: order.maHang,
              po_no: order.po_No,
              ...totals(ofOrder),
              thoiGian_LuuKho: Math.max(0, Math.floor((Date.now() - oldest) / DAY)),
              ma_ViTriKhoTP: [...new Set(ofOrder.map(({ location }) => location.maViTri))].join(', '),
            };
          }),
        };
      },
      'GET /zund/api/product-inventory/report': (
        { query },
        user,
      ): ReplyTo<typeof getInventoryVisualReport> => {
        const maCN = branchOf(query.maCN, user);
        const held = stock.shelved(maCN);
        const places = locationsOf(maCN);
        const room = places.reduce((sum, { sucChua }) => sum + sucChua, 0);
        // Fill level in percent: 300 pieces where 1200 fit give 25. The forecast adds 9.3 points a
        // week to it, up to 71.5%, and after six weeks starts again at 25.0%.
        const now = (piecesLeft(held) / room) * 100;
        return {
          listChiNhanh: branches,
          stockTime: new Date().toISOString(),
          listBaoCao: customers.map(tenKhachHang => ({
            tenKhachHang,
            ...totals(held.filter(({ goods }) => goods.order.tenKhachHang === tenKhachHang)),
          })),
          listViTri: places.map(place => ({
            phanTram: Math.round(
              (piecesLeft(held.filter(({ location }) => location === place)) / place.sucChua) * 100,
            ),
          })),
          // The stock grows until the next shipment, which empties it.
          duBaoKho: times(WEEKS, week => ({
            tuan: `Tuần ${weekFrom(week - 1)}`,
            sucChua: `${(now + ((week - 1) % 6) * 9.3).toFixed(1)}%`,
          })),
        };
      },
      'GET /zund/api/product-inventory/scan_location': ({
        query,
      }): ReplyTo<typeof getLocationProductWithScanQRCode> => ({
        result: { id_ViTriKho: stock.locations.all.find(({ qr_Code }) => qr_Code === query.qrcode)?.id ?? 0 },
      }),
    },
  };
};
