import { type SyntheticEvent, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { privateFile } from '../privateFiles';
import type { PageSize, PdfViewProps } from '.';
import { drawPage, openDocument, type PdfDocument } from './pages';

export const WRITTEN = 'html';

/** A browser writes no PDF by itself: the text stays a web page, as wide as the paper. */
export const writePdf = (html: string, name: string, { width }: PageSize) =>
  privateFile(name, async () => {
    const page = `<!doctype html><meta charset="utf-8"><style>html { width: ${width}px }</style>${html}`;
    return URL.createObjectURL(new Blob([page], { type: 'text/html' }));
  });

function fitWidth({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) {
  const page = frame.contentDocument!.documentElement;
  page.style.zoom = String(frame.clientWidth / page.offsetWidth);
}

const frame = { border: 0, flex: 1, width: '100%' };

type Opened = { uri: string; document?: PdfDocument };

/** A page that was written here is shown as it is; its scripts don't run. */
export function PdfView({ uri, style }: PdfViewProps) {
  const [opened, setOpened] = useState<Opened>();
  useEffect(() => {
    let wanted = true;
    openDocument(uri).then(
      document => wanted && setOpened({ uri, document }),
      // What can't be read shows nothing, as on the phones.
      () => {},
    );
    return () => {
      wanted = false;
    };
  }, [uri]);
  if (opened?.uri !== uri) return <View style={style} />;
  const { document } = opened;
  return (
    <View style={style}>
      {document ? (
        <ScrollView>
          {Array.from({ length: document.numPages }, (_, page) => (
            <Page key={page} document={document} page={page} />
          ))}
        </ScrollView>
      ) : (
        <iframe src={uri} sandbox="allow-same-origin" title="PDF" onLoad={fitWidth} style={frame} />
      )}
    </View>
  );
}

function Page({ document, page }: { document: PdfDocument; page: number }) {
  const [canvas, setCanvas] = useState<HTMLCanvasElement | null>(null);
  useEffect(() => {
    if (canvas) return drawPage(document, page, canvas);
  }, [canvas, document, page]);
  return <canvas ref={setCanvas} role="img" aria-label={`Trang ${page + 1}`} style={{ width: '100%' }} />;
}
