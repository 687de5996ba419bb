import { StyleSheet, Text } from 'react-native';

import { AppTexts } from '@/theme';

interface Props {
  label: string;
  text: string | null | undefined;
}

export const LabelledText = ({ label, text }: Props) => (
  <Text style={AppTexts.body}>
    {label}:{'   '}
    <Text style={styles.text}>{text}</Text>
  </Text>
);

const styles = StyleSheet.create({ text: AppTexts.strong });
