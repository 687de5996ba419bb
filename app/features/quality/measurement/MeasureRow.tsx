import { StyleSheet, Text, View } from 'react-native';

import { Toggle } from '@/components/buttons/Toggle';
import { Icon } from '@/components/icons/Icon';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { NumberField } from '@/components/inputs/NumberField';
import { PhotoField } from '@/components/photos/PhotoField';
import { WholeText } from '@/components/texts/WholeText';
import { AppColors, scaleSize } from '@/theme';

import { deviationsOf, sizeWith } from './deviations';
import { QCMeasureStyles as styles } from './QCMeasureStyles';
import { isOutOfTolerance, measuredSize } from './tolerance';
import type { Measured, MeasurePoint } from './types';

/** The names of the columns. */
export const MeasureHeader = () => (
  <View style={styles.position}>
    <Text style={[styles.headerText, styles.positionName]}>ĐIỂM ĐO</Text>
    <Text style={[styles.headerText, own.centred, styles.tolBloc]}>SAI SỐ</Text>
    <WholeText style={[styles.headerText, own.centred, own.size]}>CHUẨN</WholeText>
    <Text style={[styles.headerText, own.centred, styles.positionValue]}>THỰC TẾ</Text>
  </View>
);

interface Props {
  point: MeasurePoint;
  showNote: boolean;
  onPress: () => void;
  /** Takes a function, as a photo may be processed only after the size has been typed, and mustn't overwrite it. */
  onChangeValue: (change: (held: Measured) => Partial<Measured>) => void;
}

/** A point of measure. When opened, it explains how to measure, and offers common deviations as buttons. */
export function MeasureRow({ point, showNote, onPress, onChangeValue }: Props) {
  const { diemDo, kichCo, saiSoTren, saiSoDuoi, kichCoThucTe, hinhAnh, ghiChu } = point;
  const measured = measuredSize(point);
  const isWrong = measured === undefined || isOutOfTolerance(point);
  return (
    <>
      <View style={[styles.position, showNote && own.open]}>
        <Toggle
          style={[styles.positionName, own.name]}
          onPress={onPress}
          role="button"
          aria-label={diemDo}
          aria-expanded={showNote}
        >
          <Text style={[styles.label, own.text]}>{diemDo}</Text>
          {hinhAnh && <Icon name="image" size={scaleSize(16)} color={AppColors.secondary2} />}
          <Icon
            name={showNote ? 'chevron-up' : 'chevron-down'}
            size={scaleSize(16)}
            color={AppColors.greyMVA}
          />
        </Toggle>
        <View style={styles.tolBloc}>
          <Text style={styles.tolerance}>+{Math.abs(saiSoTren)}</Text>
          <Text style={styles.tolerance}>-{Math.abs(saiSoDuoi)}</Text>
        </View>
        <WholeText style={styles.value}>{kichCo}</WholeText>
        <NumberField
          inLine
          label={`Thực tế: ${diemDo}`}
          value={kichCoThucTe === 0 ? '0' : kichCoThucTe}
          onChange={text => onChangeValue(() => ({ kichCoThucTe: text }))}
          placeholder=""
          wrong={isWrong}
          style={styles.positionValue}
        />
      </View>
      {showNote && (
        <View style={styles.noteBottom}>
          {Boolean(ghiChu) && <Text style={styles.noteLabel}>{ghiChu}</Text>}
          {deviationsOf(point).map((deviations, index) => (
            <ChoiceChips
              key={index}
              inLine
              label={index ? 'Lớn hơn chuẩn' : 'Nhỏ hơn chuẩn'}
              entries={deviations}
              isChosen={id => sizeWith(point, deviations[id]) === measured}
              onPress={id => onChangeValue(() => ({ kichCoThucTe: String(sizeWith(point, deviations[id])) }))}
            />
          ))}
          <PhotoField
            limit={1}
            photos={hinhAnh ? [hinhAnh] : []}
            onChange={change =>
              onChangeValue(held => ({ hinhAnh: change(held.hinhAnh ? [held.hinhAnh] : [])[0] }))
            }
          />
        </View>
      )}
    </>
  );
}

const own = StyleSheet.create({
  open: { borderBottomWidth: 0 },
  name: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(4), minHeight: scaleSize(44) },
  text: { flexShrink: 1 },
  size: { width: scaleSize(52) },
  centred: { textAlign: 'center' },
});
