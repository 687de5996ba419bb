/*
 * Serves an in-memory safety book in which a check of fixed areas climbs through several approval
 * levels. A check's state decides which right is needed to continue it, and the same position
 * picks the slot for an area's result. Handlers that change an existing check fetch it through one
 * function that looks it up and tests the right. Confirming moves the check one state forward,
 * refusing moves it one back, and both leave a line in its history. Lists, details, report and
 * history read the same records.
 */
import type * as requests from '@/features/audits/evaluation/safetyBook/requests';
import type { SafetyAreaItem, SafetyCheckDetail } from '@/features/audits/evaluation/safetyBook/types';

import type { Area, ReplyTo } from '../../area';
import { colleaguesAs, people, type Person, presentOf } from '../../company';
import { day, pick, times } from '../../demo';
import { Refusal } from '../../http';
import { listOf } from '../../office/calendar/entries';
import { page, passes, records } from '../../records';
import { keep } from '../../uploads';

/**
 * The first state has the highest number, so the order of states comes from their position in way
 * and must not be judged by comparing numbers.
 */
const NEW = 6;
const FINISHED = 4;
/** States of a check, in order. */
const way = [NEW, 1, 2, 3, FINISHED];
/**
 * Text shown for a state in lists and in the report. Every state in way needs an entry here, or
 * its rows have no state name.
 */
const stateNames: Record<number, string> = {
  [NEW]: 'Đang kiểm tra',
  1: 'Chờ duyệt 2',
  2: 'Chờ duyệt 3',
  3: 'Chờ duyệt 4',
  [FINISHED]: 'Kết thúc',
};

/** Areas to check: first for security, then for fire safety. */
const places = [
  ['Cổng chính', 'Tường rào phía sau', 'Bãi xe công nhân'],
  ['Kho nguyên phụ liệu', 'Xưởng may tầng 1', 'Trạm biến áp', 'Phòng nồi hơi'],
].flatMap((names, group) =>
  names.map((tenKhuVuc, index) => ({
    id_NhomTieuChi: group + 1,
    id_KhuVuc: 10 * (group + 1) + index,
    tenKhuVuc,
  })),
);

/**
 * Runs parallel to way: the right at a position is the one needed in the state at that position.
 * FINISHED has no partner here, which is what closes a finished check.
 */
const levels = ['canKiemTra1', 'canKiemTra2', 'canKiemTra3', 'canKiemTra4'] as const;
/**
 * Rights by maNS. The admin right is separate from the levels: holding it alone does not allow a
 * check to be confirmed.
 */
const granted: Record<string, readonly string[]> = {
  QEL000001: [...levels, 'admin'],
  QEL000102: ['canKiemTra2'],
  QEL000304: ['canKiemTra1'],
};
/**
 * Someone without an entry has no rights, so the answer is false and not undefined.
 */
const may = ({ maNS }: Person, right: string) => granted[maNS]?.includes(right) ?? false;

/**
 * The areas belong to this check alone, so adding or removing one leaves other checks as they are.
 * The history runs from newest to oldest.
 */
interface Check {
  id_KiemTra: number;
  ngayKiemTra: string;
  checker: Person;
  idStatusLevel: number;
  areas: SafetyAreaItem[];
  guard?: Person;
  history: { hoTen: string; tenChucVu_HienThi: string; status: string; noiDung: string; createdAt: string }[];
}

/**
 * Gives the list and the report the same row, with the state as text in place of its number.
 */
const rowOf = ({ id_KiemTra, ngayKiemTra, checker, idStatusLevel }: Check) => ({
  id_KiemTra,
  ngayKiemTra,
  hoTen: checker.hoTen,
  tenTrangThai: stateNames[idStatusLevel],
});

/**
 * Cuts a person down to the three fields sent for a guard, both in the list to choose from and in
 * the detail.
 */
const asGuard = ({ maNS_ID, maNS, hoTen }: Person) => ({ maNS_ID, maNS, hoTen });

/** Returns the level that has to check an area while its check is in this state. */
const areaLevel = (idStatusLevel: number) => (idStatusLevel === NEW ? NEW : idStatusLevel + 1);

/**
 * Starts an area with no photos and no results. Undefined means "not checked yet", which differs
 * from a result of 0. The state set here is only a start value: the detail route replaces it with
 * one worked out from the check.
 */
const areaOf = (id_KiemTra: number, place: (typeof places)[number], id_ChiTiet: number): SafetyAreaItem => ({
  ...place,
  id_KiemTra,
  id_ChiTiet,
  files: [],
  idStatusLevel: NEW,
  kiemTra1: undefined,
  kiemTra2: undefined,
  kiemTra3: undefined,
  kiemTra4: undefined,
});

/**
 * Builds sample checks that go back one day per number. Areas of a new check stay without a
 * result; in the others (number + row) % 6 decides, so check 5 has a 0 in its second area (6 % 6)
 * and 1 in the first (5 % 6). Area ids follow the check: 500 to 506 for check 5.
 */
