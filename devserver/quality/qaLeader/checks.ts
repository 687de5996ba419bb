/*
 * Serves the checks that QA leaders make of a sewing team at a given hour. A check holds a line
 * per judged criterion, and a line holds its photos, the person at fault and the fixes. Saving
 * goes through `store`, which validates the check and hands each posted criterion to `fill`; that
 * merges it into its line and notifies whoever has to carry out a new fix. The reading routes
 * start from the same records and shape them for the app, filling in defaults where nothing has
 * been judged yet.
 */
import type * as app from '@/features/quality/qaLeader/requests';
import { sectionsBy } from '@/utils/sectionsBy';

import type { Accounts } from '../../accounts';
import { type ReplyTo, type UserHandler, withRight } from '../../area';
import { headOffice, people, type Person, sewingTeams } from '../../company';
import { type Call, Refusal } from '../../http';
import { listOf } from '../../office/calendar/entries';
import type { Outside } from '../../outside';
import { page } from '../../records';
import { sewn } from '../catalogue';
import { sheet } from '../reports';
import { type Criterion, currentMark, hourMarks, solutions } from './catalogue';
import {
  type Check,
  endLineOf,
  type Fix,
  type Line,
  mendedBy,
  percentOf,
  type Photo,
  qaRecords,
  type SentPhoto,
} from './findings';

/** ID under which checks for the head office are counted. */
const HEAD_OFFICE = 65;
const PAGE = 10;
/** Everybody who can see the area may create checks; changing saved ones needs more rights. */
const mayChange = ['qaLeaderAdd', 'qaLeaderAdmin'] as const;
/**
 * Used for new checks and new criteria.
 */
const mayMake = ['qaLeaderView', ...mayChange] as const;

/** A criterion as the app posts it. */
interface Result {
  id_TieuChi: number;
  /**
   * 0 marks a fault, the only result that keeps fixes; -1 stands for not judged yet.
   */
  ketQua: number;
  ghiChu: string;
  noiDungKhacPhuc: string;
  /**
   * Matched against `maNS_ID`; an ID that matches nobody leaves the line without a person.
   */
  nhanVienSelected: { ID: number };
  /**
   * Read only when `ketQua` is 0.
   */
  dataGiaiPhap: { id_GiaiPhap: number }[];
  filesDetail: SentPhoto[];
  /**
   * Covers photos of type 'ERROR'; the next flag covers all others.
   */
  isChangeFiles: boolean;
  isChangeFilesKhacPhuc: boolean;
}

/**
 * Cuts the month out of the text, so `yyyy-mm-dd` becomes `mm/yyyy`. The list of checks compares
 * this exact form with `thangKiemTra`.
 */
const monthOf = ({ ngayKiemTra }: Check) => `${ngayKiemTra.slice(5, 7)}/${ngayKiemTra.slice(0, 4)}`;
/**
 * Decides where a check is counted. One made for the head office goes under that ID and not under
 * the team's unit, although `rowOf` still shows the team's unit.
 */
const unitOf = ({ isVPCT, team }: Check) =>
  isVPCT
    ? { donViID: HEAD_OFFICE, tenDonVi: headOffice.tenDonVi }
    : { donViID: team.donViID, tenDonVi: team.tenDonVi };
const markOf = (id: number) => hourMarks.find(({ id_MocGio }) => id_MocGio === id)?.ten_MocGio ?? '';

/**
 * `updatedUser` is the person who saved last, as `store` overwrites `by` each time. `ketQua`
 * covers the whole check here, unlike the mark of a single criterion.
 */
const rowOf = (check: Check) => ({
  id_KiemTra: check.id_KiemTra,
  ngayKiemTra: check.ngayKiemTra,
  donViID: check.team.donViID,
  tenDonVi: check.team.tenDonVi,
  phongBanId: check.team.phongBanID,
  tenPhongBan: check.team.tenPhongBan,
  maHang: check.maHang,
  id_MocGio: check.id_MocGio,
  mocGio: markOf(check.id_MocGio),
  updatedUser: check.by.hoTen,
  ketQua: percentOf(check),
});

const memberOf = ({ maNS_ID, maNS, hoTen }: (typeof people)[number]) => ({ maNS_ID, maNS, hoTen });
/**
 * Accepts text from a query as well as a number. A missing ID becomes `NaN` and matches nobody.
 */
const membersOf = (phongBanID: unknown) =>
  people.filter(person => person.phongBanID === Number(phongBanID)).map(memberOf);

