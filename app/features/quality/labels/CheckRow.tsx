/*
 * Draws one checked label with its number, time and percentage, and hands everything the user does
 * to callbacks; the row itself keeps no state. A label that isn't at 100 percent gets the warning
 * colour and an extra line to enter and show its error. Removal has two ways, a swipe with a
 * button and a long press, which both end in `onRemove`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SwipeRow } from '@/components/lists/SwipeRow';
import { dialogs } from '@/notices/dialogs';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { LayoutMacCheck } from './types';

interface Props {
  check: LayoutMacCheck;
  /** From 1. */
  number: number;
  /**
   * Runs on a tap anywhere in the upper part of the row; "Xem" is plain text and not a button of
   * its own.
   */
  onOpen: () => void;
  /**
   * Can only be called for a label that isn't at 100 percent, as the others have no error line.
   */
  onNameError: () => void;
  /**
   * Called at once by the swipe's button, but only after a confirmed question on a long press.
   */
  onRemove: () => void;
}

/** A checked label in the list of a session. */
export function CheckRow({ check, number, onOpen, onNameError, onRemove }: Props) {
  // The percentage is a string and is compared as one: "100" counts as right, while "99" and even
  // "100.0" would bring up the error line.
  const right = check.percent === '100';
  // A long press is easily made by accident, so it asks before removing. The question names the
  // label by its place in the list.
  const askToRemove = async () => {
    if (await dialogs.ask('', `Xóa mác ${number} khỏi danh sách?`, ['Xoá'])) onRemove();
  };
  return (
    <SwipeRow buttons={[{ name: 'Xoá', onPress: onRemove }]}>
      <View style={styles.row}>
        <TouchableOpacity
          style={styles.head}
          onPress={onOpen}
          onLongPress={() => void askToRemove()}
          role="button"
          aria-label={`Xem mác ${number}`}
        >
          <View style={styles.facts}>
            <Text style={styles.time}>
              {number}. Lúc: {formatDate(check.time, 'DD/MM/YYYY HH:mm') || 'N/A'}
            </Text>
            <Text
              style={[styles.percent, { backgroundColor: right ? AppColors.success : AppColors.warning }]}
            >
              Trạng thái: {check.percent} %
            </Text>
          </View>
          <Text style={styles.open}>Xem</Text>
        </TouchableOpacity>
        {!right && (
          <View style={styles.error}>
            <TouchableOpacity
              style={styles.button}
              onPress={onNameError}
              role="button"
              aria-label={`Nhập lỗi của mác ${number}`}
            >
              <Text style={styles.buttonText}>Nhập lỗi</Text>
            </TouchableOpacity>
            <Text style={styles.errorText}>{check.textError}</Text>
          </View>
        )}
      </View>
    </SwipeRow>
  );
}

/**
 * `overflow: 'hidden'` in `percent` is there for iOS, where a text's background otherwise ignores
 * the rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    gap: scaleSize(8),
    padding: scaleSize(12),
  },
  head: { alignItems: 'center', flexDirection: 'row', minHeight: scaleSize(44) },
  facts: { flex: 1, gap: scaleSize(4) },
  time: AppTexts.body,
  // Both colours are too light for a text on white.
  percent: {
    ...font(15, 'bold'),
    alignSelf: 'flex-start',
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
  },
  open: { ...font(15, 'medium600', AppColors.secondary2), paddingLeft: scaleSize(12) },
  error: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10) },
  button: {
    backgroundColor: AppColors.orangeMVA,
    borderRadius: scaleSize(8),
    justifyContent: 'center',
    minHeight: scaleSize(40),
    paddingHorizontal: scaleSize(14),
  },
  buttonText: AppTexts.onColour,
  errorText: { ...AppTexts.strong, flex: 1 },
});
