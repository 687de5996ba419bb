import { goHome } from '@/navigation/NavigationService';

import { ButtonAction, type HeaderButtonProps } from './headerButtons';

type Props = Omit<HeaderButtonProps, 'onPress'> & { size?: number };

/** Leaves the feature: nothing but the home screen stays open. */
export const HomeButton = ({ size, ...touch }: Props) => (
  <ButtonAction {...touch} iconName="home" iconSize={size} onPress={() => goHome()} />
);
