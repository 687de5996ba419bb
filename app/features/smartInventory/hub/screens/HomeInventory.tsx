/*
 * Shows the menu of warehouses, filled from entries registered for `HomeInventory`.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';

export default function HomeInventory() {
  return <MenuScreen title="Kho" menu="HomeInventory" />;
}
