import type { AxiosResponse } from 'axios';

import { Endpoints } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { normalizeError } from '@/services/normalizeError';
import { request } from '@/services/request';
import { cancelledWith, responseAs } from '@/services/response/responseAs';
import { requestsOf } from '@/store/requests';
import { formatDate } from '@/utils/dates';

import { draftOf, type MealDraft, mealToSend } from './draft';
import { newestDraft } from './newestDraft';
import {
  type Choice,
  type ChoiceOfOther,
  countedDay,
  employee,
  kitchen,
  mealDay,
  registration,
  type WithMeal,
} from './types';

const { reads, readsInPlace, updates, deletes } = requestsOf('app/features/meal/');

const isNone = (failure: unknown) => {
  const { code, message } = normalizeError(failure);
  return code === 'MEAL_10' || message === 'Không tìm thấy thông tin bữa ăn';
};

/**
 * What a kitchen cooks on a day, "DD/MM/YYYY"; null if nothing is planned, which the back end may report as an
 * error.
 */
function askDay<Day extends Pick<typeof countedDay, 'meal' | 'menus'>>(
  sample: Day,
  address: string,
  donViID: number,
  ngay: string,
) {
  const asked = responseAs(sample, request(address, 'get', { donViID, ngay }));
  const reply = asked.then(
    ({ data, ...rest }): AxiosResponse<WithMeal<Day> | null> => {
      const { meal } = data;
      if (!meal) return { ...rest, data: null };
      // Some responses list the dishes in the meal, others in each menu.
      const menus = data.menus.map(menu => {
        const foods = meal.menus.filter(({ thucDonID }) => thucDonID === menu.thucDonID);
        return foods.length ? { ...menu, foods } : menu;
      });
      return { ...rest, data: { ...data, meal, menus } as WithMeal<Day> };
    },
    (failure): AxiosResponse<null> => {
      if (!isNone(failure)) throw failure;
      return { ...failure.response, data: null };
    },
  );
  return cancelledWith(asked, reply);
}

export const getDanhSachNhaBep = readsInPlace('MEAL_GET_LIST_COOK', () =>
  responseAs([kitchen], request(Endpoints.MEAL_COOKS)),
);

/** Menus of a day, with the user's own choice. */
export const getMenuOfDay = readsInPlace('ORDER_GET_MENU_OF_DAY', (donViID: number, ngay: string) =>
  askDay(mealDay, Endpoints.MEAL_MENU_OF_DATE, donViID, ngay),
);

/** The user's choices of a month. */
export const getHistoryRegister = readsInPlace(
  'ORDER_GET_HISTORY',
  (donViID: number, thang: number, nam: number) =>
    responseAs([registration], request(Endpoints.MEAL_HISTORY_REGISTER, 'get', { donViID, thang, nam })),
  { keyOf: (...month) => String(month) },
);

/**
 * `dangKyHo` registers other people. The user's own choice has to be passed, too: unchanged, unless the list contains
 * a new one.
 */
export const registerMeal = updates(
  'ORDER_REGISTER_MEAL',
  (
    donViID_Bep: number,
    ngay: string,
    { dangKy, thucDonID }: Choice,
    dangKyHo: ChoiceOfOther[] | undefined,
  ) => {
    const body = { donViID_Bep, ngay, dangKy, thucDonID: thucDonID ?? null, ghiChu: '' };
    return responseAs(
      { data: registration },
      request(Endpoints.MEAL_REGISTER_SUBMIT, 'post', dangKyHo ? { ...body, dangKyHo } : body),
    );
  },
);

/**
 * Employees of the user's unit with their latest choice, which may be for another day: the endpoint takes no
 * date.
 */
export const getEmployees = reads('ORDER_GET_EMPLOYEES', () =>
  responseAs([employee], request(Endpoints.MEAL_EMPLOYEES)),
);

/** The days of a month that have a meal. */
export const getMealsCreated = readsInPlace(
  'MENU_GET_MEAL_CREATED',
  (donViID: number, thang: number, nam: number) =>
    responseAs([{ ngay: '' }], request(Endpoints.MEAL_LIST_CREATED, 'get', { donViID, thang, nam })),
);

/** Menus of a day, with the number of people who want each. */
export const getMealRegister = readsInPlace('MENU_GET_MEAL_REGISTER', (donViID: number, ngay: string) =>
  askDay(countedDay, Endpoints.MEAL_MEAL_REGISTER, donViID, ngay),
);

export const getReportPhongBan = reads(
  'REPORT_GET_DETAIL_PHONGBAN',
  (donViID: number, ngay: string, phongBanID: number) =>
    responseAs(
      [employee],
      request(Endpoints.MEAL_MEAL_REGISTER_DETAIL, 'get', { donViID, ngay, phongBanID }),
    ),
);

/** The whole day goes out: as it is by now, with what the user has changed since he began. */
export const createMeal = updates(
  'CREATE_SUBMIT_SAVE',
  (donViID: number, date: string, draft: MealDraft, known: readonly MealDraft[]) => {
    const ngay = formatDate(date, 'DD/MM/YYYY');
    const newest = askDay(mealDay, Endpoints.MEAL_MENU_OF_DATE, donViID, ngay).then(({ data }) =>
      newestDraft(draft, known, draftOf(data ?? undefined, date)),
    );
    return request<void>(
      Endpoints.MEAL_CREATE,
      'post',
      newest.then(day => mealToSend(donViID, ngay, day)),
    );
  },
);

export const deleteFood = deletes('CREATE_DELETE_FOOD', (monAnID: number) =>
  request<void>(fillUrl(Endpoints.MEAL_DELETE_FOOD, { monAnID }), 'delete'),
);

export const deleteMenu = deletes('CREATE_DELETE_MENU', (thucDonID: number) =>
  request<void>(fillUrl(Endpoints.MEAL_DELETE_MENU, { thucDonID }), 'delete'),
);
