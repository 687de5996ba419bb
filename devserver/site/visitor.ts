/*
 * Simulates visitor registration with three linked in-memory sets: client companies, invitations
 * to them, and visits made on an invitation. A visit moves from expected to inside to gone, and
 * the gate routes drive those steps. Names and appointment details are not copied into visits but
 * looked up through the invitation when a row is shown, so an invitation must exist as long as its
 * visits do. Routes that change data are wrapped in withRight.
 */
import type * as app from '@/features/site/visitor/requests';
import type { CustomerComeInRequest, InvitationToSend, VisitRecord } from '@/features/site/visitor/types';

import { type Area, type ReplyTo, withRight } from '../area';
import { branches, clerk, customers, people, type Person } from '../company';
import { day, pick, times, written } from '../demo';
import { Refusal } from '../http';
import { roomNames } from '../office/meetingRooms/rooms';
import { matchesSearch, part, passes, records } from '../records';

const LETS_IN = 'updateCustomerComeIn';
const INVITES = 'updateCustomerCategory';
const PAGE = 30;
/**
 * The numbers of the three states matter: visit() takes the remainder of a division by 3 directly
 * as the state of today's visits.
 */
const EXPECTED = 0;
const INSIDE = 1;
const GONE = 2;

const areas = ['Khu văn phòng', 'Khu sản xuất', 'Khu kho'].map((ten_KhuVuc, index) => ({
  id_KhuVuc: index + 1,
  ten_KhuVuc,
}));

/**
 * The first word of the name serves as abbreviation, so "Abc Xyz" gives "ABC". The index starts at
 * 0, the ID at 1.
 */
const party = (tenDonVi: string, index: number) => {
  const [short] = tenDonVi.toLowerCase().split(' ');
  return {
    id_Khach: index + 1,
    tenDonVi,
    tenVietTat: short.toUpperCase(),
    soDienThoai: `028123400${index + 1}`,
    email: `lienhe@${short}.example`,
  };
};

const guests = [
  ['Anna Lindqvist', 'Trưởng phòng mua hàng'],
  ['Sato Kenji', 'Chuyên viên chất lượng'],
  ['Oliver Grant', 'Giám đốc khu vực'],
  ['Trần Mỹ Duyên', 'Đại diện tại Việt Nam'],
];
const purposes = ['Duyệt mẫu trước sản xuất', 'Kiểm hàng cuối', 'Đánh giá nhà máy', 'Họp kế hoạch mùa tới'];

/** Six invitations a day, from tomorrow back into the past. */
const invitation = (number: number) => {
  // Numbers 1 to 6 give 1 (tomorrow), 7 to 12 give 0 (today), and 42 gives -5. The hour below runs
  // from 8 to 13, and every third invitation expires two days after its appointment day instead of
  // on it.
  const offset = 1 - Math.floor((number - 1) / 6);
  const [nguoiDaiDien, chucVu] = pick(guests, number - 1);
  return {
    id_GiayMoi: number,
    id_Khach: 1 + ((number - 1) % customers.length),
    nguoiDaiDien,
    chucVu,
    thoiGian: day(offset, 8 + (number % 6)),
    diaDiem: `${pick(roomNames, number)}, ${branches[0].tenCN}`,
    noiDung: pick(purposes, Math.floor(number / 2)),
    ngayHetHan: day(offset + (number % 3 ? 0 : 2), 0),
    nguoiLap: clerk(number).maNS,
    areas: [pick(areas, number)],
    hosts: [clerk(number).maNS, clerk(number + 1).maNS],
  };
};
type Invitation = ReturnType<typeof invitation>;

/**
 * Visit for an invitation. Tomorrow's guests are expected, today's are expected, inside or gone, and earlier
 * ones are gone.
 */
