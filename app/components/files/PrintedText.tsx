import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { type PageSize, writePdf } from '@/platform/pdf';
import { AppColors, AppMetrics } from '@/theme';

import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';
import { PdfFile } from './PdfFile';

interface Props {
  html: string;
  /** Name of the PDF file. */
  name: string;
  /** Define it outside the component. */
  paper: PageSize;
}

/** Milliseconds before printing starts, which would otherwise disturb the screen's opening animation. */
const DELAY = 500;

/** An HTML text of the back end, such as a payslip or a report, on the pages of a PDF file. */
export function PrintedText({ html, name, paper }: Props) {
  const [tries, setTries] = useState(0);
  const wanted = `${tries} ${name} ${html}`;
  const [printed, setPrinted] = useState<{ text: string; file?: { uri: string } }>();
  useEffect(() => {
    let isWanted = true;
    const show = (file?: { uri: string }) => isWanted && setPrinted({ text: wanted, file });
    const print = () =>
      writePdf(html, name, paper).then(
        uri => show({ uri }),
        () => show(),
      );
    const timer = setTimeout(print, DELAY);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [wanted, html, name, paper]);

  const printAgain = () => setTries(tries + 1);
  if (printed?.text === wanted && printed.file)
    return <PdfFile file={printed.file} reload={printAgain} style={styles.pages} />;
  const state = printed?.text === wanted ? 'failed' : 'loading';
  return <LoadingOrRetry dataSource={{ state, reload: printAgain }} failed="Không tạo được tệp PDF" />;
}

const styles = StyleSheet.create({
  pages: {
    borderColor: AppColors.accent,
    borderWidth: 1,
    flex: 1,
    marginBottom: AppMetrics.padding,
    marginHorizontal: AppMetrics.padding,
  },
});
