import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { navigate } from '@/navigation/NavigationService';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';
import replaceChiNhanh from '@/utils/shorteners';

import { plateOf } from './plate';
import type { TruckItem } from './types';

export const TruckRow = ({ truck }: { truck: TruckItem }) => (
  <TouchableOpacity
    style={[commonStyles.card, styles.card]}
    onPress={() => navigate('TruckDetail', truck)}
    role="button"
  >
    <Image
      source={truck.linkHinhAnh ? { uri: fileUrl(truck.linkHinhAnh) } : undefined}
      style={styles.photo}
      resizeMethod="resize"
      alt=""
    />
    <View style={styles.texts}>
      <Text style={styles.plate} numberOfLines={1}>
        {plateOf(truck.bienSoXe)}
      </Text>
      <Text style={AppTexts.body} numberOfLines={2}>
        {truck.noiDung}
      </Text>
      <View style={styles.foot}>
        <Text style={[styles.aside, commonStyles.flex]} numberOfLines={1}>
          {replaceChiNhanh(truck.tenDonVi)}
        </Text>
        <Text style={styles.aside}>{formatDate(truck.gioVaoCongTy, 'HH:mm')}</Text>
      </View>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', marginHorizontal: scaleSize(8) },
  photo: {
    backgroundColor: AppColors.grey1,
    borderBottomLeftRadius: scaleSize(8),
    borderTopLeftRadius: scaleSize(8),
    height: 100,
    width: 80,
  },
  texts: { flex: 1, gap: scaleSize(4), padding: scaleSize(10) },
  plate: AppTexts.heading,
  foot: { alignItems: 'flex-end', flex: 1, flexDirection: 'row', gap: scaleSize(8) },
  aside: { ...AppTexts.aside, fontStyle: 'italic' },
});
