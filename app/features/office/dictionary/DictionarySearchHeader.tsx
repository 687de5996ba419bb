/*
 * Draws the tab's header and keeps the typed text in local state, so typing alone starts no
 * search; submitting or clearing the field does. While the field has the focus, the title and the
 * button for the total are left out, which leaves their room to the search box.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useWayBack } from '@/components/hooks/useWayBack';
import { SearchBox } from '@/components/inputs/SearchBox';
import { HeaderBack, HeaderBar, HeaderTitle } from '@/components/screens/HeaderBar';
import { Strings } from '@/i18n';
import { AppMetrics } from '@/theme';

interface Props {
  onSearch: (text: string) => void;
  onShowTotal: () => void;
}

/** Looking up is what one comes for: the search field is open from the beginning. */
export function DictionarySearchHeader({ onSearch, onShowTotal }: Props) {
  const goBack = useWayBack();
  const [text, setText] = useState('');
  const [focused, setFocused] = useState(false);
  const texts = Strings.screens.dictionary;
  return (
    <HeaderBar style={styles.bar}>
      {goBack && <HeaderBack onPress={goBack} />}
      {!focused && <HeaderTitle>{texts.titleList}</HeaderTitle>}
      <SearchBox
        value={text}
        placeHolder={texts.titleSearch}
        onChangeText={setText}
        onSubmit={onSearch}
        onClear={() => {
          // Emptying the field changes only the local text, so the empty search has to be started
          // as well, or the list would still answer the old text.
          setText('');
          onSearch('');
        }}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      {!focused && (
        <ButtonAction
          iconName="information-circle-outline"
          iconSize={30}
          label={texts.modal.titleTotalWord}
          onPress={onShowTotal}
        />
      )}
    </HeaderBar>
  );
}

const styles = StyleSheet.create({ bar: { gap: AppMetrics.padding / 2 } });
