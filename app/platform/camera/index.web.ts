import { prepareZXingModule } from 'barcode-detector/ponyfill';
import { Asset } from 'expo-asset';

export * from './CodeCamera';
export * from './codeInPhoto';

/** Browsers that can't read codes themselves get a reader, which would otherwise be fetched from the internet. */
prepareZXingModule({
  overrides: { locateFile: () => Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm')).uri },
});
