import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SelectField } from '@/components/select/SelectField';
import { type SelectHandle, SelectModal } from '@/components/select/SelectModal';
import { dispatch } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { getDM_Filter_VPS } from './actions';
import { asChosen, type TreeRow, treeRows } from './rules';
import type { VPSDepartment, VPSDepartmentItem } from './types';

interface Props {
  label: string;
  required?: boolean;
  /** The top of the tree. */
  departments: readonly VPSDepartmentItem[];
  value: VPSDepartment | undefined;
  onChange: (department: VPSDepartment) => void;
}

/** Chooses a department from the company's tree, all of which is unfolded at each opening. */
export function DepartmentSelectField({ label, required, departments, value, onChange }: Props) {
  const sheet = useRef<SelectHandle>(null);
  const [folded, setFolded] = useState<ReadonlySet<number>>(new Set());
  const turn = (ID: number) =>
    setFolded(held => new Set(held.has(ID) ? [...held].filter(other => other !== ID) : [...held, ID]));
  // They come with the search; on a poor network they may not have.
  const missing = !departments.length;
  useEffect(() => {
    if (missing) dispatch(getDM_Filter_VPS());
  }, [missing]);
  return (
    <>
      <SelectField
        label={required ? `${label} (*)` : label}
        value={value ? asText(value.TenBoPhan) : 'Chưa chọn'}
        onPress={() => {
          setFolded(new Set());
          sheet.current?.showModal();
        }}
      />
      <SelectModal<TreeRow>
        ref={sheet}
        title={label}
        emptyText={missing ? 'Chưa tải được danh sách' : undefined}
        items={treeRows(departments, folded)}
        renderItemText={({ department }) => asText(department.TenBoPhan)}
        renderItem={({ department: { ID, TenBoPhan, idCapCha, children }, depth }) => (
          <View style={[styles.row, { paddingLeft: scaleSize(14) * depth }]}>
            <Text style={[styles.name, (children || idCapCha == null) && styles.strong]}>
              {replaceChiNhanh(TenBoPhan)}
            </Text>
            {children && (
              <TouchableOpacity
                style={styles.turn}
                hitSlop={10}
                onPress={() => turn(ID)}
                role="button"
                aria-expanded={!folded.has(ID)}
                aria-label={phrase`Bộ phận của ${TenBoPhan}`}
              >
                <Icon name={folded.has(ID) ? 'add' : 'remove'} size={16} color={AppColors.primary} />
              </TouchableOpacity>
            )}
          </View>
        )}
        selectedItems={value ? [{ department: value, depth: 0 }] : []}
        checkSelected={([held], { department }) => held?.department.ID === department.ID}
        onSelected={(_, { department }) => onChange(asChosen(department))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  name: { ...AppTexts.body, flex: 1 },
  strong: font(14, 'bold'),
  turn: {
    backgroundColor: AppColors.lightBlue,
    borderRadius: 3,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(5),
  },
});
