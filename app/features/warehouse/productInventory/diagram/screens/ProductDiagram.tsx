import { useCallback, useState } from 'react';

import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { LocationCell } from '@/components/locations/LocationCell';
import { LocationDiagram } from '@/components/locations/LocationDiagram';
import { BranchField } from '@/components/select/BranchField';
import { navigate } from '@/navigation/NavigationService';
import { dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { requestKeyOf } from '@/store/pagedList';
import { AppColors } from '@/theme';

import { useBranch } from '../../branch';
import { texts } from '../../texts';
import { fillOf, linesOf, titleOf } from '../diagram';
import { getListProductDiagram } from '../requests';
import { ProductDiagramSlice } from '../slice';
import type { TrucQuanItem } from '../types';

export default function ProductDiagram() {
  const { listTrucQuan, listChiNhanh } = useAppSelector(state => state.ProductDiagramReducer);
  const [branch, setBranch, branchRead] = useBranch();
  const { search, props } = useSearch('submit');
  const { maCN } = branch;
  const query = { maCN, type: 1, search };
  // Pull to refresh sends the query without `type`. Its response counts as one to the normal query.
  const pulled = getListProductDiagram({ maCN, search }, false);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await dispatchAndWait(pulled);
    setRefreshing(false);
  };
  const isPulled = listTrucQuan.requestKey === requestKeyOf(pulled);
  const answers = isPulled ? requestKeyOf(getListProductDiagram(query, false)) : listTrucQuan.requestKey;
  const renderCell = useCallback(
    (cell: TrucQuanItem) => (
      <LocationCell
        name={cell.ma_ViTriKho}
        stripColor={AppColors.deepAccent}
        lines={linesOf(cell)}
        fill={fillOf(cell)}
        onPress={() => navigate('ProductDiagramDetail', { id_ViTriKho: cell.id_ViTriKho, ...branch })}
      />
    ),
    [branch],
  );
  return (
    <PagedListScreen
      slice={ProductDiagramSlice}
      title={texts.visualProduct}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
      }
      query={branchRead ? query : undefined}
      held={{ ...listTrucQuan, requestKey: answers }}
      ask={getListProductDiagram}
      idOf={({ id_ViTriKho }) => id_ViTriKho}
      renderList={({ data, ...list }) => (
        <LocationDiagram
          {...list}
          cells={data}
          columns={2}
          titleOf={titleOf}
          renderCell={renderCell}
          search={search}
          refreshing={refreshing}
          onRefresh={() => void refresh()}
        />
      )}
    />
  );
}
