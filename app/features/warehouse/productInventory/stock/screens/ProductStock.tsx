import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { BranchField } from '@/components/select/BranchField';
import { useAppSelector } from '@/store/hooks';

import { texts as fabricTexts } from '../../../smartInventory/texts';
import { useBranch } from '../../branch';
import { texts } from '../../texts';
import { getDataProductStock } from '../requests';
import { ProductStockSlice } from '../slice';
import { StockHead, StockList } from '../StockList';

/** Stock of a branch by item, with the locations. */
export default function ProductStock() {
  const { listStock, listChiNhanh } = useAppSelector(state => state.ProductStockReducer);
  const [branch, setBranch, branchRead] = useBranch();
  const { search, props } = useSearch('type');
  return (
    <PagedListScreen
      slice={ProductStockSlice}
      title={fabricTexts.stock}
      search={{ ...props, placeHolder: texts.searchMaHang }}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <StockHead />
        </>
      }
      // No search in the query, as the rows are filtered on the phone.
      query={branchRead ? { maCN: branch.maCN, search: '' } : undefined}
      held={listStock}
      ask={getDataProductStock}
      idOf={({ maHang, po_no }) => `${maHang} ${po_no}`}
      reloads={false}
      renderList={list => <StockList {...list} search={search} />}
    />
  );
}
