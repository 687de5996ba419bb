/*
 * Serves the checklist for sewing methods and takes each check through filling in and approval.
 * The check's state and the user's rights decide, by way of next, which buttons are offered; mayDo
 * applies the same rule when one is used, so a form that has fallen behind is refused. Saving
 * replaces results and photos but leaves the state alone. The status route changes the state and
 * adds to the log, and a check with a log can no longer be deleted.
 */
import type * as app from '@/features/technology/requests';
import type { BTN_TECH, CheckResults } from '@/features/technology/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { listOf } from '../calendar/entries';
import { colleagues, type Person } from '../company';
import { day } from '../demo';
import { Refusal } from '../http';
import { records } from '../records';
import { keep } from '../uploads';

/**
 * The ID holds the group in its tens and the place in its units: the first group has 10 to 12, the
 * second 20 to 24. Stored results and photo names refer to these IDs, so inserting a criterion in
 * the middle shifts the meaning of those after it. A group has room for ten.
 */
const criteria = Object.entries({
  'Công tác chuẩn bị': ['Họp triển khai mã hàng', 'Máy móc lắp đặt đủ', 'Bán thành phẩm theo bó'],
  'Thao tác chuẩn': [
    'Đặt bán thành phẩm trong tầm tay',
    'So mép trước khi may',
    'Lấy hàng bằng hai tay',
    'Cắt chỉ hai đầu',
    'Không tháo bó, không chọn hàng',
  ],
}).flatMap(([nhomTieuChi, names], group) =>
  names.map((tenTieuChi, place) => ({ id_TieuChi: 10 * (group + 1) + place, nhomTieuChi, tenTieuChi })),
);

/** A result as the app posts it. */
interface Result {
  id_TieuChi: number;
  ketQua: number;
  ghiChu: string;
  noiDungKhacPhuc: string;
  /**
   * An ID above 0 names the worker at fault; the sample uses -1 where nobody is, and the results
   * route leaves such entries out of selectedNhanSuLoi.
   */
  nhanVienSelected: { ID: number; maNS: string; hoTen: string };
}

interface Check {
  id_KiemTra: number;
  phongBanId: number;
  trangThai_Id: number;
  createdUser: string;
  results: Result[];
  files: CheckResults['files'];
  log: CheckResults['log'];
}

/**
 * Shared by states 0, 2 and 4, in which the check is with the person who fills it in; in 1 and 3
 * it waits for an approver.
 */
const filledIn = { right: 'technologyAdd', buttons: ['UPDATE', 'FINISH', 'DELETE'] };
/** By a check's state, who goes on with it, and how. */
const next: Record<number, { right: string; buttons: string[] } | undefined> = {
  0: filledIn,
  1: { right: 'technologyAdmin', buttons: ['HUY_DUYET_1', 'DUYET_1'] },
  2: filledIn,
  3: { right: 'technologyAdmin', buttons: ['HUY_DUYET_2', 'DUYET_2'] },
  4: filledIn,
};

const sewer = colleagues.find(({ phongBanID }) => phongBanID === 45)!;
/**
 * A sample in state 1, waiting for approval. The fifth criterion, ID 21, has failed, so its note,
 * the worker and the photo all refer to 21.
 */
const finished: Check = {
  id_KiemTra: 1,
  phongBanId: 45,
  trangThai_Id: 1,
  createdUser: 'QEL000429',
  results: criteria.slice(0, 6).map(({ id_TieuChi }, place) => ({
    ...{
      id_TieuChi,
      ketQua: Number(place !== 4),
      ghiChu: place === 4 ? 'Lệch mép 3 mm' : '',
      noiDungKhacPhuc: '',
    },
    nhanVienSelected: { ID: place === 4 ? sewer.maNS_ID : -1, maNS: sewer.maNS, hoTen: sewer.hoTen },
  })),
  files: [
    {
      ...{ id: '1', id_TieuChi: 21, type_Action: 'ERROR', mime: 'image/png' },
      ...{ fileUri: 'posts/So mép.png', fileName: '1@21@ERROR@So mép.png' },
    },
  ],
  log: [
    {
      tenTrangThai: 'Hoàn thành kiểm tra thao tác',
      ghiChu: '',
      createdUser: 'QEL000429',
      createdAt: day(-1),
    },
  ],
};

