import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

import { ignoreSecondTap } from '../root/SecondTapGuard';

/** For whatever a second press turns back, such as a tick or a fold: many people tap twice. */
export const Toggle = ({ onPress, ...props }: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity
    {...props}
    onPress={event => {
      ignoreSecondTap();
      onPress?.(event);
    }}
  />
);
