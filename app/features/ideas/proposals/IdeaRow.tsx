/*
 * Draws one idea as a card that opens its detail screen. Picture and text are left out where the
 * idea has none, and the author's name gives way to a label if the user is the author. The chip
 * follows rate alone: a truthy value shows the idea as approved.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { StateChip } from '@/components/rows/StateChip';
import { navigate } from '@/navigation/NavigationService';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';
import { fileUrl } from '@/utils/fileUrl';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { inCapitals } from '../inCapitals';
import type { IdeaItem } from './types';

/**
 * The const assertion keeps the tone a literal type; without it, it would widen to string.
 */
const approved = { name: 'Đã duyệt', tone: 'done' } as const;
const pending = { name: 'Chờ duyệt', tone: 'waits' } as const;

/** An idea in the list, with its picture. */
export function IdeaRow({ idea }: { idea: IdeaItem }) {
  // Compared with nguoiTao to find the user's own ideas. An empty nguoiTao is ruled out first, or
  // an idea without an author would pass as the user's own whenever this code is empty too.
  const { maNS } = useUser();
  const { id_Ytuong, tieude, noidung, url, nguoiTao, hoTen, tenDonVi, updated_at, created_at, rate } = idea;
  // Just id_Ytuong and nguoiTao travel with the navigation, not the whole row. A date that formats
  // to nothing shows as N/A.
  return (
    <TouchableOpacity
      style={[commonStyles.card, styles.card]}
      activeOpacity={0.7}
      onPress={() => navigate('IdeasDetail', { idea: { id_Ytuong, nguoiTao } })}
      role="button"
    >
      {url !== '' && (
        <Image source={{ uri: fileUrl(url) }} style={styles.picture} resizeMethod="resize" aria-hidden />
      )}
      <View style={styles.texts}>
        <Text style={AppTexts.strong} numberOfLines={2}>
          {inCapitals(tieude)}
        </Text>
        {noidung !== '' && (
          <Text style={AppTexts.body} numberOfLines={2}>
            {noidung}
          </Text>
        )}
        <View style={styles.line}>
          <Text style={styles.author} numberOfLines={1}>
            {nguoiTao !== '' && nguoiTao === maNS
              ? 'Của tôi'
              : phrase`${hoTen}, ${replaceChiNhanh(tenDonVi)}`}
          </Text>
          <StateChip {...(rate ? approved : pending)} />
        </View>
        <Text style={AppTexts.aside}>
          {formatDate(updated_at ?? created_at, 'DD/MM/YYYY HH:mm') || 'N/A'}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * Clips the picture, which spans the full width, to the shape of the card. The author takes the
 * free width of the line, which keeps the chip at its end.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { backgroundColor: AppColors.grey1, height: scaleSize(150), width: '100%' },
  texts: { gap: scaleSize(6), padding: scaleSize(12) },
  line: { alignItems: 'center', columnGap: scaleSize(10), flexDirection: 'row' },
  author: { ...AppTexts.link, flex: 1 },
});
