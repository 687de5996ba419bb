/*
 * Serves the digital office: sign-in, document search, details, files and approval. A sign-in
 * stores a token, and caller turns the Authorization header of later requests back into a person.
 * What that person may decide depends on the open steps of each document: waiting finds such a
 * step, the lists, counts and buttons are based on it, and act closes it. Documents and tokens
 * live in memory, created once per call of digitalOffice, so a decision shows up in the next list.
 */
import type * as app from '@/features/office/digitalOffice/requests';

import settings from '../../../settings/demo.json';
import { secret } from '../../accounts';
import type { Area, ReplyTo } from '../../area';
import { people, type Person } from '../../company';
import { answered, type Call, Refusal, sendFile } from '../../http';
import { makePdf } from '../../pdf';
import { matchesSearch, part, passes, records } from '../../records';
import { type Document, makeDocuments, offices, sources, type Step, types } from './documents';

/**
 * Path segments in the order of the source IDs: ID_Nguon 2 is found at index 1, 'vanbandi'.
 */
const kinds = ['vanbanden', 'vanbandi', 'vanbannoibo', 'vanbanmau'];
/**
 * This file is listed for some documents, but its download is refused with 404.
 */
const LOST = 'phu-luc-cu.pdf';

const approver = ({ person, ThoiGianDuyet, isDuyet }: Step) => ({
  NhanVienDuyet: person.hoTen,
  ChucVuDuyet: person.tenChucVu,
  ThoiGianDuyet,
  isDuyet,
});

const headOf = (document: Document) =>
  part(document, 'TenNguon', 'TenVanBan', 'LoaiVanBan', 'BoPhanGui', 'NhanVienGui', 'ThoiGianGui');

/**
 * One open step is enough for 'Chờ xử lý', whoever it belongs to. The per-user view comes from
 * waiting instead.
 */
const rowOf = (document: Document) => ({
  ...headOf(document),
  ...part(document, 'ID', 'ID_Nguon'),
  TacVu: document.steps.some(({ ThoiGianDuyet }) => !ThoiGianDuyet) ? 'Chờ xử lý' : 'Đã xử lý',
});

const detailOf = (document: Document) => ({
  ...headOf(document),
  ...part(document, 'GhiChu', 'HanXuLy'),
  DuongDan: `noidung/${document.ID}`,
  DanhSachDuyet: document.steps.map(approver),
});

