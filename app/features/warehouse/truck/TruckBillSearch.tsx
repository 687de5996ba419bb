import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { typedInCapitals } from '@/components/inputs/typing';
import { navigate } from '@/navigation/NavigationService';
import { AppMetrics, commonStyles, scaleSize } from '@/theme';

import { checkNumberExportStart } from './requests';
import type { TruckItem } from './types';

/** Finds a bill by its number and opens it to attach it to the truck, unless the user has left the screen. */
export function TruckBillSearch({ truck }: { truck: TruckItem }) {
  const [number, setNumber] = useState('');
  const [unknown, setUnknown] = useState<string>();
  const ask = useLoadOnDemand(useIsFocused());
  const typed = number.trim();
  const search = (soPhieuXuat: string) =>
    void ask(
      soPhieuXuat
        ? checkNumberExportStart(soPhieuXuat, ({ result, type }) => {
            if (!result) return setUnknown(soPhieuXuat);
            setNumber('');
            navigate('DetailBill', { soPhieuXuat: result.soPhieu, objectExport: result, type, truck });
          })
        : undefined,
    );
  return (
    <FormItem
      error={unknown === typed ? `Không có phiếu xuất nào mang số ${unknown}` : undefined}
      style={styles.search}
    >
      <View style={styles.row}>
        <AppTextInput
          style={commonStyles.flex}
          inputProps={{
            ...typedInCapitals,
            placeholder: 'Số phiếu xuất',
            value: number,
            onChangeText: setNumber,
            onSubmitEditing: ({ nativeEvent }) => search(nativeEvent.text.trim()),
            returnKeyType: 'search',
          }}
        />
        <AppButton label="Tìm phiếu" disabled={!typed} onPress={() => search(typed)} style={styles.button} />
      </View>
    </FormItem>
  );
}

const styles = StyleSheet.create({
  search: { padding: scaleSize(10) },
  row: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(8) },
  button: { minHeight: AppMetrics.thumb, minWidth: scaleSize(110) },
});
