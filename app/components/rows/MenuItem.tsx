import { type ComponentProps, memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { openRoute } from '@/navigation/routes';
import { AppColors, commonStyles, font, scaleSize } from '@/theme';

import { Icon } from '../icons/Icon';
import { IconF5 } from '../icons/IconF5';

export interface MenuItemProps {
  label: string;
  /** Used in place of `iconName`, which itself is used in place of a picture. */
  iconComp?: ReactNode;
  iconName?: string;
  /** The set it is from: Ionicons, or Font Awesome 4 or 5. */
  iconSet?: 'ion' | 'fa' | 'fa5';
  iconColor?: string;
  imageAssets?: ImageSourcePropType;
  imageLink?: string;
  iconRight?: boolean;
  paddingHorizontal?: number;
  /** The route a press opens, where `onPress` is missing. */
  screen?: App.RouteName;
  params?: object;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const drawGlyph = (set: MenuItemProps['iconSet'], glyph: ComponentProps<typeof IconF5>) =>
  set === 'fa5' ? <IconF5 {...glyph} /> : <Icon set={set} {...glyph} />;

/** The row that menus all over the app are made of. */
export const MenuItem = memo(function MenuItem({
  label,
  iconComp,
  iconName,
  iconSet,
  iconColor = AppColors.secondary2,
  imageAssets,
  imageLink,
  iconRight = true,
  paddingHorizontal = 0,
  screen,
  params,
  onPress = screen ? () => openRoute(screen, params) : undefined,
  disabled,
  style,
}: MenuItemProps) {
  const picture = imageAssets ?? (imageLink ? { uri: imageLink } : undefined);
  return (
    <TouchableOpacity
      style={[styles.row, { paddingHorizontal }, disabled && styles.disabled, style]}
      activeOpacity={1}
      onPress={onPress}
      disabled={disabled}
      role="button"
      aria-label={label}
    >
      {(iconComp ?? iconName ?? picture) != null && (
        <View style={styles.icon}>
          {iconComp ??
            (iconName
              ? drawGlyph(iconSet, { name: iconName, size: scaleSize(25), color: iconColor })
              : picture && <Image source={picture} style={styles.picture} aria-hidden />)}
        </View>
      )}
      <Text style={styles.label}>{label}</Text>
      {iconRight && <Icon name="chevron-forward-outline" size={scaleSize(25)} color={AppColors.deepGrey} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: { ...commonStyles.linedRow, backgroundColor: AppColors.white, paddingVertical: scaleSize(18) },
  disabled: { opacity: 0.4 },
  icon: { alignItems: 'center', height: scaleSize(25), justifyContent: 'center', width: scaleSize(30) },
  picture: { height: scaleSize(25), width: scaleSize(25) },
  label: {
    ...font(16, 'medium600'),
    flex: 1,
    marginLeft: scaleSize(10),
  },
});
