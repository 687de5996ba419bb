/*
 * Generates laboratory orders with their tests and a set of saved reports, then serves and changes
 * them through the routes. `order` derives nearly everything from an order's number, so the data
 * is varied but repeatable. Orders wait for their samples first; confirming or refusing them
 * changes the stored objects in place. Reports hold no figures of their own: `build` computes them
 * from the current orders on each request, so later confirmations show up in them.
 */
import type * as app from '@/features/quality/labTests/requests';
import type { LabTestFailLine } from '@/features/quality/labTests/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { customers, inspector, items, units } from '../company';
import { day, pick, times, written } from '../demo';
import { answered, Refusal } from '../http';
import { makePdf } from '../pdf';
import { part, passes, records } from '../records';
import { type Roll, stockOf } from '../warehouse/smartInventory/stock';

const RIGHT = 'labTestUpdate';

const rooms = units.slice(0, 2).map(({ donViID, maDonVi, tenTat }) => ({
  ID: donViID,
  id_ChiNhanh: maDonVi,
  TenDanhMuc: `Lab ${tenTat}`,
}));

/**
 * The ID selects the branch in `build`: 4, 7 and 8 have a layout of their own, while 5 and 6 share
 * the plain list of orders. The casts are needed because the mixed pairs are inferred as arrays of
 * numbers or texts.
 */
const kinds = [
  [4, 'Chi phí toàn công ty'],
  [5, 'Chi phí theo khách hàng'],
  [6, 'Chi phí chi nhánh'],
  [7, 'Số lượng mẫu thử nghiệm'],
  [8, 'Số lượng mẫu FAIL'],
].map(([ID, TenDanhMuc]) => ({ ID: ID as number, TenDanhMuc: TenDanhMuc as string }));

/**
 * These names label the generated tests and are also the rows of report 7, which matches tests by
 * the exact text.
 */
const methods = ['Độ bền màu giặt', 'Độ co rút sau giặt', 'Độ bền xé', 'Kháng nước', 'Độ vón hạt'];

/** Status of an order or test, with its text and colour in the app. */
const states: Record<number, [name: string, color: string]> = {
  9: ['Chờ nhận mẫu', '#b45f06'],
  10: ['Đang thử nghiệm', '#0b5fae'],
  11: ['Hoàn thành', '#0b7222'],
  12: ['FAIL', '#c0392b'],
  13: ['Từ chối', '#c0392b'],
};
/**
 * Returns code, text and colour together, so that spreading or assigning the result never leaves
 * them out of step. The code has to be a key of `states`; another one throws.
 */
const stateOf = (id_dmTrangThai: number) => {
  const [trangThaiMobile, colorMobile] = states[id_dmTrangThai];
  return { id_dmTrangThai, trangThaiMobile, colorMobile };
};

const named = ({ tenChungLoaiVatTu, tenMau_VatTu, roll_No }: Roll) =>
  `${tenChungLoaiVatTu} ${tenMau_VatTu}, cây ${roll_No}`;

