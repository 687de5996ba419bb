/*
 * Keeps the findings of gemba walks in memory and answers the app's requests to record, edit,
 * handle and report them. Lists and reports pass through of(), which filters by week, year and
 * kind. Creating and editing both go through fill(), which checks the body, rebuilds the handlers
 * and notifies new ones. Accepting and finishing both go through step(), which checks who may act
 * for whom. A finding's state and week are not stored but worked out on reading, from its
 * handlers' times and its dates.
 */
import type * as app from '@/features/engagement/gemba/requests';
import {
  FIX,
  type GembaHandlerItem,
  type GembaImageItem,
  type GembaItem,
  type GembaKind,
  KINDS,
  PROBLEM,
  type wholeFinding,
} from '@/features/engagement/gemba/types';
import { weekOf } from '@/features/engagement/gemba/weeks';

import { type Area, type ReplyTo, shared } from '../area';
import { colleagues, departmentsOf, people, type Person, presentOf, unitChoice, units } from '../company';
import { day, moment, pick, times } from '../demo';
import { Refusal } from '../http';
import { matchesSearch, part, passes, records } from '../records';
import { keep } from '../uploads';

/**
 * Values arrive as strings, so numeric ids are compared through String() or converted with
 * Number().
 */
type Query = Record<string, string>;

/**
 * The stored form of a finding. Week, state and creator are left out of the base type because
 * itemOf derives them from the dates, the handlers and by. In a handler, a missing accepted or
 * done means that step hasn't happened.
 */
interface Finding extends Omit<typeof wholeFinding, 'tuan' | 'trangThai' | 'nguoiTao'> {
  loaiGemba: GembaKind;
  by: Person;
  handlers: { person: Person; accepted?: string; done?: string }[];
  images: GembaImageItem[];
}

/**
 * Tells who makes findings of each kind. demo() picks authors with it, and entries() uses it to
 * choose the people a report lists.
 */
const walkers: Record<GembaKind, (person: Person) => boolean> = {
  1: ({ laLanhDao }) => laLanhDao,
  2: ({ laToTruong }) => laToTruong,
  3: ({ isNhanVien }) => isNhanVien,
};

const seen = [
  'Lối thoát hiểm bị xe hàng chắn',
  'Máy may số 12 chảy dầu ra sàn',
  'Bàn ủi chưa có tấm lót cách nhiệt',
  'Bán thành phẩm để lẫn mã hàng trên kệ',
  'Đèn chuyền may bị mờ, công nhân khó nhìn đường chỉ',
  'Kéo chưa buộc dây, dễ rơi vào thùng hàng thành phẩm trước khi đóng gói',
  'Thùng rác phân loại đặt sai chỗ',
  'Bảng năng suất chưa cập nhật từ hôm qua',
];

/**
 * Ids are spaced by ten per unit: the first unit gets 1 to 4, the second 11 to 14. A unit can have
 * at most ten areas before ids collide.
 */
const areas = units.flatMap(({ donViID }, branch) =>
  ['Khu cắt', 'Khu may', 'Khu hoàn thành', 'Kho'].map((tenKhuVuc, index) => ({
    id: 10 * branch + index + 1,
    donViID,
    tenKhuVuc,
  })),
);

/** Findings of the last months; each kind has a few every week. */
const demo = (): Finding[] =>
  times(20 * 9, id => {
    // Nine findings fall into each block of seven days. Id 12 gives ago 1 and number 2, and so an
    // offset of -9 days.
    const [ago, number] = [Math.floor((id - 1) / 9), (id - 1) % 9];
    const loaiGemba = pick(KINDS, number);
    const offset = -7 * ago - (number % 3);
    const by = pick(presentOf(colleagues, -offset).filter(walkers[loaiGemba]), ago + number);
    // Capped at today, so no demo finding is finished in the future: offset -9 ends at -7, offset
    // -1 at 0.
    const end = Math.min(0, offset + 2);
    const others = presentOf(colleagues, -end).filter(({ donviID }) => donviID === by.donviID);
    // Findings from the two latest blocks stay open when number is even; older ones are finished.
    const finished = ago > 1 || number % 2 ? day(end, 10) : undefined;
    // Both handlers get the same time for accepted and done, so demo findings start in state 0 or
    // 2; state 1 arises through the accept and done routes or an edit of the handlers.
    return {
      id,
      loaiGemba,
      by,
      noiDung: pick(seen, id + ago),
      ghiChu: '',
      images: [],
      donViID: by.donviID!,
      khuVucID: pick(
        areas.filter(({ donViID }) => donViID === by.donviID),
        id,
      ).id,
      mucDoID: 1 + (id % 3),
      xacNhanXuLy: false,
      thoiGian_Tao: day(offset, 8 + (number % 8)),
      ngayKiemTra: day(offset, 8),
      hanXuLy: day(offset + 3, 17),
      handlers: [others[id % others.length], others[(id + 2) % others.length]].map(person => ({
        person,
        accepted: finished,
        done: finished,
      })),
    };
  });

