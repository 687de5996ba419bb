/*
 * Exports the browser's `Text` with its font size scaled by `enlarged`.
 */
import Text from 'react-native-web/dist/exports/Text/index';

import { enlarged } from './enlarged';

export default enlarged(Text);
