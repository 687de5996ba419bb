import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Icon } from '@/components/icons/Icon';
import { Row } from '@/components/rows/Row';
import { useIsBlocked } from '@/components/unsaved/stale';
import { AppGlobals } from '@/notices/AppGlobals';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate, parseDate } from '@/utils/dates';
import { formatNumberWithoutDecimal, type Numeric, sumOf } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { canUpdateListContributor } from './permissions';
import { addNuoiPi } from './requests';
import { violationsOf } from './rules';
import type { ChuaNuoiPiItem, LoiChuaNuoiItem } from './types';

const whole = (amount: Numeric) => `${formatNumberWithoutDecimal(amount)}₫`;

async function confirmPaid(hoTen: string, violations: LoiChuaNuoiItem[]) {
  const names = violations.map(({ Ten_Loai }) => Ten_Loai).join(', ');
  const due = whole(sumOf(violations, ({ SoTien }) => SoTien ?? 0));
  if (!(await dialogs.ask('Xác nhận', phrase`Xác nhận đã nuôi PI?\n${hoTen}: ${due}\n${names}`))) return;
  dispatch(
    addNuoiPi(violations, ({ message }) => {
      reloadShown();
      // Shown as information, not as a success: the message may be a refusal.
      if (message) AppGlobals.showToast({ type: 'info', text1: message });
    }),
  );
}

/** Somebody's violations, confirmed as paid one by one or all at once. */
export function DebtorCard({ debtor }: { debtor: ChuaNuoiPiItem }) {
  const [open, setOpen] = useState(false);
  const violations = useMemo(() => violationsOf(debtor.dsLoi), [debtor.dsLoi]);
  const unfolds = violations.length > 1;
  const confirms = canUpdateListContributor();
  const isOutdated = useIsBlocked();
  return (
    <View style={styles.card}>
      <Row
        style={styles.line}
        onPress={unfolds ? () => setOpen(!open) : undefined}
        aria-expanded={unfolds ? open : undefined}
      >
        {confirms && violations.length > 0 && (
          <IconButton
            icon="archive"
            label={phrase`${debtor.hoTen} đã nuôi`}
            color={AppColors.deepAccent}
            size={26}
            disabled={isOutdated}
            onPress={() => void confirmPaid(debtor.hoTen, violations)}
          />
        )}
        <View style={styles.texts}>
          <Text style={AppTexts.strong}>{debtor.hoTen}</Text>
          <Text style={AppTexts.caption}>{phrase`${debtor.tenPhongban} ${debtor.tenDonVi}`}</Text>
          <Text style={AppTexts.small}>{debtor.tenLoi}</Text>
        </View>
        <View style={commonStyles.navRight}>
          <Text style={styles.amount}>{whole(debtor.soTien)}</Text>
          <Text style={AppTexts.caption}>{formatDate(debtor.ngay, 'DD/MM/YYYY')}</Text>
          {unfolds && (
            <Icon
              name={open ? 'chevron-up' : 'chevron-down'}
              size={scaleSize(20)}
              color={AppColors.deepGrey}
            />
          )}
        </View>
      </Row>
      {open &&
        unfolds &&
        violations.map((violation, index) => (
          <View key={index} style={[styles.line, styles.single]}>
            {confirms && (
              <IconButton
                icon="archive-outline"
                label={phrase`${violation.Ten_Loai} đã nuôi`}
                color={AppColors.deepAccent}
                disabled={isOutdated}
                onPress={() => void confirmPaid(debtor.hoTen, [violation])}
              />
            )}
            <Text style={[AppTexts.small, styles.texts]}>{violation.Ten_Loai}</Text>
            <View style={commonStyles.navRight}>
              <Text style={AppTexts.strong}>{whole(violation.SoTien)}</Text>
              <Text style={AppTexts.caption}>
                {parseDate(violation.Ngay, 'YYYY-MM-DD')?.format('DD/MM/YYYY')}
              </Text>
            </View>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...commonStyles.card, marginHorizontal: scaleSize(8) },
  line: {
    alignItems: 'center',
    columnGap: scaleSize(6),
    flexDirection: 'row',
    minHeight: scaleSize(52),
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(6),
  },
  single: { borderTopColor: AppColors.lineDivider, borderTopWidth: 1, marginLeft: scaleSize(20) },
  texts: { flex: 1 },
  amount: { ...AppTexts.heading, color: AppColors.danger },
});
