import { Strings } from '@/i18n';
import { formatNumber } from '@/utils/numbers';

import { RoomCard } from '../RoomCard';
import type { ThuTuTraiItem } from '../types';
import { layState } from './lay';

interface Props {
  item: ThuTuTraiItem;
  onPress?: (item: ThuTuTraiItem) => void;
  onDelete?: (item: ThuTuTraiItem) => void;
}

/** Lay on the lists of spreaders and inspectors. */
export function SpreadingCard({ item, onPress, onDelete }: Props) {
  const texts = Strings.screens.Spreading;
  return (
    <RoomCard
      title={`${texts.spreadingNo}: ${item.thuTuTrai}`}
      state={layState(item.trangThai)}
      lines={[
        { icon: 'pricetag-outline', label: texts.originItem, value: item.tenChungLoaiVatTu_Goc },
        { icon: 'pricetags-outline', label: texts.mergeItem, value: item.tenChungLoaiVatTu },
      ]}
      figures={[
        { label: texts.totalFabric, value: item.soCay },
        { label: texts.totalYds, value: formatNumber(item.tong_SoYds) },
        { label: texts.totalLeaf, value: item.soLa },
        { label: texts.totalProducts, value: item.tong_SoSP },
      ]}
      onPress={onPress && (() => onPress(item))}
      remove={onDelete && { label: texts.deleteSpreading, onPress: () => onDelete(item) }}
    />
  );
}
