import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { LineCells, LineHeads } from '@/components/quantities/LineCells';
import { ChoiceField } from '@/components/select/ChoiceField';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { CartonContents } from '../CartonContents';
import { contentsText } from '../mauCo';
import { texts } from '../texts';
import type { ViTri } from '../types';

interface Line {
  mauCo: string | undefined;
  id_ViTriKho: number;
  ma_ViTriKho: string;
}

type Place = Pick<ViTri, 'id' | 'maViTri'>;

interface Props extends Line {
  /** Number of cartons of this kind. */
  cartons: number;
  /** Locations that the cartons can be put on. */
  listViTri?: readonly ViTri[];
  /** Without this function the location is read-only. */
  onSelectViTri?: (chosen: Place) => void;
}

const shares = [6, 2];

export const CartonHeads = ({ pieces = 'Số SP' }: { pieces?: string }) => (
  <LineHeads
    cells={[`${texts.color}, ${texts.size}, ${pieces}`, texts.location, 'Số thùng']}
    shares={shares}
  />
);

/** Kind of carton with its contents, location and number of cartons. */
export const CartonRow = ({
  mauCo,
  cartons,
  id_ViTriKho,
  ma_ViTriKho,
  listViTri = [],
  onSelectViTri,
}: Props) => (
  <LineCells
    shares={shares}
    cells={[
      <View key="contents">
        <CartonContents mauCo={mauCo} cartons={cartons} />
      </View>,
      onSelectViTri ? (
        <ChoiceField<Place>
          required
          key="location"
          label={texts.location}
          items={listViTri}
          value={{ id: id_ViTriKho, maViTri: ma_ViTriKho }}
          idOf={({ id }) => id}
          textOf={({ maViTri }) => maViTri}
          onChange={onSelectViTri}
          renderField={(text, open) => (
            <TouchableOpacity
              style={styles.location}
              onPress={open}
              role="button"
              aria-label={`${texts.location}: ${text}`}
            >
              <Text style={styles.locationText}>{text}</Text>
            </TouchableOpacity>
          )}
        />
      ) : (
        ma_ViTriKho
      ),
    ]}
  />
);

export const nameOfCarton = ({ mauCo }: Pick<Line, 'mauCo'>) => `Số thùng ${contentsText(mauCo)}`;

const styles = StyleSheet.create({
  location: {
    alignItems: 'center',
    backgroundColor: AppColors.lightBlue1,
    borderRadius: scaleSize(5),
    justifyContent: 'center',
    minHeight: scaleSize(44),
  },
  locationText: { ...AppTexts.rowTitle, color: AppColors.secondary2 },
});
