import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useReply } from '@/components/hooks/useReply';
import { FormItem } from '@/components/inputs/FormItem';
import { RowsInView } from '@/components/lists/RowsInView';
import { PersonPicker } from '@/components/people/PersonPicker';
import type { SelectHandle } from '@/components/select/SelectModal';
import type { Unit } from '@/components/select/units';
import { UnitTreeField } from '@/components/select/UnitTreeField';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { isEqual_OBJECT } from '@/utils/common';

import { canAddEmpGrading_All, canAdminEmpGrading } from './permissions';
import { PresenterRow } from './PresenterRow';
import {
  inPlace,
  notOffered,
  offeredOf,
  pickedPresenters,
  type Presenter,
  staffQuery,
  without,
  withText,
} from './presenters';
import { getList_User_By_DVPB } from './requests';
import type { Staff } from './types';
import type { usePlanForm } from './usePlanForm';

const departmentOf = ({ tenPhongBan }: Presenter) => tenPhongBan.toUpperCase();

/** Whose people present, who of them, and what. */
export function PlanEditor({
  form: { value, change, refusals, sending, submit },
  catalogue,
  storedNames,
}: Pick<ReturnType<typeof usePlanForm>, 'form' | 'catalogue' | 'storedNames'>) {
  const picker = useRef<SelectHandle>(null);
  /** The units before a new choice, until it is known who works there. */
  const former = useRef<readonly Unit[]>(undefined);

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
  const [first] = value.units.map(staffQuery);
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
  const save = () => {
    if (!former.current || !first) return submit();
    // Those who stand there may work elsewhere.
    people.reload();
    AppGlobals.showToast({ type: 'error', text1: 'Chưa có nhân sự của đơn vị vừa chọn, đang tải lại' });
  };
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
              if (!isEqual_OBJECT(chosen.map(staffQuery)[0], first)) former.current ??= value.units;
              else if (first) picker.current?.showModal();
            }}
            mayChooseAll={canAddEmpGrading_All() || canAdminEmpGrading()}
            storedNames={storedNames}
          />
        </FormItem>
        <View style={styles.heading}>
          <Text style={AppTexts.strong} role="heading">
            DANH SÁCH NHÂN SỰ
          </Text>
          <Text style={AppTexts.aside}>{presenters.length} kết quả</Text>
        </View>
        <RowsInView
          rows={presenters}
          renderRow={presenter => (
            <PresenterRow
              // Codes aren't sure to differ.
              key={presenter.place}
              presenter={presenter}
              onChangeText={text =>
                change(held => ({ presenters: withText(held.presenters, presenter.maNS, text) }))
              }
              onRemove={() => change(held => ({ presenters: without(held.presenters, presenter.maNS) }))}
            />
          )}
        />
        <FormItem refusal={refusals.presenters}>
          <AppButton
            label="Chọn nhân sự"
            role="other"
            disabled={!first}
            onPress={() => picker.current?.showModal()}
          />
        </FormItem>
      </FormScrollView>
      <ButtonBar buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: save }]} />
      <PersonPicker
        ref={picker}
        title="Danh sách nhân sự"
        searchPlaceholder="Mã NS/ họ tên"
        startsWithSearch={false}
        byWords
        showsCount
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
