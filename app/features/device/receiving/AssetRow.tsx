import type { ReactNode } from 'react';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppColors, AppMetrics, scaleSize } from '@/theme';

interface Props {
  tenTaiSan: string;
  soMay: string;
  /** Button at the right that removes the machine. */
  takeOut: ReactNode;
}

/** A machine of a delivery. */
export const AssetRow = ({ tenTaiSan, soMay, takeOut }: Props) => (
  <InfoListItem
    leftIcon={<Icon name="hardware-chip-outline" size={scaleSize(24)} color={AppColors.warning} />}
    title={tenTaiSan}
    description={soMay}
    renderRight={() => takeOut}
    style={row}
  />
);

const row = { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(10) } as const;
