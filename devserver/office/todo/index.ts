/*
 * Serves to-dos with their subtasks, comments and files. To-dos are rows of the calendar's own
 * store, marked by `loai` 1, and a subtask is such a row with the id of its to-do in `parent`.
 * Comments have a separate store and point to their row by `id_lich`, while files hang on the row
 * itself. The area first adds sample to-dos between two people; after that the routes find a row,
 * let `mayChange` check the user, and edit the row in place.
 */
import type * as app from '@/features/office/todo/requests';

import type { Area, ReplyTo } from '../../area';
import type { Person } from '../../company';
import { day, moment, pick, times } from '../../demo';
import { page, part, records } from '../../records';
import { keep } from '../../uploads';
import { entriesOf, listOf } from '../calendar/entries';
import type { CalendarRow } from '../calendar/rows';
import { addTodo, assigneeOf, mayChange, todoFields } from './todos';

const PAGE = 20;
const DAY = 24 * 3_600_000;
const titles = [
  'Lập kế hoạch vật tư tháng tới',
  'Kiểm tra áo mẫu trước khi may đại trà',
  'Rà soát lỗi đường may chuyền 2',
  'Chuẩn bị hồ sơ đánh giá nhà máy',
];

/**
 * Both types are taken from the app's own request functions, so a change to what the app expects
 * shows up here as a type error.
 */
type Comment = ReplyTo<typeof app.getComments>['results'][number];
type Listed = ReplyTo<typeof app.getAssigned>['results'][number];

