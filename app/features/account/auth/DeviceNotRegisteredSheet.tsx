/*
 * Explains in a sheet how to get a login code for a new phone, with pictures of the steps from the
 * file server. The caller decides whether it is visible; a rejected code only adds an alert above
 * the same text. Each picture finds out its own proportions after it is mounted.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { BottomSheet } from '@/components/layers/BottomSheet';
import { EnvConfig } from '@/config/EnvConfig';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

/**
 * The order counts: the position gives the label, so b1 is shown as 'Bước 1' and b3 as 'Bước 3'.
 * `IP_SERVER` has to end in a slash, as none is added.
 */
const guides = ['b1', 'b2', 'b3'].map(
  name => `${EnvConfig.IP_SERVER}office_files/huong_dan/confirm_code/${name}.jpg`,
);

interface Props {
  visible: boolean;
  codeRejected: boolean;
  onClose: () => void;
}

/** Explains how a new phone gets its login code from the one that is signed in. */
export function DeviceNotRegisteredSheet({ visible, codeRejected, onClose }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose} title="CẢNH BÁO LỖI" titleColor={AppColors.danger}>
      {codeRejected && (
        <Text style={styles.rejected} role="alert">
          Mã xác nhận không đúng hoặc đã hết hạn.
        </Text>
      )}
      <Text style={styles.text}>
        <Text style={styles.strong}>Thiết bị này chưa được đăng ký</Text>
        {' , cần phải mở máy đã đăng nhập trước đó ra để lấy mã code đăng nhập sang máy mới.\n\n'}
        Nếu không có mã đăng nhập thì phải liên hệ với cán bộ phận IT để hỗ trợ cấp quyền vào máy mới
      </Text>
      <Text style={[styles.strong, styles.heading]}>HƯỚNG DẪN</Text>
      <View style={styles.guides}>
        {guides.map((uri, step) => (
          <Guide key={uri} uri={uri} label={`Bước ${step + 1}`} />
        ))}
      </View>
    </BottomSheet>
  );
}

/** As wide as the sheet allows, as high as the picture's own proportions make it. */
function Guide({ uri, label }: { uri: string; label: string }) {
  // Stands in until the real size is known, and remains if it can't be read: a picture 300 wide is
  // then 200 high.
  const [ratio, setRatio] = useState(1.5);
  useEffect(() => {
    // A picture of 600 by 1200 gives 0.5, so it is twice as high as wide. A height of 0 is
    // skipped, as dividing by it would give no usable ratio.
    Image.getSize(uri, (width, height) => height && setRatio(width / height));
  }, [uri]);
  return <Image source={{ uri }} alt={label} style={{ aspectRatio: ratio, width: '90%' }} />;
}

const styles = StyleSheet.create({
  text: { ...font(16, 'medium'), lineHeight: scaleSize(24) },
  strong: AppTexts.title,
  rejected: { ...AppTexts.title, color: AppColors.danger, marginBottom: scaleSize(10) },
  heading: { marginTop: scaleSize(20), textAlign: 'center' },
  guides: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    gap: scaleSize(30),
    marginTop: scaleSize(10),
    paddingVertical: scaleSize(10),
  },
});
