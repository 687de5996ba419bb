import { digits } from '../../accounts';
import type { Area } from '../../area';
import { Refusal } from '../../http';
import { keep } from '../../uploads';

export const profile: Area = (accounts, outside) => {
  /** Latest code mailed to each person, by personnel code. It confirms the address that it was mailed to. */
  const codes = new Map<string, string>();

  const accountOf = (maNS: string) => accounts.of(maNS)!;
  const mailCode = (maNS: string, email: string) => {
    const code = digits(6);
    codes.set(maNS, code);
    outside.mail(email, 'Mã xác nhận email', code);
  };

  return {
    routes: {
      'POST /zund/api/profile/avatar': ({ body }, { maNS }) => {
        const picture = body?.file;
        if (!(picture instanceof File) || !picture.type.startsWith('image/')) {
          throw new Refusal(400, 'FILE_INVALID', 'Tệp gửi lên không phải là ảnh');
        }
        const { person } = accountOf(maNS);
        person.avatarUrl = keep(picture);
        return { url: person.avatarUrl };
      },

      'PUT /zund/api/profile/phone': ({ body }, { maNS }) => {
        if (!/^(0\d{9}|[1-9]\d{8})$/.test(body.phone)) {
          throw new Refusal(400, 'PHONE_INVALID', 'Số điện thoại chỉ được gồm các chữ số');
        }
        accountOf(maNS).person.phoneNumber = body.phone;
      },

      'POST /zund/api/profile/email': ({ body }, { maNS }) => {
        if (accounts.people.some(person => person.email === body.email && person.maNS !== maNS)) {
          throw new Refusal(400, 'EMAIL_TAKEN', 'Địa chỉ email đã được nhân sự khác sử dụng');
        }
        Object.assign(accountOf(maNS).person, { email: body.email, isConfirmEmail: false });
        mailCode(maNS, body.email);
      },
      'POST /zund/api/profile/email/resend-code': ({ body }, { maNS, email }) => {
        if (body.email !== email) throw new Refusal(400, 'EMAIL_UNKNOWN', 'Địa chỉ email chưa được cập nhật');
        mailCode(maNS, email);
      },
      'POST /zund/api/profile/email/verify': ({ body }, { maNS, email }) => {
        if (body.email !== email || !body.code || codes.get(maNS) !== body.code) {
          throw new Refusal(400, 'CODE_WRONG', 'Mã xác nhận không đúng');
        }
        codes.delete(maNS);
        accountOf(maNS).person.isConfirmEmail = true;
      },

      'PUT /zund/api/profile/password': ({ body }, { maNS }) => {
        const account = accountOf(maNS);
        if (body.password === account.password) {
          throw new Refusal(400, 'PASSWORD_SAME', 'Mật khẩu mới phải khác mật khẩu hiện tại');
        }
        account.password = body.password;
      },
    },
  };
};
