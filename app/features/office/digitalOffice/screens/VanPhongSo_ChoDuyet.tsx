/*
 * Shows two tabs of documents, the waiting and the decided ones, through the same list component.
 * The chosen tab determines the search, and with it which list of the slice is filled. Touching a
 * row opens the screen for decisions.
 */
import { useState } from 'react';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';

import { DocumentList } from '../DocumentList';
import { VPSSlice } from '../slice';
import type { VPSDocumentItem } from '../types';

/**
 * The keys are also sent as `status_route`, so they can't be renamed freely. The first tab is the
 * one shown at the start.
 */
const tabs = [
  { key: 'VanPhongSo_ChoDuyet_pending', label: 'Chưa duyệt' },
  { key: 'VanPhongSo_ChoDuyet_finish', label: 'Đã duyệt' },
] as const;
type Tab = (typeof tabs)[number]['key'];

const open = ({ ID, ID_Nguon }: VPSDocumentItem) =>
  navigate('VanPhongSo_ChoDuyetDetail', { data: { Id_VanBan: ID, ID_Nguon } });

/**
 * Zeros and empty text leave the search unrestricted; `choDuyet` is true for the first tab and
 * false for the second.
 */
const VPSPendingList = ({ tab }: { tab: Tab }) => (
  <DocumentList
    search={{
      idNguon: 0,
      idBoPhan: 0,
      idLoaiVanBan: 0,
      noiDung: '',
      status_route: tab,
      choDuyet: tab === 'VanPhongSo_ChoDuyet_pending',
    }}
    onOpen={open}
  />
);

/** What waits for the user's decision, and what has been decided. */
export default function VanPhongSo_ChoDuyet() {
  const [tab, setTab] = useState<Tab>(tabs[0].key);
  const requesting = useAppSelector(state => state.VPS_Reducer.requesting);
  return (
    <FeatureScreen slice={VPSSlice} title="Chờ duyệt" busy={false}>
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={chosen => {
          // The tab changes in any case; just the reload depends on `requesting`.
          setTab(chosen);
          // Doesn't reload while a request is in flight.
          if (!requesting) reloadShown();
        }}
        renderPage={shown => <VPSPendingList tab={shown} />}
      />
    </FeatureScreen>
  );
}
