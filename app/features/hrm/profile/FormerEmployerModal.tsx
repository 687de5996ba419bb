import { TypedDateField } from '@/components/dates/TypedDateField';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import type { AppAction } from '@/store/createReducer';

import { employerForm, recordOfEmployer, refusalsOfEmployer } from './forms';
import { ProfileForm } from './ProfileForm';
import type { FormerEmployer, FormerEmployerRecord } from './types';

interface Props {
  /** The entry that is changed; none for a new one. */
  editData?: FormerEmployer;
  /** Whose record it belongs to. */
  maNSID: number;
  onExit: () => void;
  /** The action that stores it; the form stays open until its end. */
  onSave: (record: FormerEmployerRecord, notStored: () => void, known: FormerEmployerRecord[]) => AppAction;
}

/** Mount it anew for each entry. */
export function FormerEmployerModal({ editData, maNSID, onExit, onSave }: Props) {
  const form = useForm(() => employerForm(editData), {
    newest: editData && employerForm(editData),
    validate: refusalsOfEmployer,
    send: (entered, notStored, known) =>
      onSave(recordOfEmployer(entered), notStored, known.map(recordOfEmployer)),
    about: ['employer', maNSID, editData?.id ?? 'new'],
  });
  const { value, change, errors } = form;
  return (
    <ProfileForm isShow title={editData ? 'Sửa công ty cũ' : 'Thêm công ty cũ'} onExit={onExit} form={form}>
      <FormItem error={errors.tenCongTy}>
        <AppTextInput
          label="Tên công ty"
          inputProps={{ value: value.tenCongTy, onChangeText: tenCongTy => change({ tenCongTy }) }}
        />
      </FormItem>
      <AppTextInput
        label="Công việc"
        inputProps={{ value: value.congViec, onChangeText: congViec => change({ congViec }) }}
      />
      <FormItem error={errors.tuNgay}>
        <TypedDateField label="Từ ngày" value={value.tuNgay} onChange={tuNgay => change({ tuNgay })} />
      </FormItem>
      <FormItem error={errors.denNgay}>
        <TypedDateField label="Đến ngày" value={value.denNgay} onChange={denNgay => change({ denNgay })} />
      </FormItem>
      <AppTextInput
        label="Lý do nghỉ"
        inputProps={{ value: value.lyDoNghi, onChangeText: lyDoNghi => change({ lyDoNghi }) }}
      />
    </ProfileForm>
  );
}
