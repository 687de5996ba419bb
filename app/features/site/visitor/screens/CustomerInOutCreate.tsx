import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { typedInCapitals } from '@/components/inputs/typing';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { firstError } from '@/utils/validation';

import { getListKhuVucWithMaNS, postCreateCustomerComeIn } from '../requests';
import { isExpired, MOMENT } from '../rules';
import { CustomerSlice } from '../slice';
import type { CustomerAreaItem } from '../types';

interface Arrival {
  area?: CustomerAreaItem;
  bienSoXe: string;
  soLuongKhach: string;
}

const nothing: Arrival = { bienSoXe: '', soLuongKhach: '' };

/** A party comes in by its invitation. */
export default function CustomerInOutCreate() {
  const invitation = useParams<'CustomerInOutCreate'>();
  const leave = useCloseScreen();
  const areas = useFetch(getListKhuVucWithMaNS(), { reloads: false });
  const offered = areas.data?.result;
  const areaOf = ({ area }: Arrival) => area ?? (offered?.length === 1 ? offered[0] : undefined);
  const { value, change, sending, submit } = useForm(nothing, {
    // The scan has just shown whether an earlier arrival was saved.
    newest: nothing,
    validate: arrival =>
      firstError([
        [!areaOf(arrival), 'Vui lòng chọn khu vực'],
        [!arrival.soLuongKhach, 'Vui lòng nhập số lượng khách'],
        [invitation.dangTrong_CongTy, 'Khách đang trong công ty'],
      ]),
    tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
    send: arrival => {
      const { id_GiayMoi, id_Khach } = invitation;
      const { bienSoXe, soLuongKhach } = arrival;
      return postCreateCustomerComeIn(
        invitation,
        invitation.qrcode,
        { id_GiayMoi, id_Khach, ...areaOf(arrival)!, bienSoXe, soLuongKhach },
        reply => void showServerMessage(reply).then(leave),
      );
    },
  });
  const lines = [
    ['Tên đơn vị', invitation.tenDonVi],
    ['Người đại diện', invitation.nguoiDaiDien],
    ['Chức vụ', invitation.chucVu],
    ['Thời gian', formatDate(invitation.thoiGian, MOMENT)],
    ['Địa điểm', invitation.diaDiem],
    ['Nội dung', invitation.noiDung],
    ['Người mời', invitation.hoTen_NguoiLap],
    ['Ngày hết hạn', formatDate(invitation.ngayHetHan, 'DD/MM/YYYY')],
  ];
  return (
    <FeatureScreen slice={CustomerSlice} title="Nhập thông tin khách vào">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <View style={[commonStyles.card, styles.card]}>
          {lines.map(([label, text]) => (
            <Text key={label} style={AppTexts.body}>
              <Text style={AppTexts.strong}>{label}: </Text>
              {text}
              {label === 'Ngày hết hạn' && isExpired(invitation) && (
                <Text style={AppTexts.alarm}> (Đã hết hạn)</Text>
              )}
            </Text>
          ))}
        </View>
        <ChoiceField
          required
          label="Khu vực"
          items={offered}
          read={areas}
          value={areaOf(value)}
          idOf={({ id_KhuVuc }) => id_KhuVuc}
          textOf={({ ten_KhuVuc }) => ten_KhuVuc}
          placeholder="Chọn khu vực"
          onChange={area => change({ area })}
        />
        <AppTextInput
          label="Biển số xe:"
          inputProps={{
            ...typedInCapitals,
            value: value.bienSoXe,
            onChangeText: bienSoXe => change({ bienSoXe }),
            placeholder: '20A-000.01',
          }}
        />
        <NumberField
          whole
          label="Số lượng khách:"
          value={value.soLuongKhach}
          onChange={soLuongKhach => change({ soLuongKhach })}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Thêm mới', disabled: sending, onPress: () => submit() }]} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  card: { gap: scaleSize(6), padding: scaleSize(12) },
});
