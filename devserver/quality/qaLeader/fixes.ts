/*
 * Serves the fixes that failed criteria call for, and takes the reports that they were carried
 * out. Reads start from the flat list of check, line and fix that qaRecords' fixes() gives; it is
 * filtered, then turned into rows by rowOf or counted in groups. waysInto builds the same set of
 * endpoints twice, once over the QA leaders' checks and once over the line inspections. The POST
 * handler changes the line and the fix in place, so later reads of the shared records see the
 * report.
 */
import type * as app from '@/features/quality/qaLeader/fixes/requests';
import type * as reports from '@/features/quality/qaLeader/reports/requests';
import type { KhacPhucTongHopItem } from '@/features/quality/qaLeader/reports/types';
import { sectionsBy } from '@/utils/sectionsBy';

import type { Accounts } from '../../accounts';
import type { ReplyTo, UserHandler } from '../../area';
import { type Call, Refusal } from '../../http';
import { listOf } from '../../office/calendar/entries';
import { sewn } from '../catalogue';
import { officeOf, type Photo, qaRecords, typeOf } from './findings';

type Found = ReturnType<ReturnType<typeof qaRecords>['fixes']>[number];
type Query = Call['query'];

/**
 * Spread first into a summary row, so the fields that a grouping doesn't fill are still there as
 * undefined, while groupOf overwrites its own.
 */
const noGroup = {
  tenDonViCha: undefined,
  donViID: undefined,
  tenPhongBan: undefined,
  phongBanId: undefined,
  nguyenNhanLoi: undefined,
};

/**
 * maNS is the person who has to make the fix, nguoiXuLyLoiChinh the one recorded as having done
 * it; the two can differ. An open fix gets empty strings in the last two fields.
 */
const rowOf = ({ check, line, fix: { id_XuLy, solution, person, done } }: Found) => ({
  id_XuLy,
  id_KiemTra: check.id_KiemTra,
  id_KiemTra_ChiTiet: line.id_Detail,
  id_TieuChi: line.criterion.id_TieuChi,
  id_NguyenNhan: solution.id_NguyenNhan,
  id_GiaiPhap: solution.id_GiaiPhap,
  maHang: check.maHang,
  maNS: person.maNS,
  hoTen: person.hoTen,
  tenChucVu: person.tenChucVu,
  tenDonVi: check.team.tenDonVi,
  tenPhongBan: check.team.tenPhongBan,
  ngayKiemTra: check.ngayKiemTra,
  tenTieuChi: line.criterion.tenTieuChi,
  nguyenNhanLoi: solution.nguyenNhan,
  giaiPhapXuLy: solution.giaiPhap,
  nguoiXuLyLoiChinh: done?.maNS ?? '',
  updatedAt: done?.updatedAt ?? '',
});

const countsOf = (found: Found[]) => {
  // Of five fixes, two with done set, this gives daXuLy 2, chuaXuLy 3 and total 5.
  const daXuLy = found.filter(({ fix }) => fix.done).length;
  return { daXuLy, chuaXuLy: found.length - daXuLy, total: found.length };
};

/**
 * Both ends are included. Dates are cut to "YYYY-MM-DD", which sorts as text just as the calendar
 * does, so a time of day in the query has no effect. The query must hold both from and to.
 */
const isWithin = ({ from, to }: Query, { check }: Found) =>
  check.ngayKiemTra >= from.slice(0, 10) && check.ngayKiemTra <= to.slice(0, 10);

/**
 * Relies on the team still having an entry in sewn for the item of the check; callers read the
 * result without testing it.
 */
const sewnAs = ({ check }: Found) =>
  sewn.find(({ phongBanID, item }) => phongBanID === check.team.phongBanID && item.maHang === check.maHang)!;

