/*
 * Serves the routes that list, fill in, approve and delete checks, along with the choices for the
 * form and the videos. The kind and status of a check decide which rights and buttons apply. The
 * results route sends those buttons to the app, and `mayDo` tests them again before a saved check
 * is changed or deleted. The check routes share one list, created when the area is built, so a
 * change shows up in the next read.
 */
import type * as app from '@/features/production/technology/requests';
import { type BTN_TECH, type CheckKind, OPERATIONS } from '@/features/production/technology/types';
import { sectionsBy } from '@/utils/sectionsBy';

import { type Area, type ReplyTo, withRight } from '../../area';
import { departments, leaderOf, people, type Person, sewingTeams, units } from '../../company';
import { written } from '../../demo';
import { Refusal } from '../../http';
import { listOf } from '../../office/calendar/entries';
import { sewn } from '../../quality/catalogue';
import { part } from '../../records';
import { keep } from '../../uploads';
import { criteriaOf, videos } from './catalogue';
import { type Check, inventedChecks, percentOf } from './checks';

/**
 * Holding one of these rights is enough to fill in a check. The same list guards the route that
 * saves results, so new and existing checks follow one rule.
 */
const makers: Person['permissions'] = ['technologyAdd', 'technologyAdmin'];
const filledIn = { rights: makers, buttons: ['UPDATE', 'FINISH', 'DELETE'] };
/** Rights and buttons for the next step, by the status of a check. */
const next: Record<number, { rights: Person['permissions']; buttons: string[] } | undefined> = {
  0: filledIn,
  1: { rights: ['technologyAdmin'], buttons: ['HUY_DUYET_1', 'DUYET_1'] },
  2: filledIn,
  3: { rights: ['technologyAdmin'], buttons: ['HUY_DUYET_2', 'DUYET_2'] },
  4: filledIn,
};
/** Improvements need no approval: they can be changed at any time. */
const stepOf = ({ idLoaiKiem, trangThai_Id }: Check) =>
  idLoaiKiem === OPERATIONS ? next[trangThai_Id] : filledIn;

/**
 * A status without an entry in `next`, such as 5 for an approved operations check, falls back to
 * empty lists and so gives no buttons to anyone.
 */
const buttonsOf = (check: Check, user: Person) => {
  const { rights = [], buttons = [] } = stepOf(check) ?? {};
  return rights.some(right => user.permissions.includes(right)) ? buttons : [];
};

const unitOf = ({ donViID }: Check) => units.find(unit => unit.donViID === donViID)!;
/**
 * Drops the day and its slash, so "14/03/2025" becomes "03/2025". The months route sends this text
 * as `thangKiemTra`, and the checks route compares it with the value that comes back.
 */
const monthOf = ({ ngayKiemTra }: Check) => ngayKiemTra.slice(3);

