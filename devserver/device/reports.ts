/*
 * Calculates the machine reports anew for each request and changes no records. Most handlers take
 * the same path: select machines, repairs or maintenances by branch, narrow them by the query, and
 * count them into a row per branch, group or month. A machine generally counts for the branch
 * where it is, not for its owner. Months and days are compared as written text, periods as
 * milliseconds. The storage report also draws on the fabric and finished-goods stock.
 */
import { yearOf } from '@/features/device/reports/months';
import type * as app from '@/features/device/reports/requests';

import type { Area, ReplyTo } from '../area';
import { branches, colleagues, sewingTeams } from '../company';
import { moment, pick, times, today, written } from '../demo';
import { sewn } from '../quality/catalogue';
import { page, passes } from '../records';
import { locations as shelves } from '../warehouse/productInventory/goods';
import { piecesLeft, stockOf as goodsOf } from '../warehouse/productInventory/stock';
import { stockOf as fabricOf, warehouses } from '../warehouse/smartInventory/stock';
import { groups, locations } from './catalogue';
import { type Asset, locationOf, parkOf, type UsedPart } from './park';
import { states } from './repairs';

/**
 * Values arrive as text, so ids and years are converted before calculating with them.
 */
type Query = Record<string, string>;

const DAY = 86_400_000;
/** The kind of proposal that a machine be scrapped. */
const DISPOSAL = 1;
/** Volume of a garment in cubic metres. */
const PIECE = 0.02;
const PAGE_SIZE = 50;

/**
 * The written time starts with the date as DD/MM/YYYY; ten characters keep the date and drop the
 * time.
 */
const dayOf = (time: string | number) => written(time).slice(0, 10);
/** "MM/YYYY" */
const monthOf = (time: string) => dayOf(time).slice(3);

/**
 * Both days are included: the end moves on by a day and is itself left out.
 */
const within = ({ tuNgay, denNgay }: Query, time: string) =>
  Date.parse(time) >= moment(tuNgay) && Date.parse(time) < moment(denNgay) + DAY;

/** Branch where a machine is; without a location, the branch that owns it. */
const branchOf = ({ id_ViTri, maChiNhanh }: Pick<Asset, 'id_ViTri' | 'maChiNhanh'>) =>
  locationOf(id_ViTri)?.maChiNhanh ?? maChiNhanh;

/** Until a branch is chosen, the reports cover all branches. */
const isAsked = ({ maCN }: Query, branch: string) => passes(maCN, branch, '0', '00');

/**
 * Takes the group id as its position in the list, counted from 1, so the groups have to stay in id
 * order without gaps.
 */
const groupOf = ({ id_NhomTaiSan }: Asset) => groups[id_NhomTaiSan - 1].tenNhomTaiSan;

/** Operator of a machine: somebody from the team where it is. */
function userOf({ id_ViTri, id_TaiSan }: Asset) {
  // Locations of teams share their ids with the departments, hence the comparison of phongBanID
  // with id_ViTri. Choosing by asset id gives a machine the same operator each time. Where nobody
  // works, the name is empty.
  const team = colleagues.filter(({ phongBanID }) => phongBanID === id_ViTri);
  return team.length ? pick(team, id_TaiSan).hoTen : '';
}

/**
 * A machine counts as in use as soon as it has a time of use; null means idle.
 */
const inUse = ({ suDungLuc }: Asset) => suDungLuc !== null;
/**
 * Narrower than in use: the machine must also stand with a sewing team.
 */
const isOnLine = (asset: Asset) =>
  inUse(asset) && sewingTeams.some(({ phongBanID }) => phongBanID === asset.id_ViTri);

/** Number of machines, and percentage in use. */
const counted = (machines: Asset[]) => ({
  soLuong_ThietBi: machines.length,
  tyLe: machines.length ? ((machines.filter(inUse).length * 100) / machines.length).toFixed(1) : '0',
});

/**
 * Quantity times unit price, summed: 3 pieces at 20,000 and 1 at 5,000 make 65,000. Without parts
 * it is 0.
 */
const costOf = (parts: UsedPart[]) =>
  parts.reduce((sum, { part, quantity }) => sum + quantity * part.donGia, 0);

/**
 * Days a team spends on one item; sets both the spacing and the length of the sewing periods
 * below.
 */
