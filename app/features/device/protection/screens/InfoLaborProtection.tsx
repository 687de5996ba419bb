import { StyleSheet, Text } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useReply } from '@/components/hooks/useReply';
import { InfoRow } from '@/components/rows/InfoRow';
import { InfoListItem } from '@/components/rows/rows';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppMetrics, AppTexts } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getLaborProtectionDetail, putLaborProtectionDetail } from '../requests';
import { nameOf, signOf } from '../states';
import type { PeriodicCheck } from '../types';

const renderCheck = ({ item }: { item: PeriodicCheck }) => (
  <InfoListItem
    title={formatDate(item.ngayKiemTra, 'DD/MM/YYYY')}
    description={[item.nguoiKiemTra, item.ghiChu].filter(Boolean).join('\n')}
    state={signOf({ tinhTrangSuDung: true, ketQuaKT: item.ketQuaKT }).state}
    style={styles.check}
  />
);

/** A piece of equipment with its checks, and what can be done with it. */
export default function InfoLaborProtection() {
  const { id_ThietBi } = useParams<'InfoLaborProtection'>();
  const of = useReply(getLaborProtectionDetail(id_ThietBi));
  const { thietBi, listKiemTra } = of.reply ?? {};
  return (
    <DocumentScreen
      title={Strings.screens.labor_protection.laborProtectionDetail}
      of={of}
      rows={
        thietBi && [
          { label: 'Tên thiết bị', value: thietBi.tenThietBi },
          { label: 'Đơn vị', value: thietBi.tenDonVi },
          { label: 'Khu vực', value: thietBi.ten_KhuVuc },
          { label: 'Vị trí', value: `Số ${thietBi.viTri}` },
          thietBi.tinhTrangSuDung !== undefined && { label: 'Tình trạng', state: signOf(thietBi).state },
        ]
      }
      heading={
        <>
          <InfoRow name="Các lần kiểm tra" />
          {!listKiemTra?.length && <Text style={styles.none}>Chưa kiểm tra lần nào</Text>}
        </>
      }
      lines={listKiemTra}
      renderLine={renderCheck}
      decisions={[
        {
          label: 'Kiểm tra',
          open: ({ thietBi: held }) =>
            navigate('TestLaborProtection', {
              ...{ id_ThietBi, id_LoaiThietBi: held.id_LoaiThietBi },
              ten: nameOf(held),
            }),
        },
        {
          label: 'Chuyển vị trí',
          role: 'other',
          open: () => navigate('TransferLaborProtection', { id_ThietBi }),
        },
        ...[true, false].map(inUse => ({
          label: inUse ? 'Ngừng sử dụng' : 'Sử dụng lại',
          role: inUse ? ('refuse' as const) : ('other' as const),
          visible: ({ thietBi: held }: NonNullable<typeof of.reply>) => held.tinhTrangSuDung === inUse,
          question: {
            title: inUse ? 'Ngừng sử dụng' : 'Sử dụng lại',
            text: inUse ? 'Thiết bị này không dùng được nữa?' : 'Thiết bị này đã dùng được?',
            yes: 'Xác nhận',
            no: 'Hủy',
          },
          send: ({ thietBi: held }: NonNullable<typeof of.reply>, done: () => void) =>
            putLaborProtectionDetail({ ...held, tinhTrangSuDung: !inUse }, done),
        })),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  check: { paddingHorizontal: AppMetrics.padding },
  none: { ...AppTexts.note, padding: AppMetrics.padding },
});
