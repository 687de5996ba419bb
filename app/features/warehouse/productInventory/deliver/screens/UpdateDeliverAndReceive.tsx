import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type Answer, codeFirst } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppTexts, commonStyles } from '@/theme';
import { formatDate } from '@/utils/dates';

import { asked, sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { putDataDeliverAndReceive } from '../requests';
import { canChange, rightRefusal } from '../rules';
import { DeliverAndReceiveSlice } from '../slice';
import type { GiaoNhanUpdate } from '../types';

const put = (changed: GiaoNhanUpdate, onSuccess: (reply: Answer) => void) =>
  putDataDeliverAndReceive(changed, reply => onSuccess(codeFirst(reply)));

/** Corrects or deletes a hand-over. */
export default function UpdateDeliverAndReceive() {
  const handOver = useParams<'UpdateDeliverAndReceive'>();
  const leave = useLeave();
  const { value, change, submit, sending } = useForm(
    { soLuong_SanPham: handOver.soLuong_SanPham },
    {
      send: ({ soLuong_SanPham }) =>
        asked({
          refusal: rightRefusal(),
          title: 'Chỉnh sửa',
          question: 'Bạn muốn chỉnh sửa',
          answers: ['OK', 'Cancel'],
          send: onSuccess => put({ ...handOver, soLuong_SanPham }, onSuccess),
        }),
    },
  );
  const { soLuong_SanPham } = value;
  const changeable = canChange(handOver);
  const quantity = 'Số lượng sản phẩm:';
  const fields = [
    ['Mã hàng:', 'Nhập mã hàng', handOver.maHang],
    ['Tên màu:', 'Nhập tên màu', handOver.tenMau_SanPham],
    ['Tên cỡ:', 'Nhập tên cỡ', handOver.tenCo_SanPham],
    ['Ngày nhập:', 'Ngày nhập', formatDate(handOver.ngayNhap, 'DD/MM/YYYY')],
    ...(changeable ? [] : [[quantity, '0', String(soLuong_SanPham)]]),
  ];
  const remove = () =>
    void sendAsked({
      refusal: rightRefusal(),
      title: 'Xoá',
      question: 'Bạn muốn xoá',
      answers: ['Delete', 'Cancel'],
      send: onSuccess => put({ ...handOver, tonTai: false }, onSuccess),
      onRead: leave,
    });
  return (
    <FeatureScreen
      slice={DeliverAndReceiveSlice}
      title={texts.updateDeliverAndReceive}
      about={handOver.maHang}
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        {fields.map(([label, placeholder, value]) => (
          <AppTextInput
            key={label}
            label={label}
            inputProps={{ value, placeholder, editable: false, style: styles.fixed }}
          />
        ))}
        {changeable ? (
          <NumberField
            label={quantity}
            value={soLuong_SanPham}
            whole
            onChange={text => change({ soLuong_SanPham: Number(text) })}
          />
        ) : (
          <Text style={styles.note}>Chỉ có thể chỉnh sửa dữ liệu trong ngày!</Text>
        )}
      </FormScrollView>
      {changeable && (
        <ButtonBar
          buttons={[
            { label: 'Xoá', fill: AppColors.deepPink, onPress: remove },
            { label: 'Lưu', disabled: sending, onPress: () => submit() },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  fixed: { backgroundColor: AppColors.disable },
  note: AppTexts.alarm,
});
