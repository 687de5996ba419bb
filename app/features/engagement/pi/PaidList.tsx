import { type ReactNode } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PeriodField } from '@/components/dates/PeriodField';
import type { Period } from '@/components/dates/PeriodSheet';
import { upToToday } from '@/components/dates/upToToday';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import dayjs from '@/utils/dates';

import { ContributionRow } from './ContributionRow';
import { canUpdateListContributor } from './permissions';
import { getListNuoiPi } from './requests';
import { NuoiPiSlice } from './slice';
import type { NuoiPiItem } from './types';

const renderContribution = ({ item }: { item: NuoiPiItem }) => <ContributionRow contribution={item} />;
const idOf = ({ id_NuoiPi }: NuoiPiItem) => id_NuoiPi;

interface Props {
  title: string;
  menu: ReactNode;
  tabs: ReactNode;
}

const lastMonth = (): Period => ({ from: dayjs().subtract(1, 'month'), to: dayjs() });

/** Payments into the fund and out of it; initially those of the last month. */
export function PaidList({ title, menu, tabs }: Props) {
  const { listNuoiPi } = useAppSelector(state => state.NuoiPi_Reducer);
  const { search, props } = useSearch('submit');
  const [{ from, to }, setPeriod] = useTodayDefaults(lastMonth);
  return (
    <PagedListScreen
      slice={NuoiPiSlice}
      title={title}
      search={{ ...props, placeHolder: 'Tìm kiếm ..', navRight: menu }}
      filters={
        <>
          {tabs}
          <PeriodField
            required
            kind="range"
            label="Thời gian"
            value={{ from, to }}
            max="today"
            onChange={setPeriod}
          />
        </>
      }
      query={{
        search,
        tuNgay: from.startOf('day').toISOString(),
        denNgay: to.endOf('day').toISOString(),
      }}
      held={listNuoiPi}
      ask={getListNuoiPi}
      idOf={idOf}
      renderItem={renderContribution}
    >
      {canUpdateListContributor() && (
        <FloatingButton
          label="Thêm đóng góp"
          onPress={() => {
            setPeriod(upToToday({ from, to }));
            navigate('CreateNuoiPi');
          }}
        />
      )}
    </PagedListScreen>
  );
}
