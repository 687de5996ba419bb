/*
 * Draws a strip of cards, one for each person with due tasks, and opens a sheet with the details
 * of the card that is pressed. The entries are fetched for the timeline's owner, whose own card
 * has a plain title in place of a portrait. Pressing a card stores its entry in `opened`, which is
 * what the sheet shows, and closing the sheet clears it.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { useFetch } from '@/components/hooks/useFetch';
import { Icon } from '@/components/icons/Icon';
import { CardStrip } from '@/components/lists/CardStrip';
import { AvatarImage } from '@/components/people/AvatarImage';
import { AppColors, AppTexts, commonStyles, font, scaleSize, widthShare } from '@/theme';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { BigLine } from '../posts/FeedPlaceholders';
import { DueTasksSheet } from './DueTasksSheet';
import { getHrm_Timeline_PendingToDay } from './requests';
import type { DueTaskEntry } from './types';

/**
 * Tasks on a card before it is cut short: with 4 tasks all are shown, with 5 the first 4 and a
 * line that there are more.
 */
const SHOWN = 4;

interface Props {
  /** Personnel code of the timeline's owner. */
  maNS: string;
  /** Name of the timeline's owner, as shown on their own card. */
  name: string;
}

/** What is due for the person of a timeline and those around them; nothing where nothing is. */
export function DueTasksStrip({ maNS, name }: Props) {
  // Holds the entry itself instead of a flag beside it, so the sheet can't be open without knowing
  // whose tasks to show.
  const [opened, setOpened] = useState<DueTaskEntry | null>(null);
  const { data: entries } = useFetch(getHrm_Timeline_PendingToDay({ maNSCheck: maNS }), { reloads: false });
  // Covers the time before the data is there as well as an empty list, so the heading doesn't
  // appear with nothing below it. It has to stay below the hooks, which React needs in the same
  // order on each render.
  if (!entries?.length) return null;
  // `maNS` tells the cards apart, which counts on one entry per person. Compared with the owner's
  // code, it also picks the title: the owner's card uses the `name` passed in, not the entry's
  // `hoTen`.
  return (
    <>
      <View style={styles.heading}>
        <Icon name="warning" size={scaleSize(20)} color={AppColors.orange} />
        <Text style={AppTexts.heading}>Công việc đến hạn ({entries.length})</Text>
      </View>
      <CardStrip
        cards={entries}
        keyOf={entry => entry.maNS}
        style={styles.cards}
        renderCard={entry => (
          <TouchableOpacity
            style={styles.card}
            onPress={() => setOpened(entry)}
            role="button"
            aria-label={`Việc của ${entry.hoTen}`}
          >
            {entry.maNS === maNS ? <Text style={styles.own}>VIỆC CỦA {name}</Text> : <Person entry={entry} />}
            <Tasks tasks={entry.tasks} />
          </TouchableOpacity>
        )}
      />
      <BigLine />
      <DueTasksSheet entry={opened} onClose={() => setOpened(null)} />
    </>
  );
}

/**
 * A long name is shortened in the middle, so its beginning and its end both stay readable.
 */
const Person = ({ entry }: { entry: DueTaskEntry }) => (
  <View style={styles.person}>
    <AvatarImage user={entry} isSmall />
    <View style={styles.names}>
      <Text style={AppTexts.strong} numberOfLines={1} ellipsizeMode="middle">
        {entry.hoTen}
      </Text>
      <Text style={AppTexts.note} numberOfLines={2}>
        {phrase`${entry.phongBan} - ${replaceChiNhanh(entry.donVi)}`}
      </Text>
    </View>
  </View>
);

/**
 * The limit counts tasks, not lines: a task with three datelines shows all three. The closing line
 * has no press handler of its own; a press on it is one on the card around it, and the sheet then
 * gets the full list of tasks.
 */
function Tasks({ tasks }: Pick<DueTaskEntry, 'tasks'>) {
  return (
    <View style={styles.tasks}>
      {tasks.slice(0, SHOWN).map(({ tieuDe, data }, index) => (
        <View key={index}>
          <Text style={AppTexts.strong}>{tieuDe}</Text>
          {data.map(({ dateline, text }, line) => (
            <Text key={line} style={AppTexts.small} numberOfLines={2}>
              <Text style={styles.date}>{dateline}: </Text>
              {text}
            </Text>
          ))}
        </View>
      ))}
      {tasks.length > SHOWN && <Text style={styles.more}>... Xem thêm</Text>}
    </View>
  );
}

/**
 * `more` merely looks like a link. `names` takes the width left beside the portrait, which is what
 * makes long texts wrap or shorten instead of running out of the card.
 */
const styles = StyleSheet.create({
  heading: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row', padding: scaleSize(12) },
  cards: { paddingBottom: scaleSize(12), paddingHorizontal: scaleSize(12) },
  card: {
    ...commonStyles.card,
    gap: scaleSize(8),
    padding: scaleSize(10),
    width: widthShare(70),
  },
  own: { ...font(15, 'bold', AppColors.mangoTango), textAlign: 'center' },
  person: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row' },
  names: { flex: 1 },
  tasks: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: scaleSize(4),
    paddingTop: scaleSize(8),
  },
  date: { color: AppColors.red },
  more: AppTexts.link,
});
