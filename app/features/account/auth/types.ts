import type { MenuFunction } from '../../main/home/types';

export const PREFIX = 'app/feature/auth/';

export const AUTH_UPDATE = `${PREFIX}AUTH_UPDATE`;

export interface UserRecord {
  maNS?: string;
  maNS_ID?: number;
  maNSID?: number;
  userID?: number;
  hoDem?: string;
  ten?: string;
  avatarUrl?: string;
  coverImage?: string;
  email?: string;
  isConfirmEmail?: boolean;
  phoneNumber?: string;
  ngaySinh?: string;
  soCMT?: string;
  tenChucVu?: string;
  maChucVu?: string;
  chucVuID?: number;
  donviID?: number;
  donViID_Cha?: number;
  maDonVi?: string;
  tenDonVi?: string;
  maChiNhanh?: string;
  tenChiNhanh?: string;
  /** Branches that the user is responsible for, if there are several. */
  listChiNhanh?: { maDonVi: string; tenDonVi: string }[];
  phongBanID?: number;
  permissions?: string[];
  username?: string;
  tenDangNhap?: string;
  isBaoVe?: boolean;
  isNhanVien?: boolean;
  isNhaBep?: boolean;
  laLanhDao?: boolean;
  laToTruong?: boolean;
  isVPCT?: boolean;
}

/** What a sign-in or its renewal brings; stored on the phone as it is. */
export interface AuthRecord {
  token: string;
  tokenObj: { refreshToken: string };
  user: UserRecord;
  functions: MenuFunction[];
  updatePassword?: unknown;
}

export interface AuthState extends Partial<AuthRecord> {
  locale: string;
  messages: Record<string, string>;
  /** Label of the script bundle installed over the air. */
  codePushVersion?: string;
  /** A renewal was sent and got no response: the back end may have used up its refresh token. */
  renewalUnconfirmed?: boolean;
  /** Set on an update that must not be written to the phone. */
  withoutStore?: boolean;
}

export interface LoginResult extends AuthRecord {
  badgeNumber: number;
}

export interface DeviceFacts {
  serialNumber: string;
  platform: string;
  deviceName: string;
  osVersion: string;
  appVersion: string;
  firebaseToken: string;
  buildNumber: number;
  codePushNumber: number;
}

export interface Credentials {
  username: string;
  password: string;
}

export interface AppInfo {
  android_BuildNumber?: number | string;
  iOS_BuildNumber?: number | string;
  android_Url?: string;
  iOS_Url?: string;
}

export interface Failure {
  code: number | string;
  message: string;
}

export type OnError = (code: number | string, message: string) => void;
