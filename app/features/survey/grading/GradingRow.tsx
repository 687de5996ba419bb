/*
 * Renders one presenter for the grading list, either with fields for the mark and the remark or as
 * a locked row that only shows them. The presence of `edit` decides between the two. Changes go
 * out through `edit` as partial lines and come back in `line`, so nothing is stored here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { EditRow } from '@/components/criteria/useEditedRows';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { AppGlobals } from '@/notices/AppGlobals';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { type GradedLine, isUngraded, MOST } from './marks';

/**
 * A tap on a locked row changes nothing; the toast names the button that has to be pressed first.
 */
const tellLocked = () =>
  AppGlobals.showToast({ type: 'info', text1: 'Bạn phải ấn nút "Chấm điểm" trước', position: 'bottom' });

/** Whoever presents, and what a member of the panel thinks of it. */
export function GradingRow(line: GradedLine, edit: EditRow<GradedLine> | undefined) {
  // The line and `edit` come as two arguments, not as one object of props, so this can't be
  // written as a JSX element without losing `edit`.
  const { number, hoTen, maNS, noiDungCaiTien, point, replyContent } = line;
  // The text '' is shown as ungraded, but '0' is a mark. A mark that is typed and then emptied
  // therefore ends as '0' and no longer counts as forgotten.
  return (
    <View style={[commonStyles.card, styles.card]}>
      <Text style={AppTexts.rowTitle}>{phrase`${number}. ${hoTen} - ${maNS}`}</Text>
      {noiDungCaiTien.trim() !== '' && (
        <Text style={AppTexts.body}>
          <Text style={styles.label}>Dự án/Sáng kiến/Cải tiến: </Text>
          {noiDungCaiTien}
        </Text>
      )}
      {edit ? (
        <View style={styles.fields}>
          <NumberField
            inLine
            label={phrase`Số điểm của ${hoTen}`}
            placeholder="Số điểm"
            value={point}
            most={MOST}
            // An emptied field counts as 0.
            onChange={mark => edit({ point: mark || '0' })}
            style={styles.mark}
          />
          <AppTextInput
            grows
            style={commonStyles.flex}
            inputProps={{
              'aria-label': phrase`Nhận xét về ${hoTen}`,
              placeholder: 'Nhận xét nếu có',
              value: replyContent,
              // Passes the remark alone, and an emptied one stays empty, unlike the mark.
              onChangeText: text => edit({ replyContent: text }),
              style: styles.comment,
            }}
          />
        </View>
      ) : (
        <TouchableOpacity style={styles.fields} activeOpacity={1} onPress={tellLocked} role="button">
          <Text style={[styles.given, isUngraded(line) && styles.missing]}>
            {isUngraded(line) ? 'Chưa chấm' : point}
          </Text>
          <Text style={[AppTexts.body, commonStyles.flex]}>{replyContent}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * `missing` comes after `given` in the style list, so its smaller italic font wins while the
 * minimum width of `given` still applies.
 */
const styles = StyleSheet.create({
  card: { marginTop: scaleSize(10), padding: scaleSize(10), rowGap: scaleSize(8) },
  label: AppTexts.strong,
  fields: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row', minHeight: scaleSize(44) },
  mark: { ...AppTexts.title, minHeight: scaleSize(48), textAlign: 'center', width: scaleSize(100) },
  comment: { paddingHorizontal: scaleSize(12) },
  given: { ...font(20, 'bold', AppColors.secondary2), minWidth: scaleSize(50) },
  missing: font(14, 'italic', AppColors.greyMVA),
});
