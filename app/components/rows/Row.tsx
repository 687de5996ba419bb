import { TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';

/** A row that is a button only where pressing it does something. */
export const Row = ({ activeOpacity, onPress, onLongPress, ...row }: TouchableOpacityProps) =>
  onPress || onLongPress ? (
    <TouchableOpacity
      role="button"
      {...row}
      activeOpacity={activeOpacity}
      onPress={onPress}
      onLongPress={onLongPress}
    />
  ) : (
    <View {...row} />
  );
