import { useState } from 'react';

import { AddButton } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { type Decision, DecisionBar, type Opening } from '@/components/documents/DecisionBar';
import { emptyTextOf, type Question, useReply } from '@/components/hooks/useReply';
import { AppFlatList } from '@/components/lists/AppFlatList';
import type { State } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import type { AppAction } from '@/store/createReducer';
import dayjs, { type Day, formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { AuditCard, auditCards, ClassBadge } from './AuditCard';
import { percentText, rateOf } from './classes';
import { monthBounds } from './rates';
import { type AuditRights, buttonsFor, type StepName } from './steps';
import type { AuditMode, AuditPlan } from './types';

interface Props {
  title: string;
  mode: AuditMode;
  rights: AuditRights;
  read: (month: Day) => Question<AuditPlan[]>;
  steps: Record<StepName, (id: number, onSuccess: () => void) => AppAction>;
  askDelete: { title: string; text: string };
  /** Makes a plan, beginning on that day. */
  add: (day: Day) => void;
  chooseCriteria: (plan: AuditPlan) => void;
  openScores: (plan: AuditPlan, editable: boolean) => void;
}

/** Of a plan and of its result alike. */
const states: Partial<Record<number, State>> = {
  0: { name: 'Chưa trình', tone: 'draft' },
  1: { name: 'Chờ duyệt', tone: 'waits' },
  3: { name: 'Đã huỷ duyệt', tone: 'refused' },
  4: { name: 'Đã duyệt', tone: 'done' },
  7: { name: 'Đã đánh giá', tone: 'done' },
};

function Result(plan: AuditPlan) {
  const rate = rateOf(plan);
  if (plan.trangThaiThucTe !== 4 || plan.trangThaiKeHoach !== 7 || rate === undefined) return 'Chưa đánh giá';
  return (
    <>
      {percentText(rate)} - <ClassBadge {...plan} />
    </>
  );
}

/** The audits of a month, with what the user may do about each of them. */
export function AuditMonth({
  title,
  mode,
  rights,
  read,
  steps,
  askDelete,
  add,
  chooseCriteria,
  openScores,
}: Props) {
  const [month, setMonth] = useState(() => dayjs());
  const plans = useReply(read(month));
  const mayAdd = rights.update || rights.approve;
  const addOne = { label: 'Thêm kế hoạch', onPress: () => add(month) };

  const become = ({ idKeHoach }: AuditPlan, changes: Partial<AuditPlan> | undefined) =>
    plans.change(held =>
      held.flatMap(plan => (plan.idKeHoach !== idKeHoach ? plan : changes ? { ...plan, ...changes } : [])),
    );
  const decisionsOf = (plan: AuditPlan): (Decision<AuditPlan> | Opening<AuditPlan>)[] =>
    buttonsFor(plan, mode, rights).map(button => {
      if ('opens' in button) {
        const open = button.opens === 'criteria' ? chooseCriteria : () => openScores(plan, true);
        return { ...button, open };
      }
      const { label, role, step, becomes } = button;
      const id = step.endsWith('Plan') ? plan.idKeHoach : plan.idThucTe;
      return {
        ...{ label, role },
        question: step === 'deletePlan' ? { ...askDelete, yes: 'Xoá', no: 'Huỷ' } : undefined,
        send: () => (id === undefined ? undefined : steps[step](id, () => become(plan, becomes))),
      };
    });

  const openOf = (plan: AuditPlan) => {
    if (plan.idBoTieuChi) return () => openScores(plan, false);
    return mayAdd ? () => chooseCriteria(plan) : undefined;
  };
  return (
    <FeatureScreen title={title} right={mode === 'plan' && mayAdd && <AddButton {...addOne} />}>
      <PeriodField
        kind="month"
        label="Tháng"
        value={month}
        onChange={setMonth}
        // Plans are made for months to come.
        min={monthBounds.min}
      />
      <AppFlatList
        data={plans.reply}
        renderItem={({ item }) => (
          <AuditCard
            title={item.tenDonVi}
            state={states[mode === 'plan' ? item.trangThaiKeHoach : item.trangThaiThucTe]}
            day={item.ngayBatDau}
            lines={[
              [
                'Thời gian',
                phrase`${formatDate(item.ngayBatDau, 'DD/MM/YYYY')} - ${formatDate(item.ngayKetThuc, 'DD/MM/YYYY')}`,
              ],
              ['Số tiêu chí', item.soTieuChi],
              ['Chứng chỉ', item.tenChungChi],
              ['Kết quả đánh giá', <Result key="result" {...item} />],
            ]}
            onPress={openOf(item)}
          >
            <DecisionBar record={item} decisions={decisionsOf(item)} />
          </AuditCard>
        )}
        keyExtractor={({ idKeHoach }) => String(idKeHoach)}
        onRefresh={plans.reload}
        emptyText={emptyTextOf(plans)}
        nextStep={mode === 'plan' && mayAdd && plans.state === 'loaded' && addOne}
        flatListProps={{ contentContainerStyle: auditCards }}
      />
    </FeatureScreen>
  );
}
