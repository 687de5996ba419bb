import type * as app from '@/features/qa_leader/services';

import type { Area, ReplyTo } from '../area';

const solutions: [cause: string, solutions: [name: string, department: string, unreachable?: string][]][] = [
  [
    'Tay nghề công nhân',
    [
      ['Hướng dẫn lại thao tác', 'Tổ trưởng chuyền'],
      ['Đổi người may', 'Tổ trưởng chuyền'],
    ],
  ],
  [
    'Máy chưa chỉnh đúng',
    [
      ['Chỉnh lại máy', 'Tổ cơ điện'],
      ['Thay kim, thay chỉ', 'Tổ cơ điện'],
    ],
  ],
  ['Rập sai', [['Kiểm tra lại rập', 'Phòng Kỹ thuật', 'Phòng Kỹ thuật chưa có người nhận thông báo']]],
  [
    'Vải lỗi',
    [
      ['Đổi bán thành phẩm', 'Tổ cắt'],
      ['Báo nhà cung cấp', 'Kho nguyên phụ liệu'],
    ],
  ],
];

const pairs = solutions
  .flatMap(([tenNguyenNhan, ways], cause) =>
    ways.map(([tenGiaiPhap, name, message = 'OK']) => ({
      id_NguyenNhan: cause + 1,
      tenNguyenNhan,
      tenGiaiPhap,
      department: { name, message },
    })),
  )
  .map((pair, place) => ({ ...pair, id_GiaiPhap: place + 1 }));

export const qaLeader: Area = () => ({
  routes: {
    'GET /zund/api/qa-leader/causes': (): ReplyTo<typeof app.getCauses> => ({ results: pairs }),
    'GET /zund/api/qa-leader/notified': ({ query }): ReplyTo<typeof app.getNotified> => {
      const asked = query.id_GiaiPhap.split(',');
      const departments = pairs
        .filter(({ id_GiaiPhap }) => asked.includes(String(id_GiaiPhap)))
        .map(({ department }) => department);
      return {
        results: departments
          .filter(({ name }, place) => departments.findIndex(other => other.name === name) === place)
          .map((department, place) => ({ phongBanID: place + 1, ...department })),
      };
    },
  },
});