function invented(number: number): Check {
  const idStatusLevel = pick([NEW, 1, 2, 3, FINISHED, FINISHED, FINISHED], number);
  const checker = pick(presentOf(colleaguesAs('BV', 'TT'), number), number);
  return {
    id_KiemTra: number,
    ngayKiemTra: day(-number, 7),
    checker,
    idStatusLevel,
    guard: undefined,
    areas: places.map((place, row) => ({
      ...areaOf(number, place, 100 * number + row),
      kiemTra1: idStatusLevel === NEW ? undefined : Number((number + row) % 6 > 0),
    })),
    history: [
      {
        hoTen: checker.hoTen,
        tenChucVu_HienThi: checker.tenChucVu,
        noiDung: '',
        status: 'Tạo mới',
        createdAt: day(-number, 7),
      },
    ],
  };
}

export const safetyBook: Area = () => {
  const checks = records(times(45, invented), 'id_KiemTra', 404, 'Không tìm thấy lần kiểm tra này');
  // Adds at the front, so the newest entry comes first when the history is sent.
  const note = (check: Check, user: Person, status: string, noiDung = '') =>
    check.history.unshift({
      hoTen: user.hoTen,
      tenChucVu_HienThi: user.tenChucVu,
      status,
      noiDung,
      createdAt: new Date().toISOString(),
    });
  /** Returns a check if the user has the right to continue it in its current state. */
  const held = (id: unknown, user: Person, right?: string) => {
    const check = checks.find(id);
    // In state 1, at position 1, this asks for canKiemTra2. A finished check is at position 4,
    // where levels has nothing, so everyone is refused. A right passed in replaces this choice,
    // and then the state plays no part.
    const wanted = right ?? levels[way.indexOf(check.idStatusLevel)];
    if (!wanted || !may(user, wanted))
      throw new Refusal(403, 'SAFETY_403', 'Bạn không có quyền cập nhật lần kiểm tra này');
    return check;
  };
  const keepPhotos = (check: Check, files: File | File[] | undefined) => {
    for (const file of listOf(files)) {
      const [, id_KhuVuc] = file.name.split('@');
      const area = check.areas.find(item => String(item.id_KhuVuc) === id_KhuVuc);
      if (!area) throw new Refusal(400, 'SAFETY_400', 'Ảnh không thuộc khu vực nào');
      // The number of photos already there goes in front of the name, so two files with the same
      // name in one area get different ids.
      area.files.push({ id: `${area.files.length}@${file.name}`, fileUri: keep(file) });
    }
  };
  return {
    routes: {
      'GET /zund/api/safety-book/permission': (_, user): ReplyTo<typeof requests.askPermission> =>
        Object.fromEntries([...levels, 'admin'].map(right => [right, may(user, right)])),
      'GET /zund/api/safety-book/checks': ({ query }): ReplyTo<typeof requests.onGetList_SafetyBook> => ({
        results: checks.all.filter(check => String(check.idStatusLevel) === query.idStatusLevel).map(rowOf),
      }),
      'GET /zund/api/safety-book/checks/detail': ({
        query,
      }): ReplyTo<typeof requests.onGetDetail_SafetyBook> => {
        const check = checks.find(query.id_KiemTra);
        const { idStatusLevel, areas, guard } = check;
        // Copies each area to give it the level that is due now; the stored areas stay unchanged.
        // A missing guard is sent as an empty list.
        const detail: SafetyCheckDetail = {
          idStatusLevel,
          danhSachKiemTra: areas.map(area => ({ ...area, idStatusLevel: areaLevel(idStatusLevel) })),
          selectedBaove: guard ? [asGuard(guard)] : [],
        };
        return detail;
      },
      'POST /zund/api/safety-book/checks': (_, user): ReplyTo<typeof requests.onAdd_SafetyBook> => {
        // Tested directly because held needs an existing check.
        if (!may(user, 'canKiemTra1'))
          throw new Refusal(403, 'SAFETY_403', 'Bạn không có quyền tạo kiểm tra');
        const id_KiemTra = checks.newId();
        const check: Check = {
          id_KiemTra,
          ngayKiemTra: new Date().toISOString(),
          checker: user,
          idStatusLevel: NEW,
          areas: places.map((place, row) => areaOf(id_KiemTra, place, 100 * id_KiemTra + row)),
          history: [],
        };
        note(check, user, 'Tạo mới');
        // Goes to the front, which keeps the newest check first as in the sample data.
        checks.all.unshift(check);
        return { id_KiemTra };
      },
      'POST /zund/api/safety-book/checks/status': ({ body }, user) => {
        const check = held(body.id_KiemTra, user);
        // The caller sends the state it last saw. If somebody else has moved the check since, the
        // numbers differ and the step is not taken twice.
        if (body.idStatusLevel !== check.idStatusLevel)
          throw new Refusal(409, 'SAFETY_409', 'Lần kiểm tra này vừa được người khác xử lý');
        const isRefused = body.ketQua === 'NOT_OK';
        // A new check has no earlier state to go back to, so refusing it must stop here. In later
        // states a refusal needs a written reason.
        if (isRefused && (check.idStatusLevel === NEW || !body.ghiChu))
          throw new Refusal(400, 'SAFETY_400', 'Chưa có lý do từ chối');
        // An area counts as checked with any result, 0 included; only undefined holds the check
        // back.
        if (check.idStatusLevel === NEW && check.areas.some(({ kiemTra1 }) => kiemTra1 === undefined))
          throw new Refusal(400, 'SAFETY_400', 'Còn khu vực chưa kiểm tra');
        // Moves by position: from state 2 a confirmation leads to 3 and a refusal to 1, and from
        // state 1 a refusal leads back to 6. Neither end can be passed, because held stops
        // finished checks and the test above stops a refused new one.
        check.idStatusLevel = way[way.indexOf(check.idStatusLevel) + (isRefused ? -1 : 1)];
        note(check, user, isRefused ? 'Từ chối' : 'Xác nhận', body.ghiChu);
      },
      'POST /zund/api/safety-book/checks/results': ({ body }, user) =>
        keepPhotos(held(body.id_KiemTra, user), body.files),
      'DELETE /zund/api/safety-book/checks/:id': ({ params }, user) => {
        // Asks for admin whatever the state, so the state is tested separately: once a check has
        // been sent for approval it can no longer be deleted.
        const { idStatusLevel } = held(params.id, user, 'admin');
        if (idStatusLevel !== NEW) throw new Refusal(400, 'SAFETY_400', 'Lần kiểm tra đã gửi duyệt');
        checks.remove(params.id);
      },
      'GET /zund/api/safety-book/checks/history': ({ query }): ReplyTo<typeof requests.onGetHistoryMain> => ({
        results: checks.find(query.id_KiemTra).history,
      }),

      'POST /zund/api/safety-book/areas/status': ({ body }, user) => {
        const check = held(body.id_KiemTra, user);
        const area = check.areas.find(({ id_ChiTiet }) => id_ChiTiet === body.id_ChiTiet);
        if (!area) throw new Refusal(404, 404, 'Khu vực này không còn trong lần kiểm tra');
        // Uses the same position as the right in held, so each level writes to its own slot and
        // leaves the others alone. In state 2 that is kiemTra3. Finished checks never get here.
        const slot = (['kiemTra1', 'kiemTra2', 'kiemTra3', 'kiemTra4'] as const)[
          way.indexOf(check.idStatusLevel)
        ];
        area[slot] = body.ketQua;
      },
      'POST /zund/api/safety-book/areas/image': ({ body }, user) =>
        keepPhotos(held(body.id_KiemTra, user), body.files),
      'POST /zund/api/safety-book/areas': ({ body }, user) => {
        const check = held(body.id_KiemTra, user, 'admin');
        const id_KhuVuc = 900 + check.areas.length;
        // Group 9 keeps added areas apart from the fixed groups 1 and 2. The area starts without a
        // result, so a new check cannot be confirmed until it has one.
        const place = { id_NhomTieuChi: 9, id_KhuVuc, tenKhuVuc: body.ghiChu };
        check.areas.push(areaOf(check.id_KiemTra, place, 1000 * check.id_KiemTra + id_KhuVuc));
      },
      'POST /zund/api/safety-book/areas/remove': ({ body }, user) => {
        const check = held(body.id_KiemTra, user, 'admin');
        // The ids are compared strictly, so the body must send a number. An id that is not there
        // leaves the areas as they were.
        check.areas = check.areas.filter(({ id_KhuVuc }) => id_KhuVuc !== body.id_KhuVuc);
      },

      'GET /zund/api/safety-book/guards': (): ReplyTo<typeof requests.onGetListBaoVe> => ({
        results: people.filter(({ isBaoVe }) => isBaoVe).map(asGuard),
      }),
      'POST /zund/api/safety-book/checks/guard': ({ body }, user) => {
        // The right depends on the current state, as for confirming. If no person has this maNS,
        // the guard is cleared.
        held(body.id_KiemTra, user).guard = people.find(({ maNS }) => maNS === body.maNS);
      },

      'GET /zund/api/safety-book/report': ({ query }): ReplyTo<typeof requests.onGetListReport> => {
        // Matches the start of the stored date, so the month must be written year first, as in
        // "2024-05". Filtering comes before paging so that pages count matching rows only.
        const rows = checks.all
          .filter(({ ngayKiemTra }) => ngayKiemTra.startsWith(query.monthYear))
          .filter(({ checker }) => passes(query.donViID_Cha, checker.donviID))
          .map(rowOf);
        return { results: page(rows, query, 20) };
      },
    },
  };
};
