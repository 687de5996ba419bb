/*
 * Generates inspection reports for delivered fabric and serves the steps that lead a line into
 * stock. A report and its packing list share one number, and the lines belong to the stock, so
 * other areas that use the same stock see what is changed here. A line is first assigned to a
 * report, then gets a QR label; its location is set elsewhere once the server runs. Listing the
 * reports notices when all lines of one have a location and changes its status.
 */
import type * as app from '@/features/warehouse/smartInventory/inspection/requests';

import { type Area, type ReplyTo, withRight } from '../../area';
import { fabricMakerOf, inspector, items } from '../../company';
import { day, pick, times, written } from '../../demo';
import { Refusal } from '../../http';
import { matchesSearch, part, passes, records } from '../../records';
import { type Delivered, lineTold, REPORTS, rollTold, stockOf, warehouses } from './stock';

const IN_STOCK = 4;

/**
 * Keeps the part before the first space, which drops the time.
 */
const dayOf = (offset: number) => written(day(offset)).split(' ')[0];

/**
 * Takes the lines first and returns the function that `times` calls with each number.
 */
const report = (lines: Delivered[]) => (number: number) => {
  // Needs at least one line for each packing list from 1 to `REPORTS`; without one, taking the
  // fields from undefined would throw at the start.
  const { maHang, id_Kho } = lines.find(({ id_PackingList }) => id_PackingList === number)!;
  // The states repeat every six reports. Report 7 has remainder 1 and state 1; report 9 has
  // remainder 3 and is in stock.
  const state = [0, 1, 0, IN_STOCK, 1, 3][number % 6];
  // Three reports fall on each day going back, and the inspection is dated one day before the
  // report. Report 7 was drawn up 2 days ago and inspected 3 days ago.
  const drawnUp = -Math.floor(number / 3);
  // The approvals follow from the state: quality control has approved from 1 on, the other two
  // once the report is in stock. The package count varies with the number, so report 7 shows 2/6,
  // and multiples of five have none.
  return {
    id_GiamDinhNPL: number,
    id_PackingList: number,
    id_Kho,
    so_GiamDinhNPL: `BBGD-${String(number).padStart(4, '0')}`,
    ten_Kho: warehouses[id_Kho - 1].ten_Kho,
    ngay_GiamDinhNPL: dayOf(drawnUp - 1),
    ngay_Lap: dayOf(drawnUp),
    maHang,
    nhaCungCap: fabricMakerOf(maHang),
    tenKhachHang: items.find(item => item.maHang === maHang)!.tenKhachHang,
    trangThai: state,
    qlcl_Duyet: state > 0,
    thuKho_Duyet: state === IN_STOCK,
    ktcn_Duyet: state === IN_STOCK,
    soKien: number % 5 ? `${number % 5}/${4 + (number % 5)}` : '',
    so_PackingList: `PKL-${2600 + number}`,
    soBill: `BL${88000 + number * 7}`,
    nguoiLap: inspector(number).hoTen,
  };
};

/** Fields that both the list and the report itself return. */
const inBoth = (held: ReturnType<ReturnType<typeof report>>) => ({
  ...part(held, 'id_GiamDinhNPL', 'id_PackingList', 'so_GiamDinhNPL', 'ten_Kho', 'ngay_GiamDinhNPL'),
  ...part(held, 'ngay_Lap', 'maHang', 'nhaCungCap', 'tenKhachHang', 'soKien'),
});

