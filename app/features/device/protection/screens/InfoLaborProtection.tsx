import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import type { Decision } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppMetrics } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getLaborProtectionDetail, putLaborProtectionDetail } from '../requests';
import { nameOf, positionOf, resultOf, usageOf } from '../states';
import type { EquipmentSheet, PeriodicCheck } from '../types';

interface NumberedCheck extends PeriodicCheck {
  number: number;
}

const renderCheck = ({ item }: { item: NumberedCheck }) => (
  <InfoListItem
    title={formatDate(item.ngayKiemTra, 'DD/MM/YYYY') || `Lần kiểm tra ${item.number}`}
    description={item.ghiChu}
    {...(item.ketQuaKT === undefined ? { renderRight: () => null } : { state: resultOf(item.ketQuaKT) })}
    style={styles.check}
  />
);

/** A piece of equipment with its checks, and what can be done with it. */
export default function InfoLaborProtection() {
  const { id_ThietBi, tenThietBi, tinhTrangSuDung } = useParams<'InfoLaborProtection'>();
  const navigation = useNavigation();
  const of = useFetch(getLaborProtectionDetail(id_ThietBi));
  const { thietBi, listKiemTra } = of.data ?? {};
  // Numbers the checks: if the response has no other details, the numbers still show how many there were.
  const checks = useMemo(
    () => listKiemTra?.map((check, index): NumberedCheck => ({ ...check, number: index + 1 })),
    [listKiemTra],
  );

  /** Button that takes the equipment out of use, or back into use; hidden if its state is unknown. */
  const use = (inUse: boolean, label: string, text: string): Decision<EquipmentSheet> => ({
    label,
    role: inUse ? 'other' : 'refuse',
    visible: () => tinhTrangSuDung === !inUse,
    question: { title: label, text, yes: 'Xác nhận', no: 'Hủy' },
    send: (_, { tell }) =>
      putLaborProtectionDetail(id_ThietBi, { tinhTrangSuDung: inUse }, reply => {
        navigation.setParams({ tinhTrangSuDung: inUse } as object);
        tell(reply);
      }),
  });
  return (
    <DocumentScreen
      title={Strings.screens.labor_protection.laborProtectionDetail}
      dataSource={of}
      rows={
        thietBi && [
          { label: 'Tên thiết bị', value: tenThietBi },
          { label: 'Đơn vị', value: thietBi.tenDonVi },
          { label: 'Khu vực', value: thietBi.ten_KhuVuc },
          { label: 'Vị trí', value: positionOf(thietBi) },
          tinhTrangSuDung !== undefined && { label: 'Tình trạng', state: usageOf(tinhTrangSuDung) },
        ]
      }
      heading={<InfoRow name="Các lần kiểm tra" />}
      lines={checks}
      emptyText="Chưa kiểm tra lần nào"
      renderLine={renderCheck}
      decisions={[
        {
          label: 'Kiểm tra',
          open: ({ thietBi: held }) => {
            const { id_LoaiThietBi } = held;
            navigate('TestLaborProtection', { id_ThietBi, id_LoaiThietBi, ten: nameOf(held, tenThietBi) });
          },
        },
        {
          label: 'Chuyển vị trí',
          role: 'other',
          open: () => navigate('TransferLaborProtection', { id_ThietBi, tenThietBi }),
        },
        use(false, 'Ngừng sử dụng', 'Thiết bị này không dùng được nữa?'),
        use(true, 'Sử dụng lại', 'Thiết bị này đã dùng được?'),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  check: { paddingHorizontal: AppMetrics.padding },
});
