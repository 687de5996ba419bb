/*
 * Shows how many defects of each severity were found against how many the sample size allows, then
 * the verdict. The counts come from the form's defects, but the verdict is read from
 * `iKQ_KiemTra`, not worked out again here.
 */
import { FigureStrip } from '@/components/rows/FigureStrip';
import { AppColors } from '@/theme';

import type { RoundForm } from './round';
import type { SampleSizeReply } from './types';
import { FAILED, foundOf, severities } from './verdict';

interface Props {
  round: Pick<RoundForm, 'defects' | 'iKQ_KiemTra'>;
  sample: SampleSizeReply;
}

/** Defects found and allowed, by severity, and the resulting verdict. */
export function VerdictStrip({ round: { defects, iKQ_KiemTra }, sample }: Props) {
  // Any value other than `FAILED` is shown as a pass.
  const fails = iKQ_KiemTra === FAILED;
  return (
    <FigureStrip
      figures={[
        ...severities.map(severity => {
          // Reaching the limit is fine: 2/2 keeps the default colour, 3/2 turns red.
          const [found, allowed] = [foundOf(defects, severity), sample[severity.allowed]];
          return {
            label: severity.name,
            value: `${found}/${allowed}`,
            color: found > allowed ? AppColors.danger : undefined,
          };
        }),
        {
          label: 'Kết quả',
          value: fails ? 'Fail' : 'Pass',
          color: fails ? AppColors.danger : AppColors.green,
        },
      ]}
    />
  );
}
