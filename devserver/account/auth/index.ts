import { type Accounts, digits, secret } from '../../accounts';
import type { Area } from '../../area';
import { type Call, Refusal } from '../../http';

const MINUTE = 60_000;

export const auth: Area = (accounts, outside) => {
  const refreshTokens = new Map<string, string>();
  const loginCodes = new Map<string, { maNS: string; expires: number }>();
  const resetCodes = new Map<string, string>();

  const appInfo = ({ headers }: Call) => ({
    android_BuildNumber: outside.switches.lowestBuild,
    iOS_BuildNumber: outside.switches.lowestBuild,
    android_Url: `http://${headers.host}/download/android`,
    iOS_Url: `http://${headers.host}/download/ios`,
  });

  const signIn = (account: NonNullable<ReturnType<Accounts['of']>>) => {
    const { maNS } = account.person;
    const refreshToken = secret();
    refreshTokens.set(refreshToken, maNS);
    return {
      token: accounts.newToken(maNS),
      tokenObj: { refreshToken },
      user: account.person,
      functions: accounts.functionsOf(account),
      updatePassword: false,
      badgeNumber: accounts.unread(maNS),
    };
  };

  const newCode = (maNS: string) => {
    const account = accounts.of(maNS);
    if (!account) throw new Refusal(404, 'USER_UNKNOWN', `Không tìm thấy nhân sự ${maNS}`);
    const confirmCode = digits(6);
    const expires = Date.now() + 5 * MINUTE;
    loginCodes.set(confirmCode, { maNS: account.person.maNS, expires });
    const { hoDem, ten } = account.person;
    return {
      confirmCode,
      user_data: { maNS: account.person.maNS, hoDem, ten, expiryCode: new Date(expires) },
    };
  };

  return {
    open: {
      'GET /zund/api/app-version': appInfo,

      'POST /zund/api/auth/login': call => {
        const { body } = call;
        if (body.buildNumber < outside.switches.lowestBuild) {
          throw new Refusal(
            400,
            'APP_OUTDATED',
            'Phiên bản ứng dụng đã cũ, vui lòng cập nhật',
            appInfo(call),
          );
        }
        const account = accounts.of(String(body.username));
        if (!account || account.password !== body.password) {
          throw new Refusal(400, 'LOGIN_FAILED', 'Mã nhân sự hoặc mật khẩu không đúng');
        }
        const { devices, person } = account;
        if (devices.size && !devices.has(body.serialNumber)) {
          const code = loginCodes.get(body.confirmCode);
          if (code?.maNS !== person.maNS || code.expires < Date.now()) {
            throw new Refusal(400, 'AUTH_LOCKED', 'Thiết bị chưa được đăng ký');
          }
          loginCodes.delete(body.confirmCode);
        }
        devices.add(body.serialNumber);
        return signIn(account);
      },

      'POST /zund/api/auth/resume': ({ headers }) => {
        const refreshToken = headers.authorization?.replace(/^JWT /, '') ?? '';
        const maNS = refreshTokens.get(refreshToken);
        if (!maNS)
          throw new Refusal(401, 'TOKEN_EXPIRED', 'Phiên đăng nhập đã hết hạn, vui lòng đăng nhập lại');
        refreshTokens.delete(refreshToken);
        return signIn(accounts.of(maNS)!);
      },

      'POST /zund/api/auth/reset-password': ({ body }) => {
        const account = accounts.of(String(body.username));
        if (!account) throw new Refusal(400, 'USER_UNKNOWN', 'Không tìm thấy mã nhân sự này');
        const code = digits(6);
        resetCodes.set(account.person.maNS, code);
        outside.mail(account.person.maNS, 'Mã đặt lại mật khẩu', code);
      },

      'POST /zund/api/auth/reset-password/confirm': ({ body }) => {
        const account = accounts.of(String(body.username));
        if (!account || resetCodes.get(account.person.maNS) !== body.code) {
          throw new Refusal(400, 'CODE_WRONG', 'Mã xác nhận không đúng');
        }
        resetCodes.delete(account.person.maNS);
        account.password = body.password;
      },
    },
    routes: {
      'GET /zund/api/auth/login-code': (_call, user) => newCode(user.maNS),
      'GET /zund/api/auth/login-code/other': ({ query }, { permissions }) => {
        if (!permissions.includes('loginCodeAll')) {
          throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền tạo mã đăng nhập cho người khác');
        }
        return newCode(query.maNS_Request ?? '');
      },
    },
  };
};
