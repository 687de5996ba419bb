/*
 * Collects the day, unit, department, people, violation and amounts of a contribution and posts
 * them in one request. `useForm` holds the entry together with its checks and the function that
 * builds the request. The unit in that entry drives `useFetch`, whose reply fills the choices for
 * units, departments, people and violations. Once the server's message has been shown,
 * `setSaved(nextEntry)` readies the form for the next entry.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { PeriodField } from '@/components/dates/PeriodField';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { PersonPicker } from '@/components/people/PersonPicker';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { restoreRaw } from '@/services/response/rawValues';
import type { AppAction } from '@/store/createReducer';
import { useUser } from '@/store/hooks';
import { commonStyles, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';
import { collectErrors } from '@/utils/validation';

import { AmountFields } from '../AmountFields';
import { canUpdateListContributor } from '../permissions';
import { getDataCreateListNuoiPi, postDataCreateListNuoiPi } from '../requests';
import { type Amounts, amountsAfter, amountsOf, money, noAmounts, sameAmounts, sentAmounts } from '../rules';
import { NuoiPiSlice } from '../slice';
import type { Contributor, Department, LoiThuongGapItem, Unit } from '../types';

/**
 * The amounts are fields of the form itself, through `Amounts`, so `value` and `change` can be
 * handed to `AmountFields` as they are.
 */
interface Form extends Amounts {
  ngay: dayjs.Dayjs;
  donVi: Unit;
  /**
   * Undefined means that none was chosen; `send` then falls back to `noDepartment`.
   */
  phongBan?: Department;
  /**
   * Optional because the form opens without one; `validate` asks for it, and `send` builds no
   * request without it.
   */
  loi?: LoiThuongGapItem;
  people?: Contributor[];
  ghiChu: string;
}

/**
 * Serves twice: its name is the placeholder of the field, and the object goes into the request
 * when no department is chosen. Changing the text therefore changes what is sent along with ID 0.
 */
const noDepartment: Department = { phongBanID: 0, tenPhongBan: 'Chọn phòng ban' };
/**
 * One shared array, so an entry without people gives the picker the same reference on each render.
 */
const nobody: Contributor[] = [];

/** Fields to clear after a save. Violation, day and unit stay, as they are mostly the same in the next entry. */
const nextEntry = { ...noAmounts, phongBan: undefined, people: undefined, ghiChu: '' };

