/*
 * Shows the pages a user moderates as a strip of cards, read from the store and not fetched here.
 * A press on a card navigates to that page, with the record itself passed along as `user`. Nothing
 * is drawn while the list is empty.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CardStrip } from '@/components/lists/CardStrip';
import { FetchedImage } from '@/components/media/FetchedImage';
import { AvatarImage } from '@/components/people/AvatarImage';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize, widthShare } from '@/theme';
import { getCoverSource } from '@/utils/fileUrl';
import { phrase } from '@/utils/phrase';

import { canAdminHrm } from '../permissions';
import type { PageRecord } from '../types';

/**
 * `canAdminHrm` is asked at the press, not while drawing, so the flag passed on fits the rights of
 * that moment. `isModPage` is fixed to true because the strip lists just the pages the user
 * moderates.
 */
const open = (page: PageRecord) =>
  navigate('HrmPage', {
    data: { maNSID: page.maNS_ID, maNS: page.maNS, user: page, isAdmin: canAdminHrm(), isModPage: true },
  });

interface CardProps {
  user: PageRecord;
  onClick: () => void;
}

/**
 * A record without a follower count shows 0. The cover has a fixed height and the name at most two
 * lines, which keeps the cards of a strip close to each other in height.
 */
const PageCard = ({ user, onClick }: CardProps) => (
  <TouchableOpacity style={styles.card} onPress={onClick} role="button">
    <FetchedImage source={getCoverSource(user.coverImage)} style={styles.cover} resizeMethod="resize" />
    <View style={styles.page}>
      <AvatarImage user={user} />
      <View style={styles.names}>
        <Text style={AppTexts.heading} numberOfLines={2}>
          {phrase`${user.hoDem} ${user.ten}`}
        </Text>
        <Text style={AppTexts.note}>Kênh thông tin chi nhánh</Text>
      </View>
    </View>
    <Text style={AppTexts.note}>{user.countFollowUser ?? 0} người theo dõi trang này</Text>
  </TouchableOpacity>
);

/**
 * This and `drawPage` stand outside the component, so they are the same functions on each render
 * and don't look like changed props to the strip.
 */
const codeOf = ({ maNS }: PageRecord) => maNS;
const drawPage = (page: PageRecord) => <PageCard user={page} onClick={() => open(page)} />;

/** The pages the user moderates; nothing for who has none. */
export function ManagedPagesStrip() {
  // Selects just this list, so changes elsewhere in the store don't draw the strip again. The
  // state has to hold an array from the start: the next line reads its length without a check for
  // null.
  const pages = useAppSelector(state => state.HrmReducer.dataPageManager);
  if (!pages.length) return null;
  return (
    <View style={styles.strip}>
      <Text style={styles.title}>Trang của bạn quản lý</Text>
      <CardStrip cards={pages} renderCard={drawPage} keyOf={codeOf} style={styles.cards} />
    </View>
  );
}

/**
 * The strip has no horizontal padding itself; title and cards bring their own, so the cards can
 * scroll right up to the edges of the screen.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: AppColors.lineDivider, gap: scaleSize(10), paddingVertical: scaleSize(12) },
  title: { ...AppTexts.heading, paddingHorizontal: scaleSize(12) },
  cards: { paddingHorizontal: scaleSize(12) },
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lightGrey,
    borderRadius: scaleSize(8),
    borderWidth: StyleSheet.hairlineWidth,
    gap: scaleSize(8),
    padding: scaleSize(8),
    width: widthShare(72),
  },
  cover: { borderRadius: scaleSize(7), height: scaleSize(70), width: '100%' },
  page: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  names: { flex: 1 },
});
