import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { type Numeric, readNumber } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { Icon } from '../icons/Icon';
import { NumberField } from '../inputs/NumberField';

interface Props {
  title: string;
  /** Missing while nobody has judged it. */
  passed?: boolean;
  /** Pressing the same verdict again takes it back. Without it the row can only be read. */
  onJudge?: (passed: boolean | undefined) => void;
  /** Where points are given. */
  score?: { points: Numeric; most: number; onChange?: (text: string) => void };
  /** Cause, note, photos, who is at fault. */
  children?: ReactNode;
  /** Whether they stand open until the user folds them, as where there is a note to read. */
  opens?: boolean;
}

const verdicts = [
  { passed: true, name: 'Đạt', color: AppColors.deepAccent, icon: 'checkmark' },
  { passed: false, name: 'Không đạt', color: AppColors.danger, icon: 'close' },
];

/** A criterion of a check sheet. */
export function CriterionRow({ title, passed, onJudge, score, children, opens = passed === false }: Props) {
  const [unfolded, setUnfolded] = useState<boolean>();
  const open = Boolean(children) && (unfolded ?? opens);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.head}
        disabled={!children}
        onPress={() => setUnfolded(!open)}
        role={children ? 'button' : undefined}
        aria-label={title}
        aria-expanded={children ? open : undefined}
      >
        <Text style={styles.title}>{title}</Text>
        {children != null && (
          <Icon name={open ? 'chevron-up' : 'chevron-down'} size={20} color={AppColors.greyMVA} />
        )}
      </TouchableOpacity>
      <View style={styles.answers}>
        {(onJudge || passed !== undefined) && (
          <View style={styles.verdicts} role="radiogroup" aria-label={title}>
            {verdicts.map(verdict => {
              const chosen = verdict.passed === passed;
              return (
                <TouchableOpacity
                  key={verdict.name}
                  style={[
                    styles.verdict,
                    chosen && { backgroundColor: verdict.color, borderColor: verdict.color },
                  ]}
                  disabled={!onJudge}
                  onPress={() => onJudge?.(chosen ? undefined : verdict.passed)}
                  role="radio"
                  aria-checked={chosen}
                  aria-label={verdict.name}
                >
                  <Icon name={verdict.icon} size={18} color={chosen ? AppColors.white : verdict.color} />
                  <Text style={[styles.name, chosen && styles.chosen]}>{verdict.name}</Text>
                </TouchableOpacity>
              );
            })}
          </View>
        )}
        {score && <Score title={title} {...score} />}
      </View>
      {open && <View style={styles.details}>{children}</View>}
    </View>
  );
}

const Score = ({ title, points, most, onChange }: NonNullable<Props['score']> & { title: string }) => (
  <View style={styles.score}>
    <NumberField
      inLine
      label={phrase`Điểm: ${title}`}
      value={points}
      editable={onChange !== undefined}
      onChange={text => onChange?.(text)}
      wrong={(readNumber(String(points ?? '')) ?? 0) > most}
      style={styles.points}
    />
    <Text style={AppTexts.body}>/ {most}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingBottom: scaleSize(10),
  },
  head: { alignItems: 'center', flexDirection: 'row', minHeight: scaleSize(44) },
  title: { ...AppTexts.body, flex: 1, paddingVertical: scaleSize(8) },
  answers: { alignItems: 'center', columnGap: scaleSize(12), flexDirection: 'row' },
  verdicts: { columnGap: scaleSize(8), flex: 1, flexDirection: 'row' },
  verdict: {
    alignItems: 'center',
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(8),
    borderWidth: 1,
    columnGap: scaleSize(4),
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: scaleSize(44),
  },
  name: font(14, 'medium'),
  chosen: { color: AppColors.white },
  score: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row' },
  points: { width: scaleSize(60) },
  details: { marginTop: scaleSize(10), rowGap: scaleSize(10) },
});
