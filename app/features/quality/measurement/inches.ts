import { rounded } from '@/utils/rounding';

const eighths = ['', '1/8', '1/4', '3/8', '1/2', '5/8', '3/4', '7/8'];

/** As tailors write it: 2.25 is "2 1/4". What is no eighth stays a decimal number. */
export function inchText(value: number): string {
  const size = rounded(Math.abs(value));
  const whole = Math.floor(size);
  const eighth = eighths[(size - whole) * 8];
  if (eighth === undefined) return String(value);
  const text = [whole || '', eighth].filter(Boolean).join(' ');
  return text && value < 0 ? `-${text}` : text;
}
