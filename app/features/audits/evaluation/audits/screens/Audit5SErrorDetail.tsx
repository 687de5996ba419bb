import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';

import { confirmFixed, type ErrorFile, filesOf } from '../fixing';
import { getAudit5SImage, loadAuditErrorDetail } from '../requests';
import type { ErrorDetail } from '../types';

const DAY = 'DD/MM/YYYY';

/** What is wrong, who has to mend it and by when. */
export default function Audit5SErrorDetail() {
  const { canUpdate = true, ...error } = useParams<'Audit5SErrorDetail'>();
  const of = useFetch(loadAuditErrorDetail(error.id_KiemTra, error.tieuChi_ID));
  const leave = useCloseScreen();
  const detail = of.data;
  const files = detail ? filesOf(detail) : [];

  const ask = useLoadOnDemand();
  const [addresses, setAddresses] = useState<Record<number, string>>({});
  const [shown, setShown] = useState<FileMedia | null>(null);
  const show = async (idFile: number) => {
    const open = (tenFile: string) => setShown({ uri: fileUrl(tenFile) });
    if (addresses[idFile]) return open(addresses[idFile]);
    await ask(
      getAudit5SImage(idFile, ({ tenFile }) => {
        setAddresses(held => ({ ...held, [idFile]: tenFile }));
        open(tenFile);
      }),
    );
  };
  return (
    <DocumentScreen<ErrorDetail, ErrorFile>
      title={Strings.screens.evaluation.label.errorsDetail}
      dataSource={of}
      rows={[
        { label: 'Ngày kiểm tra', value: formatDate(detail?.ngayKiemTra, DAY) },
        { label: 'Tên tiêu chí', value: detail?.tenTieuChi },
        { label: 'Độ rủi ro', value: detail?.tenCapDo },
        { label: 'Người chịu trách nhiệm', value: detail?.nguoiChiuTrachNhiem },
        { label: 'Biện pháp khắc phục', value: detail?.bienPhapKhacPhuc },
        { label: 'Hạn khắc phục', value: formatDate(detail?.hanKhacPhuc, DAY) },
      ]}
      heading={<Text style={styles.heading}>Hình ảnh lỗi</Text>}
      lines={files}
      emptyText="Chưa có hình ảnh nào"
      renderLine={({ item }) => (
        <TouchableOpacity style={styles.file} role="link" onPress={() => void show(item.ID_File)}>
          <Text style={styles.link}>{item.Ten_File}</Text>
        </TouchableOpacity>
      )}
      decisions={[
        {
          label: 'Đã khắc phục',
          // True if a notification opened the screen: the back end then checks the user's right.
          visible: () => canUpdate,
          open: async () => {
            if (await confirmFixed(error)) leave();
          },
        },
      ]}
    >
      <MediaViewer fileMedia={shown} onClose={setShown} />
    </DocumentScreen>
  );
}

const styles = StyleSheet.create({
  heading: { ...AppTexts.note, padding: scaleSize(8) },
  file: { justifyContent: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(8) },
  link: AppTexts.link,
});
