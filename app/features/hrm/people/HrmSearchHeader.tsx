import { Keyboard, StyleSheet } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { SearchBox } from '@/components/inputs/SearchBox';
import { HeaderBack, HeaderBar } from '@/components/screens/HeaderBar';
import { scaleSize } from '@/theme';

interface Props {
  placeHolder: string;
  /** What stands in the box. */
  text: string;
  onChangeText: (text: string) => void;
  /** Gets it as typed, once it is submitted or cleared. */
  onSearch: (text: string) => void;
  onShowFilter: () => void;
  filtered: boolean;
  goBack: () => void;
}

/** The bar of the directory, whose search field is always open. */
export function HrmSearchHeader({
  placeHolder,
  text,
  onChangeText,
  onSearch,
  onShowFilter,
  filtered,
  goBack,
}: Props) {
  const clear = () => {
    onChangeText('');
    onSearch('');
    Keyboard.dismiss();
  };
  return (
    <HeaderBar>
      <HeaderBack onPress={goBack} />
      <SearchBox
        value={text}
        placeHolder={placeHolder}
        onChangeText={onChangeText}
        onSubmit={onSearch}
        onClear={clear}
        style={styles.box}
      />
      <FilterIconButton onPress={onShowFilter} filtered={filtered} />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: scaleSize(16), marginHorizontal: scaleSize(10), paddingLeft: scaleSize(4) },
});
