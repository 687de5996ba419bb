/*
 * Builds the menu of one evaluation group, whose `groupID` is handed on to whichever screen is
 * chosen.
 */
import { MenuScreen } from '@/components/screens/MenuScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { SOCIAL, titleOf } from '../groups';

export default function EVLHome() {
  const { groupID } = useParams<'EVLHome'>();
  const texts = Strings.screens.evaluation;
  // `as const` keeps 'fa5' a literal type instead of widening it to string.
  const row = (iconName: string, label: string, onPress: () => void) => ({
    iconSet: 'fa5' as const,
    iconName,
    label,
    onPress,
  });
  // The first two rows open the same screen, and only `isPlan` tells planning from results. The
  // row for documents exists for `SOCIAL` alone, the group that also picks folders in `EVLCreate`.
  return (
    <MenuScreen
      title={titleOf(groupID)}
      iconRight={false}
      rows={[
        row('calendar-alt', texts.listPlan, () => navigate('EVLPlan', { groupID, isPlan: true })),
        row('tasks', texts.listReality, () => navigate('EVLPlan', { groupID, isPlan: false })),
        ...(groupID === SOCIAL
          ? [row('file', texts.document, () => navigate('EVLDocument', { groupID }))]
          : []),
        row('tools', texts.capLabel, () => navigate('EVLCaps', { groupID })),
        row('chart-pie', texts.reportLabel, () => navigate('EVLReport', { groupID })),
        row('star', texts.ratingLabel, () => navigate('EVLRating', { groupID })),
      ]}
    />
  );
}
