import type { Right } from '@/config/rights';
import type { UserRecord } from '@/features/account/auth/types';

import { day, pick, times } from './demo';

/** The demo company: its places, people and goods. Whatever an area shows of them is picked from here. */

export const branches = [
  { maCN: '01', tenCN: 'Xưởng may Bình Minh' },
  { maCN: '02', tenCN: 'Xưởng may Sông Hậu' },
  { maCN: '03', tenCN: 'Xưởng may Đồng Xanh' },
];

export const headOffice = {
  donViID: 100,
  maDonVi: 'VPCT',
  tenDonVi: 'Văn phòng công ty',
  tenTat: 'VPCT',
  donViID_Cha: 0,
};

/** The branches as units of the organisation, below the head office. */
export const units = branches.map(({ maCN, tenCN }, index) => ({
  donViID: 101 + index,
  maDonVi: maCN,
  tenDonVi: tenCN,
  tenTat: tenCN.replace('Xưởng may ', ''),
  donViID_Cha: headOffice.donViID,
}));

/** A unit as forms and filters list it. */
export const unitChoice = ({ donViID, tenDonVi }: typeof headOffice) => ({ donViID, tenDonVi });

type Department = [number: number, maBoPhan: string, tenPhongBan: string];

const sewing = (...lines: number[]) =>
  lines.map((line): Department => [40 + line, `CM${line}`, `Chuyền may ${line}`]);

/** In the order in which a garment passes them; the offices come last. */
const departmentsWith = (sewingTeams: Department[]): Department[] => [
  [40, 'CAT', 'Tổ cắt'],
  ...sewingTeams,
  [50, 'HT', 'Tổ hoàn thành'],
  [24, 'KTP', 'Kho thành phẩm'],
  [23, 'KHO', 'Kho nguyên phụ liệu'],
  [12, 'QC', 'Phòng Quản lý chất lượng'],
  [15, 'KYT', 'Phòng Kỹ thuật'],
  [8, 'KT', 'Phòng Kế toán'],
  [17, 'NS', 'Phòng Nhân sự'],
  [33, 'CD', 'Tổ cơ điện'],
  [35, 'NA', 'Nhà ăn'],
  [31, 'BV', 'Tổ bảo vệ'],
  [1, 'BGD', 'Ban giám đốc'],
];

/** The departments and teams of each branch, with the unit they belong to. */
export const departments = [sewing(1, 2, 5), sewing(1, 2), sewing(1, 2, 3)].flatMap((teams, branch) =>
  departmentsWith(teams).map(([number, maBoPhan, tenPhongBan]) => ({
    phongBanID: 100 * branch + number,
    maBoPhan,
    tenPhongBan,
    ...units[branch],
  })),
);

export const sewingTeams = departments.filter(({ maBoPhan }) => maBoPhan.startsWith('CM'));

export const departmentsOf = (donViID: number) => departments.filter(team => team.donViID === donViID);

/** A person with the fields that the sign-in and the lists of people return. */
export interface Person extends Required<Omit<UserRecord, 'permissions'>> {
  hoTen: string;
  tenPhongBan: string;
  maBoPhan: string;
  permissions: Permission[];
}

/** A right. Those in the evaluations are codes such as "405ID". */
export type Permission = Right | `${number}ID`;

const office = { isNhanVien: true };
/** Belongs to the head office, even if the desk is in a branch. */
const ofHeadOffice = { isVPCT: true, donViID_Cha: headOffice.donViID };
const positions: Record<string, { chucVuID: number; tenChucVu: string } & Partial<Person>> = {
  GD: { chucVuID: 1, tenChucVu: 'Giám đốc nhà máy', ...office, laLanhDao: true, ...ofHeadOffice },
  KTT: { chucVuID: 2, tenChucVu: 'Kế toán trưởng', ...office },
  QD: { chucVuID: 3, tenChucVu: 'Quản đốc', ...office, laLanhDao: true },
  TT: { chucVuID: 4, tenChucVu: 'Tổ trưởng', laToTruong: true },
  KCS: { chucVuID: 5, tenChucVu: 'Nhân viên kiểm hàng', ...office },
  NV: { chucVuID: 6, tenChucVu: 'Nhân viên văn phòng', ...office },
  TK: { chucVuID: 7, tenChucVu: 'Thủ kho' },
  BV: { chucVuID: 8, tenChucVu: 'Nhân viên bảo vệ', isBaoVe: true },
  NB: { chucVuID: 9, tenChucVu: 'Nhân viên nhà bếp', isNhaBep: true },
  CD: { chucVuID: 10, tenChucVu: 'Thợ cơ điện' },
  CN: { chucVuID: 11, tenChucVu: 'Công nhân cắt' },
  CNM: { chucVuID: 12, tenChucVu: 'Công nhân may' },
};

type Row = [number: number, hoDem: string, ten: string, maChucVu: string, phongBanID: number];

