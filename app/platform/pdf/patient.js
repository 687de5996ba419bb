const { withDangerousMod } = require('expo/config-plugins');
const { mkdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const inserted = require('../native/inserted');

const LIBRARY = join(dirname(require.resolve('react-native-pdf/package.json')), 'android');
const VIEW = join(LIBRARY, 'src/main/java/org/wonday/pdf/PdfView.java');
const PACKAGE = 'com.github.barteksc.pdfviewer';
const NAME = 'PatientPDFView';

/** The one whose inside `PatientPDFView.java` knows. */
const VIEWER = 'com.github.zacharee:AndroidPdfViewer:4.0.1';

/** Whole or not at all, whenever it is broken off. */
function write(path, text) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.new`, text);
  renameSync(`${path}.new`, path);
}

/** Has the library for PDFs draw by `PatientPDFView.java`. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    changed => {
      if (!readFileSync(join(LIBRARY, 'build.gradle'), 'utf8').includes(VIEWER))
        throw new Error(`react-native-pdf draws by another version than ${VIEWER}: look at ${NAME}.java`);
      const view = readFileSync(VIEW, 'utf8');
      const ours = `extends ${PACKAGE}.${NAME} `;
      write(
        join(LIBRARY, 'src/main/java', ...PACKAGE.split('.'), `${NAME}.java`),
        readFileSync(join(__dirname, `${NAME}.java`)),
      );
      if (!view.includes(ours)) write(VIEW, inserted(view, 'extends PDFView ', ours, VIEW));
      return changed;
    },
  ]);
