import { StyleSheet, View } from 'react-native';

import { AppColors, AppFonts, AppMetrics, scaleSize } from '@/theme';

import { useIsBlocked } from '../unsaved/stale';
import { AppButton, type ButtonRole } from './AppButton';

export interface BarButton {
  label: string;
  /** Default: `do`, for buttons that continue with the record, such as saving, approving or sending it. */
  role?: ButtonRole;
  /** Replaces the colour of the role, for example with one from the back end. */
  fill?: string;
  disabled?: boolean;
  /** For buttons that delete a record or move it to its next state: disabled while the screen shows stale data. */
  waits?: boolean;
  onPress: () => void;
}

const refuses = ({ role }: BarButton) => Number(role === 'refuse');

/** The buttons at the foot of a document or form: what refuses or removes the record always stands first. */
export function ButtonBar({ buttons }: { buttons: BarButton[] }) {
  const isOutdated = useIsBlocked();
  return (
    <View style={styles.bar}>
      {[...buttons]
        .sort((a, b) => refuses(b) - refuses(a))
        .map(({ role = 'do', waits = false, ...button }, index) => (
          <AppButton
            // Labels can repeat: two approval levels can be signed by people in the same position.
            key={`${index} ${button.label}`}
            {...button}
            disabled={button.disabled || (waits && isOutdated)}
            role={role}
            style={[styles.button, buttons.length === 4 && styles.half]}
            textStyle={styles.label}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: AppColors.white,
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(8),
    padding: scaleSize(10),
  },
  button: { flexBasis: '30%', flexGrow: 1, minHeight: AppMetrics.thumb },
  half: { flexBasis: '40%' },
  label: { ...AppFonts.medium600, fontSize: scaleSize(14) },
});