const visit = ({ id_GiayMoi, thoiGian, areas: [{ ten_KhuVuc }] }: Invitation) => {
  // Of today's six, 7 and 10 are inside, 8 and 11 are gone, and 9 and 12 are still expected.
  const came = id_GiayMoi <= 6 ? EXPECTED : id_GiayMoi <= 12 ? id_GiayMoi % 3 : GONE;
  /** Time some hours after the appointment, but never in the future. */
  const after = (hours: number) =>
    new Date(Math.min(Date.parse(thoiGian) + hours * 3_600_000, Date.now())).toISOString();
  // Seeded visits share their number with the invitation, but later ones get their own, so the two
  // IDs are not interchangeable. Invitation 7 gives four guests with a number plate; 8 gives one
  // guest without a plate, being divisible by 4.
  return {
    id_TheoDoi: id_GiayMoi,
    id_GiayMoi,
    soLuongKhach: came === EXPECTED ? '' : String(1 + (id_GiayMoi % 4)),
    bienSoXe: came === EXPECTED || id_GiayMoi % 4 === 0 ? '' : `51K-${100 + id_GiayMoi}.27`,
    ten_KhuVuc: came === EXPECTED ? '' : ten_KhuVuc,
    thoiGianVao: came === EXPECTED ? null : after(0),
    thoiGianRa: came === GONE ? after(2) : null,
    trangThai: came,
  };
};
/**
 * expect() has to return this shape as well, so a field added to visit() must be added there too.
 */
type Visit = ReturnType<typeof visit>;

/**
 * The visit list compares this with a day/month/year text, so it depends on the order in which
 * written() puts the date.
 */
const dayOf = (moment: string) => written(moment).slice(0, 10);
const DAY = 86_400_000;