/**
 * Returns 2 when every handler is done, 1 when at least one has accepted, otherwise 0. With two
 * handlers, one done and one untouched, the result is 1. The length check matters because every()
 * is true for an empty list: a finding without handlers must stay 0.
 */
const stateOf = ({ handlers }: Finding) =>
  handlers.length && handlers.every(({ done }) => done)
    ? 2
    : Number(handlers.some(({ accepted }) => accepted));

/**
 * Picks the fields one by one so that the rest of the person record, such as permissions, isn't
 * sent to the app.
 */
const personOf = ({ maNS_ID, hoTen, tenChucVu, tenPhongBan }: Person) => ({
  maNS_ID,
  hoTen,
  tenChucVu,
  tenPhongBan,
});

/**
 * The week comes from the inspection date, or from the creation date if there is none. isIn uses
 * the same fallback, so a row shows the week it was filtered by.
 */
const itemOf = (finding: Finding): GembaItem => ({
  ...part(finding, 'id', 'noiDung', 'donViID', 'thoiGian_Tao', 'ngayKiemTra', 'hanXuLy'),
  nguoiTao: part(finding.by, 'maNS_ID', 'hoTen', 'tenChucVu'),
  trangThai: stateOf(finding),
  tuan: weekOf(finding.ngayKiemTra ?? finding.thoiGian_Tao).week,
});

/**
 * The two flags are derived from the times, so they can't disagree with them.
 */
const handlerOf = ({ person, accepted, done }: Finding['handlers'][number]): GembaHandlerItem => ({
  user: personOf(person),
  thoiGianXacNhan: accepted,
  thoiGianXuLy: done,
  trangThaiXacNhan: !!accepted,
  trangThaiXuLy: !!done,
});

const detailOf = (finding: Finding) => ({
  detail: {
    ...itemOf(finding),
    ...part(finding, 'khuVucID', 'mucDoID', 'ghiChu', 'xacNhanXuLy', 'loaiGemba'),
  },
  images: finding.images,
  users: finding.handlers.map(handlerOf),
});

/** True if a finding belongs to the requested week; week 0 stands for the whole year. */
const isIn =
  ({ tuan, nam }: Query) =>
  ({ ngayKiemTra, thoiGian_Tao }: Finding) => {
    // The year has no wildcard: without nam, Number(undefined) is NaN, which equals no year, and
    // the result is empty.
    const { week, year } = weekOf(ngayKiemTra ?? thoiGian_Tao);
    return year === Number(nam) && passes(tuan, week, '0');
  };

/**
 * The index is the unit's position in units, or -1 for a person whose unit isn't in that list.
 */
const unitOf = ({ tenDonVi, donviID }: Person) => ({
  tenDonVi,
  stt_DonVi: units.findIndex(({ donViID }) => donViID === donviID),
});

/**
 * Amount shown as soTien for each person in the report of missing entries.
 */
const missed = 50_000;

export const findingsOf = shared(() => records(demo(), 'id', 'GBW_404', 'Gemba này không còn nữa'));

