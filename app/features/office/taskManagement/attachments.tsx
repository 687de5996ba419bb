/*
 * Shows files as rows that can be deleted, and wraps them in a section with a sheet for picking
 * more. The list belongs to the parent: adding and removing both hand `onChange` a function from
 * the held list to the next one, and the parent passes the result back in as `files`.
 */
import { useState } from 'react';

import { FileRow } from '@/components/files/FileRow';
import { FileSourceSheet } from '@/components/files/FileSourceSheet';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { removeById } from '@/store/pagedList';
import { fileUrl } from '@/utils/fileUrl';

import { isPicture } from './rules';
import { Section } from './Section';
import type { TaskFile } from './types';

interface FilesProps {
  files: TaskFile[];
  /** Takes a function, as a photo is added to the list only once it has been processed. */
  onChange: (change: (files: TaskFile[]) => TaskFile[]) => void;
}

export function AttachmentRows({ files, onChange }: FilesProps) {
  // Nothing changes until the question is answered, and a refusal leaves the list as it is. Files
  // may have come in while the question was open, so the id is taken out of `held`, not out of the
  // `files` this row was drawn with.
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
      <FileSourceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title={Strings.screens.TaskManagement.modalRequestFile.titleModal}
        onPicked={picked => rows.onChange(held => [...held, ...picked])}
      />
    </Section>
  );
}
