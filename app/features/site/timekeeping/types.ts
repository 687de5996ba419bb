export type Direction = 'IN' | 'OUT';

export const record = {
  maNS: '',
  hoTen: '',
  date: '',
  timeIn: '',
  /** Empty until the person clocks out. */
  timeOut: '',
};
/** Somebody's working day. */
export type ChamCongItem = typeof record;

export const address = { ip_Wan: '' };
/** A public IP address of the company's networks. */
export type IpWanItem = typeof address;

export interface BranchDay {
  maChiNhanh: string;
  /** "YYYY-MM-DD". */
  date: string;
}
