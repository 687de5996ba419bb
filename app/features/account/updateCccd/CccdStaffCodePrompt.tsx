import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { typedInCapitals } from '@/components/inputs/typing';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  isShow: boolean;
  title?: string;
  onHideModal: () => void;
  /** Gets the code of somebody else, or none where the card is the user's own. */
  onContinue: (maNS: string) => void;
}

/** Asks whose card it is, if the personnel records don't know it. */
export const CccdStaffCodePrompt = ({ isShow, title, ...field }: Props) => (
  <BottomSheet visible={isShow} onClose={undefined} label={title ?? 'Mã nhân sự'} scrolls={false}>
    {title && <Text style={styles.title}>{title}</Text>}
    <CodeField {...field} />
  </BottomSheet>
);

/** A component of its own, so that each opening of the sheet starts with an empty field. */
function CodeField({ onHideModal, onContinue }: Pick<Props, 'onHideModal' | 'onContinue'>) {
  const [code, setCode] = useState('');
  const goOn = (maNS: string) => onContinue(maNS.trim().toUpperCase());
  return (
    <>
      <Text style={styles.text}>
        {
          'Không tìm thấy thông tin trong hệ thống, có thể do sai số CMT gốc trong phần mềm.\n Nếu bạn đang làm cho chính mình thì ấn TIẾP TỤC.\n\nNếu làm hộ người khác thì nhập mã nhân sự để tìm kiếm.'
        }
      </Text>
      <AppTextInput
        label="Mã nhân sự"
        style={styles.field}
        inputProps={{
          ...typedInCapitals,
          value: code,
          onChangeText: setCode,
          onSubmitEditing: ({ nativeEvent }) => nativeEvent.text.trim() && goOn(nativeEvent.text),
          returnKeyType: 'search',
          style: styles.code,
        }}
      />
      <ButtonBar
        buttons={[
          { label: 'HỦY', role: 'refuse', onPress: onHideModal },
          { label: 'TIẾP TỤC', fill: AppColors.green, onPress: () => goOn(code) },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...AppTexts.title, marginBottom: scaleSize(10) },
  text: AppTexts.body,
  field: { marginVertical: scaleSize(14) },
  code: { textAlign: 'center' },
});
