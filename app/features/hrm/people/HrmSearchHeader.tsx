import { useState } from 'react';
import { Keyboard, StyleSheet, TextInput, TouchableOpacity, View } from 'react-native';

import { FilterButton } from '@/components/buttons/headerButtons';
import { Icon } from '@/components/icons/Icon';
import { HeaderBack, HeaderBar } from '@/components/screens/HeaderBar';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  placeHolder: string;
  /** Gets the text as typed, once it is submitted or cleared. */
  onSearch: (text: string) => void;
  onShowFilter: () => void;
  goBack: () => void;
}

/** The bar of the directory, whose search field is always open. */
export function HrmSearchHeader({ placeHolder, onSearch, onShowFilter, goBack }: Props) {
  const [text, setText] = useState('');
  const clear = () => {
    setText('');
    onSearch('');
    Keyboard.dismiss();
  };
  return (
    <HeaderBar>
      <HeaderBack onPress={goBack} />
      <View style={styles.box}>
        <TextInput
          style={styles.input}
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => onSearch(text)}
          placeholder={placeHolder}
          placeholderTextColor={AppColors.greyMVA}
          aria-label={placeHolder}
          returnKeyType="search"
          autoCorrect={false}
        />
        {text !== '' && (
          <TouchableOpacity onPress={clear} hitSlop={12} role="button" aria-label="Xoá từ khoá">
            <Icon name="close-circle" size={scaleSize(20)} color={AppColors.grey} />
          </TouchableOpacity>
        )}
      </View>
      <FilterButton onPress={onShowFilter} />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(16),
    flex: 1,
    flexDirection: 'row',
    height: scaleSize(32),
    marginHorizontal: scaleSize(10),
    paddingHorizontal: scaleSize(12),
  },
  input: {
    ...AppTexts.body,
    flex: 1,
    height: '100%',
    minWidth: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    paddingVertical: 0,
  },
});
