import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import type { FetchResult } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useSliceStatus } from '@/components/screens/SliceStatusOverlay';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { commonStyles, scaleSize } from '@/theme';
import { sameDay } from '@/utils/dates';

import {
  asWritten,
  formOf,
  hasRowsOf,
  newDepartment,
  type OTForm,
  refusalsOfForm,
  type WrittenRequest,
} from './form';
import { OTDepartmentDialog } from './OTDepartmentDialog';
import { OTDepartmentTable } from './OTDepartmentTable';
import { createOTDetail, submitOTDetail, updateOTDetail } from './requests';
import { OTDetailSlice } from './slice';
import { WAITING } from './states';
import type { DonViItem, OTDetail } from './types';
import { useDepartmentRows } from './useDepartmentRows';

const toast = (text1: string) => AppGlobals.showToast({ type: 'success', text1 });

/** Writes a new request, or changes the one given. */
export function OTDetailForm({ request, units }: { request?: OTDetail; units: FetchResult<DonViItem[]> }) {
  const navigation = useNavigation();
  const leave = useCloseScreen();
  const { idThemGio } = useParams<'OTDetail'>();
  const { requesting } = useSliceStatus(OTDetailSlice);
  const texts = Strings.screens.Approval;

  /**
   * A ref, as it is set before the new route params are rendered: a quick second tap would create a second
   * request.
   */
  const id = useRef(idThemGio);
  const isNew = idThemGio === undefined;

  const save =
    (then: (saved: WrittenRequest) => void) => (form: OTForm, _: unknown, known: readonly OTForm[]) => {
      const saved = (savedId: number) => then(asWritten(savedId, form));
      const { current } = id;
      if (current !== undefined)
        return updateOTDetail(asWritten(current, form), form, known, () => saved(current));
      const created = ({ idThemGio: newId }: { idThemGio: number }) => {
        id.current = newId;
        navigation.setParams({ idThemGio: newId } as object);
        saved(newId);
      };
      return createOTDetail(form, created);
    };
  const saveAlone = save(() => {
    const { defaultSuccessTitle } = Strings.common;
    if (!isNew) toast(texts.updateOvertimeSuccess);
    else void dialogs.tell(defaultSuccessTitle, texts.createOvertimeSuccess, 'success').then(leave);
  });
  const saveAndSubmit = save(saved => {
    const submitted = () => {
      toast('Đã trình duyệt đề nghị làm thêm giờ');
      leave();
    };
    dispatch(submitOTDetail(saved, submitted));
  });
  const {
    value: form,
    change,
    setSaved,
    baseVersions,
    errors,
    submit,
  } = useForm<OTForm>(() => formOf(request), {
    about: idThemGio ?? 'new',
    newest: request && formOf(request),
    validate: value => refusalsOfForm(value, isNew),
    send: saveAlone,
  });
  const storedIn = baseVersions.every(saved => hasRowsOf(saved, form)) ? idThemGio : undefined;
  const rows = useDepartmentRows(form, storedIn === undefined ? change : setSaved, storedIn);

  const chooseUnit = async ({ donViID }: DonViItem) => {
    if (form.departments.length) {
      const text = 'Các phòng ban đã nhập thuộc đơn vị cũ và sẽ bị xóa khỏi đề nghị.';
      if (!(await dialogs.ask('Đổi đơn vị', text, ['Đổi', 'Huỷ']))) return;
    }
    change({ donViID, departments: [] });
  };
  const chooseDay = (day: OTForm['day']) => {
    if (!sameDay(day, form.day)) change({ day });
  };

  const submitButton = {
    label: 'Trình duyệt',
    disabled: requesting,
    onPress: () => submit(saveAndSubmit),
  };
  return (
    <FeatureScreen slice={OTDetailSlice} title={isNew ? texts.overtimeCreate : texts.overtimeDetail}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.donViID}>
          <ChoiceField
            required
            label="Đơn vị"
            items={units.data}
            read={units}
            chosenId={form.donViID}
            idOf={({ donViID }) => donViID}
            textOf={({ tenDonVi }) => tenDonVi}
            onChange={unit => void chooseUnit(unit)}
          />
        </FormItem>
        <FormItem error={errors.day}>
          <PeriodField required kind="day" label="Ngày áp dụng" value={form.day} onChange={chooseDay} />
        </FormItem>
        <FormItem error={errors.thanhPhanTruc}>
          <AppTextInput
            label="Thành phần trực"
            grows
            inputProps={{
              value: form.thanhPhanTruc,
              onChangeText: thanhPhanTruc => change({ thanhPhanTruc }),
              style: styles.lines,
            }}
          />
        </FormItem>
        <FormItem error={errors.departments}>
          <OTDepartmentTable
            rows={form.departments}
            onRowPress={rows.open}
            wrapRow={(row, drawn) => <SwipeRow onSwipe={() => void rows.remove(row)}>{drawn}</SwipeRow>}
          />
        </FormItem>
        <AppButton
          label="Thêm phòng ban"
          colorSet="secondary"
          disabled={!form.donViID}
          onPress={() => rows.open(newDepartment(form))}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[
          { label: Strings.common.buttonSave, disabled: requesting, onPress: () => submit() },
          ...(request?.trangThai === WAITING ? [] : [submitButton]),
        ]}
      />
      <OTDepartmentDialog
        key={rows.openings}
        row={rows.row}
        departments={rows.choices}
        read={rows.read}
        busy={requesting}
        request={idThemGio}
        unit={form.donViID}
        onSave={rows.save}
        onDelete={row => void rows.remove(row)}
        onClose={rows.close}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  lines: { minHeight: scaleSize(80), paddingVertical: scaleSize(10), textAlignVertical: 'top' },
});
