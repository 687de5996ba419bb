/*
 * Shows one folder of a plan's documents: its files, the proofs with the same folder ID and, if
 * `update` is set, ways to add and delete files. `dataSource` holds the documents of the whole
 * plan, from which the folder filters its own. Picked files go straight from the sheet to `send`.
 * An upload ends with a reload of the shared data, while a deleted file is just taken out of it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { FileRow } from '@/components/files/FileRow';
import { FileSourceSheet } from '@/components/files/FileSourceSheet';
import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import type { FetchResult } from '@/components/hooks/useFetch';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { dispatch } from '@/store/dispatch';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { openDocument } from './actions';
import { deleteEVLFile, uploadEVLFiles } from './requests';
import type { DocumentFolders, EVLDocumentFile, Folder } from './types';

interface Props {
  idKeHoach: number;
  folder: Folder;
  dataSource: FetchResult<DocumentFolders>;
  /** Files can be added and taken out. */
  update: boolean;
}

/** A folder with the files in it. */
export function DocumentFolder({ idKeHoach, folder: { idThuMuc, tenThuMuc }, dataSource, update }: Props) {
  const [choosing, setChoosing] = useState(false);

  const isOfIt = (file: EVLDocumentFile) => file.idThuMuc === idThuMuc;
  // Until the data has loaded, both lists are empty.
  const files = dataSource.data?.files.filter(isOfIt) ?? [];
  const proofs = dataSource.data?.bangChung.filter(isOfIt) ?? [];

  // Without an ID, folders can't be told apart: their files aren't kept for later.
  const about = idThuMuc ? [idKeHoach, idThuMuc] : null;
  // The upload's reply contains only file IDs, so the plan's documents are reloaded to show the
  // new files. Files that couldn't be sent stay in `failed`, and the button below sends them
  // again.
  const { failed, send, sendAgain } = useSentAtOnce<PickedFile>(about, picked =>
    uploadEVLFiles(idKeHoach, idThuMuc, picked, dataSource.reload),
  );
  const remove = async ({ idFile, tenFile }: EVLDocumentFile) => {
    // The swipe and the row's delete button both end here, so neither deletes a file without this
    // question.
    if (!(await dialogs.ask('Xóa tài liệu', tenFile, ['Xóa', 'Hủy']))) return;
    // The file disappears only when the request calls back, so it stays in the list if the
    // deletion fails. It is filtered out of the data held at that moment, not out of the rendered
    // list. Proofs needn't be filtered, as they can't be deleted here.
    dispatch(
      deleteEVLFile(idFile, () =>
        dataSource.change(held => ({ ...held, files: held.files.filter(file => file.idFile !== idFile) })),
      ),
    );
  };
  // Proofs and the files of a read-only folder are passed no `onDelete`. A file without a URL
  // can't be pressed, as there is nothing to open.
  const rowOf = (file: EVLDocumentFile, onDelete?: () => void) => (
    <FileRow
      key={file.idFile}
      file={{ name: file.tenFile }}
      onPress={file.fileUrl ? () => dispatch(openDocument(file.fileUrl, file.tenFile)) : undefined}
      onDelete={onDelete}
    />
  );

  return (
    <View>
      <InfoRow name={tenThuMuc.toUpperCase()} style={styles.heading} />
      <View style={styles.files}>
        {files.map(file => {
          const onDelete = () => void remove(file);
          // React needs the key on the outermost element, so the swipeable row repeats it; without
          // the wrapper, the key set in `rowOf` is enough.
          return update ? (
            <SwipeRow key={file.idFile} way={13} onSwipe={onDelete}>
              {rowOf(file, onDelete)}
            </SwipeRow>
          ) : (
            rowOf(file)
          );
        })}
        {proofs.length > 0 && <InfoRow name="Bằng chứng" />}
        {proofs.map(file => rowOf(file))}
        {!files.length && !proofs.length && !update && <Text style={AppTexts.note}>Chưa có tài liệu</Text>}
        {failed.length > 0 && (
          <AppButton
            label={phrase`Gửi lại ${failed.length} tài liệu`}
            role="other"
            style={styles.button}
            onPress={sendAgain}
          />
        )}
        {update && (
          <AppButton
            label="Thêm tài liệu"
            role="other"
            style={styles.button}
            onPress={() => setChoosing(true)}
          />
        )}
      </View>
      <FileSourceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Thêm tài liệu"
        onPicked={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: AppMetrics.thumb },
  heading: { backgroundColor: AppColors.grey1 },
  files: { paddingHorizontal: scaleSize(10), paddingVertical: scaleSize(6), rowGap: scaleSize(6) },
});
