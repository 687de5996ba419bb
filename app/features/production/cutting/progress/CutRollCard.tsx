import { Strings } from '@/i18n';
import { toDecimals } from '@/utils/rounding';

import { rollName } from '../rolls/rollName';
import { RoomCard } from '../RoomCard';
import type { CutRollItem } from './types';

export const isApproved = ({ trangThai }: Pick<CutRollItem, 'trangThai'>) => trangThai === 3;

interface Props {
  item: CutRollItem;
  onPress?: () => void;
  onDelete?: () => void;
}

export function CutRollCard({ item, onPress, onDelete }: Props) {
  const texts = Strings.screens.CuttingProgress;
  const approved = isApproved(item);
  return (
    <RoomCard
      title={`Cây vải: ${rollName(item.cayVai)}`}
      state={approved ? { name: 'Đã duyệt', tone: 'done' } : { name: 'Chưa duyệt', tone: 'draft' }}
      lines={[
        {
          icon: 'resize-outline',
          label: texts.labelYds_M,
          value: `${toDecimals(item.cayVai_SoYds, 2)} / ${toDecimals(item.cayVai_SoMet, 2)}`,
        },
        { icon: 'color-palette-outline', label: texts.labelAnhVai, value: item.cayVai_AnhVai },
        { icon: 'person-outline', label: 'Người cắt', value: item.ten_NguoiThucHien },
      ]}
      figures={[
        { label: texts.labelSoLaThucTe, value: item.soLa_ThucTe },
        { label: texts.labelConLai, value: toDecimals(item.vatTu_DauTam + item.vatTu_CayCon, 2) },
      ]}
      onPress={onPress}
      remove={approved || !onDelete ? undefined : { label: 'Xóa cây vải', onPress: onDelete }}
    />
  );
}
