/*
 * A sheet that searches report titles while the user types. The search text is the only state, and
 * the matches are worked out from it on each render. Matches replace the recent and suggested
 * searches; when there are none, those are shown. The parent decides whether the sheet is visible,
 * and each way of closing it goes through one function that also clears the text.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { SearchBox } from '@/components/inputs/SearchBox';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { reportTitles, searchHistory } from './examples';
import { findTitles } from './findTitles';
import { SectionTitle } from './SectionTitle';

interface Props {
  visible: boolean;
  /**
   * Must make the parent set `visible` to false; the sheet doesn't hide itself.
   */
  onClose: () => void;
}

/** Searches the titles of reports. Until something is found, recent searches and suggestions are shown. */
export function DashboardSearch({ visible, onClose }: Props) {
  const [search, setSearch] = useState('');
  // The text belongs to this component, not to the modal, so hiding the modal alone doesn't empty
  // it. If the parent keeps the component mounted, the next opening would start with the old
  // search.
  const close = () => {
    setSearch('');
    onClose();
  };
  // An empty result brings back the searches, so a text that matches nothing looks the same as one
  // not yet typed. Titles also serve as keys in the list, so they must differ from each other.
  const found = findTitles(reportTitles, search);
  return (
    <SlideUpModal
      modalVisible={visible}
      onExitModal={close}
      bgColor={AppColors.white}
      renderHeaderComponent={() => (
        <View style={styles.header}>
          <IconButton icon="chevron-back" label="Quay lại" onPress={close} />
          <SearchBox
            placeHolder="Tìm kiếm"
            value={search}
            onChangeText={setSearch}
            onSubmit={Keyboard.dismiss}
            onClear={() => setSearch('')}
            style={styles.field}
            autoFocus
          />
        </View>
      )}
      childComponent={
        <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
          {found.length ? (
            found.map(title => (
              <Text key={title} style={styles.found}>
                {title}
              </Text>
            ))
          ) : (
            <>
              <Searches title="Lịch sử tìm kiếm" />
              <Searches title="Đề xuất tìm kiếm" />
            </>
          )}
        </ScrollView>
      }
    />
  );
}

/**
 * A heading with chips below it. Each text is its chip's key, so `searchHistory` must not contain
 * duplicates. This constant comes after the component that uses it, which works because it is read
 * only when rendering.
 */
const Searches = ({ title }: { title: string }) => (
  <>
    <SectionTitle title={title} aside="Xóa tất cả" />
    <View style={styles.chips}>
      {searchHistory.map(text => (
        <Text key={text} style={styles.chip}>
          {text}
        </Text>
      ))}
    </View>
  </>
);

/**
 * The chips wrap onto further lines, with `gap` spacing them both across and down.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', padding: scaleSize(8) },
  field: { borderColor: AppColors.secondary2, borderRadius: 5, borderWidth: 2, height: scaleSize(44) },
  page: { padding: scaleSize(20) },
  found: {
    ...AppTexts.body,
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingVertical: scaleSize(15),
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(10), marginBottom: scaleSize(40) },
  chip: {
    ...AppTexts.note,
    backgroundColor: AppColors.disable,
    borderRadius: 6,
    padding: scaleSize(8),
  },
});
