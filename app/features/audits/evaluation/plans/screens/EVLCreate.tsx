import { useState } from 'react';

import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useUnsaved } from '@/components/unsaved/unsaved';
import { CriteriaPicker } from '@/features/audits/auditPlans/CriteriaPicker';
import { type PlanDays, PlanForm } from '@/features/audits/auditPlans/PlanForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import dayjs from '@/utils/dates';

import { choicesOf, planAbout } from '../choices';
import { FolderPicker } from '../FolderPicker';
import { SOCIAL } from '../groups';
import { createEvaluationPlanV2, getCreateListInit, loadDSBoTieuChi, loadDSTieuChi } from '../requests';
import type { NewPlan, PlanAbout } from '../types';

/** What has been said of the plan in the steps before. */
interface Said {
  about?: PlanDays & PlanAbout;
  criteria?: Pick<NewPlan, 'boTieuChiID' | 'tieuChi'>;
}

/** A new plan, what it checks, and which documents the branch has to supply: stored all at once. */
export default function EVLCreate() {
  const { groupID, date } = useParams<'EVLCreate'>();
  const lists = useReply(getCreateListInit(), { reloads: false });
  const [{ about, criteria }, setSaid] = useState<Said>({});
  useUnsaved(about !== undefined);
  const leave = useLeave();
  const texts = Strings.screens.evaluation;

  if (!about)
    return (
      <FeatureScreen title={texts.createPlan}>
        <PlanForm
          day={dayjs(date)}
          choices={choicesOf(lists)}
          send={(days, chosen) => setSaid({ about: { ...days, ...planAbout(chosen) } })}
        />
      </FeatureScreen>
    );
  const create = (plan: Pick<NewPlan, 'boTieuChiID' | 'tieuChi' | 'thuMuc'>) =>
    createEvaluationPlanV2(groupID, { ...about, ...plan }, () => {
      AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessTitle });
      leave();
    });
  return criteria ? (
    <FeatureScreen title={texts.selectFileFolder}>
      <FolderPicker of={lists} send={thuMuc => create({ ...criteria, thuMuc })} />
    </FeatureScreen>
  ) : (
    <FeatureScreen title={texts.selectCriteria}>
      <CriteriaPicker
        readSets={() => loadDSBoTieuChi(groupID)}
        readCriteria={loadDSTieuChi}
        noneCode="EVAL_00"
        send={(boTieuChiID, tieuChi) => {
          if (groupID !== SOCIAL) return create({ boTieuChiID, tieuChi, thuMuc: [] });
          return setSaid({ about, criteria: { boTieuChiID, tieuChi } });
        }}
      />
    </FeatureScreen>
  );
}
