/*
 * Sends the code of each scanned roll to `getPackinglistItemDetailWitdhQRCode` while the camera
 * view stays open for the next one. The number in the title bar is computed by `countOf` from the
 * store, so it follows what has been stored and not how often something was scanned.
 */
import { StyleSheet, Text } from 'react-native';

import { useAsk } from '@/components/hooks/useAsk';
import { ScanView } from '@/components/scan/ScanView';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useAppSelector } from '@/store/hooks';
import { AppColors, font } from '@/theme';

import { texts } from '../../texts';
import { getPackinglistItemDetailWitdhQRCode } from '../actions';
import { countOf } from '../rules';
import { UpdateLocationSlice } from '../slice';

/** Gathers rolls one after another; the number in the title bar grows with each. */
export default function UpdateLocationScan() {
  // Selecting the number instead of the whole state spares a render when the state changes but the
  // number doesn't.
  const count = useAppSelector(state => countOf(state.UpdateLocationReducer));
  const ask = useAsk();
  return (
    <FeatureScreen
      slice={UpdateLocationSlice}
      title={texts.scanClothRoll}
      right={
        <Text style={styles.count} aria-label={`Đã chọn ${count} cây vải`}>
          {count}
        </Text>
      }
    >
      <ScanView onCode={qr_Code => ask(getPackinglistItemDetailWitdhQRCode({ qr_Code }))} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ count: font(16, 'bold', AppColors.white) });
