import dayjs from '@/utils/dates';

import { useTodayDefaults } from './useTodayDefaults';

/** The day that a screen is about: the one on which it was opened, until the user chooses another. */
export const useDay = () => useTodayDefaults(() => dayjs());
