/*
 * Offers two pages under one search field: the receipts of a day and the rolls in stock. The
 * search text is held here and handed to whichever page is rendered, so it survives a change of
 * tab.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { TabPages } from '@/components/screens/TabPages';
import { Strings } from '@/i18n';

import { CottonReceiptsByDate } from '../CottonReceiptsByDate';
import { CottonStockList } from '../CottonStockList';
import { CottonDiagramSlice } from '../slice';

/**
 * `as const` keeps the keys as literals, from which the type of `tab` is derived. A further tab
 * needs its own branch in `renderPage`, where any key but 'awaited' leads to the stock.
 */
const tabs = [
  { key: 'awaited', label: 'Chờ nhập kho' },
  { key: 'stored', label: 'Đã nhập kho' },
] as const;

/** The receipts of a day, and what is in stock. */
export default function CottonListContainer() {
  const navigation = useNavigation();
  const { search, props } = useSearch('type');
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('awaited');
  const title = Strings.screens.cotton.cottonList;
  const header = (
    <SearchHeader title={title} goBack={navigation.goBack} placeHolder="Tìm kiếm theo mã hàng" {...props} />
  );
  return (
    <FeatureScreen slice={CottonDiagramSlice} title={title} header={header}>
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={setTab}
        renderPage={key =>
          key === 'awaited' ? <CottonReceiptsByDate search={search} /> : <CottonStockList search={search} />
        }
      />
    </FeatureScreen>
  );
}
