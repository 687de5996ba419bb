/*
 * Draws one line of the matching list as a card, with inputs if `edit` is given and as plain text
 * otherwise. The card keeps no state of its own: each input sends just its changed field to
 * `edit`, and the new value shows once the parent passes the changed line back. `Fact` drops empty
 * values and the number 0, which is why the remaining count is turned into a string: "0" still
 * shows, whereas 0 would vanish.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { PhoiKienItem } from './types';

/**
 * The parent owns the line and its changes. Leaving out `edit` hides the delete button as well as
 * the inputs.
 */
interface Props {
  line: PhoiKienItem;
  /** Undefined if the line is read-only. */
  edit: EditRow<PhoiKienItem> | undefined;
  /**
   * Called straight from the button with the line as it is shown, including edits not saved yet.
   * The card asks no question first, so a confirmation is up to the caller.
   */
  onDelete: (line: PhoiKienItem) => void;
}

/** Labelled values side by side; missing ones are left out. */
const Fact = ({ of }: { of: [label: string, value: string | number | undefined][] }) => (
  <Text style={AppTexts.note}>
    {of
      .filter(([, value]) => value)
      .map(([label, value]) => `${label}: ${value}`)
      .join('  ·  ')}
  </Text>
);

/** The parts of one size of a lay, and the basket they are in or go to. */
export function LineCard({ line, edit, onDelete }: Props) {
  // An ID of 0 means that the line has no basket yet. Only a matched line shows the basket ID in
  // its label, who matched it and when, and the delete button; for the others the person and time
  // are passed as empty strings, which `Fact` leaves out.
  const isMatched = line.id_GioPhoiKien > 0;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.size}>Cỡ {line.tenCo_SanPham}</Text>
        <Text style={styles.lay}>
          Thứ tự trải {line.thuTuTrai}, bàn {line.dauBan}
          {'\n'}
          {formatDate(line.ngayTrai, 'DD/MM/YYYY')}
        </Text>
      </View>
      <Fact
        of={[
          ['Số lá', line.tong_SoLa],
          ['Số SP theo cỡ', line.tong_SoSP],
          ['Còn phối được', String(line.soSP_ConLai)],
        ]}
      />
      {edit ? (
        <>
          <View style={styles.pair}>
            <NumberField
              label="Số sản phẩm PK"
              value={line.soSanPham_PhoiKien}
              onChange={soSanPham_PhoiKien => edit({ soSanPham_PhoiKien })}
              whole
              style={styles.half}
            />
            <NumberField
              label={isMatched ? `Giỏ phối kiện (${line.id_GioPhoiKien})` : 'Giỏ phối kiện'}
              value={line.gioPhoiKien}
              onChange={gioPhoiKien => edit({ gioPhoiKien })}
              placeholder="Số giỏ"
              whole
              style={styles.half}
            />
          </View>
          <AppTextInput
            label="Vị trí để BTP"
            inputProps={{
              value: line.viTriPhoiKien,
              // Passes the text on as typed, without trimming.
              onChangeText: viTriPhoiKien => edit({ viTriPhoiKien }),
            }}
          />
        </>
      ) : (
        <Text style={AppTexts.strong}>
          {line.soSanPham_PhoiKien} SP trong giỏ {line.gioPhoiKien}
          {line.viTriPhoiKien !== '' && `, ${line.viTriPhoiKien}`}
        </Text>
      )}
      <Fact
        of={[
          ['Vật tư gốc', line.tenChungLoaiVatTu_Goc],
          ['Item code vải', line.itemCode_VatTu],
          ['Màu', line.tenMau_SanPham],
          ['Sơ đồ', line.tenSoDo],
          ['Thợ trải', line.ten_NhanSu_Trai],
          ['Thợ cắt', line.ten_NhanSu_Cat],
          ['KCS trải', line.ten_NhanSu_KiemTrai],
          ['KCS cắt', line.ten_NhanSu_KiemCat],
          ['Người PK', isMatched ? line.ten_NhanSu_PhoiKien : ''],
          ['Ngày PK', isMatched ? formatDate(line.ngayPhoiKien, 'DD/MM/YYYY HH:mm') : ''],
        ]}
      />
      {edit && isMatched && <AppButton label="Xóa" role="refuse" onPress={() => onDelete(line)} />}
    </View>
  );
}

/**
 * `half` lets the two number fields share the width of `pair` equally.
 */
const styles = StyleSheet.create({
  card: {
    ...commonStyles.card,
    gap: scaleSize(6),
    marginTop: scaleSize(8),
    padding: scaleSize(10),
  },
  head: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  size: font(20, 'bold', AppColors.secondary2),
  lay: { ...AppTexts.small, textAlign: 'right' },
  pair: { flexDirection: 'row', gap: scaleSize(10) },
  half: { flex: 1 },
});
