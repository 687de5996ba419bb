import { StyleSheet, Text } from 'react-native';

import { ChoiceField } from '@/components/select/ChoiceField';
import { AppTexts, scaleSize } from '@/theme';

import { isAdminMeal } from './permissions';
import { kitchensOf } from './rules';
import type { Kitchen } from './useKitchen';

/** The kitchen whose meals are shown; only users who manage all kitchens can choose another. */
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
