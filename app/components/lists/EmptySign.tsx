import { StyleSheet, Text, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, font, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';

/** What the user can do where nothing is. */
export interface NextStep {
  label: string;
  onPress: () => void;
}

export const tryAgain = (onPress: () => void): NextStep => ({ label: 'Thử lại', onPress });

/** There was nothing, and there may be something by now. */
export const lookAgain = (onPress: () => void): NextStep => ({ label: 'Tải lại', onPress });

/** What lists of sections say that name nothing better. */
export const NO_DATA = 'No data';

/** Unless their screen leads elsewhere, lists that couldn't be read offer another try, and empty ones another look. */
export function stepOf(emptyText: string, nextStep?: NextStep | false, onRefresh?: () => void) {
  if (nextStep || !onRefresh) return nextStep;
  if (emptyText === Strings.common.notLoaded) return tryAgain(onRefresh);
  return [Strings.common.emptyList, NO_DATA].includes(emptyText) && lookAgain(onRefresh);
}

/** Stands where nothing is, and says why; without a text as long as nobody knows. */
export const EmptySign = ({ text, nextStep }: { text: string; nextStep?: NextStep | false }) =>
  text === '' ? null : (
    <View style={styles.empty}>
      <Text style={styles.text}>{text}</Text>
      {nextStep && <AppButton {...nextStep} role="do" style={styles.next} />}
    </View>
  );

const styles = StyleSheet.create({
  empty: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  next: { paddingHorizontal: scaleSize(24) },
  text: { ...font(14, 'regular', AppColors.deepGrey), margin: scaleSize(20), textAlign: 'center' },
});
