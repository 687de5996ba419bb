/*
 * Edits one referral, or enters a new one when `referral` is missing. The values start from
 * `fieldsOf`, the inputs change them one field at a time, and `submit` leads through
 * `refusalsOfReferral` and `toSave` to the request. The parent decides what follows, through
 * `onStored` and `onDelete`. While a request is being sent, both buttons are disabled.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import type { FetchResult } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { NumberField } from '@/components/inputs/NumberField';
import { movesOnTo, useInputRef } from '@/components/inputs/typing';
import { ChoiceField } from '@/components/select/ChoiceField';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';

import { fieldsOf, refusalsOfReferral, toSave } from './form';
import { onAdd_GTNS, onUpdate_GTNS } from './requests';
import type { GTNSItem, WorkArea } from './types';

interface Props {
  /** The referral to edit; without it, the form creates a new one. */
  referral?: GTNSItem;
  /**
   * Passed on whole, as the choice field needs the rows and also the state of their request.
   */
  areas: FetchResult<{ results: WorkArea[] }>;
  /**
   * Handed to the add or update action along with the values; the form itself doesn't close
   * anything.
   */
  onStored: () => void;
  /**
   * Used by the delete button, which is there only for an existing referral. The form asks for no
   * confirmation, so the caller has to.
   */
  onDelete: () => void;
}

/**
 * Greatest number of characters in the name, phone and education fields. The three growing fields
 * have no such limit.
 */
const LONGEST = 150;

/** Form for a person who is looking for work. */
export function ReferralForm({ referral, areas, onStored, onDelete }: Props) {
  // `about` tells which referral the values belong to: its ID, such as 7, or 'new'. `newest` is
  // worked out from the prop on each render, so it follows a reload of the referral; a new one has
  // nothing to compare with and passes `undefined`.
  const { value, change, errors, sending, submit } = useForm(() => fieldsOf(referral), {
    validate: refusalsOfReferral,
    // The presence of `referral` picks the action. It must agree with the ID in the values, which
    // `fieldsOf` takes from the same referral and leaves undefined for a new one.
    send: entered => (referral ? onUpdate_GTNS : onAdd_GTNS)(toSave(entered), onStored),
    about: referral?.id ?? 'new',
    newest: referral && fieldsOf(referral),
  });
  // Links two inputs: the phone field gets `movesOnTo(education)`, and the education field further
  // down carries the ref.
  const education = useInputRef();
  // The fields that `refusalsOfReferral` can refuse sit in a `FormItem` with their error. The last
  // three are optional and need none.
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.hoTen}>
          <AppTextInput
            label="Họ tên *"
            inputProps={{
              value: value.hoTen,
              // `change` gets just the field that was edited, here as `{ hoTen }`.
              onChangeText: hoTen => change({ hoTen }),
              maxLength: LONGEST,
              autoCapitalize: 'words',
              autoCorrect: false,
            }}
          />
        </FormItem>
        <FormItem error={errors.namSinh}>
          <NumberField
            label="Năm sinh *"
            placeholder="Ví dụ: 1998"
            whole
            value={value.namSinh}
            onChange={namSinh => change({ namSinh })}
          />
        </FormItem>
        <FormItem error={errors.soDienThoai}>
          <AppTextInput
            label="Số điện thoại *"
            inputProps={{
              value: value.soDienThoai,
              // The phone number stays text, so leading zeros and spaces survive: "0912 345" is
              // kept as typed.
              onChangeText: soDienThoai => change({ soDienThoai }),
              maxLength: LONGEST,
              keyboardType: 'phone-pad',
              ...movesOnTo(education),
            }}
          />
        </FormItem>
        <FormItem error={errors.hocVan}>
          <AppTextInput
            ref={education}
            label="Học vấn *"
            inputProps={{
              value: value.hocVan,
              onChangeText: hocVan => change({ hocVan }),
              maxLength: LONGEST,
              placeholder: 'Ví dụ: Tốt nghiệp lớp 12',
            }}
          />
        </FormItem>
        <FormItem error={errors.khuVuc}>
          <ChoiceField
            required
            label="Khu vực làm việc *"
            title="Khu vực làm việc"
            items={areas.data?.results}
            read={areas}
            chosenId={value.khuVuc}
            idOf={({ id }) => id}
            textOf={({ tenKhuVuc }) => tenKhuVuc}
            onChange={({ id }) => change({ khuVuc: id })}
          />
        </FormItem>
        <AppTextInput
          label="Vị trí công việc mong muốn"
          grows
          inputProps={{ value: value.viTriCV, onChangeText: viTriCV => change({ viTriCV }) }}
        />
        <AppTextInput
          label="Địa chỉ"
          grows
          inputProps={{ value: value.diaChi, onChangeText: diaChi => change({ diaChi }) }}
        />
        <AppTextInput
          label="Giới thiệu bản thân"
          grows
          inputProps={{ value: value.gioiThieu, onChangeText: gioiThieu => change({ gioiThieu }) }}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[
          ...(referral
            ? [{ label: 'Xóa', role: 'refuse' as const, disabled: sending, waits: true, onPress: onDelete }]
            : []),
          { label: 'Cập nhật', disabled: sending, onPress: () => submit() },
        ]}
      />
    </>
  );
}
