/*
 * Draws one device of a check, and what it offers depends on the result and on whether that is
 * recorded. A failed device shows its description and photos; once recorded it leads to the repair
 * screen or can be ticked for another check. Photos that were not sent come first: while some are
 * left, both of these are hidden.
 */
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { detailsOf } from '@/components/criteria/detailsOf';
import type { EditRow } from '@/components/criteria/useEditedRows';
import { PhotoField } from '@/components/photos/PhotoField';
import { CheckRow } from '@/components/rows/CheckRow';
import { navigate } from '@/navigation/NavigationService';
import { AppTexts, scaleSize } from '@/theme';

import { canManageRestrooms } from './permissions';
import { FAILED, PASSED } from './results';
import type { FilledRow } from './types';

const SIZE = { side: 600, quality: 0.3 };

/** A device of a check. Its result, once it is recorded, can only be read. */
export function DeviceRow(row: FilledRow, edit: EditRow<FilledRow> | undefined, isApproved: boolean) {
  const { ketQua, isRecorded, photos } = row;
  const fails = ketQua === FAILED;
  // Locks the result and the description of a recorded row. `edit` itself stays in use below, for
  // photos still to be sent and for the tick.
  const editResult = isRecorded ? undefined : edit;
  // `passed` has three values: true for `PASSED`, false for `FAILED`, and undefined while there is
  // no result. The photo field appears for a failed device before recording, and afterwards only
  // while photos are left, then with the alarm text above it. The stored picture has no id of its
  // own here, so its link serves as both id and address.
  return (
    <CriterionRow
      title={row.ten_ThietBi}
      passed={ketQua === PASSED || (fails ? false : undefined)}
      fails="Ko đạt"
      // A result can be changed, not taken back.
      onJudge={
        editResult && (passed => passed !== undefined && editResult({ ketQua: passed ? PASSED : FAILED }))
      }
    >
      {fails &&
        detailsOf(row, editResult, [{ label: 'Mô tả', text: 'ghiChu', placeholder: 'Nhập mô tả...' }])}
      {fails && isRecorded && row.link_HinhAnh !== '' && (
        <PhotoField photos={[{ id: row.link_HinhAnh, uri: row.link_HinhAnh, saved: true }]} />
      )}
      {fails && edit && (!isRecorded || photos.length > 0) && (
        <>
          {isRecorded && <Text style={AppTexts.alarm}>Ảnh chưa gửi được</Text>}
          <PhotoField
            photos={photos}
            onChange={change => edit(now => ({ photos: change(now.photos) }))}
            limit={1}
            size={SIZE}
          />
        </>
      )}
      {fails && isRecorded && !photos.length && (
        <AppButton
          label="Khắc phục"
          role="other"
          style={styles.fix}
          onPress={() => navigate('EvaluationFixWC', { id_KiemTra_ChiTiet: row.id_KiemTra_ChiTiet })}
        />
      )}
      {edit && isRecorded && !photos.length && canManageRestrooms() && !isApproved && (
        <CheckRow
          title="Kiểm tra lại"
          checked={row.isToRecheck}
          onChange={isToRecheck => edit({ isToRecheck })}
        />
      )}
    </CriterionRow>
  );
}

/**
 * `flex-start` keeps the button as wide as its content instead of stretching it across the row.
 */
const styles = StyleSheet.create({ fix: { alignSelf: 'flex-start', paddingHorizontal: scaleSize(20) } });
