import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { QRPicture } from '@/components/media/QRPicture';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { codeOf, nameOf } from './rules';
import type { RollOnCard } from './types';

/** QR code as it is printed on the labels of rolls. */
export const RollCode = ({ code }: { code: string }) => (
  <QRPicture text={code} side={scaleSize(150)} color={AppColors.green} level="Q" />
);

/** Button that shows a roll's QR code, to scan it from the phone if the label can't be read. */
export function RollCodeButton({ roll }: { roll: RollOnCard }) {
  const code = codeOf(roll);
  // Undefined until the sheet is first opened. Only then is it created, as lists have hundreds of cards.
  const [open, setOpen] = useState<boolean>();
  if (!code) return <Text style={AppTexts.aside}>Chưa có mã QR</Text>;
  return (
    <>
      <AppButton label="QRCODE" role="other" onPress={() => setOpen(true)} style={styles.button} />
      {open !== undefined && (
        <BottomSheet visible={open} onClose={() => setOpen(false)} title={nameOf(roll) || 'QRCODE'}>
          <View style={styles.code}>
            <RollCode code={code} />
            <Text style={AppTexts.note}>{code}</Text>
          </View>
        </BottomSheet>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: scaleSize(14) },
  code: { alignItems: 'center', gap: scaleSize(10), padding: scaleSize(10) },
});
