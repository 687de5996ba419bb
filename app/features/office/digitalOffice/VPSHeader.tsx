import { useState } from 'react';
import { Keyboard, StyleSheet, Text, TouchableOpacity } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import type { Loadable } from '@/components/hooks/useLoad';
import { useWayBack } from '@/components/hooks/useWayBack';
import { SearchBox } from '@/components/inputs/SearchBox';
import { BAR_LETTERS, HeaderBack, HeaderBar } from '@/components/screens/HeaderBar';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';

import { waitingText } from './rules';

/** Opens the documents that wait for the user, and shows their number, or "?" if it is unknown. */
function PendingButton({ known }: { known: boolean }) {
  const count = useAppSelector(state => waitingText(state.VPS_Reducer.countVBChoDuyet));
  const badge = known ? count : '?';
  return (
    <TouchableOpacity
      style={styles.pending}
      hitSlop={6}
      onPress={() => navigate('VanPhongSo_ChoDuyet')}
      role="button"
      aria-label={['Chờ duyệt', known ? count : 'chưa rõ số lượng'].filter(Boolean).join(', ')}
    >
      <Text style={styles.pendingText} numberOfLines={2} {...BAR_LETTERS}>
        Chờ duyệt
      </Text>
      {badge && (
        <Text style={styles.badge} {...BAR_LETTERS}>
          {badge}
        </Text>
      )}
    </TouchableOpacity>
  );
}

interface Props {
  /** Load state of the number of waiting documents. If it is missing, the next search loads it too. */
  waiting: Loadable;
  onSearch: (text: string) => void;
  onShowFilter: () => void;
  filtered: boolean;
}

/** Looking up is what one comes for: the search field is open from the beginning. */
export function VPSHeader({ waiting, onSearch, onShowFilter, filtered }: Props) {
  const goBack = useWayBack();
  const [text, setText] = useState('');
  return (
    <HeaderBar style={styles.bar}>
      {goBack && <HeaderBack onPress={goBack} />}
      <PendingButton known={waiting.state !== 'failed'} />
      <SearchBox
        value={text}
        placeHolder="Tên văn bản"
        onChangeText={setText}
        onSubmit={submitted => {
          if (waiting.state === 'failed') waiting.reload();
          onSearch(submitted);
        }}
        onClear={() => {
          setText('');
          onSearch('');
        }}
      />
      <FilterIconButton
        iconSize={27}
        filtered={filtered}
        onPress={() => {
          Keyboard.dismiss();
          onShowFilter();
        }}
      />
    </HeaderBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: AppMetrics.padding / 2 },
  pending: {
    alignItems: 'center',
    borderColor: AppColors.white,
    borderRadius: 3,
    borderWidth: 1,
    height: scaleSize(32),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(6),
  },
  pendingText: { ...AppTexts.badge, textAlign: 'center' },
  badge: {
    ...AppTexts.badge,
    backgroundColor: AppColors.red,
    borderRadius: scaleSize(10),
    lineHeight: scaleSize(18),
    minWidth: scaleSize(18),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(3),
    position: 'absolute',
    right: -scaleSize(7),
    textAlign: 'center',
    top: -scaleSize(4),
  },
});
