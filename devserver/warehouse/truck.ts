/*
 * Simulates the gate of the company: trucks are let in and out, photographed, linked to export
 * bills and listed in a report. Trucks live in memory and hold just the numbers of their bills.
 * The bills come from the approval area and are read again for each look-up, so their current
 * state is shown. A truck's state isn't stored either but follows from its time of departure.
 */
import type * as app from '@/features/warehouse/truck/requests';
import { GONE_OUT, IN_COMPANY, type TruckFollowUp } from '@/features/warehouse/truck/types';

import { type Accounts } from '../accounts';
import { APPROVED, exportBills } from '../approval/bills';
import { deviceBills, machinesOfDeviceBill, statusOfDeviceBill } from '../approval/deviceDocuments';
import { type Area, type ReplyTo, withRight } from '../area';
import { branches, type Person, units } from '../company';
import { day, moment, pick, times, written } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, page, part, passes, records } from '../records';
import { keep } from '../uploads';

/**
 * Needed to let trucks in or out, add photos and assign bills. Reading and checking a bill number
 * work without it.
 */
const RIGHT = 'truckManager';
const PAGE = 15;

/**
 * The first load is the only one that ends with "Xuất thành phẩm", and the assignment of approved
 * bills below depends on that ending.
 */
const loads = [
  'Viettel-Post - Xuất thành phẩm',
  'DHL - Nhập nguyên phụ liệu',
  'QEL - Xuất hàng giặt - Chuyển sang xưởng giặt trong ngày, về lại trước 17 giờ',
  'Nhập thực phẩm',
  'Ykk - Nhập nguyên phụ liệu',
];
/** Drivers of the carriers, who aren't employees of the company. */
const drivers = ['Nguyễn Văn Bảy', 'Trần Quốc Thái', 'Lê Hữu Nhân', 'Phạm Minh Trí'];
/**
 * The spelling varies on purpose of the demo data, with dots, dashes and small letters. Each plate
 * must end in two digits, since `truck` replaces these: truck 7 gets 10 + 7 = 17.
 */
const plates = ['29c.123.45', '51D-456.78', '66C-012.34', '64H-009.18'];

/**
 * Generates trucks, twenty a day. Two in three of today's are still in the company; the last one of each day
 * stays until midnight.
 */
function truck(number: number) {
  // Numbers 1 to 20 give 0, today; 21 to 40 give -1, yesterday; 41 to 60 give -2.
  const made = -Math.floor((number - 1) / 20);
  const entered = day(made, 5 + (number % 4));
  // Truck 7 enters at 5 + 3 = 8 and leaves at 6 + 3 = 9. Numbers divisible by 20 get the start of
  // the next day instead.
  const left = number % 20 ? day(made, 6 + (number % 4)) : day(made + 1, 0);
  // An empty `gioRaCongTy` means that the truck is still inside. Of today's twenty, numbers 3, 6,
  // 9, 12, 15 and 18 have left and the other fourteen haven't.
  return {
    id: number,
    bienSoXe: pick(plates, number - 1).replace(/\d\d$/, String(10 + (number % 90))),
    noiDung: pick(loads, number - 1),
    tenDonVi: branches[0].tenCN,
    gioVaoCongTy: entered,
    gioRaCongTy: made === 0 && number % 3 ? '' : left,
    tenLaiXe: pick(drivers, number),
    soCMT: `0791900${String(number).padStart(5, '0')}`,
    ghiChu: number % 4 ? '' : 'Có phụ xe đi cùng',
    images: [{ linkHinhAnh: `posts/Xe ${number}.png` }],
    bills: [] as string[],
  };
}
/**
 * Derived from the generator, so a field added there is also demanded of the trucks that `letIn`
 * creates.
 */
type Truck = ReturnType<typeof truck>;

/** Export bills of all stores, with the fields that the gate sees. */
function billsAtTheGate(accounts: Accounts) {
  // Brings material, product and device bills into one shape, so that the gate can look them up
  // without knowing the kind. The first two name their places in `noiDi` and `noiDen`, with the
  // customer standing in if there is no destination; device bills use `startLocation` and
  // `endLocation`. The fields of `lines` differ by kind, which is why responses with lines also
  // carry `type`.
  const { PXVT, PXTP } = exportBills(accounts);
  return [
    ...[...PXVT.all, ...PXTP.all].map(({ id, type, soPhieu, out, from, to, customer, noiDung, ...bill }) => ({
      id,
      type: type as string,
      soPhieu,
      noiDung,
      ngayXuat: out,
      noiDi: from,
      startLocation: '',
      noiDen: to ?? customer ?? '',
      endLocation: '',
      trangThai: bill.trangThai,
      lines: bill.lines.map(line => ({
        ...line,
        tenChungLoaiVT: 'Vải chính',
        tenQuyCach: 'Khổ 1,5 m',
        soLuongXuat: line.soLuong,
      })),
    })),
    ...deviceBills(accounts).map(bill => ({
      id: bill.id_PhieuXuat,
      type: 'PXTB',
      soPhieu: bill.soPhieuXuat,
      noiDung: bill.lyDo,
      ngayXuat: bill.ngayXuat,
      noiDi: '',
      startLocation: bill.tenKho,
      noiDen: '',
      endLocation: bill.tenChiNhanh,
      trangThai: statusOfDeviceBill(bill),
      lines: machinesOfDeviceBill(accounts, bill.id_PhieuXuat).map(({ soThe_TaiSan, tenTaiSan, soMay }) => ({
        maTS: soThe_TaiSan,
        tenTaiSan,
        soMay,
        donViTinh: 'Cái',
      })),
    })),
  ];
}

