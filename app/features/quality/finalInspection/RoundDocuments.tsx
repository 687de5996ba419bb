import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { FileRow } from '@/components/files/FileRow';
import { FileSourceSheet } from '@/components/files/FileSourceSheet';
import { type FileMedia, MediaViewer } from '@/components/media/MediaViewer';
import { InfoRow } from '@/components/rows/InfoRow';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { AppTexts, scaleSize } from '@/theme';
import { fileUrl } from '@/utils/fileUrl';

import { VPSDocumentModal } from '../../office/digitalOffice/viewer/VPSDocumentModal';
import type { RoundDocument } from './types';

interface Props {
  documents: RoundDocument[];
  /**
   * Missing if the documents are read-only. Takes a function, as a photo is added to the list only once it has
   * been processed.
   */
  onChange?: (change: (documents: RoundDocument[]) => RoundDocument[]) => void;
}

const isPicture = ({ fileType, ten_File }: RoundDocument) =>
  fileType.includes('image') || /\.(jpe?g|png|gif)/i.test(ten_File);
const isPdf = ({ ten_File }: RoundDocument) => /\.pdf/i.test(ten_File);

/** Photos and papers of a round. */
export function RoundDocuments({ documents, onChange }: Props) {
  const [choosing, setChoosing] = useState(false);
  const [picture, setPicture] = useState<FileMedia | null>(null);
  const [pdf, setPdf] = useState<string>();
  const open = (document: RoundDocument) => {
    const address = fileUrl(document.duongDan_File);
    if (isPicture(document)) setPicture({ uri: address, type: 'image/' });
    else if (isPdf(document)) setPdf(address);
    else void dialogs.tell('Không hỗ trợ xem tài liệu này', '');
  };
  return (
    <>
      <InfoRow
        name={documents.length ? `Tài liệu (${documents.length})` : 'Tài liệu'}
        description={onChange && '+ Thêm tài liệu'}
        onPressDescription={() => setChoosing(true)}
      />
      {documents.map(document => (
        <FileRow
          key={document.duongDan_File}
          file={{
            name: document.ten_File,
            type: document.fileType,
            picture: isPicture(document) ? fileUrl(document.duongDan_File) : undefined,
          }}
          onPress={() => open(document)}
          onDelete={onChange && (() => onChange(held => held.filter(other => other !== document)))}
        />
      ))}
      {!documents.length && <Text style={styles.none}>{Strings.common.emptyList}</Text>}
      <FileSourceSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        title="Thêm tài liệu"
        onPicked={picked =>
          onChange?.(held => [
            ...held,
            // When a draft is restored, `uri` tells whether the file still exists.
            ...picked.map(file => ({
              ...file,
              duongDan_File: file.uri,
              ten_File: file.name,
              fileType: file.type,
            })),
          ])
        }
      />
      <MediaViewer fileMedia={picture} onClose={setPicture} />
      <VPSDocumentModal file={pdf} isShow={pdf !== undefined} onExitModal={() => setPdf(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({ none: { ...AppTexts.aside, padding: scaleSize(10) } });
