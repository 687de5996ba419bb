/*
 * Shows the files of a to-do and lets the user open, add and delete them. Picked files are handed
 * to `useSentAtOnce` without a separate save step; if some fail, a button with their number offers
 * to send them again. The list belongs to the parent and is changed through functions on the held
 * list, from within the callbacks of the upload and delete requests.
 */
import { useState } from 'react';

import { AppButton } from '@/components/buttons/AppButton';
import { FileRow } from '@/components/files/FileRow';
import { useSentAtOnce } from '@/components/files/useSentAtOnce';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { distinctKeys } from '@/components/lists/rowKeys';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { chooseDocuments, choosePhotos, type PickedFile } from '@/platform/filePicker';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { removeById } from '@/store/pagedList';
import { fileUrl } from '@/utils/fileUrl';

import { downloadFile } from './actions';
import { deleteFile, uploadFiles, uploadImages } from './requests';
import { SectionHeading } from './SectionHeading';
import type { TodoFile } from './types';

interface Props {
  todoId: number;
  files: TodoFile[];
  onChange: (change: (files: TodoFile[]) => TodoFile[]) => void;
}

/**
 * Gives a picture address only if the type contains "image". A file without a type counts as a
 * document and gets no picture.
 */
const pictureOf = ({ type, urlTaiLieu }: TodoFile) =>
  type?.includes('image') ? fileUrl(urlTaiLieu) : undefined;

/** Pictures and documents of a to-do. Everybody may add some; only who added one may delete it. */
export function TodoFiles({ todoId, files, onChange }: Props) {
  const [choosing, setChoosing] = useState(false);
  // Compared with the `userID` of each file: a row gets a delete handler only where the two are
  // equal.
  const { userID } = useUser();
  const keyOf = distinctKeys(files, ({ id }) => String(id));

  const { failed, send, sendAgain } = useSentAtOnce<PickedFile>([todoId], picked => {
    // One file that isn't a picture sends the whole pick through `uploadFiles`: two photos go to
    // `uploadImages`, a photo with a PDF doesn't. The types decide, not the entry of the sheet
    // that was used.
    const upload = picked.every(({ type }) => type.includes('image')) ? uploadImages : uploadFiles;
    return upload(todoId, picked, added => onChange(held => [...held, ...added]));
  });
  const addBy = async (pick: () => Promise<PickedFile[]>) => {
    const picked = await pick();
    // An empty pick stops here. It must not get further, because `every` is true for an empty list
    // and would choose the picture upload.
    if (picked.length) send(picked);
  };
  const remove = async ({ id }: TodoFile) => {
    const { title, message } = Strings.screens.todo.deleteFile;
    // Nothing happens if the user declines. After a yes the row goes only when `deleteFile` calls
    // back, and it is found by id in the list held then.
    if (await dialogs.ask(title, message))
      dispatch(deleteFile(id, () => onChange(held => removeById(held, id))));
  };
  return (
    <>
      <SectionHeading title="Tệp đính kèm" action="Thêm tệp" onPress={() => setChoosing(true)} />
      {files.map((file, index) => (
        <FileRow
          key={keyOf(file, index)}
          file={{ name: file.tenTaiLieu, type: file.type, picture: pictureOf(file) }}
          onPress={() => dispatch(downloadFile(file))}
          onDelete={file.userID === userID ? () => void remove(file) : undefined}
        />
      ))}
      {failed.length > 0 && (
        <AppButton label={`Gửi lại ${failed.length} tệp`} role="other" onPress={sendAgain} />
      )}
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Thêm tệp"
        entries={[
          {
            icon: 'images-outline',
            text: 'Hình ảnh',
            // Infinity sets no limit to the number of photos in one pick.
            onPress: () => void addBy(() => choosePhotos(Infinity, { side: 900 })),
          },
          {
            icon: 'document-outline',
            text: 'Tài liệu',
            onPress: () => void addBy(() => chooseDocuments({ multiple: true, pictures: true })),
          },
        ]}
      />
    </>
  );
}
