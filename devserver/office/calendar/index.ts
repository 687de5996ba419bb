/*
 * Answers the requests for calendars, invitations, meeting rooms and the report on people who plan
 * nothing. The rows hold both entries and to-dos, so the requests that create, show or change a
 * row look at `loai` first and pass to-dos on to the to-do helpers. Entries go through `fill`,
 * which checks the form, books or releases the room and returns the people to notify. Changes to
 * an entry pass through `own` first. Which positions somebody follows is kept in memory here and
 * narrows the calendar list.
 */
import type { getDS_ChiNhanh } from '@/features/ideas/units';
import type * as home from '@/features/main/home/requests';
import type * as app from '@/features/office/calendar/requests';
import type { CalendarEntry } from '@/features/office/calendar/types';
import type * as todos from '@/features/office/todo/requests';

import type { Area, ReplyTo } from '../../area';
import { colleagues, headOffice, type Person, unitChoice, units } from '../../company';
import { moment, times } from '../../demo';
import { matchesSearch, page, part, passes } from '../../records';
import { meetingRooms } from '../meetingRooms/rooms';
import { createTodo, mayChange, todoFields, todoOf } from '../todo/todos';
import { entriesOf, ownerOf } from './entries';
import { type CalendarRow, hasCalendar, removeRow } from './rows';

/**
 * Read once on loading, so the holidays stay those of the year in which the server was started.
 * The list below runs on to the next New Year's Day, which a calendar opened in late December
 * still needs.
 */
const year = new Date().getFullYear();
const DAY = 24 * 3_600_000;

const holidays = [
  { startDate: `${year}-01-01`, summary: 'Tết Dương lịch' },
  { startDate: `${year}-04-30`, summary: 'Ngày Giải phóng miền Nam' },
  { startDate: `${year}-05-01`, summary: 'Ngày Quốc tế Lao động' },
  { startDate: `${year}-09-01`, summary: 'Nghỉ lễ Quốc khánh' },
  { startDate: `${year}-09-02`, summary: 'Quốc khánh' },
  { startDate: `${year + 1}-01-01`, summary: 'Tết Dương lịch' },
];
/** Holidays on which the factory works. */
const excludes = [`${year}-09-01`];

/**
 * Page size of the list, counted in people and not in entries: the pages are cut while each
 * person's entries are still grouped, and flattened afterwards.
 */
const PEOPLE = 10;

const inviteeOf = (person: Person) => part(person, 'userID', 'maNS_ID', 'maNS', 'hoTen', 'tenChucVu');