export const gemba: Area = (accounts, outside) => {
  const findings = findingsOf(accounts);
  // Lists and reports start here, so they agree on week, year and kind. Filters on unit or person
  // come afterwards in the routes.
  const of = (query: Query) =>
    findings.all.filter(isIn(query)).filter(({ loaiGemba }) => passes(query.loaiGemba, loaiGemba));

  // Accepts a missing value, a single file or an array: undefined gives an empty list, one file
  // gives one image, and an array is flattened into its files. Each file goes through keep(),
  // whose result becomes the path.
  const photos = (sent: unknown, loaiHinhAnh: number): GembaImageItem[] =>
    [sent ?? []].flat().map(file => ({ id: ++lastPhoto, loaiHinhAnh, path: keep(file) }));
  // Shared by all findings, so image ids don't repeat between them. Declaring it below photos
  // works because photos first runs when a request comes in, after this line.
  let lastPhoto = 0;

  // An empty string counts as missing, so an emptied date is cleared instead of being parsed.
  const written = (text: string | undefined) => (text ? new Date(moment(text)).toISOString() : undefined);
  /** The app doesn't send fields that were emptied, so missing ones are cleared. */
  const fill = (finding: Finding, body: any) => {
    // Checked before anything is assigned, so a refused body leaves the finding as it was. A
    // missing donViID becomes NaN, which fails the comparison too.
    if (!body.noiDung?.trim() || !(Number(body.donViID) > 0))
      throw new Refusal(400, 'GBW_400', 'Gemba phải có nội dung và đơn vị');
    // The handlers arrive as one string of maNS_ID values: "12,15" becomes two ids, and a missing
    // field means no handlers.
    const ids: string[] = body.nguoiXuLy?.split(',') ?? [];
    const isNew = (id: string) => !finding.handlers.some(({ person }) => String(person.maNS_ID) === id);
    // Must be worked out before Object.assign replaces the handlers; afterwards nobody would count
    // as new.
    const added = ids.filter(isNew);
    // Optional numbers use || so that 0 and NaN both become undefined. The sent list of handlers
    // is complete: whoever isn't in it is removed together with their times.
    Object.assign(finding, {
      noiDung: body.noiDung,
      donViID: Number(body.donViID),
      khuVucID: Number(body.khuVucID) || undefined,
      mucDoID: Number(body.mucDoID) || undefined,
      ghiChu: body.ghiChu ?? '',
      hanXuLy: written(body.hanXuLy),
      ngayKiemTra: written(body.ngayKiemTra),
      // Without a kind, the finding is one by a staff member.
      loaiGemba: Number(body.loaiGemba) || 3,
      xacNhanXuLy: body.xacNhanXuLy === 'true',
      handlers: ids.flatMap(id => {
        // A handler who stays keeps the times already recorded; a new one starts without any. An
        // id that belongs to nobody is dropped. If 12 had accepted and "12,15" is sent, 12 stays
        // accepted and 15 starts open.
        const held = finding.handlers.find(({ person }) => String(person.maNS_ID) === id);
        const person = people.find(({ maNS_ID }) => String(maNS_ID) === id);
        return held ?? (person ? { person } : []);
      }),
    });
    // Runs after the assignment so that the message carries the new text. Handlers who were there
    // before aren't notified again.
    for (const { person } of finding.handlers)
      if (added.includes(String(person.maNS_ID)))
        outside.push(person.maNS, 'Gemba walk', `${finding.by.hoTen}: ${finding.noiDung}`, {
          type: 'gembaWalk',
          id: finding.id,
        });
  };

  // Common part of the accept and done routes: finds the handler, checks the right to act, lets
  // change set the times and answers with the resulting state.
  const step = (
    { params, query }: { params: Query; query: Query },
    user: Person,
    change: (handler: Finding['handlers'][number], now: string | undefined) => void,
  ) => {
    const finding = findings.find(params.id);
    // Without maNS_ID, users act for themselves.
    const other = query.maNS_ID ?? String(user.maNS_ID);
    const handler = finding.handlers.find(({ person }) => String(person.maNS_ID) === other);
    if (!handler) throw new Refusal(404, 'GBW_404', 'Nhân viên này không xử lý gemba này');
    // The author of the finding and holders of gembaWalkAdmin may update any of its handlers;
    // others may update their own entry alone.
    const manages = finding.by.maNS === user.maNS || user.permissions.includes('gembaWalkAdmin');
    if (handler.person.maNS !== user.maNS && !manages)
      throw new Refusal(403, 'GBW_403', 'Chỉ người ghi nhận mới cập nhật được cho người khác');
    // A status other than 'true' passes undefined, which takes the step back.
    change(handler, query.status === 'true' ? new Date().toISOString() : undefined);
    // Read after the change, so the app sees the state that this step led to.
    return { gemba_status: stateOf(finding) };
  };

  // Gives one pair for each handler entry of the person, so that callers have that person's times
  // next to the finding.
  const handledBy = (maNS_ID: string, query: Query) =>
    of(query).flatMap(finding =>
      finding.handlers
        .filter(({ person }) => String(person.maNS_ID) === maNS_ID)
        .map(handler => ({ finding, handler })),
    );

  return {
    routes: {
      'GET /zund/api/gemba': ({ query }): ReplyTo<typeof app.getListGemba> =>
        of(query)
          .filter(({ donViID }) => passes(query.donViID, donViID, '0'))
          .map(itemOf),
      'POST /zund/api/gemba': ({ body }, by): ReplyTo<typeof app.createGemba> => {
        // The cast is needed because most fields are missing until fill() sets them. Starting with
        // no handlers makes fill() treat the sent ones as new and notify them.
        const finding = {
          id: findings.newId(),
          by,
          handlers: [],
          thoiGian_Tao: new Date().toISOString(),
          images: [...photos(body.hinhAnhLoi, PROBLEM), ...photos(body.hinhAnhKhacPhuc, FIX)],
        } as unknown as Finding;
        fill(finding, body);
        // Added after fill() has passed, so a refused finding never gets into the list. New
        // findings go to the front.
        findings.all.unshift(finding);
        return {
          detail: { id: finding.id },
          images: finding.images.map(image => part(image, 'id', 'loaiHinhAnh')),
        };
      },
      'GET /zund/api/gemba/units': (): ReplyTo<typeof app.askDonViBoPhan> => ({
        donVi: units.map(unitChoice),
        khuVuc: areas,
      }),
      'GET /zund/api/gemba/users': ({ query }): ReplyTo<typeof app.searchUser> =>
        people
          .filter(
            ({ donviID, hoTen }) => passes(query.donViID, donviID, '0') && matchesSearch(query.query, hoTen),
          )
          .map(personOf),
      'GET /zund/api/gemba/:id': ({ params }): ReplyTo<typeof app.getGembaDetail> =>
        detailOf(findings.find(params.id)),
      'PUT /zund/api/gemba/:id': ({ params, body }) => {
        const finding = findings.find(params.id);
        // Once every handler is done, the content is frozen. Taking a done step back through the
        // done route lowers the state and opens the finding for editing again.
        if (stateOf(finding) > 1) throw new Refusal(409, 'GBW_00', 'Gemba đã được xử lý, không thể sửa');
        fill(finding, body);
      },
      'DELETE /zund/api/gemba/:id': ({ params }) => void findings.remove(params.id),
      'PUT /zund/api/gemba/:id/images': ({ params, body }): ReplyTo<typeof app.uploadImages> => {
        const images = photos(body.hinhAnh, Number(body.loaiHinhAnh));
        findings.find(params.id).images.push(...images);
        return { images };
      },
      'DELETE /zund/api/gemba/:id/images/:image': ({ params }) => {
        const finding = findings.find(params.id);
        // The id from the path is a string, hence String(id). An unknown image id leaves the list
        // as it is.
        finding.images = finding.images.filter(({ id }) => String(id) !== params.image);
      },
      'PUT /zund/api/gemba/:id/accept': (call, user): ReplyTo<typeof app.onUserAcceptGemba> =>
        step(call, user, (handler, now) => {
          handler.accepted = now;
          // Withdrawing the acceptance also withdraws the completion, so nobody is done without
          // having accepted.
          if (!now) handler.done = undefined;
        }),
      'PUT /zund/api/gemba/:id/done': (call, user): ReplyTo<typeof app.onUserFinishGemba> =>
        step(call, user, (handler, now) => {
          handler.done = now;
          // Finishing without a prior acceptance accepts at the same moment. An earlier time is
          // kept, also when done is taken back.
          handler.accepted ??= now;
        }),
      'GET /zund/api/gemba/report/users': ({ query }) =>
        query.xuLy === 'true' ? handling(query) : entries(query),
      'GET /zund/api/gemba/report/branches': ({ query }): ReplyTo<typeof app.getReportByBranch> => {
        const all = of(query);
        // Counts the matching findings and, among them, those in state 2. The three report parts
        // share all, so they cover the same period and kind.
        const count = (isOf: (finding: Finding) => boolean) => {
          const counted = all.filter(isOf);
          return { soLuong: counted.length, daXuLy: counted.filter(finding => stateOf(finding) > 1).length };
        };
        return {
          donVi: units.map(({ donViID, tenDonVi }) => ({
            donViID,
            tenDonVi,
            ...count(finding => finding.donViID === donViID),
          })),
          phongBan: units.flatMap(({ donViID }) =>
            departmentsOf(donViID)
              .map(({ phongBanID, tenPhongBan }) => ({
                donViID,
                tenPhongBan,
                ...count(finding => finding.donViID === donViID && finding.by.phongBanID === phongBanID),
              }))
              .filter(({ soLuong }) => soLuong),
          ),
          khuVuc: areas.map(({ id, donViID, tenKhuVuc }) => ({
            donViID,
            tenKhuVuc,
            ...count(finding => finding.khuVucID === id),
          })),
        };
      },
      'GET /zund/api/gemba/report/missing': ({ query }): ReplyTo<typeof app.getReportChuaNhap> => {
        // People with at least one finding in the chosen period and kind; leaders and team heads
        // outside this set are reported as missing.
        const entered = new Set(of(query).map(({ by }) => by.maNS));
        return accounts.people
          .filter(person => (person.laLanhDao || person.laToTruong) && !entered.has(person.maNS))
          .map(({ tenDonVi, hoTen, maNS, tenChucVu }) => ({
            tenDonVi,
            hoTen,
            maNS,
            tenChucVu,
            soTien: missed,
          }));
      },
      'GET /zund/api/gemba/report/personal': (
        { query },
        user,
      ): ReplyTo<typeof app.getOwnFindings> | ReplyTo<typeof app.getPersonalReport> => {
        // Without maNS_ID the report is about the user. With daNhap 'true' it lists the findings
        // the person recorded, otherwise those they handle.
        const maNS_ID = query.maNS_ID ?? String(user.maNS_ID);
        return query.daNhap === 'true'
          ? of(query)
              .filter(({ by }) => String(by.maNS_ID) === maNS_ID)
              .map(itemOf)
          : handledBy(maNS_ID, query).map(({ finding, handler }) => ({
              vanDe: {
                ...part(finding, 'id', 'noiDung', 'hanXuLy'),
                nguoiTao: part(finding.by, 'hoTen', 'tenChucVu'),
              },
              thoiGianXuLy: handler.done,
              trangThaiXuLy: !!handler.done,
            }));
      },
    },
  };

  // Declared as a function, like handling, so the routes above the return can refer to it. People
  // without findings are listed too, with soLuong 0 and daNhap false. A missing kind selects the
  // people of kind 1.
  function entries(query: Query): ReplyTo<typeof app.getEntryReport> {
    const all = of(query);
    return people.filter(walkers[(Number(query.loaiGemba) || 1) as GembaKind]).map(person => {
      const soLuong = all.filter(({ by }) => by.maNS === person.maNS).length;
      const { hoTen, tenChucVu } = person;
      return { hoTen, tenChucVu, soLuong, ...unitOf(person), daNhap: soLuong > 0 };
    });
  }

  // People who handle nothing in the period are left out. Someone with three findings, two
  // accepted and one of those done, gets daXuLy 1, chuaXuLy 2 and soLuongXacNhan 2: accepted
  // findings are counted whether or not they are done.
  function handling(query: Query): ReplyTo<typeof app.getHandlingReport> {
    return people.flatMap(person => {
      const handled = handledBy(String(person.maNS_ID), query);
      const { maNS_ID, hoTen, tenChucVu } = person;
      const daXuLy = handled.filter(({ handler }) => handler.done).length;
      return handled.length
        ? {
            maNS_ID,
            hoTen,
            tenChucVu,
            ...unitOf(person),
            daXuLy,
            chuaXuLy: handled.length - daXuLy,
            soLuongXacNhan: handled.filter(({ handler }) => handler.accepted).length,
          }
        : [];
    });
  }
};
