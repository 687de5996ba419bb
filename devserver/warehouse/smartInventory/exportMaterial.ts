/*
 * Serves the orders by which fabric leaves the store: a list, the details of one order, and the
 * issue or removal of its rolls. The issues hold the state, and replies are computed from them at
 * each request, so totals and status follow a change without being stored. Both writing routes
 * hand the stock and the issue together to the shared functions in `./issue`, which keep the two
 * in step.
 */
import type * as app from '@/features/warehouse/smartInventory/exportMaterial/requests';
import type { LenhCapDetail } from '@/features/warehouse/smartInventory/exportMaterial/types';

import { type Area, type ReplyTo, shared, withRight } from '../../area';
import { written } from '../../demo';
import { matchesSearch, part, passes, records } from '../../records';
import { addRolls, demoIssues, type Issue, removeRoll, totalOf } from './issue';
import { materialTold, rollTold, stockOf, warehouses } from './stock';

/**
 * Pads the number to four digits, so order 7 reads LC-0007. The search compares with this text
 * too.
 */
export const numberOf = ({ number }: Issue) => `LC-${String(number).padStart(4, '0')}`;

/**
 * Generates 80 orders; the 3 shifts which item each one gets. No `isCut` is passed, so its default
 * of true holds for all of them, and a removed roll is given back with the same flag.
 */
export const issueOrdersOf = shared(accounts =>
  records(demoIssues(stockOf(accounts), 80, 3), 'number', 'LC_404', 'Không tìm thấy lệnh cấp'),
);

/**
 * The issued total comes from the rolls, not from the lines. A roll whose material was not
 * requested therefore counts here, although it raises no line's `issued` and does not help to
 * complete the order.
 */
const orderOf = ({ lines, rolls, ...order }: Issue): LenhCapDetail => ({
  id_LenhCapNguyenLieu: order.number,
  so_LenhCap: numberOf({ lines, rolls, ...order }),
  maHang: order.maHang,
  tenKhachHang: order.tenKhachHang,
  ngay_Cap: order.ngay.slice(0, 10),
  soLuong_YeuCau: totalOf(lines.map(({ asked }) => asked)),
  soLuong_Xuat: totalOf(rolls.map(({ soLuong_Xuat }) => soLuong_Xuat)),
  tenDangNhap_YeuCau: order.nguoiLap.username,
  id_KhoXuat: order.id_Kho,
});

/** Status of an order: 5 once everything is issued, otherwise 4. */
const stateOf = ({ lines }: Issue) => (lines.every(({ asked, issued }) => issued >= asked) ? 5 : 4);

/** Orders by which the factory asks the store for fabric. */
export const issueOrders: Area = accounts => {
  // The orders were generated from the stock of the same accounts, so the roll ids in them can be
  // found in `stock`.
  const stock = stockOf(accounts);
  const orders = issueOrdersOf(accounts);
  return {
    routes: {
      'GET /zund/api/smart-inventory/lenh-cap-nguyen-lieu': ({
        query,
      }): ReplyTo<typeof app.getListExportMaterial> => ({
        listKho: warehouses,
        result: orders
          .page(query, 30, order => [
            passes(query.status, stateOf(order)),
            passes(query.id_Kho, order.id_Kho, '0'),
            matchesSearch(query.search, orderOf(order).so_LenhCap, order.maHang),
          ])
          // The app shows this day without formatting it.
          .map(order => ({
            ...part(
              orderOf(order),
              'id_LenhCapNguyenLieu',
              'so_LenhCap',
              'maHang',
              'soLuong_YeuCau',
              'soLuong_Xuat',
            ),
            ngay_Cap: written(order.ngay).slice(0, 10),
          })),
      }),
      'GET /zund/api/smart-inventory/lenh-cap-nguyen-lieu/:id': ({
        params,
      }): ReplyTo<typeof app.getExportMaterialDetail> => {
        // Splits each line into its two quantities and the material that is left. The rolls carry
        // `isKhop_NPL`, which marks those that match a requested material.
        const order = orders.find(params.id);
        return {
          result: orderOf(order),
          listLenhCap_ChiTiet: order.lines.map(({ asked, issued, ...material }) => ({
            ...materialTold(material),
            soLuong_YeuCauCap: asked,
            soLuong_XuatTheoCuon: issued,
          })),
          listLenhCap_TheKhoCuon: order.rolls.map(roll => rollTold(roll, 'soLuong_Xuat', 'isKhop_NPL')),
        };
      },
      'POST /zund/api/smart-inventory/lenh-cap-nguyen-lieu/:id': withRight(
        'smartInventory',
        ({ params, body }) => addRolls(stock, orders.find(params.id), body.listTheKhoCuon),
      ),
      'DELETE /zund/api/smart-inventory/lenh-cap-nguyen-lieu/:id': withRight(
        'smartInventory',
        ({ params, body }) => removeRoll(stock, orders.find(params.id), body.id_TheKhoCuon),
      ),
    },
  };
};
