import { StyleSheet, Text, View } from 'react-native';

import type { PhotoSize } from '@/platform/filePicker';
import { AppTexts, scaleSize } from '@/theme';
import dayjs, { formatDate, parseDate } from '@/utils/dates';
import type { Photo } from '@/utils/photos';

import { PeriodField } from '../dates/PeriodField';
import { AppTextInput } from '../inputs/AppTextInput';
import { PhotoField } from '../photos/PhotoField';
import { ChoiceField } from '../select/ChoiceField';
import { asMember, type Member, nameOf, NOBODY } from './records';
import type { EditRow } from './useEditedRows';

/** The row's fields that hold such a value. */
type FieldOf<Row, Value> = { [F in keyof Row]: Row[F] extends Value ? F : never }[keyof Row];

interface TextDetail<Row> {
  label: string;
  text: FieldOf<Row, string>;
  placeholder?: string;
}

interface DayDetail<Row> {
  label: string;
  day: FieldOf<Row, string>;
  /** Date format of the back end. */
  format: string;
}

interface PhotosDetail<Row> {
  label: string;
  photos: FieldOf<Row, Photo[]>;
  limit?: number;
  size?: PhotoSize;
}

interface MemberDetail<Row> {
  label: string;
  member: FieldOf<Row, Member | undefined>;
  /** Who can be chosen. */
  team: readonly Member[];
}

/** What a criterion has beside its result: a text, a deadline, photos, or who is at fault. */
export type Detail<Row> = TextDetail<Row> | DayDetail<Row> | PhotosDetail<Row> | MemberDetail<Row>;

/** Renders the details inside a `CriterionRow`. While the row is read-only, empty ones are hidden. */
export const detailsOf = <Row extends object>(
  row: Row,
  edit: EditRow<Row> | undefined,
  details: Detail<Row>[],
) =>
  details.map(detail =>
    'photos' in detail
      ? photosOf(row, edit, detail)
      : 'member' in detail
        ? memberOf(row, edit, detail)
        : 'day' in detail
          ? dayOf(row, edit, detail)
          : textOf(row, edit, detail),
  );

const fieldOf = <Row extends object>(field: keyof Row, value: unknown) =>
  ({ [field]: value }) as Partial<Row>;

/** A detail that can only be read; nothing where it is empty. */
export const detailLine = (label: string, text: string) =>
  text === '' ? null : (
    <Text key={label} style={AppTexts.body}>
      <Text style={AppTexts.note}>{label}: </Text>
      {text}
    </Text>
  );

function textOf<Row extends object>(
  row: Row,
  edit: EditRow<Row> | undefined,
  { label, text: field, placeholder }: TextDetail<Row>,
) {
  const value = row[field] as string;
  return edit ? (
    <AppTextInput
      key={label}
      label={label}
      inputProps={{ value, onChangeText: text => edit(fieldOf(field, text)), placeholder }}
      grows
    />
  ) : (
    detailLine(label, value)
  );
}

function dayOf<Row extends object>(
  row: Row,
  edit: EditRow<Row> | undefined,
  { label, day: field, format }: DayDetail<Row>,
) {
  const written = row[field] as string;
  // Some back ends use `format` in one response and an ISO date in another.
  const value = parseDate(written, format) ?? (/^\d{4}-/.test(written) ? dayjs(written) : undefined);
  return edit ? (
    <PeriodField
      key={label}
      kind="day"
      label={label}
      value={value}
      onChange={day => edit(fieldOf(field, day.format(format)))}
      onClear={() => edit(fieldOf(field, ''))}
    />
  ) : (
    detailLine(label, formatDate(value, 'DD/MM/YYYY'))
  );
}

function memberOf<Row extends object>(
  row: Row,
  edit: EditRow<Row> | undefined,
  { label, member: field, team }: MemberDetail<Row>,
) {
  const chosen = row[field] as Member | undefined;
  return edit ? (
    <ChoiceField
      key={label}
      label={label}
      title={NOBODY}
      items={team}
      value={chosen}
      idOf={({ maNS_ID }) => maNS_ID}
      textOf={nameOf}
      onChange={member => edit(fieldOf(field, asMember(member)))}
      onClear={() => edit(fieldOf(field, undefined))}
    />
  ) : (
    detailLine(label, chosen ? nameOf(chosen) : '')
  );
}

function photosOf<Row extends object>(
  row: Row,
  edit: EditRow<Row> | undefined,
  { label, photos: field, limit, size }: PhotosDetail<Row>,
) {
  const photosIn = (held: Row) => held[field] as Photo[];
  return edit || photosIn(row).length ? (
    <View key={label} style={styles.photos}>
      <Text style={edit ? AppTexts.body : AppTexts.note}>{label}</Text>
      <PhotoField
        photos={photosIn(row)}
        onChange={edit && (change => edit(now => fieldOf(field, change(photosIn(now)))))}
        limit={limit}
        size={size}
      />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  photos: { rowGap: scaleSize(4) },
});
