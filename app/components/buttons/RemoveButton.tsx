import type { ComponentProps } from 'react';

import { AppColors } from '@/theme';

import { IconButton } from './IconButton';

type Props = Pick<ComponentProps<typeof IconButton>, 'label' | 'onPress' | 'style'>;

/** Deletes what it stands beside. */
export const RemoveButton = (props: Props) => (
  <IconButton icon="trash-outline" color={AppColors.danger} {...props} />
);
