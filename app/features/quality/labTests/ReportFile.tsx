/*
 * Offers the buttons for the report file of a test. A PDF opens in a viewer inside the app; any
 * other file is fetched through the getFiles_Report action, to be viewed or shared. Only those
 * other files get a share button here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { VPSDocumentModal } from '@/features/office/digitalOffice/viewer/VPSDocumentModal';
import { dispatch } from '@/store/dispatch';
import { AppMetrics, scaleSize } from '@/theme';

import { getFiles_Report } from './actions';
import type { reportFileOf } from './files';

/** The written report of a test. The viewer of a PDF can send it on by itself. */
export function ReportFile({ file }: { file: NonNullable<ReturnType<typeof reportFileOf>> }) {
  // pdf is the address for the viewer, not a flag, and undefined for other kinds of files.
  const { address, name, pdf } = file;
  // Undefined until the first tap, so the viewer isn't mounted before it is needed. Closing sets
  // false, which keeps it mounted but hidden.
  const [open, setOpen] = useState<boolean>();
  return (
    <View style={styles.buttons}>
      <AppButton
        label="Xem file"
        role="do"
        onPress={() => (pdf ? setOpen(true) : dispatch(getFiles_Report(address, name, 'view')))}
        style={styles.button}
      />
      {!pdf && (
        <AppButton
          label="Share"
          role="other"
          onPress={() => dispatch(getFiles_Report(address, name, 'share'))}
          style={styles.button}
        />
      )}
      {open !== undefined && <VPSDocumentModal file={pdf} isShow={open} onExitModal={() => setOpen(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { columnGap: scaleSize(8), flexDirection: 'row', marginTop: scaleSize(6) },
  button: { flex: 1, minHeight: AppMetrics.thumb },
});
