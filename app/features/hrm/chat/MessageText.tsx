import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { LinkifiedText } from '@/components/texts/LinkifiedText';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize, widthShare } from '@/theme';

import type { HrmChatMessage } from '../types';

interface Props extends Partial<Pick<HrmChatMessage, 'id_Support_CongDoan'>> {
  noiDung: string;
  isCurrentAccount: boolean;
  /** Messages can be chosen. */
  showSelectMessage?: boolean;
  selected?: boolean;
  onPressMessage?: () => void;
}

/** A message in its bubble. While messages are being selected, it links to the report that summarises it. */
export function MessageText({
  noiDung,
  id_Support_CongDoan: id_Support,
  isCurrentAccount,
  showSelectMessage = false,
  selected,
  onPressMessage,
}: Props) {
  const bubble = [styles.bubble, isCurrentAccount && styles.own, selected && styles.selected];
  const text = <LinkifiedText style={AppTexts.body}>{noiDung}</LinkifiedText>;
  return (
    <View style={isCurrentAccount ? styles.right : styles.left}>
      {showSelectMessage ? (
        <Toggle style={bubble} onPress={onPressMessage} role="checkbox" aria-checked={selected}>
          {text}
        </Toggle>
      ) : (
        <View style={bubble}>{text}</View>
      )}
      {showSelectMessage && id_Support != null && (
        <TouchableOpacity
          style={styles.report}
          onPress={() => navigate('SupportCD_Detail', { id_Support })}
          hitSlop={8}
          role="button"
        >
          <Text style={styles.reportText} numberOfLines={1}>
            {isCurrentAccount ? 'Đã tổng hợp' : 'Xem báo cáo'}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  bubble: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(16),
    maxWidth: widthShare(80),
    paddingHorizontal: scaleSize(14),
    paddingVertical: scaleSize(9),
  },
  own: { backgroundColor: AppColors.blueZaloMessage },
  selected: { backgroundColor: '#25cdf7' },
  report: {
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(14),
    borderWidth: 1,
    marginTop: scaleSize(4),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(5),
  },
  reportText: AppTexts.link,
});
