/*
 * Creates an evaluation plan in two or three steps on one route. Which step shows follows from
 * what the form already holds: without `about` it is `PlanForm`, then `CriteriaPicker`, and for
 * the `SOCIAL` group `FolderPicker` last. Nothing is sent before the last step submits the form.
 */
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { CriteriaPicker, nothingPicked, type Picked } from '@/features/audits/auditPlans/CriteriaPicker';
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

/** Input of all steps. */
interface Entered extends Picked {
  /**
   * Stays unset until the first step is finished, which is how the render below knows where the
   * user is. `criteria` works the same way for the second step.
   */
  about?: PlanDays & PlanAbout;
  criteria?: Pick<NewPlan, 'boTieuChiID' | 'tieuChi'>;
  thuMuc: readonly number[];
}

/** A new plan, what it checks, and which documents the branch has to supply: stored all at once. */
export default function EVLCreate() {
  const { groupID, date } = useParams<'EVLCreate'>();
  const lists = useFetch(getCreateListInit(), { reloads: false });
  const leave = useCloseScreen();
  // Ties the entered data to a group and a month: group 1 with the date 2025-03-14 gives `[1,
  // '03/2025']`. Without a date, dayjs takes the current day.
  const newIn = [groupID, dayjs(date).format('MM/YYYY')];
  const texts = Strings.screens.evaluation;
  const form = useForm<Entered>(
    { ...nothingPicked, thuMuc: [] },
    {
      about: newIn,
      // `PlanForm` has a draft of its own.
      name: 'steps',
      // Sends nothing unless both earlier steps are filled in. `thuMuc` may be empty, as it is for
      // groups that choose no folders.
      send: ({ about, criteria, thuMuc }) =>
        about &&
        criteria &&
        createEvaluationPlanV2(groupID, { ...about, ...criteria, thuMuc }, () => {
          AppGlobals.showToast({ type: 'success', text1: Strings.common.defaultSuccessTitle });
          leave();
        }),
    },
  );
  const { about, criteria } = form.value;

  if (!about)
    return (
      <FeatureScreen title={texts.createPlan}>
        <PlanForm
          about={newIn}
          day={dayjs(date)}
          choices={choicesOf(lists)}
          send={(days, chosen) => form.change({ about: { ...days, ...planAbout(chosen) } })}
        />
      </FeatureScreen>
    );
  // Storing `criteria` is enough to move a `SOCIAL` plan on to the folders, since this condition
  // then turns true.
  return criteria && groupID === SOCIAL ? (
    <FeatureScreen title={texts.selectFileFolder}>
      <FolderPicker
        form={form}
        dataSource={lists}
        onPicked={thuMuc => {
          // The folders go into the form before it is submitted, because `send` reads them from
          // there.
          form.change({ thuMuc });
          form.submit();
        }}
      />
    </FeatureScreen>
  ) : (
    <FeatureScreen title={texts.selectCriteria}>
      <CriteriaPicker
        form={form}
        readSets={() => loadDSBoTieuChi(groupID)}
        readCriteria={loadDSTieuChi}
        noneCode="EVAL_00"
        onPicked={(boTieuChiID, tieuChi) => {
          // For `SOCIAL` this only stores the choice and the folder step submits later. Other
          // groups have no further step, so they submit here.
          form.change({ criteria: { boTieuChiID, tieuChi } });
          if (groupID !== SOCIAL) form.submit();
        }}
      />
    </FeatureScreen>
  );
}
