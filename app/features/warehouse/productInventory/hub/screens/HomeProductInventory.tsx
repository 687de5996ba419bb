/*
 * Shows the menu that the features fill under the key `HomeProductInventory`.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../../texts';

export default function HomeProductInventory() {
  return <MenuScreen title={texts.productInventory} menu="HomeProductInventory" />;
}