/** Records who pays for a violation, several people at once, one entry after the other. */
export default function CreateNuoiPi() {
  const { donviID = 0, maDonVi = '', tenDonVi = '' } = useUser();
  const picker = useRef<SelectHandle>(null);
  // The form has to come before `offered`, since the fetch needs the unit held in it. `send` can
  // still read `offered`, declared further down, because it runs after the render has got there.
  // Department and people depend on the unit, as their choices are fetched for it.
  const { value, change, setSaved, errors, sending, submit } = useForm<Form>(
    () => ({ ...nextEntry, ngay: dayjs(), donVi: { donViID: donviID, maDonVi, tenDonVi } }),
    {
      dependents: { donVi: ['phongBan', 'people'] },
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      // Gives a single text when the right is missing, and errors by field otherwise, under the
      // keys that the `FormItem`s read. One amount is enough: `soTien_Thu` of 50000 with
      // `soTien_Chi` of 0 passes, while 0 for both is refused.
      validate: ({ loi, soTien_Thu, soTien_Chi }) =>
        canUpdateListContributor()
          ? collectErrors({
              loi: [!loi, 'Vui lòng chọn lỗi vi phạm'],
              amounts: [!soTien_Thu && !soTien_Chi, 'Số tiền không được bỏ trống'],
            })
          : 'Tài khoản chưa được phân quyền',
      // The defaults turn an absent department or list of people into values that can be sent. The
      // order of the spreads matters: later keys win, so people, amounts, violation and note come
      // from the form even if the raw unit or department has fields of the same name. A unit that
      // isn't in the fetched list, or a list that hasn't arrived, falls back to the unit held in
      // the form.
      send: ({
        ngay,
        donVi,
        phongBan = noDepartment,
        loi,
        people = nobody,
        ghiChu,
        ...amounts
      }): AppAction | undefined =>
        loi &&
        postDataCreateListNuoiPi(
          {
            ngay_NuoiPi: ngay.valueOf(),
            // The back end expects all fields that it has returned for the unit.
            ...restoreRaw(offered.data?.listDonVi.find(({ donViID }) => donViID === donVi.donViID) ?? donVi),
            ...restoreRaw(phongBan),
            listNhanSu: people,
            ...sentAmounts(amounts),
            id_LoiThuongGap: loi.id_LoiThuongGap,
            ten_LoiThuongGap: loi.ten_LoiThuongGap,
            ghiChu,
          },
          reply => void showServerMessage(codeFirst(reply)).then(() => setSaved(nextEntry)),
        ),
    },
  );
  const { ngay, donVi, phongBan, loi, people = nobody, ghiChu } = value;
  // Asked for by unit, so choosing another unit changes the request and with it the lists on
  // offer.
  const offered = useFetch(getDataCreateListNuoiPi(donVi.donViID), { reloads: false });
  // A button offers these only when a violation is chosen, its amounts aren't blank and the form
  // holds different ones. With a usual 50000 and 0 against an entered 20000 and 0 it appears, and
  // pressing it puts 50000 and 0 into the form. Choosing a violation goes through `amountsAfter`
  // instead, which gets the held values and both the old and the new violation.
  const usual = amountsOf(loi);
  return (
    <FeatureScreen slice={NuoiPiSlice} title="Thêm mới">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <PeriodField
          required
          kind="day"
          label="Ngày đóng góp"
          value={ngay}
          max="today"
          onChange={day => change({ ngay: day })}
        />
        <ChoiceField
          required
          label="Đơn vị"
          items={offered.data?.listDonVi}
          read={offered}
          value={donVi}
          idOf={({ donViID }) => donViID}
          textOf={unit => unit.tenDonVi}
          onChange={next => change({ donVi: next })}
        />
        <ChoiceField
          label="Phòng ban"
          placeholder={noDepartment.tenPhongBan}
          items={offered.data?.listPhongBan}
          read={offered}
          value={phongBan}
          idOf={({ phongBanID }) => phongBanID}
          textOf={({ tenPhongBan }) => tenPhongBan}
          onChange={next => change({ phongBan: next })}
          onClear={() => change({ phongBan: undefined })}
        />
        <SelectField
          label="Nhân sự"
          value={people.map(({ hoTen }) => hoTen).join(', ') || 'Chưa chọn'}
          onPress={() => picker.current?.showModal()}
        />
        <FormItem error={errors.loi}>
          <ChoiceField
            required
            label="Lỗi vi phạm"
            items={offered.data?.listLoiThuongGap}
            read={offered}
            value={loi}
            idOf={({ id_LoiThuongGap }) => id_LoiThuongGap}
            textOf={({ ten_LoiThuongGap }) => ten_LoiThuongGap}
            onChange={next => change(held => ({ loi: next, ...amountsAfter(held, held.loi, next) }))}
          />
        </FormItem>
        {loi && !sameAmounts(usual, noAmounts) && !sameAmounts(usual, value) && (
          <AppButton
            label={`Theo mức lỗi: thu ${money(loi.soTien_Thu)}, chi ${money(loi.soTien_Chi)}`}
            role="other"
            textStyle={styles.usual}
            onPress={() => change(usual)}
          />
        )}
        <FormItem error={errors.amounts}>
          <AmountFields value={value} onChange={change} />
        </FormItem>
        <AppTextInput
          label="Ghi chú"
          grows
          inputProps={{ value: ghiChu, onChangeText: text => change({ ghiChu: text }) }}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Lưu lại', disabled: sending, onPress: () => submit() }]} />
      <PersonPicker
        ref={picker}
        title="Nhân sự"
        items={offered.data?.listThongTinNhanSu}
        read={offered}
        several
        chosen={people}
        onConfirm={next => change({ people: next })}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  usual: { fontSize: scaleSize(14) },
});
