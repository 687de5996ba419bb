/*
 * Renders a centred label with one large amount below it, and turns amounts into text for other
 * pages of pay. An undefined value gives the not-known text without a unit, while 0 is formatted
 * like any other amount and gets the unit.
 */
import { StyleSheet, Text, View } from 'react-native';

import { WholeText } from '@/components/texts/WholeText';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatMoney } from '@/utils/formatMoney';
import type { Numeric } from '@/utils/numbers';

/** An unknown amount is shown as unknown, not as 0. */
export const amountText = (value: Numeric, unit = '') =>
  value === undefined ? Strings.common.notKnown : `${formatMoney(value)}${unit}`;

interface Props {
  label: string;
  /**
   * Undefined is allowed, so a caller can pass on a field that the reply left out.
   */
  value: Numeric;
}

/** The amount that people open a page of pay for. */
export const MainAmount = ({ label, value }: Props) => (
  <View style={styles.box}>
    <Text style={styles.text}>{label}</Text>
    <WholeText style={styles.amount}>{amountText(value, '₫')}</WholeText>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scaleSize(4), padding: scaleSize(16) },
  text: { ...AppTexts.note, textAlign: 'center' },
  amount: { ...font(28, 'bold', AppColors.green), maxWidth: '100%' },
});
