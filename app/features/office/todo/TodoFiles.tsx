import { useState } from 'react';

import { FileRow } from '@/components/files/FileRow';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { distinctKeys } from '@/components/lists/rowKeys';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { chooseDocuments, choosePhotos, type PickedFile } from '@/platform/filePicker';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { removeById } from '@/store/pagedList';
import { fileUrl } from '@/utils/fileUrl';

import { downloadFile } from './actions';
import { deleteFile, uploadFiles, uploadImages } from './requests';
import { SectionHeading } from './SectionHeading';
import type { TodoFile } from './types';

type Upload = (todoId: number, files: PickedFile[], onDone: (added: TodoFile[]) => void) => AppAction;

interface Props {
  todoId: number;
  files: TodoFile[];
  onChange: (change: (files: TodoFile[]) => TodoFile[]) => void;
}

const pictureOf = ({ type, urlTaiLieu }: TodoFile) =>
  type?.includes('image') ? fileUrl(urlTaiLieu) : undefined;

/** Pictures and documents of a to-do. Everybody may add some; only who added one may delete it. */
export function TodoFiles({ todoId, files, onChange }: Props) {
  const [choosing, setChoosing] = useState(false);
  const { userID } = useUser();
  const keyOf = distinctKeys(files, ({ id }) => String(id));

  const addBy = (pick: () => Promise<PickedFile[]>, upload: Upload) => async () => {
    const picked = await pick();
    if (picked.length) dispatch(upload(todoId, picked, added => onChange(held => [...held, ...added])));
  };
  const remove = async ({ id }: TodoFile) => {
    const { title, message } = Strings.screens.todo.deleteFile;
    if (await dialogs.ask(title, message))
      dispatch(deleteFile(id, () => onChange(held => removeById(held, id))));
  };
  return (
    <>
      <SectionHeading title="Tệp đính kèm" action="Thêm tệp" onPress={() => setChoosing(true)} />
      {files.map((file, place) => (
        <FileRow
          key={keyOf(file, place)}
          file={{ name: file.tenTaiLieu, type: file.type, picture: pictureOf(file) }}
          onPress={() => dispatch(downloadFile(file))}
          onDelete={file.userID === userID ? () => void remove(file) : undefined}
        />
      ))}
      <ChoiceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Thêm tệp"
        entries={[
          {
            icon: 'images-outline',
            text: 'Hình ảnh',
            onPress: () => void addBy(() => choosePhotos(Infinity, { side: 900 }), uploadImages)(),
          },
          {
            icon: 'document-outline',
            text: 'Tài liệu',
            onPress: () =>
              void addBy(() => chooseDocuments({ multiple: true, pictures: true }), uploadFiles)(),
          },
        ]}
      />
    </>
  );
}
