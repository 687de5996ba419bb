/*
 * Answers the gate requests: it checks scanned codes, remembers each person's latest passage and
 * lists carts with a shelf position for the report. Checking and recording both go through
 * `gateOf`, so an unknown code is refused the same way in both. Passages live in memory only,
 * while the carts are worked out from the cutting room's baskets at each request.
 */
import type * as app from '@/features/site/gate/requests';
import type { NewPassage, TrackingEmpItem, TrackingEmpReportItem } from '@/features/site/gate/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { branches } from '../company';
import { Refusal } from '../http';
import { roomOf } from '../production/cutting/room';
import { page, part } from '../records';

const PAGE = 20;

/** Each branch has a gate for people and one for goods, with their codes on the wall. */
const gates = branches.flatMap(({ maCN, tenCN }) =>
  ['Cổng chính', 'Cổng hàng'].map((name, index) => ({
    qrCode: `CONG-${maCN}-${index + 1}`,
    name: `${name} ${tenCN}`,
  })),
);
/**
 * Takes `unknown` because the code comes straight from the request body; anything but an exact
 * match is refused.
 */
const gateOf = (qrCode: unknown) => {
  const gate = gates.find(held => held.qrCode === qrCode);
  if (!gate) throw new Refusal(404, 'GATE_404', 'Mã QR này không phải của cổng nào');
  return gate;
};

const reasons = ['Đi lấy hàng', 'Đi lấy BTP', 'Đi khám bệnh', 'Việc gia đình'].map((name, index) => ({
  id: index + 1,
  name,
}));

/** Passages through the gates, and the carts of cut parts for the gates' report. */
export const gate: Area = accounts => {
  // Keyed by `maNS`. A new passage replaces the one before, so there is no history, and a person
  // without passages gets undefined.
  const last = new Map<string, TrackingEmpItem>();
  const room = roomOf(accounts);
  /** Carts with their position in the shelves of their branch: each row has three levels of four places. */
  const carts = () => {
    // Number of carts placed so far in each branch, so every branch starts again at the first
    // place.
    const places = new Map<string, number>();
    // `map` makes a new array, so the sort leaves the order of the shared baskets alone. Positions
    // are given before the report filters by branch, so a cart keeps its place whichever branches
    // are asked for.
    return room.baskets.all
      .map(basket => ({ basket, lay: room.layRow(room.lays.find(basket.id_ThuTuTrai)) }))
      .sort((a, b) => a.lay.maChiNhanh.localeCompare(b.lay.maChiNhanh))
      .map(({ basket, lay }): TrackingEmpReportItem & { maChiNhanh: string } => {
        // Counts from 0, with 12 places to a row. Index 17 gives row 1 + 1 = 2, level 1 + (4 % 3)
        // = 2 and place 1 + 1 = 2.
        const index = places.get(lay.maChiNhanh) ?? 0;
        places.set(lay.maChiNhanh, index + 1);
        return {
          maChiNhanh: lay.maChiNhanh,
          tenChiNhanh: lay.tenChiNhanh,
          soDay: String(1 + Math.floor(index / 12)),
          soTang: String(1 + (Math.floor(index / 4) % 3)),
          soViTri: String(1 + (index % 4)),
          qrCode_Cart: `XE-${String(basket.id_GioPhoiKien).padStart(4, '0')}`,
          maHang: lay.maHang,
          soLuong: basket.soSanPham_PhoiKien,
          thuTuBanCat: String(lay.thuTuTrai),
          ngayCat: lay.ngayTrai,
        };
      });
  };
  return {
    routes: {
      'POST /zund/api/gate/check': ({ body }): ReplyTo<typeof app.onCheckQr> => ({
        results: part(gateOf(body.qrCode), 'name'),
      }),
      'GET /zund/api/gate/reasons': (): ReplyTo<typeof app.getListLyDo> => ({ results: reasons }),
      'GET /zund/api/gate/passages/last': (_, { maNS }): ReplyTo<typeof app.getLastCheckInOut> => ({
        results: last.get(maNS),
      }),
      'POST /zund/api/gate/passages': ({ body }, { maNS }): ReplyTo<typeof app.insertTrackingEmp> => {
        const { qrCode, lyDo, status } = body as NewPassage;
        // Called only for its refusal, so that no passage is stored for an unknown gate.
        gateOf(qrCode);
        // The reason is required on the way out but isn't kept with the passage.
        if (status === 'OUT' && !lyDo) throw new Refusal(400, 'GATE_400', 'Ra cổng phải có lý do');
        const passage = { qrCode, createdAt: new Date().toISOString() };
        last.set(maNS, passage);
        return { results: passage };
      },
      'GET /zund/api/gate/report': withRight(
        'trackingEmpAdmin',
        ({ query }): ReplyTo<typeof app.getReportByListChiNhanh> => {
          // A comma-separated list of branch codes; 'all' anywhere in it lifts the filter.
          const codes = query.lstMaChiNhanh.split(',');
          return {
            results: page(
              carts().filter(({ maChiNhanh }) => codes.includes('all') || codes.includes(maChiNhanh)),
              query,
              PAGE,
            ).map(({ maChiNhanh, ...cart }) => cart),
          };
        },
      ),
    },
  };
};
