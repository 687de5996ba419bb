import { AnnotateScreen } from '../AnnotateScreen';
import { Pdf_draw } from '../Pdf_draw';

export default function PdfAnnotateScreen_v2() {
  return (
    <AnnotateScreen>{(annotation, room) => <Pdf_draw annotation={annotation} room={room} />}</AnnotateScreen>
  );
}
