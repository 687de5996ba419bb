import { useAskFor } from '@/components/hooks/useAsk';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { storedUnits } from '@/components/select/units';
import { enteredFields } from '@/components/unsaved/differs';
import { mayReplace } from '@/components/unsaved/mayReplace';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { refusalsOf } from '@/utils/firstRefusal';
import { begunOf } from '@/utils/merge';

import { usePlanUnits } from '../plans/usePlanUnits';
import { onNewest, type PlanForm, planToSend, presentersOf } from './presenters';
import { getWholePlan, gradingRequests, onAddEmpGrading, onEditEmpGrading } from './requests';
import { EmpGradingSlice } from './slice';
import type { WholePlan } from './types';

const emptyPlan: PlanForm = { units: [], presenters: [] };
const formOf = (whole: WholePlan): PlanForm => ({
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
    const newest = await ask(getWholePlan(id));
    if (!newest) return undefined;
    const held = formOf(newest);
    const begun = begunOf(entered, known, held);
    const names = newest.emp_grading.txtBoPhanTiepNhan;
    // Of another unit other people present.
    if (enteredFields(entered, begun).includes('units')) {
      const replaced = enteredFields(held, begun).includes('units') ? [`Đơn vị: ${names}`] : [];
      if (!(await mayReplace(replaced))) return undefined;
      return onEditEmpGrading(planToSend(entered, catalogue.units, storedNames, id), done);
    }
    const { presenters, replaced } = onNewest(entered.presenters, begun.presenters, held.presenters);
    if (!(await mayReplace(replaced.map(({ hoTen, noiDungCaiTien }) => `${hoTen}: ${noiDungCaiTien}`))))
      return undefined;
    const plan = { units: held.units, presenters };
    return onEditEmpGrading(planToSend(plan, catalogue.units, names, id), done);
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
  const read = useReply<WholePlan>(
    answer =>
      idEmpGrading === undefined
        ? undefined
        : getWholePlan(idEmpGrading, whole => {
            form.fill(formOf(whole));
            answer(whole);
          }),
    { reloads: false },
  );
  /** The units as the back end names them: before the catalogue is there, nobody else can. */
  const storedNames = read.reply?.emp_grading.txtBoPhanTiepNhan ?? '';
  return { form, read, catalogue, storedNames };
}
