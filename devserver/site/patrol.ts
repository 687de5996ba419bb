/*
 * Simulates the guards' rounds and the problems they report. Planned times aren't stored but
 * computed from the moment the area was created; `visitsOf` joins them with the visits in `made`
 * and with invented ones for the time before that moment. The today, calendar and follow-up
 * replies are all built on it. `record` is the only way to add a visit, both for guards and for
 * approvals. Problems are a separate list in memory.
 */
import type * as app from '@/features/site/patrol/requests';
import { CLOSED, OPEN, type PatrolPointItem, type PlannedVisit } from '@/features/site/patrol/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { people, units } from '../company';
import { pick, times } from '../demo';
import { type Call, Refusal } from '../http';
import { matchesSearch, passes, records } from '../records';
import { keep } from '../uploads';

const PAGE = 20;
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/**
 * Vietnam is seven hours ahead of UTC all year round, as it has no daylight saving time.
 */
const VIETNAM = 7 * HOUR;

/**
 * Day of a patrol, which begins at 07:00 in Vietnam. That is midnight in UTC, so the UTC date is the patrol
 * day.
 */
const patrolDay = (moment: number) => new Date(moment).toISOString().slice(0, 10);
/**
 * Gives NaN for text that isn't a date, so callers that can't rule this out have to handle it.
 */
const beginningOf = (day: string) => Date.parse(`${day}T00:00:00Z`);
/** Converts "YYYY-MM-DD HH:mm:ss" in Vietnamese time to epoch milliseconds. */
const momentOf = (text: string) => Date.parse(`${text.replace(' ', 'T')}Z`) - VIETNAM;
const iso = (moment: number) => new Date(moment).toISOString();

const places = [
  ['Cổng chính', 'Khóa cổng, đèn sáng'],
  ['Kho nguyên phụ liệu', 'Cửa kho, bình chữa cháy'],
  ['Xưởng may', 'Tắt máy, tắt điện'],
  ['Trạm điện', 'Nhiệt độ tủ điện'],
  ['Lò hơi', 'Van và áp suất'],
  ['Nhà xe', 'Xe để qua đêm'],
];
const areas = units.map(({ donViID, tenDonVi }) => ({ id: donViID, tenKhuVuc: tenDonVi }));
/**
 * The id joins unit and place: the third place of the second unit is 10 * 2 + 2 = 22. That leaves
 * room for ten places per unit before ids collide.
 */
const points = areas.flatMap((area, branch) =>
  places.map(([tenDiem, ghiChu], index) => ({
    id_Diem: 10 * (branch + 1) + index,
    tenDiem,
    ghiChu,
    area,
    index,
  })),
);
type Point = (typeof points)[number];

/**
 * Every unit must have a guard among the people. The `!` only quiets the type checker, and reading
 * `hoTen` of a missing guard would throw.
 */
const guardOf = (area: number) => people.find(({ isBaoVe, donviID }) => isBaoVe && donviID === area)!;

const problemTypes = ['An ninh', 'Cháy nổ', 'Điện nước', 'Vệ sinh', 'Khác'].map((tenVanDe, index) => ({
  id: index + 1,
  tenVanDe,
}));
const reported = [
  'Đèn hành lang hỏng',
  'Cửa kho không khóa',
  'Vòi nước chảy suốt đêm',
  'Bình chữa cháy hết hạn',
];

