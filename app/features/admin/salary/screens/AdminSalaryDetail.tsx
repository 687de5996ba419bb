/*
 * Shows an employee's payslip as a PDF printed from the HTML in the route's parameters, below the
 * employee's name and code. The effect prints after a delay and puts the resulting address in
 * `uri`, and only then is the viewer drawn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { PdfView, writePdf } from '@/platform/pdf';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { AdminSalarySlice } from '../slice';

const PAPER = { width: 595, height: 1096 };
/** Printing would hold up the screen's way in. */
const DELAY = 500;

export default function AdminSalaryDetail() {
  const { html, salary, thang, nam } = useParams<'AdminSalaryDetail'>();
  const [uri, setUri] = useState('');
  useEffect(() => {
    // The month goes into the file's name: `bangluong_3_2025` for `thang` 3 and `nam` 2025. A
    // failed print leaves `uri` as it was, so on a first opening only the name and code are seen.
    const print = () => writePdf(html, `bangluong_${thang}_${nam}`, PAPER).then(setUri, () => {});
    const timer = setTimeout(print, DELAY);
    // Leaving the screen, or new parameters, within the delay calls off the print; one that has
    // begun runs on.
    return () => clearTimeout(timer);
  }, [html, thang, nam]);

  return (
    <FeatureScreen slice={AdminSalarySlice} title={Strings.screens.salary.details}>
      <View style={styles.person}>
        <Text style={styles.name}>{salary.hoTen}</Text>
        <Text style={styles.name}>{salary.maNS}</Text>
      </View>
      {uri !== '' && <PdfView uri={uri} style={styles.payslip} />}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  person: { alignItems: 'center', gap: scaleSize(2), padding: scaleSize(10) },
  name: { ...AppTexts.strong, textAlign: 'center' },
  payslip: {
    borderColor: AppColors.accent,
    borderWidth: 1,
    flex: 1,
    marginBottom: AppMetrics.padding,
    marginHorizontal: AppMetrics.padding,
  },
});
