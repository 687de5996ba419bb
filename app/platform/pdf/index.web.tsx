import { type SyntheticEvent, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { AppColors } from '@/theme';

import { privateFile } from '../privateFiles';
import type { PageSize, PdfPageProps, PdfViewProps } from '.';
import { drawPage, openDocument, type PdfDocument } from './pages';

export const WRITTEN = 'html';

/** A browser writes no PDF by itself: the text stays a web page, as wide as the paper. */
export const writePdf = (html: string, name: string, { width }: PageSize) =>
  privateFile(name, async () => {
    const page = `<!doctype html><meta charset="utf-8"><style>html { width: ${width}px }</style>${html}`;
    return URL.createObjectURL(new Blob([page], { type: 'text/html' }));
  });

/** Undefined until it has been read, and where it can't be; a document of null is a web page. */
function useDocument(uri: string, onError?: () => void): PdfDocument | null | undefined {
  const [opened, setOpened] = useState<{ uri: string; document: PdfDocument | null }>();
  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    let wanted = true;
    openDocument(uri).then(
      document => wanted && setOpened({ uri, document }),
      () => wanted && fail(),
    );
    return () => {
      wanted = false;
    };
  }, [uri]);
  return opened?.uri === uri ? opened.document : undefined;
}

export function PdfView({ uri, style, onError }: PdfViewProps) {
  const document = useDocument(uri, onError);
  return (
    <View style={style}>
      {document === undefined && <ActivityIndicator size="large" color={AppColors.primary} style={fill} />}
      {document && (
        <ScrollView>
          {Array.from({ length: document.numPages }, (_, page) => (
            <Page key={page} document={document} page={page} />
          ))}
        </ScrollView>
      )}
      {document === null && <WrittenPage uri={uri} />}
    </View>
  );
}

export function PdfPage({ uri, page, style }: PdfPageProps) {
  const document = useDocument(uri);
  return <View style={style}>{document && <Page document={document} page={page} />}</View>;
}

function Page({ document, page }: { document: PdfDocument; page: number }) {
  const [canvas, setCanvas] = useState<HTMLCanvasElement | null>(null);
  useEffect(() => (canvas ? drawPage(document, page, canvas) : undefined), [canvas, document, page]);
  return <canvas ref={setCanvas} role="img" aria-label={`Trang ${page + 1}`} style={{ width: '100%' }} />;
}

function fitWidth({ currentTarget: frame }: SyntheticEvent<HTMLIFrameElement>) {
  const page = frame.contentDocument!.documentElement;
  page.style.zoom = String(frame.clientWidth / page.offsetWidth);
}

const fill = { flex: 1 };
const frame = { border: 0, flex: 1, width: '100%' };

/** Its scripts don't run. */
const WrittenPage = ({ uri }: { uri: string }) => (
  <iframe src={uri} sandbox="allow-same-origin" title="PDF" onLoad={fitWidth} style={frame} />
);