export const calendar: Area = (accounts, outside) => {
  const { rows, byId, entryOf, entriesIn, fill, own, addImages } = entriesOf(accounts);
  const { rooms, taking, ofEntry, release } = meetingRooms(accounts);
  const planners = () => accounts.people.filter(hasCalendar);

  /** Positions whose calendars a person follows, by `userID`; without an entry, all. */
  const follows = new Map<number, string[]>();
  // A position is a job title under a certain parent unit, so the same title under two parents
  // counts as two. The key is text because `includes` and `Map` compare objects by identity, and
  // the positions that the app sends are new objects.
  const keyOf = ({ chucVuID, donViID_Cha }: Pick<Person, 'chucVuID' | 'donViID_Cha'>) =>
    `${chucVuID} ${donViID_Cha}`;
  const isFollowed = (user: Person, person: Person) =>
    follows.get(user.userID)?.includes(keyOf(person)) ?? true;

  /** People in the calendar's list; the user always comes first. */
  const listed = (query: Record<string, string>, user: Person) => {
    // With `self` set to 'true' nobody passes, which leaves just the user. The filter also makes a
    // new array, so the sorting below doesn't reorder the shared list of people.
    const others = planners().filter(
      person =>
        person.userID !== user.userID &&
        query.self !== 'true' &&
        passes(query.donViID, person.donviID) &&
        isFollowed(user, person),
    );
    const order = (person: Person) => (query.showType === '1' ? person.phongBanID : person.chucVuID);
    // The user is added without any of the tests above. The list request relies on this place, as
    // it takes index 0 to be the user.
    return [user, ...others.sort((a, b) => order(a) - order(b))];
  };

  /** Returns a person's entries. If there are none, a row with the ID 0 stands for the person. */
  const rowsOf = (person: Person, query: Record<string, string>, isUser: boolean): CalendarEntry[] => {
    // An entry counts if it starts before the end of the range, so a day is added to take in the
    // 24 hours from `query.to` on.
    const all = entriesIn(person, moment(query.from), moment(query.to) + DAY);
    // A match on the name keeps all of the person's entries; otherwise only those with a matching
    // title stay.
    const sought = matchesSearch(query.query, person.hoTen)
      ? all
      : all.filter(({ tenCongViec }) => matchesSearch(query.query, tenCongViec));
    const onlyBlank = query.showBlankOnly === 'true';
    if (sought.length) return onlyBlank ? [] : sought;
    const showsBlank = onlyBlank || query.showBlank === 'true' || isUser;
    // The name is tested again because `sought` is also empty when no title matched. Without the
    // test, a person with a full calendar would be shown as having nothing planned.
    return showsBlank && matchesSearch(query.query, person.hoTen)
      ? [{ id: 0, idLich: 0, userThucHien: ownerOf(person) }]
      : [];
  };

  // Fixes the kind and wording of a notice, and leaves a function that sends it about a given row.
  const tells =
    (type: string, title: string, does: string) => (row: CalendarRow, people: Person[], user: Person) => {
      // Whoever makes the change gets no notice, even when they are among the people passed in.
      for (const { maNS, userID } of people)
        if (userID !== user.userID)
          outside.push(maNS, title, `${user.hoTen} ${does}: ${row.tieuDe}`, {
            type,
            id: row.id,
            tenCongViec: row.tieuDe,
          });
    };
  const invite = tells('calendar', 'Lịch làm việc', 'mời bạn');
  const assign = tells('todo', 'Giao việc', 'giao bạn');

  // Gives null if the entry has no booking, since no room's ID equals undefined.
  const roomOf = (idLich: number) => {
    const room = rooms.all.find(({ id }) => id === ofEntry(idLich)?.roomID);
    return room ? part(room, 'id', 'donViID', 'tenPhongHop') : null;
  };

  return {
    holders: Object.fromEntries(
      ['QEL000102', 'QEL000304', 'QEL000506', ...colleagues.filter(hasCalendar).map(({ maNS }) => maNS)].map(
        maNS => [maNS, ['calendarUse']],
      ),
    ),
    routes: {
      'GET /zund/api/calendar/invites': (): ReplyTo<typeof home.getAllInvites> =>
        accounts.people.map(inviteeOf),
      'GET /zund/api/calendar/holidays-and-excludes': (): ReplyTo<typeof home.getHolidaysAndExcludes> => ({
        holidays,
        excludes,
      }),
      'GET /zund/api/calendar/holidays': (): ReplyTo<typeof app.getHolidays> => holidays,
      'GET /zund/api/calendar/units': (): ReplyTo<typeof app.getUnits> & ReplyTo<typeof getDS_ChiNhanh> => ({
        // The app recognizes branches by this prefix.
        lst_donvi: units.map(({ donViID, maDonVi, tenDonVi }) => ({
          donViID,
          maDonVi,
          tenDonVi: `Chi nhánh ${tenDonVi}`,
        })),
        lst_phongban: [],
      }),

      'GET /zund/api/calendar/list': ({ query }, user): ReplyTo<typeof app.getList> =>
        page(
          listed(query, user)
            .map((person, index) => rowsOf(person, query, index === 0))
            .filter(({ length }) => length > 0),
          query,
          PEOPLE,
        ).flat(),
      'GET /zund/api/calendar/personal': ({ query }): ReplyTo<typeof app.getPersonal> => {
        // Start of a month at UTC+7 in epoch milliseconds: '3' and '2025' give 1 March 2025, 00:00
        // there, which is 17:00 UTC on 28 February. Months over 12 roll into the next year.
        const month = (number: string, of: string, more = 0) =>
          Date.UTC(Number(of), Number(number) - 1 + more) - 7 * 3_600_000;
        // The last month is meant to be included, so the range ends where the month after it
        // starts.
        const [from, to] = [month(query.tuThang, query.tuNam), month(query.denThang, query.denNam, 1)];
        return entriesIn(byId(Number(query.userID)), from, to);
      },

      'GET /zund/api/calendar/positions': (_call, user): ReplyTo<typeof app.getPositions> => {
        // People with the same position collapse into one entry, which shows the details of the
        // last of them. The IDs given out below are only places in this list.
        const positions = new Map(planners().map(person => [keyOf(person), person]));
        return [...positions.values()].map((person, index) => ({
          id: index + 1,
          chucVuID: person.chucVuID,
          donViID_Cha: person.donViID_Cha,
          tenChucVu: person.tenChucVu,
          laLanhDao: person.laLanhDao,
          isTheoDoi: isFollowed(user, person),
        }));
      },
      'POST /zund/api/calendar/positions': ({ body }, { userID }) => {
        // An empty choice removes the record, which means following everybody again, not nobody.
        if (body.length) follows.set(userID, body.map(keyOf));
        else follows.delete(userID);
      },

      'GET /zund/api/calendar/booking/units': (): ReplyTo<typeof app.getBookingUnits> =>
        [headOffice, ...units].map(unitChoice),
      'GET /zund/api/calendar/booking/rooms': ({ query }): ReplyTo<typeof app.getRooms> => {
        const [from, to] = [query.thoiGianBatDau, query.thoiGianKetThuc].map(moment);
        return rooms.all
          .filter(({ donViID }) => String(donViID) === query.donViID)
          .map(room => {
            // `Number(undefined)` would be NaN, so a missing `idLich` is passed on as undefined.
            const booking = taking(room.id, from, to, query.idLich ? Number(query.idLich) : undefined);
            return {
              ...part(room, 'id', 'tenPhongHop', 'soGhe_ToiDa'),
              isTrong: !booking,
              thoiGian_BatDau: booking?.batDau,
              thoiGian_KetThuc: booking?.ketThuc,
            };
          });
      },

      /** Lists people who haven't entered anything on any workday of the last two weeks. */
      'GET /zund/api/calendar/report-2-weeks': ({ query }): ReplyTo<typeof app.loadReportChuaNhap2Tuan> => {
        // 4 January always lies in ISO week 1, so the weeks are counted from its Monday.
        const fourth = Date.UTC(Number(query.nam), 0, 4);
        // `(getUTCDay() + 6) % 7` is the number of days since Monday. 4 January 2025 was a
        // Saturday: (6 + 6) % 7 = 5 days back gives 30 December 2024. Taking off 7 hours moves
        // this to midnight at UTC+7.
        const monday = fourth - ((new Date(fourth).getUTCDay() + 6) % 7) * DAY - 7 * 3_600_000;
        // Midnight after the last day of the week asked for: week 2 of 2025 ends as 13 January
        // begins.
        const end = monday + Number(query.tuan) * 7 * DAY;
        // These times are midnight at UTC+7, still the previous day in UTC, so the 7 hours are
        // added back before the weekday is read. Sundays are dropped.
        const workdays = times(14, day => end - day * DAY).filter(
          day => new Date(day + 7 * 3_600_000).getUTCDay() !== 0,
        );
        // Only entries that the person created count. Invitations from others don't, nor do days
        // of leave, which carry no `nguoiTao_ID`.
        return planners()
          .map(person => ({
            ...part(person, 'hoTen', 'tenChucVu', 'tenPhongBan'),
            soNgay: workdays.filter(
              day => !entriesIn(person, day, day + DAY).some(entry => entry.nguoiTao_ID === person.userID),
            ).length,
          }))
          .filter(({ soNgay }) => soNgay === workdays.length);
      },

      'POST /zund/api/calendar': ({ body }, user): ReplyTo<typeof app.create> => {
        if (Number(body.loai) === 1) {
          // The reply alone doesn't name the people to notify, so the new row is looked up again.
          const made = createTodo(rows, body, user);
          const row = rows.find(made.id);
          assign(row, row.nguoiThucHien.map(byId), user);
          return made;
        }
        // The blank values are overwritten by `fill`. The creator has to be in `nguoiThucHien`
        // beforehand, because `fill` compares the invited people with that list to find the new
        // ones.
        const row: CalendarRow = {
          id: rows.newId(),
          parent: 0,
          loai: 0,
          tieuDe: '',
          thoiGianBatDau: 0,
          thoiGianKetThuc: 0,
          nguoiTao: user.userID,
          nguoiThucHien: [user.userID],
          xacNhan: {},
          images: [],
        };
        const invited = fill(row, body);
        addImages(row, body.images);
        // Added only after `fill` has accepted the form, so a refused form leaves no blank row
        // behind.
        rows.all.push(row);
        invite(row, invited, user);
        return { id: row.id };
      },
      'GET /zund/api/calendar/:id': (
        { params },
        user,
      ): ReplyTo<typeof app.getCalendarDetail> | ReplyTo<typeof todos.askTodo> => {
        const row = rows.find(params.id);
        if (row.loai === 1) return todoOf(rows, row, byId);
        return entryOf(row, user);
      },
      'PUT /zund/api/calendar/:id': ({ params, body }, user) => {
        const row = rows.find(params.id);
        if (row.loai === 1) Object.assign(mayChange(row, user), todoFields(body));
        else invite(row, fill(own(row.id, user), body), user);
      },
      'DELETE /zund/api/calendar/:id': ({ params }, user) => {
        // Ownership is checked before anything is given up. The booking is released separately, as
        // `removeRow` only deals with the row and its subtasks.
        const { id } = own(params.id, user);
        release(id);
        removeRow(rows, id);
      },

      'GET /zund/api/calendar/:id/invites': ({ params }): ReplyTo<typeof app.askInvites> => {
        const { nguoiTao, nguoiThucHien, xacNhan } = rows.find(params.id);
        // The creator is in the list too but was never invited. For somebody who hasn't replied,
        // `xacNhan[userID]` is undefined and the spread adds no fields.
        return nguoiThucHien
          .filter(userID => userID !== nguoiTao)
          .map(userID => ({ ...inviteeOf(byId(userID)), ...xacNhan[userID] }));
      },
      'GET /zund/api/calendar/:id/room': ({ params }): ReplyTo<typeof app.askRoom> =>
        roomOf(Number(params.id)),
      'GET /zund/api/calendar/:id/images': ({ params }): ReplyTo<typeof app.getCalendarImages> =>
        rows.find(params.id).images,
      'PUT /zund/api/calendar/:id/images': ({ params, body }, user) => ({
        images: addImages(own(params.id, user), body.images),
      }),
      'DELETE /zund/api/calendar/:id/images/:imageID': ({ params }, user) => {
        const row = own(params.id, user);
        // The ID in the path is text, so both sides are compared as text. An unknown image ID
        // changes nothing and isn't refused.
        row.images = row.images.filter(({ id }) => String(id) !== params.imageID);
      },
    },
  };
};
