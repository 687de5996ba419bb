import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { LabelHead } from '../items/LabelHead';
import type { CartonItem } from '../types';

/** For those who can't see which one it is. */
export const nameOf = ({ qrCode, maHang }: CartonItem) => phrase`${qrCode} ${maHang ?? 'Trống'}`;

/** A carton's label beside what is in it, and where it stands. */
export const CartonHead = ({ carton }: { carton: CartonItem }) => (
  <LabelHead
    code={carton.qrCode}
    rows={[
      { label: 'Mã hàng', value: carton.maHang ?? 'Trống' },
      { label: 'Số lượng', value: formatNumber(carton.soLuong_PhuLieu) },
      { label: 'Vị trí', value: carton.ma_ViTriKho },
    ]}
  />
);
