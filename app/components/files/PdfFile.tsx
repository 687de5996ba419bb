import { useState } from 'react';

import { PdfView, type PdfViewProps } from '@/platform/pdf';

import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';

interface Props extends Pick<PdfViewProps, 'style'> {
  /** Another one, also of the same address, is read anew. */
  file: { uri: string };
  /** Brings it anew, where reading the same once more wouldn't help. */
  reload?: () => void;
}

/** All pages of a PDF file, and another try where it can't be read. */
export function PdfFile({ file, reload, style }: Props) {
  const [broken, setBroken] = useState<Props['file']>();
  const [unconfirmed, setTried] = useState(false);
  const fails = broken === file;
  const retry = () => {
    setBroken(undefined);
    setTried(true);
    reload?.();
  };
  return (
    <>
      {!fails && (
        // The copy on the phone may be what can't be read.
        <PdfView uri={file.uri} fresh={unconfirmed} style={style} onError={() => setBroken(file)} />
      )}
      <LoadingOrRetry
        dataSource={{ state: fails ? 'failed' : 'loaded', reload: retry }}
        failed="Không đọc được tệp PDF"
      />
    </>
  );
}
