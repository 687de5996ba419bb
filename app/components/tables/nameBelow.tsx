import { Text } from 'react-native';

import { AppFonts } from '@/theme';
import { phrase } from '@/utils/phrase';

/** Content of a column: a name in bold, below a text that says more about it, such as a personnel code. */
export const nameBelow = <Row,>(aboveOf: (row: Row) => string | undefined, nameOf: (row: Row) => string) => ({
  text: (row: Row) => phrase`${aboveOf(row)}\n${nameOf(row)}`,
  element: (row: Row) => {
    const above = aboveOf(row);
    return above ? (
      <>
        {`${above}\n`}
        <Text style={AppFonts.bold}>{nameOf(row)}</Text>
      </>
    ) : undefined;
  },
});
