/*
 * Shows the waiting or the matched items as a paged list, grouped by branch. The `list` prop picks
 * both the part of the store to read and the tab number to request, so the keys of `lists` must
 * match those of the reducer's state.
 */
import type { ListRenderItem } from 'react-native';

import { SectionedRows } from '@/components/lists/SectionedRows';
import { usePagedList } from '@/components/lists/usePagedList';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { cardList, RoomCard } from '../RoomCard';
import { getListBtp_TrangChinh, type MatchState } from './requests';
import type { BtpMaHangItem } from './types';

/**
 * Called once per tab when the module loads, so `renderItem` stays the same function between
 * renders. The tab number goes along to the detail screen.
 */
const itemIn =
  (indexTab: MatchState): ListRenderItem<BtpMaHangItem> =>
  ({ item }) => (
    <RoomCard
      title={`Mã hàng: ${item.maHang}`}
      lines={[]}
      figures={[
        { label: 'Số sản phẩm đã phối kiện', value: `${item.soSanPham_PhoiKien} / ${item.sl_SanPham}` },
      ]}
      onPress={() => navigate('Cut_BTPDetail', { indexTab, dataPlan: item })}
    />
  );
const lists = {
  waiting: { indexTab: 1, renderItem: itemIn(1) },
  matched: { indexTab: 2, renderItem: itemIn(2) },
} as const;

const branchOf = ({ tenChiNhanh }: BtpMaHangItem) => tenChiNhanh;
/**
 * The branch is part of the key because the same `maHang` can occur in several branches.
 */
const keyOf = ({ maChiNhanh, maHang }: BtpMaHangItem) => `${maChiNhanh} ${maHang}`;
const padded = { contentContainerStyle: cardList };

interface Props {
  list: keyof typeof lists;
  search: string;
}

export function MatchingItems({ list, search }: Props) {
  const { requesting, [list]: held } = useAppSelector(state => state.CuttingBtpReducer);
  const { indexTab, renderItem } = lists[list];
  const query = { indexTab, textSearch: search };
  return (
    <SectionedRows
      {...usePagedList({ ...held, requesting }, getListBtp_TrangChinh, query)}
      renderItem={renderItem}
      keyExtractor={keyOf}
      sectionOf={branchOf}
      sectionListProps={padded}
    />
  );
}
