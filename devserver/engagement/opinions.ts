/*
 * Holds workers' opinions in memory and lets them move from state 0 (new) through 1 (being
 * handled) to 2 (completed). Officers enter, change and delete opinions, while readers can list
 * and open them. Opinions come in either through an officer's form or through the feedback route
 * for a unit, and both end in add(). Changes and deletions pass through openOne(), which refuses
 * completed opinions. Entering an opinion can also mark chat messages as its source, which changes
 * the data of chatRooms.
 */
import type * as app from '@/features/engagement/opinions/requests';
import type {
  EmployeeFeedback,
  NewOpinion,
  NguoiGiaiQuyetItem,
  WholeOpinion,
} from '@/features/engagement/opinions/types';

import { type Area, type ReplyTo, type UserHandler, withRight } from '../area';
import { colleagues, departments, headOffice, people, type Person, unitChoice, units } from '../company';
import { day, pick, times, written } from '../demo';
import { chatRooms } from '../hrm/chatRooms';
import { Refusal } from '../http';
import { matchesSearch, part, passes, records } from '../records';

const PAGE = 20;
/**
 * OFFICER is needed to change anything under /opinions and to load the form's choices. READER is
 * enough for the list and the details, which accept either right.
 */
const OFFICER = 'tong_hop_y_kien_nguoi_lao_dong';
const READER = 'xem_tong_hop_y_kien_nguoi_lao_dong';

/**
 * Each entry holds a complaint, its cause, the remedy and the result. opinion() leaves out the
 * parts that an opinion in its state can't have yet.
 */
const said: [noiDung: string, nguyenNhan: string, giaiQuyet: string, ketQua: string][] = [
  [
    'Quạt hút cuối chuyền kêu to và không mát, buổi chiều rất nóng',
    'Quạt hút bị mòn bạc đạn',
    'Tổ cơ điện thay bạc đạn, lắp thêm một quạt đứng',
    'Nhiệt độ cuối chuyền giảm 2 độ',
  ],
  [
    'Suất ăn trưa thứ sáu ít rau, nhiều hôm cơm nguội',
    'Bếp chia cơm quá sớm',
    'Chia cơm theo từng đợt xuống nhà ăn',
    'Cơm nóng đến đợt cuối',
  ],
  [
    'Nhà xe không đủ chỗ, xe để ngoài nắng',
    'Khu để xe cũ đang sửa mái',
    'Mở tạm sân sau cho ca sáng',
    'Đủ chỗ cho cả hai ca',
  ],
  [
    'Xin đổi ngày nghỉ bù sang thứ bảy để về quê',
    'Lịch nghỉ bù xếp theo cả chuyền',
    'Tổ trưởng nhận đăng ký trước một tuần',
    'Đã đổi cho 6 người',
  ],
  [
    'Phiếu lương tháng trước thiếu 2 giờ tăng ca',
    'Giờ tăng ca nhập sau ngày chốt',
    'Phòng Nhân sự đối chiếu lại máy chấm công',
    'Bù vào lương tháng này',
  ],
];

/**
 * Maps a person to the fields of an opinion; note that donviID becomes donViID.
 */
const raisedBy = ({ hoTen, tenChucVu, tenPhongBan, tenDonVi, donviID }: Person) => ({
  tenNguoi_YeuCau: hoTen,
  tenChucVu,
  tenPhongBan,
  tenDonVi,
  donViID: donviID,
});
/** An anonymous opinion only shows the unit it comes from. */
const unnamed = { tenNguoi_YeuCau: '', tenChucVu: '', tenPhongBan: '' };

const asHandler = ({ maNS, hoTen, tenChucVu }: Person): NguoiGiaiQuyetItem => ({ maNS, hoTen, tenChucVu });
/**
 * The people offered as handlers in the form, limited to these job codes. Demo opinions take
 * theirs from the same list.
 */
const handlers = people.filter(({ maChucVu }) => ['GD', 'QD', 'KTT', 'NV'].includes(maChucVu)).map(asHandler);

/**
 * donViID is kept for the unit filter and removed again before rows are sent to the app.
 */
type Held = WholeOpinion & { donViID: number };