/** Checks of how garments are sewn. */
export const technology: Area = () => {
  const checks = records([finished], 'id_KiemTra', 'TECH_404', 'Không tìm thấy lần kiểm tra này');
  const buttonsOf = (check: Check, user: Person) => {
    // A state that next doesn't list has no buttons for anybody, which closes the check.
    const { right = '', buttons = [] } = next[check.trangThai_Id] ?? {};
    return user.permissions.includes(right) ? buttons : [];
  };
  /** The check, if the user may do that with it just now. */
  const mayDo = (id: unknown, button: BTN_TECH, user: Person) => {
    const check = checks.find(id);
    // A user without the right gets the same refusal as one whose form is out of date, since both
    // show up as a missing button.
    if (!buttonsOf(check, user).includes(button))
      throw new Refusal(409, 'TECH_409', 'Phiếu kiểm tra đã được xử lý, vui lòng tải lại');
    return check;
  };

  return {
    rights: ['technologyAdd', 'technologyAdmin'],
    holders: { QEL000102: ['technologyAdd'] },
    routes: {
      'GET /zund/api/technology/checks/results': (
        { query },
        user,
      ): ReplyTo<typeof app.get_KTTT_KetQuaKiemTra> => {
        // The ID '0' stands for a check that isn't stored yet: the criteria come back blank and
        // saving is the one button.
        const check = query.idKiemTra === '0' ? undefined : checks.find(query.idKiemTra);
        const found = (id: number) => check?.results.find(({ id_TieuChi }) => id_TieuChi === id);
        return {
          results: criteria.map(criterion => {
            // A criterion without a result leaves ketQua undefined, which differs from the 0 of a
            // failed one.
            const { ketQua, ghiChu = '', noiDungKhacPhuc = '' } = found(criterion.id_TieuChi) ?? {};
            const { id_KiemTra = 0, createdUser = '' } = check ?? {};
            return { ...criterion, ketQua, ghiChu, noiDungKhacPhuc, id_KiemTra, createdUser };
          }),
          files: check?.files ?? [],
          nhanSuToMay: colleagues
            .filter(({ phongBanID }) => String(phongBanID) === query.phongBanID)
            .map(({ maNS_ID, maNS, hoTen }) => ({ maNS_ID, maNS, hoTen })),
          selectedNhanSuLoi: (check?.results ?? [])
            .filter(({ nhanVienSelected }) => nhanVienSelected.ID > 0)
            .map(({ id_TieuChi, nhanVienSelected: { ID, maNS, hoTen } }) => ({
              ...{ id_TieuChi, maNS_ID: ID, maNS, hoTen },
            })),
          listBtn: check ? buttonsOf(check, user) : ['UPDATE'],
          log: check?.log ?? [],
        };
      },
      'POST /zund/api/technology/checks': withRight(
        'technologyAdd',
        ({ body }, user): ReplyTo<typeof app.onKTTT_UpdateKetQua> => {
          const isNew = body.id_KiemTra === '0';
          // A new check has no state to test, so the route's right is enough; an existing one must
          // also be in a state that allows 'UPDATE'.
          const check: Check = isNew
            ? {
                ...{ id_KiemTra: checks.newId(), phongBanId: Number(body.phongBanId), trangThai_Id: 0 },
                ...{ createdUser: user.maNS, results: [], files: [], log: [] },
              }
            : mayDo(body.id_KiemTra, 'UPDATE', user);
          // They replace what there was: stored photos come again, under the names they have.
          check.results = JSON.parse(body.dataPost);
          // The app packs the photo's details into the file name: '1@21@ERROR@So mép.png' belongs
          // to criterion 21 and has the action ERROR. The leading ID is ignored and a new one
          // given, while the full name is kept so that it can be read again at the next save.
          check.files = listOf<File>(body.files).map((file, place) => {
            const [, id_TieuChi, type_Action] = file.name.split('@');
            return {
              ...{ id: `${Date.now()}${place}`, id_TieuChi: Number(id_TieuChi), type_Action },
              ...{ fileUri: keep(file), fileName: file.name, mime: file.type },
            };
          });
          // Added last, so that unreadable results or a refused file don't leave a half-made check
          // in the list.
          if (isNew) checks.all.push(check);
          return { results: { id_KiemTraNew: check.id_KiemTra } };
        },
      ),
      'POST /zund/api/technology/checks/status': ({ body }, user) => {
        const check = mayDo(body.idKiemTra, body.BtnAction, user);
        // The buttons that start with HUY turn a check down, which needs a reason in ghiChu.
        if (body.BtnAction.startsWith('HUY') && !body.ghiChu)
          throw new Refusal(400, 'TECH_400', 'Chưa có lý do từ chối');
        check.trangThai_Id = body.trangThai_Id;
        const { tenTrangThai, ghiChu } = body;
        check.log.push({ tenTrangThai, ghiChu, createdUser: user.maNS, createdAt: new Date().toISOString() });
        return { message: 'SUCCESS' };
      },
      'DELETE /zund/api/technology/checks/:id': ({ params }, user) => {
        const { id_KiemTra, log } = mayDo(params.id, 'DELETE', user);
        // Once a status has been logged, deletion is declined with a message instead of an error,
        // even if the state offers the button again.
        if (log.length) return { message: 'Phiếu đã gửi duyệt, không xóa được nữa' };
        checks.remove(id_KiemTra);
        return { message: 'SUCCESS' };
      },
    },
  };
};
