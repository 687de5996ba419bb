/*
 * Edits a grading plan whose data and submission come from `usePlanForm`, and keeps the presenters
 * in line with the chosen unit. Choosing another first unit stores the old units in `former`; when
 * the staff of the new unit arrives, `meet` compares it with the presenters, may ask the user, and
 * then opens the picker. Until that has happened `save` doesn't submit, as long as a unit is
 * chosen. Each change goes through `change`, so the form itself holds no copy of the plan.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useFetch } from '@/components/hooks/useFetch';
import { FormItem } from '@/components/inputs/FormItem';
import { RowsInView } from '@/components/lists/RowsInView';
import { PersonPicker } from '@/components/people/PersonPicker';
import type { SelectHandle } from '@/components/select/SelectModal';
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
  type PlanForm,
  type Presenter,
  staffQuery,
  without,
  withText,
} from './presenters';
import { getList_User_By_DVPB } from './requests';
import type { Staff } from './types';
import type { usePlanForm } from './usePlanForm';

/**
 * Upper case puts names that differ only in case under one heading. `offeredOf` has already sorted
 * the people by department, so those of one department stand together.
 */
const departmentOf = ({ tenPhongBan }: Presenter) => tenPhongBan.toUpperCase();

/** Form for a grading plan: its units, the presenters, and what each of them presents. */
export function PlanEditor({
  form: { value, change, errors, sending, submit },
  read,
  catalogue,
  storedNames,
}: ReturnType<typeof usePlanForm>) {
  // Only `units` gets a default. Undefined `presenters` means that they aren't loaded, which must
  // stay distinct from an empty list.
  const { units = [], presenters } = value;
  const picker = useRef<SelectHandle>(null);
  /** Opens the picker once the plan's presenters are loaded: before that, the picked ones would replace them. */
  const pick = () => presenters && picker.current?.showModal();
  /** The units before the latest choice, kept until the staff of the new unit is loaded. */
  const former = useRef<Pick<PlanForm, 'units'>>(undefined);

  /**
   * Removes the presenters who don't belong to the new unit. Their texts would be lost, so the user is asked
   * first.
   */
  const meet = async (people: Staff[]) => {
    // Without a waiting change of unit there is nothing to compare. If the presenters aren't
    // loaded, `former` stays set, so `save` keeps holding the plan back.
    const before = former.current;
    if (!before || !presenters) return;
    // Cleared before the question is awaited, so another reply arriving meanwhile stops at the
    // check above and doesn't ask twice.
    former.current = undefined;
    const gone = notOffered(presenters, people);
    const names = gone.map(({ hoTen }) => hoTen).join(', ');
    const question = `Không thuộc đơn vị vừa chọn và sẽ bị bỏ: ${names}`;
    // If nobody has to go, no question is asked. A refusal puts the old units back, and the
    // presenters are still complete because they are removed only afterwards.
    if (gone.length && !(await dialogs.ask('CẢNH BÁO', question, ['Bỏ', 'Giữ đơn vị cũ'])))
      return change(before);
    // Filters the list held at this moment, since the one read before the question may be
    // outdated.
    change(held => ({ presenters: held.presenters?.filter(one => !gone.includes(one)) }));
    pick();
  };
  // If several units are chosen, only staff of the first one can present.
  const [first] = units.map(staffQuery);
  // Without a chosen unit `first` is undefined and no request is made.
  const people = useFetch<{ results: Staff[] }>(
    answer =>
      first &&
      getList_User_By_DVPB(first, reply => {
        // The staff is handed over before `meet` runs, because `meet` opens the picker at once if
        // nobody has to go.
        answer(reply);
        void meet(reply.results);
      }),
    { reloads: false },
  );
  // Sorted by `place`, because `withText` moves the edited presenter to the end of the list.
  // Without this a row would jump away while the user types in it.
  const shown = presenters && inPlace(presenters);
  const save = () => {
    // A set `former` means that the presenters haven't been compared with the new unit. If no unit
    // is left, there is no staff to wait for and `submit` deals with the form as it is.
    if (!former.current || !first) return submit();
    // The presenters may not belong to the new unit, whose staff isn't loaded yet.
    (presenters ? people : read).reload();
    // Nothing has been submitted at this point, and the reload doesn't do it later; the user has
    // to save again.
    AppGlobals.showToast({ type: 'error', text1: 'Chưa có nhân sự của đơn vị vừa chọn, đang tải lại' });
  };
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.units}>
          <UnitTreeField
            label="Chọn đơn vị"
            placeholder={value.units ? 'Bấm chọn đơn vị' : storedNames || Strings.common.notKnown}
            {...catalogue}
            value={units}
            onChange={chosen => {
              change({ units: chosen });
              // Compares by content, since `staffQuery` builds a new object each time. Going from
              // unit 01 to 02 stores 01 in `former`, and going on to 03 before the staff of 02
              // arrives still keeps 01, because `??=` doesn't overwrite. Adding a second unit
              // after 01 leaves the first one equal, so the picker opens right away.
              if (!isEqual_OBJECT(chosen.map(staffQuery)[0], first))
                former.current ??= { units: value.units };
              else if (first) pick();
            }}
            mayChooseAll={canAddEmpGrading_All() || canAdminEmpGrading()}
            storedNames={storedNames}
          />
        </FormItem>
        <View style={styles.heading}>
          <Text style={AppTexts.strong} role="heading">
            DANH SÁCH NHÂN SỰ
          </Text>
          <Text style={AppTexts.aside}>{shown ? `${shown.length} kết quả` : Strings.common.notKnown}</Text>
        </View>
        <RowsInView
          rows={shown ?? []}
          renderRow={presenter => (
            <PresenterRow
              // Personnel codes may not be unique.
              key={presenter.place}
              presenter={presenter}
              onChangeText={text =>
                change(held => ({ presenters: withText(held.presenters ?? [], presenter.maNS, text) }))
              }
              onRemove={() =>
                change(held => ({ presenters: without(held.presenters ?? [], presenter.maNS) }))
              }
            />
          )}
        />
        <FormItem error={errors.presenters}>
          {shown ? (
            <AppButton label="Chọn nhân sự" role="other" disabled={!first} onPress={pick} />
          ) : (
            <AppButton label="Tải lại danh sách nhân sự" role="other" onPress={read.reload} />
          )}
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
        items={people.data && offeredOf(people.data.results)}
        read={people}
        sectionOf={departmentOf}
        chosen={shown ?? []}
        several
        onConfirm={picked => change({ presenters: pickedPresenters(picked, presenters ?? []) })}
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
