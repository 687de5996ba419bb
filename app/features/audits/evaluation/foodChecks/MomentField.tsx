import { DateTimeField } from '@/components/dates/DateTimeField';
import type { Clearing } from '@/components/select/clearing';
import dayjs, { parseDate } from '@/utils/dates';

type Props = Clearing & {
  label: string;
  /** DD/MM/YYYY HH:mm, or empty. */
  value: string;
  onChange: (value: string) => void;
  /** Day of the meal, DD/MM/YYYY, for a time that is chosen first. If missing, that is today. */
  day?: string;
};

const FORMAT = 'DD/MM/YYYY HH:mm';

/** A moment as the back end writes it. */
export const MomentField = ({ value, onChange, day, ...field }: Props) => (
  <DateTimeField
    {...field}
    value={parseDate(value, FORMAT) ?? dayjs(null)}
    day={day === undefined ? dayjs() : parseDate(day, 'DD/MM/YYYY')}
    onChange={moment => onChange(moment.format(FORMAT))}
  />
);
