import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { DOING, DONE, isOverdue, PAUSED, shortTime } from './rules';
import type { TodoItem } from './types';

/** The state of a row: when it was done, or what is being done about it. */
function stateText({ hoanThanh, thoiGianHoanThanh, tinhTrang }: TodoItem, delivered: boolean): string {
  // In a list that is not delivered, a job marked DONE or having a completion time counts as done
  // even while hoanThanh is false. In a delivered list the same job gives an empty text, because
  // DONE has no entry in the map below.
  const { doing, pause, done } = Strings.screens.todo.buttons;
  if (hoanThanh || (!delivered && (tinhTrang === DONE || thoiGianHoanThanh)))
    return shortTime(thoiGianHoanThanh) || done;
  return { [DOING]: doing, [PAUSED]: pause }[tinhTrang] ?? '';
}

/** Red where it is late, green where it is done; pale enough to read on. */
function groundOf(item: TodoItem) {
  // Lateness is tested first, so a job completed after its end is red, not green.
  const colour = isOverdue(item) ? AppColors.red : item.hoanThanh ? AppColors.success : undefined;
  // The suffix is the alpha of an #RRGGBBAA colour: 0x26 of 0xFF, about 15%. It needs theme
  // colours written as six hex digits. For undefined the result is undefined, and the row keeps
  // its own white ground and divider border.
  return colour && { backgroundColor: `${colour}26`, borderLeftColor: colour };
}

/** A to-do of a list. */
export function TodoRow({ item, delivered = false }: { item: TodoItem; delivered?: boolean }) {
  // No prop changes when a deadline passes, so the row can turn late only if something makes it
  // render again.
  useMinuteTick();
  return (
    <TouchableOpacity
      style={[styles.row, groundOf(item)]}
      onPress={() => navigate('TodoDetails', { notiData: { id: item.id, tenCongViec: item.tenCongViec } })}
      role="button"
    >
      <View style={styles.times}>
        <Text style={AppTexts.small}>{shortTime(item.thoiGianBatDau)}</Text>
        <Text style={[AppTexts.note, isOverdue(item) && styles.late]}>{stateText(item, delivered)}</Text>
        {isOverdue(item) && <Text style={[AppTexts.note, styles.late]}>Quá hạn</Text>}
      </View>
      <View style={styles.texts}>
        <Text style={AppTexts.strong}>{item.tenCongViec}</Text>
        {!delivered && <Text style={AppTexts.note}>{item.userCreate?.hoTen}</Text>}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    borderLeftColor: AppColors.lineDivider,
    borderLeftWidth: scaleSize(5),
    flexDirection: 'row',
    gap: scaleSize(10),
    minHeight: scaleSize(56),
    padding: scaleSize(10),
  },
  times: { gap: scaleSize(2), width: scaleSize(92) },
  texts: { flex: 1, gap: scaleSize(2) },
  late: { color: AppColors.red },
});
