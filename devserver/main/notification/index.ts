import { readFile } from 'node:fs/promises';
import { basename, join } from 'node:path';

import type * as app from '@/features/main/notification/requests';

import { exportBills, waitsFor } from '../../approval/bills';
import { gatePassesOf, passWaitsFor } from '../../approval/gatePass';
import type { Area, ReplyTo } from '../../area';
import { branches, colleagues, customers, items, type Person } from '../../company';
import { day, pick, times, written } from '../../demo';
import { answered } from '../../http';
import { records } from '../../records';

interface Notification {
  notification_id: number;
  daDoc: boolean;
  thoiGianTao: string;
  hinhAnh: string;
  tenNhom: string;
  noiDung: string;
  phanLoai: string;
  duLieu: Record<string, unknown>;
  nhomChucNang_ID: number;
}

const PAGE = 20;
const WARNINGS = 46;

type Event = [
  phanLoai: string,
  tenNhom: string,
  picture: string,
  noiDung: string,
  duLieu: object,
  nhomChucNang_ID?: number,
];

const defects = (item: string) => `
  <p>Tỷ lệ lỗi của mã hàng <b>${item}</b> đã vượt mức cho phép. Tổ trưởng kiểm tra lại công đoạn trước khi may tiếp.</p>
  <table border="1" cellpadding="8" width="100%">
    <tr style="background: #e6f2ff"><th align="left">Lỗi</th><th>Số lượng</th><th>Tỷ lệ</th></tr>
    <tr><td>Bỏ mũi</td><td align="center">14</td><td align="center">3,5 %</td></tr>
    <tr><td>Lệch đường may</td><td align="center">9</td><td align="center">2,3 %</td></tr>
    <tr><td>Dính dầu</td><td align="center">4</td><td align="center">1,0 %</td></tr>
  </table>
  <p>Mức cho phép: <b style="color: #e50000">2,5 %</b></p>`;

/** Who is told: whoever has the right, or the home tile of the area. What isn't named here concerns everybody. */
const concerned: Record<string, string | number> = {
  'Cảnh báo chất lượng': 6,
  approval: 7,
  PhieuRaCong_Detail: 7,
  calendar: 'calendarUse',
  tintucComment: 'newsView',
  device: 9,
  gembaWalk: 22,
};

interface Waiting {
  bill?: ReturnType<typeof exportBills>['PXVT']['all'][number];
  pass?: ReturnType<typeof gatePassesOf>['all'][number];
}

/** What has happened; the papers in it are some that wait for the person who is told. */
function events(id: number, { bill, pass }: Waiting): Event[] {
  const item = pick(items, id).maHang;
  const person = pick(colleagues, id).hoTen;
  const customer = pick(customers, id);
  const { tenCN } = pick(branches, id);
  const text = `Tỷ lệ lỗi mã hàng ${item} tại ${tenCN} vượt mức cho phép`;
  return [
    [
      'Cảnh báo chất lượng',
      'Cảnh báo',
      'icon_quality',
      text,
      { message: text, details: defects(item) },
      WARNINGS,
    ],
    [
      'approval',
      'Phê duyệt',
      'icon_approval',
      `Phiếu xuất vật tư ${bill?.lines[0].maHang} chờ bạn duyệt`,
      { id: bill?.id, type: 'PXVT' },
    ],
    ['vbnb', 'Văn bản nội bộ', 'icon_document', 'Lịch nghỉ và làm bù quý này', { id, trichDan: 'Lịch nghỉ' }],
    ['calendar', 'Lịch làm việc', 'icon_calendar', `Họp triển khai đơn hàng ${customer}`, { id }],
    [
      'PhieuRaCong_Detail',
      'Phiếu ra cổng',
      'icon_truck',
      `Phiếu ra cổng số ${pass?.id_PhieuXuat_RaCong} chờ bạn duyệt`,
      { id: pass?.id_PhieuXuat_RaCong },
    ],
    ['tintucComment', 'Bản tin', 'icon_news', `${person} đã trả lời bình luận của bạn`, { tinTucID: id }],
    ['HRM_LIKE', 'Mạng nhân sự', 'icon_hrm', `${person} đã thích bài viết của bạn`, { dataRoute: 'HrmPost' }],
    ['device', 'Thiết bị', 'icon_device', `Máy may số ${id} tại ${tenCN} cần sửa chữa`, {}],
    ['gembaWalk', 'Gemba walk', 'icon_gemba', `${person} đã khắc phục một điểm bạn ghi nhận`, { id }],
    ['ADD_SURVEY', 'Khảo sát', 'icon_survey', 'Mời bạn tham gia khảo sát bữa ăn ca', {}],
    ['COMMENT_IDEA', 'Ý tưởng', 'icon_idea', `${person} đã góp ý cho ý tưởng của bạn`, { id }],
    ['SINH_NHAT', 'Công đoàn', 'checkin', 'Chúc mừng sinh nhật các đoàn viên trong tháng', {}],
  ];
}

