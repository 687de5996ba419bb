import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  badge: number;
  onPress: () => void;
}

export function NotificationBell({ badge, onPress }: Props) {
  return (
    <TouchableOpacity
      activeOpacity={1}
      onPress={onPress}
      hitSlop={10}
      role="button"
      aria-label={badge > 0 ? `Thông báo, ${badge} chưa đọc` : 'Thông báo'}
    >
      <View style={styles.box}>
        <Icon name="notifications" size={scaleSize(25)} color={AppColors.secondary} />
        {badge > 0 && (
          <View style={styles.badge}>
            <Text style={styles.count}>{badge > 99 ? '99+' : badge}</Text>
          </View>
        )}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', height: scaleSize(30), justifyContent: 'flex-end', width: scaleSize(40) },
  badge: {
    alignItems: 'center',
    backgroundColor: AppColors.red,
    borderRadius: scaleSize(10),
    justifyContent: 'center',
    minHeight: scaleSize(20),
    minWidth: scaleSize(20),
    padding: scaleSize(3),
    position: 'absolute',
    right: 0,
    top: 0,
  },
  count: { ...AppTexts.badge, lineHeight: scaleSize(14) },
});
