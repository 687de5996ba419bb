/*
 * Exercises picking, uploading, downloading and sharing of files on one scrolling page. Picked
 * photos live in component state until the send button uploads the new ones, after which each is
 * replaced in that state by its stored form. Download rows take a separate path through fetchAnd,
 * which keeps no state and reports trouble in a dialog. Picked documents are only listed and
 * removed here, not uploaded.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FileRow } from '@/components/files/FileRow';
import { PhotoField } from '@/components/photos/PhotoField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Endpoints } from '@/config/endpoints';
import { dialogs } from '@/notices/dialogs';
import { chooseDocuments, type PickedFile } from '@/platform/filePicker';
import { openFile, shareFile, type StoredFile } from '@/platform/files';
import { FormScrollView } from '@/platform/keyboard';
import { downloadFile } from '@/services/downloadFile';
import { formBody } from '@/services/formBody';
import { normalizeError } from '@/services/normalizeError';
import { request } from '@/services/request';
import { sendAll } from '@/services/sendAll';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';
import { newPhotos, type Photo } from '@/utils/photos';

const saved: Photo = { id: 1, uri: 'covers/default.jpg', saved: true };
/**
 * The keys serve as button labels, as React keys and as the values that the row state can take.
 * That state must start as one of them, because rows[row] goes straight to the PhotoField as its
 * photos.
 */
const noPhotos: Record<string, Photo[]> = { 'Đường may': [], 'Nhãn mác': [] };

/** The mock back end saves any picture that is uploaded as an avatar, and serves it again. */
async function send(photo: Photo) {
  const body = await formBody([['file', photo]]);
  return (await request<{ url: string }>(Endpoints.UPLOAD_AVATAR, 'post', body)).data.url;
}

/**
 * The show callback decides what becomes of the downloaded file, so opening and sharing use the
 * same path. Because show is awaited inside the try, a failure while showing ends in the same
 * dialog as a failed download.
 */
async function fetchAnd(show: (file: StoredFile) => Promise<void>, path: string, name: string) {
  try {
    await show(await downloadFile(fileUrl(path), name));
  } catch (failure) {
    const { code, message } = normalizeError(failure);
    dialogs.tell(code, message, 'error');
  }
}

export default function GalleryFiles() {
  const [photos, setPhotos] = useState([saved]);
  // Each criterion keeps its own photo array. PhotoField's onChange hands over a function, which
  // is applied to the selected array while the others are copied across: adding one photo to
  // 'Đường may' makes its button read 1 and leaves 'Nhãn mác' at 0.
  const [rows, setRows] = useState(noPhotos);
  const [row, setRow] = useState('Đường may');
  const [documents, setDocuments] = useState<PickedFile[]>([]);
  const [report, setReport] = useState('');

  const sendPhotos = async () => {
    // The upload is awaited before any state changes, so a photo whose upload throws stays as it
    // was and can be sent again. The result is merged by id into the photos held at that moment,
    // not those held at the press: edits made during the upload survive, and a photo removed
    // meanwhile does not come back.
    const { sent, failed } = await sendAll(newPhotos(photos), async photo => {
      const stored = { ...photo, uri: await send(photo), saved: true };
      setPhotos(held => held.map(one => (one.id === photo.id ? stored : one)));
    });
    setReport(`Đã lưu ${sent.length}, lỗi ${failed.length}`);
  };
  const addDocuments = async () => {
    const picked = await chooseDocuments({ multiple: true });
    // Appends to the latest list, so documents removed while the picker was open stay removed.
    setDocuments(held => [...held, ...picked]);
  };
  return (
    <FeatureScreen title="Files">
      <FormScrollView contentContainerStyle={styles.page}>
        <Text style={AppTexts.heading}>Ảnh biên bản</Text>
        <PhotoField photos={photos} onChange={setPhotos} limit={4} />
        <AppButton label="Gửi ảnh" onPress={sendPhotos} />
        <Text style={AppTexts.note}>{report}</Text>

        <Text style={AppTexts.heading}>Ảnh theo tiêu chí</Text>
        {Object.entries(rows).map(([name, { length }]) => (
          <AppButton
            key={name}
            label={`${name}: ${length} ảnh`}
            colorSet={name === row ? 'primary' : 'secondary'}
            onPress={() => setRow(name)}
          />
        ))}
        <PhotoField
          photos={rows[row]}
          onChange={change => setRows(all => ({ ...all, [row]: change(all[row]) }))}
          limit={1}
          size={{ side: 600, quality: 0.5 }}
          tile={scaleSize(44)}
        />

        <Text style={AppTexts.heading}>Tài liệu</Text>
        <FileRow
          file={{ name: 'Ảnh bìa.png' }}
          note="Mở"
          onPress={() => fetchAnd(openFile, 'covers/default.jpg', 'Ảnh bìa.png')}
        />
        <FileRow
          file={{ name: 'Báo cáo tháng 12.xls' }}
          note="Chia sẻ"
          onPress={() => fetchAnd(shareFile, 'covers/default.jpg', 'Báo cáo tháng 12.xls')}
        />
        <FileRow
          file={{ name: 'Quyết định số 15 về việc bổ nhiệm tổ trưởng các chuyền may xưởng 2 năm 2026.docx' }}
          note="Không còn trên máy chủ"
          onPress={() => fetchAnd(openFile, 'khong/co.docx', 'a.docx')}
        />
        {documents.map(file => (
          <FileRow
            key={file.id}
            file={file}
            onDelete={() => setDocuments(held => held.filter(({ id }) => id !== file.id))}
          />
        ))}
        <AppButton label="Thêm tài liệu" onPress={addDocuments} />
      </FormScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleSize(10), padding: AppMetrics.padding },
});
