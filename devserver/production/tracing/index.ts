import type { getSHUQRCodeDetail } from '@/features/production/tracing/requests';

import type { Area, ReplyTo } from '../../area';
import { branches } from '../../company';
import { day, pick } from '../../demo';
import { Refusal } from '../../http';
import { allGoods } from '../../warehouse/product_inventory/goods';

const cartons = allGoods.filter(({ order }) => !order.hangTreo);

/** The company's own labels of cartons: "SHU-7" and any other number. */
export const tracing: Area = () => ({
  routes: {
    'GET /zund/api/shu-qrcode': ({ query }): ReplyTo<typeof getSHUQRCodeDetail> => {
      // The app encodes it once more than the query needs.
      const [, digits] = /SHU-(\d+)$/.exec(decodeURIComponent(query.qrcode)) ?? [];
      if (!digits) throw new Refusal(404, 'SHU_404', 'Không tìm thấy tem thùng');
      const number = Number(digits);
      const { order, contents, pieces, keHoach } = pick(cartons, number);
      return {
        tenChiNhanh: pick(branches, number).tenCN,
        maHang: `${order.maHang} - FW26`,
        model: order.tenKieuDangSanPham,
        tenCo_SanPham: contents.map(({ TenCo_SanPham }) => TenCo_SanPham).join(', '),
        po_ChiTiet: `${order.po_No}-${1 + (number % 3)}`,
        so_SP: pieces,
        po_Vai: `PO-${8100 + (number % 30)}`,
        lot_Vai: String(1 + (number % 24)),
        tenLoai_PO: 'Bulk',
        so_LenhCap: `LC-${2000 + number}`,
        ngayCap: day(-(number % 40)),
        stt_Thung: 1 + (number % keHoach),
        soThung: keHoach,
      };
    },
  },
});