/** Samples come from rolls that were issued to the cutting tables. */
const order = (rolls: Roll[]) => (number: number) => {
  const id_dmDonHang = 5000 + number;
  // Each order is four days older than the one before: number 5 is created at day -17 and received
  // at day -16.
  const created = day(-4 * number + 3, 9);
  const item = pick(items, number);
  const room = pick(rooms, number);
  const isReceived = number > 4;
  const [color] = item.colours;
  // Tests name only rolls of the order's own item, in the item's first colour.
  const sampled = rolls.filter(
    ({ maHang, tenMau_VatTu }) => maHang === item.maHang && tenMau_VatTu === color,
  );
  // Orders 1 to 4 wait for samples (9), 5 to 8 are being tested (10), and from 9 on they are
  // finished (11).
  const state = isReceived ? (number > 8 ? 11 : 10) : 9;
  return {
    id_dmDonHang,
    donViID: pick(units, number).donViID,
    tenChiNhanhMay: pick(units, number).tenDonVi,
    maHang: item.maHang,
    tenKhachHang: item.tenKhachHang,
    /** Purpose of the sample: 0 for production, 1 for a shipment, 2 for the branch itself. */
    loaiMau: (number >> 1) % 3,
    color,
    room,
    nameLab: room.TenDanhMuc,
    timecreate: created,
    usernameCreate: inspector(number).tenDangNhap,
    timeNhanHang: isReceived ? day(-4 * number + 4, 10) : null,
    usernameNhanHang: isReceived ? inspector(number + 1).tenDangNhap : null,
    timeEndKeHoach: day(-4 * number + 8, 16),
    timeEndLabDuKien: isReceived ? day(-4 * number + 9, 16) : null,
    ...stateOf(state),
    tests: times(2 + (number % 2), testNumber => {
      // Only finished orders have failures. Test 2 of order 10 fails because 12 is divisible by 4,
      // while order 12 has none. The test then gets status 12, but its order stays at 11.
      const hasFailed = state === 11 && (number + testNumber) % 4 === 0;
      // Test 2 of order 5010 gets ID 50102. An order has two or three tests, so the last digit is
      // enough to keep the IDs apart.
      return {
        id_ChiTietDonHangLoaiVaiColorPhuongPhapTest: 10 * id_dmDonHang + testNumber,
        tenPhuongPhapTest: pick(methods, number + testNumber),
        tenNguyenPhuLieu: named(pick(sampled, 3 * testNumber)),
        soPhutTest: 45 * testNumber,
        soLuongKeHoach: 2 + testNumber,
        soLuongThucTe: isReceived ? 2 + testNumber : null,
        nameThietBi: `Máy thử ${testNumber}`,
        trangThaiTest: '',
        vanBanBaoCaoKetQua: hasFailed
          ? 'Độ co rút dọc 5,2%, ngang 4,8%, vượt mức cho phép 3% của khách hàng; đề nghị thử lại với lô vải khác'
          : state === 11
            ? 'Đạt yêu cầu'
            : '',
        note:
          testNumber === 2 ? 'Mẫu lấy ở đầu cây vải, giặt ba lần ở 40 độ, phơi phẳng trước khi đo lại' : '',
        tenFileBaoCao:
          state === 11 ? `bao_cao_${id_dmDonHang}_${testNumber}.${testNumber === 2 ? 'xls' : 'pdf'}` : '',
        ...stateOf(hasFailed ? 12 : state),
      };
    }),
  };
};
/**
 * Derived from the generator, which is a function returning a function, hence the doubled
 * `ReturnType`. A field added there is part of this type at once.
 */
type Order = ReturnType<ReturnType<typeof order>>;
type Test = Order['tests'][number];

const PRICE = 1500;
/**
 * The fee depends on `soPhutTest` alone, not on the number of samples: tests of 45 and 90 cost 135
 * × 1500 = 202500.
 */
const feeOf = ({ tests }: Order) => tests.reduce((sum, { soPhutTest }) => sum + soPhutTest * PRICE, 0);
/**
 * Looks at the tests, since an order itself never gets status 12.
 */
const failedOf = ({ tests }: Order) => tests.filter(({ id_dmTrangThai }) => id_dmTrangThai === 12);

/** Month and year in Vietnam. */
const periodOf = (date: string) => written(date).slice(3, 10).split('/').map(Number);

/**
 * The address of the file uses the host of the request and leads to the open route in `labTests`.
 * Without a file name it remains an empty text.
 */
const sentTest = ({ id_dmDonHang }: Order, test: Test, host: string) => ({
  ...part(test, 'id_ChiTietDonHangLoaiVaiColorPhuongPhapTest', 'tenPhuongPhapTest', 'tenNguyenPhuLieu'),
  ...part(
    test,
    'trangThaiMobile',
    'trangThaiTest',
    'colorMobile',
    'vanBanBaoCaoKetQua',
    'note',
    'tenFileBaoCao',
  ),
  urlFileBaoCao:
    test.tenFileBaoCao && `http://${host}/office_files/lab/${id_dmDonHang}/${test.tenFileBaoCao}`,
});

/** Fields of an order that both the lists and the order itself return. */
const sentOrder = (order: Order) =>
  part(order, 'id_dmDonHang', 'maHang', 'nameLab', 'usernameCreate', 'trangThaiMobile', 'colorMobile');

/**
 * Filters as they come from a query, therefore texts; saved reports convert their branch ID to
 * match.
 */
interface Asked {
  month?: string;
  year?: string;
  idChiNhanh?: string;
  idRoomLab?: string;
  idKhachHang?: string;
}

