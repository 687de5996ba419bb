/*
 * Exports the browser's `TextInput`, scaled by `enlarged` like other text.
 */
import TextInput from 'react-native-web/dist/exports/TextInput/index';

import { enlarged } from './enlarged';

export default enlarged(TextInput);
