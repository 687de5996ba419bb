import { formatNumber } from '@/utils/numbers';

import { LabelHead } from '../items/LabelHead';
import type { CartonItem } from '../types';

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
