import { useEffect } from 'react';

import { DateTimeField } from '@/components/dates/DateTimeField';
import { askForTimelyReminders } from '@/platform/permissions';

import type { Times } from './times';

interface Props {
  value: Times;
  onChange: (times: Partial<Times>) => void;
}

/** When a batch begins to dry, and when somebody has to check it, of which the phone reminds. */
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
