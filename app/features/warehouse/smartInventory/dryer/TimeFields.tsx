import { useEffect } from 'react';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { askForTimelyReminders } from '@/platform/permissions';

import type { Times } from './times';

interface Props {
  value: Times;
  onChange: (times: Partial<Times>) => void;
}

/** Fields for the start of the drying time, and for its end, when the phone reminds of the check. */
export function TimeFields({ value: { start, end }, onChange }: Props) {
  useEffect(() => void askForTimelyReminders().catch(() => {}), []);
  return (
    <>
      <DateTimeField
        required
        label="Bắt đầu sấy"
        value={start}
        onChange={moment => onChange({ start: moment })}
      />
      <DateTimeField
        required
        label="Kết thúc sấy"
        value={end}
        onChange={moment => onChange({ end: moment })}
      />
    </>
  );
}
