import { TabActions, useNavigation } from '@react-navigation/native';

import { MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../../texts';

/** Menu of the fabric-roll warehouse. Its diagram is on another tab. */
export default function FunctionMenu() {
  const navigation = useNavigation();
  return (
    <MenuScreen
      title={texts.smartInventory}
      menu="SmartInventory"
      rows={[
        {
          place: 5,
          label: texts.diagrams,
          iconName: 'grid-outline',
          onPress: () => navigation.dispatch(TabActions.jumpTo('Diagram')),
        },
      ]}
    />
  );
}
