import { useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import type { Section } from '@/utils/sectionsBy';

import { found } from './defects';
import type { Loi } from './types';

interface Props {
  cause: Section<Loi>;
  onToggle: (defect: Loi) => void;
}

/** The defects of a cause, to be ticked; folded until somebody looks for one there. */
export function DefectGroup({ cause: { title, data }, onToggle }: Props) {
  const [open, setOpen] = useState(false);
  const color = open ? AppColors.deepPink : AppColors.white;
  const turn = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!open);
  };
  return (
    <View>
      <TouchableOpacity
        style={[styles.head, open && styles.open]}
        onPress={turn}
        role="button"
        aria-expanded={open}
      >
        <Text style={[styles.title, { color }]}>
          {title}: {found(data).length}
        </Text>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={scaleSize(20)} color={color} />
      </TouchableOpacity>
      {open &&
        data.map(defect => (
          <TouchableOpacity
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
          </TouchableOpacity>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    backgroundColor: AppColors.deepPink,
    flexDirection: 'row',
    marginTop: scaleSize(6),
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(12),
  },
  open: { backgroundColor: AppColors.grey1 },
  title: { ...font(15, 'medium600'), flex: 1 },
  defect: {
    alignItems: 'center',
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: scaleSize(10),
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(12),
  },
  name: { ...AppTexts.body, flex: 1 },
});
