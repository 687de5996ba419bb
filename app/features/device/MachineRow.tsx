import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppColors, scaleSize } from '@/theme';

import type { DeviceItem } from './types';

/** The machine in hand, over what is noted for it. */
export const MachineRow = ({ machine }: { machine: DeviceItem }) => (
  <InfoListItem
    title={machine.tenTaiSan}
    description={machine.soMay}
    topRight={machine.tenViTri || 'Chưa có vị trí'}
    bottomRight={machine.nhanVienCapNhat}
    style={row}
  />
);

const row = {
  borderBottomColor: AppColors.lineDivider,
  borderBottomWidth: 1,
  marginVertical: 0,
  padding: scaleSize(10),
};
