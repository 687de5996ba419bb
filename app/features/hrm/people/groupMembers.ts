import { AppStore } from '@/store/AppStore';

import { updateHrmState } from '../slice';
import type { Contact } from '../types';

/** Ticks somebody for a new group, or takes the tick back; on the list as it is now, so that quick taps all count. */
export function toggleGroupMember(person: Contact) {
  const { listUserToCreateGroup: members } = AppStore.getState().HrmReducer;
  const others = members.filter(({ maNS }) => maNS !== person.maNS);
  const next = others.length < members.length ? others : [...members, person];
  AppStore.dispatch(updateHrmState({ listUserToCreateGroup: next }));
}
