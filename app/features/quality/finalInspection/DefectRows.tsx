/*
 * Draws the defects of a final inspection, either as a form or as a read-only summary. The form
 * has a row for each defect, which unfolds once ticked, and reports every change as a whole new
 * defect to the owner of the list; nothing is stored here. The summary keeps just the ticked
 * defects and joins their location and counts into one line, leaving out an unknown location and
 * counts of zero.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { NumberField } from '@/components/inputs/NumberField';
import { CheckRow } from '@/components/rows/CheckRow';
import { ChoiceField } from '@/components/select/ChoiceField';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import type { DefectLocation, PreFinalDefect } from './types';
import { isCounted, severities, ticked } from './verdict';

interface Props {
  defects: PreFinalDefect[];
  locations: DefectLocation[];
  /**
   * Gets the complete defect with the change already made, so the owner can put it in place of the
   * one with the same `ma_Loi`.
   */
  onChange: (defect: PreFinalDefect) => void;
}

/** All defects there are; those found say where, and how often. */
export const DefectRows = ({ defects, ...row }: Props) =>
  defects.map(defect => <DefectRow key={defect.ma_Loi} defect={defect} {...row} />);

interface RowProps extends Omit<Props, 'defects'> {
  /**
   * Has to be a new object whenever something in it changes: the memo compares identity, so a
   * defect altered in place would leave its row as it was.
   */
  defect: PreFinalDefect;
}

/**
 * The fields exist only while the defect is ticked. Counts arrive as text and are stored as
 * numbers: "3" becomes 3, and an emptied field becomes 0. A location that was cleared is stored as
 * '', which is turned into undefined for the choice field, so that it counts as nothing chosen.
 */
const DefectRow = memo(
  ({ defect, locations, onChange }: RowProps) => (
    <View style={styles.row}>
      <CheckRow
        title={defect.ten_Loi_TV}
        checked={defect.isError}
        onChange={() => onChange(ticked(defect))}
      />
      {defect.isError && (
        <View style={styles.details} role="group" aria-label={defect.ten_Loi_TV}>
          <View style={styles.counts}>
            {severities.map(({ name, count }) => (
              <View key={count} style={styles.count}>
                <Text style={AppTexts.caption}>{name}</Text>
                <NumberField
                  inLine
                  whole
                  label={phrase`${name}: ${defect.ten_Loi_TV}`}
                  value={defect[count]}
                  onChange={text => onChange({ ...defect, [count]: Number(text) })}
                  style={styles.field}
                />
              </View>
            ))}
          </View>
          {!isCounted(defect) && (
            <Text style={AppTexts.alarm}>Chưa nhập số lỗi: lỗi này sẽ không được lưu</Text>
          )}
          <ChoiceField
            label="Vị trí"
            title="Chọn vị trí"
            items={locations}
            chosenId={defect.ma_ViTri || undefined}
            idOf={({ ma_ViTri }) => ma_ViTri}
            textOf={({ ten_ViTri }) => ten_ViTri}
            onChange={({ ma_ViTri }) => onChange({ ...defect, ma_ViTri })}
            onClear={() => onChange({ ...defect, ma_ViTri: '' })}
          />
        </View>
      )}
    </View>
  ),
  // The list is long. An outdated `onChange` does no harm, as it changes the current state of the form.
  (a, b) => a.defect === b.defect && a.locations === b.locations,
);

/** The defects found, read-only. */
export const FoundDefects = ({ defects, locations }: Omit<Props, 'onChange'>) =>
  defects
    .filter(({ isError }) => isError)
    .map(defect => (
      <View key={defect.ma_Loi} style={[styles.row, styles.found]}>
        <Text style={AppTexts.strong}>{defect.ten_Loi_TV}</Text>
        <Text style={AppTexts.note}>
          {[
            locations.find(({ ma_ViTri }) => ma_ViTri === defect.ma_ViTri)?.ten_ViTri,
            ...severities.map(({ name, count }) => defect[count] > 0 && `${name}: ${defect[count]}`),
          ]
            .filter(Boolean)
            .join(' · ')}
        </Text>
      </View>
    ));

/**
 * `count` has `flex: 1`, so the severities share the width evenly, however many there are. The
 * left padding of `details` sets the unfolded fields in under their defect's title.
 */
const styles = StyleSheet.create({
  row: { borderBottomColor: AppColors.lineDivider, borderBottomWidth: 1, paddingHorizontal: scaleSize(4) },
  found: { gap: scaleSize(2), paddingHorizontal: scaleSize(10), paddingVertical: scaleSize(8) },
  details: { gap: scaleSize(8), paddingBottom: scaleSize(10), paddingLeft: scaleSize(32) },
  counts: { flexDirection: 'row', gap: scaleSize(8) },
  count: { flex: 1, gap: scaleSize(3) },
  field: { width: '100%' },
});