const DAYS_FOR_ITEM = 6;

/** Machines that the teams need for the items they will sew. */
const demandsOf = (group: string, query: Query) =>
  sewn.flatMap(({ id, phongBanID, item }) => {
    // Relies on each sewn entry belonging to one of the sewing teams.
    const team = sewingTeams.find(held => held.phongBanID === phongBanID)!;
    // Spreads the items around today by the last digit of their id: 0 began six days ago, 1 begins
    // now, 3 begins in 12 days and 9 in 48.
    const first = Date.now() + (id % 10) * DAYS_FOR_ITEM * DAY - DAYS_FOR_ITEM * DAY;
    // True when the sewing period and the requested period overlap, even by part of a day. It need
    // not lie wholly inside.
    const isSewn = first < moment(query.denNgay) + DAY && first + DAYS_FOR_ITEM * DAY > moment(query.tuNgay);
    const { id_NhomTaiSan, tenNhomTaiSan } = groups[Number(group) - 1];
    // Sewing teams don't need irons and cutters.
    const nhuCau = id_NhomTaiSan > 3 ? 0 : (item.maHang_ID + id_NhomTaiSan) % 3;
    // The need is 0, 1 or 2 machines: in group 2, an item with id 8 gives 10 % 3 = 1, and one with
    // id 7 gives 0. Items without a need get no row.
    return isSewn && nhuCau && isAsked(query, team.maDonVi)
      ? [{ maHang: item.maHang, tenBoPhan: team.tenPhongBan, ten_TaiSan: tenNhomTaiSan, nhuCau }]
      : [];
  });

/** Machines in use by month: the current number for this month, `undefined` for future months. */
function monthsOf({ nam }: Query, now: number) {
  const [, month, year] = today();
  return times(12, number => {
    // Months between the row and the current month: in May, November of the previous year is 12 +
    // 5 - 11 = 6 months ago. Negative means the future.
    const ago = 12 * (year - Number(nam)) + month - number;
    // Past months are derived from the current number by a factor between 0.6 and 1 that depends
    // on month and year, so they vary but stay the same between requests while that number does. A
    // remainder of 5 gives 0.85, which turns 40 into 34.
    const used =
      ago < 0 ? undefined : Math.round(now * (ago ? 0.6 + ((number * 7 + Number(nam)) % 9) / 20 : 1));
    return { thang: `T${number}`, used };
  });
}

