import { useCallback, useState } from 'react';

import { CheckMonths } from '@/components/criteria/CheckMonths';
import { useFetch } from '@/components/hooks/useFetch';
import { navigate } from '@/navigation/NavigationService';

import { newCheck } from './newCheck';
import { get_KTTT_Main } from './requests';
import { TechnologySlice } from './slice';
import { TechFilterModal } from './TechFilterModal';
import type { CheckKind, KTTTMainItem } from './types';

interface Props {
  kind: CheckKind;
  title: string;
  list: 'Tech_OperationCheck_List' | 'Tech_ImprovementCheck_List';
  detail: 'TechnologyOperationCheckDetail' | 'TechnologyImprovementCheckDetail';
  mayAdd: boolean;
}

/** The checks of a kind, by month and branch. */
export function CheckSummary({ kind, title, list, detail, mayAdd }: Props) {
  const months = useFetch(get_KTTT_Main(kind));
  const [choosing, setChoosing] = useState(false);
  const openMonth = useCallback(
    (month: KTTTMainItem) => navigate(list, { data: { idLoaiKiem: kind, ...month } }),
    [kind, list],
  );
  return (
    <CheckMonths
      slice={TechnologySlice}
      title={title}
      dataSource={months}
      onOpen={openMonth}
      onAdd={mayAdd ? () => setChoosing(true) : undefined}
    >
      <TechFilterModal
        kind={kind}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onApply={chosen => navigate(detail, { data: newCheck(kind, chosen) })}
      />
    </CheckMonths>
  );
}
