/*
 * Lists three named addresses as rows and opens the pressed one in a document modal. One state
 * string decides both which document is shown and whether the modal is visible, so closing the
 * modal puts the initial value back.
 */
import { useState } from 'react';

import { FileRow } from '@/components/files/FileRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { VPSDocumentModal } from '@/features/office/digitalOffice/viewer/VPSDocumentModal';

const files = {
  'Văn bản.pdf': EnvConfig.PDF_SAMPLE_URL,
  'Trang web.html': EnvConfig.SUPPORT_PAGE_URL,
  'Không còn.pdf': `${EnvConfig.PDF_SAMPLE_URL}/cu.pdf`,
};

export default function GalleryDocuments() {
  const [file, setFile] = useState('');
  return (
    <FeatureScreen title="Documents">
      {Object.entries(files).map(([name, address]) => (
        <FileRow key={name} file={{ name }} onPress={() => setFile(address)} />
      ))}
      <VPSDocumentModal file={file} isShow={file !== ''} onExitModal={() => setFile('')} />
    </FeatureScreen>
  );
}
