/*
 * Binds one improvement check to the shared criteria screen. `useCheck` supplies the form, figures
 * and saving, and the change buttons work on the same sheet, with one permission governing both
 * editing and removal.
 */
import { changeButtons } from '@/components/criteria/changeButtons';
import { CriteriaScreen } from '@/components/criteria/CriteriaScreen';
import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { useParams } from '@/navigation/useParams';
import replaceChiNhanh from '@/utils/shorteners';

import { ImprovementCheckRow } from '../ImprovementCheckRow';
import { canCheckTechnology } from '../permissions';
import { onKTTT_DeleteKetQua } from '../requests';
import { useCheck } from '../useCheck';

/** Whether a branch uses the devices that make sewing easier. */
export default function TechnologyImprovementCheckDetail() {
  const { data } = useParams<'TechnologyImprovementCheckDetail'>();
  // Overrides whatever the route carries: an improvement check is about a whole branch, which is
  // written as team 0 and an empty item. Both values also help to identify a new check.
  const check = useCheck({ ...data, maHang: '', phongBanId: 0 });
  return (
    <CriteriaScreen
      {...check}
      title={replaceChiNhanh(data.tenChiNhanh)}
      header={<CriteriaSubject of={check.about} />}
      renderRow={ImprovementCheckRow}
      decisions={changeButtons(check.sheet, {
        mayEdit: canCheckTechnology,
        mayRemove: canCheckTechnology,
        remove: onKTTT_DeleteKetQua,
      })}
    />
  );
}
