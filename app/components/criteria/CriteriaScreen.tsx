import { type ComponentProps, type ReactElement, type ReactNode, useCallback, useMemo, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';
import { type Section, sectionsBy } from '@/utils/sectionsBy';

import { ButtonBar } from '../buttons/ButtonBar';
import { type Decision, DecisionBar, type Opening } from '../documents/DecisionBar';
import { useDecided } from '../documents/useDecided';
import { AppSectionList } from '../lists/AppSectionList';
import { asForm } from '../lists/asForm';
import type { SectionListHandle } from '../lists/useScrollToLocation';
import { FigureStrip, type StripFigure } from '../rows/FigureStrip';
import { InfoRow } from '../rows/InfoRow';
import { FeatureScreen } from '../screens/FeatureScreen';
import { useSliceStatus } from '../screens/SliceStatusOverlay';
import type { CriteriaForm } from './useCriteriaForm';
import type { EditRow } from './useEditedRows';
import { type Save, useSaving } from './useSaving';

interface Props<R, Row, Head> extends Pick<
  ComponentProps<typeof FeatureScreen>,
  'slice' | 'title' | 'about' | 'right'
> {
  sheet: CriteriaForm<R, Row, Head>;
  /**
   * Always visible above the list, also before the sheet has loaded, such as a picker for the sheet or column
   * headings.
   */
  above?: ReactNode;
  /** Totals above the criteria, such as how many have passed; calculated anew while the user fills them in. */
  figures?: StripFigure[];
  /** Scrolls with the criteria: the sheet's own fields, its history. */
  header?: ReactElement | null;
  /** Under the last criterion, such as what the marks mean. */
  footer?: ReactElement | false;
  /**
   * Filters the visible criteria, for a search; hidden ones are saved too. Define it outside the component, or
   * with `useCallback`.
   */
  shows?: (row: Row) => boolean;
  /** Groups the criteria under this heading. */
  sectionOf?: (row: Row) => string;
  /**
   * Define it outside the component, or every keystroke re-renders all rows. `edit` is missing while they are
   * read-only.
   */
  renderRow: (row: Row, edit: EditRow<Row> | undefined, reply: NonNullable<R>) => ReactNode;
  /** Text shown if there are no criteria. */
  emptyText?: string;
  /** Save buttons, shown beside "Hủy" (cancel) while the user fills in the sheet. */
  saves: Save<Row, Head>[];
  /** Tells the user that the sheet has been saved; by default a toast does. */
  tellSaved?: () => void;
  /** Buttons shown while the sheet isn't being filled in; one of them calls `sheet.begin`. */
  decisions?: (Decision<NonNullable<R>> | Opening<NonNullable<R>>)[];
  children?: ReactNode;
}

const all = () => true;
const noSection = () => '';
const unknown = (figure: StripFigure) => ({ ...figure, value: undefined });
const Nothing = () => null;
const heading = ({ section: { title } }: { section: { title: string } }) =>
  title ? <InfoRow name={title} style={styles.heading} /> : null;

/**
 * Screen for a check sheet: loads its criteria, lets the user fill them in, and saves them. If saving fails,
 * the input stays.
 */
export function CriteriaScreen<R, Row extends object, Head>({
  slice,
  title,
  about,
  right,
  sheet,
  above,
  figures,
  header,
  footer,
  shows = all,
  sectionOf = noSection,
  renderRow,
  emptyText,
  saves,
  tellSaved,
  decisions = [],
  children,
}: Props<R, Row, Head>) {
  const { dataSource, rows, editing, edit, idOf } = sheet;
  const { data: reply } = dataSource;
  const { requesting } = useSliceStatus(slice);
  const decided = useDecided(dataSource.requestKey, dataSource.reload);

  const list = useRef<SectionListHandle>(null);
  const sections = useMemo(() => sectionsBy(rows.filter(shows), sectionOf), [rows, shows, sectionOf]);
  const show = (row: Row) => {
    const sectionIndex = sections.findIndex(({ data }) => data.includes(row));
    if (sectionIndex < 0) return;
    list.current?.scrollToLocation({ sectionIndex, itemIndex: sections[sectionIndex].data.indexOf(row) });
  };
  const { refusalOf, buttons } = useSaving(sheet, saves, { told: tellSaved, show });

  const renderItem = useCallback(
    ({ item }: { item: Row }) => {
      if (!reply) return null;
      const refusal = refusalOf?.(item);
      return (
        <View style={styles.row}>
          {refusal && (
            <Text style={styles.refusal} role="alert">
              {refusal}
            </Text>
          )}
          {renderRow(item, editing ? change => edit(item, change) : undefined, reply)}
        </View>
      );
    },
    [renderRow, refusalOf, editing, edit, reply],
  );

  return (
    <FeatureScreen slice={slice} title={title} about={about} right={right}>
      {above}
      {figures && <FigureStrip figures={reply ? figures : figures.map(unknown)} />}
      <AppSectionList<Row, Section<Row>>
        ref={list}
        data={sections}
        renderItem={renderItem}
        keyExtractor={row => String(idOf(row))}
        renderItemSeparator={Nothing}
        sectionHeader={heading}
        listHeader={reply && header}
        // No pull-to-refresh while the user fills in the sheet.
        dataSource={editing && reply ? undefined : dataSource}
        emptyText={emptyText}
        sectionListProps={footer ? { ...asForm, ListFooterComponent: footer } : asForm}
      />
      {editing && reply ? (
        buttons.length > 0 && <ButtonBar buttons={buttons} />
      ) : (
        <DecisionBar
          key={dataSource.requestKey}
          record={reply}
          decisions={decisions}
          busy={requesting}
          onDecided={decided}
        />
      )}
      {children}
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  heading: { backgroundColor: AppColors.grey1 },
  row: { paddingHorizontal: scaleSize(10) },
  refusal: { ...AppTexts.alarm, marginTop: scaleSize(8) },
});
