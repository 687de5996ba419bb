/*
 * Fetches the ratings of the kitchens and the COVID cases by unit. A sample object describes a row
 * of each reply and also yields the exported type, so a field is added in one place.
 */
import { Endpoints } from '@/config/endpoints';
import { request } from '@/services/request';
import { maybe, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';

const { reads } = requestsOf('app/features/report/');

/** A kitchen's place among all, by what its guests think of the meals. */
const kitchen = { tenBepAn: '', diemTB: maybe(0), stt: maybe(0), danhGia: '' };
export type KitchenRating = typeof kitchen;

/**
 * The range of days goes along as the parameters of the GET request.
 */
export const getMealReportData = reads('MEAL_REPORT_GET_DATA', (days: { tuNgay: string; denNgay: string }) =>
  responseAs([kitchen], request(Endpoints.REPORT_MEAL, 'get', days)),
);

const unitCases = { tenDonVi: '', soCa_F0: 0, soCa_DaKhoi: 0, soCa_ConLai: 0 };
export type UnitCases = typeof unitCases;

export const getListCovidFollow = reads('GET_LIST_COVID_FOLLOW_START', () =>
  responseAs({ result: [unitCases] }, request(Endpoints.COVID_FOLLOW)),
);
