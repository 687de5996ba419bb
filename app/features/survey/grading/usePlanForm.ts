/*
 * Holds the form for a new or an existing plan. For an existing one, `read` loads the plan and
 * fills the fields the user hasn't touched. On saving, `edit` loads it again, combines what was
 * entered with the newest version and sends the whole plan; a new plan is sent straight away.
 * `undefined` in a form means "not loaded", whereas an empty list means "nothing chosen", and the
 * checks rely on that difference.
 */
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useFetchOnDemand } from '@/components/hooks/useLoadOnDemand';
import { storedUnits } from '@/components/select/units';
import { confirmOverwrite } from '@/conflicts/confirmOverwrite';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { asText } from '@/utils/common';
import { changedFields, mergeBaseOf } from '@/utils/merge';
import { collectErrors } from '@/utils/validation';

import { usePlanUnits } from '../plans/usePlanUnits';
import { inOwnWords, onNewest, type PlanForm, planToSend, presentersOf, type WholePlan } from './presenters';
import {
  getEmpGrading_Detail_OverViewAdmin,
  gradingRequests,
  onAddEmpGrading,
  onEditEmpGrading,
} from './requests';
import { EmpGradingSlice } from './slice';
import type { PlanDetail } from './types';

const NO_UNIT = 'Bạn cần chọn đơn vị';
const emptyPlan: WholePlan = { units: [], presenters: [] };
const unreadPlan: PlanForm = { units: undefined, presenters: undefined };
/**
 * Leaves out a part that couldn't be loaded instead of making it an empty list, which would look
 * as if the plan had no units or presenters.
 */
const formOf = ({ donViTiepNhan, lines }: PlanDetail): PlanForm => ({
  ...(donViTiepNhan && { units: storedUnits(donViTiepNhan) }),
  ...(lines && { presenters: presentersOf(lines) }),
});

/** A plan that is made or changed. */
export function usePlanForm(idEmpGrading: number | undefined) {
  const leave = useCloseScreen();
  const catalogue = usePlanUnits(gradingRequests);
  const ask = useFetchOnDemand();

  /** Reloads the plan before saving, as colleagues may have changed it. */
  const edit = async (entered: PlanForm, known: readonly PlanForm[], id: number, done: () => void) => {
    const newest = await ask(getEmpGrading_Detail_OverViewAdmin(id));
    if (!newest) return undefined;
    // A save replaces the whole plan: parts that still can't be loaded would be lost.
    const told = inOwnWords(formOf(newest), [entered, ...known]);
    // Units that couldn't be loaded are replaced by those in the form. Presenters get no such
    // fallback, so the save stops below without them.
    const { units = entered.units, presenters: held } = told;
    if (!units) return void dialogs.tell('LỖI', NO_UNIT, 'error');
    if (!held) return void dialogs.tell('LỖI', 'Chưa tải được danh sách nhân sự nên chưa lưu được', 'error');
    const names = asText(newest.listed?.txtBoPhanTiepNhan) || storedNames;
    const begun = mergeBaseOf(entered, known, told);
    // Both sides are compared with `begun`. If that has unit A, the user chose B and the newest
    // plan has C, both changed and the user is asked; if the newest still has A, B is sent without
    // asking.
    const isChanged = (plan: PlanForm) => changedFields(plan, begun).includes('units');
    // Another unit has other presenters, so the two lists aren't merged.
    if (entered.units && entered.units !== units && isChanged(entered)) {
      if (isChanged(told) && !(await confirmOverwrite([`Đơn vị: ${names}`]))) return undefined;
      const plan = { units: entered.units, presenters: entered.presenters ?? held };
      return onEditEmpGrading(planToSend(plan, catalogue.units, storedNames, id), done);
    }
    const lists = known.flatMap(version => (version.presenters ? [version.presenters] : []));
    // Presenters missing from the form weren't entered, so the newest list is sent as it is.
    const presenters = entered.presenters ? await onNewest(entered.presenters, lists, held) : held;
    return onEditEmpGrading(planToSend({ units, presenters }, catalogue.units, names, id), done);
  };

  const form = useForm<PlanForm>(idEmpGrading === undefined ? emptyPlan : unreadPlan, {
    about: idEmpGrading ?? 'new',
    // `undefined?.length === 0` is false, so a part that isn't loaded passes here, and `edit`
    // deals with it. Only an empty list is an error.
    validate: ({ units, presenters }) =>
      collectErrors({
        units: [units?.length === 0, NO_UNIT],
        presenters: [presenters?.length === 0, 'Bạn cần chọn đơn vị, sau đó chọn thêm nhân sự cần chấm điểm'],
      }),
    send: (entered, _, known) => {
      const done = (text: string) => void dialogs.tell('THÔNG BÁO', text, 'success').then(leave);
      if (idEmpGrading !== undefined) return edit(entered, known, idEmpGrading, () => done('Sửa thành công'));
      return onAddEmpGrading(planToSend({ ...emptyPlan, ...entered }, catalogue.units, storedNames), () => {
        // A new plan isn't running yet: opens the tab that lists it.
        dispatch(EmpGradingSlice.actions.updateEmpGradingState({ isRunning: false }));
        done('Thêm mới thành công');
      });
    },
  });
  const read = useFetch<PlanDetail>(
    answer =>
      idEmpGrading === undefined
        ? undefined
        : getEmpGrading_Detail_OverViewAdmin(idEmpGrading, whole => {
            // Fills the form before `answer` sets `read.data`, since `EmpGradingAdd` shows the
            // editor as soon as that is there.
            form.fillUntouched(inOwnWords(formOf(whole), [form.value, ...form.baseVersions]));
            answer(whole);
          }),
    { reloads: false },
  );
  /** Names of the units from the back end, shown until the unit tree is loaded. */
  const storedNames = asText(read.data?.listed?.txtBoPhanTiepNhan);
  return { form, read, catalogue, storedNames };
}