/** Returns a criterion with its result in a check. */
function resultOf({ maHang: _, ...criterion }: Criterion, check?: Check) {
  const line = check?.lines.find(held => held.criterion.id_TieuChi === criterion.id_TieuChi);
  // The department is dropped, so the app gets only the cause and the solution.
  const chosen = line?.fixes.map(({ solution: { department: _department, ...solution } }) => solution) ?? [];
  // Without a line the IDs are 0 and `ketQua` is -1. `??` matters here, since a `ketQua` of 0 is a
  // real result and must not turn into -1. The `Set` names a cause once even if two of its
  // solutions were chosen.
  return {
    ...criterion,
    id_Detail: line?.id_Detail ?? 0,
    id_KiemTra: check?.id_KiemTra ?? 0,
    maLoi: 0,
    ketQua: line?.ketQua ?? -1,
    ghiChu: line?.ghiChu ?? '',
    noiDungKhacPhuc: line?.noiDungKhacPhuc ?? '',
    nguyenNhan: [...new Set(chosen.map(({ nguyenNhan }) => nguyenNhan))].join(', '),
    giaiPhap: chosen.map(({ giaiPhap }) => giaiPhap).join(', '),
    dataGiaiPhap: chosen,
  };
}

/** Endpoints for QA leaders: choose a team and hour, check it, and look at past checks. */
export function checkRoutes(accounts: Accounts, outside: Outside): Record<string, UserHandler> {
  const { checks, criteria, newId, photosOf } = qaRecords(accounts);
  // Checks flagged `isInEndLine` are left out. The newest date comes first, and on the same date
  // the higher ID. `filter` returns a new array, so sorting doesn't reorder the records.
  const made = () =>
    checks.all
      .filter(({ isInEndLine }) => !isInEndLine)
      .sort((a, b) => b.ngayKiemTra.localeCompare(a.ngayKiemTra) || b.id_KiemTra - a.id_KiemTra);
  // Criteria without a `maHang` apply to every item. The sort is stable, so within a group
  // criteria keep the order in which they were added.
  const criteriaFor = (maHang: string) =>
    criteria
      .filter(criterion => !criterion.maHang || criterion.maHang === maHang)
      .sort((a, b) => a.id_NhomTieuChi - b.id_NhomTieuChi);

  /** Notifies the person who has to fix a fault. */
  const tell = (check: Check, line: Line, { id_XuLy, solution, person }: Fix) =>
    outside.push(person.maNS, 'QA leader', `${line.criterion.tenTieuChi}: ${solution.giaiPhap}`, {
      type: 'QAL_ADD',
      isShowChiTietLoiChinh: true,
      id_XuLy,
      maNS: person.maNS,
      id_KiemTra: check.id_KiemTra,
      id_KiemTra_ChiTiet: line.id_Detail,
      id_TieuChi: line.criterion.id_TieuChi,
      maHang: check.maHang,
      id_NguyenNhan: solution.id_NguyenNhan,
      id_GiaiPhap: solution.id_GiaiPhap,
    });

  // Merges one posted criterion into the check, creating its line the first time. Lines for
  // criteria that weren't posted stay untouched.
  const fill = (check: Check, result: Result, files: File[]) => {
    const held = check.lines.find(({ criterion }) => criterion.id_TieuChi === result.id_TieuChi);
    const criterion = criteria.find(({ id_TieuChi }) => id_TieuChi === result.id_TieuChi);
    // This also applies to a line that exists already: its criterion must still be in the list.
    if (!criterion) throw new Refusal(400, 'QAL_400', 'Tiêu chí này không còn nữa');
    const line: Line = held ?? {
      id_Detail: newId(),
      criterion,
      ketQua: -1,
      ghiChu: '',
      noiDungKhacPhuc: '',
      photos: [],
      fixes: [],
    };
    if (!held) check.lines.push(line);
    const { ketQua, ghiChu, noiDungKhacPhuc } = result;
    const member = people.find(({ maNS_ID }) => maNS_ID === result.nhanVienSelected.ID);
    // `member` is assigned even when undefined, which clears a person chosen earlier.
    Object.assign(line, { ketQua, ghiChu, noiDungKhacPhuc, member });

    // Unchanged photos are kept as they are, as somebody may have added some meanwhile.
    const isChanged = ({ type_Action }: Photo) =>
      type_Action === 'ERROR' ? result.isChangeFiles : result.isChangeFilesKhacPhuc;
    // Each kind of photo is replaced or kept as a whole. With only `isChangeFiles` set, the
    // 'ERROR' photos held so far give way to those sent, while the others stay and any sent of
    // that kind are ignored.
    line.photos = [
      ...line.photos.filter(photo => !isChanged(photo)),
      ...photosOf(line, result.filesDetail, files).filter(isChanged),
    ];

    // A criterion that is no longer a fault loses its fixes.
    const wanted = ketQua === 0 ? result.dataGiaiPhap.map(({ id_GiaiPhap }) => id_GiaiPhap) : [];
    // Fixes already held are reused with their ID and progress, and only new ones send a
    // notification. If 1 and 3 are held and 3 and 4 are wanted, 1 is dropped, 3 stays as it is,
    // and 4 is created and announced. `line.fixes` still has the old list during the `map`, as the
    // assignment comes last.
    line.fixes = wanted.map(id => {
      const before = line.fixes.find(({ solution }) => solution.id_GiaiPhap === id);
      if (before) return before;
      const solution = solutions.find(({ id_GiaiPhap }) => id_GiaiPhap === id)!;
      const fix = { id_XuLy: newId(), solution, person: mendedBy(solution, check, member) };
      tell(check, line, fix);
      return fix;
    });
  };

  // Creates or updates a check from form fields, which arrive as text. On an update the team,
  // item, hour and date stay as first saved; only the user, the number of faulty products and the
  // lines change.
  const store = ({ body }: Call, user: Person): ReplyTo<typeof app.on_UpdateKetQua> => {
    // The app sends '0' as the ID of a check that hasn't been saved.
    const isNew = body.id_KiemTra === '0';
    const team = sewingTeams.find(({ phongBanID }) => String(phongBanID) === body.phongBanId);
    if (isNew && !team) throw new Refusal(400, 'QAL_400', 'Chưa có tổ may');
    const check: Check = isNew
      ? {
          id_KiemTra: checks.newId(),
          isInEndLine: false,
          isVPCT: body.isVPCT === 'true',
          team: team!,
          maHang: body.maHang,
          id_MocGio: Number(body.id_MocGio),
          ngayKiemTra: body.ngayKiemTra,
          by: user,
          so_sanPhamLoi_ThucTe: 0,
          lines: [],
        }
      : checks.find(body.id_KiemTra);
    const count = Number(body.so_sanPhamLoi_ThucTe);
    // Looked up with the check's own values, so on an update the posted team or hour has no
    // influence on the limit.
    const sample = endLineOf(check.team.phongBanID, check.id_MocGio, check.maHang);
    // Written as a negated `<=` so that `NaN` from a missing or unreadable count is refused too,
    // which `count > …` would let through. With a sample of 20, a count of 20 passes and 21
    // doesn't. Without a sample the limit is 0.
    if (!(count <= (sample?.so_SanPhamMau ?? 0)))
      throw new Refusal(400, 'QAL_400', 'Số sản phẩm lỗi vượt quá số mẫu');
    Object.assign(check, { by: user, so_sanPhamLoi_ThucTe: count });
    for (const result of JSON.parse(body.dataPost)) fill(check, result, listOf<File>(body.files));
    // Added last, so a new check isn't listed if one of its criteria is refused.
    if (isNew) checks.all.push(check);
    return { results: { id_KiemTraNew: check.id_KiemTra } };
  };

  // Posting a check picks its rights on each call, because changing a saved check takes more than
  // creating one.
  return {
    'GET /zund/api/qa-leader/months': (): ReplyTo<typeof app.get_Main> => {
      // The key joins unit and month, so head office checks get a row apart from those of the
      // team's unit.
      const months = sectionsBy(made(), check => `${unitOf(check).donViID} ${monthOf(check)}`);
      return {
        results: months.map(({ data: [first, ...more] }) => ({
          ...unitOf(first),
          thangKiemTra: monthOf(first),
          tongSo: more.length + 1,
        })),
      };
    },
    'GET /zund/api/qa-leader/teams': ({ query }): ReplyTo<typeof app.getDS_PhongBan_By_MaHang_DonViID> => ({
      phongban: sewingTeams
        .filter(
          ({ donViID, phongBanID }) =>
            String(donViID) === query.donViID &&
            sewn.some(held => held.phongBanID === phongBanID && held.item.maHang === query.maHang),
        )
        .map(({ phongBanID: phongBanID_NSTL }) => ({ phongBanID_NSTL })),
    }),
    'GET /zund/api/qa-leader/hours': (): ReplyTo<typeof app.onCheck_MocGio_HienTai> => ({
      results: hourMarks.map(mark => ({ ...mark, isSelected: mark === currentMark(), message: 'OK' })),
    }),
    'GET /zund/api/qa-leader/end-line': ({ query }): ReplyTo<typeof app.onCheck_SL_Endline> => ({
      results: {
        sl_Endline: endLineOf(Number(query.phongBanID), Number(query.id_MocGio), query.maHang)?.sl_Endline,
      },
    }),
    'GET /zund/api/qa-leader/checks': ({ query }): ReplyTo<typeof app.get_ListKiemTraByDonViID> => ({
      results: page(
        made().filter(
          check => String(unitOf(check).donViID) === query.donViID && monthOf(check) === query.thangKiemTra,
        ),
        query,
        PAGE,
      ).map(rowOf),
    }),
    'GET /zund/api/qa-leader/checks/of-hour': ({ query }): ReplyTo<typeof app.get_ListKiemTraByDonViID> => ({
      results: page(
        made().filter(
          ({ ngayKiemTra, team, id_MocGio }) =>
            ngayKiemTra === query.date &&
            String(team.phongBanID) === query.phongBanID &&
            String(id_MocGio) === query.idMocGio,
        ),
        query,
        PAGE,
      ).map(rowOf),
    }),
    'GET /zund/api/qa-leader/checks/results': ({ query }): ReplyTo<typeof app.get_KetQuaKiemTra> => {
      // For a check that isn't saved yet, the team, hour and item come from the query. Otherwise
      // the saved values win.
      const check = query.idKiemTra === '0' ? undefined : checks.find(query.idKiemTra);
      const phongBanID = check?.team.phongBanID ?? Number(query.phongBanID);
      const id_MocGio = check?.id_MocGio ?? Number(query.id_MocGio);
      const maHang = check?.maHang ?? query.maHang;
      const lines = check?.lines ?? [];
      // Every applicable criterion is listed, judged or not. In `dataEndLine_AQL` the zeros come
      // before the spread, so they remain only where `endLineOf` finds nothing. Photos lose their
      // own ID and carry `id_Detail`, which ties them to their line.
      return {
        results: criteriaFor(maHang).map(criterion => resultOf(criterion, check)),
        files: lines.flatMap(({ id_Detail, photos }) =>
          photos.map(({ id: _, ...photo }) => ({ ...photo, id_Detail })),
        ),
        nhanSuToMay: membersOf(phongBanID),
        selectedNhanSuLoi: lines.flatMap(({ member, criterion: { id_TieuChi } }) =>
          member ? [{ ...memberOf(member), id_TieuChi }] : [],
        ),
        dataEndLine_AQL: {
          sl_Endline: undefined,
          so_SanPhamMau: 0,
          loi_cho_phep: 0,
          maKhachHang: '',
          ...endLineOf(phongBanID, id_MocGio, maHang),
          id_MocGio,
          mocGio: markOf(id_MocGio),
          so_sanPhamLoi_ThucTe: check?.so_sanPhamLoi_ThucTe,
        },
      };
    },
    'POST /zund/api/qa-leader/checks': (call, user) =>
      withRight(call.body.id_KiemTra === '0' ? mayMake : mayChange, store)(call, user),
    'POST /zund/api/qa-leader/checks/export': ({ query, response }) => {
      // Only criteria with a saved line get a row.
      const { ngayKiemTra, maHang, lines } = checks.find(query.id_KiemTra);
      return sheet(response, [
        ['Ngày', 'Mã hàng', 'Tiêu chí', 'Kết quả'],
        ...lines.map(({ criterion, ketQua }) => [ngayKiemTra, maHang, criterion.tenTieuChi, ketQua]),
      ]);
    },
    'DELETE /zund/api/qa-leader/checks/:id': withRight(mayChange, ({ params }) => {
      const { id_KiemTra, lines } = checks.find(params.id);
      // A single completed fix blocks the deletion. This is an ordinary response and not a
      // `Refusal`, so the caller has to compare `message` with 'SUCCESS'.
      if (lines.some(({ fixes }) => fixes.some(({ done }) => done)))
        return { message: 'Lỗi đã được khắc phục, không xóa được nữa' };
      checks.remove(id_KiemTra);
      return { message: 'SUCCESS' };
    }),
    'GET /zund/api/qa-leader/criteria': ({ query }): ReplyTo<typeof app.getDS_TieuChi_New> => ({
      results: criteriaFor(query.maHang).map(criterion => resultOf(criterion)),
      nhanSuToMay: membersOf(query.phongBanID),
    }),
    'GET /zund/api/qa-leader/members': ({ query }): ReplyTo<typeof app.getDS_NhanSu_ToMay> => ({
      results: membersOf(query.phongBanID),
    }),
    'POST /zund/api/qa-leader/criteria': withRight(mayMake, ({ body }) => {
      const { tenTieuChi, id_NhomTieuChi, tenNhomTieuChi: nhomTieuChi, maHang } = body;
      if (!tenTieuChi?.trim()) throw new Refusal(400, 'QAL_400', 'Chưa có nội dung tiêu chí');
      // Takes the highest ID plus one over all groups, so 31 is followed by 32 whatever the group.
      // The group must therefore be read from `id_NhomTieuChi`, not worked out from the ID.
      const id_TieuChi = Math.max(...criteria.map(criterion => criterion.id_TieuChi)) + 1;
      // `criteriaFor` reads this same array, so the criterion appears from the next request on,
      // for its own item only if `maHang` is set.
      criteria.push({ id_TieuChi, id_NhomTieuChi, nhomTieuChi, tenTieuChi, maHang });
    }),
  };
}
