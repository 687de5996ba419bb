import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';

import { canSmartInventory, NO_RIGHT } from '../permissions';
import type { TheKhoCuonItem } from '../types';
import { sendDataToUpdateLocation } from './slice';
import type { HandedOver } from './types';

/** Opens the screen that puts these rolls on a location. */
export function placeRolls(rolls: HandedOver) {
  dispatch(sendDataToUpdateLocation(rolls));
  navigate('UpdateLocation');
}

/** Calls `placeRolls` for rolls in stock that were selected in a list, if the user may do so. */
export function placeCards(chosen: TheKhoCuonItem[], onPlaced: HandedOver['onPlaced']) {
  if (!canSmartInventory()) void dialogs.tell('Cảnh báo', NO_RIGHT, 'warning');
  else if (!chosen.length) {
    const text = 'Hãy chọn tối thiểu 1 cây vải để thực hiện chức năng này';
    void dialogs.tell('Danh sách trống', text, 'warning');
  } else placeRolls({ listTheKhoCuon: chosen, listItemDetail: [], onPlaced });
}
