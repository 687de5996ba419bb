/*
 * Shows an ordered test as a card: its method, material, duration, quantities and device, with the
 * attached images below. It holds no state, as the quantity comes from the parent and typed
 * changes go back through onChange. Whether that callback is given decides between an input and
 * plain text. TestCard adds the status, remarks and report around these lines.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { NumberField } from '@/components/inputs/NumberField';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatNumber, type Numeric } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { getFiles_Report } from './actions';
import { Field } from './Field';
import { nameFor } from './files';
import { TestCard } from './TestCard';
import type { ChiTietTestItem, FileImageItem } from './types';

interface Props {
  test: ChiTietTestItem;
  /**
   * With an empty list the heading is left out too, not just the buttons.
   */
  images: FileImageItem[];
  /**
   * In plain text null and undefined appear as a dash, while 0 is formatted as a number, so "not
   * counted" and "none came" stay apart.
   */
  quantity: Numeric;
  /** Missing where the quantity is only shown. */
  onChange?: (quantity: string) => void;
}

/** A test of an order, with how many samples came for it. */
export const OrderedTest = ({ test, images, quantity, onChange }: Props) => (
  <TestCard test={test} below={images.length > 0 && <Attachments images={images} />}>
    <Field label="Phương pháp" value={test.tenPhuongPhapTest} strong />
    <Field label="Nguyên phụ liệu" value={test.tenNguyenPhuLieu} />
    <Field label="Số phút test" value={`${formatNumber(test.soPhutTest)} phút`} />
    <Field label="SL kế hoạch/ SL thực tế">
      <View style={styles.quantities}>
        <Text style={AppTexts.heading}>{formatNumber(test.soLuongKeHoach)} /</Text>
        {onChange ? (
          <NumberField
            inLine
            label={phrase`SL thực tế ${test.tenPhuongPhapTest} - ${test.tenNguyenPhuLieu}`}
            value={quantity}
            placeholder="......"
            onChange={onChange}
          />
        ) : (
          <Text style={AppTexts.heading}>{quantity == null ? '–' : formatNumber(quantity)}</Text>
        )}
      </View>
    </Field>
    <Field label="Thiết bị" value={test.nameThietBi} />
  </TestCard>
);

/**
 * An image without an address keeps its button, but disabled, so the name can still be read.
 * Tapping another one dispatches the download with a name built by nameFor, not the label. The
 * index is the key, as nothing here ensures that names or addresses are unique.
 */
const Attachments = ({ images }: { images: FileImageItem[] }) => (
  <View style={styles.files}>
    <Text style={styles.heading}>ĐÍNH KÈM</Text>
    {images.map(({ urlFileImage, tenFileImage }, index) => (
      <AppButton
        key={index}
        label={tenFileImage || 'File'}
        role="other"
        disabled={!urlFileImage}
        onPress={() => dispatch(getFiles_Report(urlFileImage, nameFor(urlFileImage), 'view'))}
        style={styles.file}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  quantities: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(8) },
  heading: { ...AppTexts.rowTitle, color: AppColors.secondary2, width: '100%' },
  file: { minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(14) },
});
