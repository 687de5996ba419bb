/*
 * Switches between the list of paid contributions and that of unpaid ones, under one title, menu
 * and tab bar. The tab state lives here and the bar is passed down, so it outlasts the list being
 * swapped.
 */
import { useState } from 'react';

import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { navigate } from '@/navigation/NavigationService';

import { PaidList } from '../PaidList';
import { canViewListContributor } from '../permissions';
import { UnpaidList } from '../UnpaidList';

const PAID = 1;
const UNPAID = 2;

const entries = [
  { text: 'Danh mục lỗi vi phạm', onPress: () => navigate('NuoiPi_LoiThuongGap') },
  { text: 'Báo cáo', onPress: () => navigate('NuoiPi_Chot') },
  { text: 'Bảng xếp hạng năm', onPress: () => navigate('NuoiPi_Chot') },
];

/** The fund: what was paid, and what is still to be paid. */
export default function NuoiPi() {
  const [tab, setTab] = useState(PAID);
  // The two are different component types, so React unmounts one and mounts the other on a switch,
  // and local state of the list is lost.
  const List = tab === PAID ? PaidList : UnpaidList;
  return (
    <List
      title="Danh sách nuôi Pi"
      menu={canViewListContributor() ? <HeaderMenu entries={entries} /> : undefined}
      tabs={
        <SegmentedHeader
          listItem={[
            { id: PAID, name: 'ĐÃ NUÔI' },
            { id: UNPAID, name: 'CHƯA NUÔI' },
          ]}
          value={tab}
          onSelectedItem={setTab}
        />
      }
    />
  );
}
