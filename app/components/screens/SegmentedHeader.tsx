import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { useHasLargeText } from '../hooks/useFontScale';
import { Icon } from '../icons/Icon';
import { WholeText } from '../texts/WholeText';
import { useTouch } from '../unsaved/unsavedTracker';

interface Props<Id> {
  /** An `icon` marks those that matter most to the user. */
  listItem: readonly { id: Id; name: string; icon?: string }[];
  value: Id | undefined;
  onSelectedItem: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/** Whether the longest name would be cut at the usual size; of many tabs, any might be. */
const isTight = (tabs: Props<unknown>['listItem']) =>
  tabs.length > 5 || tabs.some(({ name }) => name.length * tabs.length > 44);

/** Status tabs under the header of a list. Pressing the chosen one reports it too. */
export function SegmentedHeader<Id extends string | number>({
  listItem,
  value,
  onSelectedItem,
  style,
}: Props<Id>) {
  const touch = useTouch();
  const hasLargeText = useHasLargeText();
  return (
    <View style={[styles.row, style]} role="tablist">
      {listItem.map(({ id, name, icon }) => {
        const chosen = id === value;
        return (
          <TouchableOpacity
            key={id}
            style={[styles.tab, chosen && styles.chosen]}
            onPress={() => {
              touch();
              onSelectedItem(id);
            }}
            role="tab"
            aria-selected={chosen}
            aria-label={name}
          >
            <WholeText
              style={[styles.name, isTight(listItem) && styles.small, chosen && styles.chosenName]}
              numberOfLines={2}
              adjustsFontSizeToFit
            >
              {name}
            </WholeText>
            {icon && (
              <View style={[styles.icon, hasLargeText ? styles.below : styles.above]}>
                <Icon
                  name={icon}
                  size={scaleSize(12)}
                  color={chosen ? AppColors.white : AppColors.deepPink}
                />
              </View>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    backgroundColor: AppColors.white,
    flexDirection: 'row',
    minHeight: scaleSize(40),
    marginBottom: scaleSize(4),
  },
  tab: {
    borderColor: AppColors.secondary2,
    borderWidth: 0.5,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleSize(2),
  },
  chosen: { backgroundColor: AppColors.secondary2 },
  name: {
    ...AppTexts.link,
    textAlign: 'center',
  },
  icon: { position: 'absolute', right: scaleSize(2) },
  above: { top: scaleSize(2) },
  // Beside the short second line of a name, as the first one fills the tab.
  below: { bottom: scaleSize(2) },
  small: font(12, 'medium600', AppColors.secondary2),
  chosenName: { color: AppColors.white },
});
