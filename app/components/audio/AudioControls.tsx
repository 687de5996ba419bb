import { TouchableOpacity } from 'react-native';

import { AppColors, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

interface Props {
  paused: boolean;
  onPressPlay: () => void;
  onPressPause: () => void;
}

export const AudioControls = ({ paused, onPressPlay, onPressPause }: Props) => (
  <TouchableOpacity
    activeOpacity={0.7}
    onPress={paused ? onPressPlay : onPressPause}
    role="button"
    aria-label={paused ? 'Phát' : 'Tạm dừng'}
  >
    <Icon
      name={paused ? 'play-circle-outline' : 'pause-circle-outline'}
      size={scaleSize(40)}
      color={paused ? AppColors.black : AppColors.green}
    />
  </TouchableOpacity>
);
