import { StyleSheet, Text, View } from 'react-native';

import { AppTexts, commonStyles, scaleSize } from '@/theme';

import { QuantityCircle } from '../rows/RollRow';
import type { RollToIssue } from './types';

interface Props {
  roll: RollToIssue;
  colour: string | undefined;
  /** Whether the document requests the roll's material. */
  fits: boolean;
}

/** A scanned roll that is about to be issued. */
export const RollLine = ({ roll, colour, fits }: Props) => (
  <IssuedLine
    quantity={roll.soLuong_Ton}
    title={`${roll.roll_No}\t\t\t\t${roll.lot_No}`}
    texts={[roll.tenChungLoaiVatTu, roll.maHang, colour && `Color: ${colour}`]}
    warning={
      !fits ? 'Nguyên liệu không hợp lệ!' : roll.soLuong_Ton > 0 ? undefined : 'Cây vải này đã xuất hết'
    }
  />
);

interface LineProps {
  quantity: number;
  title: string;
  /** Undefined texts are left out. */
  texts: (string | undefined)[];
  warning?: string;
}

/** Scanned roll or item, in the sheet that asks for the quantity to issue. */
export const IssuedLine = ({ quantity, title, texts, warning }: LineProps) => (
  <View style={styles.line}>
    <QuantityCircle value={quantity} />
    <View style={commonStyles.flex}>
      <Text style={AppTexts.strong}>{title}</Text>
      {texts.map(
        (text, index) =>
          text && (
            <Text key={index} style={AppTexts.aside}>
              {text}
            </Text>
          ),
      )}
      {warning !== undefined && <Text style={styles.warning}>{warning}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10) },
  warning: AppTexts.alarm,
});
