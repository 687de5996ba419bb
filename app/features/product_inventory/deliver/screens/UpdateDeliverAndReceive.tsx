/*
 * Shows a hand-over with its quantity as the one thing to edit, and saves or deletes it. The
 * hand-over comes from the route's params and stays as it was; the typed quantity lives in state
 * and is merged in on saving. Both ways send the whole record through the same action, after a
 * question. `canChange` decides whether the quantity can be typed and whether the buttons are
 * there at all.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useLeave } from '@/components/hooks/useLeave';
import { AppTextInput } from '@/components/inputs/inputs';
import { NumberField } from '@/components/inputs/NumberField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import { formatDate } from '@/utils/dates';

import { sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { putDataDeliverAndReceive } from '../actions';
import { canChange, rightRefusal } from '../rules';
import { DeliverAndReceiveSlice } from '../slice';

/** Corrects or deletes a hand-over. */
export default function UpdateDeliverAndReceive() {
  const handOver = useParams<'UpdateDeliverAndReceive'>();
  // Starts at 0 if the hand-over has no quantity. Typed text goes through `Number`, so an emptied
  // field counts as 0 too.
  const [soLuong_SanPham, setQuantity] = useState(handOver.soLuong_SanPham ?? 0);
  const leave = useLeave();
  // Asked anew at each render, and used for the field, the note and the buttons, so these agree.
  const changeable = canChange(handOver);
  // Label, placeholder and value of the fields that can't be edited. The label is also the React
  // key and must stay unique.
  const fields = [
    ['Mã hàng:', 'Nhập mã hàng', handOver.maHang],
    ['Tên màu:', 'Nhập tên màu', handOver.tenMau_SanPham],
    ['Tên cỡ:', 'Nhập tên cỡ', handOver.tenCo_SanPham],
    ['Ngày nhập:', 'Ngày nhập', formatDate(handOver.ngayNhap, 'DD/MM/YYYY')],
  ];
  const save = () =>
    void sendAsked({
      refusal: rightRefusal(),
      title: 'Chỉnh sửa',
      question: 'Bạn muốn chỉnh sửa',
      answers: ['OK', 'Cancel'],
      // The typed quantity comes after the spread and so replaces the old one: a record with 10
      // and a typed 12 is sent with 12. Nothing leaves the screen afterwards.
      send: onSuccess => putDataDeliverAndReceive({ ...handOver, soLuong_SanPham }, onSuccess),
    });
  // Unlike saving, this leaves the screen once done, as the record shown is gone by then.
  const remove = () =>
    void sendAsked({
      refusal: rightRefusal(),
      title: 'Xoá',
      question: 'Bạn muốn xoá',
      answers: ['Delete', 'Cancel'],
      // Deleting is an update that sets `tonTai` to false. It sends the quantity the record came
      // with, not one typed since.
      send: onSuccess => putDataDeliverAndReceive({ ...handOver, tonTai: false }, onSuccess),
      onRead: leave,
    });
  // The right isn't checked here: the buttons show for a changeable hand-over, and `rightRefusal`
  // speaks up when one is pressed.
  return (
    <FeatureScreen slice={DeliverAndReceiveSlice} title={texts.updateDeliverAndReceive}>
      <FormScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {fields.map(([label, placeholder, value]) => (
          <AppTextInput
            key={label}
            label={label}
            inputProps={{ value: asText(value), placeholder, editable: false, style: styles.fixed }}
          />
        ))}
        <NumberField
          label="Số lượng sản phẩm:"
          value={soLuong_SanPham}
          whole
          editable={changeable}
          onChange={text => setQuantity(Number(text))}
        />
        {!changeable && <Text style={styles.note}>Chỉ có thể chỉnh sửa dữ liệu trong ngày!</Text>}
      </FormScrollView>
      {changeable && (
        <ButtonBar
          buttons={[
            { label: 'Xoá', color: AppColors.deepPink, onPress: remove },
            { label: 'Lưu', onPress: save },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(10), padding: AppMetrics.padding },
  fixed: { backgroundColor: AppColors.disable },
  note: font(13, 'regular', AppColors.danger),
});
