import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { withQRCode } from './rules';
import { updateInspectionState } from './slice';

/** A label was bound to a roll or taken off. The report shows it, also where it can't be read again. */
export function changeLabel(id_ItemDetail: number, qr_Code: string | undefined) {
  const { listItemDetail } = AppStore.getState().InspectionReducer;
  dispatch(updateInspectionState({ listItemDetail: withQRCode(listItemDetail, id_ItemDetail, qr_Code) }));
}