/** Generates a report on the samples that the laboratories have received. */
function build(kind: number, orders: Order[], { month, year, idChiNhanh, idRoomLab, idKhachHang }: Asked) {
  // Orders without a time of receipt are left out of every report. Report 7 ignores the month
  // because it has a column for each of them. A customer's ID is its place in `customers` plus
  // one, as in the config route, so both must keep the same order.
  const asked = orders.filter(({ timeNhanHang, donViID, room, tenKhachHang }) => {
    if (!timeNhanHang) return false;
    const [receivedIn, receivedYear] = periodOf(timeNhanHang);
    return (
      passes(year, receivedYear) &&
      (kind === 7 || passes(month, receivedIn)) &&
      passes(idChiNhanh, donViID) &&
      passes(idRoomLab, room.ID) &&
      passes(idKhachHang, customers.indexOf(tenKhachHang) + 1)
    );
  });
  const total = (chosen: Order[]) => chosen.reduce((sum, one) => sum + feeOf(one), 0);
  if (kind === 4) {
    // Every unit gets a row, even with zero fees. Orders with `loaiMau` 2 go to `phiThu` and the
    // rest are split by customer, so the three amounts add up to the unit's total.
    const master = units.map(({ donViID: idChiNhanh, tenDonVi: tenDayDu }) => {
      const own = asked.filter(({ donViID }) => donViID === idChiNhanh);
      const sold = own.filter(({ loaiMau }) => loaiMau !== 2);
      const isNamed = ({ tenKhachHang }: Order) => tenKhachHang.startsWith('Kisaragi');
      return {
        tenDayDu,
        phiThu: total(own.filter(({ loaiMau }) => loaiMau === 2)),
        KISARAGI: total(sold.filter(isNamed)),
        khachKhac: total(sold.filter(one => !isNamed(one))),
      };
    });
    return { master, details: [] };
  }
  if (kind === 7) {
    const master = methods.map(tenPhuongPhapTest => {
      // Counts received samples of one method for months 1 to 12, which become the columns T1 to
      // T12. Tests whose samples haven't been counted yet add 0.
      const months = times(12, number =>
        asked
          .filter(({ timeNhanHang }) => periodOf(timeNhanHang!)[0] === number)
          .flatMap(({ tests }) => tests)
          .filter(test => test.tenPhuongPhapTest === tenPhuongPhapTest)
          .reduce((sum, { soLuongThucTe }) => sum + (soLuongThucTe ?? 0), 0),
      );
      return {
        tenPhuongPhapTest,
        tongNam: months.reduce((sum, count) => sum + count, 0),
        ...Object.fromEntries(months.map((count, index) => [`T${index + 1}`, count])),
      };
    });
    return { master, details: asked.map(({ id_dmDonHang }) => ({ id_dmDonHang })) };
  }
  if (kind === 8) {
    // An order is listed once, however many of its tests failed; `soLuongFail` counts those tests,
    // not samples.
    const failed = asked.filter(one => failedOf(one).length > 0);
    const details = failed.map(one => ({
      id_dmDonHang: one.id_dmDonHang,
      maHang: one.maHang,
      soLuongFail: failedOf(one).length,
    }));
    return { details };
  }
  // Any kind not handled above ends here, with one row and its fee per order.
  const details = asked.map(one => ({
    soBaoCao: `LAB-${one.id_dmDonHang}`,
    maHang: one.maHang,
    khThanhToanDonNay_New: one.loaiMau,
    timeNhanHang: one.timeNhanHang,
    tongTien: feeOf(one),
  }));
  return { details };
}

/** Saved reports of this and last month, newest first. */
const storedReports = () =>
  times(12, number => {
    // Kinds 5 and 6 occur twice in this list, as they are also put in front.
    const kind = pick([...kinds.slice(1, 3), ...kinds], number);
    const unit = pick(units, number);
    const time = day(number > 7 ? -31 : 0, 8);
    // The remainder by 3 decides how far a report has come: 0 sets no flag, 1 sets the first, and
    // 2 sets the first two and also fills `id_vanBanBaoCao_VPS`.
    return {
      id_baoCao: 100 - number,
      id_dm_loaiBaoCao: kind.ID,
      ten_loaiBaoCao: kind.TenDanhMuc,
      idChiNhanh: unit.donViID,
      tenDayDu: unit.tenDonVi,
      tenKhachHang: pick(customers, number),
      usernameUpdated: inspector(number).tenDangNhap,
      timeUpdated: time,
      trangThaiPheDuyet1: number % 3 ? 1 : 0,
      trangThaiPheDuyet2: number % 3 === 2 ? 1 : 0,
      trangThaiPheDuyet3: 0,
      id_vanBanBaoCao_VPS: number % 3 === 2 ? 2 : 0,
    };
  });