/** The guards' rounds, every four hours. One is always in progress when the mock back end starts. */
export const patrol: Area = () => {
  // Rounded down to five minutes and then fixed. All planned times derive from it, so they remain
  // the same from request to request, as the keys of `made` require.
  const start = 5 * MINUTE * Math.floor(Date.now() / (5 * MINUTE));
  /** Recorded and approved visits, by point and planned time. */
  const made = new Map<string, { id: number; time: number }>();
  // Uses the planned time, not the actual one, so that a visit can be found again from the plan.
  const keyOf = (point: Point, time: number) => `${point.id_Diem} ${time}`;

  /** Planned times of a point on a patrol day: each point is due 15 minutes after the one before it. */
  const plannedFor = ({ index }: Point, day: string) => {
    const begin = beginningOf(day);
    // The third point is due exactly at `start`, the first one 30 minutes earlier and the sixth 45
    // minutes later, which puts `start` in the middle of a round.
    const due = start + (index - 2) * 15 * MINUTE;
    // Moves the due time by whole rounds to the first one of the day. For days after the start the
    // difference is negative, and so is its remainder in JavaScript; adding a round and taking the
    // remainder again brings it into 0 to 4 hours. With the third point and a start at 10:00 UTC,
    // 600 minutes leave 120, so the day's first visit is at 02:00 UTC.
    const first = begin + ((((due - begin) % (4 * HOUR)) + 4 * HOUR) % (4 * HOUR));
    // Six rounds of four hours fill the day exactly, so neighbouring days neither overlap nor
    // leave a gap.
    return times(6, round => first + (round - 1) * 4 * HOUR);
  };
  /** True for visits that were missed: the one just before the start, and a few in earlier rounds. */
  const isMissed = ({ index }: Point, time: number) =>
    time === start - 15 * MINUTE || (time / (5 * MINUTE) + index) % 41 === 0;
  const visitsOf = (point: Point, day: string): PlannedVisit[] =>
    plannedFor(point, day).map((time, round) => {
      const { id_Diem, tenDiem, ghiChu, area } = point;
      const { hoTen, maNS_ID } = guardOf(area.id);
      // Only visits planned before the start are invented. Later ones have to be recorded, or they
      // stay open.
      const before = time < start && !isMissed(point, time);
      // Recorded visits come first, so approving a missed visit fills its gap. Invented ones
      // happen 1 to 6 minutes after the planned time, depending on the round, and have ids such as
      // 22 * 1000 + 3 = 22003, while recorded ids start at 100,000.
      const visit =
        made.get(keyOf(point, time)) ??
        (before ? { id: id_Diem * 1000 + round, time: time + (round + 1) * MINUTE } : undefined);
      return {
        id_Diem,
        tenDiem,
        ghiChu,
        hoTen,
        id_MaNS: maNS_ID,
        mocTG: iso(time),
        thucHien: visit && iso(visit.time),
        id_DuLieu: visit?.id,
      };
    });
  // ISO times in UTC all have the same format, so comparing them as text puts them in order of
  // time.
  const byTime = (a: PatrolPointItem, b: PatrolPointItem) => a.mocTG.localeCompare(b.mocTG);
  // Merges the visits of all points in an area into one list by planned time. The area may be a
  // number or text, so both sides are compared as text. An unknown area gives an empty list.
  const roundOf = (area: unknown, day: string) =>
    points
      .filter(point => String(point.area.id) === String(area))
      .flatMap(point => visitsOf(point, day))
      .map(({ id_MaNS, ...visit }) => visit)
      .sort(byTime);
  const pointOf = (id: unknown) => {
    const point = points.find(({ id_Diem }) => String(id_Diem) === String(id));
    if (!point) throw new Refusal(404, 'PATROL_404', 'Không tìm thấy điểm tuần tra');
    return point;
  };
  /** Records a visit for the planned time that it belongs to. The first record counts. */
  const record = (id: unknown, day: string, thoiGian: string) => {
    const point = pointOf(id);
    const time = momentOf(thoiGian);
    // The time may be less than 11 minutes off in either direction: for 10:00, 10:10:59 still
    // counts and 10:11:00 doesn't. Rounds are four hours apart, so at most one can match. Only the
    // given day's plan is searched, so day and time have to agree.
    const planned = plannedFor(point, day).find(due => Math.abs(due - time) < 11 * MINUTE);
    if (planned === undefined) throw new Refusal(400, 'PATROL_TIME', 'Thời gian tuần tra chưa chính xác');
    const key = keyOf(point, planned);
    // Entries are never removed from the map, so its size gives a new id each time.
    if (!made.has(key)) made.set(key, { id: 100_000 + made.size, time });
    // Lets the approval request list the visits of this point right after recording.
    return point;
  };

  // Sample problems, one every nine hours back from the start. Each eighth one is closed: number
  // 8, for example, dates from 72 hours before the start.
  const problems = records(
    times(46, number => {
      const area = pick(areas, number);
      return {
        id: number,
        tieuDe: pick(reported, number),
        tenVanDe: pick(problemTypes, number).tenVanDe,
        noiDung: `Phát hiện khi tuần tra ${pick(places, number)[0].toLowerCase()}`,
        hoTen: guardOf(area.id).hoTen,
        thoiGian: iso(start - number * 9 * HOUR),
        trangThai: number % 8 ? OPEN : CLOSED,
        khuVuc: area.id,
        detail: [
          {
            hoTen: guardOf(area.id).hoTen,
            thoiGian: iso(start - number * 9 * HOUR),
            ghiChu: '',
            hinhAnh: [] as string[],
          },
        ],
      };
    }),
    'id',
    'PROBLEM_404',
    'Không tìm thấy vấn đề',
  );
  // The area and the detail entries are needed for filtering and for the detail request, but are
  // removed from the listed rows.
  const problemPage = (query: Call['query']) =>
    problems
      .page(query, PAGE, ({ khuVuc, trangThai, tieuDe, noiDung, tenVanDe }) => [
        passes(query.id_KhuVuc, khuVuc, '0'),
        passes(query.trangThai, trangThai),
        matchesSearch(query.search, tieuDe, noiDung, tenVanDe),
      ])
      .map(({ khuVuc, detail, ...told }) => told);

  return {
    routes: {
      'POST /zund/api/smart-guard/login': ({ body }): ReplyTo<typeof app.smartGuardLogin> => {
        const { username, password } = body;
        // Spaces around the name and capital letters don't matter, as the input is trimmed and
        // lower-cased before comparing.
        const guard = people.find(
          person => person.isBaoVe && person.username === String(username).trim().toLowerCase(),
        );
        if (!guard || password !== 'demo123')
          throw new Refusal(400, 'GUARD_LOGIN', 'Tên đăng nhập hoặc mật khẩu không đúng');
        return { result: { hoTen: guard.hoTen } };
      },
      'GET /zund/api/smart-guard/today': ({ query }): ReplyTo<typeof app.askToday> => ({
        result: roundOf(query.khuVuc_ID, query.date),
      }),
      'GET /zund/api/smart-guard/calendar': ({ query }): ReplyTo<typeof app.askCalendar> => ({
        result: Object.fromEntries(
          times(22, number => patrolDay(beginningOf(query.date) + (number - 8) * DAY)).map(day => [
            day,
            roundOf(query.khuVuc_ID, day),
          ]),
        ),
      }),
      'POST /zund/api/smart-guard/calendar': ({ body }): ReplyTo<typeof app.addVisit> => {
        record(body.id_Diem, body.date, body.thoiGian);
        // Has to follow the recording, so that the returned round already contains the new visit.
        return { result: roundOf(body.khuVuc_ID, body.date) };
      },
      // The app sends no photos with a visit, so there are none to return.
      'GET /zund/api/smart-guard/calendar/:id': (): ReplyTo<typeof app.getPatrolCalendarDetail> => ({
        result: [],
      }),
      'GET /zund/api/smart-guard/problem': ({ query }): ReplyTo<typeof app.getPatrolProblem> => ({
        result: problemPage(query),
      }),
      'GET /zund/api/smart-guard/problemCreate': (): ReplyTo<typeof app.getListLoaiVanDe> => ({
        result: problemTypes,
      }),
      'GET /zund/api/smart-guard/problem/:id': ({ params }): ReplyTo<typeof app.getPatrolProblemDetail> => {
        const { khuVuc, detail, ...result } = problems.find(params.id);
        return { result, detail };
      },
      'POST /zund/api/smart-guard/problem': ({ body }, { hoTen }) => {
        // An unknown type isn't refused; the problem is then stored with an empty type name.
        const type = problemTypes.find(({ id }) => String(id) === body.idLoaiVanDe);
        if (!body.tieuDe) throw new Refusal(400, 'PROBLEM_400', 'Thiếu tiêu đề');
        const thoiGian = iso(momentOf(body.thoiGian));
        // The form may hold no file, a single one or several. Wrapping the value in an array and
        // flattening it makes a list in each case.
        const hinhAnh = [body.files ?? []].flat().map(keep);
        // Added at the front, because the list runs from newest to oldest.
        problems.all.unshift({
          id: problems.newId(),
          tieuDe: body.tieuDe,
          noiDung: body.noiDung ?? '',
          tenVanDe: type?.tenVanDe ?? '',
          hoTen,
          thoiGian,
          trangThai: OPEN,
          khuVuc: Number(body.id_KhuVuc),
          detail: [{ hoTen, thoiGian, ghiChu: '', hinhAnh }],
        });
        return { result: problemPage({ id_KhuVuc: body.id_KhuVuc, trangThai: '1' }) };
      },
      'PUT /zund/api/smart-guard/problem/:id': ({ params, body }, { hoTen }) => {
        const problem = problems.find(params.id);
        // Closing works once: repeating it adds no second detail entry. Any other action changes
        // nothing and still gets the list as its reply.
        if (body.action === 'drop' && problem.trangThai !== CLOSED) {
          problem.trangThai = CLOSED;
          problem.detail.push({
            hoTen,
            thoiGian: iso(Date.now()),
            ghiChu: body.ghiChu,
            hinhAnh: [],
          });
        }
        return { result: problemPage({ trangThai: '1' }) };
      },
      'GET /zund/api/smart-guard/user/problem': withRight(
        'patrolAdmin',
        ({ query }): ReplyTo<typeof app.adminGetPatrolProblem> => ({
          result: problemPage(query),
          khuVuc: areas,
        }),
      ),
      'GET /zund/api/smart-guard/partrolFollow': withRight(
        'patrolAdmin',
        ({ query }): ReplyTo<typeof app.adminGetPatrolFollow> => {
          const month = `${query.year}-${query.month.padStart(2, '0')}`;
          // Tries 31 days for every month. A day such as 30 February either can't be parsed, where
          // `|| 0` avoids the error that NaN would cause in `patrolDay`, or rolls over into March;
          // in both cases the date that comes back differs and the day is dropped. Days after the
          // current patrol day are dropped too, by comparing the text.
          const days = times(31, day => `${month}-${String(day).padStart(2, '0')}`).filter(
            day => patrolDay(beginningOf(day) || 0) === day && day <= patrolDay(Date.now()),
          );
          return {
            khuVuc: areas,
            result: points
              .filter(({ area }) => passes(query.id_KhuVuc, area.id, '0'))
              .flatMap(point =>
                days.map(ngay => {
                  // Future visits don't count as missed.
                  const due = visitsOf(point, ngay).filter(
                    ({ mocTG, thucHien }) => thucHien || Date.parse(mocTG) < Date.now() - 11 * MINUTE,
                  );
                  // The planned number leaves out visits that can still be made, using the same 11
                  // minutes as `record`. If four of today's six visits are due and one of them was
                  // missed, the row says 4 and 3.
                  return {
                    id_Diem: point.id_Diem,
                    tenDiem: point.tenDiem,
                    ngay,
                    keHoach: due.length,
                    thucHien: due.filter(({ thucHien }) => thucHien).length,
                  };
                }),
              ),
          };
        },
      ),
      'GET /zund/api/smart-guard/followDetail': withRight(
        'patrolAdmin',
        ({ query }): ReplyTo<typeof app.getPatrolFollowDetail> => ({
          result: visitsOf(pointOf(query.id_Diem), query.ngay),
        }),
      ),
      'POST /zund/api/smart-guard/followDetail': withRight(
        'approvalPatrol',
        ({ body }): ReplyTo<typeof app.postPatrolFollowDetail> => ({
          result: visitsOf(record(body.id_Diem, body.date, body.thoiGian), body.date),
        }),
      ),
    },
  };
};
