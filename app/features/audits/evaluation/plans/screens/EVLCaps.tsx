/*
 * Lists the caps of one evaluation group for a range of days. `FixList` gets the reading and the
 * opening as functions, while this screen keeps the two filters, the evaluating unit and the kind
 * of evaluation, in its own state. Both are applied by `isShown` to caps already read, so a tap on
 * a chip sends no other parameters to the back end.
 */
import { useState } from 'react';

import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { badgeByClass } from '@/features/audits/auditPlans/classes';
import { FixList } from '@/features/audits/auditPlans/FixList';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { ALL, auditors, isShown, kinds } from '../caps';
import { DEVICES } from '../groups';
import { getListCaps } from '../requests';

export default function EVLCaps() {
  const { groupID } = useParams<'EVLCaps'>();
  // Only the chips change these two values. `DEVICES` has no chips, so there both stay at `ALL`.
  const [auditor, setAuditor] = useState(ALL);
  const [kind, setKind] = useState(ALL);
  return (
    <FixList
      title={Strings.screens.iqa.capTitle}
      read={(tuNgay, denNgay) => getListCaps(groupID, tuNgay, denNgay)}
      open={({ idThucTe, tenDonVi }) => navigate('EVLCapDetail', { cap: { idThucTe, tenDonVi } })}
      auditor={({ tenDonViDG }) => ['ĐV đánh giá', tenDonViDG]}
      badgeOf={badgeByClass}
      filters={
        groupID !== DEVICES && (
          <>
            <ChoiceChips
              label="Đơn vị đánh giá"
              inLine
              entries={auditors}
              isChosen={id => id === auditor}
              onPress={setAuditor}
            />
            <ChoiceChips
              label="Loại đánh giá"
              inLine
              entries={kinds}
              isChosen={id => id === kind}
              onPress={setKind}
            />
          </>
        )
      }
      shows={cap => isShown(cap, auditor, kind)}
    />
  );
}
