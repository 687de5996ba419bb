import { StyleSheet, Text, View } from 'react-native';

import { RemoveButton } from '@/components/buttons/RemoveButton';
import { CriterionRow } from '@/components/criteria/CriterionRow';
import { PhotoField } from '@/components/photos/PhotoField';
import { AppMetrics, AppTexts, scaleSize } from '@/theme';
import type { Photo } from '@/utils/photos';

import { areaName, lastResult, slotOf, slots, states } from './levels';
import type { SafetyAreaItem } from './types';

interface Props {
  item: SafetyAreaItem;
  /** The result that was just given, until it is stored. */
  given: number | undefined;
  onAnswer?: (ketQua: number) => void;
  /** A new photo that isn't stored yet. */
  photo: Photo | undefined;
  /** Called with `undefined` to remove the photo. Missing while a photo is being uploaded. */
  onPhoto?: (photo: Photo | undefined) => void;
  onRemove?: () => void;
}

const SAFE = 1;
const UNSAFE = 'Không';
const SIZE = { side: 1500 };

/** What each level said, in their order. */
const said = (item: SafetyAreaItem) =>
  slots
    .flatMap((slot, index) =>
      item[slot] === undefined ? [] : `${states[index].name}: ${item[slot] === SAFE ? 'Đạt' : UNSAFE}`,
    )
    .join('  ·  ');

/** An area of a check: safe or not, with photos. */
export function AreaRow({ item, given, onAnswer, photo, onPhoto, onRemove }: Props) {
  const slot = slotOf(item);
  // A user who still has to judge the area doesn't see another level's result as their own.
  const result = given ?? (onAnswer && slot ? item[slot] : lastResult(item));
  const stored = item.files.map(({ id, fileUri }): Photo => ({ id, uri: fileUri, saved: true }));
  const levels = said(item);
  return (
    <View style={styles.row}>
      <CriterionRow
        title={areaName(item)}
        passed={result === undefined ? undefined : result === SAFE}
        fails={UNSAFE}
        // A result can be changed, not taken back.
        onJudge={onAnswer && (passed => passed !== undefined && onAnswer(Number(passed)))}
        opens
      >
        {levels !== '' && <Text style={AppTexts.note}>{levels}</Text>}
        {(stored.length > 0 || photo || onPhoto || onRemove) && (
          <View style={styles.foot}>
            {stored.length > 0 && <PhotoField photos={stored} tile={AppMetrics.thumb} />}
            {(photo ?? onPhoto) && (
              <PhotoField
                photos={photo ? [photo] : []}
                onChange={onPhoto && (change => onPhoto(change(photo ? [photo] : []).at(-1)))}
                limit={1}
                tile={AppMetrics.thumb}
                size={SIZE}
              />
            )}
            <View style={styles.gap} />
            {onRemove && <RemoveButton label={`Xóa khu vực ${areaName(item)}`} onPress={onRemove} />}
          </View>
        )}
      </CriterionRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(10) },
  foot: { alignItems: 'flex-end', columnGap: scaleSize(8), flexDirection: 'row', flexWrap: 'wrap' },
  gap: { flex: 1 },
});
