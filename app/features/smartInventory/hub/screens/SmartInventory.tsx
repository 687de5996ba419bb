/*
 * Shows the menu of the fabric rolls under its shared title.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../../texts';

export default function SmartInventory() {
  return <MenuScreen title={texts.smartInventory} menu="SmartInventory" />;
}
