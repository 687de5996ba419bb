import { type StyleProp, Text, type TextStyle } from 'react-native';

import { AppTexts } from '@/theme';
import { elapsed } from '@/utils/dates';

import { useMinuteTick } from '../hooks/useMinuteTick';

/** How long something has been: "2 giờ". It keeps up by itself. */
export function TimeAgo({ time, style }: { time: string | number; style?: StyleProp<TextStyle> }) {
  useMinuteTick();
  return <Text style={[AppTexts.note, style]}>{elapsed(time)}</Text>;
}