/** Visitors: their companies, invitations and visits. */
export const visitor: Area = (_accounts, outside) => {
  const parties = records(customers.map(party), 'id_Khach', 'KHACH_404', 'Không tìm thấy khách');
  const invitations = records(times(42, invitation), 'id_GiayMoi', 'THUMOI_404', 'Không tìm thấy thư mời');
  // Built from the invitations, so it has to come after them.
  const visits = records(invitations.all.map(visit), 'id_TheoDoi', 'KHACH_404', 'Không tìm thấy lượt khách');

  // There can be several, since letIn() opens another visit once the earlier guests have left.
  const visitsOf = (id_GiayMoi: number) => visits.all.filter(visit => visit.id_GiayMoi === id_GiayMoi);
  const personOf = (maNS: string) => people.find(person => person.maNS === maNS)!;

  // Leaves out areas and hosts, which the detail route sends as separate lists, and puts a name in
  // place of the writer's code. The day of expiry still counts in full: at 15:00 on that day, 9 of
  // 24 hours remain, which rounds down to 0; a day earlier gives 1 and a day later -1.
  const shownInvitation = ({ areas: _areas, hosts: _hosts, nguoiLap, ...held }: Invitation) => ({
    ...held,
    tenDonVi: parties.find(held.id_Khach).tenDonVi,
    hoTen_NguoiLap: personOf(nguoiLap).hoTen,
    thoiHan_ConLai: Math.floor((Date.parse(held.ngayHetHan) + DAY - Date.now()) / DAY),
  });
  const hostsOf = ({ id_GiayMoi, hosts }: Invitation) =>
    hosts.map(personOf).map(({ maNS, hoTen, tenChucVu }) => ({
      id_GiayMoi,
      maNS_TiepKhach: maNS,
      hoTen,
      tenChucVu,
    }));
  // Drops the invitation's ID from the row and adds the appointment details in its place.
  const shownVisit = ({ id_GiayMoi, ...visit }: Visit) => {
    const { nguoiDaiDien, chucVu, tenDonVi, thoiGian, diaDiem, noiDung } = shownInvitation(
      invitations.find(id_GiayMoi),
    );
    return { ...visit, nguoiDaiDien, chucVu, tenDonVi, thoiGian, diaDiem, noiDung };
  };

  // Returns the same object that it puts in the list, so letIn() can fill it in afterwards and the
  // change is kept.
  const expect = (id_GiayMoi: number): Visit => {
    const expected = {
      id_TheoDoi: visits.newId(),
      id_GiayMoi,
      soLuongKhach: '',
      bienSoXe: '',
      ten_KhuVuc: '',
      thoiGianVao: null,
      thoiGianRa: null,
      trangThai: EXPECTED,
    };
    visits.all.unshift(expected);
    return expected;
  };
  const letIn = ({ id_GiayMoi, ten_KhuVuc, bienSoXe, soLuongKhach }: CustomerComeInRequest) => {
    // Looking up the invitation first means that its own ID is used for the strict comparison in
    // visitsOf().
    const held = visitsOf(invitations.find(id_GiayMoi).id_GiayMoi);
    // At most one visit per invitation may be inside, which the QR lookup relies on when it takes
    // the first one found.
    if (held.some(({ trangThai }) => trangThai === INSIDE))
      throw new Refusal(409, 'KHACH_409', 'Khách đang trong công ty');
    // Uses the waiting visit if there is one. Otherwise the guests are coming back on the same
    // invitation and get a new visit.
    const visit = held.find(({ trangThai }) => trangThai === EXPECTED) ?? expect(id_GiayMoi);
    const thoiGianVao = new Date().toISOString();
    Object.assign(visit, { ten_KhuVuc, bienSoXe, soLuongKhach, thoiGianVao, trangThai: INSIDE });
    return visit;
  };
  /** Notifies the hosts that their guests are at the gate. */
  const tellHosts = ({ id_GiayMoi, id_TheoDoi }: Visit) => {
    const { hosts, nguoiDaiDien } = invitations.find(id_GiayMoi);
    for (const maNS of hosts)
      outside.push(maNS, 'Khách ra vào', `${nguoiDaiDien} đã đến cổng`, {
        type: 'CUSTOMER_FOLLOW',
        id_TheoDoi,
      });
  };

  // Used for both new and edited invitations. The result has no id_GiayMoi or nguoiLap, so an edit
  // keeps the number and the original writer.
  const readInvitation = (body: InvitationToSend) => {
    const { id_Khach, nguoiDaiDien, chucVu, thoiGian, diaDiem, noiDung, ngayHetHan } = body;
    if (!nguoiDaiDien) throw new Refusal(400, 'THUMOI_400', 'Thiếu người đại diện');
    // The expiry date is read as midnight in Vietnam, which is stored as 17:00 UTC of the day
    // before. Areas keep the order of the fixed list, and IDs that are not in it are dropped.
    return {
      id_Khach: parties.find(id_Khach).id_Khach,
      nguoiDaiDien,
      chucVu,
      thoiGian,
      diaDiem,
      noiDung,
      ngayHetHan: new Date(`${ngayHetHan}T00:00:00+07:00`).toISOString(),
      areas: areas.filter(({ id_KhuVuc }) => body.listKhuVuc.some(area => area.id_KhuVuc === id_KhuVuc)),
      hosts: body.listNguoiTiepKhach.map(({ maNS_TiepKhach }) => personOf(maNS_TiepKhach).maNS),
    };
  };
  // Picks four fields, so a submitted body cannot replace id_Khach. Only the full name is
  // required, and blanks alone do not count. An edit must send all four, because a field left out
  // overwrites the saved one with undefined.
  const readParty = ({ tenDonVi, tenVietTat, soDienThoai, email }: Record<string, string>) => {
    if (!tenDonVi?.trim()) throw new Refusal(400, 'KHACH_400', 'Thiếu tên đầy đủ của khách');
    return { tenDonVi, tenVietTat, soDienThoai, email };
  };
  const done = (message: string) => ({ code: 'THÀNH CÔNG', message });

  return {
    holders: { QEL000304: [LETS_IN], QEL000432: [INVITES] },
    routes: {
      'GET /zund/api/visitors/khach-ra-vao': ({ query }): ReplyTo<typeof app.getListCustomerInOut> => ({
        result: visits
          .page(query, PAGE, visit => {
            // The guest and company names are not on the visit itself, so the search needs the
            // shown form.
            const { thoiGian, nguoiDaiDien, tenDonVi, noiDung } = shownVisit(visit);
            // The query has the year first, while dayOf() has the day first. Visits that have
            // begun are listed under the day of arrival, the others under the day of the
            // appointment.
            const [year, month, date] = query.ngay.split('/');
            return [
              passes(query.trangThai, visit.trangThai),
              dayOf(visit.thoiGianVao ?? thoiGian) === `${date}/${month}/${year}`,
              matchesSearch(query.search, nguoiDaiDien, tenDonVi, noiDung, visit.bienSoXe),
            ];
          })
          .map(shownVisit),
      }),
      'GET /zund/api/visitors/khach-ra-vao/:id': ({ params }): ReplyTo<typeof app.getCustomerInOutDetail> => {
        const visit = visits.find(params.id);
        return {
          result: shownVisit(visit),
          listNguoiTiepKhach: hostsOf(invitations.find(visit.id_GiayMoi)),
        };
      },
      'POST /zund/api/visitors/khach-ra-vao': withRight(
        LETS_IN,
        ({ body }): ReplyTo<typeof app.postCreateCustomerComeIn> => {
          // letIn() runs first, so a refused entry sends the hosts no message.
          tellHosts(letIn(body as CustomerComeInRequest));
          return done('Khách đã vào công ty');
        },
      ),
      'PUT /zund/api/visitors/khach-ra-vao/:id': withRight(LETS_IN, ({ params, body }) => {
        const visit = visits.find(params.id);
        // The only change accepted here is from inside to gone. A second check-out is refused,
        // which keeps the first leaving time.
        if (visit.trangThai !== INSIDE || (body as VisitRecord).trangThai !== GONE)
          throw new Refusal(409, 'KHACH_409', 'Khách không ở trong công ty');
        Object.assign(visit, { trangThai: GONE, thoiGianRa: new Date().toISOString() });
      }),
      'GET /zund/api/visitors/tra-cuu-giay-moi': ({
        query,
      }): ReplyTo<typeof app.getAppointmentWithQRCode> => ({
        result: invitations.all
          .filter(({ id_GiayMoi }) => String(id_GiayMoi) === query.qrcode)
          .map(invitation => {
            // The scanned text must equal the invitation's number exactly; with no match the
            // result is an empty list. If nobody is inside, id_TheoDoi is null.
            const inside = visitsOf(invitation.id_GiayMoi).find(({ trangThai }) => trangThai === INSIDE);
            return {
              ...shownInvitation(invitation),
              dangTrong_CongTy: inside !== undefined,
              id_TheoDoi: inside?.id_TheoDoi ?? null,
            };
          }),
      }),
      'GET /zund/api/visitors/danh-sach-khu-vuc': (): ReplyTo<typeof app.getListKhuVucWithMaNS> => ({
        result: areas,
      }),
      'GET /zund/api/visitors/danh-sach-nhan-su': (): ReplyTo<typeof app.getListPeopleInvite> => ({
        result: people.map(person => part(person, 'maNS', 'hoTen')),
      }),

      'GET /zund/api/visitors/danh-muc-khach': ({ query }): ReplyTo<typeof app.getListCustomerCategory> => ({
        result: parties.page(query, PAGE, ({ tenDonVi, tenVietTat, soDienThoai, email }) => [
          matchesSearch(query.search, tenDonVi, tenVietTat, soDienThoai, email),
        ]),
      }),
      'POST /zund/api/visitors/danh-muc-khach': withRight(
        INVITES,
        ({ body }): ReplyTo<typeof app.postCreateCustomerCategory> => {
          // The body is read before unshift runs, so a refused one leaves the list as it was.
          parties.all.unshift({ id_Khach: parties.newId(), ...readParty(body) });
          return done('Đã thêm khách');
        },
      ),
      'PUT /zund/api/visitors/danh-muc-khach/:id': withRight(
        INVITES,
        ({ params, body }): ReplyTo<typeof app.putUpdateCustomerCategory> => {
          Object.assign(parties.find(params.id), readParty(body));
          return done('Đã cập nhật khách');
        },
      ),
      'DELETE /zund/api/visitors/danh-muc-khach/:id': withRight(INVITES, ({ params }) => {
        const { id_Khach } = parties.find(params.id);
        // shownInvitation() looks up the company of an invitation, so a company that is still
        // referred to has to stay.
        if (invitations.all.some(invitation => invitation.id_Khach === id_Khach))
          throw new Refusal(409, 'KHACH_409', 'Khách đã có thư mời nên không xóa được');
        parties.remove(id_Khach);
      }),

      'GET /zund/api/visitors/danh-muc-khach/:id': ({
        params,
        query,
      }): ReplyTo<typeof app.getListAppointmentWithCustomer> => ({
        result: invitations
          .page(query, PAGE, ({ id_Khach, nguoiDaiDien, noiDung, diaDiem }) => [
            passes(params.id, id_Khach),
            matchesSearch(query.search, nguoiDaiDien, noiDung, diaDiem),
          ])
          .map(shownInvitation),
      }),
      'GET /zund/api/visitors/giay-moi/:id': ({ params }): ReplyTo<typeof app.getAppointmentDetail> => {
        const invitation = invitations.find(params.id);
        // The contact details are those of the employee who wrote the invitation, not of the
        // guest.
        const { phoneNumber, maNS } = personOf(invitation.nguoiLap);
        return {
          result: {
            ...shownInvitation(invitation),
            soDienThoai: phoneNumber,
            email: `${maNS.toLowerCase()}@qel.example`,
          },
          listKhuVuc: invitation.areas,
          listNguoiTiepKhach: hostsOf(invitation),
        };
      },
      'POST /zund/api/visitors/giay-moi': withRight(INVITES, ({ body }, { maNS }: Person) => {
        const id_GiayMoi = invitations.newId();
        invitations.all.unshift({
          id_GiayMoi,
          nguoiLap: maNS,
          ...readInvitation(body as InvitationToSend),
        });
        // Gives the new invitation its waiting visit, so that the guests appear in the gate's list
        // for that day. It is not reached if the body was refused.
        expect(id_GiayMoi);
      }),
      'PUT /zund/api/visitors/giay-moi/:id': withRight(INVITES, ({ params, body }) => {
        // Existing visits show the new details too, since they read them from the invitation.
        Object.assign(invitations.find(params.id), readInvitation(body as InvitationToSend));
      }),
      'DELETE /zund/api/visitors/giay-moi/:id': withRight(INVITES, ({ params }) => {
        const { id_GiayMoi } = invitations.find(params.id);
        const held = visitsOf(id_GiayMoi);
        // One visit that has begun is enough to block the deletion, so the record of who came is
        // kept.
        if (held.some(({ trangThai }) => trangThai !== EXPECTED))
          throw new Refusal(409, 'THUMOI_409', 'Khách đã đến theo thư mời này nên không xóa được');
        // The waiting visits go as well, because shownVisit() could no longer find their
        // invitation. The loop runs over a filtered copy, so removing from the store does not
        // disturb it.
        for (const { id_TheoDoi } of held) visits.remove(id_TheoDoi);
        invitations.remove(id_GiayMoi);
      }),
      'DELETE /zund/api/visitors/nguoi-tiep-khach/:id': withRight(INVITES, ({ params, body }) => {
        const invitation = invitations.find(params.id);
        // A code that is not among the hosts changes nothing. The last host can be removed too,
        // and then tellHosts() has nobody to notify.
        invitation.hosts = invitation.hosts.filter(maNS => maNS !== body.maNS_TiepKhach);
      }),
    },
  };
};
