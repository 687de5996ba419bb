/*
 * Lays a cutting plan out on the general room card, with the table as title and a coloured state
 * from `planState`. It keeps no state of its own, and a press hands the whole plan back to the
 * list.
 */
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { RoomCard } from '../RoomCard';
import type { KeHoachCatItem } from '../types';
import { planState } from './plans';

interface Props {
  item: KeHoachCatItem;
  onPress: (item: KeHoachCatItem) => void;
}

/**
 * The layers cut are set against `soLaKeHoach_Ngay`, which a new plan takes from the form, and not
 * against `soLaKeHoach`, which starts at 0 there.
 */
export const CutPlanCard = ({ item, onPress }: Props) => (
  <RoomCard
    title={`Đầu bàn: ${item.dauBan}`}
    state={planState(item.trangThai)}
    lines={[
      { icon: 'cut-outline', label: 'Lần cắt', value: item.lanCat },
      { icon: 'map-outline', label: 'Sơ đồ', value: item.tenSoDo },
      {
        icon: 'pricetags-outline',
        label: 'Vật tư',
        value: `${item.tenQuyCach_Gop} / ${item.tenMau_VatTu}`,
      },
      { icon: 'color-palette-outline', label: 'Màu SP', value: item.tenMau_SanPham },
      { icon: 'calendar-outline', label: 'Ngày trải', value: formatDate(item.ngayTrai, 'DD/MM/YYYY') },
    ]}
    figures={[{ label: 'Số lá đã cắt', value: phrase`${item.soLa_DaCat}/${item.soLaKeHoach_Ngay}` }]}
    onPress={() => onPress(item)}
  />
);
