import { useState } from 'react';

import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useFetchOnDemand, useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { unitNames } from '@/components/select/units';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { usePlanUnits } from '../plans/usePlanUnits';
import type { QuestionKinds } from './answers';
import {
  type Brought,
  broughtBy,
  draftOf,
  draftRefusals,
  draftToSend,
  emptyDraft,
  inOwnWords,
  onNewest,
  replacesWritten,
  type SurveyDraft,
  withoutBrought,
} from './draft';
import {
  getDetailByUserSurvey,
  getList_Type_Survey,
  onAddSurvey,
  onEditSurvey,
  surveyRequests,
} from './requests';
import { SurveySlice } from './slice';
import { SAMPLE_SURVEY, SURVEY_MEAL, type SurveyKind, type WholeSurvey } from './types';

/** A survey that is written or changed, with the templates and samples that it can begin with. */
export function useSurveyForm(idSurvey: number | undefined, kinds: QuestionKinds) {
  const leave = useCloseScreen();
  const ask = useLoadOnDemand();
  const askFor = useFetchOnDemand();
  const units = usePlanUnits(surveyRequests);
  const types = useFetch(getList_Type_Survey(), { reloads: false });
  const { loai = [], mau = [] } = types.data?.results ?? {};
  const [brought, setBrought] = useState<Brought>({});
  /** The kind whose samples are offered. */
  const [offered, setOffered] = useState<number>();
  /** Names of the units from the back end, shown until the unit tree is loaded. */
  const [storedNames, setStoredNames] = useState('');

  /** Reloads the survey before saving, as colleagues may have changed it and people may have answered. */
  const edit = async (entered: SurveyDraft, known: readonly SurveyDraft[], id: number, done: () => void) => {
    const newest = await askFor(getDetailByUserSurvey(id, undefined));
    if (!newest) return undefined;
    const draft = await onNewest(entered, known, newest);
    const { answered: count, survey } = newest;
    const answered = count === undefined ? 'Có thể đã có người trả lời' : `Đã có ${count} người trả lời`;
    const question = `${answered}. Nếu lưu, toàn bộ câu hỏi sẽ được thay và các câu trả lời đó sẽ mất.`;
    if (count !== 0 && !(await dialogs.ask('CẢNH BÁO', question, ['Lưu', 'Huỷ']))) return undefined;
    const held = draft.units === entered.units ? storedNames : survey.txtBoPhanTiepNhan;
    const names = unitNames(draft.units, units.units) || held;
    return onEditSurvey(draftToSend(draft, id, units.units, names, kinds), draft.photos[0], done);
  };

  const form = useForm(emptyDraft, {
    about: idSurvey ?? 'new',
    validate: draftRefusals,
    send: (draft, _, known) => {
      const done = (text: string) => void dialogs.tell('THÔNG BÁO', text, 'success').then(leave);
      if (idSurvey !== undefined) return edit(draft, known, idSurvey, () => done('Sửa khảo sát thành công'));
      // eslint-disable-next-line forms/sent-from-state -- Only what the draft's units are called.
      const names = unitNames(draft.units, units.units) || storedNames;
      const sent = draftToSend(draft, undefined, units.units, names, kinds);
      return onAddSurvey(sent, draft.photos[0], () => {
        // A new survey isn't running yet: opens the tab that lists it.
        dispatch(SurveySlice.actions.updateSurveyState({ isRunning: false }));
        done('Thêm mới khảo sát thành công');
      });
    },
  });
  const { value, change, submit } = form;
  const read = useFetch<WholeSurvey>(
    answer =>
      idSurvey === undefined
        ? undefined
        : getDetailByUserSurvey(idSurvey, undefined, whole => {
            form.fillUntouched(inOwnWords(draftOf(whole), [form.value, ...form.baseVersions]));
            setStoredNames(whole.survey.txtBoPhanTiepNhan);
            answer(whole);
          }),
    { reloads: false },
  );

  const take = async (whole: WholeSurvey, isSample: boolean, held: Brought) => {
    const next = broughtBy(whole, isSample, value.month);
    const question = 'Mẫu sẽ thay nội dung bạn đã nhập. Dùng mẫu?';
    const replaces = replacesWritten(value, held, next);
    if (replaces && !(await dialogs.ask('CẢNH BÁO', question, ['Dùng mẫu', 'Giữ lại']))) return;
    setBrought(next);
    change(next);
    if (next.units) setStoredNames(whole.survey.txtBoPhanTiepNhan);
    if (isSample) {
      void dialogs.tell('CẢNH BÁO', 'Vui lòng kiểm tra lại mẫu trước khi lưu khảo sát', 'warning');
    }
  };

  return {
    form,
    read,
    units,
    types,
    kind: loai.find(({ id }) => id === value.idTypeSurvey),
    storedNames,
    samples: mau.filter(({ idLoaiSurvey }) => idLoaiSurvey === offered),
    closeSamples: () => setOffered(undefined),
    choose: ({ id, tenVietTat }: SurveyKind) => {
      change(draft => ({ ...withoutBrought(draft, brought), idTypeSurvey: id }));
      setBrought({});
      if (tenVietTat !== SURVEY_MEAL) return setOffered(id);
      void ask(getDetailByUserSurvey(idSurvey, SURVEY_MEAL, whole => void take(whole, false, brought)));
    },
    takeSample: (idSurveyMau: number) =>
      void ask(getDetailByUserSurvey(idSurveyMau, SAMPLE_SURVEY, whole => void take(whole, true, {}))),
    save: () => {
      const faults = Object.values(draftRefusals(value));
      submit();
      // Lists all errors, as some of the fields may be out of view.
      if (faults.length) void dialogs.tell('LỖI', faults.map(fault => `- ${fault}`).join('\n'), 'error');
    },
  };
}
