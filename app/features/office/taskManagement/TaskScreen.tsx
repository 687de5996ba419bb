import { useNavigation } from '@react-navigation/native';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { Strings } from '@/i18n';
import type { AppAction } from '@/store/createReducer';
import { dispatch } from '@/store/dispatch';
import { AppColors, font, scaleSize } from '@/theme';

/** Warns users that nothing is saved here, so that they don't lose their work. */
export const ExampleNote = () => (
  <Text style={styles.note}>Dữ liệu mẫu: những gì nhập ở đây không được lưu</Text>
);

export const TaskScreen = ({ children, ...frame }: ComponentProps<typeof FeatureScreen>) => (
  <FeatureScreen {...frame}>
    <ExampleNote />
    {children}
  </FeatureScreen>
);

interface SearchProps extends Pick<ComponentProps<typeof FeatureScreen>, 'slice'> {
  title: string;
  /** Search text in the slice. */
  word: string;
  update: (fields: { searchingWord: string }) => AppAction;
  children: ReactNode;
}

/** With a search, which starts empty whenever the screen is opened. */
export function TaskSearchScreen({ slice, title, word, update, children }: SearchProps) {
  const navigation = useNavigation();
  const search = (searchingWord: string) => dispatch(update({ searchingWord }));
  useEffect(() => void dispatch(update({ searchingWord: '' })), [update]);
  return (
    <TaskScreen
      slice={slice}
      header={
        <SearchHeader
          title={title}
          goBack={navigation.goBack}
          needSearch
          placeHolder={Strings.common.buttonSearch}
          inForce={word}
          onSearch={search}
          onCancel={() => search('')}
        />
      }
    >
      {children}
    </TaskScreen>
  );
}

const styles = StyleSheet.create({
  note: {
    ...font(12, 'medium', AppColors.primary),
    backgroundColor: AppColors.goldAccent,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
    textAlign: 'center',
  },
});
