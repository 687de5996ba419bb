/*
 * Shows the menu named Report under its translated title.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';

export default function Report() {
  return <MenuScreen title={Strings.screens.menu.functions.report} menu="Report" />;
}
