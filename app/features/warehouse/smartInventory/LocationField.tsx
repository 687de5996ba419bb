/*
 * Puts a list to choose from beside a button that opens the QR scanner. A choice from the list
 * reaches the parent as a whole location through `onChange`, whereas a scan gives only the text
 * read, through `onCode`. The parent has to find the location for that text and pass it back as
 * `value`. The only state kept here is whether the scanner is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';
import { AppColors, commonStyles, scaleSize } from '@/theme';

import type { ViTriKhoItem } from './types';

interface Props<ViTri> {
  value: ViTri | undefined;
  onChange: (viTri: ViTri) => void;
  /** Called with the code of a scanned plate, to select its location. */
  onCode: (code: string) => void;
}

/**
 * Exported for the users of the field, since matching a code to a location happens outside this
 * component.
 */
export const NO_LOCATION = 'Không tìm thấy vị trí có mã này';

/** Selects a location of the chosen warehouse, from the list or by scanning its plate. */
export function LocationField<ViTri extends ViTriKhoItem>({
  value,
  onChange,
  onCode,
  ...entries
}: Props<ViTri> & Entries<ViTri>) {
  const [scans, setScans] = useState(false);
  // `entries` is spread before `value`, `idOf`, `textOf` and `onChange`, so it can't override
  // them.
  return (
    <View style={styles.row}>
      <ChoiceField
        required
        label="Vị trí"
        {...entries}
        value={value}
        placeholder="Chọn vị trí"
        idOf={viTri => viTri.id_ViTriKho}
        textOf={viTri => viTri.ma_ViTriKho}
        onChange={onChange}
        style={commonStyles.flex}
      />
      <IconButton
        icon="qr-code-outline"
        label="Quét mã vị trí"
        size={24}
        color={AppColors.white}
        onPress={() => setScans(true)}
        style={styles.scan}
      />
      <QRScanModal
        visible={scans}
        onRequestClose={() => setScans(false)}
        onSuccess={({ data }) => {
          // The scanner is visible for as long as this state is true, so a successful scan has to
          // close it as well.
          setScans(false);
          onCode(data);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  scan: {
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(5),
    height: scaleSize(50),
    marginRight: scaleSize(5),
    width: scaleSize(50),
  },
});
