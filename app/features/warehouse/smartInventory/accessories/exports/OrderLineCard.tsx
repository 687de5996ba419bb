/*
 * Draws a requested accessory as a card with a large pressable area for its texts and quantities
 * and a row of buttons beneath. The buttons are siblings of that area, not children, so pressing
 * one doesn't also call `onPress`. The card's width relies on its parent being a wrapping row, as
 * in `BillScreen`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppMetrics, AppTexts, font, scaleSize } from '@/theme';

import type { NamedAccessory } from '../types';

interface Action {
  /**
   * Also the React key of the button, so two actions of a card can't share a label.
   */
  label: string;
  onPress: () => void;
}

interface Props {
  /**
   * Specification, colour and size are skipped when empty or missing, and cut to one line each;
   * the item code and the material name may wrap.
   */
  line: NamedAccessory & { tenQuyCach?: string };
  /** Requested and issued quantity, each with its label. */
  amounts: string[];
  onPress: () => void;
  /** Further buttons. */
  actions: Action[];
}

/** Accessory that a bill requests, in a grid of two columns. */
export const OrderLineCard = ({ line, amounts, onPress, actions }: Props) => (
  <View style={styles.card}>
    <TouchableOpacity style={styles.line} activeOpacity={0.6} onPress={onPress} role="button">
      {[line.maHang, line.tenChungLoaiVatTu].map(
        (text, index) =>
          text !== '' && (
            <Text key={index} style={AppTexts.strong}>
              {text}
            </Text>
          ),
      )}
      {[line.tenQuyCach, line.tenMau_VatTu, line.tenCo_VatTu].map(
        (text, index) =>
          !!text && (
            <Text key={index} style={AppTexts.aside} numberOfLines={1}>
              {text}
            </Text>
          ),
      )}
      {amounts.map(amount => (
        <Text key={amount} style={styles.amount}>
          {amount}
        </Text>
      ))}
    </TouchableOpacity>
    <View style={styles.actions}>
      {actions.map(action => (
        <TouchableOpacity key={action.label} style={styles.action} onPress={action.onPress} role="button">
          <Text style={styles.label}>{action.label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

/**
 * Two cards take 2 × 49.5% = 99% of the row, and the parent's `space-between` turns the last 1%
 * into the gap; at more than 50% each, only one would fit. `flexGrow` on `line` fills a card
 * stretched to the height of its neighbour, which keeps the buttons at the bottom.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(6),
    borderWidth: 1,
    width: '49.5%',
  },
  line: { flexGrow: 1, gap: scaleSize(2), padding: scaleSize(8) },
  amount: AppTexts.rowTitle,
  actions: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1, flexDirection: 'row' },
  action: { alignItems: 'center', flex: 1, justifyContent: 'center', minHeight: AppMetrics.thumb },
  label: font(13, 'bold', AppColors.secondary2),
});
