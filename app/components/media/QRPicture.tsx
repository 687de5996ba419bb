import { create } from 'qrcode';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';

import { AppColors } from '@/theme';

/** The dark squares, row by row. */
function darkPath(text: string) {
  const { size, data } = create(text).modules;
  const path = [...data].map((dark, place) =>
    dark ? `M${place % size} ${Math.floor(place / size)}h1v1h-1z` : '',
  );
  return { size, path: path.join('') };
}

/** A text as a QR code, to be scanned from the screen. */
export function QRPicture({ text, side }: { text: string; side: number }) {
  const { size, path } = useMemo(() => darkPath(text), [text]);
  return (
    <Svg width={side} height={side} viewBox={`0 0 ${size} ${size}`} role="img" aria-label={`Mã QR ${text}`}>
      <Path d={path} fill={AppColors.black} />
    </Svg>
  );
}
