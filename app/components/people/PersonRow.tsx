/*
 * Lays out one employee as a row: picture, name over a line of details, then whatever the caller
 * puts at the end. `PersonPicker` draws its entries with it and adds a tick to the chosen ones.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';
import { getAvatarSource } from '@/utils/fileUrl';

/** An employee as most lists name them. */
export interface NhanSuItem {
  maNS: string;
  /**
   * A picker that identifies people by this field leaves out those without it.
   */
  maNS_ID?: number;
  hoTen: string;
  /**
   * Empty parts drop out together with their dot: code "A1", no position and branch "B" give "A1 ·
   * B".
   */
  tenChucVu?: string | null;
  tenChiNhanh?: string | null;
  avatarUrl?: string | null;
}

interface Props {
  person: NhanSuItem;
  /** At the right edge. */
  children?: ReactNode;
}

/** Picture, name, and what tells people of one name apart. */
export const PersonRow = ({ person, children }: Props) => (
  <View style={styles.row}>
    <Image source={getAvatarSource(person.avatarUrl)} style={styles.avatar} resizeMethod="resize" />
    <View style={styles.texts}>
      <Text style={AppTexts.strong} numberOfLines={2}>
        {person.hoTen}
      </Text>
      <Text style={AppTexts.note} numberOfLines={2}>
        {[person.maNS, person.tenChucVu, person.tenChiNhanh].filter(Boolean).join(' · ')}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  avatar: {
    backgroundColor: AppColors.grey1,
    borderRadius: scaleSize(20),
    height: scaleSize(40),
    width: scaleSize(40),
  },
  texts: { flex: 1 },
});
