/*
 * Serves the bills by which fabric leaves a warehouse: their list and details, adding and removing
 * rolls, and two ways to choose a roll, by scanning or from suggestions. The bills are kept as
 * issues under internal field names, and `billOf` translates them into the fields of the
 * responses. Adding and removing is left to the helpers for issues, which receive the stock
 * together with the bill. Both of these routes need the right `smartInventory`, while reading
 * doesn't.
 */
import type * as app from '@/features/warehouse/smartInventory/supplyBill/requests';

import { type Area, type ReplyTo, shared, withRight } from '../../area';
import { branches } from '../../company';
import { pick } from '../../demo';
import { matchesSearch, page, passes, records } from '../../records';
import { addRolls, demoIssues, type Issue, removeRoll, wholeRolls } from './issue';
import { materialTold, rollTold, stockOf, warehouses } from './stock';

const BILLS = 70;

/**
 * The bills are built on the stock of the same accounts, so their rolls and the stock cards come
 * from one source.
 */
export const supplyBillsOf = shared(accounts => {
  const stock = stockOf(accounts);
  // The second group is given 71 as its start, just after the 70 generated bills. `number` is the
  // key of the records and also makes the visible bill number, so the two ranges must not overlap.
  const all = [...demoIssues(stock, BILLS, 0, number => number % 4 > 0), ...wholeRolls(stock, BILLS + 1)];
  return records(all, 'number', 'PXK_404', 'Không tìm thấy phiếu xuất kho');
});

/**
 * Translates an issue into the head of a bill, used by the list, the search and the details. Issue
 * 7 becomes `PXK-0007`. Fabric for cutting has no receiving warehouse; any other issue is a
 * transfer, and its receiver is the third warehouse.
 */
const billOf = ({ number, ngay, nguoiLap, ...issue }: Issue) => ({
  id_PhieuXuatKho: number,
  so_PhieuXuatKho: `PXK-${String(number).padStart(4, '0')}`,
  ngay_XuatKho: ngay,
  maHang: issue.maHang,
  tenKhachHang: issue.tenKhachHang,
  ten_KhoNhap: issue.isCut ? undefined : warehouses[2].ten_Kho,
  ten_LoaiXuatKho: issue.isCut ? 'Xuất sản xuất' : 'Xuất chuyển kho',
  tenDayDu_Lap: nguoiLap.hoTen,
});

/** Bills for issuing fabric, and the look-ups that they share with the issue orders. */
export const supplyBills: Area = accounts => {
  const stock = stockOf(accounts);
  // The list is searched by the formatted number, so both "PXK-0007" and a part of it can be
  // typed, although the record itself holds just 7.
  const bills = supplyBillsOf(accounts);
  // A scan can return several rolls, as some share a label, and proposes all that is left on each
  // as the quantity to issue. Suggestions leave out rolls that are used up and put the earliest
  // arrival first, so that old fabric goes out before new. Sorting there works on the array that
  // `filter` has created and doesn't reorder the stock.
  return {
    routes: {
      'GET /zund/api/smart-inventory/phieu-xuat-kho': ({
        query,
      }): ReplyTo<typeof app.getInventoryListSupplyBill> => ({
        listKho: warehouses,
        result: bills
          .page(query, 30, bill => [
            passes(query.id_Kho, bill.id_Kho, '0'),
            matchesSearch(query.search, billOf(bill).so_PhieuXuatKho, bill.maHang, bill.tenKhachHang),
          ])
          .map(bill => ({ ...billOf(bill), tenChiNhanh: pick(branches, bill.id_Kho - 1).tenCN })),
      }),
      'GET /zund/api/smart-inventory/phieu-xuat-kho/:id': ({ params }): ReplyTo<typeof app.getSupplyBill> => {
        // The lines of the bill compare the quantity asked for with the quantity issued for each
        // material, while the rolls show what was really taken. A note appears on bills 1, 7, 13
        // and so on, so that bills with and without one can be tried.
        const bill = bills.find(params.id);
        return {
          result: {
            ...billOf(bill),
            ten_KhoXuat: bill.ten_Kho,
            ghiChu: bill.number % 6 === 1 ? 'Xuất trước cho chuyền may mẫu' : '',
          },
          listPhieuXuat_ChiTiet: bill.lines.map(({ asked, issued, ...material }) => ({
            ...materialTold(material),
            id_NPL_Nhap: material.id_NPL,
            soLuong_LenhXuat: asked,
            soLuong_DaXuat: issued,
          })),
          listPhieuXuat_TheKhoCuon: bill.rolls.map(roll => ({
            ...rollTold(roll, 'soLuong_Xuat', 'isKhop_NPL'),
            id_PhieuXuatKho: bill.number,
          })),
        };
      },
      'POST /zund/api/smart-inventory/phieu-xuat-kho/:id': withRight('smartInventory', ({ params, body }) =>
        addRolls(stock, bills.find(params.id), body.listTheKhoCuon),
      ),
      'DELETE /zund/api/smart-inventory/phieu-xuat-kho/:id': withRight('smartInventory', ({ params, body }) =>
        removeRoll(stock, bills.find(params.id), body.id_TheKhoCuon),
      ),
      'GET /zund/api/smart-inventory/the-kho-cuon-xuat': ({
        query,
      }): ReplyTo<typeof app.supplyBillScanQRCode> => ({
        result: stock
          .scan(query.qr_Code)
          // The app doesn't show `tenCo_VatTu`, but sends it back.
          .rolls.map(roll => ({
            ...rollTold(roll, 'color_Code', 'tenCo_VatTu'),
            soLuong_Xuat: roll.soLuong_Ton,
          })),
      }),
      'GET /zund/api/smart-inventory/the-kho-cuon-goi-y': ({
        query,
      }): ReplyTo<typeof app.getListSupplySuggesstion> => ({
        result: page(
          stock.rolls.all
            .filter(
              roll =>
                String(roll.id_NPL) === query.id_NPL &&
                passes(query.id_Kho, roll.id_Kho, '0') &&
                roll.soLuong_Ton > 0 &&
                matchesSearch(query.search, roll.roll_No, roll.lot_No, roll.maHang, roll.ma_ViTriKho),
            )
            .sort((a, b) => (a.ngay_NhapKho ?? '').localeCompare(b.ngay_NhapKho ?? '')),
          query,
          30,
        ).map(roll => rollTold(roll, 'soKien', 'ngay_NhapKho')),
      }),
    },
  };
};
