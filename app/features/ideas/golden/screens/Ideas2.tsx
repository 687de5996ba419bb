/*
 * Shows golden ideas in tabs by the state of their approval, with one more tab for the report
 * form. The chosen tab and branches live in the screen and go down to the list, which asks for
 * pages by them and reads the rows from the store. Tapping a card or its comments sets local state
 * that opens a sheet over the list, and a decision in the detail sheet refreshes the list.
 */
import { type ComponentProps, use, useCallback, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';

import { FilterIconButton } from '@/components/buttons/headerButtons';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { confirmDiscard } from '@/components/unsaved/confirmDiscard';
import { UnsavedTrackerContext } from '@/components/unsaved/unsavedTracker';
import { CommentSheet } from '@/features/hrm/comments/CommentSheet';
import { useOpenByCode } from '@/features/hrm/people/useOpenByCode';
import { useParams } from '@/navigation/useParams';
import { useAppSelector, useUser } from '@/store/hooks';
import { scaleSize } from '@/theme';

import { BranchFilterModal } from '../BranchFilterModal';
import { IdeaReportForm } from '../IdeaReportForm';
import { IdeaV2Card } from '../IdeaV2Card';
import { IdeaV2DetailSheet } from '../IdeaV2DetailSheet';
import { getListIdeaV2Pending } from '../requests';
import { mayFilter, writtenBranches } from '../rules';
import { IdeasV2Slice } from '../slice';
import { listOf, openedTab, REPORT, tabs } from '../tabs';
import type { IdeaV2Item } from '../types';
import { useBranches } from '../useBranches';

/** Ideas that were posted in the staff network, on their way through the approval. */
export default function Ideas2() {
  const params = useParams<'Ideas2'>();
  // Read on the first render only; after that the tab is the user's choice. A filter_id of '2'
  // opens tab 2, a missing or unknown one the approved tab.
  const [tab, setTab] = useState(() => openedTab(params?.data?.filter_id));
  // The report has no list in the slice, and listOf would answer with the approved one for it, so
  // the list must not be rendered on this tab.
  const isReport = tab === REPORT.id;
  const branches = useBranches();
  // Codes of the branches to show. For the request, ['01', '02'] becomes '01,02,' and no choice
  // becomes an empty text.
  const [chosen, setChosen] = useState<string[]>([]);
  const [filters, setFilters] = useState(false);
  const { maChiNhanh = '' } = useUser();
  // Tells whether the report form has unsaved input, which is lost when the user switches to another tab.
  const holder = use(UnsavedTrackerContext);
  return (
    <FeatureScreen
      slice={IdeasV2Slice}
      busy={false}
      title="Ý tưởng vàng"
      right={
        mayFilter() &&
        !isReport && <FilterIconButton filtered={chosen.length > 0} onPress={() => setFilters(true)} />
      }
    >
      <SegmentedHeader
        listItem={tabs}
        value={tab}
        onSelectedItem={next =>
          next !== tab && confirmDiscard(isReport && (holder?.holds() ?? false), () => setTab(next))
        }
      />
      {isReport ? (
        <IdeaReportForm dsDonVi={branches} yourDonVi={maChiNhanh} />
      ) : (
        <IdeaList tab={tab} lst_dv={writtenBranches(chosen)} />
      )}
      <BranchFilterModal
        visible={filters}
        onClose={() => setFilters(false)}
        dsDonVi={branches}
        chosen={chosen}
        onApply={setChosen}
      />
    </FeatureScreen>
  );
}

/**
 * React Native wants text as keys, while idPost is a number.
 */
const idOf = ({ idPost }: IdeaV2Item) => String(idPost);

function IdeaList({ tab, lst_dv }: { tab: number; lst_dv: string }) {
  // The saga writes to the field that listOf gives for the same tab, so the pages asked for below
  // turn up here.
  const held = useAppSelector(state => state.IdeasV2Reducer[listOf(tab)]);
  // Stands beside the lists in the state, not inside one of them, so it is merged in for
  // usePagedList.
  const requesting = useAppSelector(state => state.IdeasV2Reducer.requesting);
  const list = usePagedList({ ...held, requesting }, getListIdeaV2Pending, { filter_id: tab, lst_dv });
  const [opened, setOpened] = useState<IdeaV2Item>();
  const [thread, setThread] = useState<ComponentProps<typeof CommentSheet>['thread']>(null);
  const openByCode = useOpenByCode();
  // Uses nothing but state setters, which React keeps the same, so it needs no dependencies and
  // stays one function when a sheet opens. The comments of the idea with idPost 12 are looked up
  // as '12_IDEA'.
  const renderItem = useCallback<ListRenderItem<IdeaV2Item>>(
    ({ item }) => (
      <IdeaV2Card
        data={item}
        onPress={setOpened}
        onComment={({ idPost, maNS }) => setThread({ idPost_text: `${idPost}_IDEA`, ownerPost: maNS })}
      />
    ),
    [],
  );
  return (
    <>
      <AppFlatList
        {...list}
        renderItem={renderItem}
        keyExtractor={idOf}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
      <IdeaV2DetailSheet idea={opened} onClose={() => setOpened(undefined)} onDecided={list.onRefresh} />
      <CommentSheet thread={thread} onClose={() => setThread(null)} navigateToUserInfo={openByCode} />
    </>
  );
}

const styles = StyleSheet.create({ list: { padding: scaleSize(10) } });
