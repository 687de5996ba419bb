import { AboveTabBar } from '@/components/screens/ScreenContainer';

import { guardScreen } from './lazyScreen';

/** Around each screen of a tab navigator. */
export const tabLayout = (screen: Parameters<typeof guardScreen>[0]) => (
  <AboveTabBar value={true}>{guardScreen(screen)}</AboveTabBar>
);

/** The badge's default height would cut off large font sizes. */
export const tabBadge = { height: 'auto', minHeight: 18 } as const;
