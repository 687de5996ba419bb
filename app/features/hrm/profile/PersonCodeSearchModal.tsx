import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { Icon } from '@/components/icons/Icon';
import { SearchBox } from '@/components/inputs/SearchBox';
import { plainKeyboard } from '@/components/inputs/typing';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { fullName } from '@/components/people/EmployeeUnitRow';
import { PersonRow } from '@/components/people/PersonRow';
import { AppColors, AppMetrics, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { onSearchRelativeHrm } from './requests';
import type { RelativeCandidate } from './types';

interface Props {
  modalVisible: boolean;
  title: string;
  onExitModal: () => void;
  /** Gets nobody where nobody was chosen. */
  onSave: (person: RelativeCandidate | undefined) => void;
}

/** Finds a colleague by personnel code. Mount it anew for each search. */
export function PersonCodeSearchModal({ modalVisible, title, onExitModal, onSave }: Props) {
  const ask = useLoadOnDemand();
  const [code, setCode] = useState('');
  const [found, setFound] = useState<readonly RelativeCandidate[]>();
  const [chosen, setChosen] = useState<RelativeCandidate>();
  const [searching, setSearching] = useState(false);
  const search = async (maNS: string) => {
    setChosen(undefined);
    setSearching(true);
    const ended = await ask(onSearchRelativeHrm({ maNS }, setFound));
    if (ended === undefined) return;
    setSearching(false);
    // After a failure, removes the results for the previous code.
    if (!ended) setFound(undefined);
  };
  const clear = () => {
    setCode('');
    void search('');
  };
  return (
    <SlideUpModal
      modalVisible={modalVisible}
      title={title}
      titleRight="Chọn"
      onExitModal={onExitModal}
      onSaveModal={() => onSave(chosen)}
      childComponent={
        <>
          <View style={styles.bar}>
            <SearchBox
              value={code}
              placeHolder="Tìm theo mã nhân sự"
              onChangeText={setCode}
              onSubmit={typed => void search(typed)}
              onClear={clear}
              style={styles.box}
              autoCapitalize="characters"
              keyboardType={plainKeyboard}
              autoFocus
            >
              <Icon name="search" size={scaleSize(20)} color={AppColors.deepGrey} />
            </SearchBox>
          </View>
          {searching && <ActivityIndicator size="small" color={AppColors.secondary2} />}
          <AppFlatList
            data={found}
            keyExtractor={({ maNS }) => maNS}
            emptyText={found && !searching ? undefined : ''}
            flatListProps={{ extraData: chosen, contentContainerStyle: styles.list }}
            renderItem={({ item }) => {
              const isChosen = item.maNS === chosen?.maNS;
              return (
                <Toggle
                  style={styles.row}
                  onPress={() => setChosen(isChosen ? undefined : item)}
                  role="radio"
                  aria-checked={isChosen}
                  aria-label={phrase`${fullName(item)}, ${item.maNS}`}
                >
                  <PersonRow person={{ maNS: item.maNS, hoTen: fullName(item) }}>
                    <Icon
                      name={isChosen ? 'checkmark-circle' : 'ellipse-outline'}
                      size={scaleSize(24)}
                      color={isChosen ? AppColors.deepAccent : AppColors.grey}
                    />
                  </PersonRow>
                </Toggle>
              );
            }}
          />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', margin: AppMetrics.padding, marginBottom: scaleSize(10) },
  box: {
    backgroundColor: AppColors.disable,
    borderRadius: scaleSize(22),
    height: scaleSize(44),
    marginLeft: 0,
    paddingHorizontal: scaleSize(12),
  },
  list: { paddingHorizontal: AppMetrics.padding },
  row: { paddingVertical: scaleSize(6) },
});