/** Endpoints that list and sum up fixes, the same for QA leaders as for line inspections. */
function waysInto(found: () => Found[], path: string): Record<string, UserHandler> {
  // found is called inside the handler, so a request sees checks and fixes added after the routes
  // were built.
  const listed = (isMeant: (query: Query, found: Found) => boolean): UserHandler =>
    function list({ query }): ReplyTo<typeof app.onGetListSuaLoi_By_MaNS> {
      return {
        results: found()
          .filter(held => isMeant(query, held))
          .map(rowOf),
      };
    };
  const summed = (
    groupOf: (found: Found) => Partial<KhacPhucTongHopItem>,
    isMeant: (query: Query, found: Found) => boolean = () => true,
  ): UserHandler =>
    function sum({ query }): ReplyTo<typeof reports.onGetReport_KhacPhuc_Main_v2> {
      const meant = found().filter(held => isWithin(query, held) && isMeant(query, held));
      // groupOf builds a new object for each fix, so groups are keyed by its JSON text and not by
      // the object. Members of a group gave the same text, which is why the first one can supply
      // the labels.
      const groups = sectionsBy(meant, held => JSON.stringify(groupOf(held))).map(({ data }) => ({
        ...noGroup,
        ...countsOf(data),
        ...groupOf(data[0]),
      }));
      return { results: groups.sort((a, b) => b.total - a.total) };
    };
  const unitOf = ({ check: { team } }: Found) => ({ tenDonViCha: team.tenDonVi, donViID: team.donViID });
  const teamOf = ({ check: { team } }: Found) => ({
    tenPhongBan: team.tenPhongBan,
    phongBanId: team.phongBanID,
  });
  const causeOf = ({ fix }: Found) => ({ nguyenNhanLoi: fix.solution.nguyenNhan });
  // Compares the plain donViID of the team, unlike fixes/month, where the query holds the ID of
  // the quality office.
  const isOfUnit = ({ donViID }: Query, held: Found) => Number(donViID) === unitOf(held).donViID;
  return {
    // Goes by the person charged with the fix, not by who reported it, and includes fixes already
    // done.
    [`GET ${path}/own`]: (_, { maNS }): ReplyTo<typeof app.onGetListSuaLoi_By_MaNS> => ({
      results: found()
        .filter(({ fix }) => fix.person.maNS === maNS)
        .map(rowOf),
    }),
    [`GET ${path}/of-team`]: listed(
      (query, held) => Number(query.phongBanId) === teamOf(held).phongBanId && isWithin(query, held),
    ),
    [`GET ${path}/detail`]: ({ query }): ReplyTo<typeof app.onGetDetail_SuaLoi> => {
      // A line can hold several fixes, so the solution's ID is needed besides the line's. Both are
      // compared as text because query values are text.
      const held = found().find(
        ({ line, fix }) =>
          String(line.id_Detail) === query.id_KiemTra_ChiTiet &&
          String(fix.solution.id_GiaiPhap) === query.id_GiaiPhap,
      );
      // An unknown fix is answered with three empty lists, not with a refusal as in the POST
      // handler.
      if (!held) return { detail: [], files: [], history: [] };
      const { check, line, fix } = held;
      const { id_TieuChi, tenTieuChi, id_NhomTieuChi, nhomTieuChi } = line.criterion;
      return {
        detail: [
          {
            id_KiemTra_ChiTiet: line.id_Detail,
            id_KiemTra: check.id_KiemTra,
            maLoi: id_TieuChi,
            id_TieuChi,
            tenTieuChi,
            id_NhomTieuChi,
            nhomTieuChi,
            nguyenNhan: fix.solution.nguyenNhan,
            giaiPhap: fix.solution.giaiPhap,
            noiDungKhacPhuc: line.noiDungKhacPhuc,
          },
        ],
        files: line.photos,
        history: fix.history ?? [],
      };
    },
    [`GET ${path}/by-unit`]: summed(unitOf),
    [`GET ${path}/by-cause`]: summed(causeOf),
    [`GET ${path}/by-team`]: summed(teamOf, isOfUnit),
    [`GET ${path}/by-cause-of-unit`]: summed(causeOf, isOfUnit),
  };
}

