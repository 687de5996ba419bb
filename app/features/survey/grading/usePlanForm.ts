import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { storedUnits } from '@/components/select/units';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';
import { refusalsOf } from '@/utils/firstRefusal';

import { usePlanUnits } from '../plans/usePlanUnits';
import { type PlanForm, planToSend, presentersOf } from './presenters';
import { getWholePlan, gradingRequests, onAddEmpGrading, onEditEmpGrading } from './requests';
import { EmpGradingSlice } from './slice';
import type { WholePlan } from './types';

const emptyPlan: PlanForm = { units: [], presenters: [] };

/** A plan that is made or changed. */
export function usePlanForm(idEmpGrading: number | undefined) {
  const leave = useLeave();
  const catalogue = usePlanUnits(gradingRequests);
  const form = useForm(emptyPlan, {
    refuse: ({ units, presenters }) =>
      refusalsOf({
        units: [!units.length, 'Bạn cần chọn đơn vị'],
        presenters: [!presenters.length, 'Bạn cần chọn đơn vị, sau đó chọn thêm nhân sự cần chấm điểm'],
      }),
    send: entered => {
      const body = planToSend(entered, catalogue.units, storedNames, idEmpGrading);
      const done = (text: string) => void dialogs.tell('THÔNG BÁO', text, 'success').then(leave);
      if (idEmpGrading !== undefined) return onEditEmpGrading(body, () => done('Sửa thành công'));
      return onAddEmpGrading(body, () => {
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
            form.fill({ units: storedUnits(whole.donViTiepNhan), presenters: presentersOf(whole.lines) });
            answer(whole);
          }),
    { reloads: false },
  );
  /** The units as the back end names them: before the catalogue is there, nobody else can. */
  const storedNames = read.reply?.emp_grading.txtBoPhanTiepNhan ?? '';
  return { form, read, catalogue, storedNames };
}
