import { useState } from 'react';

import { PdfView, type PdfViewProps } from '@/platform/pdf';

import { ReadSign } from '../lists/ReadSign';

interface Props extends Pick<PdfViewProps, 'style'> {
  /** Another one, also of the same address, is read anew. */
  file: { uri: string };
  /** Brings it anew, where reading the same once more wouldn't help. */
  reload?: () => void;
}

/** All pages of a PDF file, and another try where it can't be read. */
export function PdfFile({ file, reload, style }: Props) {
  const [broken, setBroken] = useState<Props['file']>();
  const fails = broken === file;
  const retry = () => {
    setBroken(undefined);
    reload?.();
  };
  return (
    <>
      {!fails && <PdfView uri={file.uri} style={style} onError={() => setBroken(file)} />}
      <ReadSign of={{ state: fails ? 'failed' : 'loaded', reload: retry }} failed="Không đọc được tệp PDF" />
    </>
  );
}
