/*
 * Shows people either as a directory under letters or as a flat list to be ticked. Both lists take
 * their rows and loading state from the parent and draw the skeleton until there is something to
 * show. The directory first puts the signed-in user's own current data over their row, then has
 * `lettersOf` cut the rows into sections. Ticks are not kept here but by the rows themselves, in
 * the store.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { isKnown, type LoadableRows } from '@/components/hooks/useLoad';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { AppSectionList } from '@/components/lists/AppSectionList';
import type { ListProps } from '@/components/lists/PagedListScreen';
import { Strings } from '@/i18n';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import type { Contact } from '../types';
import { ContactListItem, MemberListItem } from './ContactListItem';
import { lettersOf } from './contacts';
import { ContactSkeleton } from './ContactSkeleton';
import { useOpenByCode } from './useOpenByCode';

type Props = Pick<ListProps<Contact>, 'data' | 'dataSource'> &
  Partial<Pick<ListProps<Contact>, 'emptyText' | 'onLoadMore' | 'loadMore'>>;

/**
 * `pageSize` also decides the grouping, since `lettersOf` sorts each page by itself. Without it
 * all people are sorted as one block, as for the followed ones.
 */
interface ContactProps extends Props {
  /** How many people come at once. */
  pageSize?: number;
}

/**
 * A failed read is not coming any more, so it gets past the skeleton to the list, which receives
 * `dataSource` and the empty text.
 */
const isComing = (of: LoadableRows) => !isKnown(of) && of.state !== 'failed';

/**
 * Row key of both lists, so a person must not occur twice in the data.
 */
const codeOf = ({ maNS }: Contact) => maNS;
const Line = () => <View style={styles.line} />;
const closeTogether = { renderSectionFooter: undefined };
const drawMember = ({ item }: { item: Contact }) => <MemberListItem item={item} />;

/** People by the first letter of their given names; a tap opens somebody's timeline. */
export function ContactList({
  data,
  dataSource,
  pageSize,
  emptyText = Strings.screens.Hrm.noUser,
  ...list
}: ContactProps) {
  const user = useUser();
  const openByCode = useOpenByCode();
  // Fields of `user` win over those of the directory's row. `pageSize` must be above zero, as
  // `lettersOf` steps through the people by it.
  const letters = useMemo(
    // The directory may still have an old picture of the signed-in user.
    () =>
      lettersOf(
        data.map(person => (person.maNS === user.maNS ? { ...person, ...user } : person) as Contact),
        pageSize,
      ),
    [data, pageSize, user],
  );
  const renderItem = useCallback(
    ({ item }: { item: Contact }) => (
      <ContactListItem item={item} onPress={({ maNS }) => openByCode(maNS, { ownAsMine: true })} />
    ),
    [openByCode],
  );
  // Stands below the hooks, because React needs them to run in the same order on every render.
  if (isComing(dataSource)) return <ContactSkeleton />;
  // The count is of the rows loaded so far, so it grows with each further page. It lies over the
  // top right corner of the list, and `pointerEvents` lets touches through to what is beneath.
  return (
    <View style={styles.fill}>
      <AppSectionList
        {...list}
        dataSource={dataSource}
        data={letters}
        renderItem={renderItem}
        keyExtractor={codeOf}
        renderItemSeparator={Line}
        emptyText={emptyText}
        headerStyle={styles.letter}
        titleSectionStyle={styles.letterText}
        sectionListProps={closeTogether}
      />
      {isKnown(dataSource) && (
        <Text style={styles.count} pointerEvents="none">
          {`${data.length} kết quả`}
        </Text>
      )}
    </View>
  );
}

/** The same people, to be ticked for a new group; who makes it is in it anyway. */
export function MemberList({ data, dataSource, ...list }: Props) {
  // Leaves the user out by code, so a page of 20 people that includes them shows 19 rows.
  const { maNS } = useUser();
  if (isComing(dataSource)) return <ContactSkeleton />;
  return (
    <AppFlatList
      {...list}
      dataSource={dataSource}
      data={data.filter(person => person.maNS !== maNS)}
      renderItem={drawMember}
      keyExtractor={codeOf}
      renderItemSeparator={Line}
    />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { backgroundColor: AppColors.lineDivider, height: 1, marginLeft: scaleSize(72) },
  letter: {
    backgroundColor: AppColors.lightBlue,
    marginBottom: 0,
    minHeight: scaleSize(26),
    paddingHorizontal: scaleSize(15),
    paddingVertical: scaleSize(4),
  },
  letterText: AppTexts.strong,
  count: {
    ...font(12, 'medium', AppColors.orangeMVA),
    position: 'absolute',
    right: scaleSize(15),
    top: scaleSize(6),
  },
});
