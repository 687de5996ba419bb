import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { BaseToast, ErrorToast, type ToastConfig, type ToastConfigParams } from 'react-native-toast-message';

import { AppImages } from '@/config/AppImages';
import { AppColors, AppFonts, scaleSize } from '@/theme';

import { Icon } from '../Icon';

const plain = (colour: string) => ({
  style: { borderLeftColor: colour },
  text1Style: { ...AppFonts.bold, color: AppColors.primary, fontSize: scaleSize(14) },
  text2Style: { ...AppFonts.regular, color: AppColors.deepGrey, fontSize: scaleSize(13) },
  text1NumberOfLines: 3,
  text2NumberOfLines: 3,
  // It stays in the page, empty, between two toasts.
  touchableContainerProps: { focusable: false },
  text1Props: { role: 'alert' as const },
});

function HrmToast({ hide, ...props }: ToastConfigParams<unknown>) {
  return (
    <BaseToast
      {...props}
      activeOpacity={1}
      style={styles.hrm}
      text1NumberOfLines={3}
      text2Style={{ color: AppColors.secondary2 }}
      renderLeadingIcon={() => <Image source={AppImages.iconWarning} style={styles.icon} />}
      renderTrailingIcon={() => (
        <TouchableOpacity onPress={() => hide()} style={styles.close} role="button" aria-label="Đóng">
          <Icon name="close" size={20} color={AppColors.deepGrey} />
        </TouchableOpacity>
      )}
    />
  );
}

export const toastConfig: ToastConfig = {
  success: props => <BaseToast {...props} {...plain(AppColors.success)} />,
  error: props => <ErrorToast {...props} {...plain(AppColors.danger)} />,
  custom_hrm: HrmToast,
};

const styles = StyleSheet.create({
  hrm: { borderColor: AppColors.green, borderLeftColor: AppColors.red, borderWidth: 0.3, height: undefined },
  icon: { alignSelf: 'center', height: scaleSize(32), marginLeft: scaleSize(10), width: scaleSize(32) },
  close: { alignSelf: 'center', padding: scaleSize(10) },
});
