/*
 * Shows one employee's payslip, with name and code above it. Everything comes from the route
 * params, so the screen neither loads nor keeps anything.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PrintedText } from '@/components/files/PrintedText';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';

import { AdminSalarySlice } from '../slice';

/**
 * A constant outside the component, so `PrintedText` gets the same object at each render.
 */
const PAPER = { width: 595, height: 1096 };

export default function AdminSalaryDetail() {
  // Month and year serve only the document's name: 1 and 2026 make `bangluong_1_2026`, without a
  // leading zero.
  const { html, salary, thang, nam } = useParams<'AdminSalaryDetail'>();
  return (
    <FeatureScreen slice={AdminSalarySlice} title={Strings.screens.salary.details}>
      <View style={styles.person}>
        <Text style={styles.name}>{salary.hoTen}</Text>
        <Text style={styles.name}>{salary.maNS}</Text>
      </View>
      <PrintedText html={html} name={`bangluong_${thang}_${nam}`} paper={PAPER} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: scaleSize(2), padding: scaleSize(10) },
  name: { ...AppTexts.strong, textAlign: 'center' },
});
