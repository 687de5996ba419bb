/*
 * Shows the contributions of one closing in sections by unit, with the total income above them.
 * The fetched list is filtered by the search here, and both the total and the sections follow from
 * the filtered list. Closing works on the unfiltered list instead: the button opens a sheet for
 * the name, and saving it posts the contributions, shows the answer and leaves the screen.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useAsOpened } from '@/components/hooks/useAsOpened';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useSearch } from '@/components/hooks/useSearch';
import { useWayBack } from '@/components/hooks/useWayBack';
import { TextSheet } from '@/components/layers/TextSheet';
import { FoldingSections } from '@/components/lists/FoldingSections';
import { Divider } from '@/components/rows/Divider';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import { canUpdateListContributor } from '../permissions';
import { getListNuoiPiWithChot, postCreateChotNuoiPi } from '../requests';
import { byUnit, incomeOf, isFound, isTooShort, money, nameOf } from '../rules';
import { NuoiPiSlice } from '../slice';
import { type NuoiPiItem, PENDING } from '../types';

const renderContribution = ({ item }: { item: NuoiPiItem }) => (
  <InfoListItem
    title={nameOf(item)}
    renderRight={() => <Text style={AppTexts.strong}>{formatNumber(item.soTien_Thu)}</Text>}
    onPress={() => navigate('NuoiPi_Detail', { id_NuoiPi: item.id_NuoiPi })}
    style={styles.row}
  />
);
/**
 * The list needs text keys, while the ID is a number.
 */
const idOf = ({ id_NuoiPi }: NuoiPiItem) => String(id_NuoiPi);

/** The contributions of a closing by unit. Those not closed yet are closed here, all at once. */
export default function NuoiPi_ChotDetail() {
  const { id_Chot, tenChot } = useParams<'NuoiPi_ChotDetail'>();
  const leave = useCloseScreen();
  const { search, props } = useSearch('type');
  const [naming, setNaming] = useState(false);
  const list = useFetch(getListNuoiPiWithChot(id_Chot));
  const all = list.data?.result;
  // Stays undefined until the list has arrived, so the total reads "–" then and not a misleading
  // 0.
  const found = useMemo(() => all?.filter(contribution => isFound(contribution, search)), [all, search]);
  const sections = useMemo(() => byUnit(found), [found]);
  // Taken from `all` and not from `found`, so a search can't narrow what gets closed. With 12
  // contributions loaded and 3 of them matching, the total above counts the 3, while the closing
  // starts from the 12. The label of the sheet and the request both use this value, so the number
  // and sum confirmed are those sent.
  const closed = useAsOpened(all, naming);
  // Without a list there is nothing to close, and no request is made.
  const close = (name: string) =>
    closed &&
    postCreateChotNuoiPi(closed, name, reply => {
      // The sheet goes first, so that it doesn't stand in the way of the message. Leaving waits
      // for the promise of the message, or the screen would close before the answer is read.
      setNaming(false);
      void showServerMessage(codeFirst(reply)).then(leave);
    });
  // An empty title gets the fallback too, not just a missing one.
  const title = tenChot || 'Danh sách đã đóng góp';
  // `useWayBack` is a hook, so this line has to run on every render and can't move behind a
  // condition.
  const header = <SearchHeader {...props} title={title} placeHolder="Tìm kiếm .." goBack={useWayBack()} />;
  return (
    <FeatureScreen slice={NuoiPiSlice} title={title} header={header}>
      <InfoRow
        name={`Tổng: ${found ? money(incomeOf(found)) : '–'}`}
        description="BXH theo cá nhân"
        onPressDescription={() => navigate('BangXepHangPi', { id_Chot })}
      />
      <FoldingSections
        sections={sections}
        search={search}
        renderItem={renderContribution}
        renderItemSeparator={Divider}
        keyExtractor={idOf}
        dataSource={list}
        onRefresh={list.reload}
      />
      {id_Chot === PENDING && canUpdateListContributor() && (
        <ButtonBar
          buttons={[{ label: 'Chốt danh sách', waits: true, disabled: !all, onPress: () => setNaming(true) }]}
        />
      )}
      <TextSheet
        visible={naming}
        onClose={() => setNaming(false)}
        title="Tên chốt"
        about={id_Chot}
        label={closed && `Chốt ${closed.length} khoản, thu ${money(incomeOf(closed))}`}
        placeholder=".."
        validate={name => (isTooShort(name) ? 'Tên chốt quá ngắn' : undefined)}
        button="Xác nhận"
        onSave={close}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(12) },
});
