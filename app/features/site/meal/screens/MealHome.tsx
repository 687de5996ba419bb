/*
 * Offers the ways into ordering and menu planning; the permission checks are passed uncalled, and
 * a cook qualifies for the second row only, a meal admin who isn't a cook for both.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { navigate } from '@/navigation/NavigationService';

import { mayOrder, seesMenus } from '../permissions';
import { texts } from '../texts';

export default function MealHome() {
  return (
    <MenuScreen
      title={texts.title}
      iconRight={false}
      rows={[
        { label: texts.order, onPress: () => navigate('MealOrder'), visible: mayOrder },
        { label: texts.menu, onPress: () => navigate('MealMenu'), visible: seesMenus },
      ]}
    />
  );
}
