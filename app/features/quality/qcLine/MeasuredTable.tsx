import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { useReloadListener } from '@/components/hooks/useReloadListener';
import { Icon } from '@/components/icons/Icon';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { useMarkStale } from '@/components/unsaved/stale';
import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { quantityTesting } from './requests';
import { measuredCounts } from './results';
import type { MeasuredQuantity, QCLineConfig } from './types';

const garmentOf = ({ tenMau, tenCo }: MeasuredQuantity) => phrase`${tenMau} / ${tenCo}`;

const columns: Column<MeasuredQuantity>[] = [
  { title: 'MÀU/CỠ', width: 50, text: garmentOf },
  { title: 'ĐẠT', width: 25, align: 'center', text: row => measuredCounts(row)[0] },
  { title: 'K.ĐẠT', width: 25, align: 'center', text: row => measuredCounts(row)[1] },
];

/** Measurements of the item by colour and size, loaded only when the user asks for them. */
export function MeasuredTable({ config, itemName }: { config: QCLineConfig; itemName?: string }) {
  const ask = useLoadOnDemand();
  const [rows, setRows] = useState<MeasuredQuantity[]>([]);
  const [loading, setLoading] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const load = async () => {
    setLoading(true);
    const item = { danChuyenID: config.maHang, phongBanID: config.phongBanID };
    const ended = await ask(quantityTesting(item, setRows));
    if (ended === undefined) return;
    setLoading(false);
    setFailed(!ended);
  };
  // Also reloads when a measurement is saved only after the user has left its screen.
  const isShown = useIsFocused();
  useReloadListener(load, isShown);
  useMarkStale(hasFailed, load, { blocks: false, isShown });
  const measure = (garments: Partial<QCLineConfig> = {}) =>
    navigate('QCMeasureEntry', { config: { ...config, ...garments }, itemName, onDone: load });

  return (
    <View>
      <View style={styles.head}>
        <Text style={styles.title}>Kiểm thông số</Text>
        <TouchableOpacity style={styles.button} onPress={() => measure()} role="button">
          <Icon name="resize" size={scaleSize(18)} color={AppColors.secondary2} />
          <Text style={styles.label}>Đo</Text>
        </TouchableOpacity>
        <TouchableOpacity
          style={styles.button}
          onPress={load}
          disabled={loading}
          role="button"
          aria-label="Tải kết quả kiểm thông số"
        >
          {loading ? (
            <ActivityIndicator color={AppColors.secondary2} />
          ) : (
            <Icon name="reload" size={scaleSize(20)} color={AppColors.secondary2} />
          )}
        </TouchableOpacity>
      </View>
      {rows.length > 0 && (
        <DataTable
          columns={columns}
          rows={rows}
          idOf={garmentOf}
          textSize={14}
          onRowPress={({ tenMau, tenCo }) => measure({ color: tenMau, size: tenCo })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', flexDirection: 'row' },
  title: { ...AppTexts.heading, flex: 1 },
  button: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(4),
    height: scaleSize(44),
    justifyContent: 'center',
    minWidth: scaleSize(44),
  },
  label: AppTexts.link,
});
