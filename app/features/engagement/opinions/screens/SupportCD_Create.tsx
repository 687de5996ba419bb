import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';

import { AnswerInputs } from '../AnswerInputs';
import { fieldsOf, refusalsOfOpinion, toSend } from '../form';
import { PeopleField } from '../PeopleField';
import { getDataCreateSupportCongDoan, postCreateSupportCongDoan } from '../requests';
import { SupportCongDoanSlice } from '../slice';

/** An officer of the union files what somebody has told, or what was written in a chat. */
export default function SupportCD_Create() {
  const params = useParams<'SupportCD_Create'>();
  const leave = useCloseScreen();
  const { value, change, errors, sending, submit } = useForm(() => fieldsOf(params?.messages), {
    validate: refusalsOfOpinion,
    send: entered =>
      postCreateSupportCongDoan(toSend(entered), reply => {
        params?.onSaved();
        void showServerMessage(codeFirst(reply)).then(leave);
      }),
  });
  const { department, person } = value;
  const choices = useFetch(getDataCreateSupportCongDoan(), { reloads: false });
  const colleagues = choices.data?.listThongTinNhanSu;
  // Some back ends don't say in which department people work.
  const inside = (phongBanID: number | undefined) =>
    colleagues?.filter(other => !phongBanID || !other.phongBanID || other.phongBanID === phongBanID);
  const worksIn = (phongBanID: number) => inside(phongBanID)?.some(other => other.maNS === person?.maNS);
  return (
    <FeatureScreen slice={SupportCongDoanSlice} title="BC ý kiến NLĐ">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.department}>
          <ChoiceField
            label="Bộ phận"
            items={choices.data?.listPhongBan}
            read={choices}
            chosenId={department}
            idOf={({ phongBanID }) => phongBanID}
            textOf={({ tenPhongBan }) => tenPhongBan}
            sectionOf={({ tenDonVi }) => tenDonVi}
            onChange={({ phongBanID }) =>
              change({ department: phongBanID, person: worksIn(phongBanID) ? person : undefined })
            }
            onClear={() => change({ department: undefined })}
            style={styles.choice}
          />
        </FormItem>
        <PeopleField
          label="Người phản ánh"
          nobody="Ẩn danh"
          items={inside(department)}
          read={choices}
          chosen={person ? [person] : []}
          onChange={([chosen]) => change({ person: chosen })}
        />
        <FormItem error={errors.noiDung_PhanAnh}>
          <AppTextInput
            label="Nội dung phản ánh (*)"
            grows
            inputProps={{
              placeholder: 'Nội dung phản ánh ..',
              value: value.noiDung_PhanAnh,
              onChangeText: noiDung_PhanAnh => change({ noiDung_PhanAnh }),
            }}
          />
        </FormItem>
        <AnswerInputs value={value} change={change} />
        <PeopleField
          label="Người giải quyết"
          nobody="Chưa chọn"
          items={choices.data?.listNguoiGiaiQuyet}
          read={choices}
          chosen={value.listNguoiGiaiQuyet}
          onChange={listNguoiGiaiQuyet => change({ listNguoiGiaiQuyet })}
          several
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Thêm mới', disabled: sending, onPress: () => submit() }]} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ choice: { marginHorizontal: 0 } });
