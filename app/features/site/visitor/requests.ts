/*
 * Defines the requests for visits, parties and invitations, and ties them to `CustomerSlice`. Each
 * `ask…` or `find…` function performs one read, and several of them serve twice: for a screen, and
 * for a write that must know the present state. Changes of status and arrivals compare that state
 * before writing; updates of parties and invitations merge the user's input into it and send the
 * whole record.
 */
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { Endpoints } from '@/config/endpoints';
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { fillUrl } from '@/services/fillUrl';
import { Failure } from '@/services/normalizeError';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { pagesOf } from '@/store/pages';
import { requestsOf } from '@/store/requests';

import { formOf, type InvitationForm, invitationToSend, newestForm } from './invitationForm';
import { CustomerSlice } from './slice';
import {
  type AppointmentHostItem,
  area,
  type CustomerCategoryItem,
  type CustomerComeInRequest,
  employee,
  type FoundInvitation,
  foundInvitation,
  host,
  invitation,
  invitationDetail,
  type InvitationQuery,
  type InvitationToSend,
  party,
  type PartyQuery,
  visit,
  type VisitQuery,
  type VisitRecord,
  written,
} from './types';

/**
 * The paths below are appended without a slash, so this prefix has to end with one.
 */
const { CUSTOMER_FOLLOW } = Endpoints;
const VISITS = `${CUSTOMER_FOLLOW}khach-ra-vao`;
const PARTIES = `${CUSTOMER_FOLLOW}danh-muc-khach`;
const INVITATIONS = `${CUSTOMER_FOLLOW}giay-moi`;

const visitUrl = (id_TheoDoi: number) => fillUrl(`${VISITS}/{id_TheoDoi}`, { id_TheoDoi });
const partyUrl = (id_Khach: number) => fillUrl(`${PARTIES}/{id_Khach}`, { id_Khach });
const invitationUrl = (id_GiayMoi: number) => fillUrl(`${INVITATIONS}/{id_GiayMoi}`, { id_GiayMoi });

const { reads, readsInPlace, creates, updates, transitions, deletes } = requestsOf(
  'customer/',
  CustomerSlice,
);
const pages = pagesOf(CustomerSlice);

/**
 * Loads pages into `listCustomerInOut`; rows are identified by `id_TheoDoi`.
 */
export const getListCustomerInOut = pages('GET_LIST_CUSTOMER_IN_OUT', 'listCustomerInOut', {
  ask: (query: VisitQuery, page) =>
    responseAs({ result: [visit] }, request(VISITS, 'get', { ...query, page })),
  rowsOf: ({ result }) => result,
  idOf: ({ id_TheoDoi }) => id_TheoDoi,
});

/**
 * Used by the detail screen's read and by the stale check below, so both look at the same reply.
 */
const askVisit = (id_TheoDoi: number) =>
  responseAs(
    { result: maybe({} as VisitRecord), listNguoiTiepKhach: [host] },
    request(visitUrl(id_TheoDoi), 'get', { id_TheoDoi }),
  );
export const getCustomerInOutDetail = reads('GET_CUSTOMER_IN_OUT_DETAIL', askVisit);

/**
 * The whole visit is sent back; `trangThai` stands after the spread so that the new status
 * replaces the old one.
 */
export const putCustomerInOutDetail = transitions(
  'PUT_CUSTOMER_IN_OUT_DETAIL',
  (visit: VisitRecord, id_TheoDoi: number, trangThai: number) =>
    request<unknown>(visitUrl(id_TheoDoi), 'put', { ...visit, trangThai }),
  {
    staleCheck: {
      read: async (_, id_TheoDoi) => (await askVisit(id_TheoDoi)).data.result,
      // Only the status counts for the check: a visit whose other fields were edited meanwhile can
      // still change its status.
      compareBy: ({ trangThai }) => trangThai,
    },
  },
);

/**
 * Looks an invitation up by the scanned text. The result is a list, and it may be empty when
 * nothing matches.
 */
const findInvitation = (qrcode: string) =>
  responseAs({ result: [foundInvitation] }, request(`${CUSTOMER_FOLLOW}tra-cuu-giay-moi`, 'get', { qrcode }));
export const getAppointmentWithQRCode = reads('GET_APPOINTMENT_WITH_QRCODE', findInvitation);

/** Where guests may be let in. */
export const getListKhuVucWithMaNS = readsInPlace('GET_LIST_KHU_VUC_WITH_MANS', () =>
  responseAs({ result: [area] }, request(`${CUSTOMER_FOLLOW}danh-sach-khu-vuc`)),
);

/** Lets a party in, but not twice: the invitation says whether it is already inside. */
export const postCreateCustomerComeIn = transitions(
  'POST_CREATE_CUSTOMER_COME_IN',
  (_: FoundInvitation, qrcode: string, arrival: CustomerComeInRequest) =>
    responseAs(written, request(VISITS, 'post', arrival)),
  {
    staleCheck: {
      // Repeats the lookup with the same code just before the arrival is posted, and takes the
      // first match as the present state.
      read: async (_, qrcode) => (await findInvitation(qrcode)).data.result[0],
      compareBy: ({ dangTrong_CongTy }) => dangTrong_CongTy,
    },
  },
);

/**
 * Also serves the update of a party, which finds the current version through this search.
 */
const askParties = (query: PartyQuery, page: number) =>
  responseAs({ result: [party] }, request(PARTIES, 'get', { ...query, page }));
