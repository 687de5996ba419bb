import { SearchableSelect } from '@/components/select/SearchableSelect';
import { useAppSelector } from '@/store/hooks';
import { AppMetrics } from '@/theme';

import { solvedBy } from './results';
import type { QALeaderCriterionRow } from './types';

interface Props {
  row: QALeaderCriterionRow;
  onChange: (solved: ReturnType<typeof solvedBy>) => void;
}

/** Selects the solutions for an error. They are grouped by cause, so that one choice sets both. */
export function SolutionField({ row: { dataGiaiPhap }, onChange }: Props) {
  const causes = useAppSelector(state => state.QALeaderReducer.nguyenNhan_GiaiPhap);
  return (
    <SearchableSelect
      title="Nguyên nhân và giải pháp"
      searchLabel="Nguyên nhân và giải pháp"
      placeholder="Chọn nguyên nhân và giải pháp"
      items={causes}
      multiple
      allowSearch={causes.length > 10}
      sectionOf={({ nguyenNhan }) => nguyenNhan}
      renderItemText={({ giaiPhap }) => giaiPhap}
      selectedItems={dataGiaiPhap}
      checkSelected={(held, { id_GiaiPhap }) => held.some(other => other.id_GiaiPhap === id_GiaiPhap)}
      onSelected={selection => onChange(solvedBy(selection))}
      style={{ minHeight: AppMetrics.thumb }}
    />
  );
}
