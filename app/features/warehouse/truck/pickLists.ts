import { EnvConfig } from '@/config/EnvConfig';

export interface Entry {
  id: number;
  name: string;
}

const entries = (names: Record<number, string>): Entry[] =>
  Object.entries(names).map(([id, name]) => ({ id: Number(id), name }));

/** Names of the local hauliers, which each installation configures. */
const [first, second, third, fourth, fifth, sixth, seventh, eighth] = EnvConfig.TRUCK_HAULIERS;

/** Companies that trucks come for or from. */
export const TRUCK_CARRIERS = entries({
  0: first,
  1: second,
  2: 'QEL',
  3: third,
  4: 'Viettel-Post ',
  6: 'DHL',
  7: 'UPS',
  8: 'Bưu điện VNPT',
  9: fourth,
  10: 'Ecotruck',
  11: '360 độ',
  12: 'Sagawa',
  13: 'Nhất Tín',
  14: 'Dolphin',
  15: fifth,
  16: sixth,
  17: 'Cơ khí may Gia Lâm',
  18: seventh,
  19: eighth,
  20: 'Vinalink',
  21: 'Ykk',
});

export const TRUCK_GOODS_TYPES = entries({
  0: 'Nhập thành phẩm',
  1: 'Xuất thành phẩm',
  4: 'Nhập nguyên phụ liệu',
  5: 'Xuất nguyên phụ liệu',
  6: 'Nhập thùng/túi PE',
  7: 'Xuất thùng/túi PE',
  8: 'Nhập hàng giặt',
  9: 'Xuất hàng giặt',
  10: 'Nhập thiết bị',
  11: 'Xuất thiết bị',
  12: 'Nhập thực phẩm',
  13: 'Xuất thực phẩm',
  14: 'Nhập hàng in',
  15: 'Xuất hàng in',
  16: 'Nhập hàng cắt viền/Laze',
  17: 'Xuất hàng cắt viền/Laze',
  18: 'Xuất phế liệu',
  19: 'Nhập than/gas',
  20: 'Nhập vật liệu xây dựng',
  21: 'Xuất vật liệu xây dựng',
  22: 'Nhập khác',
  23: 'Xuất khác',
});

/** Direction of the goods: "Nhập" (in) or "Xuất" (out). Taken from the name, as not all IDs tell it. */
export const directionOf = ({ name }: Entry) => name.split(' ')[0];

/** Trucks that still carry goods when they leave after a delivery, or when they come to collect some. */
export const TRUCK_LEFTOVER_TYPES = entries({
  0: 'Nhập hàng nhưng còn hàng khi ra',
  1: 'Xuất hàng nhưng còn hàng khi vào',
});

export const leftoverOf = (goods: Entry | undefined) =>
  goods && TRUCK_LEFTOVER_TYPES.find(entry => directionOf(entry) === directionOf(goods));
