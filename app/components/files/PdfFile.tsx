import { useState } from 'react';

import { PdfView, type PdfViewProps } from '@/platform/pdf';

import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';

interface Props extends Pick<PdfViewProps, 'style'> {
  /** A new object is loaded again, even if its address is the same. */
  file: { uri: string };
  /** Creates the file again, if loading the same one once more wouldn't help. */
  reload?: () => void;
}

/** All pages of a PDF file, and another try where it can't be read. */
export function PdfFile({ file, reload, style }: Props) {
  const [broken, setBroken] = useState<Props['file']>();
  const [isRetry, setIsRetry] = useState(false);
  const fails = broken === file;
  const retry = () => {
    setBroken(undefined);
    setIsRetry(true);
    reload?.();
  };
  return (
    <>
      {!fails && (
        // A retry loads the file afresh, as the phone's copy may be damaged.
        <PdfView uri={file.uri} fresh={isRetry} style={style} onError={() => setBroken(file)} />
      )}
      <LoadingOrRetry
        dataSource={{ state: fails ? 'failed' : 'loaded', reload: retry }}
        failed="Không đọc được tệp PDF"
      />
    </>
  );
}
