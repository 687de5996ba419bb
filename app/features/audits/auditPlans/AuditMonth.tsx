/*
 * Shows the plans of one month and carries out what the user decides about them. The month picks
 * the list, the list is read and filtered by tab, and every plan left becomes a card with its
 * buttons. A button opens a screen or sends a step; when a step succeeds, the plan is changed in
 * the held list instead of being read again. Submitting a result can take a detour through its
 * scores, to warn about criteria without one.
 */
import { useState } from 'react';

import { AddButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { type Decision, DecisionBar, type Opening } from '@/components/documents/DecisionBar';
import { useDay } from '@/components/hooks/useDay';
import { type FetchAction, useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppFlatList } from '@/components/lists/AppFlatList';
import type { State } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { dispatchAndWait } from '@/store/dispatch';
import { type Day, formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { AuditCard, auditCards, ClassBadge } from './AuditCard';
import { badgeByPoints, percentText, rateOf } from './classes';
import { monthBounds } from './rates';
import { unscoredIn } from './scores';
import { type AuditButton, type AuditRights, isJudged, type stateTabs, type StepName } from './steps';
import type { AuditDetail, AuditPlan } from './types';

interface Props<WayName extends string, List> {
  title: string;
  /**
   * The value returned goes both to `read` and to the steps, so a step knows which list its plan
   * came from.
   */
  rights: AuditRights;
  /** Identifies the list of a month, for `read` and for the reload before a decision. */
  listOf: (month: Day) => List;
  read: (list: List) => FetchAction<AuditPlan[]>;
  stateOf?: (plan: AuditPlan) => State | undefined;
  /** Tabs that filter the list by status. */
  tabs?: ReturnType<typeof stateTabs>;
  /** Under each plan. */
  buttonsOf: (plan: AuditPlan) => AuditButton<WayName>[];
  /**
   * A step without an entry yields no action, although its button is still shown.
   */
  steps: Partial<Record<StepName, (plan: AuditPlan, list: List, onSuccess: () => void) => AppAction>>;
  /** Loads the scores before a result is submitted, to warn the user of criteria without one. */
  askScores?: (idKeHoach: number, onSuccess: (detail: AuditDetail) => void) => AppAction;
  /** Opens the screens that buttons lead to. A button without an entry here isn't shown. */
  ways: Partial<Record<WayName, (plan: AuditPlan) => void>>;
  /** What a press on a plan does, if anything. */
  openOf: (plan: AuditPlan) => (() => void) | undefined;
  /** Makes a plan, beginning on that day; missing where the user may not. */
  add?: (day: Day) => void;
  askDelete?: { title: string; text: string };
}

/**
 * The rate is missing where the plan has no points to reach, so such a plan reads as not judged
 * even if `isJudged` holds.
 */
function Result({ plan, rights }: { plan: AuditPlan; rights: AuditRights }) {
  const rate = rateOf(plan);
  if (!isJudged(plan, rights) || rate === undefined) return 'Chưa đánh giá';
  return (
    <>
      {percentText(rate)} - <ClassBadge {...badgeByPoints(plan)} />
    </>
  );
}

/** The audits of a month, with what the user may do about each of them. */
export function AuditMonth<WayName extends string, List>({
  title,
  rights,
  listOf,
  read,
  stateOf,
  tabs,
  buttonsOf,
  steps,
  askScores,
  ways,
  openOf,
  add,
  askDelete,
}: Props<WayName, List>) {
  // The month also serves as the starting day handed to `add`.
  const [month, setMonth] = useDay();
  const list = listOf(month);
  const plans = useFetch(read(list));
  const [tab, setTab] = useState<NonNullable<typeof tabs>[number]['id']>('all');
  // The id of a tab is compared with the tone of a plan's state, so a tab other than 'all' hides
  // plans without a state. While nothing has been read, the result stays undefined and isn't
  // mistaken for an empty list.
  const shown = tab === 'all' ? plans.data : plans.data?.filter(plan => stateOf?.(plan)?.tone === tab);
  const ask = useLoadOnDemand();
  // One object serves the header button and the list's next step; without `add` both get
  // undefined.
  const addOne = add && { label: 'Thêm kế hoạch', onPress: () => add(month) };

  // `flatMap` lets one pass both change and remove: with changes { trangThaiKeHoach: 1 } the plan
  // with this id is merged with them, and without changes it becomes [] and drops out. Other plans
  // are passed on as they are.
  const become = ({ idKeHoach }: AuditPlan, changes: Partial<AuditPlan> | undefined) =>
    plans.change(held =>
      held.flatMap(plan => (plan.idKeHoach !== idKeHoach ? plan : changes ? { ...plan, ...changes } : [])),
    );
  const submit = async (
    askDetail: NonNullable<typeof askScores>,
    { idKeHoach }: AuditPlan,
    title: string,
    action: AppAction | undefined,
  ) => {
    // Filled by the callback below and read after the await, so the order of these statements
    // matters.
    let left = 0;
    const isRead = await ask(
      askDetail(idKeHoach, detail => {
        left = unscoredIn(detail);
      }),
    );
    // If the scores couldn't be read, nothing is sent, as the user couldn't be told what is
    // missing.
    if (!isRead || !action) return;
    const text = `Còn ${left} tiêu chí chưa chấm, được tính là đạt.`;
    // With 0 left the question is skipped. With 3 left the user is asked, and a refusal ends here
    // with the list untouched.
    if (left && !(await dialogs.ask(title, text, ['Trình duyệt', 'Huỷ']))) return;
    // A failed submission leaves the held statuses in doubt, so the list is read again; a
    // successful one has already gone through `become`.
    if (!(await dispatchAndWait(action))) plans.reload();
  };
  // Turns the buttons that fit a plan into what `DecisionBar` takes. `flatMap` drops a button
  // whose screen has no entry in `ways`, since [] adds nothing.
  const decisionsOf = (plan: AuditPlan) =>
    buttonsOf(plan).flatMap((button): Decision<AuditPlan> | Opening<AuditPlan> | [] => {
      if ('opens' in button) {
        const open = ways[button.opens];
        return open ? { ...button, open } : [];
      }
      const { label, role, step, becomes } = button;
      // A function, so that the action is made on demand and not for every card drawn. Its success
      // callback applies `becomes`, and where that is missing the plan leaves the list.
      const send = () => steps[step]?.(plan, list, () => become(plan, becomes));
      // Passed on as something to open, because `submit` asks its own question and does its own
      // dispatching. `send()` merely builds the action here; it is dispatched after the scores
      // have been read and the user has agreed.
      if (step === 'submitResult' && askScores)
        return { label, role, open: () => void submit(askScores, plan, label, send()) };
      // Without a question of its own, a decision leaves `question` undefined; deleting has one if
      // the caller gave `askDelete`.
      return {
        label,
        role,
        question: step === 'deletePlan' && askDelete ? { ...askDelete, yes: 'Xoá', no: 'Huỷ' } : undefined,
        send,
      };
    });

  return (
    <FeatureScreen title={title} right={addOne && <AddButton {...addOne} />}>
      {tabs && <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={setTab} />}
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        onChange={setMonth}
        // No `max`, as plans can be made for future months.
        min={monthBounds.min}
      />
      <AppFlatList
        data={shown}
        renderItem={({ item }) => (
          <AuditCard
            title={item.tenDonVi}
            state={stateOf?.(item)}
            day={item.ngayBatDau}
            lines={[
              [
                'Thời gian',
                phrase`${formatDate(item.ngayBatDau, 'DD/MM/YYYY')} - ${formatDate(item.ngayKetThuc, 'DD/MM/YYYY')}`,
              ],
              ['Số tiêu chí', item.soTieuChi],
              ['Chứng chỉ', item.tenChungChi],
              ['Kết quả đánh giá', <Result key="result" plan={item} rights={rights} />],
            ]}
            onPress={openOf(item)}
          >
            <DecisionBar record={item} decisions={decisionsOf(item)} />
          </AuditCard>
        )}
        keyExtractor={({ idKeHoach }) => String(idKeHoach)}
        dataSource={plans}
        nextStep={addOne}
        flatListProps={{ contentContainerStyle: auditCards }}
      />
    </FeatureScreen>
  );
}
