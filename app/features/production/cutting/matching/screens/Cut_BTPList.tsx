import { useState } from 'react';
import type { ListRenderItem } from 'react-native';

import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { cardList, RoomCard } from '../../RoomCard';
import type { MatchState } from '../requests';
import { getListBtp_TrangChinh } from '../requests';
import { CuttingBtpSlice } from '../slice';
import type { BtpMaHangItem } from '../types';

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
const renderItem = { 1: itemIn(1), 2: itemIn(2) };
const branchOf = ({ tenChiNhanh }: BtpMaHangItem) => tenChiNhanh;

const padded = { contentContainerStyle: cardList };

export default function Cut_BTPList() {
  const { titleList, titleChuaPhoi, titleDaPhoi } = Strings.screens.CuttingPhoiKienBTP;
  const { data } = useAppSelector(state => state.CuttingBtpReducer);
  const { search, props } = useSearch('pause');
  const [indexTab, setTab] = useState<MatchState>(1);
  return (
    <PagedListScreen
      slice={CuttingBtpSlice}
      title={titleList}
      search={{ ...props, placeHolder: Strings.screens.CuttingProgress.placeSearch }}
      filters={
        <SegmentedHeader<MatchState>
          listItem={[
            { id: 1, name: titleChuaPhoi },
            { id: 2, name: titleDaPhoi },
          ]}
          value={indexTab}
          onSelectedItem={setTab}
        />
      }
      query={{ indexTab, textSearch: search }}
      held={data}
      ask={getListBtp_TrangChinh}
      idOf={({ maChiNhanh, maHang }) => `${maChiNhanh} ${maHang}`}
      renderItem={renderItem[indexTab]}
      renderList={list => <SectionedRows {...list} sectionOf={branchOf} sectionListProps={padded} />}
    />
  );
}
