/*
 * Serves a small in-memory list of users that can be read, added to, changed and removed under
 * /sample/infor. Every route goes through the same wrapper, so the check on the request's headers
 * runs before a handler touches the list.
 */
import type { Area } from '../../area';
import { type Handler, Refusal } from '../../http';
import { records } from '../../records';

interface SampleUser {
  id: string;
  name: string;
  age: number;
  address: string;
}

/** Mock of the sample user service, which doesn't belong to the company. */
export const sampleUsers: Area = () => {
  const list: SampleUser[] = [
    { id: '1', name: 'Nguyễn An', age: 28, address: 'Bình Minh' },
    { id: '2', name: 'Trần Bảo', age: 35, address: 'Sông Hậu' },
    { id: '3', name: 'Lê Chi', age: 41, address: 'Đồng Xanh' },
  ];
  const users = records(list, 'id', 404, 'Không tìm thấy người dùng');

  const foreign =
    (handler: Handler): Handler =>
    call => {
      // The refusal comes before the handler, so a call that carries an access token changes
      // nothing.
      if (call.headers.authorization) throw new Refusal(400, 'TOKEN_SENT', 'Mã truy cập đã lọt ra ngoài');
      return handler(call);
    };

  return {
    open: {
      'GET /sample/infor': foreign(() => users.all),
      'POST /sample/infor': foreign(({ body: { name, age, address } }) => {
        // The new number becomes a text because the listed ids are texts, such as '3'.
        const user = { id: String(users.newId()), name, age, address };
        users.all.push(user);
        return user;
      }),
      'PUT /sample/infor/:id': foreign(({ params, body: { name, age, address } }) =>
        Object.assign(users.find(params.id), { name, age, address }),
      ),
      'DELETE /sample/infor/:id': foreign(({ params }) => users.remove(params.id)),
    },
  };
};