function opinion(number: number): Held {
  // Numbers 1 to 3 are new, 4 to 8 are being handled, and from 9 on they are completed.
  const trangThai = number < 4 ? 0 : number < 9 ? 1 : 2;
  const [noiDung_PhanAnh, nguyenNhan, giaiQuyet, ketQua] = pick(said, number - 1);
  const person = raisedBy(pick(colleagues, number * 3));
  // Completion comes nine days after the request. Number 9, the first completed one, is requested
  // 27 days ago and completed 18 days ago, so no date lies ahead. Numbers such as 2 and 6 are
  // anonymous: unnamed must come after person to blank the name, post and department, while the
  // unit stays.
  return {
    id_Support: number,
    thoiGian_YeuCau: day(-3 * number, 10),
    ...person,
    ...(number % 4 === 2 && unnamed),
    noiDung_PhanAnh,
    nguyenNhan: trangThai ? nguyenNhan : '',
    giaiQuyet: trangThai ? giaiQuyet : '',
    ketQua: trangThai === 2 ? ketQua : '',
    thoiGian_HoanThanh: trangThai === 2 ? day(-3 * number + 9, 15) : undefined,
    trangThai,
    listNguoiGiaiQuyet: trangThai ? [pick(handlers, number), pick(handlers, number + 1)] : [],
  };
}

const done = (message: string) => ({ code: 'YK_200', message });