/** Checks of the sewing operations, and instruction videos. */
export const technology: Area = (_, outside) => {
  const checks = inventedChecks();
  // Takes the kind as text because it comes from the query. Filtering makes a new array, so
  // sorting by latest update leaves the order of `checks.all` alone.
  const ofKind = (kind: string) =>
    checks.all
      .filter(({ idLoaiKiem }) => String(idLoaiKiem) === kind)
      .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
  /** Returns a check if the user may press this button in its current state. */
  const mayDo = (id: unknown, button: BTN_TECH, user: Person) => {
    const check = checks.find(id);
    // Stops a button that was valid when the screen loaded but no longer is. After an operations
    // check moves from status 0 to 1, for example, a late UPDATE gets a 409 and the user is asked
    // to reload.
    if (!buttonsOf(check, user).includes(button))
      throw new Refusal(409, 'TECH_409', 'Phiếu kiểm tra đã được xử lý, vui lòng tải lại');
    return check;
  };

  return {
    holders: { QEL000102: ['technologyAdd'], QEL000429: ['technologyAdd'] },
    routes: {
      'GET /zund/api/technology/months': ({ query }): ReplyTo<typeof app.get_KTTT_Main> => ({
        results: sectionsBy(ofKind(query.idLoaiKiem), monthOf).flatMap(({ key: thangKiemTra, data }) =>
          units
            .map(({ donViID, tenDonVi, maDonVi: maChiNhanh_NSTL }) => ({
              donViID,
              tenDonVi,
              maChiNhanh_NSTL,
              thangKiemTra,
              tongSo: data.filter(check => check.donViID === donViID).length,
            }))
            .filter(({ tongSo }) => tongSo > 0),
        ),
      }),
      'GET /zund/api/technology/checks': ({ query }): ReplyTo<typeof app.get_KTTT_ListKiemTraByDonViID> => ({
        results: ofKind(query.idLoaiKiem)
          .filter(check => String(check.donViID) === query.donViID && monthOf(check) === query.thangKiemTra)
          .map(check => ({
            id_KiemTra: check.id_KiemTra,
            ngayKiemTra: check.ngayKiemTra,
            donViID: check.donViID,
            maDonVi: unitOf(check).maDonVi,
            phongBanId: check.phongBanId,
            tenPhongBan:
              departments.find(({ phongBanID }) => phongBanID === check.phongBanId)?.tenPhongBan ?? '',
            maHang: check.maHang,
            id_MaHang: check.id_MaHang,
            ketQua: percentOf(check),
            updatedUser: check.by.hoTen,
            updatedAt: check.updatedAt,
          })),
      }),
      'GET /zund/api/technology/units': () => ({
        donvi: units.map(unit => ({
          ...part(unit, 'donViID', 'maDonVi', 'tenDonVi'),
          phongban: sewingTeams
            .filter(({ donViID }) => donViID === unit.donViID)
            .map(team => part(team, 'phongBanID', 'tenPhongBan')),
        })),
      }),
      'GET /zund/api/technology/items': ({ query }): ReplyTo<typeof app.getDS_MaHang_By_PB> => ({
        dsMaHang: sewn
          .filter(({ phongBanID }) => String(phongBanID) === query.phongban)
          .map(({ item }) => ({ maHang: item.maHang, id_MaHang: item.maHang_ID })),
      }),
      'GET /zund/api/technology/videos': (): ReplyTo<typeof app.onGetVideoThaoTacNhanh> => ({
        results: videos,
      }),
      'GET /zund/api/technology/checks/results': (
        { query },
        user,
      ): ReplyTo<typeof app.get_KTTT_KetQuaKiemTra> => {
        // The id '0' asks for an empty form. `check` then stays undefined, and the defaults below
        // fill the reply.
        const check = query.idKiemTra === '0' ? undefined : checks.find(query.idKiemTra);
        const found = (id: number) => check?.results.find(({ id_TieuChi }) => id_TieuChi === id);
        // Rows follow the catalogue, not the saved results, so criteria that were not answered
        // still appear.
        return {
          results: criteriaOf[Number(query.idLoaiKiem) as CheckKind].map(criterion => {
            // `ketQua` has no default on purpose: undefined means not answered yet, while 0 means
            // failed.
            const { ketQua, ghiChu = '', noiDungKhacPhuc = '' } = found(criterion.id_TieuChi) ?? {};
            const { id_KiemTra = 0, by } = check ?? {};
            return { ...criterion, ketQua, ghiChu, noiDungKhacPhuc, id_KiemTra, createdUser: by?.maNS ?? '' };
          }),
          files: check?.files ?? [],
          nhanSuToMay: people
            .filter(({ phongBanID }) => String(phongBanID) === query.phongBanID)
            .map(({ maNS_ID, maNS, hoTen }) => ({ maNS_ID, maNS, hoTen })),
          selectedNhanSuLoi: (check?.results ?? [])
            .filter(({ nhanVienSelected }) => nhanVienSelected.ID > 0)
            .map(({ id_TieuChi, nhanVienSelected: { ID, maNS, hoTen } }) => ({
              id_TieuChi,
              maNS_ID: ID,
              maNS,
              hoTen,
            })),
          listBtn: check ? buttonsOf(check, user) : ['UPDATE'],
          log: check?.log ?? [],
        };
      },
      'POST /zund/api/technology/checks': withRight(
        makers,
        ({ body }, user): ReplyTo<typeof app.onKTTT_UpdateKetQua> => {
          // The id '0' marks a new check. For an existing one `mayDo` returns the stored record,
          // so the lines below change it in place, while its unit, item, author and check date
          // stay as they were.
          const isNew = body.id_KiemTra === '0';
          const check: Check = isNew
            ? {
                id_KiemTra: checks.newId(),
                idLoaiKiem: Number(body.id_LoaiKiem) as CheckKind,
                donViID: Number(body.donViID),
                phongBanId: Number(body.phongBanId),
                maHang: body.maHang,
                id_MaHang: Number(body.id_MaHang),
                trangThai_Id: 0,
                by: user,
                ngayKiemTra: written(Date.now()).slice(0, 10),
                updatedAt: '',
                results: [],
                files: [],
                log: [],
              }
            : mayDo(body.id_KiemTra, 'UPDATE', user);
          check.updatedAt = new Date().toISOString();
          // These results and photos replace all previous ones, as the app sends saved photos again under their
          // names.
          check.results = JSON.parse(body.dataPost);
          // Photo names carry their place in the form: "1@21@ERROR@So mép.png" gives criterion 21
          // and type ERROR. The full name is kept so that it can be split the same way when the
          // photo is sent again. The index keeps ids apart when several photos arrive in the same
          // millisecond.
          check.files = listOf<File>(body.files).map((file, index) => {
            const [, id_TieuChi, type_Action] = file.name.split('@');
            return {
              id: `${Date.now()}${index}`,
              id_TieuChi: Number(id_TieuChi),
              type_Action,
              fileUri: keep(file),
              fileName: file.name,
              mime: file.type,
            };
          });
          // Added last, so if parsing the results or keeping a photo throws, no half-filled check
          // remains in the list.
          if (isNew) checks.all.push(check);
          return { results: { id_KiemTraNew: check.id_KiemTra } };
        },
      ),
      'POST /zund/api/technology/checks/status': ({ body }, user) => {
        // `mayDo` looks at the status before this press, so it has to run before the new status is
        // stored.
        const check = mayDo(body.idKiemTra, body.BtnAction, user);
        // Buttons that begin with HUY need a reason in `ghiChu`. The test comes before any change,
        // so a refused request leaves status and log untouched.
        if (body.BtnAction.startsWith('HUY') && !body.ghiChu)
          throw new Refusal(400, 'TECH_400', 'Chưa có lý do từ chối');
        check.trangThai_Id = body.trangThai_Id;
        const { tenTrangThai, ghiChu } = body;
        // Besides recording the history, an entry here makes the check undeletable, because the
        // DELETE route looks at whether the log is empty.
        check.log.push({ tenTrangThai, ghiChu, createdAt: new Date().toISOString() });
        const leader = leaderOf(check.phongBanId);
        // The leader is told the score only on FINISH. A check without a leader still completes,
        // just without a message.
        if (body.BtnAction === 'FINISH' && leader)
          outside.push(leader.maNS, 'Kiểm tra thao tác', `${check.maHang}: đạt ${percentOf(check)}%`, {
            type: 'TECH_FINISH',
          });
        return { message: 'SUCCESS' };
      },
      'DELETE /zund/api/technology/checks/:id': ({ params }, user) => {
        const { id_KiemTra, log } = mayDo(params.id, 'DELETE', user);
        // Having the DELETE button is not enough: a check that went through a status change keeps
        // its log and stays, even if it is open for editing again. The reason goes back as a
        // normal message instead of an error.
        if (log.length) return { message: 'Phiếu đã gửi duyệt, không xóa được nữa' };
        checks.remove(id_KiemTra);
        return { message: 'SUCCESS' };
      },
    },
  };
};
