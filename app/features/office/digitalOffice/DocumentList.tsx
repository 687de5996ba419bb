import { useCallback } from 'react';

import { SectionedRows } from '@/components/lists/SectionedRows';
import { usePagedList } from '@/components/lists/usePagedList';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';

import { VPS_traCuu_Chung } from './actions';
import { DocumentCard } from './DocumentCard';
import { listOf } from './rules';
import type { VPSDocumentItem, VPSSearch } from './types';

const ask = (search: VPSSearch, loadMore: boolean) => VPS_traCuu_Chung(loadMore, search);
const dayOf = ({ ThoiGianGui }: VPSDocumentItem) => formatDate(ThoiGianGui, 'DD/MM/YYYY');
const keyExtractor = ({ ID_Nguon, ID }: VPSDocumentItem) => `${ID_Nguon} ${ID}`;

interface Props {
  search: Omit<VPSSearch, 'size'>;
  /** Define it outside the component. */
  onOpen: (document: VPSDocumentItem) => void;
  /** Reloads other data when the user refreshes the list. */
  onRefresh?: () => void;
}

/** What a search has found, under the days on which it was sent. */
export function DocumentList({ search, onOpen, onRefresh }: Props) {
  const { requesting, [listOf(search)]: held } = useAppSelector(state => state.VPS_Reducer);
  const list = usePagedList({ ...held, requesting }, ask, { ...search, size: 20 });
  const renderDocument = useCallback(
    ({ item }: { item: VPSDocumentItem }) => <DocumentCard item={item} onPress={() => onOpen(item)} />,
    [onOpen],
  );
  return (
    <SectionedRows
      {...list}
      // Removes the list's own "reload" button, which would reload only the list.
      nextStep={undefined}
      onRefresh={() => {
        list.onRefresh();
        onRefresh?.();
      }}
      sectionOf={dayOf}
      keyExtractor={keyExtractor}
      renderItem={renderDocument}
    />
  );
}
