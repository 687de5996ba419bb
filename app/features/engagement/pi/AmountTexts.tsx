import { StyleSheet, Text } from 'react-native';

import { AppColors, AppTexts, font } from '@/theme';

import { money } from './rules';

/** Income and expense, one below the other; an amount of 0 is less prominent. */
export const AmountTexts = ({ thu, chi }: { thu: number; chi: number }) => (
  <>
    <Text style={[styles.amount, thu ? styles.in : styles.none]}>Thu: {money(thu)}</Text>
    <Text style={[styles.amount, chi ? styles.out : styles.none]}>Chi: {money(chi)}</Text>
  </>
);

const styles = StyleSheet.create({
  amount: { textAlign: 'right' },
  in: font(14, 'bold', AppColors.camarone),
  out: font(14, 'bold', AppColors.danger),
  none: AppTexts.caption,
});