function person([number, hoDem, ten, maChucVu, phongBanID]: Row): Person {
  const maNS = `QEL${String(number).padStart(6, '0')}`;
  const { donViID, ...department } = departments.find(held => held.phongBanID === phongBanID)!;
  const { maDonVi, tenDonVi, maBoPhan, tenPhongBan } = department;
  return {
    maNS,
    maNS_ID: number,
    maNSID: number,
    userID: number + 5000,
    hoDem,
    ten,
    hoTen: `${hoDem} ${ten}`,
    avatarUrl: `avatars/${maNS}.png`,
    coverImage: '',
    email: '',
    isConfirmEmail: false,
    phoneNumber: `09${String(number).padStart(8, '1')}`,
    ngaySinh: `${10 + (number % 19)}/0${1 + (number % 9)}/${1975 + (number % 28)}`,
    soCMT: `07919${String(number).padStart(7, '0')}`,
    maChucVu,
    donviID: donViID,
    // For people this is the branch itself, not its parent.
    donViID_Cha: donViID,
    maDonVi,
    tenDonVi,
    phongBanID,
    maBoPhan,
    tenPhongBan,
    maChiNhanh: maDonVi,
    tenChiNhanh: tenDonVi,
    username: maNS.toLowerCase(),
    tenDangNhap: maNS.toLowerCase(),
    isBaoVe: false,
    isNhanVien: false,
    isNhaBep: false,
    laLanhDao: false,
    laToTruong: false,
    isVPCT: false,
    permissions: [],
    ...positions[maChucVu],
  } as Person;
}

/**
 * Demo accounts to sign in with. Generated records don't mention them, except for what they have done
 * themselves.
 */
const demoPeople: Row[] = [
  [1, 'Trần Thu', 'Hà', 'GD', 1],
  [102, 'Lê Văn', 'Bình', 'KCS', 12],
  [203, 'Phạm Ngọc', 'Lan', 'TK', 23],
  [304, 'Đỗ Quang', 'Dũng', 'BV', 31],
  [506, 'Ngô Bích', 'Thủy', 'KTT', 8],
  [405, 'Võ Thị', 'Mai', 'CNM', 45],
  [920, 'Lục Văn', 'Kiên', 'BV', 231],
];

/** Everybody else: their names appear in generated records. */
export const colleagues = (
  [
    [421, 'Nguyễn Hoàng', 'Sơn', 'QD', 1],
    [812, 'Bùi Thị', 'Thanh', 'CNM', 141],
    [814, 'Trương Gia', 'Huy', 'CN', 140],
    [811, 'Đặng Mỹ', 'Linh', 'TT', 141],
    [911, 'Phan Quốc', 'Việt', 'CN', 240],
    [411, 'Nguyễn Thị Kim', 'Ngân', 'CNM', 45],
    [412, 'Trần Văn', 'Lộc', 'CNM', 45],
    [413, 'Lý Thu', 'Sương', 'TT', 45],
    [414, 'Phan Hữu', 'Tài', 'TK', 24],
    [422, 'Hoàng Thị', 'Nhàn', 'TT', 41],
    [423, 'Cao Minh', 'Đức', 'CNM', 41],
    [424, 'Tạ Thị', 'Hồng', 'TT', 42],
    [425, 'Lâm Gia', 'Bảo', 'CNM', 42],
    [426, 'Đinh Công', 'Thành', 'CN', 40],
    [427, 'Vũ Thị', 'Oanh', 'TT', 50],
    [428, 'Châu Ngọc', 'Ánh', 'KCS', 12],
    [429, 'Mạc Văn', 'Khánh', 'NV', 15],
    [430, 'Tô Thị', 'Bé', 'NB', 35],
    [431, 'Hà Trọng', 'Nghĩa', 'CD', 33],
    [432, 'Kiều Thanh', 'Vân', 'NV', 17],
    [813, 'Hồ Minh', 'Châu', 'TT', 142],
    [815, 'Dương Thị', 'Lệ', 'KCS', 112],
    [816, 'Quách Văn', 'Toàn', 'TK', 123],
    [817, 'La Thị', 'Diệu', 'KTT', 108],
    [818, 'Lương Đình', 'Phú', 'GD', 101],
    [819, 'Thái Thị', 'Yến', 'CNM', 142],
    [820, 'Phùng Quang', 'Minh', 'BV', 131],
    [912, 'Mai Thị', 'Diễm', 'TT', 241],
    [913, 'Từ Ngọc', 'Hân', 'CNM', 241],
    [914, 'Âu Văn', 'Hải', 'TT', 242],
    [915, 'Ông Thị', 'Liễu', 'CNM', 242],
    [916, 'Trịnh Công', 'Hậu', 'TT', 243],
    [917, 'Giang Thị', 'Tuyết', 'CNM', 243],
    [918, 'Bạch Văn', 'Long', 'GD', 201],
    [919, 'Nghiêm Thị', 'Hương', 'TK', 223],
  ] satisfies Row[] as Row[]
).map(person);

export const people = [...demoPeople.map(person), ...colleagues];

/** Returns the leader of a sewing team or department. */
export const leaderOf = (phongBanID: number) =>
  people.find(person => person.phongBanID === phongBanID && person.laToTruong);