/** Reports about machines, calculated from the shared records. */
export const reports: Area = accounts => {
  const { assets, repairs, maintenances, moves, proposals } = parkOf(accounts);
  // Goes by place, so a machine lent to another branch counts there.
  const machinesAt = (maChiNhanh: string) => assets.all.filter(asset => branchOf(asset) === maChiNhanh);
  // Gives a row for each branch, also when its figures are all zero.
  const ofBranches = <Figures>(figuresOf: (maChiNhanh: string) => Figures) =>
    branches.map(({ maCN, tenCN }) => ({ maChiNhanh: maCN, tenChiNhanh: tenCN, ...figuresOf(maCN) }));
  const branchOfMachine = (id_TaiSan: number) => branchOf(assets.find(id_TaiSan));

  // Uses the place stored with the repair instead of the machine's present one, so moving a
  // machine later doesn't carry its old repairs to another branch.
  const repairsOf = (maChiNhanh: string) =>
    repairs.all.filter(
      ({ id_TaiSan, id_ViTri }) => branchOf({ ...assets.find(id_TaiSan), id_ViTri }) === maChiNhanh,
    );
  // Unlike repairs, maintenances follow the machine to the branch where it is now.
  const maintenancesOf = (maChiNhanh: string) =>
    maintenances.all.filter(({ id_TaiSan }) => branchOfMachine(id_TaiSan) === maChiNhanh);
  // The group id may come as text from the address, so it is converted before the strict
  // comparison.
  const machinesOf = ({ maCN }: Query, id: string | number) =>
    assets.all.filter(asset => isAsked({ maCN }, branchOf(asset)) && asset.id_NhomTaiSan === Number(id));

  return {
    routes: {
      'GET /zund/api/device/tonghop_vitri': (): ReplyTo<typeof app.getListReportTongHopViTri> => ({
        result: ofBranches(maCN => {
          const machines = machinesAt(maCN);
          // Machines in use and those in khoMay add up to the total of the branch.
          const soLuong_DaBao = machines.filter(inUse).length;
          return { ...counted(machines), soLuong_DaBao, khoMay: machines.length - soLuong_DaBao };
        }),
      }),
      'GET /zund/api/device/tonghop_vitri/:branch': ({
        params,
      }): ReplyTo<typeof app.getListReportLocation> => {
        const machines = machinesAt(params.branch);
        // Id 0 stands for machines without a location. They would otherwise be missing from the
        // places, and the totals wouldn't match those of the branch. The next address accepts the
        // same 0 as a place.
        const places = [
          ...locations.filter(({ maChiNhanh }) => maChiNhanh === params.branch),
          { id_ViTri: 0, tenViTri: 'Chưa có vị trí' },
        ];
        return {
          result: places.flatMap(({ id_ViTri, tenViTri }) => {
            // A missing location is read as 0 to match the extra place. Places without machines
            // are left out of the reply.
            const there = machines.filter(asset => (asset.id_ViTri ?? 0) === id_ViTri);
            return there.length ? [{ id_ViTri, ten_ViTri: tenViTri, ...counted(there) }] : [];
          }),
        };
      },
      'GET /zund/api/device/tonghop_vitri/:branch/:place': ({
        params,
      }): ReplyTo<typeof app.getListReportDevice> => ({
        result: machinesAt(params.branch)
          .filter(({ id_ViTri }) => String(id_ViTri ?? 0) === params.place)
          .map(asset => ({
            tenNhomTS: groupOf(asset),
            tenTaiSan: asset.tenTaiSan,
            soMay: asset.soMay,
            hoTen: userOf(asset),
          })),
      }),

      'GET /zund/api/device/device_used': ({ query }): ReplyTo<typeof app.getListReportDeviceUsed> => ({
        listChiNhanh: branches,
        result: groups.map(({ id_NhomTaiSan, tenNhomTaiSan }) => {
          const machines = machinesOf(query, id_NhomTaiSan);
          // The id is turned into text because demandsOf also serves an address, where the group
          // arrives that way.
          const soLuong_NhuCau = demandsOf(`${id_NhomTaiSan}`, query).reduce(
            (sum, { nhuCau }) => sum + nhuCau,
            0,
          );
          // The difference compares the need with all machines of the group, used or not: 10
          // machines and a need of 12 give -2.
          return {
            id_NhomTaiSan,
            tenNhomTS: tenNhomTaiSan,
            ten_TaiSan: tenNhomTaiSan,
            soLuong_HienCo: machines.length,
            soLuong_NhuCau,
            soLuong_SuDung: machines.filter(isOnLine).length,
            chenhLech: machines.length - soLuong_NhuCau,
          };
        }),
      }),
      'GET /zund/api/device/device_used/:group': ({
        params,
        query,
      }): ReplyTo<typeof app.getListDeviceUsedDetail> => ({
        result: machinesOf(query, params.group)
          .filter(asset => query.loai === '0' || isOnLine(asset))
          .map(asset => ({
            tenTaiSan: asset.tenTaiSan,
            soMay: asset.soMay,
            hoTen: userOf(asset),
            tenViTri: locationOf(asset.id_ViTri)?.tenViTri ?? '',
          })),
      }),
      'GET /zund/api/device/device_demand/:group': ({ params, query }) => ({
        result: demandsOf(params.group, query),
      }),

      'GET /zund/api/device/lichbaoduong': ({ query }): ReplyTo<typeof app.getListMantainCalendar> => {
        // Month and year are compared as text, so the month has to arrive with two digits, such as
        // "05". Sorting comes before paging, so that the pages follow the dates.
        const planned = maintenances.all
          .filter(({ id_TaiSan }) => isAsked(query, branchOfMachine(id_TaiSan)))
          .filter(plan => monthOf(plan.planned) === `${query.thang}/${query.nam}`)
          .sort((a, b) => Date.parse(a.planned) - Date.parse(b.planned))
          .map(plan => {
            const { tenTaiSan, soMay, id_ViTri } = assets.find(plan.id_TaiSan);
            // Both dates are cut to the start of their day, so the remaining time is in calendar
            // days whatever the hour: 0 for today, -3 for a plan three days past.
            return {
              tenTaiSan,
              soMay,
              tenViTri: locationOf(id_ViTri)?.tenViTri ?? '',
              ngayKeHoach: plan.planned,
              hoanThanh: plan.ended !== null,
              soNgay_ConLai: (moment(dayOf(plan.planned)) - moment(dayOf(Date.now()))) / DAY,
            };
          });
        return { listChiNhanh: branches, result: page(planned, query, PAGE_SIZE) };
      },
      'GET /zund/api/device/yeucau_suachua': ({ query }): ReplyTo<typeof app.getListYeuCauSuaChua> => {
        // Collected branch by branch, then sorted newest first; without the sort the rows would
        // stay grouped by branch. The requested day has to be written as DD/MM/YYYY.
        const asked = branches
          .filter(({ maCN }) => isAsked(query, maCN))
          .flatMap(({ maCN }) => repairsOf(maCN))
          .filter(repair => dayOf(repair.asked) === query.ngay)
          .sort((a, b) => Date.parse(b.asked) - Date.parse(a.asked))
          .map(repair => ({
            iddmTrangThai: states[repair.state][0],
            tenTrangThai: states[repair.state][2],
            tenTaiSan: assets.find(repair.id_TaiSan).tenTaiSan,
            moTaLoi: repair.fault,
            thoiGianYeuCau: repair.asked,
            tenViTri: locationOf(repair.id_ViTri)?.tenViTri ?? '',
          }));
        return { listChiNhanh: branches, result: page(asked, query, PAGE_SIZE) };
      },

      'GET /zund/api/device/report/baoduong': ({ query }): ReplyTo<typeof app.getListReportNeedMantain> => ({
        result: yearOf(month =>
          ofBranches(maCN => {
            // The month is padded to two digits, 3 becoming "03", to equal the written form.
            const due = maintenancesOf(maCN).filter(
              ({ planned }) => monthOf(planned) === `${String(month).padStart(2, '0')}/${query.nam}`,
            );
            // Completed ones are counted in the month they were planned for, even if they ended in
            // another.
            return {
              soLuong_KeHoach: due.length,
              soLuong_HoanThanh: due.filter(({ ended }) => ended).length,
            };
          }),
        ),
      }),
      'GET /zund/api/device/report/cppt': ({ query }): ReplyTo<typeof app.getListReportSparePartsCost> => ({
        result: yearOf(month => {
          // Parts count in the month they were issued, by their own time, so a repair that runs
          // over two months can have costs in both.
          const costs = (records: { parts: UsedPart[] }[]) =>
            costOf(
              records
                .flatMap(({ parts }) => parts)
                .filter(({ time }) => monthOf(time) === `${String(month).padStart(2, '0')}/${query.nam}`),
            );
          // Repair costs stay with the branch where the fault was reported, while maintenance
          // costs go to the branch where the machine is now.
          return ofBranches(maCN => ({
            chiPhi_SuaChua: costs(repairsOf(maCN)),
            chiPhi_BaoDuong: costs(maintenancesOf(maCN)),
          }));
        }),
      }),
      'GET /zund/api/device/report/suachua': ({ query }): ReplyTo<typeof app.getListReportTotalFix> => ({
        result: branches.map(({ maCN, tenCN: tenChiNhanh }) => {
          // The period applies to when the fault was reported; the repair may have ended after it.
          const all = repairsOf(maCN).filter(({ asked }) => within(query, asked));
          const having = (state: string) => all.filter(repair => repair.state === state);
          // Cancelled repairs appear in none of the three counts. Repair time runs from start to
          // end, so 08:00 to 09:30 adds 90 minutes; a repair without a recorded start adds 0.
          return {
            tenChiNhanh,
            soLuong_Cho: having('asked').length,
            soLuong_DangSua: having('begun').length,
            soLuong_DaSua: having('done').length,
            // In minutes.
            tongThoiGian: having('done').reduce(
              (sum, { begun, ended }) => sum + (Date.parse(ended!) - Date.parse(begun ?? ended!)) / 60_000,
              0,
            ),
          };
        }),
      }),
      'GET /zund/api/device/report/luanchuyen': ({ query }): ReplyTo<typeof app.getListReportTransfer> => {
        // Turns each move into a pair of branches and keeps those that leave a known branch for a
        // different one. A first placement has no branch of origin and drops out, as do moves
        // within a branch.
        const across = moves
          .filter(({ time }) => within(query, time))
          .map(({ from, to }) => [locationOf(from)?.maChiNhanh, locationOf(to)?.maChiNhanh])
          .filter(([from, to]) => from && from !== to);
        // A move from one branch to another adds 1 to soLuongChoMuon of the first and to
        // soLuongMuonNoiBo of the second. soLuongMua goes by owner, soLuongTaiChiNhanh by place,
        // so the two differ when machines are lent. Scrapped ones count once the proposal is
        // accepted.
        return {
          result: ofBranches(maCN => ({
            soLuongTaiChiNhanh: machinesAt(maCN).length,
            soLuongMua: assets.all.filter(({ maChiNhanh }) => maChiNhanh === maCN).length,
            soLuongMuonNoiBo: across.filter(([, to]) => to === maCN).length,
            soLuongChoMuon: across.filter(([from]) => from === maCN).length,
            // No machine has been hired or lost.
            soLuongMuonNgoai: 0,
            soLuongThueNgoai: 0,
            soLuongDaTra: 0,
            soLuongMat: 0,
            soLuongThanhLy: proposals.filter(
              ({ id_TaiSan, idLoaiDeNghi, isTiepNhan }) =>
                idLoaiDeNghi === DISPOSAL && isTiepNhan && branchOfMachine(id_TaiSan) === maCN,
            ).length,
          })),
        };
      },

      'GET /zund/api/device/bao-cao-su-dung-mmtb': ({
        query,
      }): ReplyTo<typeof app.getListBaoCaoSuDungMMTB> => ({
        listLoaiTaiSan: groups.map(({ id_NhomTaiSan, tenNhomTaiSan }) => ({
          id_LoaiTaiSan: id_NhomTaiSan,
          ten_LoaiTaiSan: tenNhomTaiSan,
        })),
        result: ofBranches(maCN => {
          // The group filter applies before counting, so both figures refer to the chosen group.
          const machines = machinesAt(maCN).filter(({ id_NhomTaiSan }) =>
            passes(query.id_LoaiTaiSan, id_NhomTaiSan, '0'),
          );
          return { soLuong: machines.length, soLuong_SuDung: machines.filter(inUse).length };
        }),
      }),
      'GET /zund/api/device/bao-cao-su-dung-kho': ({
        query,
      }): ReplyTo<typeof app.getListBaoCaoSuDungKhoNPL> => {
        const bins = fabricOf(accounts).locations.all.filter(({ id_Kho }) =>
          passes(query.id_Kho, id_Kho, '0'),
        );
        // Ids of the bins in the chosen warehouse, used to leave out stock that lies elsewhere.
        const ids = new Set(bins.map(({ id_ViTriKho }) => id_ViTriKho));
        // A set, so a bin that holds several items counts once.
        const usedBins = new Set(
          fabricOf(accounts)
            .inStock()
            .map(({ id_ViTriKho }) => id_ViTriKho)
            .filter(id => ids.has(id)),
        ).size;
        const room = shelves.filter(({ maChiNhanh }) => passes(query.maChiNhanh, maChiNhanh, '0'));
        // Locations are compared as objects, not by id, so the stock has to refer to the very
        // entries of the shelves list.
        const pieces = piecesLeft(
          goodsOf(accounts)
            .shelved()
            .filter(({ location }) => room.includes(location)),
        );
        // The plan is 90% of capacity and the same for each month: 50 bins give 45. Garment
        // capacity is converted from pieces to volume first, so 10,000 pieces make 200 cubic
        // metres and a plan of 180. Usage is undefined for future months.
        return {
          listKhoNPL: warehouses,
          listChiNhanh: branches,
          listSucChuaKhoNPL: monthsOf(query, usedBins).map(({ thang, used }) => ({
            thang,
            viTri_KeHoach: Math.round(bins.length * 0.9),
            viTri_SuDung: used,
          })),
          listSucChuaKhoThanhPham: monthsOf(query, pieces * PIECE).map(({ thang, used }) => ({
            thang,
            soKhoi_KeHoach: Math.round(room.reduce((sum, { sucChua }) => sum + sucChua, 0) * PIECE * 0.9),
            soKhoi_SuDung: used,
          })),
        };
      },
    },
  };
};
