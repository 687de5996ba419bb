import type { ReactElement } from 'react';

import { useReply } from '@/components/hooks/useReply';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { get_KTTT_ListKiemTraByDonViID } from './requests';
import { TechnologySlice } from './slice';
import type { ListedCheck, ListedChecks } from './types';

interface Props {
  of: ListedChecks;
  /** Define it with `useCallback`. */
  renderCheck: (row: { item: ListedCheck; index: number }) => ReactElement;
}

const dayOf = ({ ngayKiemTra }: ListedCheck) => phrase`Ngày ${ngayKiemTra}`;
const idOf = ({ id_KiemTra }: ListedCheck) => String(id_KiemTra);

/** The checks of a branch in a month, day by day. */
export function CheckList({ of, renderCheck }: Props) {
  const checks = useReply(get_KTTT_ListKiemTraByDonViID(of));
  return (
    <FeatureScreen
      slice={TechnologySlice}
      title={phrase`${replaceChiNhanh(of.tenDonVi)} - ${of.thangKiemTra}`}
    >
      <SectionedRows
        data={checks.reply?.results ?? []}
        sectionOf={dayOf}
        renderItem={renderCheck}
        keyExtractor={idOf}
        of={checks}
      />
    </FeatureScreen>
  );
}
