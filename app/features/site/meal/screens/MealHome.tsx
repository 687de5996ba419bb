import { MenuScreen } from '@/components/screens/MenuScreen';
import { navigate } from '@/navigation/NavigationService';
import { useUser } from '@/store/hooks';

import { isAdminMeal } from '../permissions';
import { texts } from '../texts';

/** Who cooks isn't asked what to eat. */
export default function MealHome() {
  const { isNhaBep = false } = useUser();
  return (
    <MenuScreen
      title={texts.title}
      iconRight={false}
      rows={[
        { label: texts.order, onPress: () => navigate('MealOrder'), visible: () => !isNhaBep },
        { label: texts.menu, onPress: () => navigate('MealMenu'), visible: () => isNhaBep || isAdminMeal() },
      ]}
    />
  );
}
