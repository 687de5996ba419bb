/*
 * Turns a scanned carton label into the details of a carton and its fabric. The number in the
 * label picks a carton, the carton's item leads to an issue order, and that order's first roll
 * supplies the fabric fields.
 */
import type { getSHUQRCodeDetail } from '@/features/production/tracing/requests';

import type { Area, ReplyTo } from '../../area';
import { branches } from '../../company';
import { pick } from '../../demo';
import { Refusal } from '../../http';
import { allGoods } from '../../warehouse/productInventory/goods';
import { issueOrdersOf, numberOf } from '../../warehouse/smartInventory/exportMaterial';

const cartons = allGoods.filter(({ order }) => !order.hangTreo);

/** The company's own carton labels: "SHU-" and a number, such as "SHU-7". */
export const tracing: Area = accounts => ({
  routes: {
    'GET /zund/api/shu-qrcode': ({ query }): ReplyTo<typeof getSHUQRCodeDetail> => {
      // The app encodes the code twice, so it has to be decoded once more.
      const [, digits] = /SHU-(\d+)$/.exec(decodeURIComponent(query.qrcode)) ?? [];
      // The label must end in digits: "SHU-7" gives "7", while "SHU-7a" or other text leaves
      // `digits` undefined and ends here.
      if (!digits) throw new Refusal(404, 'SHU_404', 'Không tìm thấy tem thùng');
      const number = Number(digits);
      const { order, contents, pieces, keHoach } = pick(cartons, number);
      // Takes the first issue order for the item that has rolls, since the reply reads its first
      // roll. Each item among `cartons` needs such an order.
      const issued = issueOrdersOf(accounts).all.find(
        ({ maHang, rolls }) => maHang === order.maHang && rolls.length > 0,
      )!;
      const [fabric] = issued.rolls;
      // Position and suffix are derived from the label number, so a label gives the same ones on
      // each scan. Number 7 with a `keHoach` of 5 is carton 3 of 5, and its `po_ChiTiet` ends in
      // "-2".
      return {
        tenChiNhanh: branches[issued.id_Kho - 1].tenCN,
        maHang: `${order.maHang} - FW26`,
        model: order.tenKieuDangSanPham,
        tenCo_SanPham: contents.map(({ TenCo_SanPham }) => TenCo_SanPham).join(', '),
        po_ChiTiet: `${order.po_No}-${1 + (number % 3)}`,
        so_SP: pieces,
        po_Vai: fabric.po_No ?? '',
        lot_Vai: fabric.lot_No,
        tenLoai_PO: 'Bulk',
        so_LenhCap: numberOf(issued),
        ngayCap: issued.ngay,
        stt_Thung: 1 + (number % keHoach),
        soThung: keHoach,
      };
    },
  },
});
