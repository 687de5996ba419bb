/*
 * Lists facts about a person, with a link to the full profile at the end if the caller allows it.
 * The rows are first built as data, then those without a value are dropped, and what remains is
 * rendered in one uniform way. A row reacts to touch only if it has an `onPress`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { openLink } from '@/platform/links';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { convertNullToText, isNullOrEmpty } from '@/utils/common';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import type { NhanSuItem } from '../types';

/**
 * `icon` doubles as the React key, so no two rows may share one. `value` is optional because the
 * link to the full profile has just a label.
 */
interface Row {
  icon: string;
  label: string;
  value?: string | null;
  onPress?: () => void;
}

interface Props {
  user: NhanSuItem;
  /** Opens the whole profile; missing for who may not see it. */
  onDetail?: () => void;
}

/** What a timeline tells of its person. */
export function TimelineInfoRows({ user, onDetail }: Props) {
  const { email, phoneNumber } = user;
  // The dash keeps this from being empty whatever the names hold, so the workplace row passes the
  // filter for everybody.
  const place = `${convertNullToText(user.tenPhongBan)} - ${replaceChiNhanh(user.tenChiNhanh)}`;
  // `??` falls back to `tenChucVu` only for null or undefined; an empty `chucDanh` is kept, and
  // the filter then drops the row. The filter also removes the mail and phone rows without a
  // value, so their handlers can't open a link such as `mailto:undefined`.
  const rows: Row[] = [
    { icon: 'briefcase', label: 'Làm việc tại ', value: place },
    { icon: 'walk', label: 'Chức danh ', value: user.chucDanh ?? user.tenChucVu },
    { icon: 'log-in-outline', label: 'Ngày vào Cty ', value: user.ngayVaoCongTy },
    { icon: 'mail', label: 'Email ', value: email, onPress: () => openLink(`mailto:${email}`) },
    { icon: 'call', label: 'Điện thoại ', value: phoneNumber, onPress: () => openLink(`tel:${phoneNumber}`) },
    { icon: 'gift', label: 'Sinh nhật ', value: user.ngaySinh },
    { icon: 'location', label: 'Đến từ ', value: user.diaChi },
  ].filter(({ value }) => !isNullOrEmpty(value));
  // Must come after the filter, which would drop this row for its missing value.
  if (onDetail)
    rows.push({
      icon: 'ellipsis-horizontal',
      label: phrase`Xem chi tiết thông tin của ${user.ten}`,
      onPress: onDetail,
    });
  // A row without a handler is disabled and gets no role, so that it isn't announced as a button.
  return (
    <View style={styles.rows}>
      {rows.map(({ icon, label, value, onPress }) => (
        <TouchableOpacity
          key={icon}
          style={styles.row}
          disabled={!onPress}
          onPress={onPress}
          role={onPress && 'button'}
        >
          <Icon name={icon} size={scaleSize(20)} color={AppColors.grey} />
          <Text style={styles.text}>
            {label}
            <Text style={[styles.value, onPress && styles.link]}>{value}</Text>
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: scaleSize(15), paddingVertical: scaleSize(8) },
  row: { alignItems: 'center', columnGap: scaleSize(15), flexDirection: 'row', minHeight: scaleSize(36) },
  text: { ...AppTexts.body, flex: 1, minWidth: 0 },
  value: AppTexts.heading,
  link: { color: AppColors.secondary2 },
});
