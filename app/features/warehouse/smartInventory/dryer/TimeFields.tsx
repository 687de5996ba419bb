import { DateTimeField } from '@/components/dates/DateTimeField';

import type { Times } from './times';

interface Props {
  value: Times;
  onChange: (times: Partial<Times>) => void;
}

/** When a batch begins to dry, and when somebody has to check it. */
export const TimeFields = ({ value: { start, end }, onChange }: Props) => (
  <>
    <DateTimeField
      required
      label="Bắt đầu sấy"
      value={start}
      onChange={moment => onChange({ start: moment })}
    />
    <DateTimeField required label="Kết thúc sấy" value={end} onChange={moment => onChange({ end: moment })} />
  </>
);
