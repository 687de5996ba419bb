import { useAskFor } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { storedUnits } from '@/components/select/units';
import { mayReplace } from '@/components/unsaved/mayReplace';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { asText } from '@/utils/common';
import { refusalsOf } from '@/utils/firstRefusal';
import { begunOf, changedFields, inKnownWords } from '@/utils/merge';

import { codesOf } from '../plans/requests';
import { usePlanUnits } from '../plans/usePlanUnits';
import { onNewest, type PlanForm, planToSend, presentersOf } from './presenters';
import {
  getEmpGrading_Detail_OverViewAdmin,
  gradingRequests,
  onAddEmpGrading,
  onEditEmpGrading,
} from './requests';
import { EmpGradingSlice } from './slice';
import type { PlanDetail } from './types';

const emptyPlan: PlanForm = { units: [], presenters: [] };
const formOf = (whole: PlanDetail): PlanForm => ({
  units: storedUnits(whole.donViTiepNhan),
  presenters: presentersOf(whole.lines),
});

/** A plan that is made or changed. */
export function usePlanForm(idEmpGrading: number | undefined) {
  const leave = useLeave();
  const catalogue = usePlanUnits(gradingRequests);
  const ask = useAskFor();

  /** Colleagues may have changed it since. */
  const edit = async (entered: PlanForm, known: readonly PlanForm[], id: number, done: () => void) => {
    const newest = await ask(getEmpGrading_Detail_OverViewAdmin(id));
    if (!newest) return undefined;
    const held = inKnownWords(formOf(newest), [entered, ...known], { units: codesOf });
    const names = asText(newest.listed?.txtBoPhanTiepNhan);
    const begun = begunOf(entered, known, held);
    const isChanged = (plan: PlanForm) => changedFields(plan, begun).includes('units');
    // Of another unit other people present.
    if (held.units !== entered.units && isChanged(entered)) {
      if (isChanged(held) && !(await mayReplace([`Đơn vị: ${names}`]))) return undefined;
      return onEditEmpGrading(planToSend(entered, catalogue.units, storedNames, id), done);
    }
    const lists = known.map(version => version.presenters);
    const presenters = await onNewest(entered.presenters, lists, held.presenters);
    return onEditEmpGrading(planToSend({ ...held, presenters }, catalogue.units, names, id), done);
  };

  const form = useForm(emptyPlan, {
    about: idEmpGrading ?? 'new',
    refuse: ({ units, presenters }) =>
      refusalsOf({
        units: [!units.length, 'Bạn cần chọn đơn vị'],
        presenters: [!presenters.length, 'Bạn cần chọn đơn vị, sau đó chọn thêm nhân sự cần chấm điểm'],
      }),
    send: (entered, _, known) => {
      const done = (text: string) => void dialogs.tell('THÔNG BÁO', text, 'success').then(leave);
      if (idEmpGrading !== undefined) return edit(entered, known, idEmpGrading, () => done('Sửa thành công'));
      return onAddEmpGrading(planToSend(entered, catalogue.units, storedNames), () => {
        // It doesn't run yet.
        dispatch(EmpGradingSlice.actions.updateEmpGradingState({ isRunning: false }));
        done('Thêm mới thành công');
      });
    },
  });
  const read = useReply<PlanDetail>(
    answer =>
      idEmpGrading === undefined
        ? undefined
        : getEmpGrading_Detail_OverViewAdmin(idEmpGrading, whole => {
            form.fill(formOf(whole));
            answer(whole);
          }),
    { reloads: false },
  );
  /** The units as the back end names them: before the catalogue is there, nobody else can. */
  const storedNames = asText(read.reply?.listed?.txtBoPhanTiepNhan);
  return { form, read, catalogue, storedNames };
}
