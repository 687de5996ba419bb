import { type ReactNode, useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { textMatches } from '@/utils/vietnamese';

import { DebtorCard } from './DebtorCard';
import { getListChuaNuoiPi } from './requests';
import { NuoiPiSlice } from './slice';
import type { ChuaNuoiPiItem } from './types';

const renderDebtor = ({ item }: { item: ChuaNuoiPiItem }) => <DebtorCard debtor={item} />;
/** Key of a debtor. It doesn't include the violations, so the card stays expanded when one of them is paid. */
const keyOf = ({ hoTen, tenPhongban, tenDonVi }: ChuaNuoiPiItem) => `${hoTen} ${tenPhongban} ${tenDonVi}`;

interface Props {
  title: string;
  menu: ReactNode;
  tabs: ReactNode;
}

/** Who still has to pay, and for what. */
export function UnpaidList({ title, menu, tabs }: Props) {
  const { search, props } = useSearch('type');
  const debtors = useFetch(getListChuaNuoiPi());
  const found = useMemo(
    () =>
      debtors.data?.filter(({ hoTen, tenDonVi, tenPhongban, tenLoi }) =>
        [hoTen, tenDonVi, tenPhongban, tenLoi].some(text => textMatches(text, search)),
      ),
    [debtors.data, search],
  );
  const header = (
    <SearchHeader
      {...props}
      title={title}
      placeHolder="Tìm kiếm nhân sự, chi nhánh ..."
      goBack={useWayBack()}
      navRight={menu}
    />
  );
  return (
    <FeatureScreen slice={NuoiPiSlice} title={title} header={header}>
      {tabs}
      <AppFlatList
        data={found}
        renderItem={renderDebtor}
        keyExtractor={keyOf}
        dataSource={debtors}
        onRefresh={debtors.reload}
      />
    </FeatureScreen>
  );
}
