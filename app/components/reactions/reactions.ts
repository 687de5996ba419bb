import type { ImageSourcePropType } from 'react-native';

import { AppColors } from '@/theme';

interface ReactionKind {
  code: number;
  label: string;
  /** Colour of the label once the reaction is chosen. */
  color: string;
  /** Missing for likes, which use an icon. */
  picture?: ImageSourcePropType;
}

export const LIKE = 1;

/** In the order in which they always stand. */
export const reactionKinds: ReactionKind[] = [
  { code: LIKE, label: 'Thích', color: AppColors.blueFacebook },
  { code: 2, label: 'Yêu thích', color: '#ED5167', picture: require('./images/love.png') },
  { code: 3, label: 'Haha', color: '#FFD96A', picture: require('./images/haha.png') },
  { code: 4, label: 'Wow', color: '#FFD96A', picture: require('./images/wow.png') },
  { code: 5, label: 'Buồn', color: '#FFD96A', picture: require('./images/sad.png') },
  { code: 6, label: 'Phẫn nộ', color: '#F6876B', picture: require('./images/angry.png') },
];

const none: ReactionKind = { code: 0, label: 'Thích', color: AppColors.deepGrey };

export const reactionOf = (code: number) => reactionKinds.find(kind => kind.code === code) ?? none;

export interface Bands {
  left: number;
  /** Width of one icon. */
  width: number;
}

/** Code of the reaction under a finger at `x`; 0 beside the row of icons. */
export function reactionAt(x: number, { left, width }: Bands = { left: 35, width: 53.33 }) {
  const place = Math.round(((x - left) / width) * 1e6) / 1e6;
  if (place < 0 || place > 6) return 0;
  return Math.min(Math.floor(place), 5) + 1;
}
