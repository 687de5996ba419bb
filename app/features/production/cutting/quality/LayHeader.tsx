import { StyleSheet, Text, View } from 'react-native';

import { NumberField } from '@/components/inputs/NumberField';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { countLabels, faultyShare, hasTooManyFaulty, tooManyFaulty } from './check';
import { type CheckKind, cutCheck, spreadCheck } from './kinds';
import type { CheckedLay, Counts } from './types';

interface Props {
  kind: CheckKind;
  lay: CheckedLay;
  counts: Counts;
  /** Counts that the back end doesn't return with a draft: the inspector has to enter them again. */
  untold: readonly (keyof Counts)[];
  /** Undefined if the counts are read-only. */
  onChange?: (change: Partial<Counts>) => void;
}

/** Lay that is being checked, with its measurements and counts. */
export const LayHeader = ({ kind, lay, counts, untold, onChange }: Props) => (
  <View style={styles.header}>
    <Text style={AppTexts.strong}>
      {phrase`${lay.maHang} · ${lay.tenMau_SanPham} · ${lay.tenChungLoaiVatTu}`}
    </Text>
    <Text style={AppTexts.note}>
      {phrase`Thứ tự trải ${lay.thuTuTrai} · Bàn ${lay.dauBan} · ${lay.soLa} lá · ${formatDate(lay.ngayTrai, 'DD/MM/YYYY')}`}
    </Text>
    <Text style={AppTexts.note}>
      {kind === spreadCheck
        ? phrase`Người trải: ${lay.ten_NhanSu_Trai}`
        : phrase`Người cắt: ${lay.ten_NhanSu_Cat}`}
    </Text>
    <View style={styles.counts}>
      {kind.counted.map(field =>
        onChange ? (
          <NumberField
            key={field}
            label={countLabels[field]}
            placeholder={untold.includes(field) ? 'Nhập lại' : undefined}
            whole={kind === cutCheck}
            value={counts[field] ?? ''}
            onChange={count => onChange({ [field]: count })}
            style={styles.count}
          />
        ) : (
          <Text key={field} style={[AppTexts.body, styles.count]}>
            {countLabels[field]}: {counts[field] === undefined ? Strings.common.notKnown : counts[field] || 0}
          </Text>
        ),
      )}
    </View>
    {kind === cutCheck && <FaultyShare counts={counts} />}
  </View>
);

function FaultyShare({ counts }: Pick<Props, 'counts'>) {
  const share = faultyShare(counts);
  return (
    <>
      {share !== undefined && <Text style={styles.share}>Tỉ lệ lỗi: {share}%</Text>}
      {hasTooManyFaulty(counts) && <Text style={styles.warning}>{tooManyFaulty}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  header: { padding: scaleSize(10), rowGap: scaleSize(4) },
  counts: { columnGap: scaleSize(8), flexDirection: 'row', marginTop: scaleSize(8) },
  count: { flex: 1 },
  share: { ...AppTexts.strong, textAlign: 'right' },
  warning: { ...font(13, 'bold', AppColors.danger), textAlign: 'right' },
});
