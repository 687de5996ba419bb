import { StyleSheet, Text } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { FoldPanel } from '@/components/rows/FoldPanel';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import type { Section } from '@/utils/sectionsBy';

import { found } from './defects';
import type { Loi } from './types';

interface Props {
  cause: Section<Loi>;
  onToggle: (defect: Loi) => void;
}

/** Checkboxes for the defects of a cause, collapsed at first. */
export const DefectGroup = ({ cause: { title, data }, onToggle }: Props) => (
  <FoldPanel title={`${title}: ${found(data).length}`} color={AppColors.deepPink}>
    {data.map(defect => (
      <Toggle
        key={defect.ma_Loi}
        style={styles.defect}
        onPress={() => onToggle(defect)}
        role="checkbox"
        aria-checked={!!defect.isError}
      >
        <Icon
          name={defect.isError ? 'checkbox' : 'square-outline'}
          size={scaleSize(20)}
          color={AppColors.secondary2}
        />
        <Text style={styles.name}>{defect.ten_Loi_TV}</Text>
      </Toggle>
    ))}
  </FoldPanel>
);

const styles = StyleSheet.create({
  defect: {
    ...commonStyles.linedRow,
    gap: scaleSize(10),
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(12),
  },
  name: { ...AppTexts.body, flex: 1 },
});
