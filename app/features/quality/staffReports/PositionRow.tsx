/*
 * Shows one position: its card number, typed or scanned, and the worker chosen for it. The row
 * keeps no copy of the position; every input reports its change through `onChange`, and the new
 * value comes back in `position`. Its own state is only whether the scanner is open.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import type { FetchResult } from '@/components/hooks/useFetch';
import { CodeField } from '@/components/inputs/CodeField';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useIsBlocked } from '@/components/unsaved/stale';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { Position, Sewer } from './types';

interface Props {
  position: Position;
  /**
   * The whole fetch result, since the choice needs the state of the fetch as well as the list. The
   * parent loads it once for all rows.
   */
  staff: FetchResult<Sewer[]>;
  /**
   * Gets only the changed fields. `maNS_ID` and `nhanSu` are set and cleared together, or the name
   * shown could belong to another worker.
   */
  onChange: (fields: Partial<Position>) => void;
  /**
   * The row doesn't ask for confirmation itself; the handler in `LinePositions` does.
   */
  onDelete: () => void;
}

/** The machine at a position, by its card, and who works at it. */
export function PositionRow({ position, staff, onChange, onDelete }: Props) {
  const { soTT, soTheTaiSan, maNS_ID, nhanSu } = position;
  const [scanning, setScanning] = useState(false);
  const isOutdated = useIsBlocked();
  // Workers who have left the line are missing in `staff`: then their name comes from the position.
  const named = maNS_ID && nhanSu?.hoTen ? { maNS: '', maNS_ID, hoTen: nhanSu.hoTen } : undefined;
  // The worker is looked up in `staff` first, and `named` fills in while the list is loading or
  // lacks that person. A `maNS_ID` of 0 counts as nobody chosen.
  return (
    <View style={styles.position}>
      <View style={commonStyles.row}>
        <Text style={styles.number}>{soTT}</Text>
        <CodeField
          style={commonStyles.flex}
          value={soTheTaiSan}
          placeholder="Số thẻ tài sản..."
          label={`Vị trí ${soTT}: số thẻ tài sản`}
          onChange={code => onChange({ soTheTaiSan: code })}
        />
        <IconButton
          icon="qr-code-outline"
          label={`Quét thẻ vị trí ${soTT}`}
          onPress={() => setScanning(true)}
        />
        <IconButton
          icon="trash"
          label={`Xóa vị trí ${soTT}`}
          color={AppColors.red}
          disabled={isOutdated}
          onPress={onDelete}
        />
      </View>
      <ChoiceField
        label="Nhân sự"
        title="Chọn nhân sự"
        placeholder="Chọn nhân sự"
        items={staff.data}
        read={staff}
        value={staff.data?.find(person => person.maNS_ID === maNS_ID) ?? named}
        chosenId={maNS_ID || undefined}
        idOf={person => person.maNS_ID}
        textOf={({ hoTen, maNS }) => phrase`${hoTen} - ${maNS}`}
        onChange={person => onChange({ maNS_ID: person.maNS_ID, nhanSu: person })}
        onClear={() => onChange({ maNS_ID: undefined, nhanSu: undefined })}
      />
      <QRScanModal
        visible={scanning}
        onRequestClose={() => setScanning(false)}
        onSuccess={({ data }) => {
          setScanning(false);
          // The scanned text replaces the card number as it is; blank or repeated cards are
          // refused only on saving, by `validatePositions`.
          onChange({ soTheTaiSan: data });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  position: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    gap: scaleSize(4),
    paddingBottom: scaleSize(8),
  },
  number: { ...AppTexts.heading, minWidth: scaleSize(26) },
});
