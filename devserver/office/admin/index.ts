/*
 * Answers the admin requests for resetting passwords and for editing the server's settings, all on
 * data held in memory. Password resets and setting changes raise one shared counter, which the
 * sync request reports and sets back to zero. The settings and the counter belong to one call of
 * the area function, so a new call starts from the initial values.
 */
import type { searchUser } from '@/features/office/admin/passwords/requests';
import type { getAdminServerData, syncMongoDB } from '@/features/office/admin/server/requests';

import { digits } from '../../accounts';
import { type Area, type ReplyTo, withRight } from '../../area';
import { Refusal } from '../../http';
import { matchesSearch, records } from '../../records';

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

/** Converts the text from a form to the type of the setting. */
function readValue(kept: unknown, text: string): unknown {
  if (typeof kept === 'string') return text;
  // `Number('')` is 0, so an empty number field is swapped for 'x', which gives NaN and is refused
  // below. '9' becomes 9, 'true' becomes `true`, and 'yes' for a switch gives undefined.
  const value = typeof kept === 'number' ? Number(text || 'x') : { true: true, false: false }[text];
  if (value === undefined || Number.isNaN(value)) {
    throw new Refusal(400, 'VALUE_INVALID', 'Giá trị không hợp lệ');
  }
  return value;
}

export const admin: Area = (accounts, outside) => {
  const settings = records(configs(), 'code', 'CONFIG_UNKNOWN', 'Không có thông số cấu hình này');
  /** Number of changes that haven't been copied to the other database yet. */
  let unsynchronised = 3;

  return {
    routes: {
      'GET /zund/api/admin/password/users': withRight(
        'passwordReset',
        ({ query }): ReplyTo<typeof searchUser> =>
          accounts.people
            .map(({ hoTen, maNS, soCMT }) => ({ hoTen, maNS, soCMT }))
            .filter(({ hoTen, maNS, soCMT }) => matchesSearch(query.keyword, hoTen, maNS, soCMT)),
      ),
      'POST /zund/api/admin/password/reset': withRight('passwordReset', ({ body }, user) =>
        (body.users as string[]).filter(maNS => {
          // The filter does the resetting as it goes, so the reply lists the staff numbers that
          // were really reset. Unknown numbers and the user's own are left out of it.
          const account = accounts.of(maNS);
          // Users change their own password on the sign-in screen, which asks for a code.
          if (!account || maNS === user.maNS) return false;
          account.password = digits(6);
          outside.mail(maNS, 'Mật khẩu mới', account.password);
          unsynchronised++;
          return true;
        }),
      ),

      'GET /zund/api/admin/server/configs': withRight(
        'serverAdmin',
        (): ReplyTo<typeof getAdminServerData> => settings.all,
      ),
      'PUT /zund/api/admin/server/config': withRight('serverAdmin', ({ body }) => {
        const setting = settings.find(body.code);
        // The old value decides the type, so it is read before it's replaced. A refusal is thrown
        // before the assignment, which leaves both the setting and the counter as they were.
        setting.value = readValue(setting.value, body.value);
        unsynchronised++;
      }),
      'POST /zund/api/admin/server/sync': withRight('serverAdmin', (): ReplyTo<typeof syncMongoDB> => {
        // Kept for the message, because the counter is cleared before the reply is built.
        const count = unsynchronised;
        unsynchronised = 0;
        return { message: count ? `Đã đồng bộ ${count} thay đổi` : 'Dữ liệu đã được đồng bộ từ trước' };
      }),
    },
  };
};
