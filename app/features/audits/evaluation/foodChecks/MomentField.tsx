import { DateTimeField } from '@/components/dates/DateTimeField';
import dayjs, { parseDate } from '@/utils/dates';

interface Props {
  label: string;
  /** DD/MM/YYYY HH:mm, or empty. */
  value: string;
  onChange: (value: string) => void;
}

const FORMAT = 'DD/MM/YYYY HH:mm';

/** A moment as the back end writes it. */
export const MomentField = ({ label, value, onChange }: Props) => (
  <DateTimeField
    label={label}
    value={parseDate(value, FORMAT) ?? dayjs(null)}
    onChange={moment => onChange(moment.format(FORMAT))}
  />
);