export const bornIn = ({ ngaySinh }: Pick<Person, 'ngaySinh'>) => Number(ngaySinh.slice(-4));
/** Year in which a person was hired: after the company was founded, and of age. */
export const hiredIn = (person: Person) => Math.max(2019 + (person.maNS_ID % 5), bornIn(person) + 18);

/** Returns the colleagues in these positions. */
export const colleaguesAs = (...positions: string[]) =>
  colleagues.filter(({ maChucVu }) => positions.includes(maChucVu));
export const storekeeper = (number: number) => pick(colleaguesAs('TK'), number);
export const inspector = (number: number) => pick(colleaguesAs('KCS'), number);
/** An office worker. */
export const clerk = (number: number) => pick(colleaguesAs('NV', 'KTT', 'QD', 'GD'), number);

/** True if a person was ill or on leave `daysAgo` days ago. None of the demo accounts is absent today. */
const isAbsent = ({ maNS_ID }: Person, daysAgo: number) => (maNS_ID + 4 * daysAgo) % 23 === 11;
export const presentOf = (staff: Person[], daysAgo: number) =>
  staff.filter(person => !isAbsent(person, daysAgo));

/** Returns the workdays between two times on which a person is absent, as ISO dates in the morning. */
export function daysOff(person: Person, from: number, to: number) {
  const [first, end] = [from, to].map(time => Math.round((time - Date.parse(day(0, 0))) / 86_400_000));
  return times(Math.max(0, end - first), number => first + number - 1)
    .filter(offset => isAbsent(person, -offset))
    .map(offset => day(offset))
    .filter(morning => new Date(morning).getUTCDay() > 0);
}

export const daysOffIn = (person: Person, month: number, year: number) =>
  daysOff(person, Date.UTC(year, month - 1, 1), Date.UTC(year, month, 1)).length;

export const customers = ['Nordhaven Apparel', 'Kisaragi Wear', 'Blue Finch Co.', 'Lumo Outdoor'];
const styles = ['Áo khoác gió', 'Quần dài nữ', 'Áo thun cổ tròn', 'Váy liền thân'];
const colours = ['Đen', 'Xanh navy', 'Trắng', 'Đỏ đô', 'Be'];

export const items = ['AK-2201', 'AK-2207', 'QJ-118', 'QJ-120', 'SM-905', 'SM-911', 'VD-330', 'VD-341'].map(
  (maHang, index) => ({
    maHang_ID: index + 1,
    maHang,
    tenKhachHang: pick(customers, index),
    tenKieuDangSanPham: styles[index >> 1],
    colours: [pick(colours, index), pick(colours, index + 2)],
    sizes: ['S', 'M', 'L', 'XL'],
    pos: [`PO-${7100 + index}`, `PO-${7200 + index}`],
  }),
);

/** How many days from today the next shipment of a PO leaves. */
export const leavesIn = (po: string) => {
  const index = items.findIndex(({ pos }) => pos.includes(po));
  return (2 * index + items[index].pos.indexOf(po) + 1) % 4;
};

/** Number of days until the last shipment of a PO leaves; they leave once a week. */
export const lastLeavesIn = (po: string) => leavesIn(po) + 14;

/** First day on which the teams sewed an item, in days from today. */
export const sewnSince = ({ maHang_ID }: Pick<(typeof items)[number], 'maHang_ID'>) => maHang_ID - 30;

/** Items on the line of a sewing team, which is given by its `phongBanID`. */
export const itemsOf = (team: number) => {
  const index = sewingTeams.findIndex(({ phongBanID }) => phongBanID === team);
  return times(3, number => ({ ...pick(items, 3 * index + number), id_danChuyen: 10 * team + number }));
};

/** The branches whose teams have an item on their lines. */
export const branchesSewing = (maHang: string) =>
  branches.filter(({ maCN }) =>
    sewingTeams.some(
      ({ maDonVi, phongBanID }) =>
        maDonVi === maCN && itemsOf(phongBanID).some(item => item.maHang === maHang),
    ),
  );

const fabricMakers = ['Dệt Thanh Bình', 'Sợi Trường Phát', 'Kisaragi Textile', 'Weft & Co.'];
export const accessoryMakers = ['Nút áo Tân Phú', 'Chỉ may Bình Tân', 'Dây kéo Hòa Lợi', 'Kisaragi Trims'];
/** Who weaves the fabric of an item. */
export const fabricMakerOf = (maHang: string) =>
  pick(
    fabricMakers,
    items.findIndex(item => item.maHang === maHang),
  );

/** Ordered quantities: a line for each colour and size of a PO. */
export const orderLines = items.flatMap(({ maHang_ID, maHang, tenKhachHang, colours, sizes, pos }) =>
  pos.flatMap(po_No =>
    colours.flatMap(tenMau =>
      sizes.map((tenCo, index) => ({
        maHang_ID,
        maHang,
        tenKhachHang,
        po_No,
        tenMau,
        tenCo,
        soLuong: 240 + 60 * ((maHang_ID + index) % 5),
      })),
    ),
  ),
);

export const orderedOf = (maHang: string) =>
  orderLines.filter(line => line.maHang === maHang).reduce((sum, { soLuong }) => sum + soLuong, 0);
