import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { AppColors, AppTexts, commonStyles } from '@/theme';
import { formatDate } from '@/utils/dates';

import { useBranch } from '../../branch';
import { asked, sendAsked } from '../../sendAsked';
import { texts } from '../../texts';
import { deleteHandOver, getDeliverAndReceiveDetail, putDataDeliverAndReceive } from '../requests';
import { canChange, NO_QUANTITY, rightRefusal } from '../rules';
import { DeliverAndReceiveSlice } from '../slice';
import type { Correction, GiaoNhanItem } from '../types';

/** The field holds a text, so that an empty one can be told from 0. */
const typedOf = ({ soLuong_SanPham }: Correction) => ({ soLuong_SanPham: String(soLuong_SanPham) });
const correctionOf = ({ soLuong_SanPham }: ReturnType<typeof typedOf>): Correction => ({
  soLuong_SanPham: Number(soLuong_SanPham),
});

/** Corrects or deletes a handover. */
export default function UpdateDeliverAndReceive() {
  const listed = useParams<'UpdateDeliverAndReceive'>();
  const [{ maCN }, , branchRead] = useBranch();
  const list = { maCN, maBoPhan: listed.maBoPhan };
  // Updated after a correction, as a reload finds the handover in its day's list by its quantity.
  const [known, setKnown] = useState<GiaoNhanItem>(listed);
  const { data: handOver = known, reload } = useFetch(
    branchRead ? getDeliverAndReceiveDetail(known, list) : undefined,
  );
  const leave = useCloseScreen();
  const { value, change, submit, sending } = useForm(typedOf(listed), {
    newest: typedOf(handOver),
    send: (typed, _, versions) =>
      asked({
        refusal: rightRefusal() ?? (typed.soLuong_SanPham ? undefined : NO_QUANTITY),
        title: 'Chỉnh sửa',
        question: 'Bạn muốn chỉnh sửa',
        answers: ['OK', 'Cancel'],
        send: onSuccess =>
          putDataDeliverAndReceive(handOver, list, correctionOf(typed), versions.map(correctionOf), reply => {
            setKnown({ ...handOver, ...correctionOf(typed) });
            onSuccess(codeFirst(reply));
          }),
        onRead: reload,
      }),
  });
  const { soLuong_SanPham } = value;
  const changeable = canChange(handOver);
  const quantity = 'Số lượng sản phẩm:';
  const fields = [
    ['Mã hàng:', 'Nhập mã hàng', handOver.maHang],
    ['Tên màu:', 'Nhập tên màu', handOver.tenMau_SanPham],
    ['Tên cỡ:', 'Nhập tên cỡ', handOver.tenCo_SanPham],
    ['Ngày nhập:', 'Ngày nhập', formatDate(handOver.ngayNhap, 'DD/MM/YYYY')],
    ...(changeable ? [] : [[quantity, '0', soLuong_SanPham]]),
  ];
  const remove = () =>
    void sendAsked({
      refusal: rightRefusal(),
      title: 'Xoá',
      question: 'Bạn muốn xoá',
      answers: ['Delete', 'Cancel'],
      send: onSuccess => deleteHandOver(handOver, list, reply => onSuccess(codeFirst(reply))),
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
          <AppTextInput key={label} label={label} inputProps={{ value, placeholder, editable: false }} />
        ))}
        {changeable ? (
          <NumberField
            label={quantity}
            value={soLuong_SanPham}
            whole
            onChange={text => change({ soLuong_SanPham: text })}
          />
        ) : (
          <Text style={styles.note}>Chỉ có thể chỉnh sửa dữ liệu trong ngày!</Text>
        )}
      </FormScrollView>
      {changeable && (
        <ButtonBar
          buttons={[
            { label: 'Xoá', fill: AppColors.deepPink, disabled: !branchRead, onPress: remove },
            { label: 'Lưu', disabled: sending || !branchRead, onPress: () => submit() },
          ]}
        />
      )}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  note: AppTexts.alarm,
});
