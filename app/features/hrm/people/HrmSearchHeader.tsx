import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { FilterButton } from '@/components/buttons/headerButtons';
import { SearchBox } from '@/components/inputs/SearchBox';
import { HeaderBack, HeaderBar } from '@/components/screens/HeaderBar';
import { AppColors, scaleSize } from '@/theme';

interface Props {
  placeHolder: string;
  /** Gets the text as typed, once it is submitted or cleared. */
  onSearch: (text: string) => void;
  onShowFilter: () => void;
  /** A filter is in force: whoever isn't found may have been left out by it. */
  filtered: boolean;
  goBack: () => void;
}

/** The bar of the directory, whose search field is always open. */
export function HrmSearchHeader({ placeHolder, onSearch, onShowFilter, filtered, goBack }: Props) {
  const [text, setText] = useState('');
  const clear = () => {
    setText('');
    onSearch('');
    Keyboard.dismiss();
  };
  return (
    <HeaderBar>
      <HeaderBack onPress={goBack} />
      <SearchBox
        value={text}
        placeHolder={placeHolder}
        onChangeText={setText}
        onSubmit={() => onSearch(text)}
        onClear={clear}
        style={styles.box}
      />
      <View>
        <FilterButton onPress={onShowFilter} label={filtered ? 'Bộ lọc, đang lọc' : undefined} />
        {filtered && <View style={styles.sign} pointerEvents="none" />}
      </View>
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: scaleSize(16), marginHorizontal: scaleSize(10), paddingLeft: scaleSize(4) },
  sign: {
    backgroundColor: AppColors.orangeMVA,
    borderColor: AppColors.white,
    borderRadius: 7,
    borderWidth: 2,
    height: 14,
    position: 'absolute',
    right: -4,
    top: -2,
    width: 14,
  },
});
