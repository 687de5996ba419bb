import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { tellChanged } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { FigureStrip } from '@/components/rows/FigureStrip';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { ScanQRPopup } from '@/components/scan/ScanQRPopup';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { dialogs } from '@/notices/dialogs';
import { dispatchAndWait } from '@/store/dispatch';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';

import { memberOn } from '../card';
import { getListDataDiemDanh, postDataDiemDanh } from '../requests';
import type { DiemDanhItem } from '../types';

const renderMember = ({ item, index }: { item: DiemDanhItem; index: number }) => (
  <InfoListItem
    leftIcon={
      <Text style={styles.place} allowFontScaling={false}>
        {formatNumber(index + 1)}
      </Text>
    }
    title={item.hoTen}
    description={`${item.cccd}\n${formatDate(item.ngaySinh, 'DD/MM/YYYY')}`}
    topRight={formatDate(item.thoiGian, 'HH:mm DD/MM/YYYY')}
    style={styles.row}
  />
);

/** Who has come to the meeting, by their identity cards. */
export default function DangVien() {
  const present = useFetch(getListDataDiemDanh());
  const members = present.data?.result;
  const [scanning, setScanning] = useState(false);
  // The scanner stays open: the next member in the queue has the card ready.
  const register = (text: string) => {
    const member = memberOn(text);
    return member
      ? dispatchAndWait(postDataDiemDanh(member, tellChanged))
      : dialogs.tell('Lỗi', 'QRCode CCCD không đúng định dạng', 'error');
  };
  return (
    <FeatureScreen title="Điểm danh đảng viên">
      <FigureStrip
        figures={[
          { label: 'Có mặt', value: members && formatNumber(members.length) },
          { label: 'Tổng số', value: formatNumber(EnvConfig.PARTY_MEMBERS) },
        ]}
      />
      <InfoRow name="Danh sách" />
      <AppFlatList
        data={members}
        renderItem={renderMember}
        renderItemSeparator={Divider}
        dataSource={present}
      />
      <ButtonBar buttons={[{ label: 'Quét QR', onPress: () => setScanning(true) }]} />
      <ScanQRPopup
        isShow={scanning}
        onClose={() => setScanning(false)}
        onScanned={({ qr }) => register(qr)}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(12) },
  place: {
    ...AppTexts.badge,
    backgroundColor: AppColors.secondary2,
    borderRadius: scaleSize(18),
    height: scaleSize(36),
    lineHeight: scaleSize(36),
    minWidth: scaleSize(36),
    overflow: 'hidden',
    textAlign: 'center',
  },
});
