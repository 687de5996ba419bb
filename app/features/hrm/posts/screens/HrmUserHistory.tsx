/*
 * Shows the timeline of the person given in the route params, under the title for users'
 * timelines.
 */
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';

import { Timeline } from '../../timeline/Timeline';

export default function HrmUserHistory() {
  const { data } = useParams<'HrmUserHistory'>();
  return <Timeline title={Strings.screens.Hrm.titleHistoryUser} person={data.user} />;
}
