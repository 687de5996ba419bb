/*
 * Serves a small list of users from memory and refuses calls that carry an Authorization header,
 * so an access token sent here by mistake shows up as an error. `foreign` wraps the handlers with
 * that check, and `change` adds the lookup by id that updating and deleting share.
 */
import type { Part } from './company';
import { type Handler, Refusal } from './http';

interface SampleUser {
  id: string;
  name: string;
  age: number;
  address: string;
}

/** The sample user service, which isn't the company's own. */
export function sampleUsers(): Part {
  let users: SampleUser[] = [
    { id: '1', name: 'Nguyễn An', age: 28, address: 'Bình Minh' },
    { id: '2', name: 'Trần Bảo', age: 35, address: 'Sông Hậu' },
    { id: '3', name: 'Lê Chi', age: 41, address: 'Đồng Xanh' },
  ];
  // Only counts up, so the id of a deleted user isn't given out again.
  let lastId = users.length;

  // Replies with the user found before the update: PUT changes that object in place, so its new
  // values are returned, while DELETE returns the removed user.
  const change =
    (update: (user: SampleUser, body: Partial<SampleUser>) => SampleUser[]): Handler =>
    ({ params, body }) => {
      const user = users.find(({ id }) => id === params.id);
      if (!user) throw new Refusal(404, 404, 'Không tìm thấy người dùng');
      users = update(user, body);
      return user;
    };
  const foreign =
    (handler: Handler): Handler =>
    call => {
      if (call.headers.authorization) throw new Refusal(400, 'TOKEN_SENT', 'Mã truy cập đã lọt ra ngoài');
      return handler(call);
    };

  return {
    open: {
      'GET /sample/infor': foreign(() => users),
      'POST /sample/infor': foreign(({ body: { name, age, address } }) => {
        const user = { id: String(++lastId), name, age, address };
        users = [...users, user];
        return user;
      }),
      'PUT /sample/infor/:id': foreign(
        change((user, { name, age, address }) => {
          // Overwrites all three fields, so one that the body lacks becomes undefined.
          Object.assign(user, { name, age, address });
          return users;
        }),
      ),
      'DELETE /sample/infor/:id': foreign(change(user => users.filter(other => other !== user))),
    },
  };
}
