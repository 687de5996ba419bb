import type { ReactElement } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { get_KTTT_ListKiemTraByDonViID } from './requests';
import { TechnologySlice } from './slice';
import type { ListedCheck, ListedChecks } from './types';

interface Props {
  dataSource: ListedChecks;
  /** Define it with `useCallback`. */
  renderCheck: (row: { item: ListedCheck; index: number }) => ReactElement;
}

const dayOf = ({ ngayKiemTra }: ListedCheck) => phrase`Ngày ${ngayKiemTra}`;
const idOf = ({ id_KiemTra }: ListedCheck) => String(id_KiemTra);

/** The checks of a branch in a month, day by day. */
export function CheckList({ dataSource, renderCheck }: Props) {
  const checks = useFetch(get_KTTT_ListKiemTraByDonViID(dataSource));
  return (
    <FeatureScreen
      slice={TechnologySlice}
      title={phrase`${replaceChiNhanh(dataSource.tenDonVi)} - ${dataSource.thangKiemTra}`}
    >
      <SectionedRows
        data={checks.data?.results ?? []}
        sectionOf={dayOf}
        renderItem={renderCheck}
        keyExtractor={idOf}
        dataSource={checks}
      />
    </FeatureScreen>
  );
}
