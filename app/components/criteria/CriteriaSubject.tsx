import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** Above a sheet's criteria: the branch, team or item it is about. Nothing where that isn't known. */
export const CriteriaSubject = ({ of }: { of: string | undefined }) =>
  of ? <Text style={styles.subject}>{of}</Text> : null;

const styles = StyleSheet.create({
  subject: { ...AppTexts.strong, paddingHorizontal: scaleSize(10), paddingVertical: scaleSize(8) },
});
