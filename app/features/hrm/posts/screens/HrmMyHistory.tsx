import { Strings } from '@/i18n';

import { Timeline } from '../../timeline/Timeline';

/** The user's own timeline, a tab of the network and a screen over others. */
const HrmMyHistory = () => <Timeline title={Strings.screens.Hrm.titleMyHistory} />;

export default HrmMyHistory;
