import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { AvatarImage } from './AvatarImage';

export interface Employee {
  maNS?: string | null;
  hoTen?: string | null;
  /** Family and middle name (`hoDem`) and given name (`ten`), for responses without the full name (`hoTen`). */
  hoDem?: string | null;
  ten?: string | null;
  avatarUrl?: string | null;
  tenPhongBan?: string | null;
  tenDonVi?: string | null;
}

export const fullName = ({ hoTen, hoDem, ten }: Employee) => hoTen || phrase`${hoDem} ${ten}`.trim();

/** Where somebody works: the department, and the unit without the words that all of them have. */
const unitLine = ({ tenPhongBan, tenDonVi }: Employee) =>
  phrase`${tenPhongBan} - ${replaceChiNhanh(tenDonVi)}`;

interface Props {
  data: Employee;
  /** At the right edge. */
  children?: ReactNode;
}

/** Somebody of the staff network with code, department and unit. */
export function EmployeeUnitRow({ data, children }: Props) {
  const unit = unitLine(data);
  return (
    <View style={styles.row}>
      <AvatarImage user={data} size={scaleSize(45)} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2}>
          {fullName(data)}
        </Text>
        {data.maNS && <Text style={styles.line}>{data.maNS}</Text>}
        <Text style={unit ? styles.line : styles.missing}>{unit || 'Không có thông tin đơn vị'}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', columnGap: scaleSize(12), flexDirection: 'row' },
  texts: { flex: 1, rowGap: scaleSize(2) },
  name: font(16, 'bold', AppColors.secondary2),
  line: AppTexts.caption,
  missing: font(13, 'italic', AppColors.danger),
});
