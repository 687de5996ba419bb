import { Strings } from '@/i18n';
import { formatNumber } from '@/utils/numbers';
import { toDecimals } from '@/utils/rounding';

import { rollName } from '../rolls/rollName';
import { RoomCard } from '../RoomCard';
import type { CayVaiTraiItem } from '../types';

const APPROVED = 3;

interface Props {
  item: CayVaiTraiItem;
  canUpdate: boolean;
  onPress: (item: CayVaiTraiItem) => void;
  onDelete: (item: CayVaiTraiItem) => void;
}

/** A roll that was laid. */
export function SpreadingRollCard({ item, canUpdate, onPress, onDelete }: Props) {
  const texts = Strings.screens.Spreading;
  const isApproved = item.trangThai === APPROVED;
  return (
    <RoomCard
      title={`${texts.fabricName}: ${rollName(item.cayVai, item.cayVai_SoLot)}`}
      state={isApproved ? { name: texts.approved, tone: 'done' } : { name: texts.notApproved, tone: 'draft' }}
      lines={[
        {
          icon: 'resize-outline',
          label: texts.ydsPerMet,
          value: `${formatNumber(item.cayVai_SoYds)} / ${formatNumber(item.cayVai_SoMet)}`,
        },
        { icon: 'color-palette-outline', label: texts.colorLight, value: item.cayVai_AnhMau },
        { icon: 'person-outline', label: texts.cutUser, value: item.ten_NhanSu_Cat },
      ]}
      figures={[
        { label: texts.realLeaf, value: item.soLaThucTe },
        { label: texts.remaining, value: toDecimals(item.vatTu_CayCon + item.vatTu_DauTam, 2) },
      ]}
      onPress={() => onPress(item)}
      remove={canUpdate ? { label: texts.deleteFabric, onPress: () => onDelete(item) } : undefined}
    />
  );
}
