/*
 * Shows one report with its rolls, and starts the two actions on them: putting rolls on a location
 * and submitting the inspection. The report and rolls come from the slice, which keeps the last
 * opened report, so they are matched against the id in the route before use. The search text goes
 * to the roll list and leaves `items` untouched. Both actions check the user's right first and
 * show a warning instead of going on without it.
 */
import { useCallback, useState } from 'react';

import { FloatingActions } from '@/components/buttons/FloatingButton';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { recordWithId, useSliceRecord } from '@/components/documents/sliceRecord';
import { useSearch } from '@/components/hooks/useSearch';
import { HeaderMenu } from '@/components/layers/HeaderMenu';
import { useSelectMode } from '@/components/lists/useSelectMode';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';
import { AppColors } from '@/theme';

import { canSmartInventory, NO_RIGHT } from '../../permissions';
import { texts } from '../../texts';
import type { PackingListItem } from '../../types';
import { placeRolls } from '../../updateLocation/placeRolls';
import { getInspectionDetail } from '../actions';
import { DeliveredRolls } from '../DeliveredRolls';
import { postInspectionDetail } from '../requests';
import { placingRefusal } from '../rules';
import { InspectionSlice } from '../slice';

const idOf = (item: PackingListItem) => item.id_ItemDetail;
/**
 * One shared array, so `items` keeps its identity between renders while there is no report; a
 * literal in the component would be a new array each time.
 */
const noItems: PackingListItem[] = [];

/** Inspection report, whose rolls are labelled and put on their location here. */
export default function InspectionDetail() {
  const params = useParams<'InspectionDetail'>();
  const { giamDinhNPL, listItemDetail } = useAppSelector(state => state.InspectionReducer);
  // The slice may still hold a report opened earlier, so the held one is compared by id with the
  // route's.
  const report = recordWithId(giamDinhNPL, params.id_GiamDinhNPL, held => held.id_GiamDinhNPL);
  const of = useSliceRecord(report, getInspectionDetail({ ...params, search: '' }));
  // The rolls carry no check of their own here: they count as this report's just when the header
  // matches.
  const items = report ? listItemDetail : noItems;
  const selection = useSelectMode(items, idOf);
  const [informs, setInforms] = useState(false);
  const { search, props } = useSearch('type');

  // The report's ids go along with the roll's id, so the roll screen is told which report it was
  // opened from.
  const open = useCallback(
    ({ id_ItemDetail }: PackingListItem) => navigate('PackingList_ItemDetail', { ...params, id_ItemDetail }),
    [params],
  );
  // Outside select mode all rolls of the report are taken, whatever the search text is. In select
  // mode just the ticked ones are, so with none ticked the list is empty and the refusal asks to
  // choose a roll.
  const place = () => {
    const chosen = selection.on ? selection.chosen : items;
    const refusal = placingRefusal(chosen, canSmartInventory());
    // `placeRolls` is reached just when there is no refusal. The ticks are cleared through
    // `onPlaced`, not right away.
    if (refusal) void dialogs.tell('Lỗi', refusal, 'warning');
    else placeRolls({ listItemDetail: chosen, listTheKhoCuon: [], onPlaced: selection.untick });
  };
  // Selection plays no part here: the request takes the route's ids and reads the report's rolls
  // again itself. `reloadShown` is handed over as its callback.
  const inspect = () => {
    if (!canSmartInventory()) void dialogs.tell('Lỗi', NO_RIGHT, 'warning');
    else dispatch(postInspectionDetail(params, reloadShown));
  };
  const entries = [
    { text: informs ? 'Ẩn chi tiết' : 'Chi tiết', onPress: () => setInforms(!informs) },
    ...selection.entries,
  ];
  return (
    <DocumentScreen
      slice={InspectionSlice}
      title={texts.detailBBGD}
      about={report?.so_GiamDinhNPL}
      search={{ ...props, placeHolder: 'Tìm kiếm ..', navRight: <HeaderMenu entries={entries} /> }}
      dataSource={of}
      renderContent={reload => (
        <DeliveredRolls
          report={informs ? report : undefined}
          onHideReport={() => setInforms(false)}
          items={items}
          search={search}
          selection={selection}
          onOpen={open}
          onRefresh={reload}
        />
      )}
    >
      {report && (
        <FloatingActions
          label="Cập nhật"
          icon="create-outline"
          color={AppColors.danger}
          actions={[
            { label: texts.updateLocation, icon: 'location', color: AppColors.secondary2, onPress: place },
            { label: texts.updateInspection, icon: 'clipboard', color: AppColors.success, onPress: inspect },
          ]}
        />
      )}
    </DocumentScreen>
  );
}
