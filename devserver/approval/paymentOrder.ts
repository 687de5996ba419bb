/*
 * Generates payment orders and serves their list, their details and the decisions on them. An
 * order carries its own lines, and its total is summed from them, so list and details agree.
 * Decisions go through `decide`, which changes the stored order in place. Approval takes two
 * steps, from 1 to 4 to 5, while cancelling leads to 2, from which nothing goes on.
 */
import type * as app from '@/features/approval/paymentOrder/requests';
import type { orderReply } from '@/features/approval/paymentOrder/types';

import type { Area, ReplyTo, Sent } from '../area';
import { branches, clerk, customers, type Person } from '../company';
import { day, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { mayDecide, noRight } from './signers';

const SUBMITTED = 1;
const CANCELLED = 2;
const APPROVED_1 = 4;
const APPROVED_2 = 5;

/**
 * Only statuses that can still be approved have an entry. For 2 and 5 the lookup gives undefined,
 * which `decide` treats as already processed.
 */
const nextOf: Record<number, number> = { [SUBMITTED]: APPROVED_1, [APPROVED_1]: APPROVED_2 };

const stages = [SUBMITTED, SUBMITTED, APPROVED_1, APPROVED_2, SUBMITTED, CANCELLED, APPROVED_1];

const kinds = ['Phí cảng biển', 'Phí vận chuyển', 'Phí dịch vụ hải quan'];
const costs = [
  'Phí nâng hạ container',
  'Phí lưu bãi',
  'Phí chứng từ',
  'Cước đường bộ',
  'Phí vệ sinh container',
  'Phí kiểm hóa',
];
/**
 * Parallel to `kinds`: the same index selects the kind of payment and its payee, so both lists
 * must keep the same length and order.
 */
const payees = ['Cảng Vĩnh Phước', 'Vận tải Hải Âu', 'Đại lý hải quan Thuận Thành'];

/**
 * Used on two levels: costs add up to a line's amount, and line amounts to the order's total.
 */
const sum = (amounts: { soTien: number }[]) => amounts.reduce((total, { soTien }) => total + soTien, 0);

function order(number: number) {
  const kind = number % kinds.length;
  const loaiXNK = 1 + (number % 2);
  const lines = times(1 + (number % 4), line => {
    const listThongTin = times(1 + ((number + line) % 4), cost => ({
      ten_ChiPhi: pick(costs, number + line + cost),
      soTien: 150_000 * cost * (1 + ((number + line) % 7)),
    }));
    return {
      so_ToKhai: `${loaiXNK === 1 ? 10 : 30}7${String(number * 10 + line).padStart(8, '4')}`,
      tenChiNhanh: pick(branches, number + line).tenCN,
      tenKhachHang: pick(customers, line),
      soTien: sum(listThongTin),
      listThongTin,
    };
  });
  return {
    id_DeNghiThanhToan: number,
    soDeNghi: `ĐNTT-${String(number).padStart(4, '0')}`,
    ngayDeNghi: day(-Math.floor(number / 4)),
    thanhTien: sum(lines),
    ten_LoaiThanhToan: kinds[kind],
    loaiXNK,
    tenLoaiXNK: loaiXNK === 1 ? 'Nhập khẩu' : 'Xuất khẩu',
    trangThai: pick(stages, number),
    nguoiDeNghi: clerk(number).hoTen,
    donViThuHuong: payees[kind],
    noiDung: number % 5 ? `Thanh toán ${kinds[kind].toLowerCase()} tháng này` : null,
    lines,
  };
}
type Order = ReturnType<typeof order>;

function decide(order: Order, { loaiPheDuyet }: Record<string, unknown>, user: Person) {
  const next = nextOf[order.trangThai];
  const cancels = loaiPheDuyet === 'huyDuyet';
  if (!cancels && loaiPheDuyet !== 'pheDuyet')
    throw new Refusal(400, 'TT_400', 'Loại phê duyệt không hợp lệ');
  // Cancelling is possible from every status but CANCELLED, even after the final approval.
  // Approving also needs a next status.
  if (order.trangThai === CANCELLED || (!cancels && !next))
    throw new Refusal(409, 'TT_409', 'Đề nghị đã được xử lý, vui lòng tải lại');
  // The first approval asks for level 1, which a chief accountant has; anything later, including
  // cancelling an approved order, asks for level 2 and so the director. The missing right is
  // returned and not thrown, unlike in the overtime requests.
  if (!mayDecide(user, order.trangThai === SUBMITTED ? 1 : 2)) return noRight;
  order.trangThai = cancels ? CANCELLED : next;
  return { code: 200, message: cancels ? 'Đã hủy duyệt thanh toán' : 'Phê duyệt thanh toán thành công' };
}

export const paymentOrders: Area = () => {
  const orders = records(
    times(130, order),
    'id_DeNghiThanhToan',
    'TT_404',
    'Không tìm thấy đề nghị thanh toán',
  );
  return {
    routes: {
      'GET /zund/api/approval/xnk_dntt': ({ query }): ReplyTo<typeof app.getListPaymentOrder> => ({
        listDeNghi: orders
          .page(query, 50, order => [
            passes(query.loaiXNK, order.loaiXNK, '0'),
            passes(query.trangThai, order.trangThai, '0'),
            matchesSearch(query.search, order.soDeNghi, order.ten_LoaiThanhToan),
          ])
          .map(order => ({
            id_DeNghiThanhToan: order.id_DeNghiThanhToan,
            soDeNghi: order.soDeNghi,
            ngayDeNghi: order.ngayDeNghi,
            thanhTien: order.thanhTien,
            ten_LoaiThanhToan: order.ten_LoaiThanhToan,
            loaiXNK: order.loaiXNK,
          })),
      }),
      'GET /zund/api/approval/xnk_dntt/:id': ({ params }): Sent<typeof orderReply> => {
        // The reply has the lines beside the order and not inside it. Destructuring makes a new
        // object, so the stored order keeps its lines.
        const { lines, ...order } = orders.find(params.id);
        return { deNghi: order, listChiTiet: lines };
      },
      'PUT /zund/api/approval/xnk_dntt/:id': ({ params, body }, user) =>
        decide(orders.find(params.id), body, user),
    },
  };
};