/** Inspection reports on delivered fabric. Here rolls get their labels and are put into stock. */
export const inspection: Area = accounts => {
  const stock = stockOf(accounts);
  const reports = records(
    times(REPORTS, report(stock.lines.all)),
    'id_GiamDinhNPL',
    'GD_404',
    'Không tìm thấy biên bản giám định',
  );
  // Compares as text, so that 7 and '7' mean the same report.
  const linesOf = (id: unknown) =>
    stock.lines.all.filter(({ id_PackingList }) => String(id_PackingList) === String(id));

  // Brings the lines into agreement with reports generated as in stock: each gets the report's id,
  // a label and a location. Without this, such a report would list lines that are still waiting.
  for (const { id_GiamDinhNPL, id_Kho } of reports.all.filter(({ trangThai }) => trangThai === IN_STOCK)) {
    // Restricts the bins to the report's own warehouse, so that no line lands in another one.
    const bins = stock.locations.all.filter(bin => bin.id_Kho === id_Kho);
    for (const line of linesOf(id_GiamDinhNPL)) {
      Object.assign(line, { id_GiamDinhNPL, qr_Code: `PL${String(line.id_ItemDetail).padStart(6, '0')}` });
      stock.place(line, pick(bins, line.id_ItemDetail).id_ViTriKho);
    }
  }

  /** Returns a report; its status changes once all its rolls have a location. */
  const stateOf = (id: unknown) => {
    const held = reports.find(id);
    // Changes the stored report while it is read, and nothing here sets it back. A report without
    // lines would count as complete too. The list calls this in its filter, so the status it then
    // returns is already the new one.
    if (linesOf(id).every(({ id_ViTriKho }) => id_ViTriKho)) held.trangThai = IN_STOCK;
    return held;
  };

  return {
    routes: {
      'GET /zund/api/smart-inventory/giam-dinh-npl': ({
        query,
      }): ReplyTo<typeof app.getListInspectionStart> => ({
        listKho: warehouses,
        result: reports
          .page(query, 30, ({ id_GiamDinhNPL, id_Kho, so_GiamDinhNPL, maHang, nhaCungCap }) => [
            passes(query.id_Kho, id_Kho, '0'),
            (stateOf(id_GiamDinhNPL).trangThai === IN_STOCK) === (query.status === '4'),
            matchesSearch(query.search, so_GiamDinhNPL, maHang, nhaCungCap),
          ])
          .map(held => ({
            ...inBoth(held),
            ...part(held, 'trangThai', 'qlcl_Duyet', 'thuKho_Duyet', 'ktcn_Duyet'),
          })),
      }),
      'GET /zund/api/smart-inventory/giam-dinh-npl/:id': ({ params }): ReplyTo<typeof app.askReport> => {
        // Needs no `stateOf`, since the status is not among the fields returned here.
        const held = reports.find(params.id);
        return {
          result: { ...inBoth(held), ...part(held, 'so_PackingList', 'soBill', 'nguoiLap') },
          listItemDetail: linesOf(params.id).map(lineTold),
        };
      },
      'POST /zund/api/smart-inventory/giam-dinh-npl/:id': withRight('smartInventory', ({ params, body }) => {
        // Takes the id from the record, so the lines store it as a number and not as the text from
        // the address.
        const { id_GiamDinhNPL } = reports.find(params.id);
        for (const { id_ItemDetail } of body.listItemDetail) {
          stock.lines.find(id_ItemDetail).id_GiamDinhNPL = id_GiamDinhNPL;
        }
      }),
      'GET /zund/api/smart-inventory/packing-list-item/:id': ({
        params,
      }): ReplyTo<typeof app.getPackingListItemDetail> => ({
        result: lineTold(stock.lines.find(params.id)),
        listTheKhoCuon: stock.rolls.all
          .filter(({ id_ItemDetail }) => String(id_ItemDetail) === String(params.id))
          .map(roll => rollTold(roll)),
      }),
      'PUT /zund/api/smart-inventory/packing-list-item/:id': withRight(
        'smartInventory',
        ({ params, body }) => {
          const line = stock.lines.find(params.id);
          // The inspection is checked first, then the label. A label is free if it belongs to no
          // location, no roll and no line; one label must not lead to two things, because scanning
          // finds them by it.
          const bound = stock.scan(body.qr_Code);
          if (line.id_GiamDinhNPL === null) throw new Refusal(409, 'GD_409', 'Cây vải chưa được giám định');
          if (bound.location || [...bound.rolls, ...bound.lines].length) {
            throw new Refusal(409, 'QR_409', 'Mã QR đã được sử dụng');
          }
          line.qr_Code = body.qr_Code;
        },
      ),
      'DELETE /zund/api/smart-inventory/packing-list-item/:id/qr-code': withRight(
        'smartInventory',
        ({ params }) => {
          const line = stock.lines.find(params.id);
          // A label can be removed until the line has a location. From then on it stays, so the
          // stored fabric can still be found by scanning.
          if (line.id_ViTriKho) throw new Refusal(409, 'QR_409', 'Cây vải đã nhập kho, không thể gỡ mã QR');
          line.qr_Code = null;
        },
      ),
    },
  };
};
