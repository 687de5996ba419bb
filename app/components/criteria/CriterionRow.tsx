import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import type { Numeric } from '@/utils/numbers';
import { phrase } from '@/utils/phrase';

import { Toggle } from '../buttons/Toggle';
import { Icon } from '../icons/Icon';
import { NumberField } from '../inputs/NumberField';
import { StateChip } from '../rows/StateChip';

interface Props {
  title: string;
  /** Missing while nobody has judged it. */
  passed?: boolean;
  /** Called with undefined if the user presses the chosen verdict again. Without `onJudge` the row is read-only. */
  onJudge?: (passed: boolean | undefined) => void;
  /** Name of the negative verdict, in place of "Không đạt" (failed). */
  fails?: string;
  /** For criteria with points. Without `onChange` the user can't edit them, as they follow from the verdict. */
  score?: { points: Numeric; most: number; onChange?: (text: string) => void };
  /** Details such as cause, note, photos or the person at fault; `detailsOf` renders most of them. */
  children?: ReactNode;
  /** Unfolds the details, for example because there is a note; by default only if the criterion has failed. */
  opens?: boolean;
}

const verdictsWith = (fails = 'Không đạt') => [
  { passed: true, name: 'Đạt', color: AppColors.deepAccent, icon: 'checkmark', tone: 'done' as const },
  { passed: false, name: fails, color: AppColors.danger, icon: 'close', tone: 'refused' as const },
];

/** A criterion of a check sheet. */
export function CriterionRow({
  title,
  passed,
  onJudge,
  fails,
  score,
  children,
  opens = passed === false,
}: Props) {
  const [unfolded, setUnfolded] = useState(opens);
  // Each new reason unfolds the details: if the user has folded a row with a note, it unfolds again when the
  // criterion fails.
  const reasons = Number(opens) + Number(passed === false);
  const [known, setKnown] = useState(reasons);
  if (reasons !== known) {
    setKnown(reasons);
    // Never folds by itself: if the user deletes the last letter of a note, its field has to stay there for
    // typing.
    if (reasons > known) setUnfolded(true);
  }
  const folds = Children.toArray(children).length > 0;
  const open = folds && unfolded;
  // A read-only verdict is shown as a chip, not as buttons.
  const read = onJudge ? undefined : verdictsWith(fails).find(verdict => verdict.passed === passed);
  return (
    <View style={styles.row}>
      <Toggle
        style={styles.head}
        disabled={!folds}
        onPress={() => setUnfolded(!open)}
        role={folds ? 'button' : undefined}
        aria-label={phrase`${title}, ${read?.name}`}
        aria-expanded={folds ? open : undefined}
      >
        <Text style={styles.title}>{title}</Text>
        {read && <StateChip {...read} />}
        {folds && <Icon name={open ? 'chevron-up' : 'chevron-down'} size={20} color={AppColors.greyMVA} />}
      </Toggle>
      {(onJudge || score) && (
        <View style={styles.answers}>
          {onJudge && <Verdicts title={title} passed={passed} onJudge={onJudge} fails={fails} />}
          {score && <Score title={title} {...score} />}
        </View>
      )}
      {open && <View style={styles.details}>{children}</View>}
    </View>
  );
}

const Verdicts = ({ title, passed, onJudge, fails }: Required<Pick<Props, 'onJudge'>> & Props) => (
  <View style={styles.verdicts} role="radiogroup" aria-label={title}>
    {verdictsWith(fails).map(({ name, color, icon, ...verdict }) => {
      const chosen = verdict.passed === passed;
      return (
        <Toggle
          key={name}
          style={[styles.verdict, chosen && { backgroundColor: color, borderColor: color }]}
          onPress={() => onJudge(chosen ? undefined : verdict.passed)}
          role="radio"
          aria-checked={chosen}
          aria-label={name}
        >
          <Icon name={icon} size={18} color={chosen ? AppColors.white : color} />
          <Text style={[styles.name, chosen && styles.chosen]}>{name}</Text>
        </Toggle>
      );
    })}
  </View>
);

const Score = ({ title, points, most, onChange }: NonNullable<Props['score']> & { title: string }) => (
  <View style={styles.score}>
    {onChange ? (
      <NumberField
        inLine
        label={phrase`Điểm: ${title}`}
        // Converted to text, as `NumberField` would leave the field empty for the number 0.
        value={points == null ? '' : String(points)}
        placeholder="–"
        onChange={onChange}
        most={most}
        style={styles.points}
      />
    ) : (
      <Text style={AppTexts.strong}>{points ?? '–'}</Text>
    )}
    <Text style={AppTexts.body}>/ {most}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    borderBottomColor: AppColors.lineDivider,
    borderBottomWidth: 1,
    paddingBottom: scaleSize(8),
  },
  head: { alignItems: 'center', columnGap: scaleSize(8), flexDirection: 'row', minHeight: AppMetrics.thumb },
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
    minHeight: AppMetrics.thumb,
    padding: scaleSize(4),
  },
  name: { ...AppTexts.label, flexShrink: 1 },
  chosen: { color: AppColors.white },
  score: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row' },
  points: { width: scaleSize(60) },
  details: { marginTop: scaleSize(10), rowGap: scaleSize(10) },
});
