import { formatNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { LabelHead } from '../items/LabelHead';
import type { CartonItem } from '../types';

/** Name of a carton for messages that may appear after its screen was closed. */
export const nameOf = ({ qrCode, maHang }: CartonItem) => phrase`${qrCode} ${maHang ?? 'Trống'}`;

/** Label of a carton, beside its contents and its location. */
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
