import { StyleSheet, Text } from 'react-native';

import { AppImages } from '@/config/AppImages';
import { EnvConfig } from '@/config/EnvConfig';
import type { AppInfo } from '@/features/account/auth/types';
import { device } from '@/platform/device';
import { openLink } from '@/platform/links';
import { AppColors, font, scaleSize, widthShare } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import { Cover } from './Cover';

interface Props {
  visible: boolean;
  appInfo?: AppInfo;
}

/** Blocks an app too old for the back end; only a newer build makes it go. */
export function UpdateAvailableOverlay({ visible, appInfo }: Props) {
  if (!visible) return null;
  const link = device.platform === 'ios' ? appInfo?.iOS_Url : appInfo?.android_Url;
  return (
    <Cover picture={AppImages.splashImage} label="CẬP NHẬT">
      <Text style={styles.title}>CẬP NHẬT</Text>
      <Text style={styles.message}>Đã có bản cập nhật mới, vui lòng cập nhật để tiếp tục sử dụng</Text>
      <AppButton
        label="Cập nhật"
        style={styles.button}
        onPress={() => openLink(link || EnvConfig.APP_DOWNLOAD_URL)}
      />
    </Cover>
  );
}

const styles = StyleSheet.create({
  title: {
    ...font(20, 'bold', AppColors.secondary),
    marginBottom: scaleSize(20),
  },
  message: {
    ...font(16, 'regular', AppColors.secondary),
    marginBottom: scaleSize(20),
    marginHorizontal: widthShare(15),
    textAlign: 'center',
  },
  button: { width: scaleSize(120) },
});
