import { type Day, formatDate } from '@/utils/dates';

import { useToday } from '../hooks/useToday';
import { WarningBanner } from '../unsaved/WarningBanner';

interface Props {
  day: Day;
  onChange: (day: Day) => void;
}

/** For a list that stays on its day at midnight: says that this isn't today's list, and offers that one. */
export function PastDayBanner({ day, onChange }: Props) {
  const today = useToday();
  if (!day.isBefore(today, 'day')) return null;
  return (
    <WarningBanner
      text={`Danh sách ngày ${formatDate(day, 'DD/MM/YYYY')}, không phải hôm nay`}
      button="Xem hôm nay"
      onPress={() => onChange(today)}
    />
  );
}
