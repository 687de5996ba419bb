import type { SyntheticEvent } from 'react';
import { View } from 'react-native';

import { privateFile } from '../privateFiles';
import type { PageSize, PdfViewProps } from '.';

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

/** Its scripts don't run. */
export const PdfView = ({ uri, style }: PdfViewProps) => (
  <View style={style}>
    <iframe src={uri} sandbox="allow-same-origin" title="PDF" onLoad={fitWidth} style={frame} />
  </View>
);