export const todo: Area = (accounts, outside) => {
  // The calendar's rows are in here too, which is why `list` has to filter by `loai`.
  const { rows, byId } = entriesOf(accounts);
  const [manager, inspector] = ['QEL000001', 'QEL000102'].map(maNS => accounts.of(maNS)!.person);
  const comments = records<Comment>([], 'id', 'TODO_404', 'Không tìm thấy tin nhắn');
  // Adds one sample to-do, or a subtask if `parent` is given. Odd numbers go from manager to
  // inspector, even ones the other way, so both people have assigned and delivered work.
  const add = (number: number, tieuDe: string, parent = 0) => {
    const [giver, performer] = number % 2 ? [manager, inspector] : [inspector, manager];
    // Number 1 starts two days ago, number 3 today and number 8 in five days, which puts samples
    // on both sides of today.
    const thoiGianBatDau = Date.parse(day(number - 3));
    const hoanThanh = number === 4;
    // Number 4 is done, with `tinhTrang` 3 and a finish six hours after its start. Number 5 gets
    // `tinhTrang` 2, and the others get 1.
    const row: CalendarRow = {
      id: rows.newId(),
      parent,
      loai: 1,
      xacNhan: {},
      images: [],
      thoiGianLam1Ngay: 60,
      tieuDe,
      thoiGianBatDau,
      thoiGianKetThuc: thoiGianBatDau + DAY,
      hoanThanh,
      tinhTrang: hoanThanh ? 3 : 1 + Number(number === 5),
      nguoiTao: giver.userID,
      thoiGianHoanThanh: hoanThanh ? thoiGianBatDau + DAY / 4 : null,
      nguoiThucHien: [performer.userID],
    };
    rows.all.push(row);
    // The performer comes first because the sample comments below are matched to people by index:
    // the performer promises to do the work, the giver asks for photos.
    return { row, people: [performer, giver] };
  };
  for (const number of times(8, n => n)) {
    const { row, people } = add(number, pick(titles, number));
    // The second comment is dated an hour before the first, so each to-do has its newest comment
    // in front, as with comments added later.
    ['Chiều nay tôi làm nhé', 'Nhớ chụp ảnh giúp tôi'].forEach((noiDung, index) =>
      comments.all.push({
        id: comments.newId(),
        id_lich: row.id,
        noiDung,
        user: part(people[index], 'userID', 'hoTen'),
        thoiGian: row.thoiGianBatDau - index * 3_600_000,
        fileName: null,
        fileUrl: null,
        fileType: null,
      }),
    );
    // Has the same people and dates as its to-do. It isn't listed by itself, since `list` leaves
    // out rows with a parent.
    if (number === 2) add(number, 'Ghi lại lỗi từng công đoạn', row.id);
  }

  // The list has room for one performer, so the first stands for all; a to-do assigned to nobody
  // gets null.
  const shown = (row: CalendarRow): Listed => ({
    id: row.id,
    tenCongViec: row.tieuDe,
    hoanThanh: Boolean(row.hoanThanh),
    thoiGianBatDau: row.thoiGianBatDau,
    thoiGianKetThuc: row.thoiGianKetThuc,
    tinhTrang: row.tinhTrang ?? 1,
    thoiGianHoanThanh: row.thoiGianHoanThanh,
    userCreate: part(byId(row.nguoiTao), 'hoTen'),
    user: row.nguoiThucHien.length ? part(byId(row.nguoiThucHien[0]), 'hoTen', 'tenChucVu') : null,
  });
  // Keeps to-dos that overlap the period, not just those that start in it. `to` counts as a whole
  // day: if it is midnight on the 10th, a to-do starting at 23:00 that day is included and one
  // starting at midnight on the 11th isn't. Finished ones need `includeDone` to be exactly 'true'.
  // `isOf` separates the two lists; what people assign to themselves counts as assigned, not
  // delivered.
  const list = (query: Record<string, string>, isOf: (row: CalendarRow) => boolean) => ({
    results: page(
      rows.all.filter(
        row =>
          row.loai === 1 &&
          !row.parent &&
          isOf(row) &&
          row.thoiGianBatDau < moment(query.to) + DAY &&
          row.thoiGianKetThuc >= moment(query.from) &&
          (query.includeDone === 'true' || !row.hoanThanh),
      ),
      query,
      PAGE,
    ).map(shown),
  });
  // Skips the sender, so nobody is notified of their own message.
  const tell = (people: number[], from: Person, message: string, row: CalendarRow) => {
    for (const userID of people)
      if (userID !== from.userID)
        outside.push(byId(userID).maNS, 'Giao việc', message, {
          type: 'todo',
          id: row.id,
          tenCongViec: row.tieuDe,
        });
  };

  return {
    routes: {
      'GET /zund/api/todo/assigned': ({ query }, { userID }): ReplyTo<typeof app.getAssigned> =>
        list(query, row => row.nguoiThucHien.includes(userID)),
      'GET /zund/api/todo/delivered': ({ query }, { userID }): ReplyTo<typeof app.getDelivered> =>
        list(query, row => row.nguoiTao === userID && !row.nguoiThucHien.includes(userID)),
      'GET /zund/api/todo/users': (): ReplyTo<typeof app.getUsers> =>
        accounts.people.map(person => ({ ...assigneeOf(person), tenChiNhanh: person.tenChiNhanh })),

      'PUT /zund/api/todo/:id/accept-done': ({ params, body }, user) => {
        // The explicit list replaces the default of `mayChange`: only the creator may accept the
        // work, not the people who did it.
        const row = mayChange(rows.find(params.id), user, [rows.find(params.id).nguoiTao]);
        const time = moment(body.thoiGianXacNhan);
        // A finish time that is already known stays, so the acceptance doesn't overwrite when the
        // work was done. Otherwise both times are the same.
        Object.assign(row, {
          hoanThanh: true,
          tinhTrang: 3,
          thoiGianXacNhan: time,
          thoiGianHoanThanh: row.thoiGianHoanThanh ?? time,
        });
      },
      'POST /zund/api/todo/:id/checklist': (
        { params, body },
        user,
      ): ReplyTo<typeof app.submitCreateChildTodo> => ({
        id: addTodo(rows, body, user, mayChange(rows.find(params.id), user).id),
      }),
      'PUT /zund/api/todo/checklist/:id': ({ params, body }, user) => {
        const job = rows.find(params.id);
        // Rights come from the to-do above, so its creator and performers may edit a subtask
        // whoever added it.
        const { nguoiTao, nguoiThucHien } = rows.find(job.parent);
        Object.assign(mayChange(job, user, [nguoiTao, ...nguoiThucHien]), todoFields(body));
      },

      'GET /zund/api/todo/:id/comments': ({ params, query }): ReplyTo<typeof app.getComments> => ({
        results: comments.page(query, PAGE, ({ id_lich }) => [String(id_lich) === params.id]),
      }),
      'POST /zund/api/todo/:id/comments': ({ params, body }, user): ReplyTo<typeof app.addComment> => {
        // Looked up first, so that a comment on an unknown to-do fails before its file is kept.
        const row = rows.find(params.id);
        const fileUrl = body.file ? keep(body.file) : null;
        const id = comments.newId();
        comments.all.unshift({
          id,
          id_lich: row.id,
          noiDung: String(body.message),
          thoiGian: Date.now(),
          fileUrl,
          user: part(user, 'userID', 'hoTen'),
          fileName: body.file?.name,
          fileType: body.mimeType,
        });
        tell([row.nguoiTao, ...row.nguoiThucHien], user, `${user.hoTen}: ${body.message}`, row);
        return { id, fileUrl };
      },
      'DELETE /zund/api/todo/comments/:id': ({ params }, user) => {
        // Only the comment's writer passes; the creator of the to-do has no special right here.
        mayChange(rows.find(comments.find(params.id).id_lich), user, [comments.find(params.id).user.userID!]);
        comments.remove(params.id);
      },

      'POST /zund/api/todo/:id/files': ({ params, body }, user): ReplyTo<typeof app.uploadFiles> => {
        const row = rows.find(params.id);
        // Creates the list on the row at the first upload, so the `push` below changes the row
        // itself.
        const files = (row.files ??= []);
        // The factor 10 leaves a digit for the index, which keeps up to ten files of one upload
        // apart within the same millisecond.
        const added = listOf<File>(body.files).map((file, index) => ({
          id: Date.now() * 10 + index,
          userID: user.userID,
          type: file.type,
          tenTaiLieu: file.name,
          urlTaiLieu: keep(file),
        }));
        files.push(...added);
        return added;
      },
      'DELETE /zund/api/todo/files/:id': ({ params }, user) => {
        // The request names the file but not its to-do, so all rows are searched. Only the
        // uploader may delete the file, and an id that matches nothing changes nothing.
        for (const row of rows.all) {
          const file = row.files?.find(({ id }) => String(id) === params.id);
          if (file) row.files = mayChange(row, user, [file.userID]).files!.filter(held => held !== file);
        }
      },
    },
  };
};