/** Whether a person's phone listens to a topic of the push service. */
const hears = (person: Person, topic: string) =>
  [
    'all',
    person.maNS,
    person.isBaoVe && person.username,
    person.isNhanVien && 'internal_documents',
    `phongban_${person.phongBanID}`,
    `chinhanh_${person.maChiNhanh}`,
  ].includes(topic);

export const notifications: Area = (accounts, outside) => {
  let lastId = 0;
  const make = (
    [phanLoai, tenNhom, picture, noiDung, duLieu, nhomChucNang_ID = 1]: Event,
    created: string | number,
    daDoc = false,
  ): Notification => ({
    notification_id: ++lastId,
    daDoc,
    thoiGianTao: written(created),
    hinhAnh: picture && `icons/${picture}.png`,
    tenNhom,
    noiDung,
    phanLoai,
    duLieu: { ...duLieu },
    nhomChucNang_ID,
  });

  /** Four a day, the oldest ones read. */
  const received = (maNS: string) => {
    const account = accounts.of(maNS)!;
    const user = accounts.userOf(account);
    const has = [...user.permissions, ...accounts.functionsOf(account).map(({ id }) => id)];
    const bills = exportBills(accounts).PXVT.all.filter(bill => waitsFor(bill, user));
    const passes = gatePassesOf(accounts).all.filter(pass => passWaitsFor(pass, user));
    const event = (id: number) => {
      const all = events(id, { bill: pick(bills, id), pass: pick(passes, id) });
      const told = all.filter(([kind]) =>
        kind === 'vbnb' ? user.isNhanVien : !concerned[kind] || has.includes(concerned[kind]),
      );
      return pick(told, id - 1);
    };
    const hours = [16, 14, 10, 8];
    const all = times(45, n => make(event(n), day(-Math.ceil(n / 4), pick(hours, n - 1)), n > 6));
    return records(all, 'notification_id', 404, 'Không tìm thấy thông báo');
  };
  const held = new Map<string, ReturnType<typeof received>>();
  /** Made when first asked for. */
  const of = (maNS: string) => {
    if (!held.has(maNS)) held.set(maNS, received(maNS));
    return held.get(maNS)!;
  };
  const unread = (maNS: string) => of(maNS).all.filter(({ daDoc }) => !daDoc).length;

  accounts.unread = unread;
  outside.onPush = (topic, title, text, payload: Record<string, any>) => {
    const { type = '', nhomChucNang_ID } = payload;
    // The list knows bills to approve by one kind.
    const kind = ['PXVT', 'PXTP'].includes(type) ? 'approval' : type;
    for (const person of accounts.people) {
      if (hears(person, topic))
        of(person.maNS).all.unshift(make([kind, title, '', text, payload, nhomChucNang_ID], Date.now()));
    }
  };

  return {
    open: {
      'GET /office_files/icons/:name': async ({ params, response }) => {
        const picture = join(__dirname, '../../../app/assets/images/icon', basename(params.name));
        response.writeHead(200, { 'content-type': 'image/png', 'cache-control': 'max-age=3600' });
        response.end(await readFile(picture));
        return answered;
      },
    },
    routes: {
      'GET /zund/api/notifications': ({ query }, { maNS }): ReplyTo<typeof app.getPage> => ({
        results: of(maNS).page(query, PAGE),
        badgeNumber: unread(maNS),
      }),
      'PUT /zund/api/notifications/read-all': (_call, { maNS }) =>
        of(maNS).all.forEach(notification => (notification.daDoc = true)),
      'PUT /zund/api/notifications/:id/read': ({ params }, { maNS }) => {
        of(maNS).find(params.id).daDoc = true;
        return { badgeNumber: unread(maNS) };
      },
    },
  };
};
