import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppSectionList } from '@/components/lists/AppSectionList';
import { emptySign, tryAgain } from '@/components/lists/parts';
import { Blank, Skeleton } from '@/components/lists/Skeleton';
import { Strings } from '@/i18n';
import { AppColors, AppTexts, font, heightShare, scaleSize, screenHeight, widthShare } from '@/theme';

import { GembaCreatorRow } from './CreatorRow';
import { type GembaCreatorGroup, searched } from './rules';
import { texts } from './texts';
import type { DonViItem, GembaItem, GembaKind } from './types';
import { unitName } from './usePlaces';
import { useWeeks } from './useWeeks';
import type { GembaWeek } from './weeks';

/** What stands in a week that has no findings to show. */
type Sign = 'loading' | 'failed' | 'empty';
type Row = { key: string } & (GembaCreatorGroup | { sign: Sign; place: number });

interface Week extends GembaWeek {
  place: number;
  found?: GembaCreatorGroup[] | 'failed';
}

function rowsOf({ place, found }: Week, search: string, units: DonViItem[]): Row[] {
  const signOf = (sign: Sign) => [{ key: `${place} ${sign}`, sign, place }];
  if (!found) return signOf('loading');
  if (found === 'failed') return signOf('failed');
  if (!found.length) return signOf('empty');
  return searched(found, search, units).map(group => ({
    ...group,
    key: `${place} ${group.nguoiTao.maNS_ID}`,
  }));
}

const Gap = () => <View style={styles.gap} />;
const blanks = Math.ceil(heightShare(90) / scaleSize(60));

/** As high as the screen, so that weeks are reached one by one. */
const WeekSkeleton = () => (
  <Skeleton style={styles.skeleton}>
    {Array.from({ length: blanks }, (_, place) => (
      <View key={place} style={styles.blanks}>
        <Blank width={widthShare(28)} height={scaleSize(50)} />
        <Blank width={widthShare(64)} height={scaleSize(50)} />
      </View>
    ))}
  </Skeleton>
);

interface Props {
  kind: GembaKind;
  search: string;
  units: DonViItem[];
}

export function GembaWeekList({ kind, search, units }: Props) {
  const { weeks, load, goOn } = useWeeks(kind);
  const sections = weeks.map(week => ({
    key: String(week.place),
    title: `${`${texts.week} ${week.week}`.toUpperCase()} (${week.startWeek.format('DD/MM/YYYY')})`,
    data: rowsOf(week, search, units),
  }));
  const placeOf = useCallback(({ donViID }: GembaItem) => unitName(units, donViID), [units]);
  const renderItem = useCallback(
    ({ item }: { item: Row }) => {
      if (!('sign' in item))
        return <GembaCreatorRow creator={item.nguoiTao} findings={item.data} placeOf={placeOf} />;
      if (item.sign === 'loading') return <WeekSkeleton />;
      if (item.sign === 'empty') return <Text style={styles.empty}>{texts.emptyGemba}</Text>;
      return emptySign(
        Strings.common.notLoaded,
        undefined,
        tryAgain(() => void load(item.place)),
      );
    },
    [placeOf, load],
  );
  return (
    <AppSectionList
      data={sections}
      renderItem={renderItem}
      keyExtractor={({ key }) => key}
      headerStyle={styles.header}
      titleSectionStyle={styles.title}
      renderItemSeparator={Gap}
      onRefresh={() => void load(0)}
      onLoadMore={goOn}
      sectionListProps={{
        // What doesn't fill the screen can't be scrolled.
        onContentSizeChange: (_, height) => height < screenHeight && goOn(),
      }}
    />
  );
}

const styles = StyleSheet.create({
  gap: { height: scaleSize(6) },
  header: {
    backgroundColor: AppColors.secondary2,
    marginBottom: scaleSize(6),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(8),
  },
  title: font(15, 'bold', AppColors.white),
  empty: { ...AppTexts.aside, padding: scaleSize(16), textAlign: 'center' },
  skeleton: { gap: scaleSize(10), padding: scaleSize(10) },
  blanks: { flexDirection: 'row', justifyContent: 'space-between' },
});
