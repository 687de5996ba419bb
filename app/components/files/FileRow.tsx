import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppColors, AppTexts, commonStyles, inkOn, scaleSize } from '@/theme';
import { lookOf, sizeText } from '@/utils/fileTypes';
import { phrase } from '@/utils/phrase';

import { RemoveButton } from '../buttons/RemoveButton';
import { Icon } from '../icons/Icon';

interface Props {
  file: {
    name?: string | null;
    type?: string | null;
    size?: number;
    /** Shown in place of its icon. */ picture?: string;
  };
  /** In place of the size. */
  note?: string;
  onPress?: () => void;
  /** Label of a button at the end of the row, which says what pressing the row does. */
  button?: string;
  onDelete?: () => void;
}

/** A document of a list. */
export function FileRow({ file, note, onPress, button, onDelete }: Props) {
  const name = file.name || 'Tệp đính kèm';
  const { icon, color } = lookOf(file.name, file.type);
  const aside = note ?? (file.size ? sizeText(file.size) : undefined);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.file}
        onPress={onPress}
        disabled={!onPress}
        role="button"
        aria-label={button ? phrase`${button} ${name}` : name}
      >
        {file.picture ? (
          <Image source={{ uri: file.picture }} style={styles.picture} />
        ) : (
          <Icon set="fa" name={icon} size={scaleSize(26)} color={color} style={styles.icon} />
        )}
        <View style={styles.texts}>
          <Text style={AppTexts.body} numberOfLines={2}>
            {name}
          </Text>
          {!!aside && <Text style={AppTexts.note}>{aside}</Text>}
        </View>
        {button !== undefined && <Text style={styles.button}>{button}</Text>}
      </TouchableOpacity>
      {onDelete && <RemoveButton label={phrase`Xóa ${name}`} onPress={onDelete} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: commonStyles.linedRow,
  file: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    gap: scaleSize(10),
    minHeight: scaleSize(52),
    paddingVertical: scaleSize(6),
  },
  icon: { textAlign: 'center', width: scaleSize(30) },
  picture: { borderRadius: scaleSize(4), height: scaleSize(36), width: scaleSize(30) },
  texts: { flex: 1 },
  button: {
    ...AppTexts.onColour,
    backgroundColor: AppColors.orangeMVA,
    borderRadius: 4,
    color: inkOn(AppColors.orangeMVA),
    overflow: 'hidden',
    paddingHorizontal: 15,
    paddingVertical: scaleSize(7),
  },
});
