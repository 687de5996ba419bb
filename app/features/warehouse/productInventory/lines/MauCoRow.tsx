import { LineCells, LineHeads } from '@/components/quantities/LineCells';
import { phrase } from '@/utils/phrase';

import { texts } from '../texts';

interface Line {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  ma_ViTriKho: string;
}

const shares = [4, 2, 2];

export const MauCoHeads = () => (
  <LineHeads cells={[texts.color, texts.size, texts.location, texts.soLuong]} shares={shares} />
);

/** Colour, size and location of hanging goods, beside their quantity. */
export const MauCoRow = ({ tenMau_SanPham, tenCo_SanPham, ma_ViTriKho }: Line) => (
  <LineCells cells={[tenMau_SanPham, tenCo_SanPham, ma_ViTriKho]} shares={shares} />
);

export const nameOfMauCo = ({ tenMau_SanPham, tenCo_SanPham }: Omit<Line, 'ma_ViTriKho'>) =>
  phrase`${texts.soLuong} ${tenMau_SanPham} ${tenCo_SanPham}`;
