import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      PdfAnnotate: undefined;
      PdfAnnotate_v2: undefined;
    }
  }
}

/** Drawing on the pages of a PDF file. */
export const pdfAnnotation: Feature = {
  key: 'office/pdfAnnotation',
  routes: {
    PdfAnnotate: () => import('./screens/PdfAnnotate'),
    PdfAnnotate_v2: () => import('./screens/PdfAnnotateV2'),
  },
};
