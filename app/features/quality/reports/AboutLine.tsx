import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** Says above a report what it is about. */
export const AboutLine = ({ text }: { text: string }) => <Text style={styles.line}>{text}</Text>;

const styles = StyleSheet.create({ line: { ...AppTexts.note, padding: scaleSize(10) } });
