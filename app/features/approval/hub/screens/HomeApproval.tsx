import { ButtonAction } from '@/components/buttons/headerButtons';
import { useLoad } from '@/components/hooks/useLoad';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { EnvConfig } from '@/config/EnvConfig';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';

import { getPermissionApprovalStart } from '../actions';
import { HomeApprovalSlice } from '../slice';

const showSupport = () => dialogs.tell('Liên hệ hỗ trợ', EnvConfig.SUPPORT_CONTACT, 'warning');

export default function HomeApproval() {
  // Some menu rows are shown only to users with certain rights.
  const rights = useLoad(getPermissionApprovalStart(), { reloads: false });
  return (
    <MenuScreen
      slice={HomeApprovalSlice}
      title={Strings.screens.welcome.functions.browse}
      right={<ButtonAction iconName="information-circle-outline" iconSize={24} onPress={showSupport} />}
      menu="HomeApproval"
      above={<LoadingOrRetry dataSource={rights} failed="Chưa tải được quyền duyệt phiếu" />}
    />
  );
}
