import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { useReply } from '@/components/hooks/useReply';
import { FormItem } from '@/components/inputs/FormItem';
import { PersonPicker } from '@/components/people/PersonPicker';
import type { SelectHandle } from '@/components/select/SelectModal';
import type { Unit } from '@/components/select/units';
import { UnitTreeField } from '@/components/select/UnitTreeField';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/hooks';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { isEqual_OBJECT } from '@/utils/common';
import { refusalsOf } from '@/utils/firstRefusal';

import type { usePlanUnits } from '../plans/usePlanUnits';
import { canAddEmpGrading_All, canAdminEmpGrading } from './permissions';
import { PresenterRow } from './PresenterRow';
import {
  inPlace,
  notOffered,
  offeredOf,
  pickedPresenters,
  type PlanForm,
  planToSend,
  type Presenter,
  without,
  withText,
} from './presenters';
import { getList_User_By_DVPB, onAddEmpGrading, onEditEmpGrading } from './requests';
import { EmpGradingSlice } from './slice';
import type { Staff } from './types';

interface Props {
  /** Missing for a new plan. */
  idEmpGrading?: number;
  plan: PlanForm;
  /** All units of the company. */
  catalogue: ReturnType<typeof usePlanUnits>;
}

const departmentOf = ({ tenPhongBan }: Presenter) => tenPhongBan.toUpperCase();

/** Whose people present, who of them, and what. */
export function PlanEditor({ idEmpGrading, plan, catalogue }: Props) {
  const leave = useLeave();
  const picker = useRef<SelectHandle>(null);
  /** The units before a new choice, until it is known who works there. */
  const former = useRef<Unit[]>(undefined);
  const { value, change, refusals, sending, submit } = useForm(plan, {
    refuse: ({ units: chosen, presenters }) =>
      refusalsOf({
        units: [!chosen.length, 'Bạn cần chọn đơn vị'],
        presenters: [!presenters.length, 'Bạn cần chọn đơn vị, sau đó chọn thêm nhân sự cần chấm điểm'],
      }),
    send: entered => {
      const body = planToSend(entered, idEmpGrading);
      const done = async (text: string) => {
        await dialogs.tell('THÔNG BÁO', text, 'success');
        leave();
      };
      return idEmpGrading
        ? onEditEmpGrading(body, () => void done('Sửa thành công'))
        : onAddEmpGrading(body, () => {
            // It doesn't run yet.
            dispatch(EmpGradingSlice.actions.updateEmpGradingState({ isRunning: false }));
            void done('Thêm mới thành công');
          });
    },
  });

  /** Who isn't offered any more would lose his text: that is asked first. */
  const meet = async (people: Staff[]) => {
    const before = former.current;
    former.current = undefined;
    if (!before) return;
    const gone = notOffered(value.presenters, people);
    const names = gone.map(({ hoTen }) => hoTen).join(', ');
    const question = `Không thuộc đơn vị vừa chọn và sẽ bị bỏ: ${names}`;
    if (gone.length && !(await dialogs.ask('CẢNH BÁO', question, ['Bỏ', 'Giữ đơn vị cũ'])))
      return change({ units: before });
    change(({ presenters }) => ({ presenters: presenters.filter(held => !gone.includes(held)) }));
    picker.current?.showModal();
  };
  // Of several units only the first one's people present.
  const [first] = value.units;
  const people = useReply<{ results: Staff[] }>(
    answer =>
      first &&
      getList_User_By_DVPB(first, reply => {
        answer(reply);
        void meet(reply.results);
      }),
    { reloads: false },
  );
  const presenters = inPlace(value.presenters);
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem refusal={refusals.units}>
          <UnitTreeField
            label="Chọn đơn vị"
            placeholder="Bấm chọn đơn vị"
            {...catalogue}
            value={value.units}
            onChange={chosen => {
              change({ units: chosen });
              if (!isEqual_OBJECT(chosen[0], first)) former.current = value.units;
              else if (first) picker.current?.showModal();
            }}
            mayChooseAll={canAddEmpGrading_All() || canAdminEmpGrading()}
          />
        </FormItem>
        <View style={styles.heading}>
          <Text style={AppTexts.strong} role="heading">
            DANH SÁCH NHÂN SỰ
          </Text>
          <Text style={AppTexts.aside}>{presenters.length} kết quả</Text>
        </View>
        {presenters.map(presenter => (
          <PresenterRow
            // Codes aren't sure to differ.
            key={presenter.place}
            presenter={presenter}
            onChangeText={text =>
              change(held => ({ presenters: withText(held.presenters, presenter.maNS, text) }))
            }
            onRemove={() => change(held => ({ presenters: without(held.presenters, presenter.maNS) }))}
          />
        ))}
        <FormItem refusal={refusals.presenters}>
          <AppButton
            label="Chọn nhân sự"
            role="other"
            disabled={!first}
            onPress={() => picker.current?.showModal()}
          />
        </FormItem>
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]}
      />
      <PersonPicker
        ref={picker}
        title="Danh sách nhân sự"
        searchPlaceholder="Mã NS/ họ tên"
        startsWithSearch={false}
        items={people.reply && offeredOf(people.reply.results)}
        read={people}
        sectionOf={departmentOf}
        chosen={presenters}
        several
        onConfirm={picked => change({ presenters: pickedPresenters(picked, value.presenters) })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: scaleSize(8),
  },
});