export const opinions: Area = accounts => {
  const opinions = records(times(160, opinion), 'id_Support', 'YK_404', 'Ý kiến này không còn nữa');
  const officer = (handle: UserHandler) => withRight(OFFICER, handle);
  // withRight takes a list here, so that officers can read without holding READER as well.
  const reader = (handle: UserHandler) => withRight([OFFICER, READER], handle);

  // Codes have the form donvi- followed by the unit's id, so donvi-3 finds the unit with donViID
  // 3. The head office counts as a unit here. An unknown code gives undefined.
  const unitOf = (code: string) => [headOffice, ...units].find(({ donViID }) => code === `donvi-${donViID}`);
  // The defaults describe a new, anonymous opinion; added is spread last so that given values win.
  // Returns the new id, which the form's route needs for linking messages.
  const add = (added: Pick<Held, 'donViID' | 'tenDonVi' | 'noiDung_PhanAnh'> & Partial<Held>) => {
    const id_Support = opinions.newId();
    opinions.all.unshift({
      id_Support,
      thoiGian_YeuCau: new Date().toISOString(),
      thoiGian_HoanThanh: undefined,
      ...unnamed,
      nguyenNhan: '',
      giaiQuyet: '',
      ketQua: '',
      trangThai: 0,
      listNguoiGiaiQuyet: [],
      ...added,
    });
    return id_Support;
  };
  // Used before changing and before deleting, so a completed opinion can do neither.
  const openOne = (id: unknown) => {
    const held = opinions.find(id);
    if (held.trangThai === 2)
      throw new Refusal(409, 'YK_409', 'Ý kiến đã hoàn thành, không thay đổi được nữa');
    return held;
  };
  return {
    // The personnel office handles the union's paperwork.
    holders: { QEL000432: [OFFICER, READER, 'reportView', 'chatView'] },
    routes: {
      'GET /zund/api/support-cong-doan/opinions': reader(
        ({ query }): ReplyTo<typeof app.getListSupportCongDoan> => ({
          results: opinions
            .page(query, PAGE, row => [
              written(row.thoiGian_YeuCau).slice(6, 10) === query.nam,
              passes(query.donViID, row.donViID, '0'),
              passes(query.trangThai, row.trangThai, '-1'),
              matchesSearch(query.search, row.tenNguoi_YeuCau, row.noiDung_PhanAnh, row.tenPhongBan),
            ])
            .map(({ listNguoiGiaiQuyet, donViID, ...row }) => ({
              ...row,
              nguoiGiaiQuyet: listNguoiGiaiQuyet.map(({ hoTen }) => hoTen).join(', '),
            })),
          listDonVi: [headOffice, ...units].map(unitChoice),
        }),
      ),
      'GET /zund/api/support-cong-doan/opinions/:id': reader(
        ({ params }): ReplyTo<typeof app.getSupportCongDoanDetail> => {
          // Takes donViID out of the answer; told is a new object, so the stored opinion keeps it.
          const { donViID, ...told } = opinions.find(params.id);
          return told;
        },
      ),
      'PUT /zund/api/support-cong-doan/opinions/:id': officer(({ params, body }) => {
        const held = openOne(params.id);
        const { trangThai, noiDung_PhanAnh, nguyenNhan, giaiQuyet, ketQua, listNguoiGiaiQuyet } =
          body as WholeOpinion;
        // The state may stay or go one step forward. If a colleague has moved an opinion from 0 to
        // 1 meanwhile, a form still sending 0 is refused instead of pulling it back. A jump from 0
        // to 2 is refused as well.
        if (trangThai !== held.trangThai && trangThai !== held.trangThai + 1) {
          throw new Refusal(409, 'YK_409', 'Ý kiến đã được người khác cập nhật');
        }
        // The fields are named one by one so that the id, the request time and the person who
        // raised the opinion can't be replaced by the body.
        Object.assign(held, {
          trangThai,
          noiDung_PhanAnh,
          nguyenNhan,
          giaiQuyet,
          ketQua,
          listNguoiGiaiQuyet,
        });
        // Set once, since openOne() refuses any later change.
        if (trangThai === 2) held.thoiGian_HoanThanh = new Date().toISOString();
        return done('Cập nhật thành công');
      }),
      'DELETE /zund/api/support-cong-doan/opinions/:id': officer(({ params }) => {
        // openOne() has to come first, as it stops the removal of a completed opinion.
        opinions.remove(openOne(params.id).id_Support);
        return done('Đã xóa ý kiến');
      }),
      'GET /zund/api/support-cong-doan/choices': officer(
        (): ReplyTo<typeof app.getDataCreateSupportCongDoan> => ({
          listPhongBan: departments.map(team => part(team, 'phongBanID', 'tenPhongBan', 'tenDonVi')),
          listThongTinNhanSu: people.map(person => ({ ...asHandler(person), phongBanID: person.phongBanID })),
          listNguoiGiaiQuyet: handlers,
        }),
      ),
      'POST /zund/api/support-cong-doan/opinions': officer(({ body }, { maNS: filedBy }) => {
        // The ids and messages are taken out here so that entered doesn't carry them into the
        // stored row.
        const { phongBanID, maNS, messages, ...entered } = body as NewOpinion;
        const person = people.find(other => other.maNS === maNS);
        const department = departments.find(other => other.phongBanID === phongBanID);
        // A known person takes precedence over the chosen department. The department counts when
        // no person matches, and without either the request is refused.
        const from = person ? raisedBy(person) : department;
        if (!from || !entered.noiDung_PhanAnh?.trim()) {
          throw new Refusal(400, 'YK_400', 'Thiếu bộ phận hoặc nội dung phản ánh');
        }
        const { donViID, tenDonVi, tenPhongBan } = from;
        // With a department alone, both values fall back to an empty string and the opinion has no
        // name.
        const { tenNguoi_YeuCau = '', tenChucVu = '' } = person ? raisedBy(person) : {};
        const id = add({ ...entered, donViID, tenDonVi, tenPhongBan, tenNguoi_YeuCau, tenChucVu });
        // The search is limited to rooms that the filing officer belongs to; message ids from
        // other rooms are ignored.
        const rooms = chatRooms(accounts).rooms.all.filter(({ members }) => members.includes(filedBy));
        for (const message of rooms.flatMap(room => room.messages)) {
          // Changes the message held by chatRooms itself, so the chat data carries the link to the
          // opinion.
          if (messages.includes(message.id)) message.id_Support_CongDoan = id;
        }
      }),
      'GET /zund/api/support-cong-doan/check-qr-code': ({
        query,
      }): ReplyTo<typeof app.getEmployeeFeedbackCheckQRCodeExists> => ({
        result: unitOf(query.qr_Code) !== undefined,
      }),
      'POST /zund/api/support-cong-doan/create-y-kien': ({ body }) => {
        const { donViID, noiDung, nguoiGui } = body as EmployeeFeedback;
        // Builds the same code that the QR check receives, so both routes recognise the same
        // units.
        const unit = unitOf(`donvi-${donViID}`);
        if (!unit || !noiDung?.trim()) throw new Refusal(400, 'YK_400', 'Ý kiến chưa có nội dung');
        // Anonymous: the signed-in user isn't recorded.
        add({ ...unitChoice(unit), noiDung_PhanAnh: noiDung, tenNguoi_YeuCau: nguoiGui });
        return done('Cảm ơn bạn đã góp ý');
      },
    },
  };
};
