/*
 * Draws the administrators' menu: four rows open a screen each, and the last starts a
 * synchronisation on the spot. Each row carries the permission it depends on, which is handed to
 * `MenuScreen` as it is and not evaluated here. The rows for the server's settings and for the
 * synchronisation share one permission.
 */
import { Icon } from '@/components/icons/Icon';
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/hooks';
import { AppColors, scaleSize } from '@/theme';

import { canManageComments, canResetPassword, isAdminSalary, isAdminServer } from '../permissions';
import { syncMongoDB } from '../server/actions';

/**
 * Both ends come through one callback: `ok` picks the kind of dialog, and the text is the message
 * handed over.
 */
const synchronise = () =>
  dispatch(syncMongoDB((ok, message) => dialogs.tell('', message, ok ? 'success' : 'error')));

const glyph = (name: string) => <Icon set="fa" name={name} size={scaleSize(25)} color={AppColors.primary} />;

export default function Admin() {
  // Read at each drawing and not when the module loads, so the labels are those that `Strings`
  // holds at that moment.
  const texts = Strings.screens.admin;
  return (
    <MenuScreen
      title={Strings.screens.menu.functions.admin}
      rows={[
        {
          label: texts.acceptComment,
          iconComp: glyph('comments'),
          screen: 'AdminComment',
          visible: canManageComments,
        },
        {
          label: texts.resetPassword,
          iconComp: glyph('lock'),
          screen: 'AdminPassword',
          visible: canResetPassword,
        },
        { label: texts.server, iconComp: glyph('cogs'), screen: 'AdminServer', visible: isAdminServer },
        { label: texts.salary, iconComp: glyph('usd'), screen: 'AdminSalary', visible: isAdminSalary },
        {
          label: texts.syncMongoDB,
          iconComp: glyph('cogs'),
          onPress: synchronise,
          iconRight: false,
          visible: isAdminServer,
        },
      ]}
    />
  );
}
