import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons/Icon';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { reloadShown } from '@/store/shown';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { putPatrolProblem } from './requests';
import { CLOSED, type PatrolProblemItem } from './types';

/** A problem in a list. A long press offers to close it without opening it. */
export function PatrolProblemCard({ problem }: { problem: PatrolProblemItem }) {
  const { id, tieuDe, tenVanDe, noiDung, hoTen, thoiGian, trangThai } = problem;
  const texts = Strings.screens.smartGuard;
  const [unfolded, setUnfolded] = useState(false);
  const closed = trangThai === CLOSED;
  const open = () => navigate('ProblemDetail', { id });
  return (
    <View style={[commonStyles.card, styles.card, closed && styles.closed]}>
      <TouchableOpacity
        activeOpacity={0.6}
        onPress={() => (unfolded ? setUnfolded(false) : open())}
        onLongPress={() => setUnfolded(!closed && !unfolded)}
        role="button"
        style={styles.texts}
      >
        <Text style={AppTexts.heading}>{tieuDe}</Text>
        <Line icon="information-circle-outline" text={tenVanDe} />
        <Line icon="checkbox-outline" text={noiDung} />
        <Line icon="person-outline" text={hoTen} />
        <Line icon="time-outline" text={formatDate(thoiGian, 'DD/MM/YYYY - HH:mm:ss')} />
      </TouchableOpacity>
      {unfolded && !closed && (
        <View style={styles.actions}>
          <AppButton label={texts.detail} role="other" onPress={open} style={styles.action} />
          <AppButton
            label={texts.dropProblem}
            role="do"
            onPress={() => dispatch(putPatrolProblem(problem, '', reloadShown))}
            style={styles.action}
          />
        </View>
      )}
    </View>
  );
}

const Line = ({ icon, text }: { icon: string; text: string }) =>
  text !== '' && (
    <View style={styles.line}>
      <Icon name={icon} size={scaleSize(16)} color={AppColors.deepGrey} />
      <Text style={styles.text} numberOfLines={2}>
        {text}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  card: { borderLeftColor: AppColors.danger, borderLeftWidth: scaleSize(7) },
  closed: { borderLeftColor: AppColors.success },
  texts: { padding: scaleSize(10), rowGap: scaleSize(4) },
  line: { alignItems: 'center', columnGap: scaleSize(6), flexDirection: 'row' },
  text: { ...AppTexts.note, flex: 1 },
  actions: { columnGap: scaleSize(8), flexDirection: 'row', padding: scaleSize(10) },
  action: { flex: 1, minHeight: scaleSize(44) },
});