/** "YYYY-MM-DD HH:mm:ss" in Vietnam. */
const timeOf = (text: string) => Date.parse(`${text.replace(' ', 'T')}+07:00`);

export const labTests: Area = accounts => {
  // Built once when the area is set up and kept in memory; the routes below share and change these
  // same objects.
  const orders = records(
    times(36, order(stockOf(accounts).cutRolls)),
    'id_dmDonHang',
    'LAB_404',
    'Không tìm thấy đơn hàng',
  );
  const reports = records(storedReports(), 'id_baoCao', 'LAB_404', 'Không tìm thấy báo cáo');
  // One test at status 9 is enough, so an order whose samples arrived only in part can be
  // confirmed again. Otherwise it refuses with 409.
  const waiting = (id: unknown) => {
    const found = orders.find(id);
    if (!found.tests.some(({ id_dmTrangThai }) => id_dmTrangThai === 9))
      throw new Refusal(409, 'LAB_409', 'Đơn hàng không còn chờ nhận mẫu');
    return found;
  };
  return {
    holders: { QEL000102: [RIGHT] },
    open: {
      // Reports can be opened without signing in, by anybody who knows the address.
      'GET /office_files/lab/:id/:name': async ({ params: { id, name }, response }) => {
        // The name only decides the format: '.pdf' gives a PDF, and any other ending gives plain
        // lines under the Excel content type. The report lists all tests of the order, whichever
        // file was asked for.
        const { maHang, nameLab, tests } = orders.find(id);
        const results = tests.map(test => `${test.tenPhuongPhapTest}: ${test.vanBanBaoCaoKetQua}`);
        const isPdf = name.endsWith('.pdf');
        response.writeHead(200, { 'content-type': isPdf ? 'application/pdf' : 'application/vnd.ms-excel' });
        response.end(
          isPdf ? await makePdf([[`Báo cáo test ${maHang}`, nameLab, ...results]]) : results.join('\n'),
        );
        // The response has already been written and ended here, so `answered` is returned in place
        // of a body.
        return answered;
      },
    },
    routes: {
      'GET /zund/api/lab-tests/config': (): ReplyTo<typeof app.getDS_Config> => ({
        results: {
          ds_RoomLab: rooms,
          ds_BaoCao: kinds,
          ds_ChiNhanh: units.map(({ donViID, tenDonVi }) => ({
            maChiNhanh: `${donViID}`,
            tenChiNhanh: tenDonVi,
          })),
          ds_KhachHang_DacBiet: customers.map((TenDanhMuc, index) => ({ ID: index + 1, TenDanhMuc })),
        },
      }),
      'GET /zund/api/lab-tests/orders': ({ query }): ReplyTo<typeof app.getDS_DonHang> => ({
        results: orders.all
          .filter(
            ({ timecreate, room }) =>
              Date.parse(timecreate) >= timeOf(query.startDate) &&
              Date.parse(timecreate) <= timeOf(query.endDate) &&
              passes(query.maChiNhanhRoomLab, room.id_ChiNhanh),
          )
          .map(order => ({ ...sentOrder(order), ...part(order, 'tenChiNhanhMay', 'timecreate') })),
      }),
      'GET /zund/api/lab-tests/orders/detail': ({ query, headers }) => {
        const found = orders.find(query.idDmDonHang);
        const { tests, timecreate: timeCreate, maHang } = found;
        // Kept as a constant because the images below need it both as a computed key and to read
        // the first test, which every order has.
        const id = 'id_ChiTietDonHangLoaiVaiColorPhuongPhapTest';
        return {
          results: {
            detail: {
              ...sentOrder(found),
              ...part(found, 'timeNhanHang', 'usernameNhanHang', 'timeEndKeHoach', 'timeEndLabDuKien'),
              timeCreate,
            },
            list: tests.map(test => ({
              ...sentTest(found, test, headers.host!),
              ...part(test, 'soPhutTest', 'soLuongKeHoach', 'soLuongThucTe', 'nameThietBi', 'id_dmTrangThai'),
              id_dmTrangThai_DH: found.id_dmTrangThai,
            })),
            images: [1, 2].map(number => ({
              [id]: tests[0][id],
              tenFileImage: `Ảnh mẫu ${number}`,
              urlFileImage: `http://${headers.host}/office_files/ma_hang/${maHang}.png`,
            })),
          },
        };
      },
      'POST /zund/api/lab-tests/orders/confirm': withRight(RIGHT, ({ body }, user) => {
        const received = waiting(body.id_dmDonHang);
        for (const { soLuongThucTe, ...sent } of body.list) {
          const id = sent.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest;
          const test = received.tests.find(held => held.id_ChiTietDonHangLoaiVaiColorPhuongPhapTest === id);
          // The negated comparison also refuses a missing quantity or NaN, which `soLuongThucTe <
          // 0` would let through.
          if (!test || !(soLuongThucTe >= 0)) throw new Refusal(400, 'LAB_400', 'Số lượng không hợp lệ');
          // A quantity above 0 puts the test into work; 0 leaves it waiting, so that it can be
          // confirmed later.
          Object.assign(test, { soLuongThucTe }, stateOf(soLuongThucTe > 0 ? 10 : 9));
        }
        // The order goes on waiting while any test does: with quantities 3 and 0 it stays at 9,
        // and with 3 and 2 it moves to 10. The time of receipt is set in both cases, which brings
        // the order into the reports.
        Object.assign(received, stateOf(received.tests.some(test => test.id_dmTrangThai === 9) ? 9 : 10), {
          timeEndLabDuKien: body.timeEndLabDuKien,
          timeNhanHang: new Date().toISOString(),
          usernameNhanHang: user.tenDangNhap,
        });
      }),
      'POST /zund/api/lab-tests/orders/refuse': withRight(RIGHT, ({ body }) => {
        const refused = waiting(body.id_dmDonHang);
        // `waiting` alone isn't enough: a partly received order still passes it, but can't be
        // refused any more.
        if (refused.timeNhanHang) throw new Refusal(409, 'LAB_409', 'Đơn hàng đã được nhận mẫu');
        Object.assign(refused, stateOf(13));
        // The tests must follow the order to 13; if they stayed at 9, `waiting` would accept the
        // refused order again.
        for (const test of refused.tests) Object.assign(test, stateOf(13));
      }),

      'GET /zund/api/lab-tests/reports': ({ query }): ReplyTo<typeof app.getReportMain_Lab> => ({
        results: reports.all
          .filter(({ timeUpdated }) => {
            const [month, year] = periodOf(timeUpdated);
            return passes(query.year, year) && passes(query.month, month);
          })
          .map(({ idChiNhanh: _, ...report }) => report),
      }),
      'GET /zund/api/lab-tests/reports/detail': ({ query }) => {
        const { id_dm_loaiBaoCao, idChiNhanh } = reports.find(query.idBaoCao);
        // Only kinds 5 and 6 are narrowed to the branch of the saved report; the others cover all
        // branches.
        const ofBranch = [5, 6].includes(id_dm_loaiBaoCao) ? { idChiNhanh: `${idChiNhanh}` } : {};
        return { results: build(id_dm_loaiBaoCao, orders.all, ofBranch) };
      },
      'GET /zund/api/lab-tests/reports/online': ({ query }) => ({
        results: build(Number(query.id_dm_loaiBaoCao), orders.all, query),
      }),
      'GET /zund/api/lab-tests/reports/failed': ({
        query,
        headers,
      }): ReplyTo<typeof app.getReport_Fail_Detail> => ({
        results: {
          list: orders.all
            .filter(({ id_dmDonHang }) => passes(query.id_dmDonHang, id_dmDonHang))
            .flatMap(one =>
              failedOf(one).map((test): LabTestFailLine => ({
                ...sentTest(one, test, headers.host!),
                maHang: one.maHang,
                timeNhanHang: one.timeNhanHang!,
                nameColor: one.color,
                nameLab: one.nameLab,
              })),
            ),
        },
      }),
    },
  };
};
