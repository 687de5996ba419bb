/*
 * Takes in exam papers by QR code and checks in party members by card number and birth date.
 * Papers and attendance live in memory, created when exams() runs, and change through the two POST
 * routes. A paper is collected once and a member is checked in once; a repeat gets a refused()
 * answer and changes nothing.
 */
import type * as app from '@/features/engagement/exams/requests';
import type { BaiThiItem, DiemDanhItem, NewAttendance } from '@/features/engagement/exams/types';

import type { Area, ReplyTo } from '../area';
import { colleagues } from '../company';
import { day, written } from '../demo';
import { records } from '../records';
import { partyMembers } from './party';

/** If the code of a paper or card exists, a refusal is sent with status 200. */
const refused = (message: string) => ({ code: 'CHECKIN_409', message });
const done = (message: string) => ({ code: 'CHECKIN_200', message });

export const exams: Area = () => {
  // One paper per colleague, looked up by qrcode: index 0 becomes id 1 with code BT-0001.
  const papers = records(
    colleagues.map(({ maNS }, index): BaiThiItem => ({
      id_QRCode: index + 1,
      maNS,
      thoiGian_ThuBai: null,
      qrcode: `BT-${String(index + 1).padStart(4, '0')}`,
    })),
    'qrcode',
    'CHECKIN_404',
    'Mã QR này không phải của bài thi nào',
  );
  // The birth date is turned round for the app: 03/02/1990 becomes 1990-02-03.
  const cardOf = ({ person: { hoTen, soCMT, ngaySinh } }: (typeof partyMembers)[number]) => ({
    hoTen,
    cccd: soCMT,
    ngaySinh: ngaySinh.split('/').reverse().join('-'),
  });
  // Some members are already present.
  const present: DiemDanhItem[] = partyMembers
    .slice(3, 6)
    .map(member => ({ ...cardOf(member), thoiGian: day(0, 7) }));
  return {
    routes: {
      'GET /zund/api/checkin/baithi': ({ query }): ReplyTo<typeof app.getDataTestWithQRCode> => ({
        result: papers.find(query.qrcode),
      }),
      'POST /zund/api/checkin/baithi': ({ body }) => {
        const paper = papers.find(body.qrcode);
        // A time already set means the paper was collected, so the first time is kept.
        if (paper.thoiGian_ThuBai) return refused(`Bài thi đã thu lúc ${written(paper.thoiGian_ThuBai)}`);
        paper.thoiGian_ThuBai = new Date().toISOString();
        return done('Thu bài thành công');
      },
      'GET /zund/api/diem-danh-dang-vien/list': (): ReplyTo<typeof app.getListDataDiemDanh> => ({
        result: present,
      }),
      'POST /zund/api/diem-danh-dang-vien/create': ({ body }) => {
        const { cccd, ngaySinh } = body as NewAttendance;
        const member = partyMembers.find(({ person }) => person.soCMT === cccd);
        // The sent date is brought into the day/month/year form of the person record before
        // comparing. An unknown card and a wrong date get the same answer.
        if (!member || written(ngaySinh).slice(0, 10) !== member.person.ngaySinh)
          return refused('Không có trong danh sách đảng viên');
        // Compared by cccd because present holds cards, not members.
        if (present.some(other => other.cccd === cccd)) return refused(`${member.person.hoTen} đã điểm danh`);
        present.push({ ...cardOf(member), thoiGian: new Date().toISOString() });
        return done('Điểm danh thành công');
      },
    },
  };
};
