import { useState } from 'react';

import { FileRow } from '@/components/files/FileRow';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { usePhotoSources } from '@/components/photos/usePhotoSources';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import type { PickedFile } from '@/platform/filePicker';
import { removeById } from '@/store/pagedList';
import { fileUrl } from '@/utils/fileUrl';

import { isPicture } from './rules';
import { Section } from './Section';
import type { TaskFile } from './types';

interface PickerProps {
  isShow: boolean;
  onHideModal: () => void;
  onSelectedFile: (picked: PickedFile[]) => void;
}

/** Takes a photo, or picks photos or documents, five at a time. */
export function FileSourcePicker({ isShow, onHideModal, onSelectedFile }: PickerProps) {
  const { entries } = usePhotoSources({
    held: 0,
    limit: 5,
    size: { side: 900 },
    documents: true,
    onPicked: onSelectedFile,
  });
  const { titleModal } = Strings.screens.TaskManagement.modalRequestFile;
  return <ChoiceSheet visible={isShow} onClose={onHideModal} title={titleModal} entries={entries} />;
}

interface FilesProps {
  files: TaskFile[];
  /** Changes the list as it is then: a photo takes a moment to get ready. */
  onChange: (change: (files: TaskFile[]) => TaskFile[]) => void;
}

export function AttachmentRows({ files, onChange }: FilesProps) {
  const remove = async ({ id }: TaskFile) => {
    const { title, message } = Strings.screens.todo.deleteFile;
    if (await dialogs.ask(title, message)) onChange(held => removeById(held, id));
  };
  return files.map(file => (
    <FileRow
      key={file.id}
      file={{ ...file, picture: isPicture(file) ? fileUrl(file.uri) : undefined }}
      onDelete={() => void remove(file)}
    />
  ));
}

/** Files of a task, or of one that is being written down. */
export function AttachmentSection({ label, ...rows }: FilesProps & { label: string }) {
  const [choosing, setChoosing] = useState(false);
  return (
    <Section icon="attach" label={label} action="Thêm tài liệu" onPress={() => setChoosing(true)}>
      <AttachmentRows {...rows} />
      <FileSourcePicker
        isShow={choosing}
        onHideModal={() => setChoosing(false)}
        onSelectedFile={picked => rows.onChange(held => [...held, ...picked])}
      />
    </Section>
  );
}
