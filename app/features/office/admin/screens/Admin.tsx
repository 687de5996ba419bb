import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { AppColors } from '@/theme';

import { canManageComments, canResetPassword, isAdminSalary, isAdminServer } from '../permissions';
import { syncMongoDB } from '../server/requests';

const synchronise = () =>
  dispatch(
    syncMongoDB(
      ({ message }) => void dialogs.tell('', message, 'success'),
      (_, message) => void dialogs.tell('', message, 'error'),
    ),
  );

const glyph = (iconName: string) => ({ iconName, iconSet: 'fa', iconColor: AppColors.primary }) as const;

export default function Admin() {
  const texts = Strings.screens.admin;
  return (
    <MenuScreen
      title={Strings.screens.menu.functions.admin}
      rows={[
        {
          label: texts.acceptComment,
          ...glyph('comments'),
          screen: 'AdminComment',
          visible: canManageComments,
        },
        {
          label: texts.resetPassword,
          ...glyph('lock'),
          screen: 'AdminPassword',
          visible: canResetPassword,
        },
        { label: texts.server, ...glyph('cogs'), screen: 'AdminServer', visible: isAdminServer },
        { label: texts.salary, ...glyph('usd'), screen: 'AdminSalary', visible: isAdminSalary },
        {
          label: texts.syncMongoDB,
          ...glyph('cogs'),
          onPress: synchronise,
          iconRight: false,
          visible: isAdminServer,
        },
      ]}
    />
  );
}
