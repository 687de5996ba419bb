/*
 * Draws the bottom sheet in which the quantities of scanned rolls are set before they are issued.
 * It keeps no state: the rolls, the form and the visibility come from the caller, and edits go
 * back through `onChange`. The shared issue rule governs the quantity fields, while the caller
 * decides by `canSend` whether the button works.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ExitRow } from '@/components/layers/ExitRow';
import { emptySign } from '@/components/lists/parts';
import { QuantityLines } from '@/components/quantities/QuantityLines';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, heightShare, scaleSize } from '@/theme';

import { QuantityCircle } from '../rows/RollRow';
import { issueRule } from './issueRule';
import type { RollToIssue } from './types';

interface Props extends Pick<ComponentProps<typeof BottomSheet>, 'visible' | 'onClose' | 'form'> {
  title: string;
  /**
   * May be empty, in which case the sheet shows the sign for an empty list.
   */
  rolls: RollToIssue[];
  /**
   * Receives a function from the held rolls to the new ones, not a finished list, so the caller
   * can apply it to its latest value.
   */
  onChange: (change: (held: RollToIssue[]) => RollToIssue[]) => void;
  /** Only whole rolls are issued. */
  whole?: boolean;
  /**
   * Null, undefined or an empty text leaves the colour line out; otherwise it is shown after
   * "Color: ".
   */
  colourOf: (roll: RollToIssue) => string | null | undefined;
  /** Whether its material is asked for. */
  fits: (roll: RollToIssue) => boolean;
  /**
   * Decides alone whether the button can be pressed. A roll that doesn't fit only gets a red
   * remark here, so a caller that wants to hold it back must do so itself.
   */
  canSend: boolean;
  onSend: () => void;
}

/** The rolls a scanned label stands for, and how much of each is issued. */
export const RollSheet = ({
  visible,
  onClose,
  form,
  title,
  rolls,
  onChange,
  whole,
  colourOf,
  fits,
  canSend,
  onSend,
}: Props) => (
  <BottomSheet
    visible={visible}
    onClose={onClose}
    form={form}
    label={title}
    header={<ExitRow title={title} exit="Close" onClose={onClose} />}
    scrolls={false}
    style={styles.sheet}
  >
    <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
      {rolls.length === 0 && emptySign(Strings.common.emptyList)}
      <QuantityLines
        lines={rolls}
        rule={issueRule}
        labelOf={({ roll_No }) => `Số lượng xuất cây ${roll_No}`}
        // An emptied field holds 0 and says so.
        placeholderOf={({ soLuong_Xuat }) => (soLuong_Xuat === 0 ? '0' : 'Yard')}
        editable={!whole}
        onChange={onChange}
        renderLine={roll => (
          <View style={styles.roll}>
            <QuantityCircle value={roll.soLuong_Ton} />
            <View style={styles.texts}>
              <Text style={AppTexts.strong}>
                {roll.roll_No}
                {'\t\t\t\t'}
                {roll.lot_No}
              </Text>
              {[roll.tenChungLoaiVatTu, roll.maHang, colourOf(roll) && `Color: ${colourOf(roll)}`].map(
                (text, place) =>
                  text ? (
                    <Text key={place} style={AppTexts.aside}>
                      {text}
                    </Text>
                  ) : null,
              )}
              {!fits(roll) && <Text style={styles.stranger}>Nguyên liệu không hợp lệ!</Text>}
            </View>
          </View>
        )}
      />
    </ScrollView>
    <AppButton label="Xuất kho" disabled={!canSend} onPress={onSend} />
  </BottomSheet>
);

/**
 * The sheet has a fixed height and the list takes the space left over, which keeps the button
 * below it in view however many rolls there are.
 */
const styles = StyleSheet.create({
  sheet: { height: heightShare(80), padding: scaleSize(12) },
  list: { flex: 1, marginVertical: scaleSize(8) },
  roll: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10) },
  texts: { flex: 1 },
  stranger: font(12, 'italic', AppColors.danger),
});
