import { Text } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { scaleSize } from '@/theme';

interface Props {
  icon: string;
  color: string;
  /** What it says to those who don't see it. */
  label: string;
}

/** Icon in a table cell. */
export const Mark = ({ icon, color, label }: Props) => (
  <Text role="img" aria-label={label}>
    <Icon name={icon} size={scaleSize(22)} color={color} />
  </Text>
);
