/*
 * Serves three kinds of office work, each behind its own right: deciding on readers' comments,
 * resetting passwords and changing server settings. Comments and settings are copied into memory
 * when the area is created; passwords are changed in the shared accounts. Each kind of change
 * raises one counter, which the synchronising route reports and sets back to zero.
 */
import { digits } from '../accounts';
import { type Area, withRight } from '../area';
import { newcomer } from '../company';
import { day } from '../demo';
import { Refusal } from '../http';
import { found, records } from '../records';

const news = {
  match: 'Giải bóng đá Xưởng may Bình Minh 2026',
  canteen: 'Thực đơn mới của nhà ăn từ tháng này',
  safety: 'Tập huấn phòng cháy chữa cháy quý 3',
};

/** Readers' comments on the news that wait for approval, the newest first. */
const comments: [maNS: string, title: string, noiDung: string][] = [
  ['QEL000405', news.match, 'Chuyền 5 cố lên!'],
  ['QEL000203', news.canteen, 'Món canh chua hôm qua rất ngon, cảm ơn các cô chú nhà bếp.'],
  [newcomer.maNS, news.match, 'Ai cần xem lịch thi đấu thì vào https://demo.invalid/lich-thi-dau nhé.'],
  ['QEL000304', news.safety, 'Tổ bảo vệ đã đăng ký đủ người.'],
  ['QEL000102', news.match.toUpperCase(), 'Phòng chất lượng xin đăng ký thêm một đội.'],
  ['QEL000405', news.canteen, 'Có thể thêm món chay vào thứ Hai không ạ?'],
  [newcomer.maNS, news.safety, 'Buổi tập huấn có tính giờ làm thêm không?'],
  ['QEL000203', news.match, 'Kho nguyên phụ liệu sẽ bảo vệ chức vô địch!'],
  ['QEL000102', news.canteen, 'Nhà ăn nên mở cửa sớm hơn 15 phút.'],
  ['QEL000304', news.match, 'Bãi xe phía sau sẽ mở cho khán giả.'],
  ['QEL000405', news.safety, 'Cho em hỏi tập trung ở cổng nào ạ?'],
  ['QEL000102', news.safety, 'Tài liệu lần trước có lỗi ở trang 3.'],
  [newcomer.maNS, news.canteen, 'Cơm hơi khô.\nMong nhà bếp điều chỉnh.'],
  ['QEL000203', news.safety, 'Kho đã thay bình chữa cháy mới.'],
];
const PAGE = 8;

/**
 * A function, so that each call makes new objects: the settings route writes into them.
 */
const configs = () => [
  {
    code: 'APP_NOTICE',
    name: 'Thông báo trên trang chủ',
    value: 'Chúc một ngày làm việc an toàn' as unknown,
  },
  { code: 'MAX_UPLOAD_MB', name: 'Dung lượng ảnh tối đa (MB)', value: 12.5 },
  { code: 'NEWS_COMMENT', name: 'Cho phép bình luận bản tin', value: true },
  { code: 'MEAL_CLOSE_HOUR', name: 'Giờ chốt suất ăn', value: 9 },
  { code: 'GUEST_SIGNUP', name: 'Khách tự đăng ký vào cổng', value: false },
  { code: 'REPORT_BRANCHES', name: 'Chi nhánh trong báo cáo', value: ['01', '02', '03'] },
];

/** The value as the setting's kind wants it; a form carries nothing but texts. */
function readValue(kept: unknown, text: string): unknown {
  if (typeof kept === 'string') return text;
  // `Number('')` would be 0, so an empty text is turned into 'x', which gives `NaN` and is refused
  // below. '12.5' becomes 12.5, and for a switch 'true' becomes `true` while 'yes' finds nothing
  // and is refused.
  const value = typeof kept === 'number' ? Number(text || 'x') : { true: true, false: false }[text];
  if (value === undefined || Number.isNaN(value)) {
    throw new Refusal(400, 'VALUE_INVALID', 'Giá trị không hợp lệ');
  }
  return value;
}

export const admin: Area = (accounts, outside) => {
  // Ids and times fall with the place in the list: place 5 gets id 895 and `day(-1, 16)`. Authors
  // without an account get the newcomer's name and no picture.
  const list = comments.map(([maNS, tinTucTieuDe, noiDung], place) => ({
    id: 900 - place,
    hoTen: accounts.of(maNS)?.person.hoTen ?? newcomer.hoTen,
    avatarUrl: accounts.of(maNS)?.person.avatarUrl ?? '',
    createTime: day(-Math.floor(place / 4), 17 - (place % 4)),
    noiDung,
    tinTucTieuDe,
  }));
  const pending = records(list, 'id', 'COMMENT_GONE', 'Bình luận không còn chờ duyệt');
  const settings = records(configs(), 'code', 'CONFIG_UNKNOWN', 'Không có thông số cấu hình này');
  /** Changes that the other database doesn't know yet. */
  let unsynchronised = 3;

  // Serves both accepting and deleting, as either way the comment just leaves the waiting list.
  // Removing comes first, so a decision that fails there isn't counted.
  const decide = withRight('commentManage', ({ params }) => {
    pending.remove(params.id);
    unsynchronised++;
  });

  return {
    rights: ['commentManage', 'passwordReset', 'serverAdmin', 'salaryAdmin'],
    routes: {
      'GET /zund/api/news/comments/pending': withRight('commentManage', ({ query }) => ({
        results: pending.page(query, PAGE),
      })),
      'PUT /zund/api/news/comments/:id/accept': decide,
      'DELETE /zund/api/news/comments/:id': decide,

      'GET /zund/api/admin/password/users': withRight('passwordReset', ({ query }) =>
        [...accounts.people, newcomer]
          .map(({ hoTen, maNS, soCMT }) => ({ hoTen, maNS, soCMT }))
          .filter(({ hoTen, maNS, soCMT }) => found(query.keyword, hoTen, maNS, soCMT)),
      ),
      'POST /zund/api/admin/password/reset': withRight('passwordReset', ({ body }) =>
        (body.users as string[]).filter(maNS => {
          // The filter does the work as well as choosing the reply: the codes sent back are those
          // whose password was changed, and a code without an account is dropped without an error.
          const account = accounts.of(maNS);
          if (!account) return false;
          account.password = digits(6);
          outside.mail(maNS, 'Mật khẩu mới', account.password);
          unsynchronised++;
          return true;
        }),
      ),

      'GET /zund/api/admin/server/configs': withRight('serverAdmin', () => settings.all),
      'PUT /zund/api/admin/server/config': withRight('serverAdmin', ({ body }) => {
        const setting = settings.find(body.code);
        // If the value is refused, the error leaves both the old value and the counter as they
        // were.
        setting.value = readValue(setting.value, body.value);
        unsynchronised++;
      }),
      'POST /zund/api/admin/server/sync': withRight('serverAdmin', () => {
        // Taken before the reset, as the reply needs it: 3 at the start and one approved comment
        // make 4, and a second call right after finds 0.
        const count = unsynchronised;
        unsynchronised = 0;
        return { message: count ? `Đã đồng bộ ${count} thay đổi` : 'Dữ liệu đã được đồng bộ từ trước' };
      }),
    },
  };
};
