import { MenuScreen } from '@/components/screens/MenuScreen';

import { texts } from '../texts';

const rows = [
  { label: texts.managerTitle, screen: 'GembaWalkTab', params: { loaiGemba: 1 } } as const,
  { label: texts.leaderTitle, screen: 'GembaWalkTab', params: { loaiGemba: 2 } } as const,
];

export default function GembaWalkHome() {
  return <MenuScreen title={texts.listTitle} rows={rows} iconRight={false} />;
}
