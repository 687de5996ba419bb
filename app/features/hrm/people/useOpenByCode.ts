import { useIsFocused } from '@react-navigation/native';
import { useCallback } from 'react';

import { useLoadOnDemand } from '@/components/hooks/useLoadOnDemand';
import { push } from '@/navigation/NavigationService';
import { AppStore } from '@/store/AppStore';

import { getHrm_Page_Info } from '../pages/requests';
import { canAdminHrm } from '../permissions';
import { checkIsModePage, isPageCode, type NhanSuItem, type PageRecord } from '../types';
import { getListHrm_One } from './requests';

interface Options {
  /** Code that opens nothing, as its timeline or page is shown already. */
  ignore?: string | null;
  /** The user's own code opens the own timeline as a screen. */
  ownAsMine?: boolean;
}

function openPage([page]: readonly PageRecord[]) {
  if (!page) return;
  const { maNS, maNS_ID: maNSID } = page;
  const { dataPageManager } = AppStore.getState().HrmReducer;
  const isModPage = checkIsModePage(maNS, dataPageManager);
  push('HrmPage', { data: { maNSID, maNS, user: page, isAdmin: canAdminHrm(), isModPage } });
}

function openPerson([user]: readonly NhanSuItem[], { ownAsMine }: Options) {
  if (!user) return;
  const { maNS, maNSID } = user;
  const myAccount = maNS === AppStore.getState().AuthReducer.user?.maNS;
  push(myAccount && ownAsMine ? 'HrmMyHistory' : 'HrmUserHistory', {
    data: { maNSID, maNS, user, myAccount },
  });
}

/**
 * Returns a function that opens the timeline of a person, or a page, by code, as screens know no more of an
 * author, member or commenter. It opens on top, so that back returns to the screen. Nothing opens if nobody has
 * the code, or if the user has left the screen before the response comes.
 */
export function useOpenByCode() {
  const ask = useLoadOnDemand(useIsFocused());
  return useCallback(
    (code: string | null | undefined, options: Options = {}) => {
      // The back end would find everybody for no code.
      if (!code?.trim() || code === options.ignore) return;
      void ask(
        isPageCode(code)
          ? getHrm_Page_Info({ maPage: code, status: 'one' }, openPage)
          : getListHrm_One({ search: code }, people => openPerson(people, options)),
      );
    },
    [ask],
  );
}