/**
 * The list filter, the row of a truck and the response after a move all rely on this one rule: no
 * time of departure means inside.
 */
const statusOf = ({ gioRaCongTy }: Truck) => (gioRaCongTy ? GONE_OUT : IN_COMPANY);

/**
 * The short form for lists. The driver's data is left out and is sent with the details of a single
 * truck. Without photos the link is an empty text.
 */
const shown = ({ id, bienSoXe, noiDung, tenDonVi, gioVaoCongTy, images }: Truck) => ({
  id,
  bienSoXe,
  noiDung,
  tenDonVi,
  gioVaoCongTy,
  linkHinhAnh: images[0]?.linkHinhAnh ?? '',
  ngayLap: written(gioVaoCongTy).slice(0, 10),
});

/**
 * Builds a table row as text. A truck still inside gets an empty cell for its departure, because
 * `&&` passes the empty text on. The characters <, > and & are removed as plate and load are typed
 * by users and would otherwise be read as markup: "A<b>" becomes "Ab".
 */
const rowOf = (truck: Truck) =>
  `<tr><td>${[
    written(truck.gioVaoCongTy),
    truck.gioRaCongTy && written(truck.gioRaCongTy),
    truck.bienSoXe.toUpperCase(),
    truck.noiDung,
  ]
    .map(text => text.replace(/[<>&]/g, ''))
    .join('</td><td>')}</td></tr>`;

const reportOf = (branch: string, trucks: Truck[]) => `
  <style>body { font-family: sans-serif; padding: 16px } td, th { border: 1px solid #999; padding: 4px }</style>
  <h2>Xe ra vào: ${branch}</h2><p>${trucks.length} lượt xe</p>
  <table><tr><th>Vào</th><th>Ra</th><th>Biển số</th><th>Nội dung</th></tr>${trucks.map(rowOf).join('')}</table>`;

