import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { QRPicture } from '@/components/media/QRPicture';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { codeOf, nameOf } from './rules';
import type { RollOnCard } from './types';

/** As it is on the rolls. */
export const RollCode = ({ code }: { code: string }) => (
  <QRPicture text={code} side={scaleSize(150)} color={AppColors.green} level="Q" />
);

/** Shows a roll's label, to be scanned from the phone where the one on the roll can't be read. */
export function RollCodeButton({ roll }: { roll: RollOnCard }) {
  const code = codeOf(roll);
  // The sheet of a card is made when it is first opened: lists have hundreds of them.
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
