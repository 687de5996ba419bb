/*
 * Draws the phone's location as a bar that can be pressed, with an alarming look and text if there
 * is none. It keeps no state: the location comes from the parent, and a press is passed back
 * through `onScan`. A long press is handled only when there is a location.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { DeviceLocation } from '../types';

/** The location can only be replaced, not removed, as machines are always handled somewhere. */
async function explainNoRemoval() {
  // Agreeing leads just to the message that a location can only be changed; nothing is removed in
  // either case.
  if (await dialogs.ask('Xóa vị trí', 'Bạn muốn xóa vị trí ư?', ['OK', 'CANCEL']))
    await dialogs.tell('Lỗi', 'Chỉ được thay đổi vị trí', 'error');
}

interface Props {
  /**
   * Null stands for no location. The time before it has been read has no look here, so
   * LocationDevice leaves the banner out until then.
   */
  location: DeviceLocation | null;
  onScan: () => void;
}

/** Location of the phone; a tap opens the scanner to change it. */
export const LocationBanner = ({ location, onScan }: Props) => (
  <TouchableOpacity
    style={styles.banner}
    onPress={onScan}
    onLongPress={location ? explainNoRemoval : undefined}
    role="button"
  >
    <Icon
      name={location ? 'location' : 'close-circle-outline'}
      size={scaleSize(22)}
      color={location ? AppColors.camarone : AppColors.danger}
    />
    <Text style={[styles.text, !location && styles.missing]}>
      {location ? phrase`${location.tenViTri} - ${location.tenChiNhanh}` : 'Thiết bị chưa được quét vị trí'}
    </Text>
    <Icon name="qr-code-outline" size={scaleSize(22)} color={AppColors.secondary2} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    columnGap: scaleSize(8),
    flexDirection: 'row',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(10),
  },
  text: { ...font(15, 'medium600'), flex: 1 },
  missing: AppTexts.alarm,
});
