import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppSwitch } from '@/components/buttons/AppSwitch';
import { Icon } from '@/components/icons/Icon';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, commonStyles, font, scaleSize } from '@/theme';

import { updateSmartInventoryState } from '../../stock/slice';
import { setBooleanUseCheckingMachine } from '../khoCommon';

const MACHINE = 'Sử dụng máy kiểm kho';

/** Updates the state only after the choice is persisted, so that the screen doesn't show one that was lost. */
const change = (useCheckingMachine: boolean) =>
  void setBooleanUseCheckingMachine(useCheckingMachine).then(
    () => dispatch(updateSmartInventoryState({ useCheckingMachine })),
    () => {},
  );

export default function SettingInventory() {
  const { useCheckingMachine } = useAppSelector(state => state.SmartInventoryReducer);
  return (
    <FeatureScreen title="Cài đặt kho">
      <View style={styles.page}>
        <View style={styles.row}>
          <Text style={styles.label}>{MACHINE}</Text>
          <AppSwitch value={useCheckingMachine} onValueChange={change} aria-label={MACHINE} />
        </View>
        <TouchableOpacity style={styles.row} onPress={() => navigate('ModelManager')} role="button">
          <Text style={styles.label}>Danh mục sức chứa</Text>
          <Icon name="chevron-forward-outline" size={scaleSize(25)} color={AppColors.deepGrey} />
        </TouchableOpacity>
      </View>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: AppMetrics.padding },
  row: { ...commonStyles.linedRow, minHeight: scaleSize(62) },
  label: { ...font(16, 'medium600'), flex: 1 },
});
