import type { ListRenderItem } from 'react-native';

import { usePersistedState } from '@/components/hooks/usePersistedState';
import { useSearch } from '@/components/hooks/useSearch';
import { IconBadge } from '@/components/icons/IconBadge';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { BranchField } from '@/components/select/BranchField';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { AppAction } from '@/store/createReducer';
import { useAppSelector } from '@/store/hooks';
import type { PagedList } from '@/store/pagedList';
import { AppColors } from '@/theme';

import type { ChiNhanh } from '../types';
import { DeviceTransferSlice } from './slice';
import type { DeviceFilter } from './types';

interface Props<T> {
  title: string;
  held: PagedList<T>;
  ask: (param: DeviceFilter, loadMore: boolean) => AppAction;
  idOf: (row: T) => number;
  renderItem: ListRenderItem<T>;
  statuses: { id: number; name: string }[];
  /** Option for all branches. */
  anyBranch: ChiNhanh;
  /** Storage keys for the chosen branch and status. */
  branchKey: string;
  statusKey: string;
}

/** The list of either kind of document. */
export function DocumentList<T>({ statuses, anyBranch, branchKey, statusKey, ...list }: Props<T>) {
  const { listChiNhanh } = useAppSelector(state => state.DeviceTransferReducer);
  const [branch, setBranch, branchRead] = usePersistedState(branchKey, anyBranch);
  const [status, setStatus, statusRead] = usePersistedState(statusKey, statuses[0]);
  const { search, props } = useSearch('submit');
  const query = { maCN: branch.maCN, trangThai: status.id, search };
  return (
    <PagedListScreen
      {...list}
      slice={DeviceTransferSlice}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      query={branchRead && statusRead ? query : undefined}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <ChoiceField
            required
            label="Trạng thái"
            items={statuses}
            value={status}
            idOf={({ id }) => id}
            textOf={({ name }) => name}
            onChange={setStatus}
          />
        </>
      }
    />
  );
}

export const DocumentIcon = () => <IconBadge name="swap-horizontal" background={AppColors.success} />;
