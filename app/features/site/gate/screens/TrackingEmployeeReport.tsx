import { useState } from 'react';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { BranchFilterModal } from '@/features/ideas/golden/BranchFilterModal';
import { useBranches } from '@/features/ideas/golden/useBranches';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { CartCard } from '../CartCard';
import { canAdminTrackingEmp } from '../permissions';
import { getReportByListChiNhanh } from '../requests';
import { TrackingEmployeeSlice } from '../slice';
import type { TrackingEmpReportItem } from '../types';

const ALL = 'all';

const placeOf = ({ tenChiNhanh, soDay }: TrackingEmpReportItem) => `${tenChiNhanh}: Dãy ${soDay}`;
const padded = { contentContainerStyle: { padding: scaleSize(10) } };
const renderCart = ({ item }: { item: TrackingEmpReportItem }) => <CartCard cart={item} />;

/** The carts of the chosen branches, by where they stand. */
export default function TrackingEmployeeReport() {
  const { data, lstMaChiNhanh } = useAppSelector(state => state.TrackingEmployeeReducer);
  const branches = useBranches();
  const [filtering, setFiltering] = useState(false);
  const mayChoose = canAdminTrackingEmp();
  const chosen = lstMaChiNhanh === ALL ? [] : lstMaChiNhanh.split(',').filter(Boolean);
  const open = () => setFiltering(true);
  return (
    <PagedListScreen
      slice={TrackingEmployeeSlice}
      title="Báo cáo"
      search={{ navRight: mayChoose && <FilterIconButton filtered={chosen.length > 0} onPress={open} /> }}
      query={lstMaChiNhanh ? { lstMaChiNhanh } : undefined}
      held={data}
      ask={getReportByListChiNhanh}
      renderItem={renderCart}
      renderList={list => <SectionedRows {...list} sectionOf={placeOf} sectionListProps={padded} />}
    >
      {!lstMaChiNhanh &&
        (mayChoose ? (
          <EmptyState
            text="Chọn chi nhánh để xem báo cáo"
            nextStep={{ label: 'Chọn chi nhánh', onPress: open }}
          />
        ) : (
          <EmptyState text="Bạn chưa có quyền xem báo cáo của các chi nhánh" />
        ))}
      <BranchFilterModal
        visible={filtering}
        onClose={() => setFiltering(false)}
        dsDonVi={branches}
        chosen={chosen}
        onApply={codes =>
          dispatch(
            TrackingEmployeeSlice.actions.updateTrackingEmployeeState({
              lstMaChiNhanh: codes.join(',') || ALL,
            }),
          )
        }
      />
    </PagedListScreen>
  );
}
