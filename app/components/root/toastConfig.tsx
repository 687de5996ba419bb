import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { BaseToast, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

import { AppImages } from '@/config/AppImages';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';

/** As high as its text. The library needs a limit, which is beyond any message. */
const look = (colour: string) => ({
  style: [styles.toast, { borderLeftColor: colour }],
  contentContainerStyle: styles.texts,
  text1Style: styles.text1,
  text2Style: styles.text2,
  text1NumberOfLines: 12,
  text2NumberOfLines: 12,
  // Between two toasts an empty element stays in the page, which must not get the focus.
  touchableContainerProps: { focusable: false },
  text1Props: { role: 'alert' as const },
});

const HrmToast = ({ hide, ...props }: ToastConfigParams<unknown>) => (
  <BaseToast
    {...props}
    {...look(AppColors.red)}
    style={[styles.toast, styles.hrm]}
    text2Style={[styles.text2, { color: AppColors.secondary2 }]}
    renderLeadingIcon={() => <Image source={AppImages.iconWarning} style={styles.icon} />}
    renderTrailingIcon={() => (
      <TouchableOpacity onPress={() => hide()} style={styles.close} role="button" aria-label="Đóng">
        <Icon name="close" size={20} color={AppColors.deepGrey} />
      </TouchableOpacity>
    )}
  />
);

export const toastConfig: ToastConfig = {
  info: props => <BaseToast {...props} {...look(AppColors.secondary2)} />,
  success: props => <BaseToast {...props} {...look(AppColors.success)} />,
  error: props => <BaseToast {...props} {...look(AppColors.danger)} />,
  custom_hrm: HrmToast,
};

const styles = StyleSheet.create({
  toast: { height: 'auto', minHeight: scaleSize(60) },
  hrm: { borderColor: AppColors.green, borderLeftColor: AppColors.red, borderWidth: 0.3, borderLeftWidth: 5 },
  texts: { paddingHorizontal: scaleSize(16), paddingVertical: scaleSize(10) },
  text1: AppTexts.strong,
  text2: AppTexts.note,
  icon: { alignSelf: 'center', height: scaleSize(32), marginLeft: scaleSize(10), width: scaleSize(32) },
  close: { alignSelf: 'center', padding: scaleSize(10) },
});
