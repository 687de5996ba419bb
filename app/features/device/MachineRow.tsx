import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppColors, scaleSize } from '@/theme';

import type { DeviceItem } from './types';

/** Machine that the rest of the screen is about, such as its repairs or a new report. */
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
