import { StyleSheet, Text } from 'react-native';

import { ChoiceField } from '@/components/select/ChoiceField';
import { AppTexts, scaleSize } from '@/theme';

import { isAdminMeal } from './permissions';
import { kitchensOf } from './rules';
import type { Kitchen } from './useKitchen';

/** Whose meals are shown. Another kitchen than their own is for those who look after all. */
export const KitchenPicker = ({ kitchen: { read, cooks, id, choose } }: { kitchen: Kitchen }) =>
  isAdminMeal() ? (
    <ChoiceField
      required
      label="Bếp ăn"
      placeholder="Chọn bếp ăn"
      items={kitchensOf(cooks)}
      read={read}
      chosenId={id}
      idOf={({ donViID }) => donViID}
      textOf={({ tenDonVi }) => tenDonVi.trim()}
      onChange={({ donViID }) => choose(donViID)}
    />
  ) : (
    <Text style={styles.name}>{cooks.find(({ donViID }) => donViID === id)?.tenDonVi.trim()}</Text>
  );

const styles = StyleSheet.create({
  name: { ...AppTexts.strong, padding: scaleSize(10), textAlign: 'center' },
});
