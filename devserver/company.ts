import { randomBytes } from 'node:crypto';

import { branches, units } from './demo';
import { type Call, type Handler, Refusal, type Routes } from './http';

/** The demo company, alive in memory: the same at every start, changed by what its people do. */

export interface Person {
  maNS: string;
  maNS_ID: number;
  userID: number;
  hoDem: string;
  ten: string;
  avatarUrl: string;
  email: string;
  isConfirmEmail: boolean;
  phoneNumber: string;
  ngaySinh: string;
  soCMT: string;
  tenChucVu: string;
  donviID: number;
  maDonVi: string;
  tenDonVi: string;
  maChiNhanh: string;
  tenChiNhanh: string;
  phongBanID: number;
  username: string;
  tenDangNhap: string;
  isBaoVe: boolean;
  isNhanVien: boolean;
  laLanhDao: boolean;
  permissions: string[];
}

interface Account {
  person: Person;
  password: string;
  functions: number[] | 'all';
  /** Phones the account may be used on. */
  devices: Set<string>;
}

export interface HomeFunction {
  id: number;
  stt: number;
  name: string;
  screen: string;
  params?: object;
  badgeNumber?: number;
  androidVersion?: number;
  iosVersion?: number;
}

export type UserHandler = (call: Call, user: Person) => unknown;

/** What a feature's file brings: its endpoints, the rights they know and the home tiles it offers. */
export interface Part {
  /** For whoever isn't signed in. */
  open?: Routes;
  /** By method and path; where the app's addresses begin is in `settings/demo.json`. */
  routes?: Record<string, UserHandler>;
  /** The manager holds all of them. */
  rights?: string[];
  /** What others may do, by personnel code. */
  holders?: Record<string, string[]>;
  functions?: HomeFunction[];
}

/** For endpoints that not everybody may call. */
export const withRight =
  (right: string, handler: UserHandler): UserHandler =>
  (call, user) => {
    if (!user.permissions.includes(right)) {
      throw new Refusal(403, 'NO_RIGHT', 'Bạn không có quyền thực hiện chức năng này');
    }
    return handler(call, user);
  };

export const secret = () => randomBytes(16).toString('hex');
export const digits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 10)).join('');

const departments: Record<string, [id: number, name: string]> = {
  BGD: [1, 'Ban giám đốc'],
  QC: [12, 'Phòng Quản lý chất lượng'],
  KHO: [23, 'Kho nguyên phụ liệu'],
  BV: [31, 'Tổ bảo vệ'],
  CM5: [45, 'Chuyền may 5'],
  KT: [8, 'Phòng Kế toán'],
};

function account(
  [maNS, hoDem, ten, tenChucVu, unit]: [string, string, string, string, string],
  { functions, ...more }: Partial<Person> & Pick<Account, 'functions'>,
): Account {
  const number = Number(maNS.slice(3));
  const [phongBanID, tenDonVi] = departments[unit];
  const person: Person = {
    maNS,
    maNS_ID: number,
    userID: number + 5000,
    hoDem,
    ten,
    avatarUrl: `avatars/${maNS}.png`,
    email: '',
    isConfirmEmail: false,
    phoneNumber: `09${String(number).padStart(8, '1')}`,
    ngaySinh: '15/06/1990',
    soCMT: `07919${String(number).padStart(7, '0')}`,
    tenChucVu,
    donviID: units[0].donViID,
    maDonVi: unit,
    tenDonVi,
    maChiNhanh: branches[0].maCN,
    tenChiNhanh: branches[0].tenCN,
    phongBanID,
    username: maNS.toLowerCase(),
    tenDangNhap: maNS.toLowerCase(),
    isBaoVe: false,
    isNhanVien: false,
    laLanhDao: false,
    permissions: [],
    ...more,
  };
  return { person, password: 'demo123', functions, devices: new Set() };
}

const accounts = () => [
  account(['QEL000001', 'Trần Thu', 'Hà', 'Giám đốc nhà máy', 'BGD'], {
    functions: 'all',
    email: 'ha.tran@demo.invalid',
    isConfirmEmail: true,
    isNhanVien: true,
    laLanhDao: true,
  }),
  account(['QEL000102', 'Lê Văn', 'Bình', 'Nhân viên kiểm hàng', 'QC'], {
    functions: [6, 3, 14],
    isNhanVien: true,
  }),
  account(['QEL000203', 'Phạm Ngọc', 'Lan', 'Thủ kho', 'KHO'], { functions: [10, 3, 14] }),
  account(['QEL000304', 'Đỗ Quang', 'Dũng', 'Nhân viên bảo vệ', 'BV'], {
    functions: [17, 14],
    isBaoVe: true,
  }),
  account(['QEL000506', 'Ngô Bích', 'Thủy', 'Kế toán trưởng', 'KT'], {
    functions: [7, 14, 3],
    isNhanVien: true,
  }),
  account(['QEL000405', 'Võ Thị', 'Mai', 'Công nhân may', 'CM5'], { functions: [14, 15] }),
];

export class Company {
  accounts = accounts();
  functions: HomeFunction[] = [];
  rights: string[] = [];
  private tokens = new Map<string, { maNS: string; expires: number }>();
  tokenSeconds = 3600;
  /** How many notifications a person hasn't read; the notifications' part fills it in. */
  unread: (maNS: string) => number = () => 0;

  get people() {
    return this.accounts.map(({ person }) => person);
  }

  accountOf(maNS: string): Account | undefined {
    return this.accounts.find(({ person }) => person.maNS === maNS.trim().toUpperCase());
  }

  /** The person as sign-ins show them; the manager may do whatever the company's features know. */
  userOf({ person, functions }: Account): Person {
    return functions === 'all' ? { ...person, permissions: this.rights } : person;
  }

  functionsOf({ functions }: Account): HomeFunction[] {
    return functions === 'all' ? this.functions : this.functions.filter(({ id }) => functions.includes(id));
  }

  newToken(maNS: string): string {
    const token = secret();
    this.tokens.set(token, { maNS, expires: Date.now() + this.tokenSeconds * 1000 });
    return token;
  }

  /** Whom a request comes from; 401 without a valid access token. */
  caller({ headers }: Call): Person {
    const held = this.tokens.get(headers.authorization?.replace(/^JWT /, '') ?? '');
    if (!held || held.expires < Date.now())
      throw new Refusal(401, 'TOKEN_EXPIRED', 'Phiên đăng nhập đã hết hạn');
    return this.userOf(this.accountOf(held.maNS)!);
  }

  /** Endpoints answer signed-in people only, unless a part says they are open. */
  guard = (handler: UserHandler): Handler => {
    return call => handler(call, this.caller(call));
  };
}