export const trucks: Area = accounts => {
  // The array runs from the newest day to the oldest, and arrivals are added at its front to keep
  // that order.
  const trucks = records(times(60, truck), 'id', 'XE_404', 'Không tìm thấy xe');
  // Approved bills are assigned to the first truck of their day.
  for (const { trangThai, out, soPhieu } of exportBills(accounts).PXTP.all) {
    // Matches on the written date, its first ten characters, so the time of day doesn't count.
    const leaves = ({ noiDung, gioVaoCongTy }: Truck) =>
      noiDung.endsWith('Xuất thành phẩm') && written(gioVaoCongTy).slice(0, 10) === written(out).slice(0, 10);
    // `find` returns the first match, the truck with the lowest number that day. If no truck with
    // finished goods came on the day of the bill, the bill stays unassigned and can be added later
    // by the route for bills.
    if (trangThai === APPROVED) trucks.all.find(leaves)?.bills.push(soPhieu);
  }
  // Ignores upper and lower case, as the number may be typed by hand. The result has the stored
  // spelling, which the code below uses from then on.
  const billOf = (soPhieu: unknown) =>
    billsAtTheGate(accounts).find(bill => bill.soPhieu.toLowerCase() === String(soPhieu).toLowerCase());

  // Removes the lines, which have a route of their own, and the type, which is sent beside the
  // bill.
  const headOf = ({ type: _type, lines: _lines, ...bill }: NonNullable<ReturnType<typeof billOf>>) => bill;
  const followUp = (truck: Truck): TruckFollowUp => ({
    result: truck.images,
    truckDetail: part(truck, 'tenLaiXe', 'soCMT', 'ghiChu'),
    dsPhieuXuat: truck.bills.flatMap(number => {
      // Returning an empty array makes `flatMap` skip a number for which no bill is found any
      // more.
      const bill = billOf(number);
      return bill ? headOf(bill) : [];
    }),
  });
  /** Response after a truck has arrived or left: the trucks that are in the company. */
  const inCompany = () => ({
    result: page(
      trucks.all.filter(truck => statusOf(truck) === IN_COMPANY),
      {},
      PAGE,
    ).map(shown),
  });
  // A form may send no file, one file or several. Nothing becomes [], a single file becomes
  // [file], and an array stays a flat array.
  const filesOf = ({ files }: any) => [files ?? []].flat();
  const stored = (files: unknown[]) => files.map(file => ({ linkHinhAnh: keep(file) }));

  // Creates the record for an arriving truck without adding it to the list. The plate is checked
  // first, so a refused request neither takes an ID nor stores photos. The truck belongs to the
  // unit of the user at the gate, which decides in whose report it appears.
  const letIn = (body: any, { tenDonVi }: Person): Truck => {
    if (!body.bienSo) throw new Refusal(400, 'XE_400', 'Thiếu biển số xe');
    const { tenLaiXe = '', soCMT = '', noiDung = '', ghiChu = '' } = body;
    return {
      id: trucks.newId(),
      bienSoXe: body.bienSo,
      tenDonVi,
      tenLaiXe,
      soCMT,
      noiDung,
      ghiChu,
      gioVaoCongTy: new Date().toISOString(),
      gioRaCongTy: '',
      images: stored(filesOf(body)),
      bills: [],
    };
  };

  return {
    holders: { QEL000304: [RIGHT] },
    routes: {
      'GET /zund/api/trucks': ({ query }): ReplyTo<typeof app.getListTruckStart> => ({
        result: trucks
          .page(query, PAGE, truck => [
            passes(query.dateTime, written(truck.gioRaCongTy || truck.gioVaoCongTy).slice(0, 10)),
            passes(query.trangThai, statusOf(truck)),
            matchesSearch(query.search, truck.bienSoXe, truck.noiDung, truck.tenLaiXe),
          ])
          .map(shown),
      }),
      'POST /zund/api/trucks': withRight(RIGHT, ({ body }, user) => {
        // `letIn` runs before `unshift`, so a refusal leaves the list as it was.
        trucks.all.unshift(letIn(body, user));
        return inCompany();
      }),
      'PUT /zund/api/trucks': withRight(RIGHT, ({ body }) => {
        const truck = trucks.find(body.id);
        // Keeps the first time of departure: a repeated request, for example after a lost
        // response, is refused and doesn't overwrite it.
        if (truck.gioRaCongTy) throw new Refusal(409, 'XE_409', 'Xe đã ra khỏi công ty');
        truck.gioRaCongTy = new Date().toISOString();
        return inCompany();
      }),
      'GET /zund/api/trucks/:id': ({ params }) => followUp(trucks.find(params.id)),
      'PUT /zund/api/trucks/:id': withRight(RIGHT, ({ params, body }) => {
        const truck = trucks.find(params.id);
        // New photos go behind the existing ones, so the first photo, which the list shows, stays
        // the same.
        truck.images = [...truck.images, ...stored(filesOf(body))];
        return { result: truck.images, truckDetail: { id: truck.id }, dsPhieuXuat: null };
      }),
      'POST /zund/api/trucks/bill-check': ({ body }): ReplyTo<typeof app.checkNumberExportStart> => {
        // An unknown number isn't an error here: the response then has no `result` and an empty
        // type, and the app can tell the user.
        const bill = billOf(body.phieuXuat);
        return { result: bill && headOf(bill), type: bill?.type ?? '' };
      },
      'GET /zund/api/trucks/bills/:id': ({ params, query }) => {
        // The bill is found by its number, and its ID must then agree with the path. The ID is
        // converted, since path parameters are text.
        const bill = billOf(query.phieuXuat);
        if (String(bill?.id) !== params.id) throw new Refusal(404, 'PX_404', 'Không tìm thấy phiếu xuất');
        return { chiTiet: bill!.lines, type: bill!.type, pheDuyet: {} };
      },
      'POST /zund/api/trucks/bills': withRight(RIGHT, ({ body }) => {
        const truck = trucks.find(body.id);
        const bill = billOf(body.soPhieuXuat);
        // Compared without conversion, unlike in the route above: the body has to carry the ID in
        // the same type as the bill.
        if (bill?.id !== body.phieuXuatID) throw new Refusal(404, 'PX_404', 'Không tìm thấy phiếu xuất');
        // A bill leaves with one truck at most. The search includes the chosen truck, so adding
        // the same bill twice is refused too. It compares the stored spelling, which is also what
        // gets pushed.
        const holder = trucks.all.find(({ bills }) => bills.includes(bill!.soPhieu));
        if (holder) throw new Refusal(409, 'PX_409', `Phiếu đã gắn với xe ${holder.bienSoXe.toUpperCase()}`);
        truck.bills.push(bill!.soPhieu);
        return { truckDetail: { id: truck.id } };
      }),
      'GET /zund/api/trucks/report': ({ query }): ReplyTo<typeof app.getTruckReportRequesting> => {
        // Without a unit, or with an unknown one, the report covers the first unit.
        const { tenDonVi } = units.find(({ maDonVi }) => maDonVi === query.maDV) ?? units[0];
        // A day in milliseconds is added so that the last day counts in full. The same date in
        // both fields gives a period of 24 hours, whose end is excluded below.
        const [from, to] = [moment(query.fromDate), moment(query.toDate) + 86_400_000];
        const inPeriod = trucks.all.filter(truck => {
          // The time of entry decides. A truck that came on the last day and left after midnight
          // is still in the report.
          const entered = Date.parse(truck.gioVaoCongTy);
          return truck.tenDonVi === tenDonVi && entered >= from && entered < to;
        });
        return {
          result: reportOf(tenDonVi, inPeriod),
          dsDonVi: units.map(({ maDonVi, tenDonVi, donViID }) => ({ maDonVi, tenDonVi, donViID })),
        };
      },
    },
  };
};
