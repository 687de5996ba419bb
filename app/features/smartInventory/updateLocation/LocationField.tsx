/*
 * Lets the user choose a warehouse location in two ways that end in the same `onChange`. A pick
 * from the list reports the location alone, while a scanned code is first looked up with
 * `getInventoryLocation` and then reported together with its `id_Kho`. The chosen value belongs to
 * the parent; the state held here only tells whether the scanner is open.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { useAsk } from '@/components/hooks/useAsk';
import { Icon } from '@/components/icons/Icon';
import { QRScanModal } from '@/components/scan/QRScanModal';
import { ChoiceField } from '@/components/select/ChoiceField';
import type { Entries } from '@/components/select/entries';
import { dialogs } from '@/notices/dialogs';
import { AppColors, commonStyles, scaleSize } from '@/theme';

import type { ViTriKhoItem } from '../types';
import { getInventoryLocation } from './actions';

interface Props {
  value: ViTriKhoItem | undefined;
  /**
   * `id_Kho` is given for a scanned location only. A pick from the list leaves it undefined, so a
   * parent has to handle both cases.
   */
  onChange: (viTri: ViTriKhoItem, id_Kho?: number) => void;
}

/** A location of the chosen warehouse, from the list or by the code on its plate, which tells its warehouse too. */
export function LocationField({ value, onChange, ...entries }: Props & Entries<ViTriKhoItem>) {
  const [scans, setScans] = useState(false);
  const ask = useAsk();
  const read = (qr_Code: string) => {
    // Closes the scanner before the lookup starts, so that the camera doesn't cover the form or
    // the warning.
    setScans(false);
    void ask(
      getInventoryLocation({ qr_Code }, reply => {
        // A reply of another type ends in the warning without a call of `onChange`, so the former
        // location stays chosen.
        if (reply.type === 'location') onChange(reply.result, reply.result.id_Kho);
        else void dialogs.tell('Lỗi', 'Không tìm thấy vị trí có mã này', 'warning');
      }),
    );
  };
  return (
    <View style={styles.row}>
      <ChoiceField
        label="Vị trí"
        {...entries}
        value={value}
        placeholder="Chọn vị trí"
        idOf={viTri => viTri.id_ViTriKho}
        textOf={viTri => viTri.ma_ViTriKho}
        onChange={viTri => onChange(viTri)}
        style={commonStyles.flex}
      />
      <TouchableOpacity
        style={styles.scan}
        onPress={() => setScans(true)}
        role="button"
        aria-label="Quét mã vị trí"
      >
        <Icon name="qr-code-outline" size={scaleSize(24)} color={AppColors.white} />
      </TouchableOpacity>
      <QRScanModal
        visible={scans}
        onRequestClose={() => setScans(false)}
        onSuccess={({ data }) => read(data)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  scan: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(5),
    height: scaleSize(50),
    justifyContent: 'center',
    marginRight: scaleSize(5),
    width: scaleSize(50),
  },
});