/** Endpoints for fixes: what has to be done, and what was done. */
export function fixRoutes(accounts: Accounts): Record<string, UserHandler> {
  const { fixes, photosOf } = qaRecords(accounts);
  const ofLeaders = () => fixes(false);
  const ofLines = () => fixes(true);
  return {
    ...waysInto(ofLeaders, '/zund/api/qa-leader/fixes'),
    ...waysInto(ofLines, '/zund/api/qa-leader/in-end-line/fixes'),
    'GET /zund/api/qa-leader/fixes/of-check': ({
      query,
    }): ReplyTo<typeof app.onGetListSuaLoi_By_IdKiemTra> => ({
      results: ofLeaders()
        .filter(({ check }) => String(check.id_KiemTra) === query.id_KiemTra)
        .map(rowOf),
    }),
    'GET /zund/api/qa-leader/fixes/of-item': ({
      query,
    }): ReplyTo<typeof app.onGetListSuaLoi_By_GroupMain> => ({
      results: ofLeaders()
        .filter(
          ({ check }) =>
            String(check.team.phongBanID) === query.phongBanId &&
            check.maHang === query.maHang &&
            check.ngayKiemTra.startsWith(query.monthYear),
        )
        .map(rowOf),
    }),
    'GET /zund/api/qa-leader/in-end-line/fixes/of-item': ({
      query,
    }): ReplyTo<typeof app.onGetList_sua_loi_danchuyen_nguoikiem_type_pb_InEndLine> => ({
      results: ofLines()
        .filter(
          held =>
            String(held.check.team.phongBanID) === query.phongBanId &&
            String(sewnAs(held).id) === query.danChuyenID &&
            String(typeOf(held.check)) === query.typeQC,
        )
        .map(rowOf),
    }),
    'GET /zund/api/qa-leader/fixes/month': ({ query }): ReplyTo<typeof reports.onGetReport_KhacPhuc_Main> => {
      // The query holds the office ID, so unit 3 is asked for as "1003". The month is matched as
      // the beginning of the check's date.
      const found = ofLeaders().filter(
        ({ check }) =>
          String(officeOf(check.team.donViID)) === query.donViID &&
          check.ngayKiemTra.startsWith(query.monthYear),
      );
      // The team's ID is a number and so has no space, which keeps the joined key unique for each
      // pair of team and item.
      return {
        results: sectionsBy(found, ({ check }) => `${check.team.phongBanID} ${check.maHang}`).map(
          ({ data }) => {
            const { team, maHang } = data[0].check;
            return {
              ...countsOf(data),
              phongBanId: team.phongBanID,
              tenPhongBan: team.tenPhongBan,
              maHang,
            };
          },
        ),
      };
    },
    'POST /zund/api/qa-leader/fixes': ({ body }, { maNS, hoTen }) => {
      // dataPost is JSON text of a list, of which the first entry is used. The other fields of the
      // body are plain text, hence the comparisons with 'true' and with String(id_GiaiPhap) below.
      const [{ id_Detail, noiDungKhacPhuc, filesDetail }] = JSON.parse(body.dataPost);
      const held = fixes(body.isInEndLine === 'true').find(
        ({ line, fix }) =>
          line.id_Detail === id_Detail && String(fix.solution.id_GiaiPhap) === body.id_GiaiPhap,
      );
      if (!held) throw new Refusal(404, 'QAL_404', 'Lỗi này không còn nữa');
      const { line, fix } = held;
      const updatedAt = new Date().toISOString();
      // The app also sends the photos of the fault, but only the QA leader may change those.
      const isOfRepair = ({ type_Action }: Photo) => type_Action === 'REPAIR';
      // Filtering comes after photosOf because a new photo gets its type there, from its file
      // name. photosOf throws if a file is missing, and as nothing has been assigned yet, the line
      // and the fix then stay as they were.
      const repaired = photosOf(line, filesDetail, listOf<File>(body.files)).filter(isOfRepair);
      // Photos of the fault are carried over from the record. Those of the fix are replaced by the
      // ones sent, so a stored 'REPAIR' photo that the app leaves out is dropped from the line.
      const photos = [...line.photos.filter(photo => !isOfRepair(photo)), ...repaired];
      Object.assign(line, { noiDungKhacPhuc, photos });
      fix.done = { maNS, updatedAt };
      // A repeated report overwrites done but is put in front of the earlier ones here. history is
      // missing before the first report, even for a fix that was created as done.
      fix.history = [{ maNS, hoTen, noiDungKhacPhuc, updatedAt }, ...(fix.history ?? [])];
    },
  };
}
