import { useEffect } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';

import { getPermissionApprovalStart } from '../actions';
import { HomeApprovalSlice } from '../slice';

const showSupport = () => dialogs.tell('Liên hệ hỗ trợ', EnvConfig.SUPPORT_CONTACT, 'warning');

export default function HomeApproval() {
  useEffect(() => {
    dispatch(getPermissionApprovalStart());
  }, []);
  return (
    <MenuScreen
      slice={HomeApprovalSlice}
      title={Strings.screens.welcome.functions.browse}
      right={<ButtonAction iconName="information-circle-outline" iconSize={24} onPress={showSupport} />}
      menu="HomeApproval"
    />
  );
}
