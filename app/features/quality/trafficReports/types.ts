import { maybe } from '@/services/response/responseAs';

/** A check of somebody's work on a day. */
export const trafficLight = {
  maNS: '',
  hoTen: '',
  maChiNhanh: '',
  phongBanID: maybe(''),
  tenPhongBan: '',
  soLoi: maybe(0),
  thoiGianTao: '',
};
export type QCTrafficLightItem = typeof trafficLight;

/** What was found with somebody in a month. */
export const monthOfPerson = {
  maNS: '',
  hoTen: '',
  maChiNhanh: '',
  phongBanID: maybe(''),
  tenPhongBan: '',
  tenDonViCha: '',
  sl_Loi: 0,
};
export type QCTrafficLightMonthItem = typeof monthOfPerson;

export interface MonthOfPerson {
  /** From 1. */
  month: number;
  year: number;
  maNS: string;
}
