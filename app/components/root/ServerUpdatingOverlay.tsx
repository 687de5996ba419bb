import { AppImages } from '@/config/AppImages';

import { Cover } from './Cover';

/** Shown while the back end is under maintenance, over alerts and the update prompt too. */
export const ServerUpdatingOverlay = ({ visible }: { visible: boolean }) =>
  visible && <Cover picture={AppImages.updateServer} label="Hệ thống đang bảo trì" />;
