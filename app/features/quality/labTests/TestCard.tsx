/*
 * Frames a test as a card for any screen that lists tests. The caller's own lines come first, then
 * the status with the written result, the caller's further content, the note and last the buttons
 * for the report file. Parts without content are left out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppColors, AppMetrics, scaleSize } from '@/theme';

import { Field } from './Field';
import { reportFileOf } from './files';
import { ReportFile } from './ReportFile';
import { ShortText } from './ShortText';
import type { LabTest } from './types';

interface Props {
  test: LabTest;
  /** Content above the status. */
  children: ReactNode;
  /** Content below the status. */
  below?: ReactNode;
}

/** A test with its status and its report. */
export function TestCard({ test, children, below }: Props) {
  // Undefined when the test has no file address, and then no buttons are drawn. Otherwise it
  // carries the address, a name and, for PDFs, the address for the viewer.
  const file = reportFileOf(test);
  return (
    <View style={styles.card}>
      {children}
      <Field
        label="Trạng thái"
        value={test.trangThaiMobile || test.trangThaiTest}
        color={test.colorMobile}
        strong
      >
        {test.vanBanBaoCaoKetQua !== '' && <ShortText label="Kết quả:" text={test.vanBanBaoCaoKetQua} />}
      </Field>
      {below}
      {test.note !== '' && (
        <Field label="Ghi chú">
          <ShortText label="Ghi chú:" text={test.note} />
        </Field>
      )}
      {file && <ReportFile file={file} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: scaleSize(6),
    paddingHorizontal: AppMetrics.padding,
    paddingVertical: scaleSize(12),
    rowGap: scaleSize(6),
  },
});
