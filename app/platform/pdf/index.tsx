import { useIsFocused } from '@react-navigation/native';
import { printToFileAsync } from 'expo-print';
import { useState } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import Pdf from 'react-native-pdf';

import { AppColors } from '@/theme';

import { privateFile } from '../privateFiles';

export interface PageSize {
  width: number;
  height: number;
}

/** iPhones print from a page that would run the text's scripts. */
const NO_SCRIPTS = `<!doctype html><meta http-equiv="Content-Security-Policy" content="script-src 'none'">`;

/** The extension of what `writePdf` writes. */
export const WRITTEN = 'pdf';

/** Writes an HTML text on pages without margin, as a file of the signed-in user, and gives its address. */
export const writePdf = (html: string, name: string, size: PageSize) =>
  privateFile(`${name}.pdf`, async () => {
    // Otherwise Android prints in the phone's font size, and tables run off the page.
    const printed = await printToFileAsync({ html: NO_SCRIPTS + html, ...size, textZoom: 100 });
    return printed.uri;
  });

interface Props {
  uri: string;
  style?: StyleProp<ViewStyle>;
}

export interface PdfViewProps extends Props {
  /** Downloads it even if the phone has a copy. */
  fresh?: boolean;
  /** Called if the PDF can't be read. */
  onError: () => void;
}

export interface PdfPageProps extends Props {
  /** Its place in the document, from 0. */
  page: number;
}

/** How often the user has come back to the screen. */
function useReturns() {
  const focused = useIsFocused();
  const [seen, setSeen] = useState({ focused, returns: 0 });
  if (seen.focused !== focused) setSeen({ focused, returns: seen.returns + (focused ? 1 : 0) });
  return seen.returns;
}

/**
 * One page, as wide as the view; it takes no touches. Android detaches a covered screen, after which the viewer
 * would show the first page: so it is remounted when the user returns. Lists must not detach it either, by
 * `removeClippedSubviews`.
 */
export const PdfPage = ({ uri, page, style }: PdfPageProps) => (
  <View style={[style, still]}>
    <Pdf
      key={useReturns()}
      source={{ uri }}
      page={page + 1}
      singlePage
      fitPolicy={0}
      spacing={0}
      trustAllCerts={false}
      renderActivityIndicator={() => <></>}
      style={fill}
    />
  </View>
);

/** In seconds. */
const DAY = 24 * 60 * 60;

/** Page under page, as wide as the view. */
export const PdfView = ({ uri, fresh, style, onError }: PdfViewProps) => (
  // The viewer would draw a frame twice: it gives its style to a view inside as well.
  <View style={style}>
    <Pdf
      source={{ uri, cache: !fresh, expiration: DAY }}
      fitPolicy={0}
      spacing={0}
      trustAllCerts={false}
      renderActivityIndicator={() => <ActivityIndicator size="large" color={AppColors.primary} />}
      onError={onError}
      style={fill}
    />
  </View>
);

const fill = { flex: 1 };
const still = { pointerEvents: 'none' } as const;
