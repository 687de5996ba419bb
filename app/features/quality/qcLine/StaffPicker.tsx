import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { PersonPicker } from '@/components/people/PersonPicker';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/dispatch';
import { scaleSize } from '@/theme';
import { toggled } from '@/utils/common';

import { loadButtonsConfig, saveButtonsConfig } from './actions';
import type { LineStaff } from './types';
import type { Line } from './useLine';

interface Props {
  ref: ComponentProps<typeof PersonPicker>['ref'];
  line: Line;
  onConfirm: (staff: LineStaff[]) => void;
}

/**
 * Selects the workers whose garments passed. The shown clusters are persisted, as an inspector visits the same
 * few each day.
 */
export function StaffPicker({ ref, line: { staff, clusters, read }, onConfirm }: Props) {
  const [shown, setShown] = useState<number[]>([]);
  useEffect(() => {
    dispatch(loadButtonsConfig(setShown));
  }, []);
  const toggle = (id: number) => {
    const next = toggled(shown, id);
    setShown(next);
    dispatch(saveButtonsConfig(next));
  };
  // Ignores persisted clusters of other lines.
  const here = clusters.filter(({ cumID }) => shown.includes(cumID)).map(({ cumID }) => cumID);
  return (
    <PersonPicker
      ref={ref}
      title="Chọn nhân sự đã kiểm đạt"
      searchPlaceholder="Tìm nhân sự"
      startsWithSearch={false}
      confirmLabel={Strings.common.buttonApply}
      items={staff.filter(({ cumID }) => !here.length || !cumID || here.includes(cumID))}
      read={read.staff}
      chosen={[]}
      onConfirm={onConfirm}
      several
      by="maNS_ID"
    >
      <View style={styles.clusters}>
        <ChoiceChips
          label="Cụm"
          several
          entries={clusters.map(({ cumID, tenCum }) => ({ id: cumID, name: tenCum }))}
          isChosen={id => here.includes(id)}
          onPress={toggle}
        />
      </View>
    </PersonPicker>
  );
}

const styles = StyleSheet.create({ clusters: { marginBottom: scaleSize(10) } });