export const getListCustomerCategory = pages('GET_LIST_CUSTOMER_CATEGORY', 'listCustomerCategory', {
  ask: askParties,
  rowsOf: ({ result }) => result,
  idOf: ({ id_Khach }) => id_Khach,
});

type NewParty = Omit<CustomerCategoryItem, 'id_Khach'>;

export const postCreateCustomerCategory = creates('POST_CREATE_CUSTOMER_CATEGORY', (added: NewParty) =>
  responseAs(written, request(PARTIES, 'post', added)),
);

/** Sends the whole party, with the user's changes merged into the current version. */
export const putUpdateCustomerCategory = updates(
  'PUT_UPDATE_CUSTOMER_CATEGORY',
  (id_Khach: number, changed: NewParty, known: readonly NewParty[]) =>
    responseAs(
      written,
      request(
        partyUrl(id_Khach),
        'put',
        askParties({ search: known[0].tenDonVi }, 1).then(({ data }) => {
          // The form's versions don't hold the id, so it is added to give all sides of the merge
          // the same shape.
          const versions = known.map(version => ({ id_Khach, ...version }));
          // The search uses the name from `known[0]`, so `known` must not be empty. If the first
          // page of results lacks the party, for instance because it has been renamed, the first
          // known version is taken as the current one.
          const newest = data.result.find(row => row.id_Khach === id_Khach) ?? versions[0];
          // The id needs no label: it is the same in every version and can't conflict.
          return resolveConflicts({ id_Khach, ...changed }, versions, newest, {
            id_Khach: null,
            tenDonVi: 'Tên đầy đủ',
            tenVietTat: 'Tên viết tắt',
            soDienThoai: 'Số điện thoại',
            email: 'Địa chỉ email',
          });
        }),
      ),
    ),
);

export const deleteCustomerCategory = deletes('DELETE_CUSTOMER_CATEGORY', (id_Khach: number) =>
  request<unknown>(partyUrl(id_Khach), 'delete', { id_Khach }),
);

/**
 * A party's invitations are read from the party's own address; `INVITATIONS` serves for creating
 * them and, with an id, for single ones.
 */
const askInvitations = (query: InvitationQuery, page: number) =>
  responseAs({ result: [invitation] }, request(partyUrl(query.id_Khach), 'get', { ...query, page }));
export const getListAppointmentWithCustomer = pages('GET_LIST_APPOINTMENT_WITH_CUSTOMER', 'listAppointment', {
  ask: askInvitations,
  rowsOf: ({ result }) => result,
  idOf: ({ id_GiayMoi }) => id_GiayMoi,
});

/**
 * Used by the detail screen and by the update, which needs the stored invitation together with its
 * areas and hosts.
 */
const askInvitation = (id_GiayMoi: number) =>
  responseAs(invitationDetail, request(invitationUrl(id_GiayMoi), 'get', { id_GiayMoi }));
export const getAppointmentDetail = reads('GET_APPOINTMENT_DETAIL', askInvitation);

/**
 * Takes the finished body, so the caller converts the form with `invitationToSend` first.
 */
export const postCreateAppointment = creates('POST_CREATE_APPOINTMENT', (added: InvitationToSend) =>
  request<ServerMessage>(INVITATIONS, 'post', added),
);

/** Sends the whole invitation, with the user's changes merged into the current version. */
export const putUpdateAppointmentDetail = updates(
  'PUT_UPDATE_APPOINTMENT_DETAIL',
  (id_GiayMoi: number, form: InvitationForm, known: readonly InvitationForm[]) =>
    request<ServerMessage>(
      invitationUrl(id_GiayMoi),
      'put',
      askInvitation(id_GiayMoi).then(async ({ data }) => {
        // Throwing here rejects the promise that should yield the body, so there is nothing to
        // send for an invitation that is gone.
        if (!data.result) throw new Failure('', 'Thư mời này không còn nữa');
        // The stored invitation is turned into form values first, so that input, known versions
        // and stored version are merged in one shape.
        const changed = await newestForm(form, known, formOf(data.result, data));
        // The party's id comes from the stored invitation because the form doesn't hold it.
        return { id_GiayMoi, ...invitationToSend(changed, data.result.id_Khach) };
      }),
    ),
);

export const deleteAppointmentDetail = deletes('DELETE_APPOINTMENT_DETAIL', (id_GiayMoi: number) =>
  request<unknown>(invitationUrl(id_GiayMoi), 'delete', { id_GiayMoi }),
);

/**
 * The address names only the invitation; which host to remove is told by `maNS_TiepKhach` in the
 * data.
 */
export const deletePeopleInvite = deletes(
  'DELETE_PEOPLE_INVITE',
  ({ id_GiayMoi, maNS_TiepKhach }: Pick<AppointmentHostItem, 'id_GiayMoi' | 'maNS_TiepKhach'>) =>
    request<unknown>(fillUrl(`${CUSTOMER_FOLLOW}nguoi-tiep-khach/{id_GiayMoi}`, { id_GiayMoi }), 'delete', {
      id_GiayMoi,
      maNS_TiepKhach,
    }),
);

/** Who can be named to receive guests. */
export const getListPeopleInvite = readsInPlace('GET_LIST_PEOPLE_INVITE', () =>
  responseAs({ result: [employee] }, request(`${CUSTOMER_FOLLOW}danh-sach-nhan-su`)),
);
