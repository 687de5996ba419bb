/*
 * Shows units and their departments as one flat list of ticks and hands the finished choice to
 * `onChoose`. Ticks change a draft kept here, through `withUnit` and `withDepartment`, and the
 * caller's `chosen` stays untouched until the choice is saved. Saving passes the draft through
 * `named`, so the caller gets units with their names and without those that `units` lacks. Both
 * ways out drop the draft and the folding, so that the next opening starts from `chosen` again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import { asText } from '@/utils/common';
import replaceChiNhanh from '@/utils/shorteners';

import { IconButton } from '../buttons/IconButton';
import { Toggle } from '../buttons/Toggle';
import type { Loadable } from '../hooks/useLoad';
import { Icon } from '../icons/Icon';
import { SlideUpModal } from '../layers/SlideUpModal';
import { AppFlatList } from '../lists/AppFlatList';
import { LoadingOrRetry } from '../placeholders/LoadingOrRetry';
import {
  type Department,
  isChosen,
  type Mark,
  markOf,
  named,
  type Unit,
  withDepartment,
  withUnit,
} from './units';

interface Props {
  visible: boolean;
  title: string;
  /** Units to choose from. */
  units: readonly Unit[];
  /**
   * Its state takes the place of the list while `units` is empty.
   */
  read: Loadable;
  chosen: readonly Unit[];
  /**
   * A unit that is chosen whole arrives with an empty `donViCon`, not with all its departments.
   */
  onChoose: (chosen: Unit[]) => void;
  onClose: () => void;
}

interface TreeRow {
  unit: Unit;
  /**
   * Missing in the row of the unit itself, by which `renderRow` tells the two kinds apart.
   */
  department?: Department;
}

/** The units with their departments below them, to be ticked. */
export function UnitTreeSheet({ visible, title, units, read, chosen, onChoose, onClose }: Props) {
  /** Missing until something is ticked. */
  const [ticked, setTicked] = useState<Unit[]>();
  // Holds only units whose arrow was pressed. The others follow `chosen` and not the draft, so
  // that ticking a department doesn't fold or unfold its unit.
  const [turned, setTurned] = useState<Record<string, boolean>>({});
  // An empty array is a draft, too: after the last tick is removed, `??` keeps it and doesn't fall
  // back to `chosen`.
  const draft = ticked ?? chosen;
  // Units that are chosen in part are unfolded.
  const isOpen = (unit: Unit) => turned[unit.maDonVi] ?? markOf(chosen, unit) === 'part';
  // Resetting first doesn't lose the choice: `then` still sees the `draft` of the render in which
  // it was made.
  const leave = (then: () => void) => () => {
    setTicked(undefined);
    setTurned({});
    then();
  };
  // An open unit with two departments gives three rows, a folded one gives one.
  const rows = units.flatMap((unit): TreeRow[] => [
    { unit },
    ...(isOpen(unit) ? unit.donViCon.map(department => ({ unit, department })) : []),
  ]);
  const renderRow = ({ item: { unit, department } }: { item: TreeRow }) =>
    department ? (
      <Tick
        name={department.tenPhongBan}
        mark={isChosen(draft, unit, department) ? 'all' : 'none'}
        onPress={() => setTicked(withDepartment(draft, unit, department))}
        below
      />
    ) : (
      <View style={styles.unit}>
        <Tick
          name={unit.tenDonViCha}
          mark={markOf(draft, unit)}
          onPress={() => setTicked(withUnit(draft, unit))}
        />
        {unit.donViCon.length > 0 && (
          <IconButton
            icon={isOpen(unit) ? 'chevron-up' : 'chevron-down'}
            label={`Phòng ban của ${replaceChiNhanh(unit.tenDonViCha)}`}
            expanded={isOpen(unit)}
            onPress={() => setTurned({ ...turned, [unit.maDonVi]: !isOpen(unit) })}
          />
        )}
      </View>
    );
  // The form counts as unsaved from the first tick on, even if later ticks lead back to the same
  // choice.
  return (
    <SlideUpModal
      modalVisible={visible}
      title={title}
      // No "Chọn" (choose) button until the units are loaded, as nobody knows before what the choice leaves
      // out.
      titleRight={units.length ? 'Chọn' : undefined}
      onSaveModal={leave(() => onChoose(named(draft, units)))}
      onExitModal={leave(onClose)}
      form={{ unsaved: ticked !== undefined, reset: () => setTicked(undefined) }}
      childComponent={
        units.length ? (
          <AppFlatList data={rows} renderItem={renderRow} keyExtractor={keyOf} renderItemSeparator={noGap} />
        ) : (
          <LoadingOrRetry dataSource={read} />
        )
      }
    />
  );
}

/**
 * Rows of a unit and its departments share `maDonVi`, so the department's code has to tell them
 * apart.
 */
const keyOf = ({ unit, department }: TreeRow) => `${unit.maDonVi} ${asText(department?.maBoPhan)}`;
const noGap = () => null;

const glyphs = { all: 'check-square', part: 'minus-square', none: 'square-o' };
/**
 * Gives a partly chosen unit the checkbox state "mixed", to match its minus icon.
 */
const checked = { all: true, part: 'mixed', none: false } as const;

interface TickProps {
  name: string;
  mark: Mark;
  onPress: () => void;
  /** A department, under its unit. */
  below?: boolean;
}

const Tick = ({ name, mark, onPress, below }: TickProps) => (
  <Toggle
    style={[styles.tick, below && styles.below]}
    onPress={onPress}
    role="checkbox"
    aria-checked={checked[mark]}
    aria-label={replaceChiNhanh(name)}
  >
    <Icon
      set="fa"
      name={glyphs[mark]}
      size={scaleSize(22)}
      color={mark === 'none' ? AppColors.greyMVA : AppColors.secondary2}
    />
    <Text style={[below ? AppTexts.body : AppTexts.strong, styles.name]} numberOfLines={1}>
      {replaceChiNhanh(name)}
    </Text>
  </Toggle>
);

const styles = StyleSheet.create({
  unit: {
    alignItems: 'center',
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    paddingRight: AppMetrics.padding / 2,
  },
  tick: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flex: 1,
    flexDirection: 'row',
    minHeight: scaleSize(46),
    paddingHorizontal: AppMetrics.padding,
  },
  below: { paddingLeft: AppMetrics.padding + scaleSize(32) },
  name: { flex: 1 },
});
