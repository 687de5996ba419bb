/*
 * Serves two kinds of device document, transfer decisions and export bills, through one set of
 * endpoints. `TRANSFER` and `EXPORT` hold what differs in signing: the first status number, the
 * status names and the signers. `signing` builds status and levels from them, `shown` turns the
 * status back into a name, and `decide` signs the next open level or clears them all. The machines
 * of a document aren't stored but picked again from its number.
 */
import type { Accounts } from '../accounts';
import { type Served, shared } from '../area';
import { branches, clerk, items, type Person, storekeeper } from '../company';
import { day, pick, times } from '../demo';
import { type Asset, parkOf } from '../device/park';
import { Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { mayDecide, noRight, signer } from './signers';

const PAGE = 30;

const waiting = ['Chờ duyệt 1', 'Chờ duyệt 2', 'Chờ duyệt 3', 'Chờ duyệt 4'];
/**
 * A status is `first` plus the position of its name. A transfer with one signature has 48 + 1 + 1
 * = 50, `Chờ duyệt 2`; with all three it jumps to the last name, 53. With three signers, `signing`
 * never gives `Chờ duyệt 4`.
 */
const TRANSFER = {
  first: 48,
  names: ['Đã hủy', ...waiting, 'Đã duyệt'],
  signers: ['KTT CN', 'KTT CT', 'GĐ CT'],
};
/**
 * Has four signers, so all the waiting names are used: 61 is cancelled, 62 to 65 wait, 66 is
 * approved.
 */
const EXPORT = {
  first: 61,
  names: ['Đã hủy', ...waiting, 'Đã duyệt'],
  signers: ['KTT kho', 'KTT CT', 'GĐ CN', 'PTGĐ'],
};
type Kind = typeof TRANSFER;

const makers = ['Kisano', 'Mekwell', 'Toraji'];

/** Some machines of the branch that sends them. */
const assets = (accounts: Accounts, number: number) => {
  const { maCN } = pick(branches, number);
  // The sender is the branch picked by the document's own number, as in `transfer`; the receiver
  // is the next one. Both places must keep to this, or a bill would list machines of another
  // branch.
  const own = parkOf(accounts).assets.all.filter(({ maChiNhanh }) => maChiNhanh === maCN);
  // Gives 2 to 6 machines at consecutive positions. Document 3 takes five, from position 22 to 26,
  // and gets the same ones again as long as the park's list is unchanged.
  return times(2 + (number % 5), line => pick(own, 7 * number + line));
};
const lineOf = ({ tenTaiSan, soThe_TaiSan, id_NhomTaiSan }: Asset) => ({
  tenTaiSan,
  kyHieu: soThe_TaiSan,
  tenHangSX: pick(makers, id_NhomTaiSan),
  soLuong: 1,
});

/**
 * Fields that both kinds of document share: the status and the approval levels, of which the first `signed` are
 * done.
 */
const signing = ({ first, names, signers }: Kind, number: number, signed: number) => ({
  iddmTrangThai: signed < signers.length ? first + 1 + signed : first + names.length - 1,
  levels: signers.map((chucVu, index) => ({
    id: 10 * number + index,
    chucVu,
    nhanVienDuyet: index < signed ? signer(index, number).maNS : null,
    tenDayDu: index < signed ? signer(index, number).hoTen : null,
    thoiGianDuyet: index < signed ? day(-Math.floor(number / 2), 9 + index) : null,
    duyetCuoi: index === signers.length - 1,
  })),
});

function transfer(number: number) {
  const from = pick(branches, number);
  const to = pick(branches, number + 1);
  // Both branches are kept in `branches`, so the list finds a transfer under its sender and its
  // receiver.
  return {
    ...signing(TRANSFER, number, pick([0, 1, 2, 3, 0, 1], number)),
    id_QuyetDinh: number,
    soQuyetDinh: `QĐ-${String(number).padStart(4, '0')}`,
    tieuDe: `Điều máy cho đơn hàng ${pick(items, number).maHang}`,
    branches: [from.maCN, to.maCN],
    tenChiNhanhGui: from.tenCN,
    tenChiNhanhNhan: to.tenCN,
    tenKhoGui: 'Kho thiết bị A',
    tenKhoNhan: 'Kho thiết bị B',
    tenLoaiDieuChuyen: pick(['Điều chuyển', 'Cho mượn'], number),
    ngayLap: day(-Math.floor(number / 2)),
    tenDayDu: clerk(number).hoTen,
  };
}

/** Every second export bill carries out a transfer decision. */
function exportBill(number: number) {
  // Builds the decision of the same number anew to copy its number and title, which depend on
  // nothing but that number. Bill 7 refers to QĐ-0007. The 46 bills stay within the 64 transfers,
  // so the decision they name exists.
  const decision = number % 2 ? transfer(number) : null;
  const to = pick(branches, number + 1);
  return {
    ...signing(EXPORT, number, pick([0, 1, 2, 3, 4], number)),
    id_PhieuXuat: number,
    soPhieuXuat: `PXTB-${String(number).padStart(4, '0')}`,
    tenLoaiPhieuXuat: decision ? 'Điều chuyển' : pick(['Sửa chữa', 'Thanh lý'], number / 2),
    soQuyetDinh: decision?.soQuyetDinh ?? null,
    idQuyetDinhDieuChuyen: decision?.id_QuyetDinh ?? null,
    branches: [to.maCN],
    tenKho: 'Kho thiết bị A',
    tenChiNhanh: to.tenCN,
    lyDo: decision?.tieuDe ?? 'Bảo dưỡng định kỳ',
    ngayXuat: day(-Math.floor(number / 2)),
    tenNguoiTao: storekeeper(number).hoTen,
  };
}

/**
 * The part that `shown` and `decide` need, whatever else a kind of document carries.
 */
type Document = ReturnType<typeof signing> & { branches: string[] };

function shown<T extends Document>(
  { first, names }: Kind,
  { levels: _levels, branches: _codes, ...document }: T,
) {
  // Takes out the levels, which the detail reply sends separately, and the branch codes, which
  // serve the filter. Status 66 of an export bill gives position 5, `Đã duyệt`.
  return { ...document, tenTrangThai: names[document.iddmTrangThai - first] };
}

function decide({ first, names }: Kind, document: Document, body: any, user: Person) {
  // The first level without a signer is next; -1, when all are signed, leaves `level` undefined
  // and ends in the 409 below.
  const next = document.levels.findIndex(({ nhanVienDuyet }) => nhanVienDuyet === null);
  const level = document.levels[next];
  // Level ids are ten times the document number plus the position. Document 12 with one signature
  // accepts 121 and nothing else, so a page loaded before someone else signed can't sign the wrong
  // level.
  if (!level || level.id !== body.id_Duyet)
    throw new Refusal(409, 'TB_409', 'Chưa đến lượt cấp này duyệt, vui lòng tải lại');
  if (!names[body.iddmTrangThai - first]) throw new Refusal(400, 'TB_400', 'Trạng thái không hợp lệ');
  // The position of the level is also the level of the right. Nothing has been changed up to here,
  // so a refusal leaves the document as it was.
  if (!mayDecide(user, next)) return noRight;
  document.iddmTrangThai = body.iddmTrangThai;
  if (body.iddmTrangThai === first) {
    // A cancellation removes the earlier signatures too, which makes the first level the next one
    // again.
    const unsigned = { nhanVienDuyet: null, tenDayDu: null, thoiGianDuyet: null };
    document.levels.forEach(signed => Object.assign(signed, unsigned));
    return { code: 200, message: 'Đã hủy duyệt' };
  }
  const tenDayDu = user.hoTen;
  // Filling `nhanVienDuyet` is what moves the search above on to the following level.
  Object.assign(level, { nhanVienDuyet: user.maNS, tenDayDu, thoiGianDuyet: new Date().toISOString() });
  return { code: 200, message: 'Duyệt thành công' };
}

/** The endpoints of one kind of document; they differ in names alone. */
function operations<T extends Document>(
  accounts: Accounts,
  kind: Kind,
  path: string,
  list: T[],
  {
    idOf,
    texts,
    lines,
    anyBranch,
  }: Record<'lines' | 'anyBranch', string> & {
    idOf: (document: T) => number;
    texts: (document: T) => (string | null)[];
  },
): Served['routes'] {
  const url = `/zund/api/device/${path}`;
  // Wraps the list it is given without building new documents, so decisions on export bills change
  // the objects that `deviceBills` supplied.
  const documents = records(list, idOf, 'TB_404', 'Không tìm thấy chứng từ');
  // The branch filter passes if one of the document's branches does. `lines` is a computed key,
  // because the two kinds name their machine list differently.
  return {
    [`GET ${url}`]: ({ query }) => ({
      listChiNhanh: [{ maCN: anyBranch, tenCN: 'Tất cả' }, ...branches],
      result: documents
        .page(query, PAGE, document => [
          document.branches.some(maCN => passes(query.maCN, maCN, '0', '00')),
          passes(query.trangThai, document.iddmTrangThai, '0'),
          matchesSearch(query.search, ...texts(document)),
        ])
        .map(document => shown(kind, document)),
    }),
    [`GET ${url}/:id`]: ({ params }) => {
      const document = documents.find(params.id);
      return {
        result: shown(kind, document),
        [lines]: assets(accounts, idOf(document)).map(lineOf),
        listPheDuyet: document.levels,
      };
    },
    [`PUT ${url}/:id`]: ({ params, body }, user) => decide(kind, documents.find(params.id), body, user),
  };
}

/** Export bills of the device store. */
export const deviceBills = shared(() => times(46, exportBill));
/**
 * Takes the bill's number and gives the same machines as the bill's detail reply.
 */
export const machinesOfDeviceBill = assets;
/** Status as the warehouses' bills have it: 5 is approved. */
export const statusOfDeviceBill = ({ iddmTrangThai }: ReturnType<typeof exportBill>) =>
  iddmTrangThai - EXPORT.first;

export const deviceDocuments = (accounts: Accounts): Served => ({
  routes: {
    ...operations(accounts, TRANSFER, 'dieuchuyen', times(64, transfer), {
      idOf: ({ id_QuyetDinh }) => id_QuyetDinh,
      texts: ({ soQuyetDinh, tieuDe }) => [soQuyetDinh, tieuDe],
      lines: 'listTaiSan',
      anyBranch: '0',
    }),
    ...operations(accounts, EXPORT, 'phieuxuat', deviceBills(accounts), {
      idOf: ({ id_PhieuXuat }) => id_PhieuXuat,
      texts: ({ soPhieuXuat, soQuyetDinh, lyDo }) => [soPhieuXuat, soQuyetDinh, lyDo],
      lines: 'listPhieuXuatChiTiet',
      anyBranch: '00',
    }),
  },
});
