/*
 * Builds the feature's menu from a fixed list of rows, of which the two kinds of checks depend on
 * a permission.
 */
import { type MenuRow, MenuScreen } from '@/components/screens/MenuScreen';

import { canCheckTechnology } from '../permissions';
import { texts } from '../texts';

/**
 * `visible` gets the function itself: calling it here would fix the answer when the module loads.
 */
const rows: MenuRow[] = [
  {
    label: texts.improvements,
    iconName: 'checkbox',
    screen: 'TechnologyImprovementCheck',
    visible: canCheckTechnology,
  },
  {
    label: texts.operations,
    iconName: 'checkbox',
    screen: 'TechnologyOperationCheck',
    visible: canCheckTechnology,
  },
  { label: 'Kho video thao tác nhanh', iconName: 'videocam', screen: 'TechnologyStoreVideo' },
];

export default function TechnologyMainMenu() {
  return <MenuScreen title="Kỹ thuật - Công nghệ" rows={rows} />;
}