/** The digital office, which is a separate server with its own sign-in. */
export const digitalOffice: Area = (accounts, outside) => {
  const documents = records(makeDocuments(), 'ID', 'VB_404', 'Không tìm thấy văn bản');
  // Keyed by the complete Authorization value, including 'Bearer ', so caller needs no parsing.
  // Expiry is in epoch milliseconds.
  const tokens = new Map<string, { maNS: string; expires: number }>();

  // An unknown token and an expired one get the same 401. The expiry is fixed at sign-in and isn't
  // extended by use.
  const caller = ({ headers }: Call): Person => {
    const held = tokens.get(headers.authorization ?? '');
    if (!held || held.expires < Date.now()) throw new Refusal(401, 401, 'Phiên làm việc đã hết hạn');
    return accounts.of(held.maNS)!.person;
  };

  // Returns the step itself: act modifies it, while the lists, counts and buttons only test
  // whether there is one.
  const waiting = ({ steps }: Document, { maNS }: Person) =>
    steps.find(({ person, ThoiGianDuyet }) => person.maNS === maNS && !ThoiGianDuyet);
  // The first step is the sender's own and is created as approved. Without the slice, senders
  // would find their own documents among those they have decided on.
  const decided = ({ steps }: Document, { maNS }: Person) =>
    steps.slice(1).some(({ person, ThoiGianDuyet }) => person.maNS === maNS && ThoiGianDuyet);

  // Gives one result for each search criterion. An office matches a document of its own or of a
  // department directly below it, so asking for a branch finds its departments' documents, while
  // asking for the head office doesn't reach those of the branches.
  const asked = (query: Call['query']) => (document: Document) => [
    passes(query.idNguon, document.ID_Nguon, '0'),
    passes(query.idLoaiVanBan, document.idLoaiVanBan, '0'),
    passes(query.idBoPhan, document.idBoPhan, '0') ||
      offices.some(({ ID, idCapCha }) => ID === document.idBoPhan && String(idCapCha) === query.idBoPhan),
    matchesSearch(query.noiDung, document.TenVanBan, document.TrichYeu),
  ];
  // Shared by the three searches; belongs adds a condition of the route and may return a step
  // instead of a boolean. A missing, zero or non-numeric size becomes 20.
  const list = (query: Call['query'], belongs: (document: Document) => unknown = () => true) =>
    documents
      .page(query, Number(query.size) || 20, document => [belongs(document), ...asked(query)(document)])
      .map(rowOf);

  // Accepts the ID under either spelling of the parameter.
  const findIn = ({ params, query }: Call) => {
    const document = documents.find(query.id ?? query.ID);
    // Routes without :kind skip this check. Elsewhere a document under the wrong kind is treated
    // as not found: one with ID_Nguon 1 belongs to 'vanbanden', so asking for it under 'vanbandi'
    // gives 404.
    if (params.kind && kinds[document.ID_Nguon - 1] !== params.kind)
      throw new Refusal(404, 'VB_404', 'Không tìm thấy văn bản');
    return document;
  };

  // The keys are the action names that act compares with query.action, so rename them in both
  // places.
  const buttons = ({ headers }: Call, document: Document, user: Person) => {
    // The three decision buttons are active only while this user has an open step; NutThuHoi stays
    // inactive.
    const Active = waiting(document, user) ? 1 : 0;
    // Built from the Host header, so the link leads back to the address that the client used. It
    // matches the route handled by act.
    const Url = `http://${headers.host}/vps/api/xuly/${document.ID}`;
    return {
      NutDuyet: { Active, Lable: 'Duyệt', Color: '#00AC7B', Url },
      NutChuyenTiep: { Active, Lable: 'Chuyển tiếp', Color: '#2085EF', Url },
      NutKhongDuyet: { Active, Lable: 'Không duyệt', Color: '#E50000', Url },
      NutThuHoi: { Active: 0, Lable: 'Thu hồi', Color: '#999999', Url },
    };
  };

  // Carries out a button's action on the user's open step. Failures here are reported as result 0
  // with a status text instead of a Refusal.
  const act = ({ params, query }: Call, user: Person): ReplyTo<typeof app.sendAction> => {
    const document = documents.find(params.id);
    // Found before a forwarding adds another step, so it is the user's present turn that gets
    // closed below.
    const step = waiting(document, user);
    // A repeated request ends here, because the first one has already set the step's time.
    if (!step) return { error: '', result: 0, status: 'Văn bản đã được xử lý' };
    const receiver = people.find(({ tenDangNhap }) => tenDangNhap === query.nhanVienXuLy);
    // Forwarding adds an open step for the receiver and then closes the user's own, so the
    // document remains 'Chờ xử lý'. The check for a receiver comes before any change, so a refused
    // forwarding leaves the document as it was.
    if (query.action === 'NutChuyenTiep') {
      if (!receiver) return { error: '', result: 0, status: 'Chưa chọn nhân viên xử lý' };
      document.steps.push({ person: receiver, ThoiGianDuyet: null, isDuyet: false });
      outside.push(receiver.maNS, 'Văn phòng số', `${user.hoTen} chuyển tiếp: ${document.TenVanBan}`, {
        type: 'VAN_PHONG_SO',
        id: document.ID,
        loaiVanBan: document.ID_Nguon,
      });
    }
    // The defaults apply only to parameters that are missing, so a decision without a deadline or
    // note keeps the stored ones.
    const { hanXuLy: HanXuLy = document.HanXuLy, ghiChu: GhiChu = document.GhiChu } = query;
    Object.assign(document, { HanXuLy, GhiChu });
    // Forwarding is recorded as approval too, since only 'NutKhongDuyet' sets isDuyet to false.
    Object.assign(step, {
      ThoiGianDuyet: new Date().toISOString(),
      isDuyet: query.action !== 'NutKhongDuyet',
    });
    return { error: '', result: 1, status: receiver ? 'Đã chuyển tiếp văn bản' : 'Đã xử lý văn bản' };
  };

  return {
    holders: { QEL000432: ['documentView'] },
    caller,
    open: {
      'POST /vps/token': ({ body }): ReplyTo<typeof app.logIn> => {
        const account = accounts.of(String(body?.Username));
        // An unknown name, another grant type and a wrong password all give the same answer.
        if (!account || body.grant_type !== 'password' || body.Password !== settings.VPS_GRANT_PASSWORD)
          throw new Refusal(400, 'invalid_grant', 'Tên đăng nhập hoặc mật khẩu không đúng');
        const access_token = secret();
        // Converts seconds to milliseconds, as caller compares the result with Date.now().
        const expires = Date.now() + accounts.tokenSeconds * 1000;
        tokens.set(`Bearer ${access_token}`, { maNS: account.person.maNS, expires });
        return { access_token };
      },
      'GET /vps/noidung/:id': ({ params, response }) => {
        const { TenVanBan, TrichYeu, SoVanBan, BoPhanGui } = documents.find(params.id);
        response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
        response.end(
          `<!doctype html><meta charset="utf-8"><h2>${TenVanBan}</h2><p>Số ${SoVanBan}</p><p>${TrichYeu}</p><p>${BoPhanGui}</p>`,
        );
        // The page has been written to the response by now, so there is no data to return.
        return answered;
      },
      'GET /vps/files/:id/:name': async ({ params, headers, response }) => {
        const { TenVanBan, TrichYeu, SoVanBan } = documents.find(params.id);
        if (params.name === LOST) throw new Refusal(404, 'FILE_404', 'Tệp không còn trên máy chủ');
        const content = await makePdf([[TenVanBan, `Số ${SoVanBan}`, TrichYeu]]);
        return sendFile(response, headers, 'application/pdf', content);
      },
    },
    routes: {
      'GET /vps/api/filter/DanhMucBoPhan': (): ReplyTo<typeof app.getDepartments> => offices,
      'GET /vps/api/filter/danhmuc': ({ query }): ReplyTo<typeof app.getCatalog> =>
        query.maDanhMuc === 'NguonVanBan' ? sources : types,
      'GET /vps/api/filter/SoLuongVanBanChoDuyet': (_call, user): ReplyTo<typeof app.getWaitingCounts> => {
        // Counts the documents of one kind that wait for this user, not all those that are
        // undecided.
        const count = (kind: number) =>
          documents.all.filter(document => document.ID_Nguon === kind && waiting(document, user)).length;
        return {
          VanBanDen: count(1),
          VanBanDi: count(2),
          VanBanNoiBo: count(3),
          VanBanMau: count(4),
        };
      },
      'GET /vps/api/tracuu': ({ query }): ReplyTo<typeof app.search> => list(query),
      'GET /vps/api/tracuu/choduyet': ({ query }, user): ReplyTo<typeof app.searchPending> =>
        list(query, document =>
          query.choDuyet === 'true' ? waiting(document, user) : decided(document, user),
        ),
      'GET /vps/api/tracuu/vanbanmau': ({ query }) => list(query, ({ ID_Nguon }) => ID_Nguon === 4),
      'GET /vps/api/nhanvien': ({ query }): ReplyTo<typeof app.getStaff> =>
        people
          .filter(({ phongBanID, donviID }) =>
            [1000 + phongBanID, donviID].map(String).includes(query.idBoPhan),
          )
          .map(({ maNS_ID, hoTen, tenDangNhap, tenChucVu, laLanhDao }) => ({
            ID: maNS_ID,
            TenHienThi: hoTen,
            TenDangNhap: tenDangNhap,
            ChucVu: tenChucVu,
            ThuTu: laLanhDao ? 10 : 1,
          })),
      'GET /vps/api/vanbanden/tiepnhan': call => detailOf(findIn(call)),
      'GET /vps/api/vanbandi/chuyentiep': call => detailOf(findIn(call)),
      'GET /vps/api/:kind/thamdinh': call => detailOf(findIn(call)),
      'GET /vps/api/:kind/detail': call => detailOf(findIn(call)),
      'GET /vps/api/:kind/files': call => {
        const { ID } = findIn(call);
        // The remainder is the number of files: ID 6 has none, 7 has the signed document, and 8
        // also has the lost one.
        const names = ['van-ban-da-ky.pdf', LOST].slice(0, ID % 3);
        return names.map(name => ({ DuongDan: `http://${call.headers.host}/vps/files/${ID}/${name}` }));
      },
      'GET /vps/api/:kind/buttons': (call, user): ReplyTo<typeof app.getButtons> =>
        buttons(call, findIn(call), user),
      'POST /vps/api/xuly/:id': act,
    },
  };
};
