import { StyleSheet, Text, View } from 'react-native';

import { CriteriaSubject } from '@/components/criteria/CriteriaSubject';
import { NumberField } from '@/components/inputs/NumberField';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { readNumber } from '@/utils/numbers';

import type { CheckHead, CheckResults } from './types';

interface Props {
  /** Team, item and day. */
  about: string;
  sample: CheckResults['dataEndLine_AQL'];
  head: CheckHead;
  /** Missing while it can only be read. */
  onChange?: (head: CheckHead) => void;
}

/** The sample of the hour, and how many pieces of it were found defective. */
export function SampleHeader({ about, sample, head: { so_sanPhamLoi_ThucTe }, onChange }: Props) {
  const { mocGio, sl_Endline, so_SanPhamMau, loi_cho_phep } = sample;
  const count = readNumber(so_sanPhamLoi_ThucTe) ?? 0;
  return (
    <>
      <CriteriaSubject of={about} />
      <FigureStrip
        figures={[
          { label: 'Mốc giờ', value: mocGio },
          { label: 'SL Endline', value: sl_Endline },
          { label: 'Số mẫu', value: so_SanPhamMau },
          { label: 'Lỗi cho phép', value: loi_cho_phep },
        ]}
      />
      <View style={styles.count}>
        <Text style={styles.label}>Số sản phẩm lỗi thực tế</Text>
        {onChange ? (
          <NumberField
            inLine
            whole
            label="Số sản phẩm lỗi thực tế"
            placeholder="......"
            value={so_sanPhamLoi_ThucTe}
            onChange={text => onChange({ so_sanPhamLoi_ThucTe: text })}
            most={so_SanPhamMau}
          />
        ) : (
          <Text style={[AppTexts.figure, count > loi_cho_phep && styles.tooMany]}>
            {so_sanPhamLoi_ThucTe || '–'}
          </Text>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  count: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flexDirection: 'row',
    minHeight: scaleSize(56),
    paddingHorizontal: scaleSize(10),
  },
  label: { ...AppTexts.strong, flex: 1 },
  tooMany: { color: AppColors.danger },
});
