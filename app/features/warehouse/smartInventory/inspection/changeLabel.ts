import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { withQRCode } from './rules';
import { updateInspectionState } from './slice';

/** Updates the label of a roll in the report, so that it is correct even if the report can't be reloaded. */
export function changeLabel(id_ItemDetail: number, qr_Code: string | undefined) {
  const { listItemDetail } = AppStore.getState().InspectionReducer;
  dispatch(updateInspectionState({ listItemDetail: withQRCode(listItemDetail, id_ItemDetail, qr_Code) }));
}
