/*
 * Two static samples, one of the buttons used in screen headers and one of the row components,
 * each wrapped in a titled Section. Neither holds state, and the press handlers given are empty,
 * so what they show is appearance and layout.
 */
import { StyleSheet, View } from 'react-native';

import {
  AddButton,
  ButtonAction,
  ButtonActionF5,
  FilterIconButton,
  SaveButton,
  SaveTextButton,
  SearchButton,
  SettingButton,
} from '@/components/buttons/headerButtons';
import { HomeButton } from '@/components/buttons/HomeButton';
import { Icon } from '@/components/icons/Icon';
import { AppImage } from '@/components/media/AppImage';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { LabelValueRow } from '@/components/rows/LabelValueRow';
import { AppColors, scaleSize } from '@/theme';

import { Section } from './Section';

/**
 * The nine buttons stand on a coloured bar that wraps, so on a narrow screen they continue on a
 * next line instead of being cut off.
 */
export const Headers = () => (
  <Section title="Header buttons">
    <View style={styles.bar}>
      <HomeButton />
      <AddButton />
      <FilterIconButton iconSize={24} />
      <SaveButton />
      <SaveTextButton />
      <SettingButton />
      <SearchButton />
      <ButtonAction iconName="bar-chart-outline" />
      <ButtonActionF5 iconName="file-excel" />
    </View>
  </Section>
);

/**
 * The rows differ in what they leave out. One LabelValueRow has no value, and another has the
 * number 0, which a plain truthiness test would treat as missing. The first InfoListItem fills its
 * right side with two corner texts, the second draws its own through renderRight.
 */
export const Rows = () => (
  <Section title="Rows">
    <LabelValueRow
      label="Mã hàng"
      value="QL-2205"
      ioniconName="pricetag"
      colorIcon={AppColors.orangeMVA}
      topBorder
      bottomDivider
      onPress={() => {}}
    />
    <LabelValueRow
      label="Người kiểm"
      ioniconName="person"
      colorIcon={AppColors.success}
      bottomDivider
      hideIconRight
    />
    <LabelValueRow label="Số lượng" value={0} bottomBorder />
    <View style={styles.space} />
    <InfoListItem
      leftIcon={<Icon name="document-text" size={28} color={AppColors.secondary2} />}
      title="Phiếu nhập kho vải số 0021"
      description="Nhà cung cấp Sông Hồng, 12 cây, màu xanh than"
      topRight="04/05/2026"
      bottomRight="Chờ duyệt"
      onPress={() => {}}
    />
    <Divider />
    <InfoListItem
      leftIcon={<AppImage source={require('../../app/assets/images/loader.gif')} style={styles.picture} />}
      title="Có phần bên phải riêng"
      description="Không có chữ ở góc"
      renderRight={() => <Icon name="checkmark-circle" size={24} color={AppColors.success} />}
    />
  </Section>
);

/**
 * The picture has the same fixed 28 as the icon in the row above it, so both titles start at the
 * same place; the gaps go through scaleSize instead.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: AppColors.secondary2,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(14),
    padding: scaleSize(8),
  },
  space: { height: scaleSize(10) },
  picture: { height: 28, width: 28 },
});
