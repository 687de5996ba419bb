import { StyleSheet, Text } from 'react-native';

import { AppFonts } from '@/theme';

interface Props {
  /** Says more about the name, such as a personnel code. */
  above: string;
  name: string;
}

/** A name in a cell of a table. */
export const NameCell = ({ above, name }: Props) => (
  <>
    {`${above}\n`}
    <Text style={styles.name}>{name}</Text>
  </>
);

const styles = StyleSheet.create({ name: AppFonts.bold });
