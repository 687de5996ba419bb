import { StyleSheet, Text } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

interface Props {
  title: string;
  maHang: string;
  /** Further information, such as the location. */
  note: string;
  soLuong: number;
  /** Hanging goods are counted by piece, the others by carton. */
  hangTreo: boolean;
  typeName?: string;
  onPress: () => void;
}

/** Import or export in a list. */
export const MaHangRow = ({ title, maHang, note, soLuong, hangTreo, typeName, onPress }: Props) => (
  <InfoListItem
    leftIcon={<Icon name={hangTreo ? 'shirt-outline' : 'logo-dropbox'} size={28} color={AppColors.orange} />}
    title={title}
    renderDescription={() => (
      <>
        <Text style={AppTexts.small} numberOfLines={2}>
          {maHang}
        </Text>
        <Text style={AppTexts.aside} numberOfLines={1}>
          {note}
        </Text>
      </>
    )}
    topRight={formatNumberWithoutDecimal(soLuong)}
    topRightStyle={commonStyles.amount}
    bottomRight={typeName}
    onPress={onPress}
    style={styles.row}
  />
);

const styles = StyleSheet.create({ row: { paddingHorizontal: scaleSize(10) } });
