/*
 * Serves transfer bills, which move rolls from one item to another. The target isn't stored on a
 * bill: successorOf derives it from the material's id_NPL whenever a bill is shown, so repeated
 * requests agree. The demo bills are built once from the roll stock. Adding and removing rolls is
 * left to the helpers for issues, which get both that stock and the bill.
 */
import type * as app from '@/features/warehouse/smartInventory/convert/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { pick } from '../../demo';
import { matchesSearch, passes, records } from '../../records';
import { addRolls, demoIssues, type Issue, removeRoll } from './issue';
import { type Material, materials, materialTold, rollTold, stockOf, warehouses } from './stock';

/** Returns the material that a roll becomes when it is moved to the next item. */
const successorOf = ({ id_NPL }: Material) => pick(materials, id_NPL + 7);

/**
 * Bills with an odd number show two items, their own and the successor of their first line; even
 * ones show just their own. Bill 7 becomes PCM-0007 with two. The bill needs at least one line, as
 * lines[0] is read without a check.
 */
const noteOf = ({ number, lines, ...note }: Issue) => ({
  id_PhieuXuatKho: number,
  so_PhieuXuatKho: `PCM-${String(number).padStart(4, '0')}`,
  maHang: [note.maHang, successorOf(lines[0]).maHang].slice(0, 1 + (number % 2)).join(', '),
  tenKhachHang: note.tenKhachHang,
  ten_LoaiXuatKho: 'Xuất chuyển mã hàng',
  ngay_XuatKho: note.ngay,
  tenDayDu_Lap: note.nguoiLap.hoTen,
});

/** Transfers of rolls to another item. */
export const transfers: Area = accounts => {
  const stock = stockOf(accounts);
  // The bills are drawn from the same stock object that addRolls and removeRoll receive later, so
  // both work on the same rolls.
  const notes = records(
    demoIssues(stock, 48, 6, () => false),
    'number',
    'PCM_404',
    'Không tìm thấy phiếu chuyển mã',
  );
  return {
    routes: {
      'GET /zund/api/smart-inventory/phieu-chuyen-ma': ({
        query,
      }): ReplyTo<typeof app.getListBillConvert> => ({
        listKho: warehouses,
        result: notes
          .page(query, 20, note => [
            passes(query.id_Kho, note.id_Kho, '0'),
            matchesSearch(query.search, noteOf(note).so_PhieuXuatKho, note.maHang, note.tenKhachHang),
          ])
          .map(noteOf),
      }),
      'GET /zund/api/smart-inventory/phieu-chuyen-ma/:id': ({
        params,
      }): ReplyTo<typeof app.getBillConvertDetail> => {
        const note = notes.find(params.id);
        // asked and issued are taken out of the line because the app expects them as soLuong_Xuat
        // and soLuong_DaXuat. What remains describes the material, and its successor is derived
        // from that.
        return {
          result: { ...noteOf(note), ten_KhoXuat: note.ten_Kho },
          listPhieuXuat_ChiTiet: note.lines.map(({ asked, issued, ...material }) => ({
            ...materialTold(material),
            id_PhieuXuatKho: note.number,
            id_NPL_Nhap: successorOf(material).id_NPL,
            maHang_Nhap: successorOf(material).maHang,
            soLuong_Xuat: asked,
            soLuong_DaXuat: issued,
          })),
          listPhieuXuat_TheKhoCuon: note.rolls.map(roll => ({
            ...rollTold(roll, 'soLuong_Xuat', 'isKhop_NPL'),
            id_PhieuXuatKho: note.number,
          })),
        };
      },
      'POST /zund/api/smart-inventory/phieu-chuyen-ma/:id': withRight(
        'convertSmartInventory',
        ({ params, body }) => addRolls(stock, notes.find(params.id), body.listTheKhoCuon),
      ),
      'DELETE /zund/api/smart-inventory/phieu-chuyen-ma/:id': withRight(
        'convertSmartInventory',
        ({ params, body }) => removeRoll(stock, notes.find(params.id), body.id_TheKhoCuon),
      ),
    },
  };
};
