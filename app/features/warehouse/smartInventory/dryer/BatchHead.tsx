import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  maHang: string;
  pO: string | undefined;
  tenViTri: string;
}

/** Goods that a form is about, with their place. */
export const BatchHead = ({ maHang, pO, tenViTri }: Props) => (
  <View style={styles.band}>
    <View style={styles.goods}>
      <Text style={styles.item}>{maHang}</Text>
      {pO && <Text style={styles.aside}>PO: {pO}</Text>}
    </View>
    <Text style={styles.item}>{tenViTri}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(6),
    flexDirection: 'row',
    minHeight: scaleSize(48),
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(6),
  },
  goods: { flex: 1 },
  item: font(17, 'bold', AppColors.white),
  aside: AppTexts.onColour,
});
