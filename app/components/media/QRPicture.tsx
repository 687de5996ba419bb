import { create } from 'qrcode';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';

import { AppColors } from '@/theme';
import { asText } from '@/utils/common';

type Level = 'L' | 'M' | 'Q' | 'H';

interface Props {
  text: string;
  side: number;
  color?: string;
  /** Error correction: how much of the code may be unreadable, from L (least) to H (most). */
  level?: Level;
}

/** The dark squares, row by row. */
function darkPath(text: string, errorCorrectionLevel: Level) {
  const { size, data } = create(asText(text), { errorCorrectionLevel }).modules;
  const path = [...data].map((dark, index) =>
    dark ? `M${index % size} ${Math.floor(index / size)}h1v1h-1z` : '',
  );
  return { size, path: path.join('') };
}

/** A text as a QR code, to be scanned from the screen. */
export function QRPicture({ text, side, color = AppColors.black, level = 'M' }: Props) {
  const { size, path } = useMemo(() => darkPath(text, level), [text, level]);
  return (
    <Svg width={side} height={side} viewBox={`0 0 ${size} ${size}`} role="img" aria-label={`Mã QR ${text}`}>
      <Path d={path} fill={color} />
    </Svg>
  );
}
